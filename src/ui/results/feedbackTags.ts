import { genericClick, normalizeTag } from '@/core/analytics/events';

export const modalActions = {
  close: 'fechar',
  feelingChoiceBS: 'modal_voce_esta_gostando',
  negativeFeedbackBS: 'modal_o_que_pode_melhorar',
  negativeFeedbackSuccessBS: 'modal_mensagem_sucesso',
  negativeFeedbackErrorBS: 'modal_mensagem_erro',
  positiveFeedbackSuccessBS: 'modal_agradecemos_sua_avaliacao',
} as const;

/** The category is that of the rated screen, and names the event too. */
export const tagUserFeedbackFlowGenericClick = (title: string, category: string) =>
  genericClick(category, `btn_${normalizeTag(title)}`, category, 'clicou');

export const tagUserFeedbackFlowGenericFill = (field: string, category: string) =>
  genericClick(category, `campo_${field}`, category, 'preencheu');

export const tagUserFeedbackFlowGenericVisualized = (action: string, category: string) =>
  genericClick(category, action, category, 'visualizou');
