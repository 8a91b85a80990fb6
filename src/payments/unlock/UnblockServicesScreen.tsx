import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { isUnanswered } from '@/core/http/client';
import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { Invoice } from '@/core/store/records';
import { useAnalytics, useTheme } from '@/hooks';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { SimpleText } from '@/ui/atoms/texts';
import { RoundExclamation } from '@/ui/icons/Icon';
import { DynamicFeedbackV2 } from '@/ui/results/DynamicFeedbackV2';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { BillingItemV2 } from '../billing/BillingItemV2';
import { PaymentSheets } from '../billing/PaymentSheets';
import { usePaymentActions } from '../billing/usePaymentActions';
import { unlockInTrust } from '../services/invoiceServices';
import { StateIcon } from './StateIcon';
import { getKeyValuesProtocol } from './unlockCodes';

async function requestUnlock() {
  const { code, protocol } = (await unlockInTrust()) ?? {};
  return {
    // After a first request whose answer was lost, the company says that it has one already.
    option: code === 'SUCCESS' || code === 'ORDER_ALREADY_ASKED' ? results[code] : 'ORDER_ERROR',
    keyValues: getKeyValuesProtocol(protocol),
  } as const;
}

const results = { SUCCESS: 'SUCCESS', ORDER_ALREADY_ASKED: 'ORDER_PROGRESS' } as const;

/** Before services come back on trust, the customer confirms that these bills are paid; or learns why they cannot. */
export function UnblockServicesScreen({ navigation, route }: ScreenProps<'UnblockServicesScreen'>) {
  const { type, keyValues, unpaidInvoices } = route.params;
  const { tagClick, changeScreen } = useAnalytics();
  const unlock = useRetryableRequest(
    async (isRetry: boolean) => {
      tagClick('btn_confirmar_pagamento');
      return requestUnlock().catch((failure) => {
        if (!isRetry || isUnanswered(failure)) throw failure;
        return { option: 'ORDER_ERROR', keyValues } as const;
      });
    },
    {
      onAnswer: (outcome) =>
        outcome.option === 'ORDER_PROGRESS'
          ? navigation.replace('UnblockServicesFeedback', outcome) // its button leads back
          : navigation.navigate('UnblockServicesFeedback', outcome),
    },
  );
  const leave = (tag: string) => () => {
    tagClick(tag);
    goBackOrHome(navigation);
  };

  return (
    <>
      <DynamicFeedbackV2
        headerTitle={texts.getUnlockServicesButtonText()}
        isArrowHeaderEnabled
        onPressHeaderBackButton={leave('btn_voltar')}
        {...(type === 'ORDER_IMPEDIMENT'
          ? {
              image: <StateIcon state="error" />,
              title: texts.getUnlockServicesImpedimentTitleText(),
              subtitle: [{ text: texts.getUnlockServicesImpedimentSubTitleText() }],
              extraMessage: texts.getUnlockServicesImpedimentExtraMessageText(),
              middleContent: () => <Bills bills={unpaidInvoices} />,
              topButtonTitle: texts.getUnlockServicesImpedimentButtonText(),
              onPressTopButton: leave('btn_ok_entendi'),
              onComponentDidMount: () => changeScreen('voce_nao_pode_pedi_desbloqueio_novamente'),
            }
          : {
              title: 'Você confirma o pagamento da(s) conta(s) abaixo?',
              middleContent: () => (
                <>
                  <Bills bills={unpaidInvoices} />
                  <Warning />
                </>
              ),
              topButtonTitle: 'Confirmar Pagamento(s)',
              onPressTopButton: () => void unlock.run(false),
              onComponentDidMount: () => changeScreen('desbloquear_servico'),
            })}
      />
      <LoadingOverlay isVisible={unlock.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={unlock.refRBSheet}
        tagId="modal_falha_de_conexao"
        onPressPrimary={() => unlock.run(true)}
      />
    </>
  );
}

/** Who has not paid yet can do so from here. */
function Bills({ bills = [] }: { bills?: Invoice[] }) {
  const { contract, ...actions } = usePaymentActions();
  return (
    <View style={styles.bills}>
      {bills.map((bill) => (
        <BillingItemV2
          key={bill.period}
          bill={bill}
          onPress={actions.billActions.checkBilletStatus}
          loadingElegibility={actions.billActions.isBusy}
          currentSelectedContractTitle={contract.title}
          tagId={`contas_em_aberto_btn_fatura_${bill.month ?? ''}`}
          containerStyles={styles.bill}
          fromUnlockInTrust
        />
      ))}
      <PaymentSheets contract={contract} {...actions} />
    </View>
  );
}

function Warning() {
  const { iconColor, textColor, bgColor } = useTheme().theme.alerts.orange;
  const tagView = useViewTag('confira_se_todas_contas_foram_pagas');
  const text = { fontSize: 16, lineHeight: 24, color: textColor };
  return (
    <AlertSimple
      onLayout={tagView}
      backgroundColor={bgColor}
      icon={<RoundExclamation style={{ color: iconColor }} />}
    >
      <SimpleText
        {...text}
        fontFamily={fontFamily.simplonMedium}
        textContent="Confira se todas as contas foram pagas antes de pedir o desbloqueio"
      />
      <SimpleText
        {...text}
        fontFamily={fontFamily.simplonRegular}
        style={styles.consequence}
        textContent="Se alguma conta continuar em aberto, os serviços serão bloqueados novamente em 4 dias e você não poderá pedir um novo desbloqueio."
      />
    </AlertSimple>
  );
}

const styles = StyleSheet.create({
  bills: { marginVertical: 16 },
  bill: { marginHorizontal: 0 },
  consequence: { marginTop: 8 },
});
