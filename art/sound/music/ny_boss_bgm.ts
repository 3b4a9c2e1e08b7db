/** The music of the festive boss: a galloping sleigh ride in E minor and twelve-eight time. */
import { arpeggio, bassline, chords, comp, drum, shift, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 12;
const t = (text: string) => tune(text, BAR);
const c = (text: string) => chords(text, BAR);

const intro = c('Em | F/E | Em | B7');
const first = c('Em | C | Am | B7 | Em | F | B7 | Em');
const middle = c('G | D/F# | Em | B7 | C | G/B | Am7 | B7');

const gallop =
  'e5!:2 b4 e5:2 f#5 g5:2 f#5 e5:3 | e5:2 c5 e5:2 f#5 g5:3 e5:3 | a5!:2 e5 a5:2 b5 c6:2 b5 a5:3 | b5:2 a5 f#5:2 d#5 b4:5 -';

const score = {
  chords: [first, middle, first],
  tune: [
    t(
      `${gallop} | e5!:2 b4 e5:2 f#5 g5:2 f#5 e5:3 | f5!:2 c5 f5:2 g5 a5:2 g5 f5:3 | d#5:2 f#5 a5:2 f#5 b5:3 a5:3 | g5:2 f#5 e5:3 e5!:3 -:3`,
    ),
    t(
      `b4:3 d5:3 g5:6 | a5:3 f#5:3 d5:6 | g5:3 e5:3 b4:6 | d#5:3 f#5:3 b5:5 - | c6:3 b5:3 g5:6 | b5:3 a5:3 g5:3 d5:3 | e5:3 g5:3 c6:3 a5:3 | b5:6 f#5:3 d#5:3`,
    ),
    t(
      `${gallop} | e5!:2 b4 e5:2 f#5 g5:2 f#5 e5:3 | f5!:2 c5 f5:2 g5 a5:2 g5 f5:3 | d#5:2 f#5 a5:2 f#5 b5:2 a5 f#5:2 d#5 | e5!:3 b4:3 e5!:3 -:3`,
    ),
  ],
};

const heavy = t(
  `e3:6 g3:3 b3:3 | c4:6 g3:6 | a3:6 e3:3 a3:3 | b3:6 a3:3 f#3:3 | e3:6 g3:3 b3:3 | a3:6 c4:6 | b3:6 d#4:6 | e4:3 b3:3 e3:3 -:3`,
);
const steps = t(`e3!:3 -:3 e3:3 -:3 | f3!:3 -:3 f3:3 -:3 | e3!:3 -:3 e3:3 g3:3 | f#3!:3 a3:3 b3:3 d#4:3`);

export default {
  seed: 'sleigh',
  bpm: 132,
  beats: 4,
  steps: 3,
  bars: 28,
  level: -18,
  room: { time: 1.2, dark: 4200 },
  drive: 5,
  parts: [
    {
      voice: 'strings',
      level: -3,
      pan: -0.2,
      room: 0.25,
      play: [
        [1, arpeggio(intro, '1.11.11.11.1', { low: 59 })],
        [5, score.tune[0]],
        [13, arpeggio(middle, '1.21.31.21.3', { low: 62 })],
        [21, score.tune[2]],
      ],
    },
    {
      voice: 'bells',
      level: -10,
      pan: 0.35,
      room: 0.4,
      play: [
        [5, shift(score.tune[0], 12, 0.75)],
        [13, arpeggio(middle, '1.2a.2b.2a.2', { low: 74, loud: 0.55 })],
        [21, shift(score.tune[2], 12, 0.75)],
      ],
    },
    {
      voice: 'brass',
      level: 0,
      pan: 0.1,
      room: 0.35,
      play: [
        [13, score.tune[1]],
        [21, score.tune[2]],
        [5, comp(first, '........9...', { low: 59, hold: 1.5 })],
      ],
    },
    {
      voice: 'tuba',
      level: -5,
      pan: -0.1,
      room: 0.2,
      play: [
        [1, steps],
        [5, heavy],
        [21, heavy],
      ],
    },
    {
      voice: 'chimes',
      level: -10,
      pan: -0.3,
      room: 0.5,
      play: [
        [1, t('e5:12 | -:12 | e5:12')],
        [13, t('g4:6 d5:6 | f#4:6 d5:6 | e4:6 b4:6 | b4:12 | c5:6 g4:6 | b4:6 g4:6 | a4:6 c5:6 | b4:12')],
      ],
    },
    {
      voice: 'ensemble',
      level: -12,
      pan: 0.2,
      room: 0.5,
      play: [
        [13, comp(middle, '7-----------', { low: 60 })],
        [21, comp(first, '7-----------', { low: 62 })],
      ],
    },
    {
      voice: 'growl',
      level: -5,
      room: 0.03,
      play: [
        [1, bassline(intro, 'R-.R-.R-.R-5', { low: 33 })],
        [5, bassline(first, 'R-RR-RR-R8-5', { low: 33 })],
        [13, bassline(middle, 'R-.R-.5-.5-<', { low: 33 })],
        [21, bassline(first, 'R-RR-RR-R8-<', { low: 33 })],
      ],
    },
    { voice: 'sleigh', level: -9, pan: 0.3, room: 0.2, play: [[1, drum('8.47.48.47.4', BAR * 28)]] },
    {
      voice: 'kick',
      level: -6,
      room: 0.03,
      play: [
        [5, drum('9.....8.....', BAR * 8)],
        [13, drum('9.....8.....', BAR * 8)],
        [21, drum('9....78.....', BAR * 8)],
      ],
    },
    {
      voice: 'taiko',
      level: -6,
      pan: -0.1,
      room: 0.3,
      play: [
        [1, drum('9.....7..7..', BAR * 3)],
        [4, drum('9..7..8.88.9', BAR)],
        [13, drum('9...........', BAR * 8)],
        [28, drum('9.....8.8899', BAR)],
      ],
    },
    {
      voice: 'snare',
      level: -10,
      pan: 0.05,
      room: 0.15,
      play: [
        [4, drum('......556789', BAR)],
        [5, drum('...8.....8.4', BAR * 7)],
        [12, drum('...8..678789', BAR)],
        [13, drum('...7.....7..', BAR * 7)],
        [20, drum('...7..667789', BAR)],
        [21, drum('...8.4...8.4', BAR * 7)],
      ],
    },
    { voice: 'hat', level: -18, pan: -0.3, room: 0.05, play: [[5, drum('6.46.4', BAR * 24)]] },
    { voice: 'cymbal', level: -12, pan: 0.2, room: 0.25, play: [5, 13, 21].map((bar) => [bar, drum('8', 1)]) },
  ],
} satisfies Song;
