/** Hats, and what else is worn on the head. */
import { bit, curve, flat, ink, light, move, oval, rod, shade, slab, spark, stroke, THIN, toon } from './pen';

const brim = (c: string, rx = 92, ry = 17, y = -38) => toon(oval(2, y, rx, ry), c, { cut: [-2, -6] });

/** Hats sit on the skull, and follow its movements with a short delay. */
export const hats = {
  toque: (c: string, band: string) =>
    toon(curve('-50 -48, -84 -84, -70 -130, -26 -134, 4 -152, 38 -132, 78 -124, 86 -80, 54 -48'), c, {
      on: stroke('M-22 -70Q-28 -92 -20 -108M24 -70Q32 -92 26 -110', THIN, shade(c, 0.35)),
    }) + toon('M-56 -62Q0 -46 58 -62L60 -34Q2 -18 -60 -34Z', band, { line: 7, cut: [-3, -4] }),
  colander: (c: string) =>
    toon('M-68 -30Q-66 -94 2 -96Q68 -94 72 -30Q2 -16 -68 -30Z', c) +
    [
      [-36, -58],
      [-12, -72],
      [-10, -48],
      [14, -56],
      [18, -78],
      [38, -62],
      [46, -42],
      [-42, -38],
    ]
      .map(([x, y]) => flat(oval(x, y, 4.6), ink))
      .join('') +
    toon(slab(-78, -42, 160, 16, 8), light(c, 0.3), { line: 7, cut: [0, -5] }) +
    toon(slab(80, -46, 26, 14, 7), c, { line: 6, cut: [0, -4] }) +
    spark(-44, -70, 22, -56),
  pot: (c: string) =>
    toon('M-62 -108Q0 -122 64 -108L68 -34Q2 -14 -68 -34Z', c) +
    bit(oval(1, -108, 63, 13), '#f6a13c', 7) +
    toon(curve('-66 -84, -92 -88, -94 -62, -68 -60'), '#5d4a5c', { line: 6, cut: [-2, -3] }) +
    toon(curve('68 -84, 94 -88, 96 -62, 70 -60'), '#5d4a5c', { line: 6, cut: [-2, -3] }) +
    spark(-44, -72, 30, -84),
  wizard: (c: string, band: string, mark = '#ffc431') =>
    toon(curve('-52 -48, -44 -96, -34 -136, -64 -174^, -8 -166, 20 -128, 44 -84, 60 -48'), c, {
      on: flat(oval(0, -96, 8), mark) + flat(oval(24, -74, 5), mark) + flat(oval(-22, -124, 5), mark),
    }) +
    toon(slab(-54, -68, 114, 22, 8), band, { line: 7, cut: [-2, -4] }) +
    brim(c, 98, 16, -42),
  witch: (c: string, band: string) =>
    toon(curve('-56 -52, -50 -100, -18 -140, -22 -172, 38 -196^, 56 -186, 32 -160, 40 -120, 62 -52'), c, {
      on: stroke('M-20 -126Q6 -118 30 -130M-34 -100Q0 -90 16 -98', 5, shade(c, 0.5)),
    }) +
    toon(slab(-58, -74, 122, 24, 8), band, { line: 7, cut: [-2, -4] }) +
    bit(slab(6, -78, 30, 32, 5), '#ffc431', 6) +
    bit(slab(14, -70, 14, 16, 2), c, 3) +
    brim(c, 112, 18, -46),
  jester: (c: string, d: string) =>
    toon(curve('-6 -44, -54 -56, -112 -106, -142 -66, -138 -30^, -110 -58, -72 -26'), c) +
    toon(curve('2 -44, 50 -60, 104 -112, 140 -70, 136 -34^, 106 -62, 66 -28'), d) +
    toon(curve('-66 -30, -42 -92, 4 -142^, 46 -90, 68 -30, 0 -22'), light(c, 0.15), {
      on: flat('M2 -150H90V0H2Z', shade(d, 0.05)),
    }) +
    [
      [-138, -26],
      [136, -30],
      [4, -146],
    ]
      .map(([x, y]) => `${toon(oval(x, y, 14), '#ffc431', { line: 6, cut: [-4, -4] })}`)
      .join('') +
    toon('M-70 -44Q0 -30 72 -44L70 -22Q0 -8 -68 -22Z', '#fff5de', { line: 7, cut: [-2, -4] }),
  nightcap: (c: string, d: string) =>
    toon(
      curve(
        '-60 -40, -64 -84, -28 -126, -84 -130, -118 -92, -118 -50^, -134 -96, -104 -148, -34 -158, 34 -116, 64 -40',
      ),
      c,
      {
        on: [0, 1, 2, 3]
          .map((i) => stroke(`M-80 ${-60 - i * 30}Q0 ${-40 - i * 30} 90 ${-64 - i * 30}`, 10, d))
          .join(''),
      },
    ) +
    toon(oval(-122, -46, 18), '#ffffff', { cut: [-4, -5] }) +
    toon('M-70 -50Q0 -34 72 -50Q78 -34 72 -22Q0 -6 -70 -22Q-78 -36 -70 -50Z', '#ffffff', { line: 7, cut: [-2, -5] }),
  tricorn: (c: string, trim: string) =>
    toon(curve('-46 -50, -40 -92, 2 -106, 46 -92, 54 -50'), c) +
    toon(curve('-98 -82^, -54 -66, 2 -86, 60 -66, 104 -84^, 92 -40, 50 -28, 2 -40, -46 -28, -88 -40'), c, {
      on: stroke('M-98 -82Q-54 -50 2 -74Q60 -50 104 -84', 10, trim),
    }) +
    flat(oval(2, -56, 11, 10), '#ffffff') +
    flat(slab(-5, -50, 14, 11, 3), '#ffffff') +
    flat(oval(-2, -56, 3) + oval(7, -56, 3), ink) +
    toon(curve('-60 -62, -96 -116, -66 -140, -40 -96, -48 -64'), '#f2524b', { line: 6, cut: [-4, -5] }),
  earmuffs: (c: string) =>
    rod('M-62 -2Q-70 -80 0 -82Q70 -80 66 -8', 6, light(c, 0.4), 5) +
    toon(oval(-56, 10, 24, 27), c, { cut: [-5, -6] }) +
    spark(-64, -2, 12, -40),
  leaves: (c: string) =>
    toon(curve('0 -86, -30 -124, -76 -128^, -64 -92, -28 -72'), light(c, 0.2)) +
    stroke('M-60 -114L-18 -80', THIN) +
    toon(
      curve(
        '68 -20^, 60 -62, 6 -92, -50 -74, -88 -20, -96 36^, -70 22, -56 44^, -46 6, -34 -18^, -20 -26, -4 -14^, 14 -34, 30 -18^, 46 -34',
      ),
      c,
      { on: stroke('M-66 -40Q-20 -76 40 -60M-76 0Q-60 -30 -40 -44', THIN, shade(c, 0.4)) },
    ),
  veil: (c: string, net = '#fff2c4') =>
    `<g opacity=".26">${flat('M-84 -44Q0 -24 88 -44Q92 20 78 62Q4 84 -74 62Q-90 20 -84 -44Z', net)}</g>${stroke('M-84 -44Q-90 20 -74 62Q4 84 78 62Q92 20 88 -44', 6)}${stroke('M-50 -30Q-54 20 -42 68M-14 -26Q-16 24 -8 74M74 -36Q80 10 64 66M-84 -8Q-66 0 -48 2M-82 30Q-60 38 -44 40', 2.5, '#c59a4b')}${toon(curve('-56 -48, -48 -96, 2 -108, 54 -96, 60 -48'), c)}${toon('M-58 -68Q2 -54 62 -68V-50Q2 -36 -58 -50Z', '#f2524b', { line: 6, cut: [-2, -4] })}${brim(c, 106, 19, -42)}`,
  mushroom: (c: string, snail?: string) =>
    (snail
      ? toon(curve('-6 -126, 40 -128, 62 -152, 70 -128, 52 -112, -4 -112'), '#ffe3c4', { line: 6, cut: [-2, -4] }) +
        stroke('M58 -146L54 -160M66 -146L72 -158', 4) +
        toon(oval(18, -144, 25), snail, {
          line: 7,
          cut: [-4, -5],
          on: stroke('M18 -144Q24 -150 26 -142Q24 -132 14 -134Q4 -140 10 -152Q20 -160 32 -152', 4.5, shade(snail, 0.4)),
        })
      : '') +
    toon(curve('-104 -30, -92 -84, -36 -128, 36 -130, 92 -86, 106 -30, 60 -22, 0 -18, -60 -22'), c, {
      on:
        flat(oval(-44, -76, 18, 15), '#fff5de') +
        flat(oval(20, -98, 21, 17), '#fff5de') +
        flat(oval(66, -56, 14, 13), '#fff5de') +
        flat(oval(-84, -42, 10), '#fff5de'),
    }) +
    spark(-62, -100, 30, -42),
  horns: (c: string, jewel: string) =>
    [-1, 1]
      .map((s) =>
        toon(
          curve([
            [s * 52, -64],
            [s * 96, -74],
            [s * 108, -128, 1],
            [s * 128, -72],
            [s * 96, -32],
            [s * 56, -32],
          ]),
          '#fff0cf',
          {
            cut: [-5, -6],
            on: jewel ? stroke(`M${s * 84} -84L${s * 100} -24M${s * 98} -96L${s * 132} -74`, 11, jewel) : '',
          },
        ),
      )
      .join('') +
    toon('M-68 -28Q-70 -98 2 -100Q72 -98 72 -28Q2 -12 -68 -28Z', c) +
    toon(slab(-10, -104, 24, 84, 8), light(c, 0.35), { line: 6, cut: [-3, -3] }) +
    toon(slab(-76, -44, 154, 22, 9), light(c, 0.35), { line: 7, cut: [0, -5] }) +
    [-54, -26, 30, 58].map((x) => flat(oval(x, -34, 4), ink)).join('') +
    spark(-44, -70, 22, -56) +
    (jewel ? toon(oval(4, -62, 17, 20), jewel, { line: 6, cut: [-4, -5] }) + spark(-2, -70, 10) : ''),
  comb: (c: string) =>
    toon(
      curve(
        '44 -46, 66 -66, 58 -96, 32 -90, 24 -124, -8 -128, -16 -96, -40 -114, -64 -96, -54 -68, -78 -62, -78 -36, -46 -34, 0 -54',
      ),
      c,
    ),
  /** A twig with two leaves, for wooden heads. */
  sprout: (c = '#7ad544') =>
    rod('M8 -62Q14 -84 8 -100', 6, '#8a5a3b', 4.5) +
    toon(curve('8 -98, 30 -130, 62 -126^, 50 -100, 16 -90'), c, { line: 7, cut: [-3, -4] }) +
    toon(curve('8 -96, -8 -118, -36 -116^, -26 -92, 0 -86'), light(c, 0.25), { line: 7, cut: [-3, -4] }),
  /** A bun of hair, which wobbles like a hat. */
  bun: (c: string) =>
    toon(oval(-14, -20, 31, 28), c, { cut: [-5, -6] }) + stroke('M-28 -26Q-12 -40 0 -18', THIN, shade(c, 0.45)),
  flame: (c: string) =>
    `${toon(curve('64 -22^, 70 -52, 62 -82^, 44 -70, 38 -108^, 14 -88, -6 -138^, -28 -90, -54 -108^, -56 -70, -92 -66^, -74 -26, -90 14^, -54 26^, -46 -2, -34 -20^, -8 -42, 12 -30^, 38 -44'), c, { tone: '#e8452c', cut: [-6, -10], on: flat(curve('40 -46, 24 -66, 4 -100^, -12 -64, -40 -74^, -46 -40, -66 -30^, -50 -18, -10 -50, 20 -38'), '#ffd94a') })}`,
  party: (c: string, dots: string) =>
    toon('M-34 -48L8 -132L46 -44Q6 -32 -34 -48Z', c, {
      on: flat(oval(-8, -66, 7), dots) + flat(oval(16, -92, 7), dots) + flat(oval(24, -58, 7), dots),
    }) + toon(oval(8, -134, 13), dots, { line: 6, cut: [-3, -4] }),
  flowerpot: () =>
    rod('M0 -96Q4 -116 0 -134', 6, '#5fb85a') +
    [0, 72, 144, 216, 288]
      .map((a) => move(0, -146, toon(oval(0, -15, 10, 12), '#ffffff', { line: 5, cut: [-3, -3] }), a))
      .join('') +
    bit(oval(0, -146, 9), '#ffc431', 5) +
    toon('M-40 -92H44L34 -44Q2 -36 -30 -44Z', '#d9744a') +
    toon(slab(-48, -104, 100, 24, 9), '#e8916a', { line: 7, cut: [-2, -6] }),
  nest: () =>
    toon(curve('-62 -66, -70 -40, -40 -28, 4 -24, 48 -30, 76 -44, 66 -68, 4 -56'), '#a8703f', {
      on: stroke('M-56 -50L-20 -38M-30 -56L14 -34M10 -50L50 -40M40 -58L70 -46', 5, '#7d4b34'),
    }) +
    toon(oval(-18, -76, 19, 24), '#e8f6ff', { line: 7 }) +
    toon(oval(22, -78, 19, 24), '#ffe9c8', {
      line: 7,
      on: flat(oval(16, -84, 4), '#c98a5b') + flat(oval(28, -72, 4), '#c98a5b'),
    }) +
    toon('M-68 -62Q4 -42 74 -62L70 -40Q4 -16 -62 -40Z', '#c08a50', {
      line: 7,
      on: stroke(
        'M-60 -54L-30 -34M-30 -50L-4 -30M4 -48L30 -32M36 -50L60 -38M-50 -36L-16 -48M8 -34L44 -52',
        4,
        '#8a5a3b',
      ),
    }),
  topHat: (c: string, band: string) =>
    toon('M-46 -50L-54 -136Q2 -152 58 -136L50 -50Z', c) +
    bit(oval(2, -137, 56, 11), light(c, 0.2), 6) +
    toon('M-50 -74Q2 -60 54 -74L52 -50Q2 -38 -48 -50Z', band, { line: 6, cut: [-2, -4] }) +
    brim(c, 84, 15, -46) +
    spark(-32, -104, 24, -88, light(c, 0.5)),
};

