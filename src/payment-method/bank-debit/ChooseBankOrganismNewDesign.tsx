/*
 * Switches between the search for a bank and the entry of the account, under the title of the
 * current step. Data and navigation stay with the parent: choices go up through `setInfo` and
 * `continueHandler`, and come back as `info` and `step`. `AccountEntry` is keyed by the step, so
 * going from branch to account mounts it anew and its list of unsaved fields starts empty.
 */
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import type { BankList } from '@/core/store/records';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { Separator } from '@/ui/atoms/Separator';
import { TitleText } from '@/ui/atoms/texts';
import { Icon } from '@/ui/icons/Icon';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { AccountEntry, type AccountEntryProps } from './AccountEntry';
import { BankNotAllowedDialog } from './BankNotAllowedDialog';
import { bankSteps } from './bankSteps';
import { SearchBankOrganism } from './SearchBankOrganism';

/**
 * Extends the properties of `AccountEntry`, which lets the whole object be spread into it.
 */
type Props = AccountEntryProps & {
  banks: BankList;
  goToChangePaymentMethod: () => void;
  refRBSheet: RefObject<SheetRef | null>;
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
              // The bank has to be set along with the move to the next step, since `AccountEntry`
              // renders nothing without one.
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

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  link: { minHeight: 48 },
});
