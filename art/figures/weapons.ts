/**
 * Weapons, oversized like toys. The grip is at 0,0, and the blade, tip or muzzle points up (y negative).
 * `fire` is the muzzle or tip, where projectiles start.
 */
import { bit, curve, flat, ink, move, oval, rod, shade, slab, spark, stroke, THIN, toon } from './pen';

const WOOD = '#c9803f';
export const STEEL = '#cfdde8';
const GOLD = '#ffc431';
const pole = (top: number, bottom: number, c = WOOD, width = 14) =>
  toon(slab(-width / 2, top, width, bottom - top, 6), c, { line: 7, cut: [-4, 0] });

export interface Weapon {
  art: string;
  fire: number[];
  /** A bow's string in each state, and the arrow on it. */
  string?: Record<string, string>;
  arrow?: string;
  /** How far a gun stretches when it goes off. */
  springs?: number;
}

const give = (art: string, x = 0, y = -110, more: Partial<Weapon> = {}): Weapon => ({ art, fire: [x, y], ...more });

/** A bowstring at rest, pulled, and just let go; the bow's ends are 72 to each side. */
const cord = Object.fromEntries(
  Object.entries({ string: 20, drawn: 46, slack: 2 }).map(([name, depth]) => [
    name,
    stroke(`M-72 0L0 ${depth}L72 0`, 6) + stroke(`M-72 0L0 ${depth}L72 0`, 3, '#fff5de'),
  ]),
);
const arrow = (head: string) =>
  rod('M0 34V-62', 5, '#f3cf95', 4) +
  toon('M-13 -56L0 -86L13 -56Z', head, { line: 6, cut: [-3, -3] }) +
  toon('M0 40l-12 8v-22l12 -8l12 8v22Z', '#f2524b', { line: 5, cut: [-2, -3] });

