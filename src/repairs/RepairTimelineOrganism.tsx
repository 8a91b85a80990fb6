/*
 * Draws a list of dated steps, each with a marker and up to three texts. `Timeline` lays out the
 * rows and gets the marker and the detail of a row from the functions passed to it. The
 * `circleStyle` of an entry alone decides its marker, and the order is that of the array, which is
 * not sorted here.
 */
import { View } from 'react-native';

import { MessageText } from '@/ui/atoms/texts';
import { Timeline } from '@/ui/atoms/Timeline';
import { Icon } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

export type TimelineEntry = {
  /** "05/03/2026 às 13:07" */
  movementDate: string;
  title?: string;
  description: string;
  /** "bordered" for the step that is still open. */
  circleStyle: 'bordered' | 'filled';
};

/** What has happened to a repair or a change of address, oldest first. */
export function RepairTimelineOrganism({ timelineData }: { timelineData: TimelineEntry[] }) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  // A row's key is its position, found by object identity: two entries with equal texts still get
  // "0" and "1", but each entry has to be an object of its own.
  return (
    <Timeline
      rows={timelineData}
      keyOf={(row) => String(timelineData.indexOf(row))}
      lineWidth={4}
      marker={({ circleStyle }) =>
        circleStyle === 'bordered' ? (
          <View testID="openStep" style={[styles.circle, styles.ring]}>
            <View style={styles.dot} />
          </View>
        ) : (
          <View testID="doneStep" style={styles.circle}>
            <Icon name="check" width={12} style={{ color: colors.white }} />
          </View>
        )
      }
      detail={({ movementDate, title, description }) => (
        <View style={styles.detail}>
          <MessageText textContent={movementDate} {...small} color={colors.gray_text} />
          <MessageText textContent={title} {...small} fontFamily={fontFamily.openSansBold} />
          <MessageText textContent={description} fontSize={14} lineHeight={20} />
        </View>
      )}
    />
  );
}

/**
 * This and `useStyles` can stand below the component because they are read only when it renders,
 * after the module has loaded.
 */
const small = { fontSize: 12, lineHeight: 16 };
/**
 * Each radius is half the side, 8 of 16 and 5 of 10, which makes the shapes round; a new size
 * needs a new radius.
 */
const useStyles = themed(({ colors }) => ({
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green,
  },
  ring: { backgroundColor: colors.greenLight },
  dot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: colors.green,
    backgroundColor: colors.white,
  },
  detail: { gap: 4, paddingBottom: 8 },
}));
