import { StyleSheet, View } from 'react-native';

import { exitToPayments, exitToPaymentsScrollToPaymentInfo } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';

/** A card is on file already: the customer keeps it or changes it. */
export function CardAlreadyRegisteredScreen({
  navigation,
  route,
}: ScreenProps<'CardAlreadyRegistered'>) {
  const { flag, lastNumbers } = route.params.creditcard;
  return (
    <TemplateOrganism>
      <ScrollArea contentContainerStyle={styles.page}>
        <View style={styles.header}>
          <ArrowBack />
          <TitleText textContent={texts.getAlreadyCardRegisteredText()} fontSize={28} />
        </View>
        <View style={styles.row}>
          <MessageText textContent={`${flag} - Final ${lastNumbers}`} />
          <LinkWithIconV2
            title={texts.getChangeInfoText()}
            testID="change_creditcard"
            rightIcon={<Icon name="keyboard-arrow-right" />}
            onPress={() => exitToPaymentsScrollToPaymentInfo(navigation)}
          />
        </View>
        <View style={styles.bottom}>
          <ButtonPrimary
            title={texts.getFollowWithThisCardText()}
            onPress={() => exitToPayments(navigation)}
          />
        </View>
      </ScrollArea>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24 },
  header: { minHeight: '35%', justifyContent: 'space-between', alignItems: 'flex-start', gap: 24 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginTop: 32,
  },
  bottom: { flex: 1, justifyContent: 'flex-end', paddingTop: 24 },
});
