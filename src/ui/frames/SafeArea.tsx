import { type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far notches and system bars reach into the place where the caller is drawn. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none;

/** Keeps its content off notches and system bars; one inside another adds nothing more. */
export function SafeArea({
  edges = ['top', 'right', 'bottom', 'left'],
  style,
  children,
}: {
  edges?: readonly (keyof EdgeInsets)[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const insets = useInsets();
  const inside = { ...insets, ...Object.fromEntries(edges.map((edge) => [edge, 0])) };
  const room = (edge: keyof EdgeInsets) => (edges.includes(edge) ? insets[edge] : 0);
  return (
    <View
      style={[
        {
          paddingTop: room('top'),
          paddingRight: room('right'),
          paddingBottom: room('bottom'),
          paddingLeft: room('left'),
        },
        style,
      ]}
    >
      <SafeAreaInsetsContext value={inside}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
