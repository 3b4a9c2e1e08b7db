/** The bodies of the monsters that have no arms. */
import { bit, curve, flat, ink, light, move, oval, rod, shade, slab, spark, stroke, THIN, toon } from '../pen';
import { type Creature, cheeks, foot, footAt, mouth } from './parts';

export const monsterBodies = {
  /** A jelly that has swallowed something. */
  slime: (c: string, meal: string): Creature => ({
    fall: 'melt',
    at: { body: [0, -74], head: [20, 6] },
    sight: [
      [-22, 0, 1.25],
      [32, 0, 1.05],
    ],
    eyes: ['round', shade(c, 0.1)],
    art: {
      body:
        toon(curve('4 -84, 46 -70, 74 -16, 92 44, 84 72, 20 76, -30 74, -88 74, -94 46, -72 -14, -42 -68'), c, {
          cut: [-9, -10],
          on: `<g opacity=".45">${meal === 'bone' ? move(-46, 34, toon(curve('-26 -6, -34 -14, -24 -20, -14 -8, 14 -8, 24 -20, 34 -14, 28 0, 34 14, 24 18, 14 6, -14 6, -24 18, -34 12'), '#ffffff', { line: 5, cut: [-2, -3] }), -28) : ''}</g>${flat(oval(58, 46, 9), light(c, 0.5))}${flat(oval(72, 22, 6), light(c, 0.5))}${flat(oval(-66, 2, 6), light(c, 0.5))}`,
        }) +
        spark(-44, -40, 36, -58) +
        spark(-20, -64, 12, -30),
      head: mouth('grin', 8, 26, 1.25),
    },
  }),
  pudding: (c: string, sauce: string): Creature => ({
    fall: 'collapse',
    at: { body: [0, -84], head: [24, 10], hat: [-24, -92] },
    sight: [
      [-26, 0, 1.2],
      [30, 0, 1],
    ],
    eyes: ['sleepy', '#9b62e8', c],
    art: {
      body:
        toon('M-66 -74Q0 -92 68 -74Q84 -10 106 58Q112 84 84 82Q0 92 -84 82Q-112 84 -104 58Q-82 -10 -66 -74Z', c, {
          cut: [-10, -10],
        }) +
        toon(
          curve(
            '-74 -74, 0 -100, 76 -74, 88 -28, 72 -8, 58 -30, 42 -34, 34 -6, 20 2, 8 -26, -10 -32, -20 10, -36 14, -42 -22, -58 -30, -68 -8, -86 -18',
          ),
          sauce,
          { line: 6, cut: [-4, -6] },
        ) +
        spark(-46, -62, 30, -14) +
        spark(-84, 38, 26, -74, light(c, 0.8)),
      head:
        mouth('smirk', 4, 28, 1.2) +
        cheeks(-52, 58, 26) +
        stroke('M-44 -30Q-26 -42 -8 -32M20 -34Q38 -44 52 -28', 7, shade(sauce, 0.3)),
      hat:
        toon(oval(0, -26, 30, 28), '#f2524b') +
        spark(-10, -38, 14, -40) +
        toon('M-30 -44L-42 -88L-18 -70L2 -100L20 -70L46 -88L32 -44Q2 -34 -30 -44Z', '#ffc431') +
        bit(oval(1, -58, 7, 8), '#48aef5', 4),
    },
  }),
  toadstool: (cap: string, stem: string): Creature => ({
    fall: 'flop',
    at: { body: [0, -66], head: [14, 14], hat: [-12, -48], leg_b: [24, -16], leg_f: [-22, -16] },
    sight: [
      [-16, 0, 1],
      [26, 0, 0.84],
    ],
    eyes: ['fierce', '#ff8a2b', stem],
    art: {
      leg_b: foot(shade(stem, 0.4)),
      leg_f: foot(shade(stem, 0.4)),
      body: toon(curve('-34 -40, 36 -40, 52 10, 54 44, 0 56, -54 44, -50 8'), stem, { cut: [-8, -8] }),
      head: mouth('fangs', 6, 24, 1) + stroke('M-36 -24L-4 -14M14 -14L34 -22', 8, shade(stem, 0.5)),
      hat:
        toon(curve('-112 4, -100 -56, -44 -104, 40 -106, 98 -60, 116 4, 60 18, 0 12, -60 18'), cap, {
          cut: [-9, -11],
          on:
            flat(oval(-50, -46, 20, 16), light(cap, 0.6)) +
            flat(oval(20, -70, 23, 18), light(cap, 0.6)) +
            flat(oval(74, -26, 16, 14), light(cap, 0.6)) +
            flat(oval(-4, -18, 11, 8), light(cap, 0.6)) +
            flat(oval(-92, -10, 10), light(cap, 0.6)),
        }) + spark(-66, -78, 30, -42),
    },
  }),
  bat: (c: string, skin: string): Creature => ({
    fall: 'drop',
    at: { body: [0, -120], head: [16, 4], wing_f: [-34, -10], wing_b: [36, -14], tail: [0, 44] },
    sight: [
      [-16, -4, 1.15],
      [30, -4, 0.96],
    ],
    eyes: ['round', '#ffc431'],
    art: {
      wing_f: toon(curve('6 -4, -30 -50, -96 -72^, -112 -20, -126 18^, -96 14, -84 40^, -56 22, -32 36^, 0 18'), skin, {
        on: stroke('M4 4Q-50 -40 -94 -68M4 8Q-60 -4 -122 14M4 12Q-40 10 -82 36', 6, c),
      }),
      wing_b: toon(
        curve('-6 -4, 30 -46, 86 -66^, 100 -18, 112 16^, 84 12, 74 36^, 50 20, 28 32^, 0 18'),
        shade(skin, 0.2),
        { on: stroke('M-4 4Q46 -36 84 -62M-4 8Q52 -4 108 12M-4 12Q36 8 72 32', 6, shade(c, 0.2)) },
      ),
      tail: footAt(-18, '#ffb52e') + footAt(16, '#ffb52e'),
      body:
        toon(curve('-20 -44, -52 -92^, -58 -40, -46 -20'), c) +
        toon(curve('26 -44, 62 -92^, 62 -34, 46 -18'), c) +
        flat(curve('-46 -74, -50 -44, -34 -44'), skin) +
        toon(curve('2 -56, 44 -44, 62 -4, 48 40, 2 56, -44 40, -60 -2, -42 -44'), c, {
          cut: [-9, -9],
          on: flat(oval(16, 34, 34, 26), light(c, 0.4)),
        }) +
        spark(-34, -30, 20, -52),
      head: mouth('fangs', 8, 18, 1) + flat(oval(10, 12, 5, 3.5), ink),
    },
  }),
  /** A chest that bites. */
  mimic: (wood: string, metal: string): Creature => ({
    fall: 'chest',
    at: { body: [0, -66], head: [10, -26], hat: [-74, -16], leg_b: [40, -14], leg_f: [-34, -14] },
    sight: [
      [-14, 4, 1.1],
      [34, 4, 0.92],
    ],
    eyes: ['glow', '#ffe27a'],
    dark: '#ffe27a',
    jaw: true,
    art: {
      leg_b: foot('#7a4a6b'),
      leg_f: foot('#7a4a6b'),
      body:
        toon(slab(-78, -46, 162, 60, 14), '#4a2440', { tone: '#35182f' }) +
        toon('M-80 -4Q2 14 86 -4L80 54Q2 66 -74 54Z', wood, {
          cut: [-7, -8],
          on: stroke('M-80 24Q2 38 86 24', THIN, shade(wood, 0.45)),
        }) +
        toon(curve('20 -4, 52 -8, 74 12, 70 46, 52 52, 42 30, 22 20'), '#ff7a86', { line: 6, cut: [-4, -5] }) +
        stroke('M44 4Q58 16 56 36', 4, '#c9476b') +
        [-66, -40, -14, 74].map((x) => bit(`M${x - 11} 2L${x} -22L${x + 11} 4Z`, '#ffffff', 5)).join('') +
        toon('M-84 -2L-62 2L-56 56L-78 54Z', metal, { line: 6, cut: [-3, -4] }),
      head: '',
      hat:
        toon('M0 2Q-8 -74 66 -84Q150 -84 164 -24L160 2Q80 22 0 2Z', wood, {
          cut: [-8, -10],
          on: stroke('M4 -24Q80 -4 166 -24M30 -64Q86 -48 146 -62', THIN, shade(wood, 0.45)),
        }) +
        toon('M-2 0Q-8 -50 18 -70L40 -78Q20 -50 22 6Z', metal, { line: 6, cut: [-3, -4] }) +
        [34, 62, 118, 144].map((x) => bit(`M${x - 11} 6L${x} 28L${x + 11} 5Z`, '#ffffff', 5)).join('') +
        toon(slab(74, -20, 30, 38, 8), metal, { line: 6, cut: [-3, -4] }) +
        flat(`${oval(89, -6, 5)}M86 -4h6l2 14h-10Z`, ink) +
        spark(56, -68, 26, -16),
    },
  }),
  candle: (wax: string, flame: string): Creature => ({
    fall: 'snuff',
    at: { body: [0, -80], head: [12, 4], hat: [0, -70], weapon_01: [0, 0], fire: [30, -60] },
    sight: [
      [-14, 0, 1],
      [26, 0, 0.84],
    ],
    eyes: ['sleepy', '#ff8a2b', wax],
    art: {
      body:
        toon(oval(0, 66, 78, 17), '#e0a23a', { cut: [-3, -6] }) +
        rod('M72 60Q108 54 100 76Q94 90 72 76', 9, '#e0a23a') +
        toon(
          curve(
            '-44 -58, 0 -68, 46 -58, 50 -20, 48 20, 60 52, 48 68, 30 62, 0 72, -28 62, -50 68, -62 50, -48 20, -50 -20',
          ),
          wax,
          { cut: [-8, -8] },
        ) +
        toon(
          curve('-46 -58, 0 -68, 48 -58, 52 -22, 42 -14, 32 -38, 14 -42, 2 -28, -12 -42, -24 -14, -36 -2, -46 -24'),
          light(wax, 0.6),
          { line: 6, cut: [-3, -4] },
        ),
      head: mouth('oh', 4, 22, 1) + cheeks(-32, 32, 20, '#ff9a6b'),
      hat: {
        hat:
          stroke('M0 0V-16', 8) +
          toon(curve('0 -6, -26 -24, -22 -58, 4 -92^, 22 -60, 30 -28'), flame, {
            tone: '#f2524b',
            on: flat(curve('2 -10, -10 -26, 4 -58^, 16 -30'), '#ffe27a'),
          }),
        smoke: stroke('M0 0V-16', 8) + rod('M0 -22Q-18 -36 0 -50Q18 -64 2 -80Q-10 -92 4 -102', 8, '#e9dff0', 5),
      },
    },
  }),
  cactus: (c: string, pot: string): Creature => ({
    fall: 'tip',
    at: { body: [0, -92], head: [14, -2], hat: [0, -74], wing_f: [-44, 2], wing_b: [44, -6], fire: [40, 0] },
    sight: [
      [-16, 0, 1],
      [26, 0, 0.84],
    ],
    eyes: ['fierce', '#ffc431', c],
    art: {
      wing_f: toon(curve('8 -12, -24 -6, -30 -42, -52 -42, -56 4, -36 24, 8 20'), c, {
        on: stroke('M-44 -20V0', 4, light(c, 0.5)),
      }),
      wing_b: toon(curve('-8 -10, 18 -6, 24 -34, 46 -34, 48 6, 30 22, -8 18'), c),
      body:
        toon(curve('0 -78, 40 -58, 52 0, 46 48, -44 48, -52 0, -40 -58'), c, {
          cut: [-8, -8],
          on: stroke('M-30 -40V20M-10 -60V-40M38 -40V-20M-36 30V44', 5, light(c, 0.45)),
        }) +
        toon('M-58 40H60L46 90Q0 98 -44 90Z', pot, { cut: [-6, -5] }) +
        toon(slab(-64, 30, 130, 24, 9), light(pot, 0.15), { line: 7, cut: [-2, -6] }) +
        [
          [-50, -30, -30],
          [50, -36, 30],
          [-54, 4, -14],
          [24, -68, 20],
        ]
          .map(([x, y, a]) => move(x, y, stroke('M0 0V-13', 4), a))
          .join(''),
      head: mouth('flatly', 4, 24, 1) + stroke('M-34 -24L-4 -14M14 -14L34 -22', 8, shade(c, 0.5)),
      hat:
        [0, 72, 144, 216, 288]
          .map((a) => move(0, -14, toon(oval(0, -16, 11, 14), '#ff9fb0', { line: 6, cut: [-3, -3] }), a))
          .join('') + bit(oval(0, -14, 10), '#ffc431', 5),
    },
  }),
};
