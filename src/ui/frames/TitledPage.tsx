import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';

import { ScrollArea } from '../atoms/ScrollArea';
import { ActionBarWithIcon } from '../bars/actionBars';
import { TemplateOrganism } from './TemplateOrganism';

type Props = {
  title?: string;
  /** For the arrow and the system's back alike; without it they lead one screen back. */
  onBack?: () => void;
  /** Where the system's back is to do something else than the arrow. */
  onSystemBack?: () => void;
  children: ReactNode;
};

/** A bar with the way back above a body that scrolls. */
export function TitledPage({ title, onBack, onSystemBack, children }: Props) {
  useHardwareBack(onSystemBack); // asked before the bar is
  return (
    <TemplateOrganism>
      <View style={styles.bar}>
        <ActionBarWithIcon title={title} onPressLeft={onBack} />
      </View>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        {children}
      </ScrollArea>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 24 },
  body: { flexGrow: 1, gap: 24, padding: 24, paddingTop: 8 },
});
