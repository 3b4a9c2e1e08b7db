/** Buttons, rewards, upgrades. All tuned to F major, the key of the home music. */
import type { Layer, Recipe } from '../kit/recipe';
import { glitter, hit, inRoom, mix, noise, notes, tone } from '../kit/recipe';

const coin = (pitch: number, seed: number) =>
  mix(
    [0, tone({ pitch, bell: [1.41, 0.3], level: '0:0 0.002:0.5 0.16:0' })],
    [0, tone({ pitch: pitch * 1.52, level: '0:0 0.002:0.16 0.07:0' })],
    [0, noise({ band: 2400, q: 1.2, level: '0:0.12 0.012:0', seed })],
  );

const pop = (from: number, to: number, time = 0.08) =>
  mix(
    [
      0,
      tone({
        pitch: [
          [0, from],
          [time * 0.55, to],
        ],
        level: [
          [0, 0],
          [0.004, 0.9],
          [time, 0],
        ],
      }),
    ],
    [
      0,
      tone({
        pitch: [
          [0, from * 2],
          [time * 0.55, to * 2],
        ],
        level: [
          [0, 0],
          [0.003, 0.14],
          [time * 0.5, 0],
        ],
      }),
    ],
    [0, noise({ band: 1500, q: 0.9, level: '0:0 0.001:0.16 0.012:0', seed: 4 })],
  );

