import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Component, Node } from '#engine';
import { EventCenter } from './EventCenter';
import { EventConst } from './EventConst';

const EVENT = EventConst.UPDATE_COIN;

beforeEach(() => EventCenter.reset());

it('tells listeners apart by callback and owner, and calls them on their owner', () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const heard: [string, number][] = [];
  function onRate(this: { name: string }, rate: number) {
    heard.push([this.name, rate]);
  }
  const [first, second] = [{ name: 'first' }, { name: 'second' }];
  for (const owner of [first, second, first]) EventCenter.onEvent(EventConst.UPDATE_GAME_RATE, onRate, owner);

  EventCenter.offEvent(EventConst.UPDATE_GAME_RATE, onRate, { name: 'first' });
  EventCenter.dispatchEvent(EventConst.UPDATE_GAME_RATE, 1);
  EventCenter.offEvent(EventConst.UPDATE_GAME_RATE, onRate, first);
  EventCenter.dispatchEvent(EventConst.UPDATE_GAME_RATE, 2);
  EventCenter.offEvent(EventConst.UPDATE_GAME_RATE);
  EventCenter.dispatchEvent(EventConst.UPDATE_GAME_RATE, 3);

  expect(heard).toEqual([
    ['first', 1],
    ['second', 1],
    ['second', 2],
  ]);
});

it('an event does not reach a component that was destroyed in the same frame', () => {
  const owner = new Node().addComponent(Component);
  const listener = vi.fn();
  EventCenter.onEvent(EVENT, listener, owner);
  EventCenter.dispatchEvent(EVENT);
  owner.node.destroy();
  EventCenter.dispatchEvent(EVENT);
  expect(listener).toHaveBeenCalledTimes(1);
});

describe('while B of the listeners A, B, C is running', () => {
  type Listeners = Record<string, () => void>;

  it.each<[string, (listeners: Listeners) => void, string]>([
    ['removing itself skips nobody', ({ B }) => EventCenter.offEvent(EVENT, B), 'ABC'],
    ['removing an earlier one skips nobody', ({ A }) => EventCenter.offEvent(EVENT, A), 'ABC'],
    ['a later one that is removed is not called', ({ C }) => EventCenter.offEvent(EVENT, C), 'AB'],
    ['removing all stops the dispatch', () => EventCenter.offEvent(EVENT), 'AB'],
    ['one that is added is called last', ({ D }) => EventCenter.onEvent(EVENT, D), 'ABCD'],
    ['a nested dispatch ends first', () => EventCenter.dispatchEvent(EVENT), 'ABABCC'],
  ])('%s', (_, act, expected) => {
    let calls = '';
    const listeners: Listeners = {};
    for (const name of 'ABCD') {
      listeners[name] = () => {
        calls += name;
        if (calls === 'AB') act(listeners);
      };
    }
    for (const name of 'ABC') EventCenter.onEvent(EVENT, listeners[name]);
    EventCenter.dispatchEvent(EVENT);
    expect(calls).toBe(expected);
  });
});
