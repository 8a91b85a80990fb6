/** The few shapes from which the app's animations are made, in the format of the vector-animation player. */

type Value = number | readonly number[];
/** A value that stays, or [frame, value] pairs between which it glides. */
export type Track = Value | { frames: readonly (readonly [frame: number, value: Value])[] };

/**
 * A keyframe holds its value as a list, even a single number: 30 becomes [30]. Arrays are copied.
 */
const list = (value: Value) => (typeof value === 'number' ? [value] : [...value]);
/**
 * Easing handles shared by all keyframes; the steep start and flat end make each stretch slow down
 * as it arrives.
 */
const glide = { i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } };

/**
 * The `typeof` test must come first, since `in` throws on a number. A plain 40 becomes `{ a: 0, k:
 * 40 }`, while frames starting with [0, 20] give `a: 1` and a first keyframe with `t: 0, s: [20]`.
 * Frames are passed on in the order given, so they must be written in ascending order.
 */
const track = (value: Track) =>
  typeof value === 'object' && 'frames' in value
    ? { a: 1, k: value.frames.map(([t, at]) => ({ t, s: list(at), ...glide })) }
    : { a: 0, k: value };

type Shape = {
  /** An ellipse, or a rectangle when it has `corners`. */
  size: Track;
  /**
   * Only undefined means an ellipse; 0 gives a rectangle with sharp corners.
   */
  corners?: number;
  fill?: readonly number[];
  stroke?: readonly number[];
  /**
   * Falls back to 4, and counts only when `stroke` is set.
   */
  strokeWidth?: number;
  /** How much of the line is drawn, in percent, and where it begins, in degrees. */
  drawn?: Track;
  /**
   * Turns the whole shape about its centre, which is what moves the beginning of a partly drawn
   * line.
   */
  turn?: Track;
  /**
   * The place of the shape's centre, because the shape is laid around the origin and the anchor is
   * zero.
   */
  position: Track;
  /**
   * In percent for each axis, full size if left out.
   */
  scale?: Track;
  /**
   * In percent, from 0 to 100, and 100 if left out.
   */
  opacity?: Track;
};

/**
 * Colours are red, green, blue and alpha from 0 to 1, so a channel counted to 255 has to be
 * divided, as in `green`.
 */
export const white = [1, 1, 1, 1];
export const green = [0, 171 / 255, 15 / 255, 1];

/**
 * Each shape gets a layer that lasts from frame 0 to the end, so coming and going is done by
 * opacity. In the group the outline comes first, then the trim that cuts it, then the paint; the
 * trim works on outlines listed before it.
 */
const layer = (shape: Shape, index: number, lastFrame: number) => ({
  ddd: 0,
  ind: index + 1,
  ty: 4,
  nm: `shape${index}`,
  sr: 1,
  ip: 0,
  op: lastFrame,
  st: 0,
  bm: 0,
  ks: {
    o: track(shape.opacity ?? 100),
    r: track(shape.turn ?? 0),
    p: track(shape.position),
    a: { a: 0, k: [0, 0, 0] },
    s: track(shape.scale ?? [100, 100, 100]),
  },
  shapes: [
    {
      ty: 'gr',
      nm: 'group',
      it: [
        shape.corners === undefined
          ? { ty: 'el', d: 1, nm: 'ellipse', p: { a: 0, k: [0, 0] }, s: track(shape.size) }
          : {
              ty: 'rc',
              d: 1,
              nm: 'rectangle',
              p: { a: 0, k: [0, 0] },
              s: track(shape.size),
              r: { a: 0, k: shape.corners },
            },
        ...(shape.drawn === undefined
          ? []
          : [
              {
                ty: 'tm',
                nm: 'drawn',
                s: { a: 0, k: 0 },
                e: track(shape.drawn),
                o: { a: 0, k: 0 },
                m: 1,
              },
            ]),
        ...(shape.fill
          ? [{ ty: 'fl', nm: 'fill', c: { a: 0, k: shape.fill }, o: { a: 0, k: 100 }, r: 1 }]
          : []),
        ...(shape.stroke
          ? [
              {
                ty: 'st',
                nm: 'stroke',
                c: { a: 0, k: shape.stroke },
                o: { a: 0, k: 100 },
                w: { a: 0, k: shape.strokeWidth ?? 4 },
                lc: 2,
                lj: 2,
              },
            ]
          : []),
        {
          ty: 'tr',
          p: { a: 0, k: [0, 0] },
          a: { a: 0, k: [0, 0] },
          s: { a: 0, k: [100, 100] },
          r: { a: 0, k: 0 },
          o: { a: 0, k: 100 },
        },
      ],
    },
  ],
});

/**
 * Earlier shapes lie above later ones, as the format draws the first layer on top. The length in
 * seconds is `lastFrame / framesPerSecond`: 48 frames at 24 last two seconds.
 */
export const animation = (
  [width, height]: readonly [number, number],
  framesPerSecond: number,
  lastFrame: number,
  shapes: readonly Shape[],
) => ({
  v: '5.7.6',
  fr: framesPerSecond,
  ip: 0,
  op: lastFrame,
  w: width,
  h: height,
  nm: 'animation',
  ddd: 0,
  assets: [],
  layers: shapes.map((shape, index) => layer(shape, index, lastFrame)),
});
