/** Measures and shortens names, counting a Chinese character as two letters. */
import { wholeLetters } from '#engine';

export function isZhChar(character: string) {
  return /[\u4e00-\u9fa5\uf900-\ufa2d]/.test(character);
}

export function getStringCharNumber(text?: string | null) {
  return [...(text ?? '')].reduce((width, character) => width + widthOf(character), 0);
}

/** The text itself if it is at most `limit` wide, else its beginning and the suffix. */
export function ReplaceCharEx(text: string | null | undefined, limit: number, suffix = '...') {
  const whole = text ?? '';
  const kept: string[] = [];
  let width = 0;
  for (const character of whole) {
    width += widthOf(character);
    if (width > limit) return wholeLetters(whole, kept.slice(0, limit - 1).join('').length) + suffix;
    kept.push(character);
  }
  return whole;
}

function widthOf(character: string) {
  return isZhChar(character) ? 2 : 1;
}
