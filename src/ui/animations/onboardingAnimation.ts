import { animation, type Track, white } from './vector';

const x = 180;
const y = 230;
const centre = [x, y, 0];
/** What a shape shows from one scene to the next: it comes, stays and goes. */
const seen = (comes: number, goes: number, opacity = 100): Track => ({
  frames: [
    [comes, 0],
    [comes + 14, opacity],
    [goes, opacity],
    [goes + 14, 0],
  ],
});
const size = (...frames: [frame: number, percent: number][]): Track => ({
  frames: frames.map(([frame, percent]) => [frame, [percent, percent, 100]]),
});

const signal = [0, 1, 2, 3].map((ring) => ({
  size: ring === 0 ? [30, 30] : [24 + 70 * ring, 24 + 70 * ring],
  ...(ring === 0 ? { fill: white } : { stroke: white, strokeWidth: 10 - 2 * ring }),
  position: centre,
  opacity: seen(2 * ring, 26, 100 - 22 * ring),
  scale: size([2 * ring, 60], [24, 100], [26, 100], [46, 30]),
}));

const phone = [
  {
    size: [128, 236],
    corners: 22,
    stroke: white,
    strokeWidth: 7,
    position: centre,
    opacity: seen(36, 100),
    scale: size([36, 60], [60, 100], [64, 100], [82, 58], [86, 58], [116, 130]),
  },
  ...[0, 1, 2].map((row) => ({
    size: [80, 34],
    corners: 9,
    fill: white,
    position: [x, y - 50 + 50 * row, 0],
    opacity: seen(42 + 4 * row, 62, 90 - 25 * row),
  })),
];

/** Things around the phone, each at its hour of a clock face. */
const devices = [0, 2, 4, 6, 8, 10].map((hour) => {
  const angle = (hour / 6) * Math.PI;
  const place = [x + 122 * Math.sin(angle), y - 122 * Math.cos(angle), 0];
  return {
    size: [34, 34],
    ...(hour % 4 === 0 ? { fill: white } : { stroke: white, strokeWidth: 6 }),
    position: {
      frames: [
        [64, centre],
        [82, place],
      ],
    } as Track,
    opacity: seen(66, 96, 85),
  };
});

/**
 * A signal (to frame 24) turns into the phone (25 to 63), which gathers the things of the house
 * around it (64 to 83) and opens (84 to 127).
 */
export const onboardingAnimation = animation([360, 640], 29.97, 127, [
  ...signal,
  ...phone,
  ...devices,
]);
