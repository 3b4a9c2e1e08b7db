/** What tests and the developer's console can ask of the running game. */
import { pendingLoads } from './assets/loading';
import { director } from './core/director';
import type { Node } from './core/Node';
import { toWindow } from './core/placement';
import { findActive, isReachable, middleOf, textOf } from './locate';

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
};
