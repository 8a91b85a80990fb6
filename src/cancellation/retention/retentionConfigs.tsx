/*
 * Builds the feedback screens that try to keep a customer who wants to cancel, one config class
 * per option. The shared base class supplies the click reporting, the talk button and the way
 * onward; the subclasses spread its partial configs and add or replace fields, so the order of the
 * spreads decides which button wins. Two screens lead on to the reasons, those that answer a
 * reason lead to the last question in a bottom sheet, and one lets the customer pick a contract.
 */
import type { RefObject } from 'react';

import { navigateAndClearStack } from '@/core/navigation/navigation';
import { goToFixoraHomeScreen } from '@/core/navigation/shortcuts';
import type { Contract } from '@/core/store/records';
import {
  DynamicFeedbackV2BaseConfig,
  type FeedbackV2Config,
  templateConfigs,
} from '@/ui/results/DynamicFeedbackV2BaseConfig';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import {
  type EnumCancelationFeedbackOption,
  gatheredOf,
  type RetentionParams,
} from '../steps/cancelParams';
import { retentionScreenNames, screenNames } from '../steps/cancelTags';
import { SelectContract } from './SelectContract';

/**
 * The retention params of the route, joined by two sheet refs, the contracts and the callback that
 * begins a cancellation.
 */
type CancellationFeedbackParams = RetentionParams & {
  /** "Falar com a Zelto" */
  refBottomSheet: RefObject<SheetRef | null>;
  /** The last question. */
  refBottomSheetCancellation: RefObject<SheetRef | null>;
  /**
   * May be empty; the offer proposal checks for that before it goes on.
   */
  contracts: Contract[];
  onCancellation: (contract: Contract) => void;
};

/** What the screens share that try to keep the customer. */
abstract class RetentionConfig extends DynamicFeedbackV2BaseConfig<CancellationFeedbackParams> {
  /**
   * Wraps a button's action so that the click is reported first and the action, which may leave
   * the screen, runs after it. Nothing happens until the returned function is called.
   */
  protected tagged(tag: string, action: () => void) {
    return () => {
      this.getAnalytics().tagClick(tag);
      action();
    };
  }

  /**
   * The ref is taken when the config is built, but its current sheet is looked up on the press.
   * While no sheet is mounted, the click is still reported and nothing opens.
   */
  protected talk() {
    const { refBottomSheet } = this.getParams();
    return this.tagged('btn_falar_com_a_zelto', () => refBottomSheet.current?.open());
  }

  /** The buttons of a screen that proposes nothing better than a talk. */
  protected talkOr(goOn: () => void): FeedbackV2Config {
    // Callers spread this first, so a later topButtonTitle or onPressTopButton replaces the talk.
    return {
      isArrowHeaderEnabled: true,
      topButtonTitle: texts.getCallZeltoMessageText(),
      onPressTopButton: this.talk(),
      bottomButtonTitle: texts.getRetentionContinueText(),
      onPressBottomButton: this.tagged('btn_continuar_cancelamento', goOn),
    };
  }

  /** On to the reasons. */
  protected continueCancellation() {
    // gatheredOf picks infos, phone, secondPhone and email, which keeps the sheet refs and
    // callbacks out of the next screen's route params.
    this.getNavigation().navigate('CancelVerificationLoading', {
      ...gatheredOf(this.getParams()),
      option: 'CANCEL_PRODUCT',
    });
  }

  /** An answer to the customer's reason; after it only the last question is left. */
  protected answer(screenName: string, title: string): FeedbackV2Config {
    // The arrow function looks up onPressBottomButton on the press, so a subclass that overrides
    // the method changes the button without building its own config.
    return {
      ...this.talkOr(() => this.onPressBottomButton()),
      title,
      // The screen is reported before the views that belong to it. With the title "Oi" and the
      // reason "Preço" the views are "_texto_Oi" and "_Preço"; without a reason the second one is
      // left out.
      onComponentDidMount: () => {
        const { changeScreen, tagView } = this.getAnalytics();
        const { reason } = this.getParams();
        changeScreen(screenName);
        tagView(`_texto_${title}`);
        if (reason) tagView(`_${reason}`);
      },
    };
  }

  /**
   * The default way on: the last question. CancellationOfferProposalConfig overrides it for
   * customers from the help screen.
   */
  protected onPressBottomButton() {
    this.getParams().refBottomSheetCancellation.current?.open();
  }

  /** Something to try in the app comes first, the talk second. */
  protected propose(title: string, tag: string, action: () => void): FeedbackV2Config {
    // To be spread after answer: it takes over the top button and moves the talk to the middle,
    // while the bottom button of answer stays.
    return {
      topButtonTitle: title,
      onPressTopButton: this.tagged(tag, action),
      middleButtonTitle: texts.getCallZeltoMessageText(),
      onPressMiddleButton: this.talk(),
    };
  }
}

/**
 * Puts the offer in the place of the talk on the top button; the bottom button still goes on to
 * the reasons.
 */
class CancellationRetentionConfig extends RetentionConfig {
  /**
   * The same tag name is reported here and handed to the next screen. A missing or null resource
   * arrives there as undefined.
   */
  private showOffers() {
    const { offers, ...params } = this.getParams();
    const tagName = 'oferta_especial_zelto';
    this.getAnalytics().changeScreen(tagName);
    this.getNavigation().navigate('CancelProductRetention', {
      ...gatheredOf(params),
      infoData: offers?.resource ?? undefined,
      offerDetailTexts: offers?.offerDetailTexts,
      tagName,
    });
  }

