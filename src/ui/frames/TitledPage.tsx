import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollArea } from '../atoms/ScrollArea';
import { ActionBarWithIcon } from '../bars/actionBars';
import { TemplateOrganism } from './TemplateOrganism';

type Props = {
  title?: string;
  /** For the arrow and the system's back alike; without it they lead one screen back. */
  onBack?: () => void;
  children: ReactNode;
};

/** A bar with the way back above a body that scrolls. */
export const TitledPage = ({ title, onBack, children }: Props) => (
  <TemplateOrganism>
    <View style={styles.bar}>
      <ActionBarWithIcon title={title} onPressLeft={onBack} />
    </View>
    <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
      {children}
    </ScrollArea>
  </TemplateOrganism>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 24 },
  body: { flexGrow: 1, gap: 24, padding: 24, paddingTop: 8 },
});
