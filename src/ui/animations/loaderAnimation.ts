import { animation, green } from './vector';

/** A green arc that turns, and grows and shrinks on its way. */
export const loaderAnimation = animation([120, 120], 24, 48, [
  {
    size: [64, 64],
    stroke: green,
    strokeWidth: 7,
    position: [60, 60, 0],
    drawn: {
      frames: [
        [0, 20],
        [24, 70],
        [48, 20],
      ],
    },
    turn: {
      frames: [
        [0, 0],
        [24, 300],
        [48, 720],
      ],
    },
  },
]);
