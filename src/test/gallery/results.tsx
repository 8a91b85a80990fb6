/*
 * Builds gallery pages that show DynamicFeedBack with different configs, from one with many
 * optional parts filled in to one that is nearly empty. `result` wraps each config in a page
 * component, and the finished pages are gathered in the exported map. The press handlers passed in
 * do nothing, so the pages serve to look at the layout.
 */
import { Authentication } from '@/core/session/Authentication';
import { DynamicFeedBack } from '@/ui/results/DynamicFeedBack';
import type { FeedbackConfig } from '@/ui/results/feedbackConfig';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import type { Pages } from './Gallery';

const nothing = () => {};

/**
 * Gives back a component, not an element, so each page is drawn only when it is mounted. The
 * config goes in as `route.params`, the shape in which a navigator hands parameters to a screen.
 */
const result = (config: FeedbackConfig) =>
  function ResultPage() {
    return (
      <Authentication>
        <DynamicFeedBack route={{ params: config }} chatIsEnabled />
      </Authentication>
    );
  };
/**
 * Worked out once, when the module loads, and spread into three of the four configs. A key written
 * after the spread would win over the same key in it.
 */
const protocol = getProtocolNavigationParams({
  number: '20261226000123',
  date: '26/12/2026',
  time: '10:42',
});

/**
 * `resultUnknown` sets nothing but `noHeader`, so it shows what the screen draws when image, texts
 * and buttons are all absent.
 */
export const results: Pages = {
  resultSuccess: result({
    image: images.sucesso,
    title: texts.getScheduledVisitText(),
    subtitle: texts.getSoonFollowTheProgressInTheHistoryText(),
    ...protocol,
    topButtonTitle: texts.getGoHomeText(),
    onPressTopButton: nothing,
    noHeader: true,
  }),
  resultFull: result({
    image: images.insucesso,
    title: texts.getNoSolutionHereText(),
    subtitle: texts.getExpertHelpCallHimText(),
    extraMessage: 'Atendimento todos os dias.',
    ...protocol,
    cardTitle: texts.getEnableAutomaticDebitCardTitleText(),
    cardMessage: texts.getEnableAutomaticDebitCardMsgText(),
    topButtonTitle: texts.getCallExpertText(),
    onPressTopButton: nothing,
    bottomButtonTitle: texts.getGoHomeText(),
    onPressBottomButton: nothing,
    dividerMessage: texts.getChatOpeningHoursText(),
    onPressChatButton: nothing,
  }),
  resultV2: result({
    dynamicV2: true,
    noHeader: true,
    isArrowHeaderEnabled: true,
    headerTitle: 'Alterar plano',
    image: images.sucesso,
    title: 'Seu pedido foi recebido',
    subtitle: [
      { text: 'Sua nova velocidade começa a valer em ' },
      { text: 'até 24 horas.', custom: 'boldSimplon' },
    ],
    ...protocol,
    topButtonTitle: texts.getGoHomeText(),
    onPressTopButton: nothing,
    middleButtonTitle: 'Ver minhas contas',
    onPressMiddleButton: nothing,
  }),
  resultUnknown: result({ noHeader: true }),
};
