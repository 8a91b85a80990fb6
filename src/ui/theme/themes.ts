/*
 * Builds the light and the dark theme out of one imported palette. Two colour tables start from
 * that palette and override some entries, so a colour that a table does not name keeps its palette
 * value there. One function then spreads either table over the same tree of roles, such as
 * buttons, alerts and chat, and the dark result is corrected where traded colours do not work. All
 * of this runs once, when the module loads, from top to bottom, so each constant must stand above
 * its first use.
 */
import { colors, type Palette } from './palette';

/** `surface` lies above the background: sheets and cards. */
type ThemeColors = Palette & { surface: string };

/** The palette, with the colours of texts just dark enough to be read on white and on grey panels. */
const lightColors: ThemeColors = {
  ...colors,
  surface: 'white',
  grey: '#6F6F6F',
  gray_text: '#6F6F6F',
  border_clear: '#6F6F6F',
  light_gray_text_2: '#6F6F6F',
  neutral_gray: '#6F6F6F',
  gray_neutral_dark: '#6F6F6F',
  gray_mid_accent: '#6F6F6F',
  gray_placeholder_redesign: '#6F6F6F',
  green: '#00830A',
  green5: '#008300',
  green_dark_redesign: '#26803C',
  blue_light: '#1F78A1',
  light_red: '#C93F36',
  red: '#E20000',
  error: '#E20000',
  red_redesign: '#CF382E',
};

/**
 * Light and dark trade places, white included: what was readable in pairs stays so, a white title on
 * a green button as well as a black text on a grey panel.
 */
const darkColors: ThemeColors = {
  ...colors,
  surface: '#1E1E1E',
  white: '#121212',
  gray_background_box: '#2C2C2C',
  disable_container: '#2C2C2C',
  icon_background: '#333333',
  light_gray: '#444444',
  with_icon_border: '#444444',
  icon_background_2: '#3D3D3D',
  gray_disabled_redesign: '#3D3D3D',
  skeletonBackground: '#2A2A2A',
  skeletonHighlight: '#3D3D3D',

  black: 'white',
  black_neutral: '#F5F5F5',
  neutral_black: '#F5F5F5',
  almost_black: '#F1F1F1',
  light_gray_2: '#F1F1F1',
  darker: '#E8E8E8',
  light_black_text: '#E8E8E8',
  dark: '#DBDBDB',
  header_black: '#DBDBDB',
  neutral_black_text: '#C4C4C4',
  light_gray_text_2: '#B0B0B0',
  neutral_gray: '#B0B0B0',
  gray_neutral_dark: '#B0B0B0',
  grey: '#A6A6A6',
  gray_text: '#A6A6A6',
  border_clear: '#A6A6A6',
  gray_mid_accent: '#A6A6A6',
  gray_placeholder_redesign: '#A6A6A6',

  green: '#41B24B',
  green1: '#6FCB66',
  green3: '#8FD9A0',
  green5: '#41B24B',
  green_redesign: '#5CC374',
  green_dark_redesign: '#5CC374',
  green4: '#1C3328',
  greenLight: '#234027',
  green_light_2: '#1F4A24',
  green_light_3: '#1D4A26',
  blue_light: '#5BB8E4',
  blue_dark: '#A6D8EF',
  blue_light_bg: '#12303F',
  blue_tag: '#12393E',
  blue_info: '#14424A',
  orange_dark: '#FFB27A',
  orange_peach_dark: '#3D220E',
  light_brown: '#40270F',
  suspended: '#5C4D00',
  light_red: '#F5776E',
  red: '#FF7F7F',
  error: '#FF7F7F',
  red_redesign: '#F5776E',
  dark_red: '#FF9A91',
  very_dark_red: '#FFB8B2',
  satin_pink: '#3F1714',
  light_magenta_pink: '#4A1F34',
};

