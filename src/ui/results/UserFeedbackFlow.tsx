/*
 * Leads the customer through a chain of sheets, each opened and closed through its ref. A yes to
 * the first question goes on to the store prompt and a positive answer; a no goes on to the
 * comment sheet, whose text is sent as a negative answer. The comment sheet is opened from here,
 * while `useFeedbackFlow` is handed the other four refs and does the sending. The sheets that
 * expect an answer share one close handler, which tells by the reason whether the customer moved
 * on or gave up. The comment is kept in this component, so a retry sends the same text.
 */
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { storeReview } from '@/core/platform/storeReview';
import type { FeedbackFlow } from '@/core/store/records';

import { ButtonPrimary, ButtonWithIconV2 } from '../atoms/buttons';
import { Icon } from '../icons/Icon';
import { MultiLineTextInput } from '../inputs/MultiLineTextInput';
import { LoadingOverlay } from '../sheets/LoadingOverlay';
import type { SheetRef } from '../sheets/Sheet';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import { FeedbackSheet } from './FeedbackSheet';
import {
  modalActions,
  tagUserFeedbackFlowGenericClick,
  tagUserFeedbackFlowGenericFill,
} from './feedbackTags';
import { useFeedbackFlow } from './useFeedbackFlow';

type Props = {
  flow?: FeedbackFlow;
  /** Analytics category of the rated screen. */
  flowTagCategory?: string;
  /** Leaves out the events of that category; those of the sheets and their buttons remain. */
  newTag?: boolean;
};

/**
 * Compared with `<`: 49 characters keep the send button disabled, 50 enable it. Blanks count too,
 * as nothing is trimmed.
 */
const MIN_LENGTH = 50;
const MAX_LENGTH = 700;

/** Closed with this reason, a sheet leads on; any other is the customer's refusal. */
const PROCEED = 'proceed';
const proceed = (sheet: RefObject<SheetRef | null>) => sheet.current?.close(PROCEED);

/** The store decides whether its prompt appears; none of its failures matters to the customer. */
const requestStoreReview = () =>
  storeReview
    .isAvailable()
    .then((isAvailable) => (isAvailable ? storeReview.request() : undefined))
    .catch(() => {});

