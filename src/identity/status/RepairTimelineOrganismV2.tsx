import { View } from 'react-native';

import { Loading } from '@/ui/atoms/Loading';
import { Timeline } from '@/ui/atoms/Timeline';
import { Icon } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { Paragraph } from '../page/pageTexts';
import type { TimelineEntryV2 } from './timelineData';

function Marker({ circleStyle }: TimelineEntryV2) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  return (
    <View aria-hidden style={[styles.circle, styles[circleStyle]]}>
      {circleStyle === 'wait' ? (
        <Loading size={26} />
      ) : (
        <Icon
          name={circleStyle === 'error' ? 'close' : 'done'}
          width={20}
          style={{ color: colors.white }}
        />
      )}
    </View>
  );
}

function Detail(step: TimelineEntryV2) {
  const { colors } = useTheme().theme;
  const styles = useStyles();
  const small = { fontSize: 12, lineHeight: 16, color: colors.gray_text };
  const detail = { fontSize: 14, lineHeight: 18 };
  const { simplonBold, simplonMedium, simplonRegular } = fontFamily;
  return (
    <View style={styles.detail}>
      <View style={styles.firstLine}>
        <Paragraph {...small} fontFamily={simplonBold}>
          {step.extra}
        </Paragraph>
        <Paragraph {...small}>{step.movementDate}</Paragraph>
      </View>
      <Paragraph
        fontFamily={simplonMedium}
        color={step.circleStyle === 'wait' ? colors.green_redesign : colors.light_gray_2}
      >
        {step.title}
      </Paragraph>
      <Paragraph {...detail} fontFamily={step.isBoldDescription ? simplonMedium : simplonRegular}>
        {step.description}
      </Paragraph>
      <Paragraph {...detail}>{step.extraDescription}</Paragraph>
    </View>
  );
}

/** The steps of a submission; the one that is being waited for has a green title. */
export function RepairTimelineOrganismV2({ timelineData }: { timelineData: TimelineEntryV2[] }) {
  const styles = useStyles();
  return (
    <View style={styles.timeline}>
      <Timeline
        rows={timelineData}
        keyOf={({ extra }) => extra}
        marker={(step) => <Marker {...step} />}
        detail={(step) => <Detail {...step} />}
      />
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  timeline: { marginTop: 10 },
  circle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  success: { backgroundColor: colors.green },
  error: { backgroundColor: colors.red_redesign },
  wait: { borderWidth: 3, borderColor: colors.green_dark_redesign },
  detail: { paddingBottom: 16 },
  firstLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
}));
