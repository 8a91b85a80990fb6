import { useWindowDimensions } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';

/** Texts with line breaks for a usual phone; on a narrow one, and in large type, they flow freely. */
export function useLineBreaks() {
  const { width } = useWindowDimensions();
  const hasRoom = useTextScale() <= 1 && width >= 360;
  return (text: string) => (hasRoom ? text : text.replaceAll('\n', ' '));
}
