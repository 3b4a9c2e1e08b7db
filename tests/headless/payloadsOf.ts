/** Listens in on the event bus. */
import { EventCenter } from '#game/base/EventCenter';
import type { EventName } from '#game/base/EventConst';

/** A list that grows by the payload of each such event from now on. */
export function payloadsOf(name: EventName) {
  const payloads: unknown[] = [];
  EventCenter.onEvent(name, (payload) => void payloads.push(payload));
  return payloads;
}
