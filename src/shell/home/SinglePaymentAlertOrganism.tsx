import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { useViewTag } from '@/core/analytics/useViewTag';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { AlertBlockMessage } from '@/core/store/records';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { StyleText } from '@/ui/atoms/StyleText';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { buildMessageText } from './buildMessageText';
import { hasMainButton } from './hasMainButton';
import { useAlertDispatcher } from './useAlertDispatcher';

type Props = {
  alert: AlertBlockMessage;
  userName: string;
  onPress: (alert: AlertBlockMessage) => void;
};

/** The only alert, with what it says, its amounts and its buttons. */
export function SinglePaymentAlertOrganism({ alert, userName, onPress }: Props) {
  const { tagClick } = useAnalytics();
  const { getConfigAsBoolean } = useRemoteConfig();
  const { colors } = useTheme().theme;
  const { dispatch } = useAlertDispatcher();
  const { alertTitle, alertMessage, contract, price, date, button, buttonSecond } = alert;
  /** Backends that know a second button always send its field. */
  const isWithSecondButton = buttonSecond !== undefined;
  const isActivation = alert.primaryAction === 'CALL_TOKEN_PRODUCT';
  const tag = `alerta_${alertTitle ?? alert.message}`;
  const onLayout = useViewTag(tag);
  return (
    <View style={styles.alert} onLayout={onLayout}>
      <SimpleText
        textContent={texts.getWelcomeText({ name: userName })}
        fontSize={16}
        color={colors.gray_text}
      />
      <TitleText textContent={alertTitle} fontSize={24} />
      <SimpleText textContent={contract} fontSize={16} fontFamily={fontFamily.openSansSemiBold} />
      <StyleText content={buildMessageText(alertMessage, { price, date })} customStyle={message} />
      {!isWithSecondButton && <Amount {...alert} />}
      <View style={styles.buttons}>
        {hasMainButton(alert, getConfigAsBoolean(configNames.ENABLE_INVOICE_DETAIL_V2)) && (
          <ButtonPrimary
            title={button}
            tagId={`${tag}_btn_${button}`}
            onPress={() => {
              if (!isWithSecondButton) tagClick(`btn_${button}`);
              onPress(alert);
            }}
          />
        )}
        {buttonSecond && !isActivation && (
          <ButtonHyperLink
            title={buttonSecond}
            tagId={`${tag}_btn_${buttonSecond}`}
            onPress={() => dispatch(alert.secondaryAction, alert.invoiceDetail)}
          />
        )}
      </View>
    </View>
  );
}

function Amount({ message: text, price, dayMonth, delayedDays = 0 }: AlertBlockMessage) {
  const due =
    delayedDays > 0
      ? texts.getSinglePaymentBlockDueDateText({ date: dayMonth })
      : texts.getPaymentDueAdviceText({ date: dayMonth });
  return (
    <>
      <StyleText content={buildMessageText(text)} customStyle={message} />
      <SimpleText textContent={price} fontSize={24} fontFamily={fontFamily.openSansBold} />
      {dayMonth && <SimpleText textContent={due} fontSize={16} />}
    </>
  );
}

const message = { fontSize: 16, lineHeight: 24 };
const styles = StyleSheet.create({
  alert: { gap: 8, paddingHorizontal: 24, paddingBottom: 24 },
  buttons: { marginTop: 8, gap: 8 },
});
