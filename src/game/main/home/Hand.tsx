/** The hand that shows where to tap; its finger tip is at x, y. It takes no touches. */
import { middleOf, type Node } from '#engine';
import { At, type Placed } from '#game/common/widgets';
import { createFingerAct } from '#game/module/effects/hints';

/**
 * The place of a hand that points at a button, in the space of `parent`. It is off the middle, so that the words stay
 * readable.
 */
export function placeAt(button: Node, parent: Node) {
  const { x, y } = parent.toLocal(middleOf(button));
  return { x: x + 0.4 * button.width, y };
}

export const Hand = (at: Omit<Placed, 'children'>) => (
  <At name="hand" {...at}>
    {createFingerAct('finger')}
  </At>
);
