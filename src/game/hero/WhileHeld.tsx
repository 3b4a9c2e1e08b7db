/** Makes a button buy step after step while it is held. */
import { Button, type Handler, type Ref } from '#engine';
import { LongTouch } from '#game/module/LongTouch';

/** Longer than any tap lasts: a tap must never buy two steps. */
const REPEAT_SECONDS = 0.32;

export const WhileHeld = ({ hold, click }: { hold: Ref<LongTouch>; click: Handler<number> }) => [
  <Button transition="none" />,
  <LongTouch ref={hold} touchInterval={REPEAT_SECONDS} beginScale={1} longTouchEvents={[click]} />,
];
