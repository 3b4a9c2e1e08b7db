/** The music of treasure digging: a bass that creeps down by half-tones, and a sneaking bassoon. */
import { arpeggio, bassline, chords, drum, shift, tune } from '../kit/notation';
import type { Song } from '../kit/song';

const BAR = 8;
const t = (text: string) => tune(text, BAR);
const c = (text: string) => chords(text, BAR);

const creep = c('Gm | D7/F# | Gm/F | C7/E | Eb | Gm/D | Am7b5 | D7');
const glint = c('Ebmaj7 | F | Gm7 | D7');

const sneak = t(`g3' - bb3' - d4' c#4 d4' - | -:2 c4' a3' f#3:2 -:2 | g3' - bb3' - d4' c#4 d4' - | e4~:3 d4 c4:2 -:2 |
  g4' - eb4' - bb3' a3 bb3' - | -:2 d4' bb3' g3:2 -:2 | c4' - eb4' - a3' g#3 a3' - | f#3:3 a3 d4:2 -:2`);
const sneakAgain =
  t(`g4' - bb4' - d5' c#5 d5' - | -:2 c5' a4' f#4:2 -:2 | g4' - bb4' - d5' c#5 d5' f5' | e5~:3 d5 c5:2 -:2 |
  g5' - eb5' - bb4' a4 bb4' - | -:2 d5' bb4' g4:2 -:2 | c5' - eb5' - a4' g#4 a4' c5' | d5' -:2 d5' eb5' e5' f5' f#5'`);

const score = {
  chords: [creep, glint, creep],
  tune: [sneak, t('bb4~:3 d5 g5:4 | a5:3 f5 c5:4 | bb5~:3 a5 g5:2 d5:2 | f#5:5 -:3'), sneakAgain],
};

const echo = t(`-:8 | -:6 a5' f#5' | -:8 | -:6 bb5' g5' | -:8 | -:6 bb5' d6' | -:8 | -:6 c6' a5'`);
const underneath = t(
  `-:8 | d4' - -:6 | -:8 | -:4 g3:2 bb3:2 | bb3:4 g3:2 -:2 | d4' - -:6 | eb4:4 c4:4 | a3:2 f#3:2 d3:2 -:2`,
);

export default {
  seed: 'spade',
  bpm: 104,
  beats: 4,
  steps: 2,
  bars: 20,
  swing: 0.3,
  level: -18,
  drive: 2,
  room: { time: 1.1, dark: 3600 },
  parts: [
    {
      voice: 'bassoon',
      level: 0,
      pan: -0.1,
      room: 0.25,
      loose: 0.01,
      play: [
        [1, sneak],
        [13, underneath],
      ],
    },
    { voice: 'clarinet', level: -1, pan: 0.1, room: 0.3, loose: 0.01, play: [[13, sneakAgain]] },
    { voice: 'whistle', level: -2, pan: 0.1, room: 0.5, play: [[9, score.tune[1]]] },
    {
      voice: 'bells',
      level: -8,
      pan: 0.4,
      room: 0.5,
      play: [
        [1, echo],
        [9, arpeggio(glint, '123abcba', { low: 72, loud: 0.5 })],
        [13, echo],
      ],
    },
    { voice: 'harp', level: -8, pan: -0.4, room: 0.4, play: [[9, arpeggio(glint, '123abc32', { low: 55, size: 3 })]] },
    {
      voice: 'marimba',
      level: -8,
      pan: 0.3,
      room: 0.2,
      play: [
        [1, arpeggio(creep, '..2...3.', { low: 60, loud: 0.55 })],
        [13, arpeggio(creep, '..2.1.3.', { low: 60, loud: 0.55 })],
      ],
    },
    {
      voice: 'pizzicato',
      level: -8,
      pan: -0.3,
      room: 0.25,
      play: [
        [1, arpeggio(creep, '..1...1.', { low: 57 })],
        [13, shift(sneakAgain, -12, 0.6)],
      ],
    },
    {
      voice: 'ensemble',
      level: -13,
      room: 0.5,
      play: [
        [9, t('g4:8 | f4:8 | g4:4 f4:4 | f#4:8')],
        [9, t('bb3:8 | a3:8 | bb3:8 | a3:4 c4:4')],
      ],
    },
    {
      voice: 'bass',
      level: -3,
      room: 0.08,
      play: [
        [1, bassline(creep, 'R-..R-..', { low: 36 })],
        [9, bassline(glint, 'R---5---', { low: 34 })],
        [13, bassline(creep, 'R-..R-5-', { low: 36 })],
      ],
    },
    {
      voice: 'snap',
      level: -14,
      pan: 0.25,
      room: 0.3,
      play: [
        [1, drum('..7...7.', BAR * 8)],
        [13, drum('..7...7.', BAR * 8)],
      ],
    },
    {
      voice: 'saw',
      level: -15,
      pan: -0.4,
      room: 0.25,
      play: [
        [2, drum('5.......', BAR)],
        [6, drum('5.......', BAR)],
        [14, drum('5.......', BAR)],
        [18, drum('5.......', BAR)],
      ],
    },
    { voice: 'softKick', level: -10, room: 0.08, play: [[1, drum('7...6..4', BAR * 20)]] },
    {
      voice: 'shaker',
      level: -17,
      pan: 0.45,
      room: 0.1,
      play: [
        [1, drum('.4.5', BAR * 8)],
        [9, drum('5454', BAR * 4)],
        [13, drum('.4.5', BAR * 8)],
      ],
    },
    { voice: 'triangle', level: -15, pan: 0.3, room: 0.4, play: [[9, drum('6.......', BAR * 4)]] },
    {
      voice: 'lowBlock',
      level: -18,
      pan: -0.35,
      room: 0.2,
      play: [
        [1, drum('.....5.4', BAR * 8)],
        [13, drum('.....5.4', BAR * 8)],
      ],
    },
  ],
} satisfies Song;
