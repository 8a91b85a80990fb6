/*
 * Draws the entry of the branch, or of the account with its check digit, depending on `step`. The
 * saved values live with the caller in `info`; the state here just names the fields whose shown
 * text differs from it. Typing marks a field as unsaved, and a valid text on leaving or submitting
 * goes through `save`, which clears the mark and passes the update up. The Continue button is
 * enabled from both sources together, so an old saved value does not count while its field is
 * being changed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { SimpleText } from '@/ui/atoms/texts';
import { TitleTextWithIcon } from '@/ui/atoms/TitleTextWithIcon';
import { texts } from '@/ui/texts/texts';

import { BankField, type BankFieldName } from './BankField';
import type { BankStep } from './bankSteps';
import { calculateCheckDigit } from './checkDigit';
import { type DaccEntry, type DaccUpdate, isBranchless } from './daccInfo';

export type AccountEntryProps = {
  info: DaccEntry;
  /**
   * Takes a partial update; with `shouldContinue` set it also asks to go on once the value is
   * stored.
   */
  setInfo: (update: DaccUpdate) => void;
  step: BankStep;
  continueHandler: () => void;
  isUserEnableToChangeAgency?: boolean;
  isUserEnableToChangeCheckDigit?: boolean;
};

/** The steps "agency" and "account". */
export function AccountEntry(props: AccountEntryProps) {
  const { info, setInfo, step, continueHandler } = props;
  const { isUserEnableToChangeAgency = true, isUserEnableToChangeCheckDigit = true } = props;
  // Fields whose text is not that of `info`: still being typed, or not valid.
  const [unsaved, setUnsaved] = useState<readonly BankFieldName[]>([]);
  const { bank, branch, account, digit } = info;
  // This return has to stay below `useState`, since hooks must run in the same order on each
  // render.
  if (!bank) return null;

  const save = (name: BankFieldName, update: DaccUpdate) => {
    // Typing appends the name without looking for it, so it may stand in the list several times.
    // The filter removes all of them: ['digit', 'digit'] becomes [].
    setUnsaved((names) => names.filter((other) => other !== name));
    setInfo(update);
  };
  const common = {
    bank,
    onType: (name: BankFieldName) => setUnsaved((names) => [...names, name]),
  };
  // At a branchless bank the check digit is calculated from the number and sent in the same
  // update, so the two cannot drift apart. At other banks the update carries the account alone and
  // the digit is typed.
  const withDigit = (number: string) =>
    isBranchless(bank)
      ? { account: number, digit: calculateCheckDigit(number) }
      : { account: number };
  // A missing or empty value is never saved, and neither is one with a mark. With branch '1234' in
  // `info` and 'agency' in `unsaved`, the result is false until a valid text is left or submitted.
  const isSaved = (name: BankFieldName, value?: string) =>
    Boolean(value) && !unsaved.includes(name);
  const hasAccount = isSaved('account', account);
  const hasDigit = isSaved('digit', digit);
  const isComplete = step === 'agency' ? isSaved('agency', branch) : hasAccount && hasDigit;

  return (
    <ScrollArea style={styles.fill} contentContainerStyle={styles.entry}>
      <View>
        <TitleTextWithIcon
          icon={<DefaultIcon iconType="check" />}
          textContent={`${bank.name} (${bank.code})`}
          tagId={bank.name}
        />
        {step === 'agency' ? (
          <BankField
            {...common}
            name="agency"
            value={branch}
            editable={isUserEnableToChangeAgency}
            onLeave={(agency) => save('agency', { agency })}
            onSubmit={(agency) => {
              // The branch is stored before moving on, because the next step replaces this field.
              // Invalid text does not get here, as `BankField` holds it back.
              save('agency', { agency });
              continueHandler();
            }}
          />
        ) : (
          <>
            <TitleTextWithIcon
              icon={<DefaultIcon iconType="check" />}
              textContent={`${texts.getBankAgencyText()} ${branch}`}
              tagId={bank.name}
            />
            <View style={styles.account}>
              <View style={styles.fill}>
                <BankField
                  {...common}
                  name="account"
                  value={account}
                  onLeave={(number) => save('account', withDigit(number))}
                  onSubmit={(number) =>
                    save('account', { ...withDigit(number), shouldContinue: hasDigit })
                  }
                />
              </View>
              <SimpleText textContent="-" fontSize={20} style={styles.dash} />
              <View style={styles.digit}>
                <BankField
                  {...common}
                  name="digit"
                  value={digit}
                  editable={isUserEnableToChangeCheckDigit}
                  onLeave={(sign) => save('digit', { digit: sign })}
                  onSubmit={(sign) => save('digit', { digit: sign, shouldContinue: hasAccount })}
                />
              </View>
            </View>
          </>
        )}
      </View>
      <ButtonPrimaryV2
        title={texts.getContinueText()}
        tagId="btn_continuar"
        disabled={!isComplete}
        onPress={continueHandler}
      />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  entry: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  account: { flexDirection: 'row', gap: 8 },
  dash: { marginTop: 48 },
  digit: { width: 104 },
});
