/** Compares what a button promises with what the server does. The lists name the exceptions. */
import type { Player } from '#server/player/Player';
import { belongings, type Deed } from '../checks/deeds';
import { isPaid, isPriced, isWritten, showsOneOf } from '../checks/promises';

/** Refusals that a lit button may get: they say what the player lacks, or that no store has named its prices. */
const SAYS_WHY =
  /Please enter|Not enough resources|All goods are still available|Max number of mines|on cooldown|has not been visited|welfare.draw|circle-reward|not currently for sale/;
/** Prices that need not be on the screen: the screen before has told them, or the price is always one. */
export const UNTOLD_PRICE =
  /hatch|beast.run|forge-equip|hero-subs|order-refresh|statue-levelUp|cave.mine-check|fight.attr/;
/** The question of the dialog that buys missing goods with gems. */
export const FILLS_UP = /Buy .* for \d+ Gems/;
/** Gains that need not be on the screen: they depend on chance or on what else is due, or another screen tells them. */
const UNTOLD_GAIN =
  /draw|free|starUp|jump|equip-reset|circle-reward|abyss.sweep|statue|hangup|shop.buy|exchange|sign|interrupt|vip.got|score-got|cost-got|battle-pass|month.got|grand.reward|payment.got|pass-reward|got-all|get-all|(task|week).got/;
/** A weekly goal's claim takes the other goals along, and so brings more than it says. The weekly shops tell all. */
const isWeeklyGoal = (name: string, path: string) => name === 'claim' && path === '/weekly/got';
/** Each scroll is one more free try, which no price mentions. */
const FREE_TRY = 'epicScroll';
/** Requests that give goods in return for something else, such as money or a watched video. */
const IS_TRADE = /^.pay|sale|jump|interrupt|useVideo=true/;
/** The red dot of this chest waits until it is half full. */
const FILLS_SLOWLY = '/pinnacle/gather';
/** The red dot of these buttons says that the player can afford them. */
const RAISES = /enhance|ascend|evolve|levelUp/;
/** These may be sent twice by a double tap: each tap buys a level or hatches an egg, or the second does no harm. */
export const COUNTS_TAPS = /hero-new.levelUp|hatch$|client-data|pinnacle.(defend-save|rank-reward-got)/;
/**
 * Sold even after a lost answer, as the server sells it only once: a name, a cell of the mine, a raid until it is left.
 * Whatever could be paid twice has to wait for `confirmPricesAreCurrent`.
 */
const SOLD_ONCE = /modify-name|mining.play|cave.mine-check/;
/** Comes with any payment, so no button promises it. */
const SIDE_GAIN = 'vipExp';

/** What the screen says about a button just before the tap. */
export interface Offer {
  name: string;
  isShown: boolean;
  /** Whether the button looks as if a tap would do something; undefined if it never shows that. */
  lit?: boolean;
  /** The prices on the button itself. */
  prices: string[];
  /** The pictures of the coins beside these prices. */
  coins: string[];
  /** The only price around the button, if it has none itself. */
  priceBeside?: string;
  /** How often it can still be used, if its row says so. */
  left?: number;
  /** Whether its red dot is on, if it has one. */
  dot?: boolean;
  /** The texts around the button. */
  texts: string[];
  player: Player;
}

/** Whether the request has brought goods without taking any. */
export const isGift = ({ path, form, hasActed, gained }: Deed) =>
  hasActed &&
  path !== FILLS_SLOWLY &&
  !IS_TRADE.test(path + form) &&
  Object.values(gained).length > 0 &&
  Object.values(gained).every((count = 0) => count > 0);

/** Whether the request has paid, and would pay again if it were sent again. */
export const hasToWait = ({ path, form, gained }: Deed) =>
  Object.values(gained).some((count = 0) => count < 0) && !SOLD_ONCE.test(path + form);

export function faultsIn(deed: Deed, offer: Offer): string[] {
  const { path, form, refusal, hasActed, gained, repeats } = deed;
  const { name, lit, texts, player, left, priceBeside } = offer;
  const faults: string[] = [];
  const isFilledUp = texts.some((text) => FILLS_UP.test(text));
  const hasPaid = Object.values(gained).some((count = 0) => count < 0);
  if (priceBeside && hasPaid && !isPaid(priceBeside, gained))
    faults.push(`stands beside ${priceBeside}, and ${path} takes ${JSON.stringify(gained)}`);
  if (hasPaid && offer.coins.length > 0 && !showsOneOf(offer.coins, gained))
    faults.push(`shows ${offer.coins}, and ${path} takes ${JSON.stringify(gained)}`);
  if (repeats && repeats.times !== left && !SAYS_WHY.test(repeats.refusal))
    faults.push(`can be used ${repeats.times} times by ${path}, and says ${left} (${repeats.refusal})`);
  if (refusal && lit && !SAYS_WHY.test(path + refusal)) faults.push(`is lit, and ${path} ${form} says: ${refusal}`);
  if (hasActed && deed.isDoubled && !COUNTS_TAPS.test(path))
    faults.push(`asks for ${path} ${form} again when it is tapped again before the answer`);
  if (deed.isBlind) faults.push(`pays by ${path} ${form} again after a lost answer, before the state has come`);
  if (hasActed && lit === false) faults.push(`is dark, and ${path} grants it`);
  if (offer.dot === false && hasActed && (isGift(deed) || RAISES.test(name)))
    faults.push(`gives ${JSON.stringify(gained)} by ${path}, and its dot is dark`);
  for (const [key, count = 0] of Object.entries(gained)) {
    const isPrice = count < 0;
    // The dialog's question names the gems alone, not the scrolls that the player has.
    const isUntold = isPrice
      ? key === FREE_TRY || (isFilledUp && key !== 'diamond') || UNTOLD_PRICE.test(path)
      : key === SIDE_GAIN || UNTOLD_GAIN.test(path) || isWeeklyGoal(name, path);
    if (isUntold) continue;
    const times = texts.includes('+100%') || name === 'double' ? 2 : 1;
    const isTold = isPrice ? isPriced(-count, belongings(player)[key] ?? 0, offer) : isWritten(count / times, texts);
    if (!isTold) faults.push(`brings ${count} ${key} by ${path}, and says: ${texts.join(', ')}`);
  }
  return faults;
}
