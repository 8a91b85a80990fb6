import { StyleSheet, View } from 'react-native';

import { ActionBarArrow } from '../bars/actionBars';
import { texts } from '../texts/texts';
import { DynamicFeedbackMessage } from './DynamicFeedbackMessage';
import type { FeedbackV2Attributes } from './feedbackConfig';
import { KeyValueItemV2 } from './KeyValueItemV2';
import { KeyValueItemV2Row } from './KeyValueItemV2Row';
import { ResultBody } from './ResultBody';
import { ResultButton } from './ResultButton';
import { ResultImage } from './ResultImage';

/** The body of the second generation, with a header row of its own. */
export function DynamicFeedBackOrganismV2(result: FeedbackV2Attributes) {
  const { subtitle, keyValues = [], keyValuesDirectionLayout = 'row' } = result;
  const KeyValue = keyValuesDirectionLayout === 'row' ? KeyValueItemV2Row : KeyValueItemV2;
  return (
    <View style={styles.screen}>
      <Header {...result} />
      <ResultBody buttons={<Buttons {...result} />}>
        <View style={{ marginTop: result.isArrowHeaderEnabled ? 20 : 44 }}>
          <ResultImage image={result.image} size={46} gap={24} />
          <DynamicFeedbackMessage
            title={result.title}
            subtitle={subtitle}
            customText={Array.isArray(subtitle)}
            extraMessage={result.extraMessage}
          />
          {result.middleContent?.()}
        </View>
        <View style={result.isMarginTopKeysValuesEnabled ? styles.rowsApart : styles.rows}>
          {keyValues.map((row) => (
            <KeyValue key={`${row.keyName} ${row.value}`} {...row} spacing={4} />
          ))}
        </View>
        {result.belowKeyValuesContent && (
          <View style={styles.extra}>{result.belowKeyValuesContent()}</View>
        )}
      </ResultBody>
    </View>
  );
}

function Header({
  headerTitle,
  isArrowHeaderEnabled,
  onPressHeaderBackButton,
}: FeedbackV2Attributes) {
  if (isArrowHeaderEnabled)
    return <ActionBarArrow title={headerTitle} onPress={onPressHeaderBackButton} />;
  return headerTitle ? (
    <ActionBarArrow
      title={headerTitle}
      icon={texts.getNoIconText()}
      width="100%"
      textAlign="center"
    />
  ) : null;
}

function Buttons(result: FeedbackV2Attributes) {
  const hasTop = result.onPressTopButton !== undefined;
  const chatGap = result.onPressBottomButton ? 4 : 16;
  return (
    <View style={result.isMarginTopScrollView && styles.buttonsApart}>
      <ResultButton
        onPress={result.onPressTopButton}
        title={result.topButtonTitle}
        type={result.topButtonType}
      />
      <ResultButton
        onPress={result.onPressMiddleButton}
        title={result.middleButtonTitle}
        type={result.middleButtonType ?? 'secondary'}
        gap={hasTop ? 16 : 0}
      />
      <ResultButton
        onPress={result.onPressBottomButton}
        title={result.bottomButtonTitle}
        type={result.bottomButtonType ?? 'hyperlink'}
        gap={result.onPressMiddleButton ? 16 : 0}
      />
      <ResultButton
        onPress={result.chatIsEnabled ? result.onPressChatButton : undefined}
        title={result.chatButtonTitle ?? texts.getChatSpecialistText()}
        type={result.chatButtonType ?? 'secondary'}
        gap={hasTop ? chatGap : 0}
      />
      {result.footerComponent && <View style={styles.extra}>{result.footerComponent()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  rows: { marginTop: 12 },
  rowsApart: { marginTop: 27 },
  buttonsApart: { marginTop: 25 },
  extra: { marginVertical: 20 },
});
