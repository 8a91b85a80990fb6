import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

export const meanEvent = 'ev_ptv_dados_pagamento';
const cardEvent = 'ev_ptv_dados_cartao';

// Each takes the business flag last; those of a button take its caption before.

const meanFailure = (way: string) =>
  bySegment(`app_ptv_alt_dados_pagamento_nao_foi_possivel_alterar_${way}_boleto`);
/** (isCompany) → the category, with "pme_" after "app_ptv_" for a business customer. */
export const getScreenChangePaymentMeanSuccessfullyChanged = bySegment(
  'app_ptv_alt_dados_pagamento_sucesso',
);
export const getScreenCreditCardSuccessfullyChangedCategory = bySegment(
  'app_ptv_alterar_dados_cartao_sucesso',
);
// Most events of the card, and the notices after a change of mean, never tell business customers apart.
const cardSuccess = 'app_ptv_alterar_dados_cartao_sucesso';
const cardFailure = 'app_ptv_alterar_dados_cartao_nao_foi_possivel';
const cardFailureShow = `${cardFailure}_alterar_dados_visualizar_boleto`;
const cardFailureGenerate = `${cardFailure}_alterar_dados_gerar_boleto`;

export const tagScreenChangePaymentMeanSuccessfullyChanged = screenTag(
  getScreenChangePaymentMeanSuccessfullyChanged,
);
export const tagScreenUnableToChangePaymentMethodShowBillet = screenTag(meanFailure('visualizar'));
export const tagScreenUnableToChangePaymentMethodGenerateBillet = screenTag(meanFailure('gerar'));
export const tagClickUnableToChangePaymentMethodShowBillet = clickTag(
  meanEvent,
  meanFailure('visualizar'),
);
export const tagClickUnableToChangePaymentMethodGenerateBillet = clickTag(
  meanEvent,
  meanFailure('gerar'),
);
export const tagClickChangePaymenteMethodFeedbackFail = clickTag(
  'ev_ptv_pagamentos',
  'app_ptv_dados_de_pagamento',
);

export const tagScreenCreditCardSuccessfullyChanged = screenTag(
  getScreenCreditCardSuccessfullyChangedCategory,
);
export const tagScreenUnableToChangeCreditCard = screenTag(bySegment(cardFailure));
export const tagScreenUnableToChangeCreditCardShowBillet = screenTag(cardFailureShow);
export const tagScreenUnableToChangeCreditCardGenerateBillet = screenTag(cardFailureGenerate);
export const tagClickUnableToChangeCreditCard = clickTag(cardEvent, cardFailure);
export const tagClickUnableToChangeCreditCardShowBillet = clickTag(cardEvent, cardFailureShow);
export const tagClickUnableToChangeCreditCardGenerateBillet = clickTag(
  cardEvent,
  cardFailureGenerate,
);

const otherOrder = (order: string, button: string) =>
  fixedTag('app_ptv_nao_e_possivel_alterar_pgmto', bySegment(`app_ptv__${order}`), button);
const planChange = 'troca_de_plano_em_andamento';
const addonPurchase = 'pedido_servico_adicional_em_andamento';
const cancellation = 'pedido_cancelamento_em_andamento';
export const tagClickExitCannotChangePaymentInProgress = otherOrder(planChange, 'btn_sair');
export const tagClickGoToHomeCannotChangePaymentInProgress = otherOrder(
  planChange,
  'btn_tela_inicial',
);
export const tagClickExitAddonPuchaseOrderOpen = otherOrder(addonPurchase, 'btn_sair');
export const tagClickGoToHomeAddonPuchaseOrderOpen = otherOrder(addonPurchase, 'btn_tela_inicial');
export const tagClickExitCancellingOrderOpen = otherOrder(cancellation, 'btn_sair');
export const tagClickGoToHomeCancellingOrderOpen = otherOrder(cancellation, 'btn_tela_inicial');

// The notice that a bill from before is still open.
const view = (event: string, sheet: string) => fixedTag(event, cardSuccess, sheet, 'visualizou');
const click =
  (event: string, category: string | ReturnType<typeof bySegment>, sheet: string) =>
  (caption: string, isCompany?: boolean) =>
    clickTag(event, category)(`${caption}_${sheet}`, isCompany);
const show = 'modal_faturas_em_aberto_visualizar_boleto';
const generate = 'modal_faturas_em_aberto_gerar_boleto';
const confirm = 'modal_faturas_em_aberto';
const confirmCard = 'modal_contas_em_aberto';

export const tagBSChangePaymentMeanSuccessfullyChangedShowBillet = view(meanEvent, show);
export const tagBSChangePaymentMeanSuccessfullyChangedConfirmation = view(meanEvent, confirm);
export const tagBSChangePaymentMeanSuccessfullyChangedGenerateBillet = view(meanEvent, generate);
export const tagBSClickChangePaymentMeanSuccessfullyChangedShowBillet = click(
  meanEvent,
  getScreenChangePaymentMeanSuccessfullyChanged,
  show,
);
export const tagBSClickChangePaymentMeanSuccessfullyChangedConfirmation = click(
  meanEvent,
  getScreenChangePaymentMeanSuccessfullyChanged,
  confirm,
);
export const tagBSClickChangePaymentMeanSuccessfullyChangedGenerateBillet = click(
  meanEvent,
  getScreenChangePaymentMeanSuccessfullyChanged,
  generate,
);
export const tagBSCreditCardSuccessfullyChangedShowBillet = view(cardEvent, show);
export const tagBSCreditCardSuccessfullyChangedConfirmation = view(cardEvent, confirmCard);
export const tagBSClickCreditCardSuccessfullyChangedShowBillet = click(
  cardEvent,
  cardSuccess,
  confirm,
);
export const tagBSClickCreditCardSuccessfullyChangedConfirmation = click(
  cardEvent,
  cardSuccess,
  confirmCard,
);
