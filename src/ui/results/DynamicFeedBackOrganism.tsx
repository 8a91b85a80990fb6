import { StyleSheet, View } from 'react-native';

import { AlertInfoPaymentMethod } from '../atoms/AlertInfoPaymentMethod';
import { Separator } from '../atoms/Separator';
import { MessageText } from '../atoms/texts';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import type { FeedbackConfig } from './feedbackConfig';
import { FeedbackMessage } from './FeedbackMessage';
import { KeyValueItemFeedback } from './KeyValueItemFeedback';
import { ResultBody } from './ResultBody';
import { ResultButton } from './ResultButton';
import { ResultImage } from './ResultImage';

/** The body of the first generation: texts that scroll above buttons that stay. */
export function DynamicFeedBackOrganism(result: FeedbackConfig) {
  const { subtitle, keyValues = [], cardTitle = '', cardMessage } = result;
  return (
    <ResultBody style={result.topContainer} buttons={<Buttons {...result} />}>
      <ResultImage image={result.image} size={52} />
      <View style={styles.message}>
        <FeedbackMessage
          title={result.title}
          subtitle={
            typeof subtitle === 'string' ? subtitle : subtitle?.map(({ text }) => text).join('')
          }
          extraMessage={result.extraMessage}
        />
        {result.middleContent?.()}
      </View>
      {keyValues.length > 0 && (
        <View style={styles.rows}>
          {keyValues.map((row) => (
            <KeyValueItemFeedback key={`${row.keyName} ${row.value}`} {...row} />
          ))}
        </View>
      )}
      {result.belowKeyValuesContent && (
        <View style={styles.extra}>{result.belowKeyValuesContent()}</View>
      )}
      {cardMessage ? (
        <AlertInfoPaymentMethod customStyle={styles.card}>
          {[{ text: cardTitle, bold: true }, cardMessage]}
        </AlertInfoPaymentMethod>
      ) : null}
    </ResultBody>
  );
}

function Buttons(result: FeedbackConfig) {
  const { colors } = useTheme().theme;
  const hasTop = result.onPressTopButton !== undefined;
  const chatGap = result.onPressBottomButton && !result.dividerMessage ? 4 : 16;
  return (
    <View>
      <ResultButton
        onPress={result.onPressTopButton}
        title={result.topButtonTitle}
        type={result.topButtonType}
        icon={result.topButtomIcon}
        tagId={result.onPressTopButtonTagId}
      />
      <ResultButton
        onPress={result.onPressBottomButton}
        title={result.bottomButtonTitle}
        type={result.bottomButtonType ?? 'hyperlink'}
        icon={result.bottomButtonIcon}
        tagId={result.onPressBottomButtonTagId}
        gap={hasTop ? 16 : 0}
      />
      <ResultButton
        onPress={result.onPressThirdButton}
        title={result.thirdButtonTitle}
        type={result.thirdButtonType ?? 'hyperlink'}
        tagId={result.onPressThirdButtonTagId}
        gap={16}
      />
      {result.dividerMessage ? (
        <View style={{ marginTop: hasTop ? 16 : 0 }}>
          <Separator />
          <View style={styles.dividerMessage}>
            <MessageText
              textContent={result.dividerMessage}
              color={colors.gray_mid_accent}
              fontWeight="500"
              textAlign="center"
            />
          </View>
        </View>
      ) : null}
      <ResultButton
        onPress={result.chatIsEnabled ? result.onPressChatButton : undefined}
        title={result.chatButtonTitle ?? texts.getChatSpecialistText()}
        type={result.chatButtonType ?? 'secondary'}
        tagId={result.chatButtonTypeTagId}
        gap={hasTop ? chatGap : 0}
      />
      {result.footerComponent && <View style={styles.extra}>{result.footerComponent()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: 20 },
  rows: { marginTop: 48, gap: 8 },
  card: { marginTop: 20 },
  extra: { marginVertical: 20 },
  dividerMessage: { marginTop: 30 },
});
