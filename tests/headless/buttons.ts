/** The buttons of a screen: their rows, their names in a report, and what is hidden. */
import { Button, Label, type Node, Sprite, screen } from '#engine';
import { middleOf } from '#engine/locate';
import { BaseItem } from '#game/module/BaseItem';
import { isLit, seenUnder, textAt } from '../checks/promises';

export const LEADS_AWAY = /^(close|cancel|back|leave|help|veil|anywhere|peek|btn_.*|tab.*|.*Tab|.*Page)$/;

export const nameOf = (button: Node, view: Node) => `${view.name}: ${button.path.split('/').slice(-3).join('/')}`;

export const kindOf = ({ path }: Node) => path.replace(/\d+/g, '');

/** The order in which buttons are tried: those in rows first, and last those that may only lead on. */
export const rankOf = (node: Node) => (node.getComponentInParents(BaseItem) ? 0 : isLit(node) === undefined ? 2 : 1);

/** All buttons under a node, also those out of sight. */
export function buttonsUnder(root: Node): Node[] {
  if (root.name === 'template') return [];
  const own = root.getComponent(Button) && !LEADS_AWAY.test(root.name) ? [root] : [];
  return [...own, ...root.children.flatMap(buttonsUnder)];
}

export const isShown = (button: Node) => button.activeInHierarchy;

/** Whether the button is hidden by itself, and not together with others, as on another page. */
export function isLeftOut(button: Node): boolean {
  if (isShown(button)) return false;
  let hidden = button;
  for (let node: Node | null = button; node; node = node.parent) if (!node.active) hidden = node;
  return buttonsUnder(hidden).length === 1 && allTexts(hidden).length === allTexts(button).length;
}

const allTexts = (node: Node) => node.getComponentsInChildren(Label);

export function isOnScreen(node: Node) {
  const { x, y } = middleOf(node);
  return x > 0 && x < screen.width && y > 0 && y < screen.height;
}

/** The outermost item of a list that the button is in. */
export function rowOf(button: Node, view: Node): Node | undefined {
  const around = [];
  for (let node: Node | null = button; node && node !== view; node = node.parent) around.push(node);
  return around.findLast((node) => node.getComponent(BaseItem));
}

export const pictureOf = (root: Node) =>
  seenUnder(root)
    .map((node) => [node.name, textAt(node), node.getComponent(Sprite)?.path, node.grey].join())
    .join('\n');
