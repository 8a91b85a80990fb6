import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';

/** Starts the app anew when the customer returns to it, until called off. */
export function restartOnReturn() {
  let hasLeft = false;
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') hasLeft = true;
    else if (hasLeft && state === 'active') void reloadAppAsync();
  });
  return () => subscription.remove();
}
