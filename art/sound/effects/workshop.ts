/**
 * The sounds of the smithy and the mine. The smithy's are in G major, like the workshop's music. Finds are open fourths
 * and fifths, which fit both major and minor.
 */
import { reed } from '../kit/dsp';
import type { Recipe } from '../kit/recipe';
import { glitter, hit, inRoom, mix, noise, notes, tone } from '../kit/recipe';

const blow = (vel: number, seed: number) =>
  mix(
    [0, hit('anvil', vel, seed), 0.6],
    [0, hit('lowAnvil', vel, seed), 0.35],
    [
      0,
      tone({
        pitch: '0:200 0.04:110',
        level: [
          [0, 0],
          [0.002, 0.8 * vel],
          [0.1, 0],
        ],
      }),
    ],
  );
const sparks = (seed: number) =>
  noise({ band: '0:2600 0.25:3800', q: 0.9, grain: 260, level: '0:0 0.01:0.3 0.3:0', seed });

export default {
  smithy_forge: {
    use: 'one blow of the hammer',
    level: -18,
    make: () => inRoom(mix([0, blow(0.95, 3)], [0.01, sparks(4)]), 0.2, 0.6),
  },

  smithy_high: {
    use: 'the forge yields something fine',
    level: -17,
    make: () =>
      inRoom(
        mix(
          [0, blow(0.95, 1)],
          [0.01, sparks(2)],
          [0.16, notes('brass', 'g3+d4 - b3+g4 - d4+b4', 0.1, { dur: 0.18, vel: 0.7 }), 0.36],
          [0.56, notes('brass', 'd4+g4+b4+d5', 0.6, { vel: 0.8 }), 0.3],
          [0.16, notes('harp', 'g4 b4 d5 g5 b5 d6 g6', 0.058, { vel: 0.6 }), 0.7],
          [0.56, glitter('g6 b6 d7 b6 g6', 0.075), 0.4],
          [0.56, hit('softKick'), 0.7],
        ),
        0.3,
        0.9,
      ),
  },

  mining_hoe: {
    use: 'pickaxe bites earth',
    level: -19,
    make: () =>
      mix(
        [0, tone({ pitch: '0:330 0.03:170', level: '0:0 0.002:0.7 0.09:0', drive: 2 }), 0.6],
        [0, hit('lowBlock', 0.7), 0.6],
        [0, noise({ band: '0:1600 0.06:700', q: 0.8, level: '0:0.5 0.07:0', seed: 3 })],
        [0.05, noise({ band: 1500, q: 1.2, grain: 130, level: '0:0 0.02:0.4 0.2:0', seed: 12 })],
      ),
  },

  mining_bit: {
    use: 'the drill runs',
    level: -19,
    make: () =>
      mix(
        [
          0,
          tone({
            pitch: '0:110 0.08:190 0.45:210 0.62:95',
            table: reed,
            wobble: [27, 0.05],
            level: '0:0 0.05:0.5 0.45:0.5 0.62:0',
          }).map(
            (
              (last) => (x: number) =>
                (last += 0.25 * (x - last))
            )(0),
          ),
        ],
        [
          0.03,
          noise({
            band: '0:900 0.4:1500 0.55:800',
            q: 1.1,
            grain: 118,
            level: '0:0 0.05:0.9 0.42:0.9 0.57:0',
            seed: 4,
          }),
        ],
      ),
  },

  mining_bomb: {
    use: 'a fuse burns down, and a bomb explodes',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [0, noise({ band: '0:1500 0.16:2600', q: 1, grain: 160, level: '0:0 0.02:0.3 0.16:0.5 0.18:0', seed: 9 })],
          [0.16, tone({ pitch: '0:210 0.08:82 0.6:46', level: '0:0 0.004:1 0.6:0', drive: 2.6 })],
          [0.16, noise({ band: '0:1400 0.15:480 0.7:180', q: 0.6, level: '0:0 0.006:1 0.75:0', seed: 7 })],
          [0.36, noise({ band: 1300, q: 1, grain: 90, level: '0:0 0.05:0.3 0.55:0', seed: 8 })],
        ),
        0.2,
        0.8,
      ),
  },

  mining_gotItem: {
    use: 'a small find',
    level: -22,
    make: () =>
      inRoom(mix([0, notes('marimba', 'd5 g5', 0.085, { vel: 0.75 })], [0.085, glitter('d6', 0.1), 0.4]), 0.25, 0.5),
  },

  mining_gotBox: {
    use: 'a buried chest',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [0, hit('lowBlock'), 0.7],
          [0, tone({ pitch: '0:180 0.05:100', level: '0:0 0.003:0.7 0.12:0' })],
          [0.12, notes('marimba', 'g4 c5 d5 - g5', 0.08, { vel: 0.75 })],
          [0.44, notes('pizzicato', 'g3+d4+g4', 0.1, { vel: 0.8 }), 0.7],
          [0.44, glitter('d6 g6 d7', 0.06), 0.45],
        ),
        0.25,
        0.7,
      ),
  },
} satisfies Record<string, Recipe>;
