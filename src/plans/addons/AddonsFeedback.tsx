/*
 * Shows how a sale of add-ons ended and offers the next step. The route's type picks an entry from
 * two tables, the words in outcomes and the picture, buttons and handlers in config, which are
 * merged into one row for ResultScreen. Handlers get the navigation through the context at press
 * time, so the tables can live outside the component. After a success an eligible customer is
 * first asked, in a sheet, whether they want a faster plan.
 */
import { createRef, useState } from 'react';

import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTheme } from '@/hooks';
import { type ResultContext, type ResultRow, ResultScreen } from '@/ui/results/resultScreen';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { exitToUpSelling } from '../shortcuts';
import { type AddonOutcome, lastShowcase, outcomes, useOffersUpgrade } from './addonOutcomes';
import * as tags from './addonTags';

/**
 * offerUpgrade is added to the usual context through the extra prop; undefined means there is no
 * upgrade to offer.
 */
type Row = ResultRow<ResultContext & { offerUpgrade?: () => void }>;

/**
 * Takes the tag now and returns the handler for later, so it can be used while the table is being
 * built. The tag is sent before the screen is left.
 */
const home =
  (tag: () => void) =>
  ({ navigation }: ResultContext) => {
    tag();
    exitToHome(navigation);
  };

/**
 * Both ways out lead home and differ in their tags, which lets the reports tell the button from
 * the leave control.
 */
const refusal = (buttonTag: () => void, exitTag: () => void): Row => ({
  image: images.insucesso,
  topButtonTitle: texts.getGoHomeText(),
  topButtonType: 'secondary',
  onPressTopButton: home(buttonTag),
  onLeaveButtonClick: home(exitTag),
});

/**
 * The Record type demands a row for each outcome, so a new key in outcomes does not compile until
 * it has one here.
 */
const config: Record<AddonOutcome, Row> = {
  SUCCESS: {
    image: images.sucesso,
    topButtonTitle: texts.getGoHomeText(),
    // When there is an upgrade to offer, the press just opens the sheet, and the sheet's two
    // buttons do the leaving. Otherwise it goes straight home.
    onPressTopButton({ navigation, offerUpgrade }) {
      tags.tagClickAddonsFeedbackSucess();
      if (offerUpgrade) offerUpgrade();
      else exitToHome(navigation);
    },
  },
  FAIL: {
    image: images.insucesso,
    topButtonTitle: texts.getTryAgain2Text(),
    topButtonType: 'secondary',
    // The showcase is read from the store at the press, not when the table is built. With none
    // stored there are no params to reopen the showcase with, so the way leads home.
    onPressTopButton({ navigation }) {
      tags.tagClickAddonsTryAgain();
      const showcase = lastShowcase();
      if (showcase) navigation.navigate('AddonsShowcaseScreen', showcase);
      else exitToHome(navigation);
    },
  },
  CANCELED: {
    ...refusal(tags.tagClickAddonsCancelGoHome, tags.tagClickAddonsCancelExit),
    image: images.ico_block,
    topButtonType: 'primary',
    // The image and button type of this row stand after the spread, since later keys win over
    // those that refusal has set.
    onMountAction: () => tags.tagScreenAddonCancel(),
  },
  NO_ADDONS_AVAILABLE: {
    ...refusal(tags.tagClickAddonsFeedbackReturn, tags.tagClickAddonsFeedbackExit),
    onMountAction: () => tags.tagScreenAddonsNotAvaliable(),
  },
  OPEN_PAYMENT_METHOD_CHANGE_ORDER: refusal(
    tags.tagClickGoToHomeAddonsPaymentChangeOpen,
    tags.tagClickAddonsExitPaymentChangeOpen,
  ),
  OPEN_OFFER_CHANGE_ORDER: refusal(
    tags.tagClickGoToHomeAddonsOfferChangeOpen,
    tags.tagClickAddonsExitOfferChangeOpen,
  ),
};

/** The outcomes of a sale of add-ons on one screen, chosen by the route's type. */
export function AddonsFeedback({ navigation, route }: ScreenProps<'AddonsFeedback'>) {
  // Also used as the key of ResultScreen, so a change of type on the same route mounts it afresh
  // and carries over no state from the previous outcome.
  const { type } = route.params;
  const { colors } = useTheme().theme;
  // As state, since the handlers of the result are bound while drawing.
  const [sheet] = useState(() => createRef<SheetRef>());
  // The ref is read inside the function, at the press, because it is still empty while the first
  // render runs.
  const offerUpgrade = useOffersUpgrade() ? () => sheet.current?.open() : undefined;
  return (
    <>
      <ResultScreen
        key={type}
        {...{ navigation, route }}
        row={{ ...outcomes[type], ...config[type] }}
        extra={{ offerUpgrade }}
      />
      <DefaultDialogOrganism
        refRBSheet={sheet}
        hasCloseIcon={false}
        title={texts.getTakeTheOpportunityToIncreaseTheSpeedText()}
        titleFontSize={18}
        subTitle={texts.getWithMoreSpeedText()}
        subTextFontSize={14}
        subtitleColor={colors.almost_black}
        primaryButtonText={texts.getIWantText()}
        onPressPrimary={() => {
          tags.tagClickAddonsWantUpFiber();
          exitToUpSelling(navigation, 'HomeStack');
        }}
        secondaryButtonText={texts.getNotThisTimeText()}
        onPressSecondary={() => exitToHome(navigation)}
      />
    </>
  );
}
