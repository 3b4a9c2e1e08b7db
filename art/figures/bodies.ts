/** Torsos, limbs and what hangs from the back. Each is drawn around the joint it turns on. */
import { bit, curve, dim, flat, ink, light, oval, shade, slab, spark, stroke, THIN, toon } from './pen';

/** Torsos are drawn with the middle of the body at 0,0, the neck at y = -44 and the hips at 40. */
const trunk = curve('-24 -46, 26 -46, 40 -16, 44 18, 36 42, 2 48, -34 42, -44 18, -38 -16');
const gown = curve('-24 -46, 26 -46, 40 -10, 50 24, 60 58^, 32 65, 2 61, -30 65, -60 57^, -50 22, -38 -12');
/** A torso's clothes or armour, with the shadow of the chin on them. */
const clad = (d: string, c: string, on = '', options?: Parameters<typeof toon>[2]) =>
  toon(d, c, { ...options, on: on + dim(oval(10, -46, 46, 17)) });
const belt = (c: string, y = 16) =>
  toon(`M-46 ${y - 8}Q2 ${y + 6} 46 ${y - 8}L46 ${y + 8}Q2 ${y + 22} -46 ${y + 8}Z`, c, { line: 6, cut: [-2, -4] }) +
  bit(slab(2, y - 3, 24, 20, 5), '#ffc431', 5);

