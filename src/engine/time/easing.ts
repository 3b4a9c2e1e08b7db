/** Easings map the share of the time gone by to the share of the way. */

export type Easing = (t: number) => number;

const OVERSHOOT = 1.70158;

const curves = {
  sine: (t) => 1 - Math.cos((t * Math.PI) / 2),
  quad: (t) => t ** 2,
  cubic: (t) => t ** 3,
  quart: (t) => t ** 4,
  quint: (t) => t ** 5,
  expo: (t) => (t === 0 ? 0 : 2 ** (10 * (t - 1))),
  back: (t) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  elastic: (t) => (t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3)),
} satisfies Record<string, Easing>;

type EasingName = 'linear' | `${keyof typeof curves}${'In' | 'Out' | 'InOut'}`;

const variants = ([name, curve]: [string, Easing]): [string, Easing][] => [
  [`${name}In`, curve],
  [`${name}Out`, (t) => 1 - curve(1 - t)],
  [`${name}InOut`, (t) => (t < 0.5 ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2)],
];

export const easing = {
  linear: (t) => t,
  ...Object.fromEntries(Object.entries(curves).flatMap(variants)),
} as Record<EasingName, Easing>;
