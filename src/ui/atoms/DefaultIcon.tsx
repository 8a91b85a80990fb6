/*
 * Maps the name of a state to a drawing and to the entry of the theme that styles it. A new state
 * needs a row in the table and, unless it shares one as `search` and `close` do, an entry in the
 * theme's icons.
 */
import {
  type Drawing,
  type DrawingProps,
  RoundedCheck,
  RoundedClose,
  RoundedDiscount,
  RoundedError,
  RoundedSearch,
  RoundedWarning,
} from '../icons/Icon';
import { useTheme } from '../theme/theme';
import type { Theme } from '../theme/themes';

const icons: Record<string, [Drawing, keyof Theme['icons']] | undefined> = {
  warning: [RoundedWarning, 'warningIcon'],
  error: [RoundedError, 'errorIcon'],
  discount: [RoundedDiscount, 'discountIcon'],
  check: [RoundedCheck, 'checkIcon'],
  search: [RoundedSearch, 'defaultIcon'],
  close: [RoundedClose, 'defaultIcon'],
};

/** The round sign of a state, in its colour; nothing for an unknown state. */
export function DefaultIcon({ iconType = '', props }: { iconType?: string; props?: DrawingProps }) {
  const { theme } = useTheme();
  // A plain lookup would also find inherited names such as `constructor`, and taking the pair
  // apart would then fail.
  if (!Object.hasOwn(icons, iconType)) return null;
  const [Icon, color] = icons[iconType]!;
  return <Icon testID={iconType} {...props} style={[theme.icons[color], props?.style]} />;
}
