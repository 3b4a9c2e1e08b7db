/** Blows and shots. They come by the dozen: short, dark above 4 kHz, each in a pitch range of its own. */
import { chance } from '../kit/dsp';
import type { Layer, Recipe } from '../kit/recipe';
import { hit, inRoom, mix, noise, notes, tone } from '../kit/recipe';
import { string } from '../kit/sources';

export default {
  physics_attack_1: {
    use: 'light swing',
    level: -20,
    make: () =>
      mix(
        [0, noise({ band: '0:650 0.07:1900 0.15:900', q: 1.6, level: '0:0 0.065:0.8 0.15:0', seed: 3 })],
        [0, tone({ pitch: '0:330 0.07:520 0.13:360', level: '0:0 0.06:0.12 0.13:0' })],
      ),
  },

  physics_attack_2: {
    use: 'heavy swing',
    level: -20,
    make: () =>
      mix(
        [0, noise({ band: '0:260 0.1:820 0.23:320', q: 1.5, level: '0:0 0.1:0.9 0.23:0', seed: 9 })],
        [0, tone({ pitch: '0:130 0.1:210 0.2:120', level: '0:0 0.09:0.22 0.2:0' })],
      ),
  },

  physics_repel: {
    use: 'the blow lands: a comic bonk',
    level: -20,
    make: () =>
      mix(
        [0, tone({ pitch: '0:260 0.05:105 0.2:80', level: '0:0 0.003:0.8 0.19:0', drive: 2.4 })],
        [0, tone({ pitch: '0:760 0.025:430 0.12:390', bell: [1.5, 0.6], level: '0:0 0.002:0.7 0.11:0' })],
        [0, noise({ band: '0:1100 0.05:500', q: 0.8, level: '0:0 0.002:0.6 0.05:0', seed: 5 })],
        [0.05, tone({ pitch: '0:330 0.06:470 0.16:360', wobble: [24, 0.06], level: '0:0 0.02:0.22 0.16:0' })],
      ),
  },

  archer_attack: {
    use: 'bowstring and arrow',
    level: -19,
    make: () =>
      mix(
        [0, string(208, { time: 0.24, tone: 1500, damping: 0.4, pick: 0.3, rand: chance(7) }), 1],
        [0, hit('lowBlock', 0.5), 0.2],
        [0.025, noise({ band: '0:2500 0.26:1300', q: 7, level: '0:0 0.05:0.5 0.27:0', seed: 2 })],
      ),
  },

  magic_attack: {
    use: 'a spell leaves the hand',
    level: -19,
    make: () =>
      inRoom(
        mix(
          [0, noise({ band: '0:450 0.2:1700 0.36:900', q: 1.2, level: '0:0 0.14:0.45 0.36:0', seed: 6 })],
          [0, tone({ pitch: '0:420 0.2:840', bell: [1.5, 0.7], wobble: [17, 0.02], level: '0:0 0.1:0.2 0.28:0' })],
          ...[1175, 1760, 1319, 1976, 2349].map(
            (pitch, i): Layer => [0.04 + i * 0.042, tone({ pitch, bell: [2, 0.4], level: '0:0 0.004:0.2 0.17:0' })],
          ),
        ),
        0.12,
        0.25,
      ),
  },

  battle_end: {
    use: 'the fight is over, won or lost: open fifths that take no side',
    level: -17,
    make: () =>
      inRoom(
        mix(
          [0, notes('brass', 'd5 - a4 d5 e5', 0.12, { dur: 0.14, vel: 0.8 }), 0.5],
          [0.6, notes('brass', 'd4+a4+d5', 0.7, { vel: 0.75 }), 0.4],
          [0, notes('tuba', 'd3 - - a2 -', 0.12, { dur: 0.22, vel: 0.7 }), 0.4],
          [0.6, notes('tuba', 'd2', 0.7, { vel: 0.8 }), 0.5],
          [0.36, hit('snare', 0.4), 0.25],
          [0.42, hit('snare', 0.5, 2), 0.3],
          [0.48, hit('snare', 0.6, 3), 0.4],
          [0.54, hit('snare', 0.7, 4), 0.45],
          [0.6, hit('taiko', 0.8), 0.6],
          [0.6, hit('cymbal', 0.6), 0.35],
        ),
        0.3,
        1,
      ),
  },
} satisfies Record<string, Recipe>;
