/** The bodies of the guild's bull, of the snow festival's snowmen and of the New Year's ice creams. */
import { bit, curve, flat, ink, light, move, oval, rod, shade, slab, spark, stroke, toon } from '../pen';
import { type Creature, cheeks, mouth } from './parts';

const SNOW = '#f7fbff';
const FROST = { tone: '#bcd6f2' };
const IVORY = '#fff0d8';
const TWIG = '#8a5a3b';

const bobble = (x: number, y: number) => toon(oval(x, y, 15), SNOW, { ...FROST, line: 6, cut: [-3, -4] });
const brim = (c: string) => toon(slab(-54, -14, 108, 26, 12), c, { line: 7, cut: [-2, -6] });

/** The snowmen's hats, drawn around the top of the head. */
const winterHats = {
  top: (c: string) =>
    toon('M-34 0L-42 -66Q0 -78 42 -66L34 0Z', '#4a4466', { on: flat(slab(-44, -30, 88, 20, 0), c) }) +
    toon(slab(-60, -10, 120, 20, 10), '#4a4466', { line: 7, cut: [-2, -5] }),
  pail: (c: string) =>
    toon('M-48 4L-34 -58Q0 -66 34 -58L48 4Z', '#a9b8cc', { on: stroke('M-42 -26Q0 -18 42 -26', 9, c) }) +
    toon(slab(-54, -6, 108, 16, 8), '#c9d6e6', { line: 6, cut: [-2, -4] }),
  night: (c: string) =>
    toon(curve('-48 0, -52 -24, -84 4^, -78 -44, -30 -72, 26 -54, 48 0'), c, {
      on: flat(oval(-6, -40, 7), '#ffe27a') + flat(oval(-48, -46, 6), '#ffe27a'),
    }) +
    brim(light(c, 0.6)) +
    bobble(-86, 12),
  wool: (c: string) =>
    toon(curve('-48 0, -40 -40, 0 -58, 40 -40, 48 0'), c, {
      on: stroke('M-44 -22L-28 -34L-14 -22L0 -34L14 -22L28 -34L44 -22', 6, SNOW),
    }) +
    brim(light(c, 0.6)) +
    bobble(0, -66),
};
type WinterHat = keyof typeof winterHats;

const WAFFLE = '#eeb566';
const CHERRY = '#e23b4e';

const cherry = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    rod('M0 -8Q4 -30 20 -36', 5, '#5a8f3d') + toon(oval(0, 0, 14), CHERRY, { line: 6, cut: [-3, -4] }),
    0,
    size,
  );
const wafer = (x: number, turn: number) =>
  move(
    x,
    0,
    toon(slab(-10, -74, 20, 84, 9), WAFFLE, {
      line: 6,
      on: stroke('M-10 -50L10 -60M-10 -28L10 -38M-10 -6L10 -16', 5, '#b87335'),
    }),
    turn,
  );

/** What stands on ice cream, drawn around the top of the head like the hats. */
const toppings = {
  cone: () =>
    toon('M-50 0L8 -96L52 0Z', WAFFLE, {
      on: stroke('M-58 -24L24 20M-40 -60L60 -6M44 -64L-30 12M70 -34L6 12', 5, '#b87335'),
    }) + toon(slab(-60, -12, 122, 24, 12), WAFFLE, { line: 7, cut: [-2, -6] }),
  cup: (c: string) =>
    toon('M-48 4L-36 -62Q0 -70 36 -62L50 4Z', SNOW, {
      on: flat(slab(-32, -72, 16, 80, 0), c) + flat(slab(-2, -72, 16, 80, 0), c) + flat(slab(28, -72, 16, 80, 0), c),
    }) + toon(slab(-56, -6, 112, 16, 8), SNOW, { line: 6, cut: [-2, -4] }),
  cream: () =>
    toon(curve('-54 2, -58 -20, -34 -30, -38 -46, -8 -72, 24 -52, 30 -34, 56 -22, 54 2, 0 12'), IVORY, {
      on: stroke('M-40 -14Q4 -6 44 -22M-24 -38Q6 -32 24 -44', 6, '#e3c9a4'),
    }) + cherry(-4, -76, 1.1),
  wafers: () => wafer(-24, -24) + wafer(22, 18) + cherry(0, -8, 1.2),
};
type Topping = keyof typeof toppings;

