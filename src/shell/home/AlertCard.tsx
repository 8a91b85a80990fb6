import { StyleSheet, View } from 'react-native';

import type { AlertBlockMessage } from '@/core/store/records';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { AlertInfoCard } from './AlertInfoCard';
import { SinglePaymentAlertOrganism } from './SinglePaymentAlertOrganism';

type Props = {
  blockMessages: AlertBlockMessage[];
  userName: string;
  onAction: (alert: AlertBlockMessage) => void;
};

/** One alert in full, or several as a row of cards. */
export function AlertCard({ blockMessages, userName, onAction }: Props) {
  const alerts = blockMessages.filter(({ shouldDisplay }) => shouldDisplay === true);
  const [alert] = alerts;
  return alerts.length === 1 && alert ? (
    <SinglePaymentAlertOrganism alert={alert} userName={userName} onPress={onAction} />
  ) : (
    <AlertHorizontalCardsOrganism alerts={alerts} userName={userName} onPress={onAction} />
  );
}

type CardsProps = {
  alerts: AlertBlockMessage[];
  userName: string;
  onPress: (alert: AlertBlockMessage) => void;
};

function AlertHorizontalCardsOrganism({ alerts, userName, onPress }: CardsProps) {
  const { colors } = useTheme().theme;
  const letter = alerts.length > 1 ? 's' : '';
  return (
    <View>
      <View style={styles.heading}>
        <SimpleText
          textContent={texts.getWelcomeText({ name: userName.trim() })}
          fontSize={16}
          color={colors.gray_text}
        />
        <TitleText
          textContent={texts.getAlertMessageText({ length: alerts.length, letter })}
          fontSize={24}
        />
      </View>
      <ScrollArea
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {alerts.map((alert, index) => (
          // eslint-disable-next-line react/no-array-index-key -- alerts have no key and come anew together
          <AlertInfoCard key={index} {...alert} onPress={() => onPress(alert)} />
        ))}
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4, paddingHorizontal: 24 },
  cards: { gap: 16, paddingHorizontal: 24, paddingVertical: 20 },
});
