/** What a player can read. */
import { Label, type Node } from '#engine';

/** Finds texts that count down or tell an age. */
const TIME = /\d\d:\d\d|\d ?(d|h|m|s|min)\b/;

/** Every text by the path of its node, and every red dot. */
export function textsUnder(root: Node): Record<string, string> {
  const seen: Record<string, string> = {};
  const read = (node: Node, path: string) => {
    if (!node.activeInHierarchy || node.name === 'fontUp') return;
    let key = `${path}/${node.name}`;
    while (key in seen) key += "'";
    const label = node.getComponent(Label);
    if (label && !TIME.test(label.string)) seen[key] = label.string;
    else if (node.name === 'red') seen[key] = 'on';
    for (const child of node.children) read(child, `${path}/${node.name}`);
  };
  read(root, '');
  return seen;
}
