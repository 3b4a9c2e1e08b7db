/** The sounds of the wheel of fortune and of the winter boss. Those that loop are written as short songs. */
import { arpeggio, chords, drum, tune } from '../kit/notation';
import type { Layer, Recipe } from '../kit/recipe';
import { glitter, hit, inRoom, mix, noise, notes, tone } from '../kit/recipe';
import { mix as play, type Song } from '../kit/song';

const loop = (song: Omit<Song, 'beats' | 'steps'> & Partial<Song>) => play({ beats: 4, steps: 4, ...song })[0];

export default {
  national_lottery_loop: {
    use: 'the light steps to the next cell of the ring',
    level: -22,
    make: () =>
      mix(
        [0, tone({ pitch: '0:1050 0.05:880', bell: [2, 0.4], level: '0:0 0.003:0.5 0.09:0' })],
        [0, tone({ pitch: '0:520 0.05:440', level: '0:0 0.003:0.4 0.06:0' })],
      ),
  },

  national_reward: {
    use: 'the wheel stops on a prize',
    level: -20,
    make: () =>
      inRoom(
        mix(
          [0, hit('block'), 0.7],
          [0.1, notes('marimba', 'f5 a5 c6 f6', 0.08, { vel: 0.8 })],
          [0.42, notes('brass', 'f4+a4+c5', 0.5, { vel: 0.7 }), 0.32],
          [0.42, notes('pizzicato', 'f3+c4', 0.1), 0.7],
          [0.42, hit('tambourine', 0.9), 0.6],
          [0.42, glitter('c6 f6 a6 c7 a6 f6 c7 f7', 0.07), 0.42],
        ),
        0.3,
        0.9,
      ),
  },

  national_ele: {
    use: 'a field of the wheel lights up',
    level: -22,
    make: () =>
      inRoom(
        mix(
          [0, notes('marimba', 'a5', 0.1, { vel: 0.6 }), 0.8],
          [0, tone({ pitch: '0:440 0.12:880', bell: [2, 0.4], level: '0:0 0.06:0.2 0.2:0' })],
          [0.05, glitter('c7', 0.1), 0.35],
        ),
        0.2,
        0.4,
      ),
  },

  ny_boss_jump: {
    use: 'the boss leaps: spring and bells',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [0, tone({ pitch: '0:130 0.35:420', wobble: [19, 0.14], bell: [2, 0.6], level: '0:0 0.01:0.7 0.42:0' })],
          [0, hit('lowTom'), 0.4],
          [0.02, hit('sleigh', 0.9), 0.7],
          [0.2, hit('sleigh', 0.7, 2), 0.5],
        ),
        0.15,
        0.4,
      ),
  },

  ny_boss_prop: {
    use: 'a present is thrown in',
    level: -21,
    make: () =>
      inRoom(
        mix(
          [0, noise({ band: '0:600 0.1:1700 0.18:900', q: 1.3, level: '0:0 0.08:0.45 0.18:0', seed: 2 })],
          [0.15, notes('xylophone', 'e5 b5 e6', 0.07, { vel: 0.8 })],
          [0.15, hit('sleigh', 0.9), 0.7],
          [0.29, glitter('b6', 0.1), 0.35],
        ),
        0.2,
        0.5,
      ),
  },

  ny_boss_end: {
    use: 'the boss is beaten',
    level: -17,
    make: () =>
      inRoom(
        mix(
          [0, notes('brass', 'e5 b4 - e5 f#5', 0.13, { dur: 0.14, vel: 0.85 }), 0.45],
          [0, notes('tuba', 'e3 - - b2 -', 0.13, { dur: 0.25, vel: 0.8 }), 0.45],
          [0.65, notes('brass', 'e4+g#4+b4+e5', 0.8, { vel: 0.85 }), 0.36],
          [0.65, notes('tuba', 'e2', 0.8, { vel: 0.8 }), 0.5],
          [0.65, notes('chimes', 'e5', 1), 0.5],
          [0.65, hit('taiko', 0.9), 0.6],
          [0.65, hit('cymbal', 0.7), 0.4],
          ...[0, 0.26, 0.52, 0.65, 0.78, 0.91, 1.04].map((at, i): Layer => [at, hit('sleigh', 0.8, i), 0.55]),
        ),
        0.3,
        1.1,
      ),
  },

  ny_upgrade_loop: {
    use: 'an upgrade is under way',
    level: -20,
    loop: true,
    make: () =>
      loop({
        seed: 'tinsel',
        bpm: 120,
        bars: 2,
        room: { time: 0.9 },
        parts: [
          {
            voice: 'bells',
            level: -3,
            room: 0.3,
            play: [[1, arpeggio(chords('G | C', 16), '1.2.3.a.b.a.3.2.', { low: 76 })]],
          },
          {
            voice: 'marimba',
            level: 0,
            room: 0.2,
            play: [[1, arpeggio(chords('G | C', 16), '1.3.2.3.1.3.2.3.', { low: 60 })]],
          },
          { voice: 'sleigh', level: -8, room: 0.2, play: [[1, drum('7...4...', 32)]] },
        ],
      }),
  },

  ny_start_loop: {
    use: 'waiting for the boss: the sleigh stands ready',
    level: -21,
    loop: true,
    make: () =>
      loop({
        seed: 'reins',
        bpm: 132,
        steps: 3,
        bars: 2,
        room: { time: 0.9 },
        parts: [
          {
            voice: 'pizzicato',
            level: 0,
            room: 0.25,
            play: [[1, tune('e4:3 b3:3 e4:2 f#4 g4:3 | f4:3 c4:3 f4:2 e4 d#4:3', 12)]],
          },
          { voice: 'sleigh', level: -4, room: 0.2, play: [[1, drum('8.47.4', 24)]] },
          { voice: 'bass', level: -3, room: 0.05, play: [[1, tune('e2:5 - b2:5 - | f2:5 - b1:5 -', 12)]] },
          { voice: 'lowTom', level: -8, room: 0.2, play: [[1, drum('7.....5..4..', 24)]] },
        ],
      }),
  },
} satisfies Record<string, Recipe>;
