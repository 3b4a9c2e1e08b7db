/**
 * The music of the home screen and the map: calm, in F major with a shuffle rhythm. Its tune drops a third like a
 * cuckoo's call, and a cuckoo answers.
 */
import { arpeggio, bassline, chords, comp, drum, shift, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 8;
const t = (text: string) => tune(text, BAR);
const c = (text: string) => chords(text, BAR);

const first = c('F | Dm7 | Gm7 | C7 | F | D7/F# | Gm7 C7 | F6 C7');
const second = c('F | Dm7 | Gm7 | C7 | F7 | Bb6 | Bbm6 | F6');
const middle = c('Bbmaj7 | Am7 | Gm7 | F6 | Bbmaj7 | Bdim7 | F/C | C7sus4 C7');
const last = c('F | Dm7 | Gm7 | C7 | F | Dbmaj7 | Gm7 C7 | F6');

const hook = `
  c5~:3 a4 c5:2 f5:2 | f5 d5:5 -:2      | bb4:3 g4 bb4:2 d5:2 | e5 c5:5 -:2`;
const hookAgain = `
  c5 d5 c5 a4 c5:2 f5~:2 | f5 d5:5 -:2  | bb4 c5 bb4 g4 bb4:2 d5:2 | e5 c5:4 -:3`;

const score = {
  chords: [first, second, middle, last],
  tune: [
    t(`${hook}        | c5:3 a4 c5:2 f5:2   | a5~:3 f#5 d5:4      | g5:3 f5 e5 d5 c5 bb4 | a4:5 -:3`),
    t(`${hook}        | eb5~:3 c5 eb5:2 a5:2 | g5 d5:5 -:2        | db5:3 bb4 db5:2 f5:2 | g5 f5:3 -:4`),
    t(`f5~:3 e5 d5:2 a4:2  | c5:6 -:2      | d5:3 c5 bb4:2 f4:2  | a4:6 -:2 |
       f5:3 e5 d5:2 f5:2   | ab5~:3 g5 f5:2 d5:2 | a5:3 g5 f5:2 c5:2 | g5:3 f5 e5:2 -:2`),
    t(`${hookAgain}   | c5~:3 a4 c5:2 f5:2  | ab5~:3 f5 c5:4      | g5:2 f5 d5 e5:2 c5 e5 | f5:4 -:4`),
  ],
};

// Short answers in the pauses of the tune.
const answers = t(`-:8 | -:4 a4' c5' d5' f5' | -:8 | -:4 g4' bb4' c5' e5' | -:8 | -:8 | -:8 | -:4 c5' bb4' g4' e4'`);
const echoes = t(`-:8 | -:3 a5 c6 d6 f6:2 | -:8 | -:3 g5 bb5 c6 e6:2 | -:8 | -:4 ab5 c6 f6:2 | -:8 | -:2 c6 a5 f5:4`);
const cuckoo = t(`-:8 | -:5 f6' d6:2 | -:8 | -:5 e6' c6:2`);
const inner = t(`c4:4 d4:4 | f4:4 c4:4 | d4:4 f4:4 | e4:4 bb3:4 | a3:4 eb4:4 | d4:8 | db4:8 | c4:4 a3:4`);
const friend = t(`a4 bb4 a4 f4 a4:2 c5:2 | a4 f4:5 -:2 | g4 a4 g4 d4 g4:2 bb4:2 | bb4 g4:4 -:3 |
  a4:3 f4 a4:2 c5:2 | f5:3 db5 ab4:4 | bb4:2 a4 g4 g4:2 e4 bb4 | a4:4 -:4`);

const strum = '7.56.564';

export default {
  seed: 'meadow',
  bpm: 96,
  beats: 4,
  steps: 2,
  bars: 32,
  swing: 0.24,
  level: -18,
  drive: 2,
  room: { time: 1.3, dark: 3800 },
  parts: [
    {
      voice: 'clarinet',
      level: 0,
      pan: 0.05,
      room: 0.28,
      loose: 0.012,
      lazy: 0.016,
      play: [
        [1, score.tune[0]],
        [9, score.tune[1]],
        [24, t('-:6 g4 bb4')],
        [25, score.tune[3]],
      ],
    },
    { voice: 'clarinet', level: -8, pan: -0.35, room: 0.3, loose: 0.014, play: [[25, friend]] },
    {
      voice: 'whistle',
      level: -1,
      pan: 0.12,
      room: 0.45,
      loose: 0.012,
      lazy: 0.014,
      play: [
        [17, score.tune[2]],
        [16, t('-:6 c6~ -')],
      ],
    },
    { voice: 'whistle', level: -13, pan: 0.6, room: 1.2, play: [[9, cuckoo]] },
    {
      voice: 'marimba',
      level: -8,
      pan: 0.4,
      room: 0.25,
      play: [
        [1, shift(answers, 12)],
        [9, shift(score.tune[1], 0, 0.55)],
        [17, arpeggio(middle, '1.2.3.2.', { low: 60, loud: 0.5 })],
      ],
    },
    {
      voice: 'bells',
      level: -13,
      pan: 0.45,
      room: 0.5,
      play: [
        [25, echoes],
        [17, t('-:8 | -:4 e6 c6:3 | -:8 | -:4 c6 a5:3')],
      ],
    },
    {
      voice: 'ukulele',
      level: -7,
      pan: -0.4,
      room: 0.15,
      loose: 0.006,
      play: [
        [1, comp(first, strum, { low: 55, size: 4, strum: 0.013 })],
        [9, comp(second, strum, { low: 55, size: 4, strum: 0.013 })],
        [17, arpeggio(middle, '1.3.2.4.', { low: 57, size: 4 })],
        [25, comp(last, strum, { low: 55, size: 4, strum: 0.013 })],
      ],
    },
    {
      voice: 'pizzicato',
      level: -12,
      pan: -0.2,
      room: 0.3,
      play: [
        [9, comp(second, '..5...5.', { low: 55 })],
        [25, comp(last, '..5...5.', { low: 55 })],
      ],
    },
    {
      voice: 'ensemble',
      level: -13,
      pan: -0.1,
      room: 0.4,
      loose: 0.02,
      play: [
        [9, inner],
        [17, comp(middle, '5-------', { low: 55, hold: 1 })],
        [25, shift(inner.slice(0, 9), 0, 0.8)],
      ],
    },
    {
      voice: 'bass',
      level: -3,
      room: 0.06,
      play: [
        [1, bassline(first, 'R--.5---', { low: 34 })],
        [9, bassline(second, 'R--R5--<', { low: 34 })],
        [17, bassline(middle, 'R-----5-', { low: 34 })],
        [25, bassline(last, 'R-3-5-<-', { low: 34 })],
      ],
    },
    { voice: 'bassoon', level: -12, pan: 0.3, room: 0.3, play: [[16, t('-:4 f2~:2 -:2')]] },
    {
      voice: 'softKick',
      level: -10,
      room: 0.08,
      play: [
        [1, drum('6...5...', BAR * 16)],
        [25, drum('6...5..3', BAR * 8)],
      ],
    },
    {
      voice: 'brushTap',
      level: -14,
      pan: 0.1,
      lazy: 0.008,
      room: 0.2,
      play: [
        [1, drum('..6...6.', BAR * 16)],
        [16, drum('.....4.5', BAR)],
        [24, drum('..4..456', BAR)],
        [25, drum('..6...64', BAR * 8)],
      ],
    },
    { voice: 'brush', level: -16, pan: -0.15, room: 0.15, loose: 0.01, play: [[1, drum('5...4...', BAR * 32)]] },
    { voice: 'shaker', level: -18, pan: 0.5, room: 0.2, play: [[17, drum('5364', BAR * 8)]] },
  ],
} satisfies Song;
