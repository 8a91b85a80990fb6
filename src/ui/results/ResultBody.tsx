import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { ScrollArea } from '../atoms/ScrollArea';

type Props = {
  children: ReactNode;
  buttons: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** With another key what scrolls begins at its top; the buttons stay the same. */
  pageKey?: string;
};

/**
 * What a result says scrolls above its buttons. Where many buttons, or large ones, would leave it
 * too little room, they scroll along.
 */
export function ResultBody({ children, buttons, style, pageKey }: Props) {
  const { height } = useWindowDimensions();
  const [buttonsHeight, setButtonsHeight] = useState(0);
  const isTight = buttonsHeight > height * 0.45;
  const bottom = (
    <View
      style={styles.buttons}
      onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}
    >
      {buttons}
    </View>
  );
  return (
    <View style={styles.screen}>
      <ScrollArea
        key={pageKey}
        style={[styles.scroll, style]}
        contentContainerStyle={styles.content}
      >
        <View>{children}</View>
        {isTight && bottom}
      </ScrollArea>
      {!isTight && bottom}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: 28 },
  scroll: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  buttons: { paddingTop: 20 },
});
