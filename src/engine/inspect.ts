/** What tests and the developer's console can ask of the running game. */
import { pendingLoads } from './assets/loading';
import { Visual } from './components/Visual';
import { director } from './core/director';
import type { Node } from './core/Node';
import { fromWindow, toWindow } from './core/placement';
import { activeUnder, findActive, isReachable, middleOf, textOf } from './locate';

/** The node's middle in the window, the text in it, and whether a tap there would reach it. */
const describe = (node: Node) => ({ ...toWindow(middleOf(node)), text: textOf(node), reachable: isReachable(node) });

export const inspector = {
  director,
  find: findActive,
  locate(namePath: string) {
    const node = findActive(namePath);
    return node && describe(node);
  },
  isLoading: () => pendingLoads().length > 0,

  /** What is drawn at a place in the window, and the nodes around it, with the lines of code that have placed them. */
  trace(place: { clientX: number; clientY: number }) {
    const point = fromWindow(place);
    const isThere = (node: Node) =>
      node.components.some((one) => one instanceof Visual) && node.containsWorldPoint(point);
    const labels: string[] = [];
    for (let node = activeUnder(director.scene).findLast(isThere) ?? null; node; node = node.parent)
      labels.push(`${node.name} ${node.view.label ?? ''}`.trim());
    return labels.join('\n');
  },
};
