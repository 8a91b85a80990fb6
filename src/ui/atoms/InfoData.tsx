/*
 * Builds three rows of label and value from one small table. All three are drawn even when a value
 * is absent, so the caller decides whether to show the block at all. The `testID` of a row is also
 * its React key and has to stay unique.
 */
import { StyleSheet, View } from 'react-native';

import { texts } from '../texts/texts';
import { MessageText, SubtitleText } from './texts';

type Props = { protocol?: string; date?: string; hour?: string };

/** The protocol of a request with its date and hour. */
export const InfoData = ({ protocol, date, hour }: Props) =>
  [
    { label: texts.getProtocolText(), value: protocol, testID: 'Protocol' },
    { label: texts.getDateText(), value: date, testID: 'Date' },
    { label: texts.getHourText(), value: hour, testID: 'Hour' },
  ].map(({ label, value, testID }) => (
    <View key={testID} style={styles.row}>
      <SubtitleText textContent={`${label}: `} fontSize={16} lineHeight={20} />
      <MessageText textContent={value} lineHeight={20} textTestID={testID} />
    </View>
  ));

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
