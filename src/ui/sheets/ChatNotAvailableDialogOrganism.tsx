import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';

import { ButtonPrimary } from '../atoms/buttons';
import { SimpleText, TitleText } from '../atoms/texts';
import { Icon } from '../icons/Icon';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import { BottomSheetDialog, type BottomSheetDialogProps } from './BottomSheetDialog';

export type ChatNotAvailableDialogOrganismProps = Omit<
  BottomSheetDialogProps,
  'height' | 'closeIcon' | 'children'
> & {
  height?: number;
  titleMessage?: string;
  message?: string;
  /** The sheet stays open behind the call. */
  onClickCallSpecialist: () => void;
};

const modal = 'modal_algo_deu_errado';

/** Why no chat starts now, and the call in its place. */
export function ChatNotAvailableDialogOrganism(props: ChatNotAvailableDialogOrganismProps) {
  const { message, tagId } = props;
  // A refusal for a reason unknown to the app comes without a title.
  const titleMessage = props.titleMessage || texts.getComeBackLaterMsgText();
  const { tagView, tagClick, tagClose } = useAnalytics();
  const { theme } = useTheme();
  return (
    <BottomSheetDialog
      height={400}
      label={titleMessage}
      onClose={() => tagClose(modal, undefined, true)}
      {...props}
      closeIcon="closeIconChatNotAvailable"
      onOpen={() => {
        tagView(modal);
        props.onOpen?.();
      }}
    >
      <View style={styles.content}>
        <Icon name="DialogBox" width={48} style={{ color: theme.icons.checkIcon.color }} />
        <View style={styles.texts}>
          <TitleText textContent={titleMessage} fontSize={24} />
          <SimpleText textContent={message} fontSize={16} style={styles.message} />
        </View>
        <ButtonPrimary
          title={texts.getCallExpertText()}
          testID="callToZeltoButton"
          tagId={tagId && `${tagId}_btn_ligar_pra_zelto`}
          onPress={() => {
            tagClick(`${modal}_btn_ligar_zelto`);
            props.onClickCallSpecialist();
          }}
        />
      </View>
    </BottomSheetDialog>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  texts: { paddingTop: 21, marginBottom: 32 },
  message: { marginTop: 32 },
});
