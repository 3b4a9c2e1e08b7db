/**
 * Home, later in the day: a waltz on the porch, for whoever has heard the afternoon's tune. F major too, and it begins
 * with the same four notes.
 */
import { bassline, broken, chords, comp, drum, shift, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 6;
const t = (text: string) => tune(text, BAR);
const c = (text: string) => chords(text, BAR);

const question = c('F | F/A | Bb6 | C7 | F | Dm7 | Gm7 | C7');
const answer = c('F | F/A | Bb6 | Bbm6 | F/C | D7 | Gm7 C7 | F');
const middle = c('Bbmaj7 | C7 | Am7 | Dm7 | Gm7 | C7 | F | F7 | Bbmaj7 | Bbm6 | F/A | D7 | Gm7 | G7 | C7sus4 | C7');
const theme = [...question, ...answer.map((chord) => ({ ...chord, at: chord.at + 8 * BAR }))];

const hook = 'c5:3 a4 c5 f5 | a5:4 f5:2 | g5:2 f5:2 d5:2';
const tuneOf = {
  theme: t(`${hook} | e5:4 -:2 | c5:3 a4 c5 f5 | f5:2 e5:2 d5:2 | bb4:3 d5 g5 f5 | e5:3 d5 c5:2 |
    ${hook} | db5:4 f5:2 | a5~:3 g5 f5 c5 | f#5:3 e5 d5:2 | g5:3 e5:3 | f5:4 -:2`),
  middle:
    t(`d5:3 f5 a5:2 | g5:4 e5:2 | c5:3 e5 g5:2 | f5:4 d5:2 | bb4:3 d5 f5:2 | e5:3 g5 bb5:2 | a5~:5 - | -:2 eb5:2 c5:2 |
    d5:3 f5 a5:2 | g5:2 f5:2 db5:2 | c5:3 f5 a5:2 | c6~:3 a5 f#5:2 | g5:3 bb5 a5 g5 | f5:3 d5 b4:2 | c5:3 f5 g5:2 | e5:4 -:2`),
};

// Sixths and thirds below the tune, where a second player finds them.
const friend =
  t(`a4:3 f4 a4 c5 | c5:4 c5:2 | d5:2 d5:2 bb4:2 | bb4:4 -:2 | a4:3 f4 a4 c5 | a4:2 a4:2 f4:2 | g4:3 bb4 bb4:2 | bb4:3 bb4 g4:2 |
  a4:3 f4 a4 c5 | c5:4 c5:2 | d5:2 d5:2 bb4:2 | bb4:4 db5:2 | c5:3 c5 a4 a4 | a4:3 a4 f#4:2 | bb4:3 bb4:3 | a4:4 -:2`);
const cellar = t(`f3:6 | a3:6 | bb3:4 d4:2 | c4:6 | a3:6 | d4:4 c4:2 | bb3:6 | g3:4 e3:2 |
  f3:6 | a3:6 | bb3:4 d4:2 | db4:6 | c4:6 | c4:4 a3:2 | bb3:3 g3:3 | a3:6`);
const echoes = t(`-:6 | -:6 | -:6 | -:2 g5 bb5 c6 e6 | -:6 | -:6 | -:6 | -:6 |
  -:6 | -:6 | -:6 | -:2 f5 ab5 bb5 db6 | -:6 | -:6 | -:6 | -:2 a5 c6 f6:2`);

const [first, second, third, end] = [1, 17, 33, 49];

export default {
  seed: 'porch',
  bpm: 112,
  beats: 3,
  steps: 2,
  bars: end + 1,
  swing: 0.12,
  level: -18,
  drive: 2,
  room: { time: 1.4, dark: 3600 },
  parts: [
    {
      voice: 'squeezebox',
      level: 0,
      pan: -0.05,
      room: 0.3,
      loose: 0.012,
      lazy: 0.014,
      play: [[first, tuneOf.theme]],
    },
    {
      voice: 'clarinet',
      level: -1,
      pan: 0.08,
      room: 0.3,
      loose: 0.012,
      lazy: 0.014,
      play: [
        [second, tuneOf.middle],
        [third, shift(friend, 0, 0.7)],
        [end, t('a4:6')],
      ],
    },
    { voice: 'whistle', level: -2, pan: 0.12, room: 0.45, loose: 0.012, lazy: 0.016, play: [[third, tuneOf.theme]] },
    {
      voice: 'harp',
      level: -7,
      pan: 0.35,
      room: 0.3,
      loose: 0.006,
      play: [
        [first, broken(theme, '1.2.3.', { low: 57 })],
        [second, broken(middle, '123a32', { low: 55 })],
        [third, broken(theme, '123a32', { low: 57, loud: 0.5 })],
        [end, comp(c('F'), '9-----', { low: 57, size: 4, strum: 0.04, hold: 1 })],
      ],
    },
    {
      voice: 'ukulele',
      level: -9,
      pan: -0.4,
      room: 0.15,
      loose: 0.006,
      play: [
        [first, comp(theme, '..6.5.', { low: 57, strum: 0.012 })],
        [third, comp(theme, '..6.54', { low: 57, strum: 0.012 })],
      ],
    },
    {
      voice: 'ensemble',
      level: -13,
      pan: -0.15,
      room: 0.45,
      loose: 0.02,
      play: [
        [second, comp(middle, '5-----', { low: 55, hold: 1 })],
        [third, cellar],
        [end, comp(c('F'), '8-----', { low: 55, hold: 1.3 })],
      ],
    },
    {
      voice: 'bells',
      level: -14,
      pan: 0.45,
      room: 0.5,
      play: [
        [first, echoes],
        [third, echoes],
        [end, t('f6:6')],
      ],
    },
    {
      voice: 'bass',
      level: -3,
      room: 0.06,
      play: [
        [first, bassline(theme, 'R-----', { low: 34 })],
        [second, bassline(middle, 'R---5-', { low: 34 })],
        [third, bassline(theme, 'R---5-', { low: 34 })],
        [end, t('f2:6')],
      ],
    },
    { voice: 'softKick', level: -11, room: 0.08, play: [[first, drum('6.....', BAR * 49)]] },
    { voice: 'brush', level: -16, pan: -0.15, room: 0.15, loose: 0.01, play: [[first, drum('..5.4.', BAR * 48)]] },
    { voice: 'brushTap', level: -15, pan: 0.1, room: 0.2, play: [[second, drum('..5...', BAR * 32)]] },
  ],
} satisfies Song;
