import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { StatusBar, type StatusBarProps } from 'react-native';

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
  return isFocused && <StatusBar barStyle={barStyle} />;
}
