import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  type StatusBarProps,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { useTheme } from '../theme/theme';
import { SafeArea } from './SafeArea';
import { ScreenStatusBar } from './ScreenStatusBar';

type Props = {
  children?: ReactNode;
  testID?: string;
  /** Laid over the theme's settings of the status bar. */
  statusBarTheme?: StatusBarProps;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The frame of most screens: background, status bar, room for system bars and keyboard. */
export function TemplateOrganism({ children, testID, statusBarTheme, ...props }: Props) {
  const { theme } = useTheme();
  const { background = theme.defaultBackground, containerStyle } = props;
  return (
    <SafeArea style={[styles.fill, { backgroundColor: background }, containerStyle]}>
      <ScreenStatusBar barStyle={statusBarTheme?.barStyle ?? theme.statusbar.barStyle} />
      {/* It measures itself within its parent, which must therefore begin at the top of the window. */}
      <KeyboardAvoidingView testID={testID} behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </SafeArea>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