export const weapons = {
  sword: (blade = WOOD, guard = GOLD) =>
    give(
      pole(-14, 26, '#7a4a33', 13) +
        toon('M-17 -18L-15 -116L0 -138L15 -116L17 -18Z', blade, { on: stroke('M2 -24V-112', 5, shade(blade, 0.25)) }) +
        toon(slab(-34, -28, 68, 17, 8), guard, { line: 7, cut: [-2, -5] }) +
        toon(oval(0, 28, 10), guard, { line: 6, cut: [-2, -3] }) +
        spark(-7, -92, 28, -88),
      0,
      -130,
    ),
  peel: () =>
    give(
      pole(-70, 44, WOOD, 13) +
        toon(curve('-12 -60, -42 -76, -46 -130, -28 -152, 28 -152, 46 -130, 42 -76, 12 -60'), '#f0bd77', {
          on: stroke('M-20 -82V-136M12 -84V-134', THIN, '#d0924f'),
        }) +
        toon(oval(0, -112, 29, 24), '#f29c3a', { line: 6, cut: [-4, -5] }) +
        stroke('M-14 -120l10 12M2 -124l10 12', 5, '#fff0cf'),
      0,
      -140,
    ),
  fork: (c = STEEL) =>
    give(
      pole(-62, 46, '#8a5a3b', 13) +
        toon(
          'M-36 -134Q-36 -146 -28 -146Q-20 -146 -20 -134V-104H-8V-138Q-8 -150 0 -150Q8 -150 8 -138V-104H20V-134Q20 -146 28 -146Q36 -146 36 -134V-92Q34 -66 8 -62H-8Q-34 -66 -36 -92Z',
          c,
        ) +
        spark(-27, -108, 26, -88),
      0,
      -146,
    ),
  swordfish: (c = '#5b8fd8') =>
    give(
      toon(curve('0 12, -24 40^, 0 32, 24 40^'), c, { line: 7 }) +
        toon('M-5 -96L0 -176L6 -96Z', '#e8eef4', { line: 7, cut: [-3, 0] }) +
        toon(curve('0 -104, 22 -78, 22 -34, 8 16, -8 16, -22 -34, -22 -78'), c, {
          on: flat(curve('0 -110, -8 -60, -6 20, -40 20, -40 -100'), '#dff0fb'),
        }) +
        toon(curve('18 -70, 48 -62^, 22 -34'), shade(c, 0.15), { line: 6, cut: [-2, -3] }) +
        bit(oval(6, -80, 8), '#ffffff', 4) +
        flat(oval(7, -80, 3.5), ink) +
        stroke('M-10 -62Q0 -56 12 -62', 4),
      0,
      -170,
    ),
  club: (c = '#a8703f', leaf?: string) =>
    give(
      toon(curve('-9 26, -10 -30, -28 -80, -26 -122, 0 -138, 26 -122, 28 -78, 10 -30, 9 26'), c, {
        on: `${stroke('M-10 -60Q-16 -90 -8 -118M12 -70Q16 -92 10 -110', 5, shade(c, 0.4))}`,
      }) +
        (leaf
          ? `${toon(curve('20 -112, 44 -140, 70 -132^, 56 -108, 26 -98'), leaf, { line: 6, cut: [-3, -4] })}`
          : `${[
              [-24, -96],
              [25, -104],
              [0, -70],
            ]
              .map(([x, y]) => bit(oval(x, y, 8), STEEL, 5))
              .join('')}`),
      0,
      -130,
    ),
  clock: (c = '#f2524b') =>
    give(
      pole(-56, 40, '#6b4a8f', 14) +
        toon(oval(-26, -140, 20, 16), GOLD, { line: 7, cut: [-3, -4] }) +
        toon(oval(26, -140, 20, 16), GOLD, { line: 7, cut: [-3, -4] }) +
        stroke('M0 -136V-160', 9) +
        toon(oval(0, -98, 46), c) +
        bit(oval(0, -98, 31), '#fff9e6', 6) +
        stroke('M0 -98V-118M0 -98L14 -90', 6) +
        spark(-32, -120, 14, -45),
      0,
      -130,
    ),
  musket: (c = '#8a5a3b', barrel = '#7d8ba3') =>
    give(
      toon(curve('-8 -30, 12 -30, 16 16, 30 56^, -6 62^, -10 20'), c) +
        toon('M-9 -20L-10 -112L-22 -146H22L10 -112L9 -20Z', barrel) +
        toon(slab(-14, -62, 28, 14, 5), GOLD, { line: 6, cut: [-2, -3] }) +
        toon(slab(-14, -24, 28, 12, 5), GOLD, { line: 6, cut: [-2, -3] }) +
        bit(oval(0, -146, 23, 8), '#3b2a4a', 6) +
        toon(curve('12 -12, 30 -18, 28 2, 12 6'), STEEL, { line: 5, cut: [-2, -2] }),
      0,
      -150,
    ),
  anchorgun: () =>
    give(
      toon(curve('-8 -20, 12 -20, 14 18, 26 50^, -6 54^, -10 20'), '#a8703f') +
        toon(slab(-13, -76, 26, 66, 8), '#5a6f96') +
        rod('M0 -74V-146', 8, STEEL, 6) +
        rod('M-40 -104Q-34 -142 0 -146Q34 -142 40 -104', 9, STEEL, 5.5) +
        toon(slab(-18, -64, 36, 14, 5), GOLD, { line: 6, cut: [-2, -3] }),
      0,
      -150,
    ),
  /** A pepper mill with a crank, used as a gun. */
  grinder: (c = '#b5543a') =>
    give(
      toon(
        curve(
          '-26 40, -30 14, -16 -4, -24 -34, -14 -64, -26 -96, -20 -118, 20 -118, 26 -96, 14 -64, 24 -34, 16 -4, 30 14, 26 40',
        ),
        c,
      ) +
        toon(slab(-30, 6, 60, 16, 6), '#ffc431', { line: 6, cut: [-2, -4] }) +
        toon(slab(-26, -100, 52, 14, 6), '#ffc431', { line: 6, cut: [-2, -4] }) +
        bit(oval(0, -119, 21, 8), '#3b2a4a', 6) +
        rod('M-14 -48H-40V-70', 7, '#cfdde8', 5) +
        toon(oval(-40, -76, 10), '#f2524b', { line: 6, cut: [-2, -3] }) +
        spark(-10, -32, 18, -88),
      0,
      -126,
    ),
  glove: (c = '#f2524b') =>
    give(
      toon(curve('-8 -20, 12 -20, 14 18, 26 50^, -6 54^, -10 20'), '#6b4a8f') +
        toon(slab(-15, -56, 30, 52, 8), GOLD) +
        rod('M-14 -60L14 -68L-14 -78L14 -88L-12 -96', 5, STEEL, 4) +
        toon(curve('-22 -98, -34 -128, -16 -156, 18 -156, 36 -130, 24 -98'), c) +
        toon(curve('-26 -108, -46 -118, -42 -138, -22 -132, -14 -118'), c, { line: 6, cut: [-3, -4] }) +
        toon(slab(-24, -104, 48, 15, 7), '#fff5de', { line: 6, cut: [-2, -4] }) +
        spark(-6, -142, 18, -10),
      0,
      -150,
      { springs: 0.5 },
    ),
  bow: (c = '#3fa34d', tip = GOLD) =>
    give(
      rod('M-74 14Q-50 -22 0 -18Q50 -22 74 14', 11, c) +
        [-74, 74].map((x) => toon(oval(x, 14, 11), tip, { line: 6, cut: [-3, -3] })).join(''),
      0,
      -80,
      { string: cord, arrow: arrow(STEEL) },
    ),
  fishbow: () =>
    give(
      toon(
        curve('-80 42^, -72 18, -92 8^, -62 2, -24 -30, 24 -32, 62 -10, 80 18, 56 14, 24 -4, -20 -4, -58 20'),
        '#f78b6b',
        { on: stroke('M-40 -26V10M-20 -30V6M0 -34V6M20 -34V6', 5, '#ffd3b8') },
      ) +
        bit(oval(56, -2, 7), '#ffffff', 4) +
        flat(oval(57, -2, 3), ink),
      0,
      -80,
      { string: cord, arrow: arrow('#9fe0f5') },
    ),
  match: () =>
    give(
      pole(-116, 66, '#f3cf95', 15) +
        toon(curve('0 -112, -32 -130, -30 -166, -10 -182, -4 -216^, 20 -186, 36 -154, 28 -122'), '#ff8a2b', {
          tone: '#f2524b',
          on: flat(curve('2 -120, -14 -136, -4 -164, 4 -176^, 16 -150, 16 -128'), '#ffe27a'),
        }) +
        toon(oval(0, -116, 15, 18), '#d8344a', { line: 6, cut: [-4, -5] }),
      0,
      -160,
    ),
  trident: () =>
    give(
      `${pole(-104, 66, '#e0a23a', 13)}${rod('M-30 -148V-122Q-28 -104 0 -104Q28 -104 30 -122V-148', 9, GOLD)}<g opacity=".9">${bit(oval(0, -146, 25), '#aee8fa', 6)}</g>${spark(-9, -156, 12)}${bit(oval(26, -182, 9), '#aee8fa', 5)}`,
      0,
      -150,
    ),
  flystaff: () =>
    give(
      toon(
        curve(
          '-7 66, -10 -20, -4 -90, -28 -120, -20 -158, 16 -164, 32 -140, 14 -134, 2 -142, -6 -126, 12 -96, 9 -20, 7 66',
        ),
        '#a8703f',
      ) +
        move(
          -6,
          -192,
          bit(oval(-10, -12, 12, 7), '#dff6ff', 4) +
            bit(oval(10, -12, 12, 7), '#dff6ff', 4) +
            bit(oval(0, 0, 11, 12), '#5c4a7d', 5) +
            flat(oval(-4, -3, 3.4) + oval(5, -3, 3.4), '#ffffff'),
          0,
          1.25,
        ),
      0,
      -160,
    ),
  broom: () =>
    give(
      pole(-70, 76, '#8a5a3b', 13) +
        toon(
          curve('0 -60, -30 -86, -44 -150^, -24 -140, -14 -160^, 0 -144, 14 -162^, 26 -142, 46 -152^, 30 -86'),
          '#ffc431',
          { on: stroke('M-14 -84L-22 -130M0 -84V-136M14 -84L22 -130', THIN, '#d18a26') },
        ) +
        toon(slab(-20, -84, 40, 16, 7), '#7ad544', { line: 6, cut: [-2, -4] }),
      0,
      -140,
    ),
  book: (c = '#8f3d6e') =>
    give(
      toon('M-62 -34Q-30 -50 0 -34Q30 -50 62 -34V34Q30 20 0 36Q-30 20 -62 34Z', c) +
        bit('M-54 -42Q-26 -56 0 -40Q26 -56 54 -42V24Q26 12 0 28Q-26 12 -54 24Z', '#fff5de', 5) +
        stroke('M0 -40V28', THIN) +
        stroke(
          'M-42 -30Q-26 -36 -12 -28M-42 -14Q-26 -20 -12 -12M-42 2Q-26 -4 -12 4M12 -28Q26 -36 42 -30M12 -12Q26 -20 42 -14',
          4,
          '#c59a8b',
        ) +
        toon('M6 26l10 0v30l-5 -8l-5 8Z', '#f2524b', { line: 4, cut: [-1, -2] }),
      0,
      -60,
    ),
  sporestaff: () =>
    give(
      pole(-96, 66, '#f3dfb4', 14) +
        toon(curve('-46 -96, -36 -136, 0 -152, 36 -136, 46 -96, 0 -88'), '#9b62e8', {
          on: flat(oval(-16, -124, 9), '#fff5de') + flat(oval(16, -112, 8), '#fff5de'),
        }) +
        [
          [-40, -168],
          [4, -182],
          [42, -164],
        ]
          .map(([x, y], i) => bit(oval(x, y, 8 - i), '#c9f08a', 4))
          .join(''),
      0,
      -140,
    ),
  ladle: () =>
    give(
      rod('M0 60V-122Q0 -148 22 -146', 11, '#8fa3b8') +
        toon('M-42 -106H44Q42 -58 0 -58Q-40 -58 -42 -106Z', STEEL) +
        bit(oval(1, -106, 43, 12), '#f6a13c', 6) +
        flat(oval(-10, -107, 9, 4), '#7ad544') +
        flat(oval(16, -105, 8, 4), '#f2524b') +
        spark(-24, -82, 16, 60),
      0,
      -116,
    ),
  bell: (c = GOLD) =>
    give(
      pole(-70, 66, '#7fb5dd', 14) +
        toon(curve('-8 -150, 8 -150, 30 -128, 36 -86, 54 -66^, -54 -66^, -36 -86, -30 -128'), c) +
        toon(oval(0, -60, 14, 13), '#e08a2a', { line: 6, cut: [-3, -3] }) +
        toon(oval(0, -156, 10), c, { line: 6, cut: [-2, -3] }) +
        spark(-18, -112, 26, -80),
      0,
      -110,
    ),
  dipper: () =>
    give(
      pole(-86, 66, WOOD, 13) +
        toon(curve('0 -84, -26 -92, -32 -122, -24 -152, 0 -162, 24 -152, 32 -122, 26 -92'), '#ffb52e', {
          on: stroke('M-40 -102Q0 -90 40 -102M-40 -122Q0 -110 40 -122M-40 -142Q0 -130 40 -142', 6, '#d97a1e'),
        }) +
        toon(curve('20 -96, 32 -92, 30 -62, 22 -58, 16 -70'), '#ffd15c', { line: 5, cut: [-2, -3] }) +
        spark(-12, -148, 16, -30),
      0,
      -130,
    ),
  harp: (c = GOLD) =>
    give(
      move(
        16,
        22,
        stroke('M-22 -64L-22 30M-4 -74L-4 34M14 -72L14 32M32 -66L30 22', 4, '#b98a5a') +
          rod('M-42 34Q0 52 34 30Q58 -20 54 -92', 11, shade(c, 0.2)) +
          rod('M-42 34Q-54 -40 -40 -80Q-16 -96 8 -80Q36 -66 54 -92', 12, c),
        0,
        0.78,
      ),
      30,
      -40,
    ),
  lantern: (c = '#7ad544') =>
    give(
      rod('M0 66V-126Q2 -156 34 -150', 10, '#6b4a8f') +
        move(
          40,
          -108,
          stroke('M0 -40V-26', 6) +
            toon(slab(-26, -20, 52, 54, 12), '#ffe27a', { on: flat(oval(2, 12, 13, 17), '#ff9a2b') }) +
            stroke('M-10 -20V34M10 -20V34', THIN) +
            toon('M-28 -14L-16 -34H16L28 -14Z', c, { line: 6, cut: [-2, -4] }) +
            toon(slab(-28, 28, 56, 12, 5), c, { line: 6, cut: [-2, -3] }),
        ),
      40,
      -100,
    ),
  mic: () =>
    give(
      pole(-110, 66, '#5a4a78', 12) +
        toon(oval(0, -132, 27, 30), '#dfe6ee', {
          on: stroke('M-30 -140H30M-30 -124H30M-12 -164V-100M10 -164V-100', 4, '#9aa7bd'),
        }) +
        toon(slab(-22, -112, 44, 15, 7), GOLD, { line: 6, cut: [-2, -4] }),
      0,
      -140,
    ),
  bone: () =>
    give(
      toon(curve('-8 30, -9 -92, -30 -104, -26 -130, -4 -126, 12 -136, 30 -120, 22 -100, 9 -90, 8 30'), '#fff0d8'),
      0,
      -120,
    ),
  tree: () =>
    give(
      toon(curve('-14 36, -14 -60, -30 -120, -22 -190, 22 -194, 34 -124, 16 -60, 14 36'), '#a8703f', {
        on: stroke('M-8 -80Q-14 -130 -6 -170M12 -90Q18 -130 10 -160', 6, '#7d4b34'),
      }) +
        bit(oval(0, -192, 24, 9), '#f3cf95', 6) +
        toon(curve('24 -140, 52 -172, 88 -160^, 70 -130, 32 -116'), '#7ad544', { line: 6 }),
      0,
      -180,
    ),
};
