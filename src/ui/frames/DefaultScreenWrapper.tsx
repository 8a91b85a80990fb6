import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ActionBarBaseV2 } from '../bars/ActionBarBaseV2';
import { TemplateOrganism } from './TemplateOrganism';

type Props = {
  children?: ReactNode;
  /** [top, end, bottom, start] */
  paddings?: readonly number[];
  actionBarTitle?: string;
  actionBarLeft?: ReactNode;
  actionBarRight?: ReactNode;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The second-generation frame of a screen, with its own header row. */
export function DefaultScreenWrapper({
  children,
  paddings = [24, 24, 24, 24],
  actionBarTitle,
  actionBarLeft,
  actionBarRight,
  backgroundColor,
  containerStyle,
}: Props) {
  const [top, end, bottom, start] = paddings;
  const hasBar = [actionBarTitle, actionBarLeft, actionBarRight].some(Boolean);
  return (
    <TemplateOrganism background={backgroundColor}>
      <View
        style={[
          styles.fill,
          { paddingEnd: end, paddingBottom: bottom, paddingStart: start },
          containerStyle,
        ]}
      >
        <View style={[styles.fill, { paddingTop: top }]}>
          {hasBar && (
            <View style={styles.bar}>
              <ActionBarBaseV2 title={actionBarTitle} left={actionBarLeft} right={actionBarRight} />
            </View>
          )}
          {children}
        </View>
      </View>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, bar: { marginBottom: 24 } });
