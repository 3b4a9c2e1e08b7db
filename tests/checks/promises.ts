/** Reads from the screen what a button promises. */
import { Label, type Node, RichText } from '#engine';
import { activeUnder, textOf } from '#engine/locate';
import { PrizeItem } from '#game/common/cells';
import { GoalItem } from '#game/common/events';
import { Candy } from '#game/common/widgets';
import { Balance } from '#game/common/widgets/behaviour/Balance';
import { PricePlate } from '#game/common/widgets/behaviour/PricePlate';
import { formatNum } from '#game/i18n/numberFormat';

/** Whether it looks as if a tap would do something; undefined if it has no look for that. */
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

/** Whether one of the texts has that number in it, in full or as the game shortens it. */
export function isWritten(count: number, texts: string[]): boolean {
  const numbers = new Set(texts.flatMap((text) => text.match(/\d[\d.,]*[a-z]?/gi) ?? []));
  return waysToWrite(count).some((number) => numbers.has(number));
}

/** Whether the price is on the button's own tag, or behind what one has of it ("5/12"), or else anywhere around. */
export function isPriced(count: number, held: number, told: { prices: string[]; texts: string[] }): boolean {
  const { prices, texts } = told;
  const ways = waysToWrite(count);
  if (prices.length > 0) return ways.some((way) => prices.includes(way));
  const needs = texts.join(' ').matchAll(/([\d.]+[kM]?) ?\/ ?([\d.]+[kM]?)/g);
  const ownNeeds = [...needs].filter(([, has]) => waysToWrite(held).includes(has)).map(([, , need]) => need);
  return ownNeeds.length > 0 ? ways.some((way) => ownNeeds.includes(way)) : isWritten(count, texts);
}

export function pricesOn(place: Node): string[] {
  const tags = activeUnder(place).filter((node) => node.name === 'price' || node.getComponent(PricePlate));
  return tags.map((tag) => textOf(tag).replace(/^\D+/, ''));
}

const waysToWrite = (count: number) => [String(count), formatNum(count)];
