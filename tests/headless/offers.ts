/** What a button promises, held against what the server does. The lists name the exceptions. */
import type { Player } from '#server/player/Player';
import { belongings, type Deed } from '../checks/deeds';
import { isPriced, isWritten } from '../checks/promises';

/** What the player lacks stands there, though the button is lit. No store has named its prices here. */
const SAYS_WHY = /Please enter|Not enough resources|welfare.draw|circle-reward|not currently for sale|Buy it first/;
/** The screen before has told it, or one is always taken. */
const UNTOLD_PRICE = /forge|hatch|beast.run|fight.attr|hero-subs|order-refresh|statue-levelUp/;
/** Chance or the past decides how much these give, or it is told elsewhere. */
const UNTOLD_GAIN =
  /draw|free|quick-got|open-box|jump|equip-reset|circle-reward|statue.(upgrade|levelUp)|hangup|shop.buy|beast.run|exchange|sign|interrupt|vip.got|score-got|cost-got|battle-pass.got|got-all|get-all|task.got/;
/** Comes with any payment. */
const SIDE_GAIN = 'vipExp';

/** Read just before the tap. */
export interface Offer {
  /** Of the button. */
  name: string;
  isShown: boolean;
  /** Undefined if it has no look for that. */
  lit?: boolean;
  /** On the button itself. */
  prices: string[];
  /** What can be read around it. */
  texts: string[];
  player: Player;
}

export function faultsIn({ path, form, refusal, hasActed, gained }: Deed, offer: Offer): string[] {
  const { name, lit, texts, player } = offer;
  const faults: string[] = [];
  if (refusal && lit && !SAYS_WHY.test(path + refusal)) faults.push(`is lit, and ${path} ${form} says: ${refusal}`);
  if (hasActed && lit === false) faults.push(`is dark, and ${path} grants it`);
  for (const [key, count = 0] of Object.entries(gained)) {
    const isPrice = count < 0;
    if (isPrice ? UNTOLD_PRICE.test(path) : key === SIDE_GAIN || UNTOLD_GAIN.test(path)) continue;
    const times = texts.includes('+100%') || name === 'double' ? 2 : 1;
    const isTold = isPrice ? isPriced(-count, belongings(player)[key] ?? 0, offer) : isWritten(count / times, texts);
    if (!isTold) faults.push(`brings ${count} ${key} by ${path}, and says: ${texts.join(', ')}`);
  }
  return faults;
}
