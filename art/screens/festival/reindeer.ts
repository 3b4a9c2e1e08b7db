/** The reindeer of the snow festival. Feet at 0,0. */

import { eyes, faces, happy } from '../../figures/faces';
import { curve, finer, flat, move, oval, rod, slab, spark, stroke, toon } from '../../figures/pen';
import { color, light, shade } from '../../style';

const fur = '#b9794d';
const cream = '#ffe9c9';
const horn = '#e9c08b';

const antler = (side: number) => {
  const x = (v: number) => side * v;
  const beam = `M${x(30)} -286C${x(44)} -336 ${x(92)} -330 ${x(120)} -362C${x(132)} -378 ${x(134)} -396 ${x(130)} -420`;
  const tines = `M${x(60)} -324C${x(66)} -350 ${x(62)} -372 ${x(54)} -392M${x(102)} -346C${x(128)} -340 ${x(150)} -348 ${x(172)} -362`;
  return `${rod(`${beam}${tines}`, 19, horn)}${stroke(`M${x(40)} -308C${x(52)} -330 ${x(88)} -328 ${x(112)} -358`, 4, light(horn, 0.5))}`;
};

const ear = (side: number) => {
  const x = (v: number) => side * v;
  return toon(
    curve([
      [x(58), -262],
      [x(92), -292],
      [x(132), -286],
      [x(118), -252],
      [x(80), -234],
    ]),
    fur,
    {
      cut: [-5, -6],
      on: flat(
        curve([
          [x(76), -258],
          [x(100), -276],
          [x(118), -274],
          [x(108), -254],
          [x(84), -244],
        ]),
        '#f5b7a6',
      ),
    },
  );
};

/** The sitting reindeer, waiting for grass or fed. */
export const reindeer = (mood: 'hungry' | 'fed') =>
  finer(0.72, () => {
    const sight = [
      [-34, -226, 1.15],
      [38, -226, 1],
    ];
    const leg = (x: number) =>
      toon(slab(x - 21, -104, 42, 96, 18), fur, { cut: [-5, -4] }) +
      toon(
        curve([
          [x - 25, -22, 1],
          [x + 24, -22, 1],
          [x + 30, 2, 1],
          [x - 31, 2, 1],
        ]),
        '#5d4250',
        { cut: [-4, -5], line: 7 },
      );
    return [
      toon(oval(-74, -40, 38, 40), fur),
      toon(oval(76, -40, 38, 40), shade(fur, 0.1)),
      toon(
        curve([
          [-92, -14],
          [-46, -22],
          [-40, 3, 1],
          [-104, 3, 1],
        ]),
        '#5d4250',
        { line: 7 },
      ),
      toon(
        curve([
          [46, -22],
          [94, -14],
          [106, 3, 1],
          [42, 3, 1],
        ]),
        '#5d4250',
        { line: 7 },
      ),
      toon(
        curve([
          [-52, -164],
          [54, -164],
          [80, -84],
          [74, -18],
          [0, -8],
          [-72, -18],
          [-78, -84],
        ]),
        fur,
        {
          on: flat(
            curve([
              [-34, -160],
              [36, -160],
              [46, -106],
              [30, -84, 1],
              [18, -94, 1],
              [2, -70, 1],
              [-14, -94, 1],
              [-28, -82, 1],
              [-44, -106],
            ]),
            cream,
          ),
        },
      ),
      leg(-28),
      leg(30),
      antler(-1),
      antler(1),
      ear(-1),
      ear(1),
      toon(
        curve([
          [-78, -234],
          [-58, -284],
          [0, -302],
          [60, -284],
          [80, -234],
          [68, -178],
          [4, -150],
          [-64, -178],
        ]),
        fur,
        {
          cut: [-9, -10],
          on: flat(
            curve([
              [-14, -310],
              [22, -310],
              [16, -262, 1],
              [6, -272, 1],
              [-2, -252, 1],
              [-10, -272, 1],
            ]),
            shade(fur, 0.22),
          ),
        },
      ),
      toon(
        curve([
          [-46, -188],
          [0, -210],
          [52, -188],
          [56, -160],
          [4, -140],
          [-50, -160],
        ]),
        cream,
        { cut: [-5, -6], line: 6.5 },
      ),
      mood === 'fed' ? happy(undefined, sight) : eyes.round({ iris: '#8a5a44', lid: fur, sight }),
      stroke('M-52 -258Q-36 -268 -20 -260M26 -262Q42 -270 56 -260', 7, shade(fur, 0.45)),
      mood === 'fed'
        ? move(4, -164, faces.grin, 0, 1)
        : stroke('M-18 -168Q6 -152 30 -168', 5) +
          rod('M26 -164Q54 -156 74 -172M28 -164Q52 -144 78 -148', 7, color.green, 5),
      toon(oval(4, -196, 23, 17), color.red, { cut: [-4, -5], line: 6.5 }) + spark(-4, -203, 12, -28),
      toon(
        curve([
          [-62, -154],
          [0, -132],
          [64, -154],
          [72, -130],
          [0, -104],
          [-70, -130],
        ]),
        color.red,
        { cut: [-4, -7], on: [-46, -16, 16, 46].map((x) => stroke(`M${x} -160v60`, 11, '#fff5de')).join('') },
      ),
      toon(oval(2, -100, 19, 19), color.yellow, { cut: [-4, -5], line: 6.5 }) +
        stroke('M-14 -102H18M2 -98v10', 4.5) +
        spark(-6, -108, 8, -40),
    ].join('');
  });
