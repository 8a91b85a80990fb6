import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { fontFamily } from '@/ui/theme/fonts';

type Props = { title: string; description?: string; onGoBack: () => void; children: ReactNode };

/** A question, and a row for each answer. */
export const LegacyListTemplate = ({ title, description, onGoBack, children }: Props) => (
  <TemplateOrganism>
    <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <ActionBarArrow onPress={onGoBack} />
      <TitleText textContent={title} fontSize={20} fontFamily={fontFamily.openSansSemiBold} />
      <MessageText textContent={description} style={styles.description} />
      {children}
    </ScrollArea>
  </TemplateOrganism>
);

const styles = StyleSheet.create({
  page: { padding: 24, paddingTop: 0 },
  description: { marginTop: 16, marginBottom: 8 },
});
