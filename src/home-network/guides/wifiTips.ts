/*
 * Holds the fixed content of a guide to better Wi-Fi as plain data: ten tips in array order, each
 * a slide with a title, a picture, paragraphs and its own tag. The fourth tip carries two further
 * slides, reached through links, and the first carries a link to a sheet. The `texts` getters run
 * once, when this module is first loaded, so a wording that changed afterwards would not reach
 * these lists.
 */
import type { scenes } from '@/ui/icons/Scene';
import { texts } from '@/ui/texts/texts';

/**
 * The part that tips and their extras share, so both can be drawn from the same four fields.
 */
type Slide = {
  title: string;
  /**
   * Has to be a key of `scenes`, so a misspelt or removed picture fails the type check. The import
   * is type-only and loads no pictures here.
   */
  imageStep: keyof typeof scenes;
  /**
   * May be empty: the tenth tip has just its title and picture.
   */
  paragraphs: string[];
  /**
   * Differs for each of the twelve slides, extras included, which keeps them apart in the reports.
   */
  tagScreen: string;
};

/** An explanation that a link of a tip leads to. */
export type Extra = Slide & { link: string; tagLink: string };

/**
 * Both additions are optional, so a reader of the list has to cope with a tip that has neither.
 */
type Tip = Slide & {
  extras?: Extra[];
  /** Stands under the buttons and opens the sheet about the two networks. */
  downLink?: string;
};

/**
 * Has to stand above the list of tips, which reads this constant while the module loads.
 */
const improveWifiTutorialExtraStepsList: Extra[] = [
  {
    link: 'O que são roteadores Wi-Fi Mesh',
    tagLink: 'btn_o_que_sao_roteadores_wifi_mesh',
    title: texts.getMeshStepTitleText(),
    imageStep: 'ImproveWifiStepMesh',
    paragraphs: [
      texts.getMeshStepFirstContentText(),
      texts.getMeshStepMiddleContentText(),
      texts.getMeshStepLastContentText(),
    ],
    tagScreen: 'roteador_mesh_amplia_sinal_wifi',
  },
  {
    link: 'O que é um repetidor',
    tagLink: 'btn_o_que_e_repetidor',
    title: texts.getRepeaterStepTitleText(),
    imageStep: 'ImproveWifiStepRepeater',
    paragraphs: [
      texts.getRepeaterStepFirstContentText(),
      texts.getRepeaterStepMiddleContentText(),
      texts.getRepeaterStepLastContentText(),
    ],
    tagScreen: 'repetidor_replica_sinal_wifi',
  },
];

/**
 * The order of the entries is the order of the tips; nothing in an entry states its position.
 */
export const improveWifiTutorialStepsList: Tip[] = [
  {
    title: texts.getFistStepTitleText(),
    imageStep: 'ImproveWifiStep1',
    paragraphs: [texts.getFistStepContentText()],
    downLink: texts.getFistSteplinkText(),
    tagScreen: 'como_melhorar_wifi',
  },
  {
    title: texts.getSecondStepTitleText(),
    imageStep: 'ImproveWifiStep2',
    paragraphs: [texts.getSecondStepContentText(), texts.getSecondStepMiddleContentText()],
    tagScreen: 'esta_perto_do_roteador_use_5g',
  },
  {
    title: texts.getThirdStepTitleText(),
    imageStep: 'ImproveWifiStep3',
    paragraphs: [texts.getThirdStepContentText(), texts.getThirdStepMiddleContentText()],
    tagScreen: 'esta_perto_do_roteador_24g',
  },
  {
    title: texts.getFourthStepTitleText(),
    imageStep: 'ImproveWifiStep4',
    paragraphs: [texts.getFourthStepContentText()],
    extras: improveWifiTutorialExtraStepsList,
    tagScreen: 'ampliar_sinal_wifi_rote_mesh',
  },
  {
    title: texts.getFifthStepTitleText(),
    imageStep: 'ImproveWifiStep5',
    paragraphs: [texts.getFifthStepContentText()],
    tagScreen: 'interferem_sinal_wifi',
  },
  {
    title: texts.getSixthStepTitleText(),
    imageStep: 'ImproveWifiStep6',
    paragraphs: [texts.getSixthStepContentText()],
    tagScreen: 'atrapalham_sinal_wifi',
  },
  {
    title: texts.getSeventhStepTitleText(),
    imageStep: 'ImproveWifiStep7',
    paragraphs: [texts.getSeventhStepContentText(), texts.getSeventhStepMiddleContentText()],
    tagScreen: 'equipam_proximos_roteador_wifi',
  },
  {
    title: texts.getEighthStepTitleText(),
    imageStep: 'ImproveWifiStep8',
    paragraphs: [texts.getEighthStepContentText(), texts.getEighthStepMiddleContentText()],
    tagScreen: 'nao_mexa_roteador_cabo_fibra',
  },
  {
    title: texts.getNinthStepTitleText(),
    imageStep: 'ImproveWifiStep9',
    paragraphs: [texts.getNinthStepContentText()],
    tagScreen: 'reinicie_dispositivo_reconecta',
  },
  {
    title: texts.getTenthStepTitleText(),
    imageStep: 'ImproveWifiStep10',
    paragraphs: [],
    tagScreen: 'consumir_capacidade_internet',
  },
];
