import { NavigationContext, type NavigationState } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';

export type Descriptors = { [key: string]: { options: { gestureEnabled?: boolean } } | undefined };

/**
 * On iOS every stack judges the swipe back by its own top screen alone. Where the screen in front refuses
 * it, the stack around would take it and close the whole flow: so the route that holds this one refuses too.
 */
export function useSwipeRefusal({ index, routes }: NavigationState, descriptors: Descriptors) {
  const outer = useContext(NavigationContext);
  const isRefused = descriptors[routes[index]?.key ?? '']?.options.gestureEnabled === false;
  useLayoutEffect(() => {
    if (!isRefused) return;
    const refuse = (gestureEnabled?: boolean) => outer?.setOptions({ gestureEnabled } as object);
    refuse(false);
    return () => refuse(undefined);
  }, [isRefused, outer]);
}
