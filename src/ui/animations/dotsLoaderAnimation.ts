/*
 * Describes a short animation by deriving each dot from its place in the row: a later dot sits
 * further right and starts later.
 */
import { animation, green } from './vector';

/** Three green dots that rise and fade in turn. */
export const dotsLoaderAnimation = animation(
  [30, 11],
  24,
  32,
  [0, 1, 2].map((place) => {
    // Centres at 5, 15 and 25 keep the dots, 6 wide, inside the width of 30.
    const x = 5 + 10 * place;
    // Starts at frames 0, 4 and 8; the last dot is back at rest at frame 24, eight before the end.
    const start = 4 * place;
    return {
      size: [6, 6],
      fill: green,
      opacity: {
        frames: [
          [start, 30],
          [start + 8, 100],
          [start + 16, 30],
        ],
      },
      position: {
        frames: [
          [start, [x, 7, 0]],
          [start + 8, [x, 4, 0]],
          [start + 16, [x, 7, 0]],
        ],
      },
    };
  }),
);