const mitten = (c: string, size: number) =>
  move(
    0,
    0,
    toon(oval(-16, -2, 9, 11), c, { line: 6, cut: [-2, -3] }) +
      toon(oval(0, -12, 17, 21), c, { line: 6, cut: [-3, -4] }) +
      bit(slab(-14, 4, 28, 11, 5), SNOW, 5),
    0,
    size,
  );
const twigArm = (side: number, c: string, hand: number) =>
  rod(`M0 0L${44 * side} -26`, 9, TWIG) + move(48 * side, -32, mitten(c, hand), 40 * side);
/** An arm made of a wafer, with a spoon or, for a `hand` above 1, a very large mitten. */
const waferArm = (side: number, c: string, hand: number) => {
  const spoon = toon(oval(0, -14, 14, 20), '#c9d6e6', { line: 6, cut: [-3, -4] });
  return rod(`M0 0L${44 * side} -26`, 9, WAFFLE) + move(48 * side, -32, hand > 1 ? mitten(c, hand) : spoon, 40 * side);
};

const hoof = (c: string) =>
  toon(slab(-22, -26, 44, 42, 10), c, { line: 7, on: flat(slab(-24, 0, 48, 20, 0), '#3d3350') });
const horn = (side: number) =>
  toon(curve([0, 34, 62, 58, 40, 26, 0].map((x, i) => [x * side, [14, 12, -14, -62, -26, -14, -14][i]])), IVORY, {
    line: 7,
    cut: [-3, -5],
  });