/**
 * Colours read from the parameter change with the theme, while those read from the imported
 * palette and the literals stay put. The yellow button takes both its colours from the palette:
 * with a themed text it would show #F1F1F1 on an unchanged yellow in the dark. Names tell the part
 * a colour plays in the light: in the dark, white is #121212, so the primary button gets a nearly
 * black title on #41B24B, a contrast of about 6.9. The large header needs a literal 'white' for
 * the same reason.
 */
const groups = (c: ThemeColors) => ({
  colors: c,
  defaultNavOptTheme: {
    headerStyle: { backgroundColor: '#3498db', borderBottomWidth: 0 },
    headerTintColor: '#FFF',
    headerTitleStyle: { fontWeight: 'bold' as const },
    headerShown: false,
  },
  requestList: {
    requestFilterShip: { iconColor: c.green },
    bottomSheets: { titleColor: c.almost_black },
  },
  button: {
    primary: {
      enabled: { textColor: c.white, backgroundColor: c.green },
      disabled: { textColor: c.white, backgroundColor: c.greenLight },
    },
    secondary: {
      enabled: { textColor: c.green, backgroundColor: c.green },
      disabled: { textColor: c.light_gray, backgroundColor: c.light_gray },
    },
    outlinedBlackWhite: {
      enabled: { textColor: c.black, backgroundColor: c.black },
      disabled: { textColor: c.light_gray, backgroundColor: c.light_gray },
    },
    outlinedBlack: { enabled: { tintColor: c.dark } },
    outlinedGreen: { enabled: { tintColor: c.green } },
    hyperlink: { textColor: c.green },
    yellow: { textColor: colors.almost_black, backgroundColor: colors.suspended },
    cancel: {
      enabled: { textColor: c.white, backgroundColor: c.light_red },
      disabled: { textColor: c.white, backgroundColor: c.light_gray },
    },
    ButtonWithIconV2: { borderColor: c.light_gray },
    buttonChevron: { chevronColor: c.black },
  },
  troubleshootTile: { borderColor: c.light_gray, textColor: c.light_black_text },
  tipsTile: { borderColor: c.light_gray, textColor: c.light_black_text },
  actionBarBase: { leftIconColor: c.green },
  largeHeader: { backgroundColor: c.green, textColor: 'white' },
  text: {
    keyValueItemV3: { keyColor: c.border_clear, valueColor: c.almost_black },
    title: { color: c.light_black_text },
    message: { color: c.gray_text },
    subTitle: { color: c.almost_black },
    hiperlink: { color: c.green1 },
    inactiveTitle: { color: c.gray_text },
    blueText: { color: c.blue_light },
    redText: { color: c.dark_red },
    greenText: { color: c.green },
    greyText: { color: c.border_clear },
    lightGrayText: { color: c.light_gray_text_2 },
    sizes: { small: 14, regular: 16, regular_2: 18, medium: 20, big: 24 },
    weight: { bolder: '600' as const },
    alertSubtitle: { color: c.neutral_black_text },
  },
  inputText: { unfilledTintColor: c.gray_text, filledTintColor: c.light_black_text },
  icons: {
    defaultIcon: { color: c.light_black_text },
    errorIcon: { color: c.light_red },
    warningIcon: { color: c.warning },
    checkIcon: { color: c.green },
    discountIcon: { color: c.green },
    blackIcon: { color: c.black },
  },
  alerts: {
    blue: { iconColor: c.blue_dark, textColor: c.blue_dark, bgColor: c.blue_light_bg },
    orange: { iconColor: c.orange_dark, textColor: c.orange_dark, bgColor: c.orange_peach_dark },
    red: { iconColor: c.very_dark_red, textColor: c.very_dark_red, bgColor: c.satin_pink },
  },
  checkbox: { checkedBorderColor: c.green, uncheckedBorderColor: c.checkbox_border_grey },
  defaultBackground: c.white,
  greyBackground: c.gray_background_box,
  modalBackground: c.transparent40,
  transparentBackground: c.transparent,
  statusbar: {
    barStyle: 'dark-content' as 'dark-content' | 'light-content',
    translucent: true,
    backgroundColor: 'transparent',
  },
  paymentMethod: { subTitleColor: c.gray_text },
  fetchInitialInfoError: { subTitleTextColor: c.light_black_text },
  svaCardItem: {
    suspendedTag: c.suspended,
    inactiveTag: c.light_gray,
    provisionedTag: c.blue_tag,
    activeTagNew: c.green4,
  },
  svaCardList: { border_disable: c.light_gray },
  separator: { background: c.light_gray },
  pressableText: { textColor: c.green1 },
  dropdown: { header: { borderColorSelected: c.almost_black, borderColor: c.gray_text } },
  chat: {
    dividerColor: c.light_gray,
    inputTextBorderColor: c.black,
    agentMessageBgColor: c.light_gray,
    userMessageBgColor: c.green_light_2,
    hourTextColor: c.dark,
    messageNotSentColor: c.red,
  },
  updown: {
    offerCardBorderColor: c.light_gray,
    offerDetailLinkColor: c.green1,
    offerCardPriceColor: c.green,
    offerDetailScreenPriceColor: c.gray_text,
    offerDetailScreenAlertBg: c.blue_tag,
  },
  cards: {
    backgroundColor: c.surface,
    shadowColor: colors.darker as string,
    gradientColor1: c.yellow,
    gradientColor2: c.orange,
  },
  multiLineTextInput: { hintTextColor: c.dark },
  menuList: { containerBorderColor: c.disable_container, iconColor: c.green },
  changePaymentMethodAlert: { backgroundColor: c.green_light_3, textColor: c.green3 },
  dividerColor: c.with_icon_border,
  bottomSheet: {
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    draggerStyle: {
      margin: 5,
      marginTop: 10,
      height: 10,
      width: '30%' as const,
      backgroundColor: c.gray_background_box,
      borderRadius: 10,
    },
  },
});

