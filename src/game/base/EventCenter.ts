/** The process-wide event bus: synchronous, in order of registration. */
import { Component, guarded } from '#engine';
import type { EventName } from './EventConst';
import type { PayloadOf } from './EventPayloads';

export type EventCallback<Name extends EventName> = (payload: PayloadOf<Name>) => void;

type PayloadArgument<Name extends EventName> =
  undefined extends PayloadOf<Name> ? [payload?: PayloadOf<Name>] : [payload: PayloadOf<Name>];

interface Listener {
  callback(payload: unknown): void;
  thisObj: object | undefined;
}

/** Walking a Set reaches what is added meanwhile and skips what is removed, without missing anybody. */
const events = new Map<EventName, Set<Listener>>();

export class EventCenter {
  /** The callback runs with `owner` as `this`. The same pair is only added once. */
  static onEvent<Name extends EventName>(name: Name, callback: EventCallback<Name>, owner?: object) {
    if (find(name, callback, owner)) {
      console.debug('注册过了', name);
      return;
    }
    events.set(name, (events.get(name) ?? new Set()).add({ callback, thisObj: owner }));
  }

  /** Without a callback, removes every listener of the name. */
  static offEvent<Name extends EventName>(name: Name, callback?: EventCallback<Name>, owner?: object) {
    if (!callback) {
      events.get(name)?.clear();
      return;
    }
    const listener = find(name, callback, owner);
    if (listener) events.get(name)?.delete(listener);
  }

  /** Removes all that one owner listens to. */
  static offOwner(owner: object) {
    for (const listeners of events.values()) {
      for (const listener of listeners) if (listener.thisObj === owner) listeners.delete(listener);
    }
  }

  static dispatchEvent<Name extends EventName>(name: Name, ...[payload]: PayloadArgument<Name>) {
    const listeners = events.get(name);
    if (!listeners) return;
    for (const { callback, thisObj } of listeners) {
      // A destroyed component keeps listening until the frame ends, though what it needs may be gone already.
      if (thisObj instanceof Component && !thisObj.isValid) continue;
      // A listener that throws must stop neither the others nor the one who raised the event.
      guarded(() => callback.call(thisObj, payload), `A listener of ${name}`);
    }
  }

  /** Each listener as "event owner", in order: for tests that look for forgotten ones. */
  static get listeners() {
    const entries = [...events].flatMap(([name, all]) => [...all].map(({ thisObj }) => [name, thisObj] as const));
    return entries.map(([name, owner]) => `${name} ${owner?.constructor.name ?? 'nobody'}`).sort();
  }

  /** For a fresh start between tests; the game itself never empties the bus. */
  static reset() {
    events.clear();
  }
}

function find(name: EventName, callback: unknown, owner: object | undefined) {
  for (const listener of events.get(name) ?? []) {
    if (listener.callback === callback && listener.thisObj === owner) return listener;
  }
  return undefined;
}
