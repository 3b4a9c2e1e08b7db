/** Finds what is on screen by name, for tests and tools. */
import { Label } from './components/Label';
import { RichText } from './components/RichText';
import { director } from './core/director';
import type { Point } from './core/geometry';
import type { Node } from './core/Node';
import { nodesAt, targetsAt } from './touch/touches';

/** All active nodes that fit "HeroView/list/card" (each name at any depth under the one before), back to front. */
export function findAllActive(namePath: string): Node[] {
  const names = namePath.split('/');
  const last = names.length - 1;
  const found: Node[] = [];
  function search(parent: Node, wanted: number) {
    for (const child of parent.children) {
      if (!child.active || !child.isValid) continue;
      const fits = child.name === names[wanted];
      if (fits && wanted === last) found.push(child);
      search(child, fits && wanted < last ? wanted + 1 : wanted);
    }
  }
  search(director.scene, 0);
  return found;
}

/** The frontmost active node that fits: with two dialogs open, the upper one's button. */
export const findActive = (namePath: string): Node | null => findAllActive(namePath).at(-1) ?? null;

export const middleOf = (node: Node): Point =>
  node.toWorld({ x: node.left + node.width / 2, y: node.top - node.height / 2 });

export function activeUnder(node: Node, found: Node[] = []): Node[] {
  for (const child of node.children) {
    if (!child.active || !child.isValid) continue;
    found.push(child);
    activeUnder(child, found);
  }
  return found;
}

/** What the labels at and under the node say, joined by spaces. */
export function textOf(node: Node) {
  const labels = [node, ...activeUnder(node)].map((one) => one.getComponent(Label));
  const texts = labels.map((label) => (label instanceof RichText ? label.plainText : label?.string));
  return texts.filter((text) => text !== undefined && text !== '').join(' ');
}

/** Whether a tap on the node's middle lands on it, on a part of it or on what it is a part of. */
export const isReachable = (node: Node) => leadsTo(node, targetsAt(middleOf(node)));

/** Like `isReachable`, but also true for a node that has just appeared and does not take taps yet. */
export const isUncovered = (node: Node) => leadsTo(node, nodesAt(middleOf(node)));

const leadsTo = (node: Node, targets: Node[]) =>
  targets.some((target) => target.isUnder(node) || (!node.listensTo('touch') && node.isUnder(target)));