export const torsos = {
  tunic: (c: string, trim: string) => clad(trunk, c, flat('M-10 -50L14 -16L38 -50Z', trim)) + belt(shade(trim, 0.35)),
  armour: (c: string, trim: string) =>
    clad(trunk, c, stroke('M-50 24Q2 40 50 24', THIN, ink)) +
    stroke('M10 -40Q16 -10 10 28', THIN) +
    toon(curve('-28 -52, 2 -40, 32 -52, 34 -38, 4 -24, -32 -38'), trim, { line: 6, cut: [-2, -4] }) +
    spark(-22, -12, 24, -78),
  apron: (c: string, apron: string) =>
    clad(trunk, c) +
    toon('M-18 -40Q10 -32 34 -40L44 22Q40 46 6 46Q-24 46 -26 22Z', apron, { line: 6, cut: [-4, -5] }) +
    bit(slab(-6, 6, 32, 20, 7), light(apron, 0.5)),
  robe: (c: string, trim: string) =>
    clad(
      gown,
      c,
      stroke('M-66 52Q2 66 66 52', 13, trim) + stroke('M-22 24Q-28 40 -30 50M24 28Q30 40 30 50', THIN, shade(c, 0.45)),
    ) + belt(trim, 6),
  dress: (c: string, trim: string) =>
    clad(
      gown,
      c,
      flat('M-8 -48Q18 -18 34 -48L36 80H8Q-4 20 -8 -48Z', trim) + stroke('M-8 -44Q2 20 6 72M34 -42Q30 20 36 70', THIN),
    ) + belt(light(c, 0.3), 2),
  coat: (c: string, shirt: string) =>
    clad(gown, c, flat('M2 -50H34L40 80H10Q-2 20 2 -50Z', shirt) + stroke('M2 -44Q-2 10 10 72M34 -44Q44 10 40 70', 5)) +
    [-14, 8, 30].map((y) => flat(oval(21 + y * 0.1, y, 4.5), ink)).join('') +
    toon(curve('-30 -50, 0 -42, 8 -14^, -24 -28'), light(c, 0.25), { line: 5, cut: [-2, -3] }),
  fur: (c: string, belly: string) =>
    `${toon(curve('-24 -46, 26 -46, 46 -20, 58 6^, 50 16, 56 38^, 38 40, 24 56^, 4 48, -18 56^, -32 42, -56 40^, -48 16, -56 4^, -42 -20'), c, { on: flat(oval(14, 14, 28, 30), belly) + dim(oval(10, -46, 50, 17)) })}`,
  belly: (c: string, belly: string) => clad(trunk, c, flat(oval(16, 6, 30, 38), belly)),
  sheet: (c: string) =>
    `${toon(curve('-30 -50, 32 -50, 48 0, 64 58, 66 78^, 42 64, 24 80^, 4 64, -16 80^, -34 64, -60 78^, -56 40, -44 -6'), c, { on: stroke('M-24 0Q-32 30 -30 50M20 0Q30 30 26 50', THIN, shade(c, 0.4)) + dim(oval(10, -30, 52, 16)) })}`,
  bones: (c: string) =>
    toon(slab(-8, -48, 22, 96, 8), c, { line: 6, cut: [-3, -3] }) +
    [-30, -8, 14].map((y, i) => toon(slab(-32 + i * 3, y, 70 - i * 6, 15, 7), c, { line: 6, cut: [-2, -4] })).join('') +
    toon(curve('-28 34, 32 34, 28 52, -22 52'), c, { line: 6, cut: [-3, -4] }),
  barrel: (c: string, hoop: string) =>
    toon('M-40 -40Q2 -52 44 -40Q62 4 44 48Q2 60 -40 48Q-58 4 -40 -40Z', c, {
      on: stroke('M-16 -50Q-26 4 -16 60M18 -50Q28 4 18 60', THIN, shade(c, 0.5)),
    }) +
    [-24, 30]
      .map((y) =>
        toon(`M-50 ${y - 6}Q2 ${y + 8} 54 ${y - 6}V${y + 8}Q2 ${y + 22} -50 ${y + 8}Z`, hoop, {
          line: 5,
          cut: [-2, -3],
        }),
      )
      .join(''),
  bark: (c: string, moss: string) =>
    `${clad(trunk, c, stroke('M-20 -40Q-14 0 -24 44M14 -44Q22 0 12 50', 5, shade(c, 0.4)) + flat('M-50 -50H50V-22Q36 -8 24 -22Q10 0 -4 -20Q-20 -6 -30 -22Q-44 -10 -50 -26Z', moss))}`,
  ogre: (c: string, cloth: string) =>
    toon(curve('-40 -58, 44 -58, 74 -20, 84 24, 62 58, 4 66, -60 58, -80 22, -68 -20'), c, {
      on: flat(oval(22, 14, 50, 44), light(c, 0.3)),
    }) +
    stroke('M20 34l5 6', 6) +
    toon(curve('-76 36, 4 58, 82 36, 70 70, 40 64, 22 82, 0 68, -22 82, -42 66, -68 70'), cloth, { line: 7 }),
  /** A dragon with a napkin around its neck. */
  dragon: (c: string, belly: string) =>
    toon(curve('-40 -58, 44 -58, 70 -18, 80 26, 60 60, 4 68, -58 60, -78 24, -64 -20'), c, {
      on: flat(oval(24, 20, 48, 54), belly) + stroke('M-30 6H90M-30 26H90M-24 46H80', 5, shade(belly, 0.25)),
    }) +
    toon('M-20 -62L70 -62L30 14Z', '#ffffff', {
      line: 7,
      on: stroke('M-30 -44H80M-30 -22H80M10 -70V20M36 -70V20', 9, '#f2a0a0'),
    }),
};

/** Legs are drawn with the hip at 0,0 and the ground at y = 46. */
export const legs = {
  boots: (trousers: string, boot: string) =>
    toon(slab(-11, -12, 23, 40, 9), trousers, { line: 7, cut: [-4, -3] }) +
    toon(curve('-15 14, 14 14, 18 24, 31 31, 33 46^, -16 46^'), boot, { line: 7, cut: [-3, -5] }) +
    stroke('M-8 20H9', 4, light(boot, 0.35)),
  claws: (skin: string) =>
    toon(slab(-7, -10, 14, 46, 6), skin, { line: 6, cut: [-2, -2] }) +
    toon(curve('-10 32, 12 30, 30 38, 32 46^, -16 46^'), skin, { line: 6, cut: [-2, -4] }) +
    stroke('M11 38V45M21 40V45', 4),
  paws: (fur: string) =>
    toon(curve('-17 -10, 15 -10, 18 18, 34 30, 32 46, -14 46, -22 26'), fur, { line: 7, cut: [-4, -5] }) +
    stroke('M14 37V45M24 38V44', 4),
};