export default {
  click: { use: 'any button: a soft candy pop', level: -19, make: () => pop(390, 780) },

  notice: {
    use: 'a short message, mostly of a refusal: two knuckles on wood',
    level: -20,
    make: () =>
      mix(
        [0, hit('block', 0.5), 0.5],
        [0, pop(330, 300, 0.1), 0.4],
        [0.11, hit('lowBlock', 0.5)],
        [0.11, pop(262, 240, 0.12), 0.5],
      ),
  },

  done: {
    use: 'a short message of something done: a nod in two notes',
    level: -21,
    make: () =>
      inRoom(mix([0, notes('marimba', 'c5 f5', 0.085, { vel: 0.6 })], [0.085, glitter('c6', 0.1), 0.25]), 0.15, 0.35),
  },

  collect: {
    use: 'coins tumble into the purse',
    level: -20,
    make: () =>
      inRoom(
        mix(
          [0, coin(1047, 1), 0.6],
          [0.07, coin(1397, 2), 0.7],
          [0.125, coin(1175, 3), 0.6],
          [0.2, coin(1760, 4), 0.7],
          [0.255, coin(1397, 5), 0.45],
          [0.3, noise({ band: '0:900 0.1:450', q: 0.7, level: '0:0 0.015:0.35 0.12:0', seed: 6 })],
          [0.31, tone({ pitch: '0:190 0.06:120', level: '0:0 0.004:0.6 0.11:0' })],
        ),
        0.12,
        0.4,
      ),
  },

  common_reward: {
    use: 'a reward window opens',
    level: -22,
    make: () =>
      inRoom(
        mix(
          [0, notes('marimba', 'c5 f5 a5 c6', 0.075, { vel: 0.7, grow: 0.06 })],
          [0.225, glitter('f6+c6', 0.1), 0.6],
          [0.3, notes('harp', 'f4+a4+c5', 0.1, { vel: 0.6 }), 0.6],
        ),
        0.3,
      ),
  },

  hero_lv_up: {
    use: 'a hero gains a level',
    level: -20,
    make: () =>
      inRoom(
        mix(
          [0, noise({ band: '0:500 0.42:3000', q: 0.8, level: '0:0 0.36:0.26 0.55:0', seed: 3 })],
          [0, notes('ukulele', 'f4 a4 c5 f5 a5', 0.075, { dur: 0.4, vel: 0.7, grow: 0.05 }), 0.9],
          [0.375, glitter('c6 f6 a6 c7', 0.055), 0.45],
          [0.375, hit('softKick'), 0.7],
        ),
        0.25,
        0.6,
      ),
  },

  equip_lv_up: {
    use: 'a piece of equipment gains a level',
    level: -21,
    make: () =>
      inRoom(
        mix(
          [0, hit('anvil', 0.7), 0.5],
          [0, hit('softKick'), 0.5],
          [0.11, notes('marimba', 'c5 g5 c6', 0.085, { vel: 0.75 })],
          [0.28, glitter('e6 g6', 0.06), 0.45],
        ),
        0.25,
      ),
  },

  congratulations: {
    use: 'something big is won: the home tune as a fanfare',
    level: -17,
    make: () =>
      inRoom(
        mix(
          [0, notes('brass', 'c5 - a4 c5 f5', 0.13, { dur: 0.12, vel: 0.8 }), 0.5],
          [0, notes('brass', 'a4 - f4 a4 c5', 0.13, { dur: 0.12, vel: 0.7 }), 0.35],
          [0.78, notes('brass', 'f4+a4+c5+f5', 0.85, { vel: 0.9 }), 0.36],
          [0.78, notes('tuba', 'f2', 0.8, { vel: 0.8 }), 0.45],
          [0, hit('snare', 0.5), 0.35],
          [0.26, hit('snare', 0.5, 2), 0.25],
          [0.39, hit('snare', 0.6, 3), 0.35],
          [0.52, hit('snare', 0.7, 4), 0.45],
          [0.65, hit('snare', 0.7, 5), 0.4],
          [0.78, hit('kick'), 0.6],
          [0.78, hit('cymbal', 0.7), 0.4],
          [0.8, glitter('f6 a6 c7 a6 c7 f7', 0.085), 0.3],
        ),
        0.3,
        1,
      ),
  },

  open_box: {
    use: 'a chest opens',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [
            0,
            tone({
              pitch: '0:210 0.1:270 0.2:240 0.34:390',
              wobble: [31, 0.05],
              bell: [2, 0.5],
              level: '0:0 0.05:0.22 0.3:0.25 0.36:0',
            }),
          ],
          [0.34, hit('lowBlock'), 0.8],
          [0.34, tone({ pitch: '0:170 0.05:95', level: '0:0 0.003:0.8 0.14:0' })],
          [0.4, noise({ band: '0:900 0.4:3600', q: 0.8, level: '0:0 0.2:0.16 0.55:0', seed: 8 })],
          [0.42, glitter('c6 f6 a6 c7 f7', 0.06), 0.5],
          [0.42, notes('harp', 'f4 a4 c5 f5', 0.045, { vel: 0.6 }), 0.7],
        ),
        0.3,
        0.8,
      ),
  },

  quick_box_pro: {
    use: 'many chests at once',
    level: -20,
    make: () =>
      inRoom(
        mix(
          ...[262, 294, 349, 392, 440, 523].map((f, i): Layer => [i * 0.07, pop(f, f * 1.9, 0.075), 0.6 + i * 0.05]),
          [0.43, notes('marimba', 'f5+a5+c6', 0.1, { vel: 0.75 }), 0.6],
          [0.45, glitter('f6 c7', 0.07), 0.45],
        ),
        0.25,
      ),
  },

  pet_merge: {
    use: 'two pets become one: a pop and a happy chirp',
    level: -21,
    make: () =>
      inRoom(
        mix(
          [0, pop(420, 1000, 0.1)],
          [0, tone({ pitch: '0:160 0.06:90', level: '0:0 0.003:0.6 0.13:0' })],
          [0.14, tone({ pitch: '0:900 0.05:1300 0.1:1100', level: '0:0 0.015:0.35 0.11:0' })],
          [0.26, tone({ pitch: '0:1100 0.06:1700 0.12:1500', level: '0:0 0.015:0.35 0.14:0' })],
          [0.16, glitter('f6 a6 c7', 0.08), 0.3],
        ),
        0.25,
      ),
  },
} satisfies Record<string, Recipe>;
