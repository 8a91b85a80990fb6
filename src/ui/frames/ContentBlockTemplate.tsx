import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DefaultIcon } from '../atoms/DefaultIcon';
import { ScrollArea } from '../atoms/ScrollArea';
import { SimpleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';

type Props = {
  title?: string;
  bodyContent?: ReactNode;
  iconType?: string;
  bottomContent?: ReactNode;
  containerStyles?: StyleProp<ViewStyle>;
};

/** Icon, title and body, which scroll where they are long, and the rest at the bottom. */
export function ContentBlockTemplate(props: Props) {
  const { title, bodyContent, iconType, bottomContent, containerStyles } = props;
  return (
    <View style={[styles.column, containerStyles]}>
      <ScrollArea style={styles.top} contentContainerStyle={styles.texts}>
        {Boolean(iconType) && (
          <View style={styles.icon}>
            <DefaultIcon iconType={iconType} />
          </View>
        )}
        <SimpleText
          role="heading"
          textContent={title}
          fontSize={20}
          lineHeight={24}
          fontFamily={fontFamily.simplonMedium}
        />
        {bodyContent}
      </ScrollArea>
      {Boolean(bottomContent) && <View>{bottomContent}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'space-between', gap: 16 },
  top: { flexGrow: 0, flexShrink: 1 },
  texts: { gap: 16 },
  icon: { width: 28, height: 28 },
});
