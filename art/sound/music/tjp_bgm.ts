/** The music of the workshop: a busy tune in G major, to which the anvil answers. */
import type { Note } from '../kit/notation';
import { arpeggio, bassline, chords, comp, drum, shift, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 16;
const t = (text: string) => tune(text, BAR);
const c = (text: string) => chords(text, BAR);

const first = c('G | D7 | G | A7 D | G | E7 | Am D7 | G');
const middle = c('C | G/B | Am | G | C | Cm | G/D | D7');
const last = c('G | D7 | G | A7 D | G | E7 | Am D7 | G');

// Shortens the notes, for the clarinet that doubles the hammering.
const crisp = (notes: Note[]) => notes.map((n) => ({ ...n, length: n.length * 0.62 }));

const taps = `d5:2 d5:2 d5 e5 d5:2 b4:3 -:5 | c5:2 c5:2 c5 d5 c5:2 a4:3 -:5`;

const score = {
  chords: [first, middle, last],
  tune: [
    t(`${taps} | b4:2 b4:2 b4 c5 b4:2 g4:2 b4:2 d5:2 g5:2 | e5:3 g5 e5:2 c#5:2 d5:4 -:4 |
       d5:2 d5:2 d5 e5 d5:2 b4:3 -:5 | d5:2 d5:2 d5 e5 d5:2 g#4:3 -:5 | a4:2 c5:2 e5:2 a5:2 f#5:2 e5:2 d5:2 c5:2 | b4:2 d5:2 g4:3 -:9`),
    t(`e5:4 g5:2 e5:2 c5:4 g4:4 | d5:4 g5:2 d5:2 b4:4 g4:4 | c5:4 e5:2 c5:2 a4:4 e4:4 | b4:4 d5:2 b4:2 g4:6 -:2 |
       c5:2 d5 e5 g5:4 e5:4 c5:4 | c5:2 d5 eb5 g5:4 eb5:4 c5:4 | b4:2 c5 d5 g5:4 d5:4 b4:4 | c5:2 c5:2 c5 d5 c5:2 a4:2 f#4:2 d5:3 -`),
    t(`${taps} | b4:2 b4:2 b4 c5 b4:2 g4:2 b4:2 d5:2 g5:2 | e5 g5 a5 g5 e5:2 c#5:2 d5:2 f#5:2 a5:3 - |
       d5:2 d5:2 d5 e5 d5:2 b4:3 -:5 | d5:2 d5:2 d5 e5 d5:2 g#4:3 -:5 | a4:2 c5:2 e5:2 a5:2 f#5:2 e5:2 d5:2 f#5:2 | g5:2 d5:2 g4:3 -:9`),
  ],
};

const cellar = t(`g3:4 b3:4 d4:2 e4:2 d4:4 | f#3:4 a3:4 c4:2 d4:2 c4:4 | g3:4 d4:4 b3:4 g3:4 | c#4:4 e4:4 f#4:4 d4:4 |
  g3:4 b3:4 d4:2 e4:2 d4:4 | g#3:4 b3:4 d4:2 e4:2 d4:4 | c4:4 a3:4 f#3:4 a3:4 | g3:4 d4:4 g3:3 -:5`);

export default {
  seed: 'anvil',
  bpm: 112,
  beats: 4,
  steps: 4,
  bars: 24,
  swing: 0.06,
  level: -18,
  room: { time: 0.8, dark: 4200, size: 0.8 },
  drive: 4,
  parts: [
    {
      voice: 'xylophone',
      level: -2,
      pan: 0.2,
      room: 0.2,
      play: [
        [1, score.tune[0]],
        [17, score.tune[2]],
        [9, arpeggio(middle, '1.2131.21.2131.2', { low: 67, loud: 0.45 })],
      ],
    },
    {
      voice: 'clarinet',
      level: -1,
      pan: -0.05,
      room: 0.25,
      play: [
        [1, crisp(score.tune[0])],
        [9, score.tune[1]],
        [17, crisp(score.tune[2])],
      ],
    },
    {
      voice: 'bassoon',
      level: -6,
      pan: -0.3,
      room: 0.2,
      play: [
        [17, cellar],
        [9, shift(score.tune[1], -12, 0.6)],
      ],
    },
    {
      voice: 'squeezebox',
      level: -9,
      pan: -0.35,
      room: 0.2,
      play: [
        [1, comp(first, '..7...7...7...7.', { low: 59, hold: 0.8 })],
        [9, comp(middle, '..7.6.7...7.6.7.', { low: 59, hold: 0.8 })],
        [17, comp(last, '..7...7...7..67.', { low: 59, hold: 0.8 })],
      ],
    },
    {
      voice: 'pizzicato',
      level: -12,
      pan: 0.35,
      room: 0.25,
      play: [
        [17, arpeggio(last, '1.2.3.2.', { low: 62 })],
        [1, arpeggio(first, '........3.2.1...', { low: 62, loud: 0.5 })],
      ],
    },
    {
      voice: 'tuba',
      level: -4,
      pan: 0.05,
      room: 0.12,
      play: [
        [1, bassline(first, 'R--.....5--.....', { low: 36 })],
        [9, bassline(middle, 'R--.....5--...<.', { low: 36 })],
        [17, bassline(last, 'R--.....5--...<.', { low: 36 })],
      ],
    },
    {
      voice: 'anvil',
      level: -10,
      pan: 0.3,
      room: 0.25,
      play: [
        [1, drum('...........6.8..', BAR * 3)],
        [4, drum('............8...', BAR)],
        [5, drum('...........6.8..', BAR * 2)],
        [8, drum('........6.6.8...', BAR)],
        [9, drum('............7...', BAR * 7)],
        [17, drum('...........6.8..', BAR * 3)],
        [20, drum('..............8.', BAR)],
        [21, drum('...........6.8..', BAR * 2)],
        [24, drum('........6.6.8...', BAR)],
      ],
    },
    {
      voice: 'lowAnvil',
      level: -12,
      pan: -0.3,
      room: 0.25,
      play: [
        [1, drum('....6...........', BAR * 24)],
        [9, drum('6...............', BAR * 8)],
      ],
    },
    { voice: 'block', level: -14, pan: 0.4, room: 0.1, play: [[1, drum('5.3.', BAR * 24)]] },
    { voice: 'lowBlock', level: -15, pan: -0.4, room: 0.1, play: [[1, drum('..4...4.', BAR * 24)]] },
    { voice: 'saw', level: -15, pan: -0.45, room: 0.15, play: [[9, drum('6...5...6...5...', BAR * 8)]] },
    { voice: 'softKick', level: -8, room: 0.05, play: [[1, drum('8.......8.......', BAR * 24)]] },
    { voice: 'clap', level: -14, room: 0.2, play: [[17, drum('....7.......7...', BAR * 8)]] },
    { voice: 'shaker', level: -17, pan: 0.45, room: 0.1, play: [[1, drum('6353', BAR * 24)]] },
  ],
} satisfies Song;
