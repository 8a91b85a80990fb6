import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';

type Props = {
  title?: string;
  /** Done by the arrow and by the system's back button. */
  goBack: () => void;
  /** What the arrow reports beside the bar's own tag. */
  tagBack?: () => void;
  /** The content reaches the edges of the screen and keeps its own margins. */
  isFullWidth?: boolean;
  testID?: string;
  children: ReactNode;
};

/** The frame of the steps of a plan change: everything below the bar scrolls. */
export function PlanChangeTemplate({ title, goBack, tagBack, children, ...frame }: Props) {
  useHardwareBack(goBack);
  return (
    <TemplateOrganism testID={frame.testID}>
      <View style={styles.margins}>
        <ActionBarArrow
          title={title}
          onPress={() => {
            tagBack?.();
            goBack();
          }}
        />
      </View>
      <ScrollArea contentContainerStyle={[styles.content, !frame.isFullWidth && styles.margins]}>
        {children}
      </ScrollArea>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  margins: { paddingHorizontal: 24 },
  content: { flexGrow: 1, paddingBottom: 24 },
});
