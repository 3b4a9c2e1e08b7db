/** Listens in on the event bus. */
import { EventCenter } from '#game/base/EventCenter';
import type { EventName } from '#game/base/EventConst';

/** Returns a list to which each later event of that name adds its payload. */
export function payloadsOf(name: EventName) {
  const payloads: unknown[] = [];
  EventCenter.onEvent(name, (payload) => void payloads.push(payload));
  return payloads;
}
