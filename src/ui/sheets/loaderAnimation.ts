/**
 * Describes a Lottie animation as plain data: a trimmed, stroked ellipse on a shape layer, centred
 * on a 120 by 120 canvas. Values that stay the same go through the helper, which wraps them with
 * a: 0, while the rotation alone is written out with a: 1 and two keyframes. At 24 frames a
 * second, 48 frames make the turn, and the straight easing from 0 to 360 degrees lets a repeat
 * join without a jerk.
 */
const fixed = (k: unknown) => ({ a: 0, k });

/** A green arc that turns once in two seconds. */
export const loaderAnimation = {
  v: '5.7.6',
  fr: 24,
  ip: 0,
  op: 48,
  w: 120,
  h: 120,
  nm: 'loader',
  ddd: 0,
  assets: [],
  layers: [
    {
      ddd: 0,
      ind: 1,
      ty: 4,
      nm: 'arc',
      sr: 1,
      ip: 0,
      op: 48,
      st: 0,
      bm: 0,
      ks: {
        o: fixed(100),
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
            { t: 48, s: [360] },
          ],
        },
        p: fixed([60, 60, 0]),
        a: fixed([0, 0, 0]),
        s: fixed([100, 100, 100]),
      },
      shapes: [
        {
          ty: 'gr',
          nm: 'g',
          it: [
            { ty: 'el', d: 1, p: fixed([0, 0]), s: fixed([64, 64]), nm: 'e' },
            { ty: 'tm', s: fixed(0), e: fixed(70), o: fixed(0), m: 1, nm: 't' },
            {
              ty: 'st',
              c: fixed([0, 171 / 255, 15 / 255, 1]),
              o: fixed(100),
              w: fixed(7),
              lc: 2,
              lj: 2,
              nm: 's',
            },
            {
              ty: 'tr',
              p: fixed([0, 0]),
              a: fixed([0, 0]),
              s: fixed([100, 100]),
              r: fixed(0),
              o: fixed(100),
            },
          ],
        },
      ],
    },
  ],
};
