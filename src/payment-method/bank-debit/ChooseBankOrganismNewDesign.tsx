import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BankList } from '@/core/store/records';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { Separator } from '@/ui/atoms/Separator';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { TitleTextWithIcon } from '@/ui/atoms/TitleTextWithIcon';
import { Icon } from '@/ui/icons/Icon';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { BankField, type BankFieldName } from './BankField';
import { BankNotAllowedDialog } from './BankNotAllowedDialog';
import { type BankStep, bankSteps } from './bankSteps';
import { calculateCheckDigit } from './checkDigit';
import { type DaccEntry, type DaccUpdate, isBranchless } from './daccInfo';
import { SearchBankOrganism } from './SearchBankOrganism';

type Props = {
  banks: BankList;
  info: DaccEntry;
  /** With `shouldContinue` it goes on to the confirmation once nothing is missing. */
  setInfo: (update: DaccUpdate & { shouldContinue?: boolean }) => void;
  step: BankStep;
  continueHandler: () => void;
  goToChangePaymentMethod: () => void;
  refRBSheet: RefObject<SheetRef | null>;
  isUserEnableToChangeAgency?: boolean;
  isUserEnableToChangeCheckDigit?: boolean;
};

export function ChooseBankOrganismNewDesign(props: Props) {
  const { banks, setInfo, step, continueHandler, refRBSheet } = props;
  return (
    <>
      <TitleText textContent={bankSteps[step].title} fontSize={20} style={styles.title} />
      {step === 'bank' ? (
        <>
          <SearchBankOrganism
            banks={banks.allBanks}
            onPress={(bank) => {
              setInfo({ bank });
              continueHandler();
            }}
          />
          <Separator />
          <LinkWithIconV2
            title={texts.getMyBankNotListText()}
            rightIcon={<Icon name="arrow-forward" width={20} />}
            tagId="btn_meu_banco_nao_esta_na_lista"
            onPress={() => refRBSheet.current?.open()}
            containerStyle={styles.link}
          />
        </>
      ) : (
        <AccountEntry key={step} {...props} />
      )}
      <BankNotAllowedDialog
        refRBSheet={refRBSheet}
        onPayOtherwise={props.goToChangePaymentMethod}
      />
    </>
  );
}

/** The steps "agency" and "account". */
function AccountEntry({ info, setInfo, step, continueHandler, ...may }: Props) {
  const { isUserEnableToChangeAgency = true, isUserEnableToChangeCheckDigit = true } = may;
  // Fields whose text is not that of `info`: still being typed, or not valid.
  const [unsaved, setUnsaved] = useState<readonly BankFieldName[]>([]);
  const { bank, branch, account, digit } = info;
  if (!bank) return null;

  const save = (name: BankFieldName, update: Parameters<typeof setInfo>[0]) => {
    setUnsaved((names) => names.filter((other) => other !== name));
    setInfo(update);
  };
  const common = {
    bank,
    onType: (name: BankFieldName) => setUnsaved((names) => [...names, name]),
  };
  const withDigit = (number: string) =>
    isBranchless(bank)
      ? { account: number, digit: calculateCheckDigit(number) }
      : { account: number };
  const isComplete = step === 'agency' ? Boolean(branch) : Boolean(account && digit);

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
                    save('account', { ...withDigit(number), shouldContinue: Boolean(digit) })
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
                  onSubmit={(sign) =>
                    save('digit', { digit: sign, shouldContinue: Boolean(account) })
                  }
                />
              </View>
            </View>
          </>
        )}
      </View>
      <ButtonPrimaryV2
        title={texts.getContinueText()}
        tagId="btn_continuar"
        disabled={!isComplete || unsaved.length > 0}
        onPress={continueHandler}
      />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { marginBottom: 16 },
  link: { minHeight: 48 },
  entry: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  account: { flexDirection: 'row', gap: 8 },
  dash: { marginTop: 48 },
  digit: { width: 104 },
});
