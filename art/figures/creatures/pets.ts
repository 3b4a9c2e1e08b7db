import { bit, curve, flat, ink, light, move, oval, rod, shade, spark, stroke, THIN, toon } from '../pen';
import { type Creature, cheeks, mouth } from './parts';

export const petBodies = {
  whelp: (c: string, belly: string): Creature => ({
    fall: 'drop',
    at: { body: [0, -110], head: [18, -24], wing_f: [-34, 6], wing_b: [-16, -4], tail: [-26, 44] },
    sight: [
      [-14, 0, 1.1],
      [32, 0, 0.92],
    ],
    eyes: ['cute', '#ff9a2b'],
    art: {
      tail:
        toon(curve('10 -20, -30 0, -62 -12, -78 -42^, -84 0, -52 30, 14 18'), c) +
        toon(curve('-76 -34, -98 -44, -88 -72^, -62 -56'), '#ff8a2b', { line: 6, cut: [-3, -4] }),
      wing_f: toon(curve('6 4, -20 -40, -70 -58^, -72 -24, -92 0^, -58 4, -44 24^, -10 20'), belly, {
        on: stroke('M4 8Q-30 -26 -68 -54M4 10Q-40 -6 -88 0', 5, c),
      }),
      wing_b: toon(curve('6 4, -14 -50, -50 -84^, -62 -44, -84 -30^, -50 -10'), shade(belly, 0.15)),
      body:
        toon(curve('-20 4, 26 4, 44 36, 34 66, 4 74, -28 66, -42 36'), c, { on: flat(oval(14, 42, 24, 28), belly) }) +
        toon(oval(-14, 70, 16, 12), c, { line: 6, cut: [-3, -4] }) +
        toon(oval(26, 70, 15, 12), c, { line: 6, cut: [-3, -4] }) +
        toon(curve('10 -90, 56 -74, 78 -30, 84 0, 50 18, 0 20, -40 4, -52 -34, -32 -74'), c, {
          cut: [-9, -9],
          on: flat(oval(60, 8, 44, 18), belly),
        }) +
        toon(curve('-32 -68, -56 -104^, -12 -86'), '#ffe9b8', { line: 6, cut: [-3, -4] }) +
        toon(curve('22 -88, 36 -118^, 52 -76'), '#ffe9b8', { line: 6, cut: [-3, -4] }) +
        flat(oval(68, -12, 3.5, 5), ink) +
        flat(oval(80, -11, 2.5, 4.5), ink) +
        spark(-28, -56, 20, -50),
      head: mouth('smile', 12, 22, 1) + cheeks(-30, 56, 20),
    },
  }),
  bee: (c: string, dark: string): Creature => ({
    fall: 'drop',
    at: { body: [0, -112], head: [22, -6], wing_f: [-24, -36], wing_b: [2, -42], tail: [-66, 10] },
    sight: [
      [-12, 0, 1.1],
      [32, 0, 0.92],
    ],
    eyes: ['cute', '#b5703a'],
    art: {
      tail: toon('M10 -12L-24 2L10 14Z', dark, { line: 6, cut: [-2, -3] }),
      wing_f: `<g opacity=".92">${toon(curve('6 8, -32 -14, -58 -60, -24 -74, 10 -34'), '#dff4ff', { tone: '#b4dcf2' })}</g>`,
      wing_b: `<g opacity=".92">${toon(curve('-4 8, -6 -40, 22 -76, 48 -52, 22 -4'), '#c9e9fa', { tone: '#a5d0ea' })}</g>`,
      body:
        rod('M30 -44Q34 -80 54 -84', 3, dark, 3.5) +
        rod('M6 -48Q2 -82 18 -92', 3, dark, 3.5) +
        bit(oval(56, -85, 8), '#ffc431', 5) +
        bit(oval(20, -94, 8), '#ffc431', 5) +
        toon(curve('6 -52, 50 -42, 70 0, 52 42, 6 54, -46 44, -72 6, -50 -38'), c, {
          cut: [-8, -9],
          on:
            flat(curve('-22 -60, -4 -60, -14 0, -4 60, -24 60, -34 0'), dark) +
            flat(curve('-56 -50, -42 -50, -54 4, -42 60, -60 56, -74 4'), dark),
        }) +
        spark(-2, -38, 16, -16),
      head: mouth('grin', 10, 18, 0.9) + cheeks(-26, 38, 22),
    },
  }),
  jelly: (c: string, star: string): Creature => ({
    fall: 'drop',
    at: { body: [0, -130], head: [14, 4], tail: [0, 30] },
    sight: [
      [-16, -2, 0.95],
      [28, -2, 0.8],
    ],
    eyes: ['cute', '#9b62e8'],
    art: {
      tail: [-36, -12, 12, 36]
        .map((x, i) =>
          rod(
            `M${x} -6Q${x - 14} 18 ${x + 2} 36Q${x + 14} 54 ${x - 2} ${70 - (i % 2) * 14}`,
            9,
            i % 2 ? c : light(c, 0.4),
          ),
        )
        .join(''),
      body:
        toon(curve('0 -68, 50 -46, 70 6, 64 34, 44 24, 22 38, 0 26, -22 38, -44 24, -64 34, -70 6, -50 -46'), c, {
          cut: [-8, -9],
        }) +
        move(-4, -48, bit('M0 -20l6 12l14 2l-10 10l2 14l-12 -7l-12 7l2 -14l-10 -10l14 -2Z', star, 5), -12) +
        spark(-46, -16, 20, -66),
      head: mouth('smile', 6, 14, 0.9) + cheeks(-34, 44, 12, '#ff6f9c'),
    },
  }),
  chick: (c: string, shell: string): Creature => ({
    fall: 'egg',
    at: { body: [0, -66], head: [14, -6], hat: [-2, -52], leg_b: [18, -10], leg_f: [-16, -10], wing_f: [-46, 6] },
    sight: [
      [-14, -4, 0.86],
      [28, -4, 0.72],
    ],
    eyes: ['cute', '#c9743a'],
    art: {
      leg_b: toon(curve('-4 -12, 6 -12, 8 4, 22 12^, -12 12^'), '#ff9a2b', { line: 6, cut: [-2, -2] }),
      leg_f: toon(curve('-4 -12, 6 -12, 8 4, 22 12^, -12 12^'), '#ff9a2b', { line: 6, cut: [-2, -2] }),
      wing_f: toon(curve('10 -14, -24 -8, -34 8^, -10 22, 12 12'), c, { line: 7, cut: [-3, -4] }),
      body:
        toon(oval(0, -6, 58, 56), c, { cut: [-8, -9] }) +
        toon('M-60 8L-42 -2L-26 12L-8 -2L10 12L28 -2L44 12L60 4Q66 56 2 58Q-62 58 -60 8Z', shell, {
          cut: [-6, -7],
          on:
            flat(oval(-30, 34, 7, 6), '#8fd8e8') +
            flat(oval(20, 28, 8, 7), '#8fd8e8') +
            flat(oval(-4, 48, 5), '#8fd8e8'),
        }),
      head: toon(curve('2 8, 18 4, 40 16^, 18 26, 2 20'), '#ff9a2b', { line: 6, cut: [-2, -5] }) + cheeks(-32, 36, 4),
      hat: toon('M-44 10Q-44 -34 2 -38Q48 -34 48 10L34 -2L20 12L4 0L-12 12L-28 -2Z', shell, {
        cut: [-5, -6],
        on: flat(oval(-14, -14, 7, 6), '#8fd8e8'),
      }),
    },
  }),
  bun: (dough: string, ears: string): Creature => ({
    fall: 'flip',
    at: { body: [0, -52], head: [12, 2], tail: [-56, 8], leg_b: [30, -10], leg_f: [-30, -10] },
    sight: [
      [-16, 0, 1],
      [28, 0, 0.84],
    ],
    eyes: ['cute', '#6fc24a'],
    art: {
      tail: toon(curve('14 4, -22 -8, -28 -48, -8 -62, -4 -34, 14 -14'), ears, { line: 7, cut: [-4, -4] }),
      leg_b: toon(oval(0, 0, 17, 12), ears, { line: 6, cut: [-3, -4] }),
      leg_f: toon(oval(0, 0, 17, 12), ears, { line: 6, cut: [-3, -4] }),
      body:
        toon(curve('-48 -26, -54 -76^, -10 -52'), ears) +
        toon(curve('24 -52, 62 -80^, 56 -22'), ears) +
        flat(curve('-42 -42, -46 -62, -28 -50'), '#ff9fb0') +
        toon(curve('4 -60, 54 -44, 76 2, 66 40, 2 48, -64 40, -76 2, -50 -44'), dough, { cut: [-9, -10] }) +
        stroke('M2 -58Q-4 -44 4 -36M-14 -56Q-18 -46 -12 -40M20 -56Q20 -46 14 -40', THIN, shade(dough, 0.45)) +
        spark(-52, -22, 20, -56),
      head:
        stroke('M-2 16Q4 24 10 16Q16 24 22 16', 5) +
        flat(oval(10, 12, 5, 4), '#f2708a') +
        cheeks(-36, 44, 18) +
        stroke('M-66 6L-46 10M-66 22L-46 20', 3.5),
    },
  }),
  teasnail: (skin: string, pot: string): Creature => ({
    fall: 'flip',
    at: { body: [0, -60], head: [58, 2], tail: [0, 0], weapon_01: [0, 0] },
    sight: [
      [-8, -4, 0.9],
      [26, -4, 0.76],
    ],
    eyes: ['cute', '#48aef5'],
    art: {
      body:
        toon(curve('-104 58^, -70 34, 0 34, 40 20, 84 26, 92 46, 76 58^'), skin, { cut: [-5, -7] }) +
        rod('M-70 -4Q-116 -10 -108 -44Q-100 -66 -66 -48', 10, pot) +
        toon(curve('-16 -72, 34 -54, 50 -10, 28 32, -18 42, -64 32, -86 -10, -64 -54'), pot, {
          on: stroke('M-20 -8Q-20 -22 -8 -18Q8 -12 0 4Q-14 20 -34 8Q-50 -8 -40 -28Q-24 -46 2 -40', 8, '#ffffff'),
        }) +
        toon(oval(-17, -72, 36, 10), light(pot, 0.3), { line: 6, cut: [-2, -4] }) +
        toon(oval(-17, -86, 10), '#ffc431', { line: 6, cut: [-3, -3] }) +
        spark(-62, -34, 18, -56),
      head:
        rod('M-4 -30Q-8 -56 -14 -64M24 -32Q32 -54 42 -60', 5, skin, 5) +
        bit(oval(-15, -68, 9), '#ffc431', 5) +
        bit(oval(44, -63, 9), '#ffc431', 5) +
        toon(oval(10, 2, 42, 38), skin, { cut: [-7, -8] }) +
        mouth('smile', 14, 20, 0.9) +
        cheeks(-16, 40, 16),
    },
  }),
};
