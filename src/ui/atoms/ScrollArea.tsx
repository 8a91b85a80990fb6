import type { ComponentProps } from 'react';
import { Platform, ScrollView } from 'react-native';

/** In the browser the arrow keys scroll it even when nothing inside can be focused. */
const reach = Platform.OS === 'web' ? ({ tabIndex: 0 } as const) : null;

/** A scrolling area in which a button answers the first press, also while the keyboard is open. */
export const ScrollArea = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...reach} {...props} />
);
