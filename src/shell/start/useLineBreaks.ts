import { useWindowDimensions } from 'react-native';

/** Texts with line breaks for a usual phone; on a narrow one, and in large type, they flow freely. */
export function useLineBreaks() {
  const { width, fontScale } = useWindowDimensions();
  const hasRoom = width >= 360 && fontScale <= 1;
  return (text: string) => (hasRoom ? text : text.replaceAll('\n', ' '));
}
