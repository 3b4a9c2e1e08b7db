/** Breaks runs into lines and measures them. y points down here, from the upper edge of the text. */
import { DOMAdapter } from 'pixi.js';
import { fonts } from './fonts';
import type { Run, TextStyle } from './runs';

export interface Piece extends Run {
  x: number;
  width: number;
}

export interface Line {
  pieces: Piece[];
  width: number;
  top: number;
  height: number;
}

export interface Typeset {
  lines: Line[];
  width: number;
  height: number;
  /** The factor by which all of it was made smaller to fit. */
  scale: number;
}

/** A line break, spaces, one Chinese sign with the punctuation that clings to it, or a word. */
const TOKEN = /\n| +|[（「“《]*[\u2e80-\u9fff][，。！？、：；）」”》…]*|[^\n \u2e80-\u9fff]+/gu;

let ruler: CanvasRenderingContext2D | undefined;

export const cssFont = (style: TextStyle) => `${style.size}px ${fonts.family(style.font)}`;

function measure(text: string, style: TextStyle) {
  ruler ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d') as CanvasRenderingContext2D;
  ruler.font = cssFont(style);
  return ruler.measureText(text).width;
}

/** `lineSpacing` is the height of a line as a multiple of its largest font size. */
export function typeset(runs: Run[], room: number, lineSpacing: number, scale = 1): Typeset {
  const rows = breakLines(runs, room / scale);
  let top = 0;
  const lines = rows.map((pieces): Line => {
    const last = pieces.at(-1);
    const heights = (last ? pieces : runs).map(({ image, style }) => image?.height ?? style.size * lineSpacing);
    const line = { pieces, width: last ? last.x + last.width : 0, top, height: Math.max(0, ...heights) };
    top += line.height;
    return line;
  });
  return { lines, width: Math.max(...lines.map((line) => line.width)) * scale, height: top * scale, scale };
}

function breakLines(runs: Run[], room: number): Piece[][] {
  const rows: Piece[][] = [[]];
  let x = 0;
  let gap = 0;
  const newLine = () => {
    rows.push([]);
    x = gap = 0;
  };
  const put = (run: Run, text: string, width: number) => {
    if (x > 0 && x + gap + width > room) newLine();
    rows[rows.length - 1].push({ ...run, text, x: x + gap, width });
    x += gap + width;
    gap = 0;
  };

  for (const run of runs) {
    if (run.image) put(run, '', run.image.width);
    // Without a limit a line stays one piece, which is measured and painted in one go.
    const tokens = run.text.match(Number.isFinite(room) ? TOKEN : /\n|[^\n]+/g) ?? [];
    for (const token of tokens) {
      const width = measure(token, run.style);
      if (token === '\n') newLine();
      else if (token.trim() === '') gap += width;
      else if (width <= room) put(run, token, width);
      else for (const letter of token) put(run, letter, measure(letter, run.style));
    }
  }
  return rows;
}
