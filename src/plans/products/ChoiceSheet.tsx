import type { ComponentProps, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { TitleText } from '@/ui/atoms/texts';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';

type Button = { title: string; tagId: string; onPress?: () => void };

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  height: number;
  tagId?: string;
  iconType?: string;
  title: string;
  message: ComponentProps<typeof StyleTextV2>['content'];
  primary: Button;
  link?: Button;
  /** The link stands before the button instead of below it. */
  isSideBySide?: boolean;
};

/** A question with up to two answers. Each closes the sheet and acts at once, and only once. */
export function ChoiceSheet({ title, message, iconType, primary, link, ...props }: Props) {
  const { isSideBySide, ...sheet } = props;
  const closing = (button: Button) => ({
    ...button,
    onPress: () => {
      if (sheet.refRBSheet.current?.close()) button.onPress?.();
    },
  });
  // Enlarged texts put one below the other.
  const half = { flexGrow: 1, flexBasis: 120 * useTextScale() };
  const buttonStyle = isSideBySide && half;
  return (
    <DefaultDialogOrganismV2
      {...sheet}
      label={title}
      contentStyle={styles.content}
      bodyContent={
        <TextIconBody
          headerContent={
            <View style={styles.header}>
              <DefaultIcon iconType={iconType} />
              <TitleText textContent={title} fontSize={20} lineHeight={24} style={styles.title} />
            </View>
          }
          bodyContent={<StyleTextV2 content={message} />}
        />
      }
      buttonsContent={
        <View style={isSideBySide && styles.row}>
          <View style={buttonStyle}>
            <ButtonPrimaryV2 {...closing(primary)} />
          </View>
          <View style={buttonStyle}>{link && <ButtonHyperLinkV2 {...closing(link)} />}</View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  header: { flexDirection: 'row', gap: 8, alignSelf: 'stretch' },
  title: { flexShrink: 1 },
  row: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 },
});
