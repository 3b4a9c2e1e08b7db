/** Reads from the screen what a button promises. */
import { Label, type Node, RichText } from '#engine';
import { PrizeItem } from '#game/common/cells';
import { GoalItem } from '#game/common/events';
import { Candy } from '#game/common/widgets';
import { Balance } from '#game/common/widgets/behaviour/Balance';
import { formatNum } from '#game/i18n/numberFormat';

/** Whether it looks as if a tap would do something; undefined if it has no look for that. */
export function isLit(button: Node): boolean | undefined {
  for (let node: Node | null = button; node; node = node.parent) {
    if (node.grey) return false;
    const candy = node.getComponent(Candy);
    if (candy) return candy.paint !== 'grey';
    const state = node.getComponent(PrizeItem)?.data?.state;
    if (state) return state === 'ready';
    const goal = node.getComponent(GoalItem);
    if (goal) return goal.ready.active;
  }
  return undefined;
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
  return [String(count), formatNum(count)].some((number) => numbers.has(number));
}
