/**
 * Blows, shots, and the end of a fight. Many blows and shots are heard at once, so they are short, dull above 4 kHz,
 * and each in a pitch range of its own.
 */
import { Filter, reed, seededRandom } from '../kit/dsp';
import type { Layer, Recipe } from '../kit/recipe';
import { glitter, hit, inRoom, mix, noise, notes, tone } from '../kit/recipe';
import { string } from '../kit/sources';

/** A long reed that runs out of breath and pitch. */
function sigh(pitch: number) {
  const mouth = new Filter(1800);
  return tone({
    pitch: [
      [0, pitch],
      [0.3, pitch * 0.99],
      [0.75, pitch * 0.82],
    ],
    table: reed,
    wobble: [6, 0.02],
    level: '0:0 0.03:0.5 0.35:0.45 0.8:0',
  }).map((x) => mouth.lowpass(x));
}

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
        [0, tone({ pitch: '0:260 0.05:105 0.2:80', level: '0:0 0.003:0.8 0.19:0', drive: 2.4 }), 0.55],
        // Small speakers play this part only.
        [0, tone({ pitch: '0:1250 0.03:760 0.12:690', bell: [1.5, 0.6], level: '0:0 0.002:0.7 0.12:0' })],
        [0, noise({ band: '0:1500 0.05:700', q: 0.8, level: '0:0 0.002:0.6 0.05:0', seed: 5 })],
        [0.05, tone({ pitch: '0:430 0.06:610 0.16:470', wobble: [24, 0.06], level: '0:0 0.02:0.3 0.16:0' })],
      ),
  },

  skill_cast: {
    use: 'a skill begins: up in a swirl, and a spark',
    level: -22.5,
    make: () =>
      mix(
        [0, tone({ pitch: '0:330 0.13:1100', bell: [2, 0.5], level: '0:0 0.07:0.4 0.16:0' })],
        [0, noise({ band: '0:700 0.14:2000', q: 1.4, level: '0:0 0.11:0.3 0.18:0', seed: 5 })],
        [0.12, tone({ pitch: 1760, bell: [1.5, 0.5], level: '0:0 0.004:0.3 0.17:0' })],
      ),
  },

  hero_healed: {
    use: 'somebody is healed: two soft bubbles, the second higher',
    level: -22,
    make: () =>
      mix(
        [0, tone({ pitch: '0:370 0.1:440', bell: [1, 0.3], level: '0:0 0.03:0.5 0.17:0' })],
        [0.1, tone({ pitch: '0:555 0.12:660', bell: [1, 0.3], level: '0:0 0.03:0.5 0.24:0' })],
      ),
  },

  fighter_falls: {
    use: 'somebody falls: down the slide whistle, and a puff of dust',
    level: -22,
    make: () =>
      mix(
        [0, tone({ pitch: '0:1150 0.24:430', wobble: [14, 0.03], level: '0:0 0.01:0.5 0.2:0.35 0.26:0' })],
        [0.22, noise({ band: '0:1400 0.22:500', q: 0.7, level: '0:0 0.012:0.7 0.24:0', seed: 8 })],
        [0.22, tone({ pitch: '0:210 0.05:120', level: '0:0 0.003:0.5 0.1:0' })],
      ),
  },

  archer_attack: {
    use: 'bowstring and arrow',
    level: -19,
    make: () =>
      mix(
        [0, string(208, { time: 0.24, tone: 1500, damping: 0.4, pick: 0.3, rand: seededRandom(7) }), 1],
        [0, hit('lowBlock', 0.5), 0.2],
        [0.025, noise({ band: '0:2500 0.26:1300', q: 7, level: '0:0 0.05:0.5 0.27:0', seed: 2 })],
      ),
  },

  magic_attack: {
    use: 'a spell leaves the hand',
    level: -22,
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
    use: 'the last blow of a fight: an open fifth, to which the result adds its third',
    level: -19,
    make: () =>
      inRoom(
        mix(
          [0, notes('brass', 'd4+a4+d5', 0.4, { vel: 0.75 }), 0.4],
          [0, notes('tuba', 'd2', 0.4, { vel: 0.8 }), 0.45],
          [0, hit('taiko', 0.8), 0.5],
          [0, hit('cymbal', 0.5), 0.25],
        ),
        0.3,
        0.8,
      ),
  },

  battle_won: {
    use: 'the page of a win: a short fanfare of brass',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [0, notes('brass', 'd5 d5 d5 f#5 - a5', 0.1, { dur: 0.11, vel: 0.8 }), 0.45],
          [0, notes('brass', 'a4 a4 a4 d5 - f#5', 0.1, { dur: 0.11, vel: 0.7 }), 0.3],
          [0.62, notes('brass', 'f#4+a4+d5+a5', 0.6, { vel: 0.85 }), 0.34],
          [0.62, notes('tuba', 'd2', 0.5, { vel: 0.8 }), 0.4],
          [0, hit('snare', 0.5), 0.3],
          [0.3, hit('snare', 0.6, 2), 0.35],
          [0.62, hit('kick'), 0.5],
          [0.62, hit('tambourine', 0.9), 0.5],
          [0.64, glitter('d6 f#6 a6 d7', 0.07), 0.4],
        ),
        0.3,
        0.9,
      ),
  },

  battle_lost: {
    use: 'the page of a loss: clarinet and bassoon sink down with a sigh',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [0, notes('clarinet', 'f5 e5 eb5', 0.24, { dur: 0.2, vel: 0.7 }), 0.8],
          [0, notes('bassoon', 'f3 e3 eb3', 0.24, { dur: 0.2, vel: 0.8 }), 0.7],
          [0.72, sigh(587), 0.45],
          [0.72, sigh(147), 0.4],
          [1.3, hit('lowBlock', 0.6), 0.25],
        ),
        0.25,
        0.7,
      ),
  },
} satisfies Record<string, Recipe>;
