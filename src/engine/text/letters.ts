/** Letters as a player sees them: with their accents, and each emoji whole. */

/** Split further, a flag would become two letters, and a family several people. */
const LETTER =
  /\p{RI}{2}|\P{M}[\p{M}\p{Emoji_Modifier}\u{e0020}-\u{e007f}]*(?:\u200d\P{M}[\p{M}\p{Emoji_Modifier}]*)*|./gu;
export const lettersOf = (text: string): string[] => text.match(LETTER) ?? [];

/** The beginning of the text, at most `longest` long as JavaScript counts, without cutting a letter in half. */
export function wholeLetters(text: string, longest: number) {
  if (text.length <= longest) return text;
  let end = 0;
  for (const letter of lettersOf(text)) {
    if (end + letter.length > longest) break;
    end += letter.length;
  }
  return text.slice(0, end);
}

/** Pasted line breaks and tabs become spaces: a field has one text, and control characters cannot be seen. */
export const oneLine = (text: string) => text.replace(/[\p{Cc}\p{Zl}\p{Zp}]/gu, ' ');
