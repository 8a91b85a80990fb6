/*
 * Lists rows with a marker on a rail at the left and their detail at the right. The caller draws
 * both; the line between the markers is drawn here, below each marker except that of the last row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { themed } from '../theme/theme';

type Props<Row> = {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  marker: (row: Row) => ReactNode;
  detail: (row: Row) => ReactNode;
  lineWidth?: number;
};

/** Steps below each other, joined by a line. */
export function Timeline<Row>({ rows, keyOf, marker, detail, lineWidth = 2 }: Props<Row>) {
  const styles = useStyles();
  return (
    <View role="list">
      {rows.map((row) => (
        <View key={keyOf(row)} role="listitem" style={styles.row}>
          <View style={styles.rail}>
            {marker(row)}
            {row !== rows.at(-1) && <View style={[styles.line, { width: lineWidth }]} />}
          </View>
          <View style={styles.detail}>{detail(row)}</View>
        </View>
      ))}
    </View>
  );
}

/**
 * The rail is as tall as its row, so the line fills what the marker leaves. The bottom padding of
 * the detail lies inside the row, so the line also runs beside it to the next marker.
 */
const useStyles = themed(({ colors }) => ({
  row: { flexDirection: 'row' },
  rail: { width: 32, alignItems: 'center' },
  line: { flex: 1, minHeight: 16, backgroundColor: colors.green },
  detail: { flex: 1, paddingLeft: 12, paddingBottom: 16 },
}));