/** Asks whether the customer likes the app, when the backend wants to know. */
export function UserFeedbackFlow({ flow, flowTagCategory, newTag = false }: Props) {
  const feelingSheet = useRef<SheetRef>(null);
  const commentSheet = useRef<SheetRef>(null);
  const successSheet = useRef<SheetRef>(null);
  const errorSheet = useRef<SheetRef>(null);
  const thanksSheet = useRef<SheetRef>(null);
  // All four refs have the same type, so the compiler would not notice two of them swapped; the
  // order is question, thanks, success, error.
  const feedback = useFeedbackFlow(feelingSheet, thanksSheet, successSheet, errorSheet, flow);
  // Set by a no and not reset afterwards; it decides how a later close is reported.
  const [isNegative, setIsNegative] = useState(false);
  const [comment, setComment] = useState('');
  const { tagFill } = useAnalytics();
  const { colors } = useTheme().theme;

  useWhenShown(feedback.fetchShouldAskNewFeedback);

  // The one place where `newTag` acts: undefined here silences the clicks and the fill event below
  // as well as the view events of the sheets.
  const category = newTag ? undefined : flowTagCategory;
  const click = (title: string) => {
    if (category !== undefined) tagUserFeedbackFlowGenericClick(title, category);
  };
  // Closing the first question reports it as ignored. Once the customer has said no, closing the
  // comment or error sheet sends a negative answer with an empty text, even if something was
  // typed. The success and thanks sheets do not get this handler, so closing them reports nothing.
  const onClose = (reason?: string) => {
    if (reason === PROCEED) return;
    click(modalActions.close);
    void (isNegative ? feedback.sendNegativeFeedback('') : feedback.ignoreFeedback());
  };

  // The sheet is closed with the proceed reason, or its closing would also count as a refusal.
  // `requestStoreReview` swallows its rejections, so the positive answer is sent even when the
  // store prompt fails, but not before that has settled.
  async function like() {
    click(texts.getYesText());
    proceed(feelingSheet);
    await requestStoreReview();
    await feedback.sendPositiveFeedback();
  }
  function dislike() {
    click(texts.getNotMuchText());
    // Has to be set before the comment sheet can be closed, or giving up there would be reported
    // as an ignored question.
    setIsNegative(true);
    proceed(feelingSheet);
    feedback.openLater(commentSheet);
  }
  // The comment stays in the state after its sheet is closed, which is what `sendAgain` relies on.
  function send() {
    if (category !== undefined) tagUserFeedbackFlowGenericFill('comentario', category);
    proceed(commentSheet);
    click(texts.getSendText());
    void feedback.sendNegativeFeedback(comment);
  }
  // Goes straight from the error sheet to sending, without showing the comment sheet again;
  // another failure can be retried the same way.
  function sendAgain() {
    proceed(errorSheet);
    click(texts.getTryAgainText());
    void feedback.sendNegativeFeedback(comment);
  }

  const isTooShort = comment.length < MIN_LENGTH;
  // At 49 characters the field shows this hint and `49/700`; from 50 on the hint is empty and the
  // counter remains.
  const hint = isTooShort ? texts.getInitialLenInputHintText({ minFeedbackLen: MIN_LENGTH }) : '';
  return (
    <>
      <FeedbackSheet name="feeling" refRBSheet={feelingSheet} {...{ category, onClose }}>
        <View style={styles.choices}>
          <ButtonWithIconV2
            title={texts.getNotMuchText()}
            color={colors.error}
            icon={<Icon name="thumb-down" width={32} style={{ color: colors.error }} />}
            tagId="modal_userfeedback_voce_esta_gostando_btn_nao"
            onPress={dislike}
          />
          <ButtonWithIconV2
            title={texts.getYesText()}
            color={colors.green}
            icon={<Icon name="thumb-up" width={32} style={{ color: colors.green }} />}
            tagId="modal_userfeedback_voce_esta_gostando_btn_sim"
            onPress={() => void like()}
          />
        </View>
      </FeedbackSheet>

      <FeedbackSheet
        name="comment"
        refRBSheet={commentSheet}
        closeOnPressMask={false} // a slip of the finger would cost the comment
        {...{ category, onClose }}
      >
        <MultiLineTextInput
          inputValue={comment}
          onChangeText={setComment}
          numberOfLines={5}
          maxLength={MAX_LENGTH}
          placeholder={texts.getUserFeedbackNegativeInputTextPlaceholderText()}
          tagId="preencheu_modal_o_que_voce_nao_gostou"
          onBlur={() => tagFill('modal_userfeedback_o_que_voce_nao_gostou')}
          hintMessages={[hint, `${comment.length}/${MAX_LENGTH}`]}
          containerStyle={styles.comment}
          textInputStyle={styles.commentField}
        />
        <ButtonPrimary
          title={texts.getSendText()}
          disabled={isTooShort}
          tagId="modal_userfeedback_o_que_pode_melhorar_btn_enviar"
          onPress={send}
        />
      </FeedbackSheet>

      <FeedbackSheet name="success" refRBSheet={successSheet} category={category} />

      <FeedbackSheet name="error" refRBSheet={errorSheet} {...{ category, onClose }}>
        <ButtonPrimary
          title={texts.getTryAgainText()}
          tagId="modal_user_feedback_algo_deu_errado_insucesso_btn_tentar_novamente"
          onPress={sendAgain}
        />
      </FeedbackSheet>

      <FeedbackSheet name="thanks" refRBSheet={thanksSheet} category={category} />

      <LoadingOverlay isVisible={feedback.loading} />
    </>
  );
}

/**
 * `flexWrap` lets the second choice drop below the first where the two do not fit side by side.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  comment: { marginTop: 8 },
  commentField: { height: 120 },
});
