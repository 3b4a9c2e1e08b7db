/** The faces that players can send in the chat. Each fills a field of 100 × 100. */
import { color, light } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, stroke } from '../draw';
import { glyphs } from './glyphs';
import { inset } from './inset';

const { white, yellow, red, blue, violet, orange, ink } = color;
const pair = (draw: (x: number, side: number) => string) => draw(33, -1) + draw(67, 1);
const heart = 'M50 93C8 65 1 42 7 25C15 5 42 7 50 25C58 7 85 5 93 25C99 42 92 65 50 93Z';

const eyes = {
  open: () => pair((x) => fill(disc(x, 42, 6.5, 9), ink)),
  glad: () => pair((x) => stroke(`M${x - 10} 46Q${x} 30 ${x + 10} 46`, ink, 7)),
  shut: () => pair((x) => stroke(`M${x - 10} 40Q${x} 52 ${x + 10} 40`, ink, 7)),
  hearts: () => pair((x) => at(x - 17, 20, solid(heart, red, { cut: 6, width: 12 }), 0.36)),
  glasses: () =>
    solid('M4 28H96V36C96 58 60 62 54 38H46C40 62 4 58 4 36Z', '#4a3a6e', { cut: 0 }) +
    stroke('M16 36 26 48M66 36 76 48', white, 6),
  wink: () => fill(disc(33, 42, 6.5, 9), ink) + stroke('M56 42Q67 32 78 42', ink, 7),
  cross: () =>
    pair((x, side) => stroke(`M${x + side * 12} 26 ${x - side * 10} 36`, ink, 7) + fill(disc(x, 46, 6, 7), ink)),
  wide: () => pair((x) => solid(disc(x, 40, 13, 15), white, { cut: 0, width: 4.5 }) + fill(disc(x, 41, 4.5), ink)),
  dizzy: () => pair((x) => stroke(`M${x - 8} 34 ${x + 8} 50M${x + 8} 34 ${x - 8} 50`, ink, 7)),
};
const mouths = {
  laugh: () =>
    solid('M22 56Q50 64 78 56C76 80 64 86 50 86S24 80 22 56Z', '#a8325a', { cut: 0, width: 5 }) +
    fill('M32 78Q50 66 68 78Q60 84 50 84T32 78Z', '#ff8fb5'),
  smile: () => stroke('M32 64Q50 82 68 64', ink, 7),
  sad: () => stroke('M34 76Q50 60 66 76', ink, 7),
  round: () => fill(disc(50, 74, 9, 12), ink),
  wave: () => stroke('M30 72Q37 62 44 72T58 72T72 70', ink, 7),
  tongue: () =>
    stroke('M28 60Q50 76 72 60', ink, 7) + solid('M44 66H66V76A11 11 0 0 1 44 76Z', '#ff7f9c', { cut: 3, width: 4.5 }),
  small: () => stroke('M42 70H58', ink, 7),
};
const drop = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    solid('M0 -22C8 -8 13 -2 13 6A13 13 0 0 1 -13 6C-13 -2 -8 -8 0 -22Z', '#8fd3ff', { cut: 3, width: 5 / size }),
    size,
  );
const face =
  (paint: string, eye: keyof typeof eyes, mouth: keyof typeof mouths, more = '') =>
  () =>
    inset(solid(disc(50, 52, 43), paint, { cut: 7, rim: 5 }) + eyes[eye]() + mouths[mouth]() + more, 0.92, 0, 3);

/** The faces in the order of their numbers, from 0 on. */
export const faces = {
  faceGlad: face(yellow, 'open', 'laugh'),
  faceTears: face(yellow, 'glad', 'laugh', drop(12, 62, 0.9) + drop(88, 62, 0.9)),
  faceLove: face(yellow, 'hearts', 'smile'),
  faceCool: face(yellow, 'glasses', 'smile'),
  faceCheeky: face(yellow, 'wink', 'tongue'),
  faceAsleep: face('#c9b6ff', 'shut', 'round', rod('M72 8H92L74 28H94', white, 6, 4)),
  faceCrying: face('#8fc4f5', 'shut', 'sad', drop(24, 70, 1) + drop(78, 74, 1)),
  faceAngry: face('#f2705f', 'cross', 'sad'),
  faceShocked: face('#d3e6ff', 'wide', 'round'),
  faceSick: face('#b7e07a', 'dizzy', 'wave'),
  faceBored: face(orange, 'shut', 'small'),
  faceParty: face(
    yellow,
    'glad',
    'laugh',
    at(
      58,
      -2,
      solid(soft([16, -6, 34, 34, -6, 34], 3), violet, {
        cut: 4,
        over: fill('M-10 12 40 22V30L-10 20Z', light(violet, 0.6)),
      }) + solid(disc(16, -2, 7), yellow, { cut: 0, width: 4 }),
      1,
      18,
    ),
  ),
  thumb: () =>
    solid(
      'M34 44C46 34 48 18 50 8C62 2 70 14 64 38H86C96 38 96 50 90 54C96 60 92 68 87 70C90 76 86 84 81 84C82 92 76 95 70 95H44Q36 95 34 90Z',
      '#ffcf9e',
      { cut: 7 },
    ) + solid(box(8, 42, 28, 52, 6), blue, { cut: 5 }),
  faceHeart: () => solid(heart, red, { cut: 7 }) + at(14, 12, eyes.glad() + mouths.smile(), 0.72),
  faceSkull: () => glyphs.deadly(),
  faceGoose: () =>
    solid('M50 4C82 4 88 40 82 70Q66 96 50 96T18 70C12 40 18 4 50 4Z', white, { cut: 7, deep: '#c6d2ec' }) +
    eyes.open() +
    solid('M24 60Q50 46 76 60Q72 84 50 84T24 60Z', orange, { cut: 5 }) +
    stroke('M28 66Q50 74 72 66', ink, 5) +
    each([44, 56], (x) => fill(disc(x, 58, 2.5), ink)),
};
