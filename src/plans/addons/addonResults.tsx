import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome, goBackOrHome } from '@/core/navigation/exits';
import { type Navigation, navigateAndClearStack, type Routes } from '@/core/navigation/navigation';
import { ButtonOutlineV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { KeyValueItemV3 } from '@/ui/atoms/KeyValueItemV3';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { ContentBlockTemplate } from '@/ui/frames/ContentBlockTemplate';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { ChoiceSheet } from '../products/ChoiceSheet';
import { exitToUpSelling } from '../shortcuts';
import { lastShowcase, outcomes, useOffersUpgrade } from './addonOutcomes';

type Words = { title: string; subtitle: ComponentProps<typeof StyleTextV2>['content'] };
type Icon = 'check' | 'error' | 'warning';
type Props = Words & { icon: Icon; keyValues?: KeyValueRow[]; children: ReactNode };

function AddonResult({ icon, title, subtitle, keyValues = [], children }: Props) {
  const navigation = useNavigation<Navigation>();
  useHardwareBack(() => goBackOrHome(navigation));
  return (
    <DefaultScreenWrapper>
      <ContentBlockTemplate
        iconType={icon}
        title={title}
        bodyContent={
          <>
            <StyleTextV2 content={subtitle} />
            <View>
              {keyValues.map(({ keyName, value }) => (
                <KeyValueItemV3 key={keyName} keyName={keyName} value={value} spacing={12} />
              ))}
            </View>
          </>
        }
        bottomContent={children}
      />
    </DefaultScreenWrapper>
  );
}

/** On the way home, whoever may change the plan is offered a faster one. */
const success = (words: Words, sheetTagId?: string) =>
  function Success({ route }: { route: { params?: Routes['AddonsSuccessFeedback'] } }) {
    const navigation = useNavigation<Navigation>();
    const offersUpgrade = useOffersUpgrade();
    const sheet = useRef<SheetRef>(null);
    return (
      <AddonResult icon="check" {...words} keyValues={route.params?.keyValues}>
        <ButtonPrimaryV2
          title={texts.getGoHomeText()}
          tagId="btn_ir_pro_inicio"
          onPress={() => (offersUpgrade ? sheet.current?.open() : exitToHome(navigation))}
        />
        <ChoiceSheet
          refRBSheet={sheet}
          height={320}
          tagId={sheetTagId}
          title={texts.getTakeTheOpportunityToIncreaseTheSpeedText()}
          message={texts.getWithMoreSpeedText()}
          primary={{
            title: texts.getIWantText(),
            tagId: 'modal_aumentar_velocidade_btn_eu_quero',
            onPress: () => exitToUpSelling(navigation, 'HomeStack'),
          }}
          link={{
            title: texts.getNotThisTimeText(),
            tagId: 'modal_aumentar_velocidade_btn_nao',
            onPress: () => exitToHome(navigation),
          }}
        />
      </AddonResult>
    );
  };

const refusal = (words: Words, icon: Icon, tagId = 'btn_voltar_tela_inicial') =>
  function Refusal() {
    const navigation = useNavigation<Navigation>();
    return (
      <AddonResult icon={icon} {...words}>
        <ButtonOutlineV2
          title={texts.getGoHomeText()}
          tagId={tagId}
          onPress={() => exitToHome(navigation)}
        />
      </AddonResult>
    );
  };

function AddonsFailFeedback() {
  const navigation = useNavigation<Navigation>();
  function tryAgain() {
    const showcase = lastShowcase();
    if (showcase) navigateAndClearStack(navigation, 'AddonsShowcaseScreen', showcase);
    else exitToHome(navigation);
  }
  return (
    <AddonResult icon="error" {...outcomes.FAIL}>
      <ButtonOutlineV2
        title={texts.getTryAgain2Text()}
        tagId="btn_ir_pro_inicio"
        onPress={tryAgain}
      />
    </AddonResult>
  );
}

/** By the names of their routes. */
export const addonResults = {
  AddonsSuccessOnlyFTTRFeedback: success({
    title: texts.getRequestMadeSuccessfullyNowWaitText(),
    subtitle: texts.getWavioFeedbackMessageText(),
  }),
  AddonsSuccessFTTRWithOthersFeedback: success({
    title: texts.getRequestMadeSuccessfullyNowWaitScheduleText(),
    subtitle: texts.getWavioWithOtherAddonsFeedbackMessageText(),
  }),
  AddonsFeedbackCanceled: refusal(outcomes.CANCELED, 'error', 'btn_ir_tela_inicial'),
  AddonsFeedbackNoAddonsAvailable: refusal(outcomes.NO_ADDONS_AVAILABLE, 'warning'),
  AddonsFeedbackOpenPayMethodChangeOrder: refusal(
    outcomes.OPEN_PAYMENT_METHOD_CHANGE_ORDER,
    'error',
  ),
  AddonsFeedbackOpenOfferChangeOrder: refusal(outcomes.OPEN_OFFER_CHANGE_ORDER, 'error'),
  AddonsSuccessFeedback: success(outcomes.SUCCESS, 'modal_aumentar_velocidade'),
  AddonsFailFeedback,
};
