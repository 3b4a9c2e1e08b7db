/** Finds insults in a player's own texts, and attempts to pass for staff. */
import { BLOCKED_ALONE, BLOCKED_ANYWHERE } from '#config/blockedWords';

export function hasBlockedWord(text: string): boolean {
  // Wide letters and accents are read as plain letters.
  const plain = text.normalize('NFKD').replace(/[\p{M}\p{Cf}]/gu, '');
  const words = plain.toLowerCase().split(/\P{L}+/u);
  const joined = words.join('');
  return BLOCKED_ANYWHERE.some((word) => joined.includes(word)) || BLOCKED_ALONE.some((word) => words.includes(word));
}