/** Glasses, and whatever else is worn on the nose. */
export const specs = {
  round: (rim: string) =>
    ['M-17 8a21 21 0 1 1 42 0a21 21 0 1 1 -42 0Z', 'M30 8a17 20 0 1 1 34 0a17 20 0 1 1 -34 0Z']
      .map((d) => stroke(d, 9) + stroke(d, 4, rim))
      .join('') + stroke('M-17 4L-44 0', 5),
  patch: () => stroke('M-58 -20L66 -8', 6) + bit(curve('-14 -10, 22 -8, 22 18, 4 28, -14 16'), '#3b2a3c', 5),
  monocle: (rim: string, x = 46, y = 8) =>
    move(x - 46, y - 8, rod(oval(46, 8, 19, 22), 4.5, rim, 2.5) + stroke('M56 28Q70 52 52 70', 3)),
};

/** A starfish that is worn as a hat. */
export const starfish = (c: string) =>
  move(
    -46,
    -28,
    toon(curve('0 -30, 8 -10, 29 -9, 13 6, 18 27, 0 15, -18 27, -13 6, -29 -9, -8 -10'), c, {
      line: 6,
      cut: [-4, -5],
      on:
        flat(oval(0, -2, 4), light(c, 0.6)) +
        flat(oval(0, -16, 3), light(c, 0.6)) +
        flat(oval(11, 14, 3), light(c, 0.6)) +
        flat(oval(-11, 14, 3), light(c, 0.6)),
    }),
    -12,
  );

export const tiara = (c: string) => move(4, -54, bit('M-34 4L-38 -18L-18 -6L0 -26L18 -6L38 -18L34 4Z', c, 5));
