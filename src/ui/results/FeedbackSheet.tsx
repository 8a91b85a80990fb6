/*
 * Draws one sheet of the rating prompt, picked by name from a fixed table that holds its height,
 * tag, view event and wording. The picked row feeds both the dialog around the sheet and the
 * title, icon and message inside it. What differs beyond the table, such as the centred titles and
 * the greeting picture, is decided by comparing the name. The caller supplies the children,
 * usually buttons, and drives opening and closing through the props handed on to the dialog.
 */
import { Image, StyleSheet, View } from 'react-native';

import { SimpleText, TitleText } from '../atoms/texts';
import { Icon, type IconName } from '../icons/Icon';
import { BottomSheetDialog, type BottomSheetDialogProps } from '../sheets/BottomSheetDialog';
import { texts } from '../texts/texts';
import { images } from '../theme/images';
import { useTheme } from '../theme/theme';
import { modalActions, tagUserFeedbackFlowGenericVisualized } from './feedbackTags';

type Look = {
  height: number;
  tagId: string;
  /** Its view event in the category of the rated screen. */
  action: string;
  /**
   * The titles and messages are read once, while the table is built at module load, and not at
   * each drawing.
   */
  title: string;
  icon?: IconName;
  message?: string;
};

/** The sheets of the rating prompt. */
const sheets = {
  feeling: {
    height: 312,
    tagId: 'modal_userfeedback_voce_esta_gostando',
    action: modalActions.feelingChoiceBS,
    title: texts.getUserFeedbackFeelingChoiceBSTitleText(),
  },
  comment: {
    height: 400,
    tagId: 'modal_userfeedback_o_que_pode_melhorar',
    action: modalActions.negativeFeedbackBS,
    title: texts.getUserFeedbackNegativeBSTitleText(),
  },
  success: {
    height: 250,
    tagId: 'modal_userfeedback_mensagem_sucesso',
    action: modalActions.negativeFeedbackSuccessBS,
    title: texts.getMessageSendText(),
    icon: 'InfoRoundCheck',
    message: texts.getUserFeedbackNegativeSentBSSubtitleText(),
  },
  error: {
    height: 300,
    tagId: 'modal_user_feedback_algo_deu_errado_insucesso', // spelt unlike the others
    action: modalActions.negativeFeedbackErrorBS,
    title: texts.getSomethingWentWrongMessage2Text(),
    icon: 'RoundedDarkRedError',
    message: texts.getUserFeedbackNegativeErrorBSSubtitleText(),
  },
  thanks: {
    height: 480,
    tagId: 'modal_userfeedback_agradecemos_sua_avaliacao',
    action: modalActions.positiveFeedbackSuccessBS,
    title: texts.getUserFeedbackPositiveBSTitleText(),
  },
} satisfies Record<string, Look>;

type Props = Omit<BottomSheetDialogProps, 'height' | 'tagId' | 'onOpen'> & {
  /**
   * The table is checked with `satisfies` and not annotated, so these are its exact keys; a new
   * row joins the union by itself.
   */
  name: keyof typeof sheets;
  /** Category of the view event; none is sent without it. */
  category?: string;
};

/**
 * The caller's props are spread first, so the table's height and tag, the label and `onOpen` win
 * over them.
 */
export function FeedbackSheet({ name, category, children, ...sheet }: Props) {
  // The annotation widens the row to `Look`: `icon` and `message` are absent from some rows and
  // could not be taken from the bare union.
  const { height, tagId, action, title, icon, message }: Look = sheets[name];
  const { icons, text } = useTheme().theme;
  // Matters to `success` and `error` alone, the two rows with an icon.
  const iconColor = name === 'error' ? icons.errorIcon.color : icons.checkIcon.color;
  return (
    <BottomSheetDialog
      {...sheet}
      {...{ height, tagId }}
      label={title}
      onOpen={() => {
        // Only undefined silences this event. The tag of the sheet has gone to the dialog
        // separately and does not depend on the category.
        if (category !== undefined) tagUserFeedbackFlowGenericVisualized(action, category);
      }}
    >
      <View style={styles.content}>
        {icon && <Icon name={icon} width={40} style={{ color: iconColor }} />}
        <TitleText
          textContent={title}
          fontSize={24}
          textAlign={name === 'feeling' || name === 'thanks' ? 'center' : undefined}
          style={name === 'feeling' ? styles.question : name === 'comment' && styles.complaint}
        />
        <SimpleText textContent={message} fontSize={16} color={text.message.color} />
        {name === 'thanks' && (
          <Image source={images.feedbackGreeting} alt="" style={styles.greeting} />
        )}
        {children}
      </View>
    </BottomSheetDialog>
  );
}

/**
 * `flexGrow` with `space-between` spreads title, message and children over the fixed height of the
 * sheet, so the last child sits at its bottom.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 16 },
  question: { alignSelf: 'center', maxWidth: 250 },
  complaint: { maxWidth: 300 },
  greeting: { width: 220, maxWidth: '100%', height: 200, margin: 'auto', resizeMode: 'contain' },
});
