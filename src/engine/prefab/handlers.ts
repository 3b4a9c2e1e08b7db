/** How a prefab tells a button, or anything else with events, whom to call. */
import type { Component } from '../core/Component';
import { guarded } from '../core/errors';
import type { Node } from '../core/Node';

/**
 * `[class, method, custom text?]` calls the method on the nearest such component at or above the node, so it also works
 * in copies of a template. A plain function is for handlers that code sets.
 */
export type Handler<E> =
  | readonly [owner: abstract new () => Component, method: string, customData?: string]
  | ((event: E, customData: string) => void);

export function callHandler<E>(handler: Handler<E> | undefined, node: Node, event: E, customData = '') {
  if (!handler) return;
  guarded(
    () => {
      if (typeof handler === 'function') return handler(event, customData);
      const [Owner, method, boundData = ''] = handler;
      const owner = node.getComponentInParents(Owner);
      if (!owner) throw new Error(`There is no ${Owner.name} above it`);
      Reflect.get(owner, method).call(owner, event, customData || boundData);
    },
    'The handler',
    node,
  );
}

/** A misspelt method fails when the screen is built, not when a player taps. */
export function checkHandler<E>(handler: Handler<E> | undefined) {
  if (!handler || typeof handler === 'function') return;
  const [Owner, method] = handler;
  if (typeof Owner.prototype[method] !== 'function') throw new Error(`${Owner.name} has no method ${method}`);
}