  protected createConfig(): FeedbackV2Config {
    return {
      ...this.talkOr(() => this.continueCancellation()),
      title: texts.getRetentionTitleText(),
      subtitle: texts.getRetentionExtraMessageText(),
      topButtonTitle: texts.getRetentionCheckOfferText(),
      onPressTopButton: this.tagged('btn_conferir_oferta', () => this.showOffers()),
      onComponentDidMount: () =>
        this.getAnalytics().changeScreen('confira_oferta_zelto_antes_de_cancelar'),
    };
  }
}

/**
 * For customers without an offer to check: the top button of talkOr stays the talk.
 */
class CancellationWithoutRetentionConfig extends RetentionConfig {
  protected createConfig(): FeedbackV2Config {
    return {
      ...this.talkOr(() => this.continueCancellation()),
      title: texts.getNoRetentionTitleText(),
      subtitle: texts.getNoRetentionExtraMessageText(),
      onComponentDidMount: () => this.getAnalytics().changeScreen(screenNames.noRetention),
    };
  }
}

/** Also the first screen for whoever comes from the help screen. */
class CancellationOfferProposalConfig extends RetentionConfig {
  /**
   * This type is set by whoever navigates here, for instance by the back button of the contract
   * selection below.
   */
  private isFromHelp() {
    return this.getParams().type === 'CallSpecialistScreen';
  }

  /**
   * A customer who was asked for a reason gets the last question. One from the help screen has not
   * chosen a contract yet, so the contracts are looked at first; with an empty list the press ends
   * here.
   */
  protected override onPressBottomButton() {
    if (!this.isFromHelp()) return super.onPressBottomButton();
    const { contracts, onCancellation } = this.getParams();
    const [first, second] = contracts;
    if (!first) return;
    if (!second) onCancellation(first);
    this.getNavigation().navigate('CancelationFeedback', { option: 'SELECT_CONTRACT_CANCEL' });
  }

  protected createConfig(): FeedbackV2Config {
    // Clears the stack on the way, so the screens of the cancellation are not left below the help
    // screen.
    const toHelp = () =>
      navigateAndClearStack(this.getNavigation(), 'AppStack', { screen: 'CallSpecialist' });
    return {
      ...this.answer(retentionScreenNames.OFFER_PROPOSAL, texts.getOfferProposalTitleText()),
      subtitle: texts.getOfferProposalExtraMessageText(),
      onPressHeaderBackButton: this.isFromHelp() ? toHelp : undefined,
    };
  }
}

/**
 * Changes nothing about the buttons of answer: talk on top, last question at the bottom.
 */
class CancellationOfferHelpConfig extends RetentionConfig {
  protected createConfig(): FeedbackV2Config {
    return {
      ...this.answer(retentionScreenNames.OFFER_HELP, texts.getOfferHelpTitleText()),
      subtitle: texts.getOfferHelpExtraMessageText(),
    };
  }
}

class CancellationAskForTechnicalSupport extends RetentionConfig {
  protected createConfig(): FeedbackV2Config {
    const title = texts.getAskForTechnicalSupportTitleText();
    // propose must come after answer. Spread the other way round, the talk would take the top
    // button back and appear twice.
    return {
      ...this.answer(retentionScreenNames.ASK_FOR_TECHNICAL_SUPPORT, title),
      subtitle: texts.getAskForTechnicalSupportExtraMessageText(),
      ...this.propose(texts.getAskForTechnicalSupportButtonText(), 'btn_ir_suporte_tecnico', () =>
        goToFixoraHomeScreen(this.getNavigation()),
      ),
    };
  }
}

class CancellationAddressChangeHelpConfig extends RetentionConfig {
  protected createConfig(): FeedbackV2Config {
    // Same order as in the technical support screen: the availability check replaces the talk on
    // top, and the talk moves to the middle.
    return {
      ...this.answer(retentionScreenNames.ADDRESS_CHANGE, texts.getCheckMudendHelpTitleText()),
      subtitle: texts.getCheckMudendHelpExtraMessageText(),
      ...this.propose(texts.getConsultAvailabilityText(), 'btn_consultar_disponibilidade', () =>
        this.getNavigation().navigate('ProductDetail', {
          productDetail: this.getParams().infos,
          startAddressChange: true,
        }),
      ),
    };
  }
}

class CancellationSelectContractConfig extends RetentionConfig {
  protected createConfig(): FeedbackV2Config {
    const { contracts, onCancellation } = this.getParams();
    return {
      isArrowHeaderEnabled: true,
      // Passes the type along again, so that the proposal still treats the customer as one from
      // the help screen and its bottom button leads back to this list.
      onPressHeaderBackButton: () =>
        this.getNavigation().navigate('CancelationFeedback', {
          option: 'OFFER_PROPOSAL',
          childParams: { type: 'CallSpecialistScreen' },
        }),
      // The list reports the screen view itself, which is why this config has no
      // onComponentDidMount. A pressed row goes straight to onCancellation.
      middleContent: () => (
        <SelectContract
          tagScreenName={retentionScreenNames.SELECT_CONTRACT_CANCEL}
          contracts={contracts}
          onPressCancel={onCancellation}
        />
      ),
    };
  }
}

/**
 * The keys are the option values given to the CancelationFeedback route, such as 'OFFER_HELP'.
 */
export const getTemplateConfig = templateConfigs<
  CancellationFeedbackParams,
  EnumCancelationFeedbackOption
>({
  RETENTION: CancellationRetentionConfig,
  NO_RETENTION: CancellationWithoutRetentionConfig,
  OFFER_PROPOSAL: CancellationOfferProposalConfig,
  OFFER_HELP: CancellationOfferHelpConfig,
  ASK_FOR_TECHNICAL_SUPPORT: CancellationAskForTechnicalSupport,
  ADDRESS_CHANGE: CancellationAddressChangeHelpConfig,
  SELECT_CONTRACT_CANCEL: CancellationSelectContractConfig,
});
