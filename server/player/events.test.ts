/** What only the festivals ask of a timed event: days of collecting, and lists that start anew each day. */
import { expect, test } from 'vitest';
import { DAY_MS } from '../core/calendar';
import { secondsToEvent } from '../testing/eventDates';
import { TestClient } from '../testing/TestClient';
import { addDeed } from './deeds';
import { TimedEvent } from './events';
import { CLAIMED, ENDED } from './refusals';

test('in its days of collecting an event still pays but counts nothing new; a daily list pays each day', () => {
  const event = new TimedEvent({ name: 'test', calendar: 'snow', unlock: 'festival', daily: ['tasks'] });
  const { player, now } = new TestClient({ preset: 'day8' });
  const onDay = (day: number) => {
    const moment = { player, now: now + secondsToEvent('snow', now) * 1000 + day * DAY_MS };
    event.settle(player, moment.now);
    addDeed(player, 'golem');
    return moment;
  };
  const row = { id: 1, goods: { diamond: 1 }, isReached: true };
  for (const list of ['tasks', 'goals']) event.claim(onDay(0), list, row);

  const collecting = onDay(10);
  expect(event.count(player, 'golem')).toBe(2);
  expect(event.claim(collecting, 'tasks', row)).toEqual(row.goods);
  for (const list of ['tasks', 'goals']) expect(() => event.claim(collecting, list, row)).toThrow(CLAIMED.en);
  expect(() => event.requireRunning(collecting)).toThrow(ENDED.en);
  expect(() => event.claim(onDay(12), 'tasks', row)).toThrow(ENDED.en);
});
