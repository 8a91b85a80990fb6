import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingTemplate } from './LoadingTemplate';
import { TemplateOrganism } from './TemplateOrganism';

type Props = ComponentProps<typeof LoadingTemplate> & {
  bar?: ReactNode;
  testID?: string;
  /** The sheets that may open above it. */
  children?: ReactNode;
};

/** A whole screen that waits for an answer. */
export const WaitingPage = ({ bar, testID, children, ...words }: Props) => (
  <TemplateOrganism testID={testID}>
    <View style={styles.bar}>{bar}</View>
    <LoadingTemplate {...words} />
    {children}
  </TemplateOrganism>
);

const styles = StyleSheet.create({ bar: { paddingHorizontal: 24 } });
