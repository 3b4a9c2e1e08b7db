/** Hair and beards. */
import { bit, curve, light, oval, shade, slab, spark, stroke, THIN, toon } from './pen';

const fringe = curve(
  '62 -28^, 56 -58, 8 -82, -46 -70, -78 -20, -70 24, -52 34^, -44 0, -36 -18^, -8 -42, 14 -32^, 38 -46',
);

/** Hair gives what lies on the skull (`front`) and what swings behind the head (`back`, hanging from `at`). */
export interface Hair {
  front?: string;
  back?: string;
  at?: number[];
}

export const hair = {
  none: () => ({}),
  short: (c: string) => ({ front: toon(fringe, c, { cut: [-5, -6] }) + spark(-30, -54, 26, -32, light(c, 0.6)) }),
  tousled: (c: string) => ({
    front:
      toon(
        curve(
          '64 -20^, 66 -50, 78 -70^, 44 -74, 36 -94^, 8 -82, -16 -98^, -34 -76, -66 -78^, -68 -46, -92 -34^, -74 -8, -82 18^, -56 26^, -46 -2, -34 -20^, -8 -42, 12 -30^, 36 -46',
        ),
        c,
      ) + spark(-34, -54, 24, -32, light(c, 0.6)),
  }),
  bob: (c: string) => ({
    front:
      toon(
        curve('66 -14^, 58 -58, 8 -82, -48 -70, -82 -20, -88 40, -64 62, -30 58^, -36 24, -36 -16^, 2 -38, 38 -42'),
        c,
        { cut: [-5, -6] },
      ) + spark(-36, -50, 28, -38, light(c, 0.6)),
  }),
  waves: (c: string) => ({
    front:
      toon(
        curve(
          '66 -14^, 60 -56, 10 -84, -48 -72, -84 -24, -80 12, -88 40^, -60 44, -42 62^, -44 30, -36 -14^, -8 -42, 14 -32^, 38 -44',
        ),
        c,
        { on: stroke('M-60 -6Q-54 14 -62 30', THIN, shade(c, 0.4)) },
      ) + spark(-38, -52, 28, -38, light(c, 0.6)),
    at: [-54, 8],
    back: toon(curve('22 -8, -24 -10, -38 30, -26 58, -50 100^, -10 96, 22 108^, 30 70, 18 36'), c, {
      on: stroke('M-10 20Q-4 50 -16 72M8 30Q14 60 6 86', THIN, shade(c, 0.4)),
    }),
  }),
  braids: (c: string, tie = '#ffc431') => ({
    front: toon(fringe, c, { cut: [-5, -6] }) + spark(-30, -54, 26, -32, light(c, 0.6)),
    at: [-58, 18],
    back:
      [0, 1, 2]
        .map((i) => toon(oval(-6 - i * 5, 12 + i * 24, 18 - i * 2, 16), c, { line: 7, cut: [-4, -5] }))
        .join('') +
      bit(slab(-28, 74, 22, 10, 4), tie) +
      toon(curve('-18 84, -4 84, -6 106^, -28 102^'), c, { line: 6, cut: [-3, -3] }),
  }),
  slick: (c: string) => ({
    front:
      toon(
        curve('60 -30^, 48 -62, 4 -80, -48 -68, -76 -20, -70 26, -52 32^, -46 0, -34 -20, 4 -34, 26 -14^, 38 -36'),
        c,
        { cut: [-5, -6] },
      ) + spark(-20, -62, 34, -22, light(c, 0.5)),
  }),
};

/** Beards and moustaches, which lie on the face. */
export const beards = {
  moustache: (c: string) =>
    toon(curve('30 26, 50 24, 78 40^, 56 48, 32 38, 6 50, -20 40^, 8 24'), c, { line: 6, cut: [-3, -5] }),
  full: (c: string) =>
    toon(
      curve(
        '-54 26^, -20 40, 10 36, 28 42, 48 36, 68 24^, 72 54, 56 66^, 50 88, 32 80^, 16 104, 0 82^, -22 92, -30 70^, -54 62',
      ),
      c,
    ) + stroke('M18 56Q28 62 40 54', 5),
};
