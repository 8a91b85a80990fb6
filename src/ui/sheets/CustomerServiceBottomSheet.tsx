import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { SimpleText, TitleText } from '../atoms/texts';
import { Touchable } from '../atoms/Touchable';
import { type Drawing, Icon, type IconName } from '../icons/Icon';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { DefaultDialogOrganismV2 } from './DefaultDialogOrganismV2';
import type { SheetSettings } from './useSheetReports';

export type CustomerServiceOption = {
  title: string;
  leftIcon: IconName | Drawing | ReactElement;
  /** Does its own tagging and closing. */
  onPress: () => void;
};
type Props = Pick<SheetSettings, 'refRBSheet' | 'onOpen' | 'onClose'> & {
  bottomMenuOptions: CustomerServiceOption[];
  footerText?: string;
  height?: number;
  title?: string;
};

/** The ways to reach the company. */
export function CustomerServiceBottomSheet(props: Props) {
  const { bottomMenuOptions, footerText, ...sheet } = props;
  const { height = 300, title = texts.getCallZeltoMessageText() } = props;
  const { colors, text } = useTheme().theme;
  const divider = (
    <View style={[styles.divider, { backgroundColor: colors.gray_disabled_redesign }]} />
  );
  const drawIcon = (icon: CustomerServiceOption['leftIcon']) => {
    if (isValidElement(icon)) return icon;
    const look = { width: 24, height: 24, style: { color: text.hiperlink.color } };
    return typeof icon === 'string' ? <Icon name={icon} {...look} /> : icon(look);
  };
  return (
    <DefaultDialogOrganismV2
      {...sheet}
      label={title}
      height={height}
      contentStyle={styles.content}
      bodyContent={
        <>
          <TitleText
            textContent={title}
            fontFamily={fontFamily.simplonMedium}
            fontSize={20}
            lineHeight={24}
            letterSpacing={0.5}
          />
          {divider}
          <View style={styles.options}>
            {bottomMenuOptions.map((option) => (
              <Touchable key={option.title} onPress={option.onPress} style={styles.option}>
                {drawIcon(option.leftIcon)}
                <SimpleText
                  textContent={option.title}
                  fontFamily={fontFamily.simplonRegular}
                  fontSize={16}
                  color={colors.black_neutral}
                  style={styles.optionTitle}
                />
                <Icon name="ChevronRight" style={{ color: colors.black_neutral }} />
              </Touchable>
            ))}
          </View>
        </>
      }
      buttonsContent={
        footerText && (
          <>
            {divider}
            <SimpleText
              textContent={footerText}
              fontFamily={fontFamily.simplonMedium}
              fontSize={12}
              lineHeight={16}
              color={colors.gray_mid_accent}
              style={{ marginVertical: height * 0.07 }}
            />
          </>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingBottom: 0 },
  divider: { height: 1, marginTop: 12, marginHorizontal: -24 },
  options: { paddingTop: 16 },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 8 },
  optionTitle: { flex: 1, minWidth: 0, marginHorizontal: 12 },
});
