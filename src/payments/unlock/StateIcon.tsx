import { type Drawing, ErrorBlock, InformationBlock, RoundCheck } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/theme/theme';

const states = {
  error: [ErrorBlock, 'errorIcon'],
  progress: [InformationBlock, 'warningIcon'],
  success: [RoundCheck, 'checkIcon'],
} as const satisfies Record<string, readonly [Drawing, string]>;

type Props = { state: keyof typeof states; width?: number; height?: number };

/** How a request to unlock services stands; it takes its size from the screen around it. */
export function StateIcon({ state, ...size }: Props) {
  const { icons } = useTheme().theme;
  const [Icon, color] = states[state];
  return <Icon {...size} style={icons[color]} />;
}
