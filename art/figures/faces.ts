/** Eyes, brows, mouths. All stand in head space: centre of the skull at 0,0, looking to the right. */
import { bit, clip, curve, flat, ink, move, oval, stroke, THIN } from './pen';

/** Where the two eyes stand, the near one first: x, y, size in x. */
export type Sight = number[][];
const SIGHT: Sight = [
  [4, 8, 1],
  [46, 8, 0.84],
];

const both = (draw: (eye: number) => string, sight = SIGHT) =>
  sight.map(([x, y, s], i) => move(x, y, draw(i), 0, s, 1)).join('');

const ball = (iris: string, rx = 15, ry = 20) => {
  const white = oval(0, 0, rx, ry);
  return (
    clip(
      white,
      flat(white, '#ffffff') +
        flat(oval(4, 2, rx * 0.68, ry * 0.74), ink) +
        flat(oval(5, 9, rx * 0.42, ry * 0.3), iris),
    ) +
    stroke(white, THIN) +
    flat(oval(0, -6, 4.6, 5.4), '#ffffff') +
    flat(oval(8, 8, 2.2), '#ffffff')
  );
};
const eyelid = (angle: number, skin: string) => {
  const cover = curve([
    [-22, -30],
    [22, -30],
    [20, -4 + angle, 1],
    [-20, -4 - angle, 1],
  ]);
  return clip(oval(0, 0, 15, 20), flat(cover, skin)) + stroke(`M-15 ${-4 - angle * 0.7}L15 ${-4 + angle * 0.7}`, 6);
};

/** The upper eyelid, along the top of the eyeball. */
const LID = 'M-14.3 -6A15 20 0 0 1 14.3 -6';

interface Gaze {
  iris: string;
  lid: string;
  sight?: Sight;
}

/** Open eyes. */
export const eyes = {
  round: ({ iris, sight }: Gaze) => both(() => ball(iris) + stroke(LID, 8), sight),
  lashes: ({ iris, sight }: Gaze) =>
    both((i) => ball(iris) + stroke(LID, 9) + (i ? '' : stroke('M-15 -10l-9 -5M-12 -16l-7 -8', 5)), sight),
  sleepy: ({ iris, lid, sight }: Gaze) => both(() => ball(iris) + eyelid(1, lid), sight),
  fierce: ({ iris, lid, sight }: Gaze) => both((i) => ball(iris) + eyelid(i ? -7 : 7, lid), sight),
  /** Eyes that are all pupil, for small and harmless figures. */
  cute: ({ iris, sight }: Gaze) =>
    both(
      () =>
        flat(oval(0, 0, 16, 20), ink) +
        flat(curve('-10 6, 0 10, 10 6, 6 16, -6 16'), iris) +
        flat(oval(-4, -8, 6, 7), '#ffffff') +
        flat(oval(6, 5, 3), '#ffffff'),
      sight,
    ),
  dots: ({ sight }: Gaze) => both(() => flat(oval(0, 0, 9, 13), ink) + flat(oval(-2, -5, 3.4, 4), '#ffffff'), sight),
  /** Eyes that glow in the dark of a helmet or a hood. */
  glow: ({ iris, sight }: Gaze) =>
    both(() => flat(oval(0, 0, 9, 12), iris) + flat(oval(-1, -3, 4, 5), '#ffffff'), sight),
  beady: ({ sight }: Gaze) =>
    both(() => bit(oval(0, 0, 15, 16), '#ffffff') + flat(oval(4, 1, 6), ink) + flat(oval(2, -2, 2), '#ffffff'), sight),
};

export const shut = (tint = ink, sight?: Sight) => both(() => stroke('M-13 2Q0 12 13 2', 6, tint), sight);
export const happy = (tint = ink, sight?: Sight) => both(() => stroke('M-13 6Q0 -12 13 6', 6.5, tint), sight);
export const dizzy = (tint = ink, sight?: Sight) =>
  both(() => stroke('M-10 -10L10 10M10 -10L-10 10', 6.5, tint), sight);

export const brows = {
  none: () => '',
  calm: (c: string) => stroke('M-12 -26Q2 -34 16 -28M36 -29Q48 -34 58 -26', 7, c),
  angry: (c: string) => stroke('M-14 -30L18 -18M34 -18L55 -27', 8, c),
  worried: (c: string) => stroke('M-12 -22Q2 -34 14 -34M37 -34Q49 -33 57 -23', 7, c),
  cocky: (c: string) => stroke('M-14 -22L16 -20M33 -31Q44 -42 54 -32', 8, c),
  bushy: (c: string) =>
    bit(curve('-20 -20, -8 -34, 16 -30, 20 -18, 0 -20'), c) + bit(curve('34 -18, 40 -31, 58 -32, 66 -18, 50 -20'), c),
};

const open = (d: string, extra = '') =>
  clip(d, flat(d, '#7a1f3d') + flat(oval(28, 52, 14, 9), '#ff7a86') + extra) + stroke(d, THIN);
export const mouths = {
  none: () => '',
  smile: () => stroke('M12 35Q26 47 42 34', 5),
  grin: () => open('M8 33Q28 38 48 32Q46 54 28 54Q10 54 8 33Z', flat('M0 26H56V38Q28 43 0 39Z', '#ffffff')),
  shout: () => open('M12 32Q28 26 44 31Q50 56 28 57Q8 56 12 32Z', flat('M0 22H56V35Q28 38 0 35Z', '#ffffff')),
  smirk: () => stroke('M14 40Q32 44 46 30M46 30l4 3', 5),
  oh: () => open(oval(29, 42, 8, 10)),
  flatly: () => stroke('M16 40H42', 5),
  fangs: () =>
    open('M8 33Q28 39 50 32Q46 50 28 50Q12 50 8 33Z') + bit('M14 35l4 12l6 -10ZM36 36l4 11l6 -12Z', '#ffffff', 3),
  buck: () => stroke('M10 35Q26 46 46 34', 5) + bit('M22 40h8v10q-4 2 -8 0ZM30 40h8v9q-4 2 -8 0Z', '#ffffff', 3),
  tongue: () => stroke('M10 35Q26 46 46 34', 5) + bit('M28 40Q44 38 42 50Q40 59 33 56Q27 52 28 40Z', '#ff7a86', 3.5),
};

export const blush = (tint = '#ff8d8d') =>
  `<g opacity=".55">${flat(oval(-20, 30, 11, 7), tint)}${flat(oval(55, 30, 6, 6), tint)}</g>`;

/** The mouths for creatures: centred on 0,0. */
export const faces = Object.fromEntries(Object.entries(mouths).map(([name, draw]) => [name, move(-28, -42, draw())]));
