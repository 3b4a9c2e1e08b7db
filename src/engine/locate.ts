/** Finds what is on screen by name, for tests and tools. */
import { Label } from './components/Label';
import { RichText } from './components/RichText';
import { director } from './core/director';
import type { Point } from './core/geometry';
import type { Node } from './core/Node';
import { targetsAt } from './touch/touches';

/** All active nodes that fit "HeroView/list/card" (each name at any depth under the one before), back to front. */
export function findAllActive(namePath: string): Node[] {
  let found = [director.scene];
  for (const name of namePath.split('/')) {
    found = [...new Set(found.flatMap((node) => activeUnder(node).filter((one) => one.name === name)))];
  }
  return found;
}

/** The frontmost of them: of two open dialogs, the upper one's button. */
export const findActive = (namePath: string): Node | null => findAllActive(namePath).at(-1) ?? null;

export const middleOf = (node: Node): Point =>
  node.toWorld({ x: node.left + node.width / 2, y: node.top - node.height / 2 });

export function activeUnder(node: Node): Node[] {
  return node.children.flatMap((child) => (child.active && child.isValid ? [child, ...activeUnder(child)] : []));
}

/** What the labels at and under the node say, joined by spaces. */
export function textOf(node: Node) {
  const labels = [node, ...activeUnder(node)].map((one) => one.getComponent(Label));
  const texts = labels.map((label) => (label instanceof RichText ? label.plainText : label?.string));
  return texts.filter((text) => text !== undefined && text !== '').join(' ');
}

/** Whether a tap on the node's middle lands on it, on a part of it or on what it is a part of. */
export const isReachable = (node: Node) =>
  targetsAt(middleOf(node)).some(
    (target) => target.isUnder(node) || (!node.listensTo('touch') && node.isUnder(target)),
  );
