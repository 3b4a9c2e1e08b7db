/** Breaks runs into lines and measures them. y points down here, from the upper edge of the text. */
import { DOMAdapter } from 'pixi.js';
import { fonts } from './fonts';
import { lettersOf } from './letters';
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
  /** A word was too long for a line. */
  breaksWord: boolean;
}

/**
 * A line break, spaces, one Chinese character with the punctuation that follows it, or a word. The last two characters
 * of a Chinese sentence stay together, so that none stands alone on the last line.
 */
const TOKEN =
  /\n| +|[\u4e00-\u9fff]{2}[。！？]*(?=\n|$)|[\u2e80-\u9fff（][，。！？、：；）」”》…]*|[^\n \u2e80-\u9fff（]+/gu;
const CHINESE = /[\u2e80-\uffff]/;
/** No line ends with such a mark. */
const OPENING = /[\p{Ps}\p{Pi}]$/u;
/** No line begins with such a mark. */
const CLOSING = /^[\p{Pe}\p{Pf}，。！？、：；…,.!?:;%]/u;

let ruler: CanvasRenderingContext2D | undefined;

/** Known widths by font and text. A label that shrinks or balances its lines measures the same words many times. */
const widths = new Map<string, number>();
const MOST_WIDTHS = 10_000;

/** The weight is for letters that the game's fonts lack, as in some players' names: the device's fonts draw them. */
export const cssFont = ({ font, size }: TextStyle) =>
  `${font === 'text' ? '' : 'bold '}${size}px ${fonts.family(font)}`;

function measure(text: string, style: TextStyle): number {
  const font = cssFont(style);
  const key = `${font} ${text}`;
  const known = widths.get(key);
  if (known !== undefined) return known;
  ruler ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d') as CanvasRenderingContext2D;
  ruler.font = font;
  const { width } = ruler.measureText(text);
  if (widths.size >= MOST_WIDTHS) widths.clear();
  widths.set(key, width);
  return width;
}

/** `lineSpacing` is the height of a line as a multiple of its largest font size. */
export function typeset(runs: Run[], room: number, lineSpacing: number, scale = 1): Typeset {
  for (const { text } of runs) fonts.want(text);
  const { rows, breaksWord } = breakLines(runs, room / scale);
  let top = 0;
  const lines = rows.map((pieces): Line => {
    const last = pieces.at(-1);
    const heights = (last ? pieces : runs).map(({ image, style }) => image?.height ?? style.size * lineSpacing);
    const line = { pieces, width: last ? last.x + last.width : 0, top, height: Math.max(0, ...heights) };
    top += line.height;
    return line;
  });
  return { lines, width: Math.max(...lines.map((line) => line.width)) * scale, height: top * scale, scale, breaksWord };
}

/** Only the first letters of a wrapped text, not counting spaces. Each stands where it does in the whole text. */
export function firstLetters(text: Typeset, count: number): Typeset {
  let left = count;
  const cut = (piece: Piece): Piece => {
    const letters = [...piece.text].slice(0, left);
    left -= letters.length;
    return { ...piece, text: letters.join(''), image: left > 0 ? piece.image : undefined };
  };
  return { ...text, lines: text.lines.map((line) => ({ ...line, pieces: line.pieces.map(cut) })) };
}

function breakLines(runs: Run[], room: number) {
  const rows: Piece[][] = [[]];
  let breaksWord = false;
  let x = 0;
  let gap = 0;
  const newLine = () => {
    rows.push([]);
    x = gap = 0;
  };
  const put = (word: Piece[]) => {
    if (x > 0 && x + gap + widthOf(word) > room) newLine();
    for (const piece of word) {
      rows[rows.length - 1].push({ ...piece, x: x + gap });
      x += gap + piece.width;
      gap = 0;
    }
  };
  // Without a limit a line stays one piece, which is measured and painted in one go.
  for (const word of wordsOf(runs, Number.isFinite(room) ? TOKEN : /\n|[^\n]+/g)) {
    if (word[0].text === '\n') newLine();
    else if (word[0].image) put(word);
    else if (isBlank(word[0])) gap += word[0].width;
    else if (widthOf(word) <= room) put(word);
    else {
      breaksWord = true;
      for (const piece of word) for (const letter of lettersOf(piece.text)) put([pieceOf(piece, letter)]);
    }
  }
  return { rows, breaksWord };
}

/** Words, within which no line ends. A word has several pieces where its style changes, as in "(<b>15</b>%)". */
function wordsOf(runs: Run[], token: RegExp) {
  const words: Piece[][] = [];
  for (const run of runs) {
    if (run.image) words.push([{ ...run, x: 0, width: run.image.width }]);
    for (const text of run.text.match(token) ?? []) {
      const piece = pieceOf(run, text);
      const word = words.at(-1);
      if (word && clingsTo(word[word.length - 1], piece)) word.push(piece);
      else words.push([piece]);
    }
  }
  return words;
}

function clingsTo(before: Piece, piece: Piece) {
  if (isBlank(before) || isBlank(piece)) return false;
  if (OPENING.test(before.text) || CLOSING.test(piece.text)) return true;
  return !CHINESE.test(before.text.slice(-1) + piece.text[0]);
}

const pieceOf = (run: Run, text: string): Piece => ({ ...run, text, x: 0, width: measure(text, run.style) });
const widthOf = (word: Piece[]) => word.reduce((sum, piece) => sum + piece.width, 0);
const isBlank = (piece: Piece) => piece.text.trim() === '';
