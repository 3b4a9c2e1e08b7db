/** Reads from the screen what a button promises. */
import { Button, Label, type Node, RichText } from '#engine';
import { activeUnder, textOf } from '#engine/locate';
import { CommonRewardItem, PrizeItem } from '#game/common/cells';
import { GoalItem } from '#game/common/events';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Candy, Choice, iconPath } from '#game/common/widgets';
import { Balance } from '#game/common/widgets/behaviour/Balance';
import { PricePlate } from '#game/common/widgets/behaviour/PricePlate';
import type { Rewards } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';

/** Whether the button looks as if a tap would do something; undefined if it never shows that. */
export function isLit(button: Node): boolean | undefined {
  const prizes = button.getComponentsInChildren(PrizeItem);
  let lit = prizes.length === 1 ? ownLight(prizes[0].node) : undefined;
  for (let node: Node | null = button; node; node = node.parent) {
    if (node.grey) return false;
    lit ??= ownLight(node);
  }
  return lit;
}

function ownLight(node: Node): boolean | undefined {
  const candy = node.getComponent(Candy);
  if (candy) return candy.paint !== 'grey';
  const state = node.getComponent(PrizeItem)?.data?.state;
  return state ? state === 'ready' : node.getComponent(GoalItem)?.ready.active;
}

/** Everything in sight but the player's purse. */
export function seenUnder(root: Node): Node[] {
  if (!root.active || !root.isValid || root.getComponent(Balance)) return [];
  return [root, ...root.children.flatMap(seenUnder)];
}

export function textAt(node: Node) {
  const label = node.getComponent(Label);
  return (label instanceof RichText ? label.plainText : label?.string) ?? '';
}

export const textsUnder = (root: Node) => seenUnder(root).map(textAt).filter(Boolean);

/** The goods in sight there, each with the count that is written on it, such as "diamond 20". */
export const goodsUnder = (root: Node) =>
  seenUnder(root).flatMap((node) => {
    const goods = node.getComponent(CommonRewardItem)?.data;
    return goods ? [goods.icon, ...textsUnder(node).slice(0, 1)].join(' ') : [];
  });

/** What `goodsUnder` has to find for goods from two columns of a table. */
export const goodsInRow = (types: string[], counts: number[]) =>
  types.map((type, index) => `${type} ${formatNum(counts[index])}`);

/** Whether one of the texts has that number in it, in full or as the game shortens it. */
export function isWritten(count: number, texts: string[]): boolean {
  const numbers = new Set(texts.flatMap((text) => text.match(/\d[\d.,]*[a-z]?/gi) ?? []));
  return waysToWrite(count).some((number) => numbers.has(number));
}

/** Whether the price is on the button's own tag, or after what the player has ("5/12"), or else anywhere around. */
export function isPriced(count: number, held: number, told: { prices: string[]; texts: string[] }): boolean {
  const { prices, texts } = told;
  const ways = waysToWrite(count);
  if (prices.length > 0) return ways.some((way) => prices.includes(way));
  const needs = texts.join(' ').matchAll(/([\d.]+[kM]?) ?\/ ?([\d.]+[kM]?)/g);
  const ownNeeds = [...needs].filter(([, has]) => waysToWrite(held).includes(has)).map(([, , need]) => need);
  return ownNeeds.length > 0 ? ways.some((way) => ownNeeds.includes(way)) : isWritten(count, texts);
}

/** The price beside a button that has none: the nearest, if it stands alone and on no other button. */
export function priceBeside(button: Node, within: Node): string | undefined {
  if (pricesOn(button).length > 0) return;
  for (let place = button.parent; place; place = place.parent) {
    const tags = tagsOn(place).filter((tag) => !tag.getComponentInParents(Button));
    if (tags.length > 0) return tags.length === 1 ? priceOn(tags[0]) : undefined;
    if (place === within) return;
  }
}

/** The pictures of the coins on the button's price tags, without those drawn for one screen. */
export const coinsOn = (button: Node) =>
  tagsOn(button).flatMap((tag) => {
    const mark = tag.getComponent(PricePlate)?.mark;
    return mark?.node.activeInHierarchy && /common_|gem|gold/.test(mark.path) ? mark.path : [];
  });

/** The coins whose picture has another name than the goods. */
const COIN_NAMES: Record<string, string> = { diamond: 'gem', gold: 'gold' };

export const showsOneOf = (coins: string[], gained: Rewards) =>
  Object.entries(gained).some(
    ([key, count = 0]) =>
      count < 0 && [getRwdPath(key), iconPath(COIN_NAMES[key])].some((path) => coins.includes(path)),
  );

export const isPaid = (price: string, gained: Rewards) =>
  Object.values(gained).some((count = 0) => waysToWrite(-count).includes(price));

/** The number in "Limit: 3", if that stands alone in the row, or else nearer than any other button. */
export function leftBeside(button: Node, row: Node | undefined): number | undefined {
  let place = row ?? button;
  while (!row && place.parent && buttonsIn(place.parent) === 1) place = place.parent;
  const counts = textsUnder(place).flatMap((text) => text.match(LIMIT)?.[1] ?? []);
  return counts.length === 1 ? Number(counts[0]) : undefined;
}
const buttonsIn = (place: Node) =>
  place.getComponentsInChildren(Button).filter(({ node }) => node.activeInHierarchy).length;
const LIMIT = /^\(?(?:Limit|Remaining|Limit remaining today): (\d+) ?\)?$/;

/** Whether the red dot on the button is on, if it has one. */
export function dotOn(button: Node): boolean | undefined {
  const dots = dotsUnder(button);
  return dots.length > 0 ? dots.some((dot) => dot.activeInHierarchy) : undefined;
}

/** The red dots under a node, without those of goods, which have another meaning. */
function dotsUnder(node: Node): Node[] {
  if (node.name === 'red') return [node];
  return node.getComponent(CommonRewardItem) ? [] : node.children.flatMap(dotsUnder);
}

export function chosenTabs(view: Node): Node[] {
  const chosen = view.getComponentsInChildren(Choice).filter(({ chosen, node }) => chosen && node.activeInHierarchy);
  return chosen.map(({ node }) => node.getComponentInParents(BaseItem)?.node ?? node);
}

/** The chosen tabs whose red dot is off. */
export const darkTabs = (view: Node) =>
  chosenTabs(view)
    .filter((tab) => dotOn(tab) === false)
    .map(({ name }) => name);

/** The prices on the button, or else on the nearest node around it that has any. */
export function pricesBy(button: Node, within?: Node): string[] {
  for (let place: Node | null = button; place; place = place.parent) {
    const prices = pricesOn(place);
    if (prices.length > 0 || place === within) return prices;
  }
  return [];
}

export const pricesOn = (place: Node) => tagsOn(place).map(priceOn);

const tagsOn = (place: Node) =>
  activeUnder(place).filter((node) => node.name === 'price' || node.getComponent(PricePlate));
const priceOn = (tag: Node) => textOf(tag).replace(/^\D+/, '');

const waysToWrite = (count: number) => [String(count), formatNum(count)];
