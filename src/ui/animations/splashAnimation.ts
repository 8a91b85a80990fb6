/*
 * Describes a four-second animation, 100 frames at 25 a second, of a dot that swells and settles
 * while rings appear around it, until all fade together.
 */
import { animation, white } from './vector';

/**
 * Halfway across the width of 360, and 20 above the middle of the height of 640.
 */
const centre = [180, 300, 0];
/**
 * The rings end with the same two frames, 91 and 98; change them together or the dot and rings
 * part ways.
 */
const gone = [
  [91, 100],
  [98, 0],
] as const;

/** A signal that spreads: a point, and rings that are drawn around it one after another. */
export const splashAnimation = animation([360, 640], 25, 100, [
  {
    size: [28, 28],
    fill: white,
    position: centre,
    scale: {
      frames: [
        [0, [60, 60, 100]],
        [10, [115, 115, 100]],
        [18, [100, 100, 100]],
      ],
    },
    opacity: { frames: gone },
  },
  ...[0, 1, 2].map((ring) => {
    // Starts at frames 10, 22 and 34. Drawing takes 34 frames, so the last ring is complete at 68,
    // well before the fade at 91.
    const start = 10 + 12 * ring;
    return {
      size: [84 + 64 * ring, 84 + 64 * ring],
      stroke: white,
      strokeWidth: 10 - 2 * ring,
      position: centre,
      turn: {
        frames: [
          [start, -160],
          [start + 34, -90],
        ],
      },
      drawn: {
        frames: [
          [start, 0],
          [start + 34, 100],
        ],
      },
      opacity: {
        frames: [
          [start, 0],
          [start + 4, 100 - 25 * ring],
          [91, 100 - 25 * ring],
          [98, 0],
        ],
      },
    } as const;
  }),
]);
