import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { fontFamily } from '@/ui/theme/fonts';

type Props = {
  title?: string;
  titleFontSize: number;
  /** What the arrow reports, "btn_voltar" without it. */
  tagId?: string;
  /** Done by the arrow and by the system's back button. */
  goBack: () => void;
  children: ReactNode;
};

/** The frame of both generations of the detail: everything below the bar scrolls. */
export const InvoiceDetailTemplate = ({ goBack, children, ...bar }: Props) => (
  <TemplateOrganism>
    <RoundedCornerTemplateOrganism padding={[0, 0, 0, 0]}>
      <View style={styles.bar}>
        <ActionBarWithIcon
          {...bar}
          titleFontFamily={fontFamily.simplonMedium}
          onPressLeft={goBack}
        />
      </View>
      <ScrollArea contentContainerStyle={styles.content}>{children}</ScrollArea>
    </RoundedCornerTemplateOrganism>
  </TemplateOrganism>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 24 },
  content: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24 },
});
