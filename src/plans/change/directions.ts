import type { OfferGroup } from '@/core/store/records';
import { chatFlows } from '@/ui/contact/chatFlows';
import { texts } from '@/ui/texts/texts';

/** What differs between a faster plan, a slower one and another of the same speed. */
export const directions = {
  upSelling: {
    title: texts.getIncreaseSpeedText(),
    word: 'Aumentar',
    result: 'UPGRADE',
    chatFlow: chatFlows.UPGRADE,
    tagFlow: 'alterar_plano_upgrade',
    tagName: 'aumentar_velocidade',
  },
  downSelling: {
    title: texts.getDecreaseSpeedText(),
    word: 'Diminuir',
    result: 'DOWNGRADE',
    chatFlow: chatFlows.DOWNGRADE,
    tagFlow: 'alterar_plano_downgrade',
    tagName: 'reduzir_velocidade',
  },
  sideSelling: {
    title: texts.getKeepSpeedText(),
    word: 'Manter',
    result: 'SIDEGRADE',
    chatFlow: undefined,
    tagFlow: 'alterar_plano_migracao_lateral',
    tagName: 'manter_velocidade',
  },
} as const satisfies Record<OfferGroup, object>;

/** The row of a group that comes from outside; none for a text that is no group. */
export const findDirection = (offerFilter = '') =>
  Object.hasOwn(directions, offerFilter) ? directions[offerFilter as OfferGroup] : undefined;
