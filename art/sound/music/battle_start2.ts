/** The music of hard fights: the tune of the ordinary fight, darker. D minor, bigger drums, lower brass. */
import { arpeggio, bassline, chords, comp, drum, shift, stretch, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 16;
const t = (text: string) => stretch(tune(text, 8), 2);
const c = (text: string) => chords(text, BAR);

const intro = c('Dm | Dm');
const first = c('Dm | Gm | Dm | A7 | Dm | Bb | Eb | A7');
const second = c('Dm | Gm | Dm | A7 | Bb | Gm | Eb A7 | Dm');
const middle = c('Gm | Dm | Eb | Dm | Gm | Dm/F | E7 | A7');
const last = c('Dm | Gm | Dm | F#dim7 | Gm | Bb | Eb A7 | Dm');

const hook = 'd5!:3 a4 d5 e5 f5:2 | g5:3 f5 d5:2 bb4:2';

const score = {
  chords: [first, second, middle, last],
  tune: [
    t(
      `${hook} | f5:3 d5 a4:2 d5:2 | c#5:6 -:2 | d5!:3 a4 d5 e5 f5:2 | f5:3 d5 bb4:2 f5:2 | g5:3 eb5 bb4:2 g5:2 | a5~!:3 g5 e5:2 c#5:2`,
    ),
    t(
      `${hook} | f5:3 d5 a4:2 d5:2 | c#5:4 e5:2 -:2 | bb5~!:3 a5 f5:2 d5:2 | bb4:2 d5:2 g5:3 f5 | eb5:2 g5:2 e5 c#5 a4:2 | d5:5 -:3`,
    ),
    t(`bb4:4 d5:4 | a4:4 f4:4 | g4:4 bb4:4 | a4:7 - | d5:4 g5:4 | f5:4 a5:4 | g#5:4 e5:2 b4:2 | a5!:3 g5 e5:2 c#5:2`),
    t(
      `${hook} | f5:3 d5 a4:2 d5:2 | eb5:3 c5 a4:2 f#5:2 | g5!:3 d5 g5 a5 bb5:2 | f5:3 d5 bb4:2 f5:2 | eb5:2 g5:2 e5 c#5 a4:2 | d5!:4 -:4`,
    ),
  ],
};

const horns = t(`a3:8 | bb3:8 | a3:8 | g3:8 | f3:4 a3:4 | bb3:8 | bb3:4 g3:4 | a3:8`);
const warning = t(`d4' - d4' eb4' d4' - a3' -`);

export default {
  seed: 'thunder',
  bpm: 136,
  beats: 4,
  steps: 4,
  bars: 34,
  level: -18,
  room: { time: 1.4, dark: 3400 },
  drive: 6,
  parts: [
    {
      voice: 'brass',
      level: 0,
      pan: 0.05,
      room: 0.35,
      play: [
        [3, score.tune[0]],
        [11, score.tune[1]],
        [19, shift(score.tune[2], -12)],
        [27, score.tune[3]],
      ],
    },
    {
      voice: 'brass',
      level: -5,
      pan: -0.3,
      room: 0.35,
      play: [
        [3, horns],
        [11, shift(score.tune[1], -12, 0.8)],
        [27, shift(score.tune[3], -12, 0.9)],
      ],
    },
    {
      voice: 'tuba',
      level: -6,
      pan: 0.25,
      room: 0.25,
      play: [
        [1, shift([...warning, ...warning.map((n) => ({ ...n, at: n.at + BAR }))], -12)],
        [19, comp(middle, '9--...8.9--.....', { low: 45, size: 2 })],
      ],
    },
    {
      voice: 'strings',
      level: -6,
      pan: -0.25,
      room: 0.22,
      play: [
        [1, arpeggio(intro, '11.11.1.11.11.21', { low: 57 })],
        [3, arpeggio(first, '11.12.1.11.13.2.', { low: 57 })],
        [11, arpeggio(second, '1121311211213112', { low: 57 })],
        [19, arpeggio(middle, '1.1.1.1.2.1.1.1.', { low: 57 })],
        [27, arpeggio(last, '1121311211213112', { low: 62 })],
      ],
    },
    {
      voice: 'ensemble',
      level: -10,
      pan: 0.2,
      room: 0.5,
      play: [
        [19, shift(score.tune[2], 0)],
        [11, comp(second, '6---------------', { low: 60 })],
        [27, comp(last, '7---------------', { low: 60 })],
      ],
    },
    {
      voice: 'chimes',
      level: -13,
      pan: 0.35,
      room: 0.5,
      play: [
        [3, t('d5:8')],
        [11, t('d5:8')],
        [19, t('g4:8 | -:8 | g4:8 | -:8 | g4:8 | -:8 | e5:8 | a4:8')],
        [27, t('d5:8')],
      ],
    },
    {
      voice: 'growl',
      level: -4,
      room: 0.03,
      play: [
        [1, bassline(intro, 'R-.R-.R-R-.R-.>-', { low: 33 })],
        [3, bassline(first, 'R-RRR-R-R-RRR-5-', { low: 33 })],
        [11, bassline(second, 'R-RRR-R-R-RR8-<-', { low: 33 })],
        [19, bassline(middle, 'R-----R-R---....', { low: 33 })],
        [27, bassline(last, 'R-RRR-R-R-RR8-<-', { low: 33 })],
      ],
    },
    {
      voice: 'kick',
      level: -6,
      room: 0.03,
      play: [
        [3, drum('9..6..8.9.....6.', BAR * 16)],
        [19, drum('9.........8.....', BAR * 8)],
        [27, drum('9..6..8.9..6..8.', BAR * 8)],
      ],
    },
    {
      voice: 'taiko',
      level: -5,
      pan: -0.15,
      room: 0.3,
      play: [
        [1, drum('9..6..9.9..6..77', BAR * 2)],
        [3, drum('9...............', BAR * 16)],
        [19, drum('9.....7.8.....66', BAR * 8)],
        [27, drum('9.......7.......', BAR * 7)],
        [34, drum('9.7.7.8.8.8.9999', BAR)],
      ],
    },
    {
      voice: 'snare',
      level: -8,
      pan: 0.08,
      room: 0.2,
      play: [
        [3, drum('....9.......9...', BAR * 7)],
        [10, drum('....9...77778899', BAR)],
        [11, drum('....9..3....9.3.', BAR * 7)],
        [18, drum('....9...8.8.8899', BAR)],
        [19, drum('........9.......', BAR * 7)],
        [26, drum('4455556666778899', BAR)],
        [27, drum('....9..3....9.33', BAR * 7)],
      ],
    },
    {
      voice: 'hat',
      level: -17,
      pan: 0.3,
      room: 0.05,
      play: [
        [3, drum('7.5.', BAR * 16)],
        [27, drum('7.5.7.55', BAR * 8)],
      ],
    },
    { voice: 'lowTom', level: -11, pan: 0.25, room: 0.2, play: [[19, drum('..6...6.....6.6.', BAR * 7)]] },
    { voice: 'cymbal', level: -12, pan: -0.2, room: 0.25, play: [3, 11, 19, 27].map((bar) => [bar, drum('8', 1)]) },
  ],
} satisfies Song;
