/** The music of ordinary fights: D major, with the chords Bb and C before it returns to D. */
import { arpeggio, bassline, chords, comp, drum, shift, stretch, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 16;
const t = (text: string) => stretch(tune(text, 8), 2);
const c = (text: string) => chords(text, BAR);

const intro = c('D | D | C | A7sus4 A7');
const first = c('D | G | D | A | D | Bb | C | D');
const second = c('D | G | D | A | Bm | G | Em7 A7 | D');
const middle = c('Bm | G | Em | A | Bm | Bb | C | A7');
const last = c('D | G | D | F#7 | Bm | Bb | C | D');

const hook = 'd5!:3 a4 d5 e5 f#5:2 | g5:3 f#5 d5:2 b4:2';

const score = {
  chords: [first, second, middle, last],
  tune: [
    t(
      `${hook} | f#5:3 d5 a4:2 d5:2 | e5~:5 -:3 | d5!:3 a4 d5 e5 f#5:2 | f5:3 d5 bb4:2 f5:2 | g5:3 e5 c5:2 g5:2 | a5~!:6 -:2`,
    ),
    t(
      `${hook} | f#5:2 e5 d5 a4:2 d5:2 | e5~:5 -:3 | b5~!:3 a5 f#5:2 d5:2 | b4:2 d5:2 g5:3 f#5 | g5:2 e5:2 c#5 d5 e5:2 | d5:3 a4 d5:2 -:2`,
    ),
    t(`f#5' - f#5 e5 d5:2 b4:2 | d5' - d5 c#5 b4:2 g4:2 | g5' - g5 f#5 e5:2 b4:2 | c#5:2 e5:2 a5:3 - |
       b5:3 a5 f#5:2 d5:2 | bb5:3 a5 f5:2 d5:2 | c6:3 b5 g5:2 e5:2 | a5~!:3 g5 e5:2 c#5:2`),
    t(
      `${hook} | f#5:3 d5 a4:2 d5:2 | e5:3 c#5 a#4:2 f#5:2 | b4!:3 f#4 b4 c#5 d5:2 | f5:3 d5 bb4:2 f5:2 | g5:3 e5 c5:2 g5:2 | a5!:3 f#5 d5:4`,
    ),
  ],
};

const call = t(`-:8 | -:8 | -:8 | -:4 a4' a4' b4' c#5'`);
const cheek = t(`-:8 | -:8 | -:8 | -:5 a5' c#6' e6' | -:8 | -:8 | -:8 | -:5 f#5' a5' d6'`);
const horns = t(`a3:8 | b3:8 | a3:8 | c#4:8 | a3:8 | bb3:8 | c4:4 e4:4 | d4:6 -:2`);
const hornsLast = t(`a3:8 | b3:8 | a3:8 | a#3:8 | b3:8 | bb3:8 | c4:4 e4:4 | f#4:6 -:2`);

const saddle = '1.1.2.1.3.1.2.1.';
const run = '1.2131.213.2131.';

export default {
  seed: 'charge',
  bpm: 144,
  beats: 4,
  steps: 4,
  bars: 36,
  level: -18,
  room: { time: 0.9, dark: 4500 },
  drive: 5,
  parts: [
    {
      voice: 'brass',
      level: 0,
      pan: 0.05,
      room: 0.3,
      play: [
        [4, call],
        [5, score.tune[0]],
        [13, score.tune[1]],
        [21, shift(score.tune[2], -12, 0.7)],
        [29, score.tune[3]],
      ],
    },
    {
      voice: 'brass',
      level: -8,
      pan: -0.3,
      room: 0.35,
      play: [
        [5, horns],
        [29, hornsLast],
        [21, comp(middle, '9..9............', { low: 57 })],
      ],
    },
    {
      voice: 'xylophone',
      level: -6,
      pan: 0.4,
      room: 0.2,
      play: [
        [5, cheek],
        [13, score.tune[1]],
        [21, score.tune[2]],
        [29, shift(score.tune[3], 12, 0.8)],
      ],
    },
    {
      voice: 'strings',
      level: -6,
      pan: -0.3,
      room: 0.2,
      play: [
        [1, arpeggio(intro, saddle, { low: 62 })],
        [5, arpeggio(first, saddle, { low: 62 })],
        [13, arpeggio(second, saddle, { low: 62 })],
        [21, score.tune[2]],
        [29, arpeggio(last, run, { low: 62 })],
      ],
    },
    {
      voice: 'ensemble',
      level: -13,
      pan: 0.2,
      room: 0.4,
      play: [
        [13, comp(second, '6---------------', { low: 62 })],
        [29, comp(last, '7---------------', { low: 66 })],
      ],
    },
    {
      voice: 'growl',
      level: -4,
      room: 0.03,
      play: [
        [1, bassline(intro, 'R-.R-.R-R-.R-.5-', { low: 33 })],
        [5, bassline(first, 'R-R-R-R-R-R-8-5-', { low: 33 })],
        [13, bassline(second, 'R-R-R-R-R-R-8-<-', { low: 33 })],
        [21, bassline(middle, 'R--R--R-....5-<-', { low: 33 })],
        [29, bassline(last, 'R-R-8-R-R-R-8-<-', { low: 33 })],
      ],
    },
    {
      voice: 'kick',
      level: -5,
      room: 0.03,
      play: [
        [1, drum('9.......9.......', BAR * 4)],
        [5, drum('9.....6.8.......', BAR * 16)],
        [21, drum('9..8..9.........', BAR * 8)],
        [29, drum('9.....6.8.6.....', BAR * 8)],
      ],
    },
    {
      voice: 'snare',
      level: -8,
      pan: 0.05,
      room: 0.15,
      play: [
        [4, drum('....5.5.66778899', BAR)],
        [5, drum('....8.......8..3', BAR * 7)],
        [12, drum('....8...6.667788', BAR)],
        [13, drum('....8.......8..3', BAR * 7)],
        [20, drum('....8..5..5.6789', BAR)],
        [21, drum('............9...', BAR * 7)],
        [28, drum('5555666677778899', BAR)],
        [29, drum('....9..3....9.33', BAR * 7)],
        [36, drum('....9...8.8.7799', BAR)],
      ],
    },
    {
      voice: 'clap',
      level: -13,
      pan: -0.1,
      room: 0.25,
      play: [
        [21, drum('............8...', BAR * 8)],
        [29, drum('....8.......8...', BAR * 8)],
      ],
    },
    {
      voice: 'hat',
      level: -16,
      pan: 0.3,
      room: 0.05,
      play: [
        [3, drum('6.4.', BAR * 2)],
        [5, drum('7.4.7.46', BAR * 16)],
        [29, drum('7.4.7.46', BAR * 8)],
      ],
    },
    {
      voice: 'tambourine',
      level: -17,
      pan: -0.35,
      room: 0.1,
      play: [
        [13, drum('..6...6.', BAR * 8)],
        [21, drum('6364', BAR * 8)],
        [29, drum('..6...6.', BAR * 8)],
      ],
    },
    {
      voice: 'tom',
      level: -12,
      pan: -0.25,
      room: 0.15,
      play: [
        [1, drum('..6..6....6..6..', BAR * 3)],
        [21, drum('......7...7.....', BAR * 7)],
      ],
    },
    {
      voice: 'lowTom',
      level: -9,
      pan: 0.2,
      room: 0.15,
      play: [
        [1, drum('8...7...8...7.7.', BAR * 3)],
        [21, drum('8..7............', BAR * 7)],
      ],
    },
    { voice: 'cymbal', level: -12, pan: 0.2, room: 0.2, play: [5, 13, 21, 29].map((bar) => [bar, drum('8', 1)]) },
  ],
} satisfies Song;
