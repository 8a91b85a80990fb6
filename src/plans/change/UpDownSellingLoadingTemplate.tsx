import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingTemplate } from '@/ui/frames/LoadingTemplate';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';

/** The page that waits for what can be done with a plan. */
export const UpDownSellingLoadingTemplate = ({ header }: { header?: ReactNode }) => (
  <TemplateOrganism testID="UpDownSellingLoadingTemplate">
    <View style={styles.header}>{header}</View>
    <LoadingTemplate message={texts.getWeAreLoadingManagementOptionsText()} />
  </TemplateOrganism>
);

const styles = StyleSheet.create({ header: { paddingHorizontal: 24 } });
