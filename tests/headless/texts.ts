/** What a player can read. */
import { Label, middleOf, type Node } from '#engine';

/** Finds texts that count down or tell an age. */
export const TIME = /\d\d:\d\d|\d ?(d|h|m|s|min)\b/;

/**
 * What may differ when a screen is opened again: other players go on playing, the opening festival's tip comes only with
 * a login, mails and the price of a search are fetched on the way in, and the last four change by themselves.
 */
export const OF_THE_MOMENT =
  /chat|CorpsMainNode\/\/chestTip|rank|member\d|applicant|powerOther|NewZoneTip|MailView\/mails|MineView\/+price|powerGain|\/mining\/|mined$|PvpMainView\/+store/i;

/** A text or a red dot, and how high on the screen its middle lies. */
export interface Sight {
  text: string;
  y: number;
}

/** Every text by the path of its node, and every red dot. */
export const textsUnder = (root: Node) =>
  Object.fromEntries(Object.entries(sightsUnder(root)).map(([place, { text }]) => [place, text]));

export const sightsUnder = (root: Node): Record<string, Sight> =>
  lookUnder(root, (node) => {
    const text = node.getComponent(Label)?.string ?? (node.name === 'red' ? 'on' : undefined);
    return !node.active || text === undefined || TIME.test(text) ? undefined : { text, y: middleOf(node).y };
  });

/** What `look` finds at each node, by its path. Parts of hidden nodes are left out, as are the numbers of a fight. */
export function lookUnder<Found>(root: Node, look: (node: Node) => Found | undefined): Record<string, Found> {
  const seen: Record<string, Found> = {};
  const read = (node: Node, path: string) => {
    if (node.name === 'fontUp') return;
    const found = look(node);
    let key = `${path}/${node.name}`;
    while (key in seen) key += "'";
    if (found !== undefined) seen[key] = found;
    if (node.active) for (const child of node.children) read(child, `${path}/${node.name}`);
  };
  read(root, '');
  return seen;
}
