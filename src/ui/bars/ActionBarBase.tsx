/*
 * Draws the bar at the top of a screen: the logo or a left control, the title with an optional
 * step counter, a right icon and up to two exits in words. `ActionBarBase` lays out the row and
 * picks colours and tags, `Title` fills the middle, and `IconControl` and `TextControl` make the
 * pressable parts. The bar keeps no state; a press goes straight to the caller's handler.
 */
import { type DimensionValue, Image, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { Touchable, type TouchableProps } from '../atoms/Touchable';
import { SafeArea } from '../frames/SafeArea';
import { Icon } from '../icons/Icon';
import { joinBackArrows } from '../sheets/backArrows';
import { spokenTexts } from '../texts/spokenTexts';
import { texts } from '../texts/texts';
import { fontFamily, fontSize } from '../theme/fonts';
import { images } from '../theme/images';
import { themed, useTheme } from '../theme/theme';

/**
 * Everything is optional. `Title` receives this whole object too, so a setting for the title needs
 * no wiring in `ActionBarBase`.
 */
export type ActionBarProps = {
  title?: string;
  /** Follows the title in the same paragraph. */
  subTitle?: string;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  testID?: string;
  /** "no-icon" hides the control. */
  leftIcon?: string;
  rightIcon?: string;
  /** The logo in place of the left control; white with `light`. */
  image?: boolean;
  light?: boolean;
  rounded?: boolean;
  titleFontSize?: number;
  titleFontFamily?: string;
  titleColor?: string;
  /**
   * The counter appears only when both numbers are given and neither is 0.
   */
  currentStep?: number;
  totalStep?: number;
  /** Draws the right icon large. */
  profile?: boolean;
  hasExit?: boolean;
  onPressExit?: () => void;
  hasExitChat?: boolean;
  onPressExitChat?: () => void;
  /** Tags every control of the bar. The left one says "btn_voltar" without it, and nothing when it is empty. */
  tagId?: string;
  /**
   * Colours the left control only; the right one is grey, or green with `profile`.
   */
  colorIcon?: string;
  textAlign?: TextStyle['textAlign'];
  paddingTop?: number;
  width?: DimensionValue;
};

/**
 * Differs from leaving `leftIcon` out: both draw no left control, but only this value also moves
 * the title to the start.
 */
export const noIcon = texts.getNoIconText();
/**
 * What a screen reader says for an icon, keyed by the icon's name. An icon without an entry is
 * announced by its raw name, so a new one should get its words here.
 */
const spoken: Record<string, string> = {
  [texts.getArrowBackIconText()]: texts.getBackText(),
  [texts.getCloseIconText()]: texts.getCloseText(),
  [texts.getShareIconText()]: spokenTexts.share,
  [texts.getAccountCircleOutlineIconText()]: texts.getMyProfileText(),
};

/**
 * The caller's press props are spread first, so the testID, the label and the style set here win
 * over them. The testID is the icon's name.
 */
export function IconControl({
  name,
  size = 24,
  color,
  ...press
}: TouchableProps & { name?: string; size?: number; color: string }) {
  // An absent or empty name draws nothing, which is how a bar without `rightIcon` goes without
  // that control.
  if (!name) return null;
  return (
    <Touchable
      {...press}
      ref={name === texts.getArrowBackIconText() ? joinBackArrows : undefined}
      testID={name}
      aria-label={spoken[name] ?? name}
      style={fixed.control}
    >
      <Icon name={name} width={size} style={{ color }} />
    </Touchable>
  );
}

function TextControl({ title, ...press }: TouchableProps & { title: string }) {
  const styles = useStyles();
  return (
    <Touchable {...press} style={fixed.textControl}>
      <Text style={styles.textControl}>{title}</Text>
    </Touchable>
  );
}

/**
 * Screen readers get one phrase from `spokenTexts.step` in place of the pieces, which would
 * otherwise read as '2  /  5'.
 */
function StepCounter({ current, total }: { current: number; total: number }) {
  const styles = useStyles();
  return (
    <Text style={styles.step} aria-label={spokenTexts.step(current, total)}>
      <Text testID="currentStepId">{current}</Text>
      <Text testID="totalStepId" style={styles.total}>{`  /  ${total}`}</Text>
    </Text>
  );
}

function Title(props: ActionBarProps) {
  const styles = useStyles();
  // The zeros stand for "no steps", so `currentStep={2}` without a total draws no counter.
  const { title, subTitle, currentStep = 0, totalStep = 0, leftIcon, image } = props;
  // Each of these is laid over the theme's style only when given, and touches the title alone:
  // with `titleFontSize={18}` the family and colour stay, and the subtitle keeps its 14.
  const { titleFontSize, titleFontFamily, titleColor } = props;
  const { textAlign = 'left', paddingTop = 0, width = 'auto' } = props;
  // The outer view is drawn even without any text, since its `flex: 1` keeps the controls at the
  // two ends of the bar. `Boolean` stops an empty title from being left as a bare string in a
  // `View`, where React Native allows none. The title moves to the start only if there is neither
  // a left control nor a logo.
  return (
    <View style={[fixed.title, leftIcon === noIcon && !image && fixed.titleAtStart]}>
      {Boolean(title || subTitle) && (
        <Text role="heading" style={[fixed.shrink, { textAlign, paddingTop, width }]}>
          <Text
            testID="actionbarTitleId"
            style={[
              styles.title,
              titleFontSize !== undefined && { fontSize: titleFontSize },
              titleFontFamily !== undefined && { fontFamily: titleFontFamily },
              titleColor !== undefined && { color: titleColor },
            ]}
          >
            {title}
          </Text>
          <Text style={styles.subTitle}>{subTitle}</Text>
        </Text>
      )}
      {currentStep !== 0 && totalStep !== 0 && (
        <StepCounter current={currentStep} total={totalStep} />
      )}
    </View>
  );
}

/**
 * The logo goes before the left control: with `image`, `leftIcon` and `onPressLeft` have no
 * effect.
 */
export function ActionBarBase(props: ActionBarProps) {
  const { theme } = useTheme();
  const { testID = 'actionbar', leftIcon, rightIcon, image, light, rounded, profile } = props;
  // The left control tests `tagId` with `??`, so an empty string is kept and silences the tag,
  // while undefined becomes 'btn_voltar'. The other controls get `tagId` as it is and have no tag
  // of their own to fall back on.
  const { colorIcon = theme.actionBarBase.leftIconColor, tagId } = props;
  // The two exits are independent and may both show. Each needs its flag, as a handler alone does
  // not bring up the control.
  const { hasExit, hasExitChat } = props;
  // The bottom edge is left out because the bar sits at the top, where room for the lower edge of
  // the screen would only make it taller.
  return (
    <SafeArea edges={['top', 'left', 'right']}>
      <View testID={testID} style={[fixed.bar, rounded && fixed.rounded]}>
        {image && (
          <Image
            testID="imageId"
            source={light ? images.whiteLogoZELTO : images.logoZELTO}
            accessible
            aria-label="Zelto"
            style={fixed.logo}
          />
        )}
        {!image && leftIcon !== noIcon && (
          <IconControl
            name={leftIcon}
            color={colorIcon}
            tagId={tagId ?? 'btn_voltar'}
            onPress={props.onPressLeft}
          />
        )}
        <Title {...props} />
        <IconControl
          name={rightIcon}
          size={profile ? 38 : 24}
          color={profile ? theme.colors.green : theme.colors.gray_text}
          tagId={tagId}
          onPress={props.onPressRight}
        />
        {hasExit && (
          <TextControl
            title={texts.getQuitText()}
            testID="exitButton"
            tagId={tagId}
            onPress={props.onPressExit}
          />
        )}
        {hasExitChat && (
          <TextControl
            title={texts.getEndConversationText()}
            testID="exitChatButton"
            tagId={tagId}
            onPress={props.onPressExitChat}
          />
        )}
      </View>
    </SafeArea>
  );
}

/**
 * Styles that do not depend on the theme, and so are made once. In `control` the margin takes 10
 * from each side: 44 - 2 × 10 = 24, the default size in `IconControl`. Change one of these three
 * numbers and the others have to follow.
 */
const fixed = StyleSheet.create({
  bar: {
    width: '100%',
    minHeight: 70,
    gap: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  rounded: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  logo: { width: 56, height: 35 },
  // 44 to touch, and no more room than the icon itself.
  control: {
    minWidth: 44,
    minHeight: 44,
    margin: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  textControl: {
    minWidth: 44,
    minHeight: 44,
    flexShrink: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: '5%',
    gap: 8,
  },
  titleAtStart: { justifyContent: 'flex-start' },
  shrink: { flexShrink: 1 },
});
/**
 * The styles that need the theme's colours, read through a hook by the components that use them.
 * `title` and `textControl` also exist in `fixed`, where they hold the layout of the box around
 * the text.
 */
const useStyles = themed(({ colors }) => ({
  title: {
    fontFamily: fontFamily.simplonRegular,
    fontSize: fontSize.h3,
    color: colors.header_black,
  },
  subTitle: { fontFamily: fontFamily.interMedium, fontSize: 14, color: colors.gray_text },
  step: {
    flexShrink: 0,
    fontFamily: fontFamily.interRegular,
    fontSize: 16,
    color: colors.almost_black,
  },
  total: { color: colors.gray_text },
  textControl: { fontFamily: fontFamily.simplonMedium, fontSize: 16, color: colors.green },
}));