/** Arms are drawn with the shoulder at 0,0. The hand hangs at y = 42. */
export const ARM = 42;
export const arms = {
  sleeve: (cloth: string, hand: string) =>
    toon(oval(0, ARM, 15), hand, { line: 7, cut: [-3, -4] }) +
    toon(curve('-14 -8, 8 -14, 15 2, 18 30, 0 35, -17 30'), cloth, { line: 7, cut: [-4, -4] }),
  plate: (steel: string, hand: string) =>
    toon(slab(-12, 0, 24, 34, 8), shade(steel, 0.2), { line: 7, cut: [-3, -2] }) +
    toon(oval(0, ARM, 16), hand, { line: 7, cut: [-3, -4] }) +
    toon(oval(0, 2, 22, 19), steel, { line: 7, cut: [-4, -5] }) +
    spark(-7, -5, 10),
  bare: (skin: string) =>
    toon(curve('-13 -8, 8 -14, 14 8, 15 28, 18 44, 2 58, -15 50, -14 26'), skin, { line: 7, cut: [-4, -5] }),
  flipper: (skin: string) =>
    toon(curve('-12 -8, 10 -12, 18 20, 12 52, -4 58, -16 30'), skin, { line: 7, cut: [-4, -5] }),
  bone: (tint: string) =>
    toon(slab(-6, -4, 13, 42, 6), tint, { line: 6, cut: [-2, -2] }) +
    toon(oval(0, ARM, 13), tint, { line: 6, cut: [-3, -4] }),
};

/** Capes and wings are drawn around the point between the shoulders. */
export const backs = {
  cape: (c: string) =>
    toon(curve('22 -8, -14 -10, -46 30, -74 84, -56 92^, -34 84, -16 96^, 6 86, 24 92^, 30 40'), c, { cut: [-4, -8] }),
  collar: (c: string, lining: string) =>
    toon(curve('20 0, -14 -6, -50 30, -70 92^, -44 84, -24 98^, 0 86, 22 96^, 30 40'), c) +
    toon(curve('-30 16, -62 -18, -88 -78^, -44 -56, 0 -44, 50 -56, 84 -84^, 68 -20, 36 16'), lining),
  feathers: (c: string, d: string, e?: string) =>
    (e ? toon(curve('0 22, -34 -6, -62 -84, -88 -100, -96 -64, -76 -4, -30 44'), e) : '') +
    toon(curve('0 30, -50 20, -96 -36, -112 -8, -96 40, -40 66'), d) +
    toon(curve('0 34, -48 36, -104 8, -110 40, -76 70, -24 74'), c),
  tail: (c: string) => toon(curve('0 50, -40 58, -74 40, -92 6^, -96 52, -66 88, 0 84'), c),
  wings: (c: string, skin: string) =>
    toon(curve('-10 70, -60 84, -120 70, -142 30^, -150 90, -110 124, -10 116'), c) +
    toon(curve('-138 44, -172 26, -150 -8^, -116 20'), '#ffb52e', { line: 7, cut: [-3, -4] }) +
    toon(curve('-4 24, -50 -46, -136 -108^, -146 -50, -176 -10^, -134 -8, -126 34^, -84 20, -56 52^, -14 54'), skin, {
      on: stroke('M-4 30Q-70 -40 -132 -102M-4 34Q-80 -10 -170 -10M-4 38Q-60 20 -124 32', 8, c),
    }),
};
