/**
 * Bodies without arms: slimes, bats, pets. Each gives its parts around their joints (`at`, from the parent bone)
 * and where its eyes stand on the head bone, and how it goes down. The body bone is the middle of the creature.
 */
import { faces, type Sight } from './faces';
import type { EyesChoice, Fall } from './types';
import { THIN, bit, curve, flat, ink, light, move, oval, rod, shade, slab, spark, stroke, toon } from './pen';

const mouth = (kind: string, x: number, y: number, size = 1) => move(x, y, faces[kind], 0, size);
const foot = (c: string) => toon(curve([[-16, -14], [14, -14], [30, 4], [28, 16, 1], [-18, 16, 1]]), c, { line: 7, cut: [-3, -5] });
const cheeks = (x1: number, x2: number, y: number, tint = '#ff8d8d') => `<g opacity=".6">${flat(oval(x1, y, 12, 7), tint)}${flat(oval(x2, y, 8, 7), tint)}</g>`;

export interface Creature {
  fall: Fall;
  /** Bone → its joint, from the parent bone. */
  at: Record<string, [number, number]>;
  /** Bone → what is drawn around its joint. */
  art: Record<string, string | Record<string, string>>;
  eyes: EyesChoice;
  /** Where the eyes stand on the head bone. */
  sight: Sight;
  /** Colour of closed eyes, where ink would not show. */
  dark?: string;
  /** Its hat is a lid that snaps. */
  jaw?: boolean;
}

