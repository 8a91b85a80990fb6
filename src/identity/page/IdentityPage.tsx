import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { useTextScale } from '@/core/platform/textScale';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { noIcon } from '@/ui/bars/ActionBarBase';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { texts } from '@/ui/texts/texts';

type Props = {
  header?: string;
  hasArrow?: boolean;
  /** Reported whenever the body is laid out in front of the customer. */
  viewTag?: string;
  /** The buttons. */
  foot: ReactNode;
  children: ReactNode;
};

/** Bar, scrolling body and buttons. In large type the buttons scroll too, or they would leave no room. */
export function IdentityPage({
  header = texts.getConfirmIdentitySelfieStepTwoTitleText(),
  hasArrow = true,
  viewTag,
  foot,
  children,
}: Props) {
  const onLayout = useViewTag(viewTag);
  const isLarge = useTextScale() > 1.3;
  const buttons = <View style={styles.foot}>{foot}</View>;
  return (
    <Page>
      <ActionBarArrow
        title={header}
        {...(!hasArrow && { icon: noIcon, textAlign: 'center', width: '100%' })}
      />
      <ScrollArea contentContainerStyle={styles.grow} onLayout={onLayout}>
        <View style={styles.body}>{children}</View>
        {isLarge && buttons}
      </ScrollArea>
      {!isLarge && buttons}
    </Page>
  );
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  body: { flexGrow: 1, gap: 16, paddingVertical: 8 },
  foot: { gap: 16, paddingTop: 16, paddingBottom: 24 },
});
