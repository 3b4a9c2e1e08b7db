/** What other players must look like before they are shown. */
import { troop } from './recordShapes';
import type { PlayerCard, RankedPlayer } from './records';
import { amount, each, type Fields, listOf, optional, recordWith, text, textOrNumber } from './shapes';

export const PLAYER_CARD: Fields<PlayerCard> = {
  ...each(['u', 'g', 'p'], amount),
  h: textOrNumber,
  n: text,
  t: troop,
  s: listOf(amount),
  e: listOf(listOf(amount)),
  crops: optional(text),
};

export const rankedPlayer = recordWith<RankedPlayer>({
  ...PLAYER_CARD,
  ...each(['rank', 'score'], amount),
  zone: optional(textOrNumber),
});