export const creatures = {
  /** A jelly that has swallowed something. */
  slime: (c: string, meal: string): Creature => ({
    fall: 'melt', at: { body: [0, -74], head: [20, 6] }, sight: [[-22, 0, 1.25], [32, 0, 1.05]], eyes: ['round', shade(c, 0.1)],
    art: {
      body: `${toon(curve([[4, -84], [46, -70], [74, -16], [92, 44], [84, 72], [20, 76], [-30, 74], [-88, 74], [-94, 46], [-72, -14], [-42, -68]]), c, { cut: [-9, -10], on: `<g opacity=".45">${meal === 'bone' ? move(-46, 34, toon(curve([[-26, -6], [-34, -14], [-24, -20], [-14, -8], [14, -8], [24, -20], [34, -14], [28, 0], [34, 14], [24, 18], [14, 6], [-14, 6], [-24, 18], [-34, 12]]), '#ffffff', { line: 5, cut: [-2, -3] }), -28) : ''}</g>${flat(oval(58, 46, 9), light(c, 0.5))}${flat(oval(72, 22, 6), light(c, 0.5))}${flat(oval(-66, 2, 6), light(c, 0.5))}` })}${spark(-44, -40, 36, -58)}${spark(-20, -64, 12, -30)}`,
      head: mouth('grin', 8, 26, 1.25),
    },
  }),
  pudding: (c: string, sauce: string): Creature => ({
    fall: 'collapse', at: { body: [0, -84], head: [24, 10], hat: [-24, -92] }, sight: [[-26, 0, 1.2], [30, 0, 1]], eyes: ['sleepy', '#9b62e8', c],
    art: {
      body: `${toon('M-66 -74Q0 -92 68 -74Q84 -10 106 58Q112 84 84 82Q0 92 -84 82Q-112 84 -104 58Q-82 -10 -66 -74Z', c, { cut: [-10, -10] })}${toon(curve([[-74, -74], [0, -100], [76, -74], [88, -28], [72, -8], [58, -30], [42, -34], [34, -6], [20, 2], [8, -26], [-10, -32], [-20, 10], [-36, 14], [-42, -22], [-58, -30], [-68, -8], [-86, -18]]), sauce, { line: 6, cut: [-4, -6] })}${spark(-46, -62, 30, -14)}${spark(-84, 38, 26, -74, light(c, 0.8))}`,
      head: `${mouth('smirk', 4, 28, 1.2)}${cheeks(-52, 58, 26)}${stroke('M-44 -30Q-26 -42 -8 -32M20 -34Q38 -44 52 -28', 7, shade(sauce, 0.3))}`,
      hat: `${toon(oval(0, -26, 30, 28), '#f2524b')}${spark(-10, -38, 14, -40)}${toon('M-30 -44L-42 -88L-18 -70L2 -100L20 -70L46 -88L32 -44Q2 -34 -30 -44Z', '#ffc431')}${bit(oval(1, -58, 7, 8), '#48aef5', 4)}`,
    },
  }),
  toadstool: (cap: string, stem: string): Creature => ({
    fall: 'flop', at: { body: [0, -66], head: [14, 14], hat: [-12, -48], leg_b: [24, -16], leg_f: [-22, -16] }, sight: [[-16, 0, 1], [26, 0, 0.84]], eyes: ['fierce', '#ff8a2b', stem],
    art: {
      leg_b: foot(shade(stem, 0.4)), leg_f: foot(shade(stem, 0.4)),
      body: toon(curve([[-34, -40], [36, -40], [52, 10], [54, 44], [0, 56], [-54, 44], [-50, 8]]), stem, { cut: [-8, -8] }),
      head: `${mouth('fangs', 6, 24, 1)}${stroke('M-36 -24L-4 -14M14 -14L34 -22', 8, shade(stem, 0.5))}`,
      hat: `${toon(curve([[-112, 4], [-100, -56], [-44, -104], [40, -106], [98, -60], [116, 4], [60, 18], [0, 12], [-60, 18]]), cap, { cut: [-9, -11], on: `${flat(oval(-50, -46, 20, 16), light(cap, 0.6))}${flat(oval(20, -70, 23, 18), light(cap, 0.6))}${flat(oval(74, -26, 16, 14), light(cap, 0.6))}${flat(oval(-4, -18, 11, 8), light(cap, 0.6))}${flat(oval(-92, -10, 10), light(cap, 0.6))}` })}${spark(-66, -78, 30, -42)}`,
    },
  }),
  bat: (c: string, skin: string): Creature => ({
    fall: 'drop', at: { body: [0, -120], head: [16, 4], wing_f: [-34, -10], wing_b: [36, -14], tail: [0, 44] }, sight: [[-16, -4, 1.15], [30, -4, 0.96]], eyes: ['round', '#ffc431'],
    art: {
      wing_f: toon(curve([[6, -4], [-30, -50], [-96, -72, 1], [-112, -20], [-126, 18, 1], [-96, 14], [-84, 40, 1], [-56, 22], [-32, 36, 1], [0, 18]]), skin, { on: stroke('M4 4Q-50 -40 -94 -68M4 8Q-60 -4 -122 14M4 12Q-40 10 -82 36', 6, c) }),
      wing_b: toon(curve([[-6, -4], [30, -46], [86, -66, 1], [100, -18], [112, 16, 1], [84, 12], [74, 36, 1], [50, 20], [28, 32, 1], [0, 18]]), shade(skin, 0.2), { on: stroke('M-4 4Q46 -36 84 -62M-4 8Q52 -4 108 12M-4 12Q36 8 72 32', 6, shade(c, 0.2)) }),
      tail: `${foot2(-18, '#ffb52e')}${foot2(16, '#ffb52e')}`,
      body: `${toon(curve([[-20, -44], [-52, -92, 1], [-58, -40], [-46, -20]]), c)}${toon(curve([[26, -44], [62, -92, 1], [62, -34], [46, -18]]), c)}${flat(curve([[-46, -74], [-50, -44], [-34, -44]]), skin)}${toon(curve([[2, -56], [44, -44], [62, -4], [48, 40], [2, 56], [-44, 40], [-60, -2], [-42, -44]]), c, { cut: [-9, -9], on: flat(oval(16, 34, 34, 26), light(c, 0.4)) })}${spark(-34, -30, 20, -52)}`,
      head: `${mouth('fangs', 8, 18, 1)}${flat(oval(10, 12, 5, 3.5), ink)}`,
    },
  }),
  /** A chest that bites. */
  mimic: (wood: string, metal: string): Creature => ({
    fall: 'chest', at: { body: [0, -66], head: [10, -26], hat: [-74, -16], leg_b: [40, -14], leg_f: [-34, -14] }, sight: [[-14, 4, 1.1], [34, 4, 0.92]], eyes: ['glow', '#ffe27a'], dark: '#ffe27a', jaw: true,
    art: {
      leg_b: foot('#7a4a6b'), leg_f: foot('#7a4a6b'),
      body: `${toon(slab(-78, -46, 162, 60, 14), '#4a2440', { tone: '#35182f' })}${toon('M-80 -4Q2 14 86 -4L80 54Q2 66 -74 54Z', wood, { cut: [-7, -8], on: stroke('M-80 24Q2 38 86 24', THIN, shade(wood, 0.45)) })}${toon(curve([[20, -4], [52, -8], [74, 12], [70, 46], [52, 52], [42, 30], [22, 20]]), '#ff7a86', { line: 6, cut: [-4, -5] })}${stroke('M44 4Q58 16 56 36', 4, '#c9476b')}${[-66, -40, -14, 74].map((x) => bit(`M${x - 11} 2L${x} -22L${x + 11} 4Z`, '#ffffff', 5)).join('')}${toon('M-84 -2L-62 2L-56 56L-78 54Z', metal, { line: 6, cut: [-3, -4] })}`,
      head: '',
      hat: `${toon('M0 2Q-8 -74 66 -84Q150 -84 164 -24L160 2Q80 22 0 2Z', wood, { cut: [-8, -10], on: stroke('M4 -24Q80 -4 166 -24M30 -64Q86 -48 146 -62', THIN, shade(wood, 0.45)) })}${toon('M-2 0Q-8 -50 18 -70L40 -78Q20 -50 22 6Z', metal, { line: 6, cut: [-3, -4] })}${[34, 62, 118, 144].map((x) => bit(`M${x - 11} 6L${x} 28L${x + 11} 5Z`, '#ffffff', 5)).join('')}${toon(slab(74, -20, 30, 38, 8), metal, { line: 6, cut: [-3, -4] })}${flat(`${oval(89, -6, 5)}M86 -4h6l2 14h-10Z`, ink)}${spark(56, -68, 26, -16)}`,
    },
  }),
  candle: (wax: string, flame: string): Creature => ({
    fall: 'snuff', at: { body: [0, -80], head: [12, 4], hat: [0, -70], weapon_01: [0, 0], fire: [30, -60] }, sight: [[-14, 0, 1], [26, 0, 0.84]], eyes: ['sleepy', '#ff8a2b', wax],
    art: {
      body: `${toon(oval(0, 66, 78, 17), '#e0a23a', { cut: [-3, -6] })}${rod('M72 60Q108 54 100 76Q94 90 72 76', 9, '#e0a23a')}${toon(curve([[-44, -58], [0, -68], [46, -58], [50, -20], [48, 20], [60, 52], [48, 68], [30, 62], [0, 72], [-28, 62], [-50, 68], [-62, 50], [-48, 20], [-50, -20]]), wax, { cut: [-8, -8] })}${toon(curve([[-46, -58], [0, -68], [48, -58], [52, -22], [42, -14], [32, -38], [14, -42], [2, -28], [-12, -42], [-24, -14], [-36, -2], [-46, -24]]), light(wax, 0.6), { line: 6, cut: [-3, -4] })}`,
      head: `${mouth('oh', 4, 22, 1)}${cheeks(-32, 32, 20, '#ff9a6b')}`,
      hat: {
        hat: `${stroke('M0 0V-16', 8)}${toon(curve([[0, -6], [-26, -24], [-22, -58], [4, -92, 1], [22, -60], [30, -28]]), flame, { tone: '#f2524b', on: flat(curve([[2, -10], [-10, -26], [4, -58, 1], [16, -30]]), '#ffe27a') })}`,
        smoke: `${stroke('M0 0V-16', 8)}${rod('M0 -22Q-18 -36 0 -50Q18 -64 2 -80Q-10 -92 4 -102', 8, '#e9dff0', 5)}`,
      },
    },
  }),
  cactus: (c: string, pot: string): Creature => ({
    fall: 'tip', at: { body: [0, -92], head: [14, -2], hat: [0, -74], wing_f: [-44, 2], wing_b: [44, -6], fire: [40, 0] }, sight: [[-16, 0, 1], [26, 0, 0.84]], eyes: ['fierce', '#ffc431', c],
    art: {
      wing_f: toon(curve([[8, -12], [-24, -6], [-30, -42], [-52, -42], [-56, 4], [-36, 24], [8, 20]]), c, { on: stroke('M-44 -20V0', 4, light(c, 0.5)) }),
      wing_b: toon(curve([[-8, -10], [18, -6], [24, -34], [46, -34], [48, 6], [30, 22], [-8, 18]]), c),
      body: `${toon(curve([[0, -78], [40, -58], [52, 0], [46, 48], [-44, 48], [-52, 0], [-40, -58]]), c, { cut: [-8, -8], on: stroke('M-30 -40V20M-10 -60V-40M38 -40V-20M-36 30V44', 5, light(c, 0.45)) })}${toon('M-58 40H60L46 90Q0 98 -44 90Z', pot, { cut: [-6, -5] })}${toon(slab(-64, 30, 130, 24, 9), light(pot, 0.15), { line: 7, cut: [-2, -6] })}${[[-50, -30, -30], [50, -36, 30], [-54, 4, -14], [24, -68, 20]].map(([x, y, a]) => move(x, y, stroke('M0 0V-13', 4), a)).join('')}`,
      head: `${mouth('flatly', 4, 24, 1)}${stroke('M-34 -24L-4 -14M14 -14L34 -22', 8, shade(c, 0.5))}`,
      hat: `${[0, 72, 144, 216, 288].map((a) => move(0, -14, toon(oval(0, -16, 11, 14), '#ff9fb0', { line: 6, cut: [-3, -3] }), a)).join('')}${bit(oval(0, -14, 10), '#ffc431', 5)}`,
    },
  }),

  whelp: (c: string, belly: string): Creature => ({
    fall: 'drop', at: { body: [0, -110], head: [18, -24], wing_f: [-34, 6], wing_b: [-16, -4], tail: [-26, 44] }, sight: [[-14, 0, 1.1], [32, 0, 0.92]], eyes: ['cute', '#ff9a2b'],
    art: {
      tail: `${toon(curve([[10, -20], [-30, 0], [-62, -12], [-78, -42, 1], [-84, 0], [-52, 30], [14, 18]]), c)}${toon(curve([[-76, -34], [-98, -44], [-88, -72, 1], [-62, -56]]), '#ff8a2b', { line: 6, cut: [-3, -4] })}`,
      wing_f: toon(curve([[6, 4], [-20, -40], [-70, -58, 1], [-72, -24], [-92, 0, 1], [-58, 4], [-44, 24, 1], [-10, 20]]), belly, { on: stroke('M4 8Q-30 -26 -68 -54M4 10Q-40 -6 -88 0', 5, c) }),
      wing_b: toon(curve([[6, 4], [-14, -50], [-50, -84, 1], [-62, -44], [-84, -30, 1], [-50, -10]]), shade(belly, 0.15)),
      body: `${toon(curve([[-20, 4], [26, 4], [44, 36], [34, 66], [4, 74], [-28, 66], [-42, 36]]), c, { on: flat(oval(14, 42, 24, 28), belly) })}${toon(oval(-14, 70, 16, 12), c, { line: 6, cut: [-3, -4] })}${toon(oval(26, 70, 15, 12), c, { line: 6, cut: [-3, -4] })}${toon(curve([[10, -90], [56, -74], [78, -30], [84, 0], [50, 18], [0, 20], [-40, 4], [-52, -34], [-32, -74]]), c, { cut: [-9, -9], on: flat(oval(60, 8, 44, 18), belly) })}${toon(curve([[-32, -68], [-56, -104, 1], [-12, -86]]), '#ffe9b8', { line: 6, cut: [-3, -4] })}${toon(curve([[22, -88], [36, -118, 1], [52, -76]]), '#ffe9b8', { line: 6, cut: [-3, -4] })}${flat(oval(68, -12, 3.5, 5), ink)}${flat(oval(80, -11, 2.5, 4.5), ink)}${spark(-28, -56, 20, -50)}`,
      head: `${mouth('smile', 12, 22, 1)}${cheeks(-30, 56, 20)}`,
    },
  }),
  bee: (c: string, dark: string): Creature => ({
    fall: 'drop', at: { body: [0, -112], head: [22, -6], wing_f: [-24, -36], wing_b: [2, -42], tail: [-66, 10] }, sight: [[-12, 0, 1.1], [32, 0, 0.92]], eyes: ['cute', '#b5703a'],
    art: {
      tail: toon('M10 -12L-24 2L10 14Z', dark, { line: 6, cut: [-2, -3] }),
      wing_f: `<g opacity=".92">${toon(curve([[6, 8], [-32, -14], [-58, -60], [-24, -74], [10, -34]]), '#dff4ff', { tone: '#b4dcf2' })}</g>`,
      wing_b: `<g opacity=".92">${toon(curve([[-4, 8], [-6, -40], [22, -76], [48, -52], [22, -4]]), '#c9e9fa', { tone: '#a5d0ea' })}</g>`,
      body: `${rod('M30 -44Q34 -80 54 -84', 3, dark, 3.5)}${rod('M6 -48Q2 -82 18 -92', 3, dark, 3.5)}${bit(oval(56, -85, 8), '#ffc431', 5)}${bit(oval(20, -94, 8), '#ffc431', 5)}${toon(curve([[6, -52], [50, -42], [70, 0], [52, 42], [6, 54], [-46, 44], [-72, 6], [-50, -38]]), c, { cut: [-8, -9], on: `${flat(curve([[-22, -60], [-4, -60], [-14, 0], [-4, 60], [-24, 60], [-34, 0]]), dark)}${flat(curve([[-56, -50], [-42, -50], [-54, 4], [-42, 60], [-60, 56], [-74, 4]]), dark)}` })}${spark(-2, -38, 16, -16)}`,
      head: `${mouth('grin', 10, 18, 0.9)}${cheeks(-26, 38, 22)}`,
    },
  }),
  jelly: (c: string, star: string): Creature => ({
    fall: 'drop', at: { body: [0, -130], head: [14, 4], tail: [0, 30] }, sight: [[-16, -2, 0.95], [28, -2, 0.8]], eyes: ['cute', '#9b62e8'],
    art: {
      tail: [-36, -12, 12, 36].map((x, i) => rod(`M${x} -6Q${x - 14} 18 ${x + 2} 36Q${x + 14} 54 ${x - 2} ${70 - (i % 2) * 14}`, 9, i % 2 ? c : light(c, 0.4))).join(''),
      body: `${toon(curve([[0, -68], [50, -46], [70, 6], [64, 34], [44, 24], [22, 38], [0, 26], [-22, 38], [-44, 24], [-64, 34], [-70, 6], [-50, -46]]), c, { cut: [-8, -9] })}${move(-4, -48, bit('M0 -20l6 12l14 2l-10 10l2 14l-12 -7l-12 7l2 -14l-10 -10l14 -2Z', star, 5), -12)}${spark(-46, -16, 20, -66)}`,
      head: `${mouth('smile', 6, 14, 0.9)}${cheeks(-34, 44, 12, '#ff6f9c')}`,
    },
  }),
  chick: (c: string, shell: string): Creature => ({
    fall: 'egg', at: { body: [0, -66], head: [14, -6], hat: [-2, -52], leg_b: [18, -10], leg_f: [-16, -10], wing_f: [-46, 6] }, sight: [[-14, -4, 0.86], [28, -4, 0.72]], eyes: ['cute', '#c9743a'],
    art: {
      leg_b: toon(curve([[-4, -12], [6, -12], [8, 4], [22, 12, 1], [-12, 12, 1]]), '#ff9a2b', { line: 6, cut: [-2, -2] }),
      leg_f: toon(curve([[-4, -12], [6, -12], [8, 4], [22, 12, 1], [-12, 12, 1]]), '#ff9a2b', { line: 6, cut: [-2, -2] }),
      wing_f: toon(curve([[10, -14], [-24, -8], [-34, 8, 1], [-10, 22], [12, 12]]), c, { line: 7, cut: [-3, -4] }),
      body: `${toon(oval(0, -6, 58, 56), c, { cut: [-8, -9] })}${toon('M-60 8L-42 -2L-26 12L-8 -2L10 12L28 -2L44 12L60 4Q66 56 2 58Q-62 58 -60 8Z', shell, { cut: [-6, -7], on: `${flat(oval(-30, 34, 7, 6), '#8fd8e8')}${flat(oval(20, 28, 8, 7), '#8fd8e8')}${flat(oval(-4, 48, 5), '#8fd8e8')}` })}`,
      head: `${toon(curve([[2, 8], [18, 4], [40, 16, 1], [18, 26], [2, 20]]), '#ff9a2b', { line: 6, cut: [-2, -5] })}${cheeks(-32, 36, 4)}`,
      hat: toon('M-44 10Q-44 -34 2 -38Q48 -34 48 10L34 -2L20 12L4 0L-12 12L-28 -2Z', shell, { cut: [-5, -6], on: flat(oval(-14, -14, 7, 6), '#8fd8e8') }),
    },
  }),
  bun: (dough: string, ears: string): Creature => ({
    fall: 'flip', at: { body: [0, -52], head: [12, 2], tail: [-56, 8], leg_b: [30, -10], leg_f: [-30, -10] }, sight: [[-16, 0, 1], [28, 0, 0.84]], eyes: ['cute', '#6fc24a'],
    art: {
      tail: toon(curve([[14, 4], [-22, -8], [-28, -48], [-8, -62], [-4, -34], [14, -14]]), ears, { line: 7, cut: [-4, -4] }),
      leg_b: toon(oval(0, 0, 17, 12), ears, { line: 6, cut: [-3, -4] }), leg_f: toon(oval(0, 0, 17, 12), ears, { line: 6, cut: [-3, -4] }),
      body: `${toon(curve([[-48, -26], [-54, -76, 1], [-10, -52]]), ears)}${toon(curve([[24, -52], [62, -80, 1], [56, -22]]), ears)}${flat(curve([[-42, -42], [-46, -62], [-28, -50]]), '#ff9fb0')}${toon(curve([[4, -60], [54, -44], [76, 2], [66, 40], [2, 48], [-64, 40], [-76, 2], [-50, -44]]), dough, { cut: [-9, -10] })}${stroke('M2 -58Q-4 -44 4 -36M-14 -56Q-18 -46 -12 -40M20 -56Q20 -46 14 -40', THIN, shade(dough, 0.45))}${spark(-52, -22, 20, -56)}`,
      head: `${stroke('M-2 16Q4 24 10 16Q16 24 22 16', 5)}${flat(oval(10, 12, 5, 4), '#f2708a')}${cheeks(-36, 44, 18)}${stroke('M-66 6L-46 10M-66 22L-46 20', 3.5)}`,
    },
  }),
  teasnail: (skin: string, pot: string): Creature => ({
    fall: 'flip', at: { body: [0, -60], head: [58, 2], tail: [0, 0], weapon_01: [0, 0] }, sight: [[-8, -4, 0.9], [26, -4, 0.76]], eyes: ['cute', '#48aef5'],
    art: {
      body: `${toon(curve([[-104, 58, 1], [-70, 34], [0, 34], [40, 20], [84, 26], [92, 46], [76, 58, 1]]), skin, { cut: [-5, -7] })}${rod('M-70 -4Q-116 -10 -108 -44Q-100 -66 -66 -48', 10, pot)}${toon(curve([[-16, -72], [34, -54], [50, -10], [28, 32], [-18, 42], [-64, 32], [-86, -10], [-64, -54]]), pot, { on: stroke('M-20 -8Q-20 -22 -8 -18Q8 -12 0 4Q-14 20 -34 8Q-50 -8 -40 -28Q-24 -46 2 -40', 8, '#ffffff') })}${toon(oval(-17, -72, 36, 10), light(pot, 0.3), { line: 6, cut: [-2, -4] })}${toon(oval(-17, -86, 10), '#ffc431', { line: 6, cut: [-3, -3] })}${spark(-62, -34, 18, -56)}`,
      head: `${rod('M-4 -30Q-8 -56 -14 -64M24 -32Q32 -54 42 -60', 5, skin, 5)}${bit(oval(-15, -68, 9), '#ffc431', 5)}${bit(oval(44, -63, 9), '#ffc431', 5)}${toon(oval(10, 2, 42, 38), skin, { cut: [-7, -8] })}${mouth('smile', 14, 20, 0.9)}${cheeks(-16, 40, 16)}`,
    },
  }),
};

function foot2(x: number, c: string) {
  return toon(curve([[x - 10, -8], [x + 8, -8], [x + 12, 10], [x, 16], [x - 12, 10]]), c, { line: 6, cut: [-2, -3] });
}
