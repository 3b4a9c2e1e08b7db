/** The name of the game in golden letters. The O is an angry face with a sword through it. */
import { color } from '../style';
import { at, clip, disc, each, fill, soft, spark, stroke, times } from './draw';
import { blade } from './icons/gear';
import { painted } from './lettering';
import { ribbon } from './panels';

const gold = { top: '#ffe15a', low: '#ffb31f', side: '#c4531d', deep: '#8e2f2b' };

/** The outlines of the letters, from y = 0 at the top to y = 200 at the foot. A second outline is a letter's hole. */
const letters: Record<string, string[]> = {
  V: [soft([0, 0, 58, 0, 82, 108, 106, 0, 164, 0, 112, 200, 52, 200], 13)],
  A: [
    soft([52, 0, 112, 0, 164, 200, 108, 200, 102, 166, 62, 166, 56, 200, 0, 200], 13),
    soft([82, 62, 94, 122, 70, 122], 7),
  ],
  L: [soft([0, 0, 58, 0, 58, 146, 124, 146, 124, 200, 0, 200], 13)],
  D: [
    soft([0, 0, 98, 0, 156, 42, 156, 158, 98, 200, 0, 200], [13, 44, 44, 44, 44, 13]),
    soft([56, 52, 84, 52, 101, 68, 101, 132, 84, 148, 56, 148], [6, 16, 16, 16, 16, 6]),
  ],
  O: [disc(94, 100, 94, 104), disc(94, 106, 47, 52)],
  R: [
    soft(
      [0, 0, 100, 0, 152, 32, 152, 96, 122, 124, 160, 200, 98, 200, 70, 138, 58, 138, 58, 200, 0, 200],
      [13, 42, 42, 36, 16, 13, 13, 8, 4, 13, 13],
    ),
    soft([56, 48, 88, 48, 98, 58, 98, 82, 88, 92, 56, 92], [6, 12, 12, 12, 12, 6]),
  ],
};

type Placed = [letter: string, x: number, y: number, turn: number, size: number];
const word: Placed[] = [
  ['V', 0, 18, -7, 1.06],
  ['A', 148, 6, -3, 0.94],
  ['L', 306, -2, 2, 0.98],
  ['D', 428, -4, -2, 1.0],
  ['O', 588, -10, 0, 1.08],
  ['R', 792, 6, 6, 1.04],
];

const outline = ([letter]: Placed) => letters[letter].join('');
const depth = 26;

function front([letter]: Placed) {
  const [body, hole] = letters[letter];
  const d = hole ? body + hole : body;
  const id = `logo${letter}`;
  const face = `<clipPath id="${id}"><path d="${d}" clip-rule="evenodd"/></clipPath><g clip-path="url(#${id})">${[
    `<path d="M-20 -20H220V220H-20Z" fill="${gold.top}"/>`,
    `<path d="M-20 112Q60 84 110 104T220 96V220H-20Z" fill="${gold.low}"/>`,
    stroke(d, '#fff7c4', 13, 'transform="translate(3 4)"'),
    fill(`M-40 -40H240V240H-40Z${d}`, gold.low, 'fill-rule="evenodd" transform="translate(-5 -7)" opacity=".9"'),
  ].join('')}</g>`;
  return face + stroke(d, color.ink, 7);
}

const eye = (x: number, y: number) =>
  fill(disc(x, y, 15, 18), color.white) +
  fill(disc(x + 1, y - 8, 7.5, 8.5), color.ink) +
  stroke(disc(x, y, 15, 18), color.ink, 4);

/** The sword comes from above, goes through the ring and ends in front of the face. */
const sword = at(707, -36, `<g transform="scale(1 -1)">${blade('#dbe7f2', color.red, 17)}</g>`, 1.72, 14);
const hole = disc(94, 106, 47, 52);
const victim = (tip: string) =>
  clip(
    hole,
    fill('M0 0H200V240H0Z', '#5c2a6b') +
      fill('M0 140Q94 112 200 140V240H0Z', '#7a3a86') +
      tip +
      eye(75, 122) +
      eye(113, 122) +
      stroke('M84 147Q94 140 104 147', color.ink, 5),
  ) + stroke(hole, color.ink, 7);

/** The logo, 1000 wide and about 340 high without the line of text below it. */
export function logo({ line = '' } = {}) {
  const put = (entry: Placed, content: string) => at(entry[1], entry[2], content, entry[4], entry[3]);
  const silhouette = (width: number, paint: string, down: number) =>
    each(word, (entry) => put(entry, at(0, down, fill(outline(entry), paint) + stroke(outline(entry), paint, width))));
  const ring = (width: number, paint: string) => silhouette(width, paint, 0) + silhouette(width, paint, depth);
  const [o, ox, oy, , size] = word[4];
  return at(
    24,
    132,
    [
      ring(48, color.ink),
      ring(36, '#fff5de'),
      ring(20, color.ink),
      times(6, (i) => silhouette(1, i < 2 ? gold.deep : gold.side, depth - i * (depth / 6))),
      sword,
      each(word, (entry) => put(entry, front(entry))),
      put([o, ox, oy, 0, size], victim(at(-ox / size, -oy / size, sword, 1 / size))),
      stroke('M678 4 670 16 680 24 672 36M712 2 722 14 716 24 726 34', color.ink, 5),
      each(
        [
          [30, 40],
          [207, 36],
          [326, 24],
          [448, 22],
          [622, 50],
          [816, 34],
        ],
        ([x, y]) => spark(x, y, 15, -40, 9),
      ),
      line && at(235, 262, ribbon(530, 76, 'red', line, { size: 34 })),
    ].join(''),
  );
}

/** The Chinese name with the same sword and ribbon, in 750 × 370. */
export function chineseLogo(words: string) {
  const behind = at(552, 74, `<g transform="scale(1 -1)">${blade('#dbe7f2', color.red, 17)}</g>`, 1.3, 16);
  const name = painted(
    { words, size: 160, tones: ['#fff7c4', gold.top, gold.low], font: 'traditional', hasRing: true, side: gold.side },
    375,
    180,
  );
  return behind + name + at(204, 290, ribbon(530, 76, 'red', ' ', { size: 34 }), 0.71);
}
