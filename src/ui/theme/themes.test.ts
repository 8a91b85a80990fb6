/*
 * Checks that the listed text colours stand out from their grounds in both themes, with a ratio of
 * at least 4.5 by the WCAG formula. A table of functions picks an ink and a ground from whichever
 * theme it is given, so one list serves light and dark. The ratio comes from the relative
 * luminance of the two colours.
 */
import { themes } from './themes';

/** Relative luminance, for colours as `#RRGGBB`, white and black. */
function luminance(color: string) {
  // Two names are translated and the rest must be six-digit hex. An rgba() value, for instance,
  // would give NaN, which does not count as below 4.5.
  const hex = { white: '#FFFFFF', black: '#000000' }[color] ?? color;
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = parseInt(hex.slice(at, at + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}
function contrast(one: string, other: string) {
  // Sorting makes the order of ink and ground irrelevant. White on #00830A gives 1.05 / 0.2125,
  // about 4.94.
  const [dark, bright] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (bright! + 0.05) / (dark! + 0.05);
}

const { light } = themes;
type Theme = typeof light;
const inks = [
  'black',
  'almost_black',
  'light_black_text',
  'header_black',
  'dark',
  'neutral_black_text',
  'light_gray_text_2',
  'neutral_gray',
  'gray_text',
  'border_clear',
  'gray_mid_accent',
  'green',
  'green1',
  'green5',
  'green_redesign',
  'blue_light',
  'blue_dark',
  'orange_dark',
  'light_red',
  'red',
  'error',
  'dark_red',
] as const;
const pairs: Record<string, (theme: Theme) => [ink: string, ground: string]> = {
  'primary button': ({ button }) => Object.values(button.primary.enabled) as [string, string],
  'cancel button': ({ button }) => Object.values(button.cancel.enabled) as [string, string],
  'yellow button': ({ button }) => [button.yellow.textColor, button.yellow.backgroundColor],
  'blue alert': ({ alerts }) => [alerts.blue.textColor, alerts.blue.bgColor],
  'orange alert': ({ alerts }) => [alerts.orange.textColor, alerts.orange.bgColor],
  'red alert': ({ alerts }) => [alerts.red.textColor, alerts.red.bgColor],
  'payment notice': ({ changePaymentMethodAlert: alert }) => [
    alert.textColor,
    alert.backgroundColor,
  ],
  'large header': ({ largeHeader }) => [largeHeader.textColor, largeHeader.backgroundColor],
  'message of the customer': ({ chat, colors }) => [colors.almost_black, chat.userMessageBgColor],
  'message of the agent': ({ chat, colors }) => [colors.almost_black, chat.agentMessageBgColor],
  'hour of a message': ({ chat }) => [chat.hourTextColor, chat.agentMessageBgColor],
  'suspended product': ({ svaCardItem, colors }) => [colors.black, svaCardItem.suspendedTag],
  'inactive product': ({ svaCardItem, colors }) => [colors.black, svaCardItem.inactiveTag],
  'product to come': ({ svaCardItem, colors }) => [colors.black, svaCardItem.provisionedTag],
  'active product': ({ svaCardItem, colors }) => [colors.black, svaCardItem.activeTagNew],
};
// Adds three grounds for each ink, so a new name in the list above is tested on all of them.
for (const ink of inks) {
  pairs[`${ink} on the background`] = ({ colors, defaultBackground }) => [
    colors[ink],
    defaultBackground,
  ];
  pairs[`${ink} on a panel`] = ({ colors, greyBackground }) => [colors[ink], greyBackground];
  pairs[`${ink} on a sheet`] = ({ colors }) => [colors[ink], colors.surface];
}

test.each(['light', 'dark'] as const)('every text of the %s theme can be read', (name) => {
  // Failing pairs are collected with their ratios, so that one run names them all. The ratio is
  // rounded to two decimals before it is compared.
  const unreadable = Object.entries(pairs)
    .map(([pair, colours]) => [pair, contrast(...colours(themes[name])).toFixed(2)] as const)
    .filter(([, ratio]) => Number(ratio) < 4.5);
  expect(unreadable).toEqual([]);
});
