import { useTheme } from '../theme/theme';
import type { Theme } from '../theme/themes';
import type { IconName } from './Icon';
import { paths } from './paths';
import { Ellipse, Path, Svg } from './svg';

type Colour = keyof Theme['colors'];
type Piece = [icon: IconName, x: number, y: number, size: number, colour?: Colour];

const blue = 'blue_dark';
const red = 'light_red';
const grey = 'gray_text';

/** Small drawings put together from icons. */
export const scenes = {
  ImproveWifiStep1: [
    ['router-wireless', 72, 44, 76],
    ['wifi', 18, 36, 44, grey],
    ['wifi', 148, 16, 60, blue],
  ],
  ImproveWifiStep2: [
    ['router-wireless', 36, 36, 84],
    ['cellphone-wireless', 118, 44, 70, blue],
  ],
  ImproveWifiStep3: [
    ['router-wireless', 14, 44, 64],
    ['dots-horizontal', 86, 56, 48, grey],
    ['cellphone-wireless', 142, 44, 62, blue],
  ],
  ImproveWifiStep4: [
    ['router-wireless', 20, 52, 60],
    ['access-point', 84, 24, 52],
    ['access-point', 144, 56, 52],
  ],
  ImproveWifiStep5: [
    ['router-wireless', 16, 48, 58],
    ['wall', 80, 44, 60, 'orange_dark'],
    ['fishbowl', 148, 48, 54, blue],
  ],
  ImproveWifiStep6: [
    ['cellphone', 54, 34, 84, blue],
    ['shield', 116, 44, 62, red],
  ],
  ImproveWifiStep7: [
    ['router-wireless', 26, 34, 72],
    ['laptop', 96, 50, 62, blue],
    ['smartphone', 158, 56, 40, blue],
  ],
  ImproveWifiStep8: [
    ['router-wireless', 34, 36, 84],
    ['hand-off', 120, 46, 66, red],
  ],
  ImproveWifiStep9: [
    ['smartphone', 50, 34, 82, blue],
    ['restart', 118, 46, 62],
  ],
  ImproveWifiStep10: [
    ['download', 40, 40, 70, blue],
    ['television-play', 108, 38, 76],
  ],
  ImproveWifiStepMesh: [
    ['access-point', 20, 62, 54],
    ['access-point', 84, 22, 54],
    ['access-point', 148, 62, 54],
  ],
  ImproveWifiStepRepeater: [
    ['router-wireless', 22, 48, 64],
    ['wifi-arrow-up', 90, 30, 46, grey],
    ['access-point', 140, 48, 60, blue],
  ],
} satisfies Record<string, Piece[]>;

export function Scene({ name }: { name: keyof typeof scenes }) {
  const { colors } = useTheme().theme;
  const pieces: Piece[] = scenes[name];
  return (
    <Svg width={220} height={148} viewBox="0 0 220 148" aria-hidden>
      <Ellipse cx={110} cy={84} rx={104} ry={58} fill={colors.green4} />
      {pieces.map(([icon, x, y, size, colour = 'green']) => (
        <Path
          key={`${icon} ${x}`}
          d={paths[icon]}
          fill={colors[colour]}
          transform={`translate(${x} ${y}) scale(${size / 24})`}
        />
      ))}
    </Svg>
  );
}
