/*
 * Lays out the middle part of the result for a confirmed visit: a card with the date, the
 * instructions for returning equipment and the protocol number. The date card and the protocol are
 * left out when their values are missing, so the instructions can stand alone.
 */
import { View } from 'react-native';

import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { Calendar } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

type Props = { dateMonth?: readonly string[]; protocolNumber?: string };

/** The day of the installation, and what the customer has to do with the old devices. */
export function ScheduleMiddleContentFeedback({ dateMonth = [], protocolNumber }: Props) {
  const styles = useStyles();
  // Joins the first two entries and drops missing or empty ones: ['12', ' maio'] gives "12, maio",
  // ['12'] gives "12", and an empty list gives "", which hides the card. Only the second entry is
  // trimmed.
  const date = [dateMonth[0], dateMonth[1]?.trim()].filter(Boolean).join(', ');
  return (
    <View style={styles.column}>
      {date !== '' && (
        <View style={styles.card}>
          <Calendar />
          <Fact label={texts.getDateText()} value={date} />
        </View>
      )}
      <TitleText textContent={texts.getReturnEquipmentTitleText()} fontSize={18} />
      <StyleTextV2 content={texts.getReturnEquipmentContentText()} />
      <StyleTextV2 content={texts.getTrackRequestInTheOrderHistoryText()} />
      {protocolNumber ? (
        <Fact label={`${texts.getProtocolText()}:`} value={protocolNumber} />
      ) : null}
    </View>
  );
}

/**
 * A label above its value. The `flexShrink` in its style lets long text wrap beside the calendar
 * icon instead of pushing past the card.
 */
function Fact({ label, value }: { label: string; value: string }) {
  const styles = useStyles();
  const { colors } = useTheme().theme;
  return (
    <View style={styles.fact}>
      <SimpleText textContent={label} fontSize={12} color={colors.gray_text} />
      <SimpleText textContent={value} fontSize={16} fontFamily={fontFamily.simplonMedium} />
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  column: { gap: 16, marginTop: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.light_gray,
  },
  fact: { flexShrink: 1, gap: 2 },
}));
