import { bySegment, fixedTag, screenTag } from '@/core/analytics/tagTable';

/** What a screen sends beside the tags of the action bar itself. */
export type ActionBarTagObject = {
  tagExit?: () => void;
  /** Of the sheet of a Wi-Fi change alone. */
  tagBsViewed?: () => void;
  /** These two: of the sheet of a diagnosis alone. */
  tagBsExit?: () => void;
  tagBsComeBack?: () => void;
};

export const diagnosisEvent = 'sv_ptv_suporte_diagnostico';
/** The analytics name of every wait. */
export const loadingScreen = 'diagnostico_tela_loading';

const category = bySegment('app_ptv_suporte_diagnostico_tela_de_loading');
const click = (id: string) => fixedTag(diagnosisEvent, category, id);
const view = (id: string) => fixedTag(diagnosisEvent, category, id, 'visualizou');

export const tagScreenFixoraLoading = screenTag(category);
export const tagClickExitFixora = fixedTag('ev_ptv_suporte_diagnostico', category, 'btn_sair');
const tagViewedBsConfirmation = view('modal_tem_certeza_que_quer_sair?');
const tagClickBsConfirmationExit = click('btn_sair_modal_tem_certeza_que_quer_sair?');
const tagClickBsConfirmationComeBack = click('btn_voltar_modal_tem_certeza_que_quer_sair?');

// The company's reports know these three by their misspelt names.
export const tagViewedBsDidNetComeBack = view('modal_internet_voltou_a_funcional?');
export const tagClickBsNetComesBack = click('btn_voltou_modal_internet_voltou_a_funcional?');
export const tagClickBsNetNotCameBackYet = click(
  'btn_ainda_nao_modal_internet_voltou_a_funcional_a_funcional?',
);

export const loadingTagObject: ActionBarTagObject = {
  tagExit: tagClickExitFixora,
  tagBsViewed: tagViewedBsConfirmation,
  tagBsExit: tagClickBsConfirmationExit,
  tagBsComeBack: tagClickBsConfirmationComeBack,
};
