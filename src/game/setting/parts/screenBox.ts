/** Where a host has to lay a button of its own to cover one of the game's. */
import { type Node, screen } from '#engine';
import type { ScreenBox } from '#game/platform/adapter';

export function screenBoxOf(node: Node, margin = 0): ScreenBox {
  const { x, y, width, height } = node.worldBox;
  return {
    left: (x - margin) / screen.width,
    top: 1 - (y + height + margin) / screen.height,
    width: (width + 2 * margin) / screen.width,
    height: (height + 2 * margin) / screen.height,
  };
}