/**
 * Taken from the function's result, so a role added there enters the type by itself. Literals that
 * must not widen to string, such as fontWeight or the dragger's width, are marked as const there,
 * and barStyle is cast to both of its values so that the dark theme can use the other one.
 */
export type Theme = ReturnType<typeof groups>;

/**
 * Used as it stands; the dark theme also borrows its status bar settings.
 */
const light = groups(lightColors);
/**
 * Only a step on the way to the dark theme. Trading turns black text on white into white on
 * #121212, but it also lightens the green, which does not suit every role.
 */
const inverted = groups(darkColors);
/** Traded like the others, the title of a disabled button would vanish in the dark. */
const dimmed = (button: Theme['button']['primary']) => ({
  ...button,
  disabled: { ...button.disabled, textColor: '#8C8C8C' },
});
/**
 * Spreads copy one level only, so the button group has to be spread again before three of its
 * variants are replaced; otherwise yellow, cancel and the rest would be missing. The corrections
 * must follow the spreads, or the traded values would win. The large header keeps its white text,
 * which on the traded green #41B24B would reach a contrast of only about 2.7; on #14401D it is
 * about 11.8. The status bar stays translucent and transparent as in the light and changes only
 * its barStyle, so that its icons show on a dark ground.
 */
const dark: Theme = {
  ...inverted,
  button: {
    ...inverted.button,
    primary: dimmed(inverted.button.primary),
    secondary: dimmed(inverted.button.secondary),
    outlinedBlackWhite: dimmed(inverted.button.outlinedBlackWhite),
  },
  largeHeader: { backgroundColor: '#14401D', textColor: 'white' },
  modalBackground: 'rgba(0,0,0,0.6)',
  statusbar: { ...light.statusbar, barStyle: 'light-content' },
};
/**
 * Both objects are created once and shared by whoever imports them, so a change made to one at run
 * time would show everywhere. Both have the same shape, which lets a caller pick one by its key
 * and read the same roles from either.
 */
export const themes = { light, dark };
