import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { exitToSupport } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { texts } from '@/ui/texts/texts';

type Props = {
  bar: ReactNode;
  children: ReactNode;
  /** At the bottom of the screen, or after a body that is longer. */
  buttons?: ReactNode;
  /** For a body that is one message. */
  isCentred?: boolean;
  testID?: string;
  scrollTestID?: string;
};

/** The frame of the screens about a visit or a request. */
export const VisitPage = ({ bar, children, buttons, isCentred, testID, scrollTestID }: Props) => (
  <Page testID={testID}>
    {bar}
    <ScrollArea testID={scrollTestID} style={styles.toEdges} contentContainerStyle={styles.column}>
      <View style={[styles.body, isCentred && styles.centred]}>{children}</View>
      <View style={styles.buttons}>{buttons}</View>
    </ScrollArea>
  </Page>
);

type BarProps = {
  /** The cross that gives the booking up. */
  hasClose?: boolean;
  closeTagId?: string;
  onlyBack?: boolean;
};

/** The bar "Agendamento". Its cross leads to the Support tab, as does its arrow with nothing below. */
export function VisitBar({ onlyBack = false, hasClose = !onlyBack, closeTagId }: BarProps) {
  const navigation = useNavigation<Navigation>();
  const { tagClick } = useAnalytics();
  const close = () => {
    if (closeTagId) tagClick(closeTagId);
    exitToSupport(navigation);
  };
  return (
    <ActionBarWithIcon
      title={onlyBack ? undefined : texts.getSchedulingText()}
      onPressLeft={() => (navigation.canGoBack() ? navigation.goBack() : exitToSupport(navigation))}
      {...(hasClose && { rightIcon: texts.getCloseIconText(), onPressRight: close })}
    />
  );
}

const styles = StyleSheet.create({
  /** So that a row of the body can reach them too. */
  toEdges: { marginHorizontal: -24 },
  column: { flexGrow: 1, gap: 24, padding: 24, paddingTop: 8 },
  body: { flexGrow: 1, gap: 24 },
  centred: { justifyContent: 'center' },
  buttons: { gap: 8 },
});