export const eventBodies = {
  bull: (c: string, mane: string): Creature => ({
    fall: 'flop',
    at: { body: [0, -92], head: [40, 4], tail: [-88, -6], leg_b: [44, -16], leg_f: [-48, -16] },
    sight: [
      [-18, -16, 0.95],
      [26, -16, 0.82],
    ],
    eyes: ['fierce', '#ffc431', c],
    art: {
      tail: rod('M6 0Q-26 4 -24 -28', 9, c) + toon(curve('-24 -20, -38 -38, -22 -66^, -10 -38'), mane, { line: 6 }),
      leg_b: hoof(shade(c, 0.25)),
      leg_f: hoof(c),
      body:
        toon(curve('-10 -84, 52 -64, 78 0, 62 56, 0 66, -72 58, -98 6, -72 -52'), c, { cut: [-9, -10] }) +
        toon(
          curve('-66 -50^, -56 -84^, -36 -76^, -18 -104^, 2 -86^, 28 -98^, 44 -60, 0 -30, -22 -44^, -40 -32^'),
          mane,
          {
            line: 7,
          },
        ) +
        bit('M-54 -18L-74 18H-58L-66 46L-34 6H-50L-38 -18Z', '#ffc431', 5),
      head:
        move(-36, -44, horn(-1)) +
        move(38, -44, horn(1)) +
        toon(curve('2 -62, 44 -50, 56 -6, 44 40, 0 48, -44 34, -54 -10, -40 -50'), c, { cut: [-7, -8] }) +
        toon(curve('-24 -56, 0 -76^, 28 -56, 18 -40^, 4 -48^, -10 -38^'), mane, { line: 6, cut: [-3, -4] }) +
        stroke('M-38 -42L-4 -30M14 -30L42 -40', 8, shade(c, 0.6)) +
        toon(oval(12, 28, 44, 27), '#f2b39a', { line: 7, cut: [-4, -6] }) +
        flat(oval(-4, 24, 6, 8) + oval(30, 24, 5, 8), ink) +
        rod('M0 34Q-6 62 14 62Q32 62 27 34', 6, '#ffc431', 4),
    },
  }),
  /** A `hand` of 2 is a very large mitten. */
  snowman: (c: string, hat: WinterHat, hand: number, beard?: boolean): Creature => ({
    fall: 'melt',
    at: { body: [0, -84], head: [12, -46], hat: [-8, -42], wing_f: [-52, 14], wing_b: [52, 10], fire: [70, -10] },
    sight: [
      [-16, -10, 0.85],
      [22, -10, 0.72],
    ],
    eyes: ['round', shade(c, 0.2)],
    art: {
      wing_f: twigArm(-1, c, hand),
      wing_b: twigArm(1, c, hand),
      body:
        toon(curve('0 -24, 56 -4, 76 44, 54 78, 0 84, -54 78, -76 44, -56 -4'), SNOW, { ...FROST, cut: [-10, -10] }) +
        flat(oval(22, 36, 7) + oval(22, 60, 7), ink) +
        toon(oval(4, -48, 56, 50), SNOW, { ...FROST, cut: [-8, -8] }) +
        toon('M-40 -2L-50 48L-24 52L-16 2Z', c, { line: 6, on: stroke('M-50 32L-20 38', 6, light(c, 0.6)) }) +
        toon(curve('-50 -18, 4 -6, 56 -18, 58 2, 4 16, -52 2'), c, { line: 7, cut: [-3, -5] }),
      head:
        (beard
          ? toon('M-30 16Q4 8 42 16L36 56L26 38L16 76L4 42L-8 64L-16 36L-26 48Z', '#bfeaff', { line: 6, cut: [-3, -4] })
          : cheeks(-34, 38, 14) + mouth('smirk', -2, 22, 0.8)) +
        toon(curve('8 0, 62 8^, 8 18, 2 9'), '#ff8a2b', { line: 6, cut: [-2, -4] }),
      hat: winterHats[hat](c),
    },
  }),
  /** Two scoops, with a sauce that runs down between them. */
  sundae: (c: string, scoop: string, topping: Topping, hand: number, beard?: boolean): Creature => ({
    fall: 'melt',
    at: { body: [0, -84], head: [12, -46], hat: [-8, -42], wing_f: [-52, 14], wing_b: [52, 10], fire: [70, -10] },
    sight: [
      [-16, -10, 0.85],
      [22, -10, 0.72],
    ],
    eyes: ['round', shade(c, 0.35)],
    art: {
      wing_f: waferArm(-1, CHERRY, hand),
      wing_b: waferArm(1, CHERRY, hand),
      body:
        toon(curve('0 -24, 56 -4, 78 44, 62 76, 34 84, 22 76, 0 86, -24 76, -40 86, -62 74, -78 44, -56 -4'), scoop, {
          cut: [-10, -10],
        }) +
        toon(oval(4, -48, 56, 50), c, { cut: [-8, -8] }) +
        toon(
          curve('-56 -20, 4 -10, 62 -20, 64 10, 52 26, 40 8, 22 6, 14 40, -2 42, -8 10, -26 10, -34 30, -48 28, -58 2'),
          '#7a4630',
          {
            line: 7,
            cut: [-3, -5],
          },
        ),
      head:
        (beard
          ? toon('M-30 16Q4 8 42 16L36 56L26 38L16 76L4 42L-8 64L-16 36L-26 48Z', IVORY, { line: 6, cut: [-3, -4] })
          : cheeks(-34, 38, 14) + mouth('smirk', -2, 22, 0.8)) +
        toon(oval(46, 12, 15, 14), CHERRY, { line: 6, cut: [-3, -4] }),
      hat: toppings[topping](c),
    },
  }),
  scoop: (c: string, topping: Topping): Creature => ({
    fall: 'melt',
    at: { body: [0, -70], head: [18, 6], hat: [0, -58] },
    sight: [
      [-22, 0, 1.2],
      [30, 0, 1],
    ],
    eyes: ['round', shade(c, 0.35)],
    art: {
      body: toon(
        curve('2 -72, 52 -56, 78 -6, 92 46, 72 70, 44 58, 20 72, -8 60, -36 72, -62 60, -90 50, -76 -6, -50 -56'),
        c,
        {
          cut: [-9, -10],
        },
      ),
      head: cheeks(-46, 52, 24) + mouth('grin', 6, 26, 1.1),
      hat: move(0, 0, toppings[topping](c), -6, 1.05),
    },
  }),
  snowlet: (c: string, hat: WinterHat): Creature => ({
    fall: 'melt',
    at: { body: [0, -70], head: [18, 6], hat: [0, -58] },
    sight: [
      [-22, 0, 1.2],
      [30, 0, 1],
    ],
    eyes: ['round', shade(c, 0.2)],
    art: {
      body:
        toon(curve('2 -72, 52 -56, 78 -6, 88 46, 70 68, 0 70, -72 68, -90 46, -76 -6, -50 -56'), '#d6eeff', {
          tone: '#9cc8f0',
          cut: [-9, -10],
        }) + spark(-52, -22, 30, -64),
      head: cheeks(-46, 52, 24) + mouth('grin', 6, 26, 1.1),
      hat: move(0, 0, winterHats[hat](c), -6, 1.15),
    },
  }),
};
