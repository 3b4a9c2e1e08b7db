/** What a player can read. */
import { Label, middleOf, type Node } from '#engine';

/** Finds texts that count down or tell an age. */
const TIME = /\d\d:\d\d|\d ?(d|h|m|s|min)\b/;

/** A text or a red dot, and how high on the screen its middle lies. */
export interface Sight {
  text: string;
  y: number;
}

/** Every text by the path of its node, and every red dot. */
export const textsUnder = (root: Node) =>
  Object.fromEntries(Object.entries(sightsUnder(root)).map(([place, { text }]) => [place, text]));

export function sightsUnder(root: Node): Record<string, Sight> {
  const seen: Record<string, Sight> = {};
  const read = (node: Node, path: string) => {
    if (!node.activeInHierarchy || node.name === 'fontUp') return;
    let key = `${path}/${node.name}`;
    while (key in seen) key += "'";
    const label = node.getComponent(Label);
    if (label && !TIME.test(label.string)) seen[key] = { text: label.string, y: middleOf(node).y };
    else if (node.name === 'red') seen[key] = { text: 'on', y: middleOf(node).y };
    for (const child of node.children) read(child, `${path}/${node.name}`);
  };
  read(root, '');
  return seen;
}
