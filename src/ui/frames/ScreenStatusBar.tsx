import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useSyncExternalStore } from 'react';
import { Platform, StatusBar, type StatusBarProps } from 'react-native';

/** Sets the status bar for as long as its screen is in front: tabs left behind stay mounted. */
export function ScreenStatusBar({ barStyle }: Pick<StatusBarProps, 'barStyle'>) {
  const navigation = useContext(NavigationContext);
  const isFocused = useSyncExternalStore(
    (notify) => {
      const listeners = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, notify),
      );
      return () => listeners.forEach((stop) => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
  // On iOS the screen's own controller decides, whatever `StatusBar` says.
  useLayoutEffect(() => {
    if (Platform.OS !== 'ios') return;
    navigation?.setOptions({ statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark' });
  }, [navigation, barStyle]);
  return isFocused && <StatusBar barStyle={barStyle} />;
}
