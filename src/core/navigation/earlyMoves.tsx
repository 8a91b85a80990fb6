import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';

import { type Descriptors, useSwipeRefusal } from './useSwipeRefusal';
import { useWhenShown } from './useWhenShown';

type Layout = {
  state: NavigationState;
  descriptors: Descriptors;
  navigation: { getState: () => NavigationState; dispatch: (action: NavigationAction) => void };
  children: ReactNode;
};

/** Its effect comes after those of the screens, and before that of the navigator. */
function Witness({
  state,
  descriptors,
  navigation,
  children,
  onMoved,
}: Layout & { onMoved: (restore: () => void) => void }) {
  useSwipeRefusal(state, descriptors);
  useWhenShown(() => {
    const moved = navigation.getState();
    if (moved !== state)
      onMoved(() => navigation.dispatch({ ...CommonActions.reset(moved), target: moved.key }));
  });
  return children;
}

/**
 * A navigator that mounts later than its route announces its first state in an effect, and so undoes
 * what its first screen has done in its own: `navigate`, `replace`, `setParams`. This one does it again.
 * It can go once the test "a screen may move on as soon as it is shown" passes without it.
 */
export const keepingEarlyMoves = <Props extends object>(Navigator: ComponentType<Props>) =>
  function KeepingNavigator(props: Props) {
    const restore = useRef<() => void>(undefined);
    useEffect(() => restore.current?.(), []);
    const layout = (inside: Layout) => (
      <Witness {...inside} onMoved={(again) => (restore.current = again)} />
    );
    return <Navigator {...props} layout={layout} />;
  };
