/*
 * Sets a title beside an icon and hands the layout event of the row to the view tag. The row is
 * what gets measured, so the report does not wait for a press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';

import { TitleText } from './texts';

type Props = {
  icon: ReactNode;
  textContent?: string;
  fontSize?: number;
  marginVertical?: number;
  /** Reported as seen when the row is laid out. */
  tagId?: string;
};

export function TitleTextWithIcon(props: Props) {
  const { icon, textContent, fontSize = 20, marginVertical = 12, tagId } = props;
  const tagView = useViewTag(tagId);
  return (
    <View style={[styles.row, { marginVertical }]} onLayout={tagView}>
      {icon}
      <TitleText
        textContent={textContent}
        fontSize={fontSize}
        lineHeight={25}
        style={styles.text}
      />
    </View>
  );
}

/**
 * Lets a long title wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  text: { flexShrink: 1 },
});
