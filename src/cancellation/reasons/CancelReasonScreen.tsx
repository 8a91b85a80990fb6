import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { retentionChat, TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import { TitledPage } from '@/ui/frames/TitledPage';
import { DropDown } from '@/ui/inputs/DropDown';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { OptionSheet } from '@/ui/sheets/OptionSheet';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { BottomSheetCancellation, FINAL_SHEET_TAG } from '../steps/BottomSheetCancellation';
import { giveUp } from '../steps/cancelExits';
import { type Cancellation, gatheredOf } from '../steps/cancelParams';
import { retentionScreenNames } from '../steps/cancelTags';
import { getCardForDOM, useDueDay } from '../steps/dueDay';
import { StayOffer } from '../steps/StayOffer';
import { StepTitle } from '../steps/StepTitle';
import { useCancellation } from '../steps/useCancellation';
import { Label, OwnReason, type OwnWords, SubReasons } from './reasonDetails';
import { answerTo, OTHER_REASON, TECHNICAL_REASON, upcomingDueDate } from './reasonRouting';

/** Asks why. To most reasons the company has an answer; the others lead straight to the last question. */
export function CancelReasonScreen({ navigation, route }: ScreenProps<'CancelReasonScreen'>) {
  const { reasons = [], subReasons = [], infos } = route.params;
  const analytics = useAnalytics();
  const { tagClick } = analytics;
  const { height } = useWindowDimensions();
  const { onConfirmCancellation, isCancellingLoading } = useCancellation();
  const bill = useSelector((state) => state.contract.contract?.paymentInfo?.[0]);
  const dueDay = useDueDay(infos);
  const reasonsSheet = useRef<SheetRef>(null);
  const finalSheet = useRef<SheetRef>(null);
  const talkSheet = useRef<SheetRef>(null);

  const [reason, setReason] = useState('');
  const [picked, setPicked] = useState<string>();
  const [ownWords, setOwnWords] = useState<OwnWords>({ text: '', isWithheld: false });
  const isOther = reason === OTHER_REASON;
  const details = subReasons.filter((detail) => detail?.reason === reason && Boolean(detail.title));
  const told = ownWords.isWithheld ? texts.getDontWantInformReasonText() : ownWords.text;
  const detail = (isOther ? told : picked) ?? '';

  const cancellationFor = (title: string): Cancellation => ({
    ...gatheredOf(route.params),
    subReason: { reason, title },
    hasMulct:
      infos?.type === 'COMPLIANT_GRACE_CUSTOMER' || infos?.type === 'NO_COMPLIANT_GRACE_CUSTOMER',
    currentFlow: analytics.currentFlow,
  });

  function showAnswer(option: keyof typeof retentionScreenNames, title: string) {
    analytics.changeScreen(retentionScreenNames[option]);
    const childParams = { ...cancellationFor(title), reason };
    navigation.navigate('CancelationFeedback', { option, childParams });
  }

  function chooseReason({ title }: { title: string }) {
    setReason(title);
    setPicked(undefined);
    tagClick(`select_motivo_${title}`);
  }

  function chooseDetail(title: string) {
    if (reason === TECHNICAL_REASON) showAnswer('ASK_FOR_TECHNICAL_SUPPORT', title);
    setPicked(title);
    tagClick(`select_detalhe_${title}`);
  }

  function confirm() {
    Keyboard.dismiss();
    const option = answerTo(reason);
    if (option) showAnswer(option, detail);
    else finalSheet.current?.open();
  }

  const tagTalk = () => tagClick('btn_falar_com_a_zelto');

  function stay() {
    giveUp(navigation);
    tagClick(`${FINAL_SHEET_TAG}_btn_desistir_do_cancelamento`);
  }

  return (
    <>
      <TitledPage>
        <StepTitle
          title={texts.getWhyDontYouWantSignAnymoreText()}
          message={texts.getHelpUsImprooveText()}
        />
        <View>
          <Label text={texts.getCancellationReasonText()} />
          <DropDown
            placeholder={texts.getSelectCancellationReasonText()}
            preselected={reason}
            onPressHeader={() => reasonsSheet.current?.open()}
          />
        </View>
        {isOther && <OwnReason {...ownWords} onChange={setOwnWords} />}
        {!isOther && details.length > 0 && (
          <SubReasons subReasons={details} chosen={picked} onChoose={chooseDetail} />
        )}
        {reason === '' ? (
          <StayOffer
            onPressSpeakWithZelto={tagTalk}
            onPressToGiveUp={stay}
            continueTitle={texts.getConfirmCancellationText()}
          />
        ) : (
          <View style={styles.foot}>
            <ButtonPrimary
              title={texts.getConfirmCancellationText()}
              disabled={details.length > 0 && detail === ''}
              onPress={confirm}
            />
          </View>
        )}
      </TitledPage>
      <OptionSheet
        refRBSheet={reasonsSheet}
        label={texts.getCancellationReasonText()}
        height={height - 100}
        options={reasons.filter((option) => option?.title)}
        textOf={({ title }) => title}
        onChoose={chooseReason}
      />
      <BottomSheetCancellation
        refRBSheet={finalSheet}
        middleContent={getCardForDOM(upcomingDueDate(bill) || dueDay)}
        onPressSpeakWithZelto={() => {
          talkSheet.current?.open();
          tagTalk();
        }}
        onPressGiveUpCancellation={stay}
        onPressConfirmCancellation={() => onConfirmCancellation(cancellationFor(detail))}
      />
      <TalkToCompanySheet refRBSheet={talkSheet} chat={retentionChat} />
      <LoadingOverlay isVisible={isCancellingLoading} />
    </>
  );
}

const styles = StyleSheet.create({ foot: { marginTop: 'auto' } });
