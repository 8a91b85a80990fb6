import { RoundedCheckRedesign, RoundedDarkRedError, RoundedInfo } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/theme/theme';

import { Heading } from '../page/pageTexts';

const looks = {
  success: [RoundedCheckRedesign, 'green'],
  wait: [RoundedInfo, 'blue_light'],
  error: [RoundedDarkRedError, 'red_redesign'],
} as const;

/** The sign and the title with which a result begins. */
export function Verdict({ kind, title }: { kind: keyof typeof looks; title: string }) {
  const { colors } = useTheme().theme;
  const [Sign, color] = looks[kind];
  return (
    <>
      <Sign width={46} style={{ color: colors[color] }} />
      <Heading>{title}</Heading>
    </>
  );
}
