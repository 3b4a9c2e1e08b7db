/** Draws words as a picture: thick letters in a line that bends and swells, in three tones from light to dark. */
import type { Path } from 'fontkit';
import { fontFiles, openFont } from '../fonts';
import type { Picture } from '../pack/bundle';
import { color, shade } from '../style';
import { each, stroke } from './draw';

/** The three tones of the letters, from the top to the foot. */
export type Tones = [lit: string, base: string, low: string];

export interface LetteredLine {
  words: string;
  size: number;
  tones: Tones;
  /** The typeface; if left out, that of titles in simplified Chinese. */
  font?: 'simplified' | 'traditional';
  /** A pale ring around the edge, as around the name of the game. */
  hasRing?: boolean;
  /** Colour of the sides that make the letters look thick. */
  side?: string;
}

/** The widths of the outline and of the letters' sides, as shares of a letter's size. */
const PEN = { edge: 0.2, depth: 0.08 };
/** How far the ends of a line hang below its middle, and how much larger the middle is. */
const [ARCH, SWELL] = [0.1, 0.12];
/** Where one tone gives way to the next, in per cent of the height. */
const CUTS = [20, 56];
const LINE_HEIGHT = 1.12;

const fonts = { simplified: openFont(fontFiles.simplified), traditional: openFont(fontFiles.traditional) };
const fontOf = ({ font = 'simplified' }: LetteredLine) => fonts[font];
function lengthOf(line: LetteredLine) {
  const font = fontOf(line);
  return (font.layout(line.words).advanceWidth / font.unitsPerEm) * line.size;
}

/** A picture of the lines, just large enough for them. */
export function lettering(...lines: LetteredLine[]): Picture {
  const margin = (size: number) => size * (PEN.edge + ARCH + PEN.depth);
  const width = Math.max(...lines.map((line) => lengthOf(line) * (1 + SWELL / 3) + line.size * PEN.edge));
  const height = lines.reduce((sum, { size }) => sum + size * LINE_HEIGHT, 0) + margin(lines[0].size);
  let foot = margin(lines[0].size) / 2 - (lines[0].size * (ARCH + PEN.depth)) / 2;
  const middles = lines.map(({ size }) => {
    foot += size * LINE_HEIGHT;
    return foot - (size * LINE_HEIGHT) / 2;
  });
  return {
    width: Math.ceil(width),
    height: Math.ceil(height),
    alone: true,
    draw: () => each(lines, (line, i) => painted(line, width / 2, middles[i])),
  };
}

/** The outlines of all letters, bent point by point. */
function outlineOf(line: LetteredLine, middleX: number, middleY: number) {
  const font = fontOf(line);
  const { glyphs, positions } = font.layout(line.words);
  const [scale, half] = [line.size / font.unitsPerEm, lengthOf(line) / 2];
  const bend = (x: number, y: number) => {
    const away = (x / half) ** 2;
    return [
      middleX + x * (1 + (SWELL / 3) * (1 - away)),
      middleY + line.size * ARCH * away + y * (1 + SWELL * (0.5 - away)),
    ];
  };
  let left = -half;
  return glyphs
    .map((glyph, i) => {
      const start = left;
      left += positions[i].xAdvance * scale;
      return bent(glyph.path, (x, y) => bend(start + x * scale, line.size * 0.36 - y * scale));
    })
    .join('');
}

const COMMANDS = { moveTo: 'M', lineTo: 'L', quadraticCurveTo: 'Q', bezierCurveTo: 'C', closePath: 'Z' };

function bent(path: Path, bend: (x: number, y: number) => number[]) {
  return path.commands
    .map(({ command, args }) => {
      const points = args.flatMap((x, at) => (at % 2 ? [] : bend(x, args[at + 1])));
      return COMMANDS[command] + points.map((value) => value.toFixed(1)).join(' ');
    })
    .join('');
}

/** Draws one line of letters around a point. */
export function painted(line: LetteredLine, middleX: number, middleY: number) {
  const { size, tones, hasRing } = line;
  const [lit, base, low] = tones;
  const { side = shade(low, 0.5) } = line;
  const pen = hasRing ? PEN.edge * 0.6 : PEN.edge;
  const outline = outlineOf(line, middleX, middleY);
  const id = `tones${tones.join('').replaceAll('#', '')}${Math.round(middleY)}`;
  const stops = [
    ...[`0%" stop-color="${lit}`, `${CUTS[0]}%" stop-color="${lit}`],
    ...[`${CUTS[0]}%" stop-color="${base}`, `${CUTS[1]}%" stop-color="${base}`],
    ...[`${CUTS[1]}%" stop-color="${low}`, `100%" stop-color="${low}`],
  ];
  const [y1, y2] = [middleY - size * 0.5, middleY + size * 0.56];
  const letters = (paint: string) => `<path d="${outline}" fill="${paint}"/>`;
  const down = (depth: number, content: string) => `<g transform="translate(0 ${size * depth})">${content}</g>`;
  const around = (width: number, paint: string) => {
    const rim = stroke(outline, paint, size * width);
    return down(PEN.depth, rim) + rim;
  };
  return [
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${y1}" x2="0" y2="${y2}">`,
    each(stops, (stop) => `<stop offset="${stop}"/>`),
    '</linearGradient>',
    hasRing ? around(pen + 0.18, color.ink) + around(pen + 0.11, color.paper) : '',
    around(pen, color.ink),
    down(PEN.depth * 0.75, letters(side)),
    letters(`url(#${id})`),
  ].join('');
}
