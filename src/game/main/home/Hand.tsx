/** The hand that shows where to tap; its finger tip is at x, y. It takes no touches. */
import { At, type Placed } from '#game/common/widgets';
import { createFingerAct } from '#game/module/effects/hints';

export const Hand = (at: Omit<Placed, 'children'>) => (
  <At name="hand" {...at}>
    {createFingerAct('finger')}
  </At>
);
