import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useAnalytics } from './Analytics';

/**
 * As `onLayout`: reports the view as seen when it is first laid out and whenever its size changes.
 * A browser lays a covered screen out at no size, and again on the return; neither is a view.
 */
export function useViewTag(tag: string | undefined) {
  const { tagView } = useAnalytics();
  const reported = useRef('');
  return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const view = `${tag} ${Math.round(layout.width)} ${Math.round(layout.height)}`;
    if (!tag || layout.width === 0 || view === reported.current) return;
    reported.current = view;
    tagView(tag);
  };
}
