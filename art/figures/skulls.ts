/** Bare heads, looking to the right, with the centre of the skull at 0,0. */
import type { Sight } from './faces';
import { bit, clip, curve, flat, ink, light, oval, shade, slab, spark, stroke, THIN, toon } from './pen';

const dome = curve('0 -66, 44 -52, 66 -10, 63 24, 42 52, 4 61, -36 51, -62 18, -63 -24, -38 -56');
const ear = (skin: string) =>
  toon(oval(-40, 16, 11, 14), skin, { cut: [-3, -3], line: 6 }) +
  stroke('M-42 12Q-36 16 -41 22', 3.5, shade(skin, 0.5));

export interface Skull {
  art: string;
  /** Where its eyes stand, if not as usual. */
  sight?: Sight;
}

export const skulls = {
  human: (skin: string) => ({ art: toon(dome, skin) + ear(skin) }),
  elf: (skin: string) => ({
    art:
      toon(dome, skin) +
      toon(curve('-30 4, -66 -10, -100 -22^, -78 14, -36 28'), skin, { cut: [-2, -5], line: 7 }) +
      stroke('M-44 12L-76 -6', 4, shade(skin, 0.5)),
  }),
  bucket: (tin: string) => {
    const pail = 'M-52 -74Q2 -86 56 -74L74 44Q4 64 -68 44Z';
    return {
      art:
        toon(pail, tin, { on: `${flat('M-60 -56Q2 -42 62 -56V-46Q2 -32 -62 -46Z', shade(tin, 0.3))}` }) +
        bit(oval(2, -74, 54, 10), light(tin, 0.5), 6) +
        bit(slab(-24, -14, 96, 36, 16), '#4a2440', 6) +
        stroke('M-64 32Q4 52 70 32', THIN) +
        spark(-38, -28, 30, -82) +
        [10, 30, 50].map((x) => flat(oval(x, 36, 3.6), ink)).join(''),
      sight: [
        [4, 4, 1],
        [46, 4, 0.84],
      ],
    };
  },
  frog: (skin: string) => ({
    art:
      toon(oval(-4, -40, 26), skin, { cut: [-4, -5] }) +
      toon(oval(52, -40, 23), skin, { cut: [-4, -5] }) +
      toon(curve('18 -40, 66 -26, 82 10, 64 44, 14 56, -42 46, -68 12, -50 -24'), skin, {
        on: flat(oval(26, 52, 62, 26), light(skin, 0.55)),
      }) +
      flat(oval(-4, -40, 20), skin) +
      flat(oval(52, -40, 17), skin) +
      stroke('M-34 18Q22 50 78 10', 6) +
      flat(oval(34, -8, 3, 4), ink) +
      flat(oval(48, -9, 2.6, 4), ink),
    sight: [
      [-2, -40, 1.08],
      [53, -40, 0.94],
    ],
  }),
  rooster: (plume: string) => ({
    art:
      toon(
        curve(
          '4 -66, 46 -50, 62 -14, 60 22, 48 54, 52 78^, 28 64, 10 82^, -10 64, -30 80^, -42 56, -64 60^, -60 18, -62 -24, -36 -56',
        ),
        plume,
      ) +
      toon(curve('40 50, 56 46, 62 68, 50 86, 38 72'), '#f2524b', { line: 6, cut: [-3, -4] }) +
      toon(curve('30 14, 58 10, 96 30^, 64 42, 30 42'), '#ffb52e', { line: 7, cut: [-2, -8] }) +
      stroke('M34 30Q62 34 92 30', THIN),
    sight: [
      [2, -8, 1],
      [44, -10, 0.8],
    ],
  }),
  penguin: (skin: string) => ({
    art:
      toon(dome, skin) +
      flat(curve('26 -20, 52 -34, 64 -8, 58 30, 36 50, 2 50, -24 30, -26 -8, -6 -32'), '#ffffff') +
      toon(curve('14 28, 40 22, 74 38^, 40 48, 16 44'), '#ffa02e', { line: 6, cut: [-2, -6] }),
    sight: [
      [2, 2, 1],
      [44, 2, 0.84],
    ],
  }),
  yeti: (fur: string, face = '#8fc7ee') => ({
    art:
      toon(
        curve(
          '-8 -72, 2 -98^, 16 -76, 38 -90^, 40 -66, 64 -42, 74 -8, 94 8^, 76 20, 84 46^, 62 44, 56 70^, 38 60, 24 88^, 8 66, -10 86^, -22 62, -46 72^, -50 46, -82 50^, -70 24, -94 10^, -72 -8, -64 -44, -38 -68',
        ),
        fur,
      ) +
      bit(curve('26 -30, 54 -36, 68 -10, 62 28, 34 48, 0 44, -22 22, -22 -16, 0 -36'), face) +
      stroke('M-48 -30l-8 10M-54 2l-10 6', THIN, shade(fur, 0.35)),
  }),
  sheet: (cloth: string) => ({
    art:
      toon(curve('2 -70, 46 -56, 68 -14, 70 30, 78 70, 40 62, 6 74, -34 64, -74 72, -68 26, -66 -22, -40 -58'), cloth) +
      stroke('M-40 30Q-46 46 -42 58M56 40Q62 50 60 58', THIN, shade(cloth, 0.4)),
  }),
  diver: (brass: string, skin = '#f6c79b') => {
    const pane = oval(24, 4, 46, 45);
    return {
      art:
        toon(oval(0, -4, 78, 76), brass) +
        bit(slab(-30, -90, 44, 18, 6), shade(brass, 0.2), 6) +
        toon(oval(24, 4, 57, 56), light(brass, 0.25), { line: 6, cut: [-4, -5] }) +
        clip(
          pane,
          flat(pane, '#9fe0f5') +
            flat(oval(22, 16, 44, 42), skin) +
            flat(curve('-30 -8, -14 -34, 24 -44, 66 -34, 74 -8, 52 -20, 34 -12, 12 -22'), '#e0602f'),
        ) +
        stroke(pane, 6) +
        [
          [-26, -16],
          [-30, 20],
          [74, -18],
        ]
          .map(([x, y]) => bit(oval(x, y, 5), light(brass, 0.6), 3))
          .join('') +
        spark(-46, -40, 24, -48),
      sight: [
        [8, 10, 0.9],
        [44, 10, 0.78],
      ],
    };
  },
  stump: (bark: string) => ({
    art:
      toon(
        'M-58 -62Q0 -50 60 -62Q56 -10 70 46Q74 62 52 56Q36 70 18 58Q0 72 -18 58Q-40 70 -54 56Q-74 60 -68 42Q-54 -10 -58 -62Z',
        bark,
        { on: `${stroke('M-40 -30Q-36 10 -46 44M-20 -44V-20M58 -36Q54 -10 62 20', 5, shade(bark, 0.4))}` },
      ) +
      bit(oval(1, -62, 60, 17), '#f3cf95', 7) +
      stroke(oval(1, -62, 38, 10) + oval(1, -62, 17, 4.5), 3.5, '#b67a45') +
      toon(curve('26 16, 48 14, 58 24, 50 36, 28 34'), light(bark, 0.2), { line: 6, cut: [-3, -4] }),
  }),
  bone: (tint: string) => ({
    art:
      toon('M0 -68Q64 -66 68 -8Q70 22 54 30L52 56Q26 66 2 58L0 40Q-66 42 -66 -12Q-62 -68 0 -68Z', tint) +
      bit(oval(2, 2, 19, 22), '#4a2440') +
      bit(oval(48, 2, 15, 20), '#4a2440') +
      flat('M24 22l8 0l-2 12l-6 0Z', ink) +
      stroke('M2 46H52M14 40V54M27 41V57M40 40V55', THIN) +
      spark(-34, -40, 24, -45),
  }),
  ogre: (skin: string) => ({
    art:
      toon(curve('-40 -4, -70 -18, -82 4, -62 24, -40 22'), skin, { cut: [-3, -5] }) +
      toon(curve('4 -54, 44 -42, 58 -8, 82 22, 74 56, 30 66, -20 62, -58 42, -60 2, -40 -40'), skin, {
        cut: [-9, -9],
      }) +
      toon(curve('22 2, 46 -2, 64 14, 54 30, 28 28'), light(skin, 0.25), { line: 6, cut: [-3, -4] }) +
      toon(curve('-24 -30, -2 -42, 24 -32, 48 -44, 60 -32, 44 -26, 24 -18, 0 -26'), shade(skin, 0.55), {
        line: 6,
        cut: [-2, -4],
      }) +
      stroke('M-12 42Q26 34 70 40', 6) +
      bit('M2 40L10 18L18 38Z', '#fff5de', 5) +
      bit('M54 39L62 20L68 40Z', '#fff5de', 5),
    sight: [
      [0, -8, 0.9],
      [44, -10, 0.76],
    ],
  }),
  dragon: (skin: string, belly: string) => ({
    art:
      toon(curve('-46 -36, -70 -66, -64 -112^, -40 -84, -8 -60'), '#fff0cf', {
        on: stroke('M-70 -66L-40 -70M-70 -86L-48 -88', 5, '#d9b67c'),
      }) +
      toon(curve('14 -56, 16 -84, 40 -116^, 46 -80, 50 -44'), '#fff0cf', {
        on: stroke('M14 -76L50 -74M20 -92L46 -90', 5, '#d9b67c'),
      }) +
      toon(curve('4 -66, 44 -52, 58 -20, 104 2, 118 30, 96 52, 40 60, -20 58, -58 34, -64 -12, -40 -54'), skin, {
        cut: [-9, -9],
        on: flat(curve('10 34, 60 40, 122 28, 112 70, 20 70'), belly),
      }) +
      stroke('M14 34Q60 46 112 30', 6) +
      bit('M44 40L52 58L60 40Z', '#ffffff', 4) +
      bit('M84 37L92 54L99 34Z', '#ffffff', 4) +
      flat(oval(88, 6, 5, 4), ink) +
      flat(oval(106, 10, 4, 3.5), ink) +
      toon(curve('-50 -30, -90 -34^, -68 -8, -92 10^, -60 18'), '#ffb52e', { line: 7, cut: [-3, -4] }),
    sight: [
      [4, -14, 1],
      [46, -16, 0.84],
    ],
  }),
  goblin: (skin: string) => ({
    art:
      toon(curve('-40 -4, -84 -30, -126 -26^, -96 16, -42 28'), skin, { cut: [-2, -8] }) +
      stroke('M-54 8L-96 -12', 4, shade(skin, 0.5)) +
      toon(curve('8 -54, 52 -44, 72 -4, 66 32, 34 56, -6 56, -48 42, -64 6, -46 -38'), skin) +
      toon(curve('24 14, 48 10, 94 24^, 60 33, 28 32'), light(skin, 0.2), { line: 6, cut: [-2, -5] }),
    sight: [
      [0, -4, 1],
      [42, -6, 0.84],
    ],
  }),
};
