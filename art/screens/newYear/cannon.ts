/** The cannon in the middle of the board. It looks up to where it is going to shoot. */
import { eyes } from '../../figures/faces';
import { bit, curve, finer, move, oval, slab, spark, stroke, toon } from '../../figures/pen';
import { shade } from '../../style';

const iron = '#56699f';
const brass = '#ffc431';
const timber = '#b9794d';

const wheel = (x: number) =>
  toon(oval(x, -32, 34, 36), timber, { cut: [-5, -6] }) +
  stroke(`M${x - 24} -32H${x + 24}M${x} -58V-6`, 7, shade(timber, 0.42)) +
  bit(oval(x, -32, 10), brass, 6);

/** The barrel, drawn around its pivot. It is red while a potion doubles its shot. */
export const barrel = ({ doubled = false } = {}) =>
  finer(0.85, () => {
    const metal = doubled ? '#c9476b' : iron;
    return [
      toon(oval(0, 20, 24, 20), metal, { cut: [-5, -5] }),
      toon(
        curve([
          [-62, -6],
          [-58, -78],
          [-50, -138, 1],
          [50, -138, 1],
          [58, -78],
          [62, -6],
          [36, 24],
          [-36, 24],
        ]),
        metal,
        { cut: [-16, -6] },
      ),
      toon(
        curve([
          [-66, -12, 1],
          [0, 0],
          [66, -12, 1],
          [66, 8, 1],
          [0, 22],
          [-66, 8, 1],
        ]),
        brass,
        { cut: [-12, -6], line: 7 },
      ),
      toon(
        curve([
          [-66, -160],
          [66, -160],
          [66, -130],
          [0, -116],
          [-66, -130],
        ]),
        brass,
        { cut: [-14, -6], line: 7 },
      ),
      toon(oval(0, -160, 66, 22), brass, { cut: [-5, -5], line: 7 }),
      bit(oval(0, -159, 50, 14), '#2b1b3a', 6),
      move(
        -24,
        -74,
        eyes.round({
          iris: doubled ? '#ffc431' : '#7df0ff',
          lid: metal,
          sight: [
            [0, 0, 1.1],
            [46, 0, 1.1],
          ],
        }),
      ),
      doubled ? stroke('M-44 -106L-10 -92M10 -92L42 -106', 9, '#5f1234') : '',
      stroke('M-12 -42Q2 -32 16 -42', 6),
      spark(-40, -112, 20, -80),
    ].join('');
  });

/** The carriage, which stands on 0,0. */
export const carriage = () =>
  finer(
    0.85,
    () =>
      toon(slab(-74, -46, 148, 40, 12), timber, { cut: [-8, -8], on: stroke('M-74 -26H74', 4.5, shade(timber, 0.3)) }) +
      wheel(-78) +
      wheel(78),
  );

export const ball = () => toon(oval(0, 0, 34), '#3d3560', { cut: [-8, -8], line: 7 }) + spark(-14, -14, 12);
