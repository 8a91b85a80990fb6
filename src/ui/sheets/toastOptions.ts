import type { ToastOptions } from './Toast';

/** How the short confirmations of the app appear. */
export const TOAST_OPTIONS = {
  containerStyle: { width: '90%' },
  textStyle: { textAlign: 'left', alignSelf: 'flex-start', fontSize: 18 },
  duration: 2000,
  position: -80,
  hideOnPress: true,
  delay: 0,
} satisfies ToastOptions;
