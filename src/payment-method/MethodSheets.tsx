/*
 * Gathers the overlays and sheets that go with the choice of a payment method. It holds no state:
 * `useMethodActions` owns the busy flags, the sheet refs and the handlers, and `actions` hands
 * them down. The sheets are rendered beside each other and reached through their refs. Pressing
 * the button of a network error calls the action belonging to that sheet, the order block check
 * for one and the change of method for the other.
 */
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { NotYetNotice } from '@/ui/sheets/NotYetNotice';
import { texts } from '@/ui/texts/texts';

import { PaymentDataChangeDialogs } from './PaymentDataChangeDialogs';
import type { useMethodActions } from './useMethodActions';

/**
 * The keys must match the values of `actions.notYet`, which picks the entry spread into the one
 * shared `NotYetNotice`. A new reason needs its own entry here, with a height to suit the length
 * of its texts.
 */
const notYetNotices = {
  method: {
    height: 372,
    title: texts.getUnableToAccessThisServiceText(),
    subTitle: texts.getWaitForInstallToAccessServicesText(),
    tagId: 'modal_nao_e_possivel_acessar_esse_servico',
    primaryButtonTagId: 'modal_nao_e_possivel_acessar_esse_servico_btn_entendi',
  },
  debit: {
    height: 424,
    title: texts.getWaitForYourPurchaseDaccTitleText(),
    subTitle: texts.getWaitForYourPurchaseDaccMessageText(),
    tagId: 'modal_nao_e_possível_alterar_dacc',
    primaryButtonTagId: 'modal_nao_e_possível_alterar_dacc_btn_ok',
  },
  card: {
    height: 424,
    title: texts.getWaitForYourPurchaseTitleText(),
    subTitle: texts.getWaitForYourPurchaseMessageText(),
    tagId: 'modal_nao_e_possivel_alterar_cartao',
    primaryButtonTagId: 'modal_nao_e_possivel_alterar_carta_btn_entendi', // "carta" belongs to its name
  },
};

/** The waiting, the notices and the retries of `useMethodActions`. */
export const MethodSheets = ({ actions }: { actions: ReturnType<typeof useMethodActions> }) => (
  <>
    <LoadingOverlay isVisible={actions.isBusy} />
    <PaymentDataChangeDialogs {...actions.dataChange} />
    <NotYetNotice {...notYetNotices[actions.notYet]} refRBSheet={actions.notYetSheet} />
    <NetworkErrorDialogOrganism
      refRBSheet={actions.orderBlockErrorSheet}
      attemptsRetryTimes={3}
      tagId="modal_erro_conexao_bloqueio_ordem"
      onPressPrimary={actions.checkForOrderBlock}
    />
    <NetworkErrorDialogOrganism
      refRBSheet={actions.eligibilityErrorSheet}
      tagId="modal_erro_conexao_alterar_meio_pagamento"
      onPressPrimary={actions.handleChangePaymentMethod}
    />
  </>
);
