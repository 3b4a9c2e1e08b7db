import { expect, test } from 'vitest';
import { ErrorCode } from '#game/network/envelope';
import { dayOf, runOf, secondsToNextDay, secondsToNextWeek, startOfDay, weekdayOf } from '../core/calendar';
import { addDeed, deedsEver, deedsThisWeek, deedsToday } from '../player/deeds';
import { grant } from '../player/goods';
import { TestClient } from '../testing/TestClient';
import { withKeeper } from '../testing/withKeeper';

const DAY = 24 * 3600;

test('the first answer after midnight carries the new day, also when a refusal came between', () => {
  withKeeper({
    newDay: (player) => void grant(player, { diamond: 1 }),
    records: (_, now) => ({ weeklyDot: weekdayOf(now) }),
  });
  const client = new TestClient();
  const { diamond } = client.player.goods;
  client.passTime(secondsToNextDay(client.now) - 1);
  expect(client.call('illustrate_dot')).toEqual({});

  client.passTime(1);
  expect(client.send('hero_new_starUp', { hero: 1 }).errcode).toBe(ErrorCode.Refused);
  const fresh = { diamond: diamond + 1, weeklyDot: 1 };
  expect(client.call('illustrate_dot')).toMatchObject({ ...fresh, due: fresh });
  expect(client.call('illustrate_dot')).toEqual({});
});

test('the answer lists under "due" what a refill has changed, but not what the handler has changed', () => {
  withKeeper({ catchUp: (player, now) => void Object.assign(player.goods, { diamond: now % 1e6 }) });
  const client = new TestClient({ preset: 'guided' });
  client.passTime(1);
  const answer = client.call('hero_new_levelUp');
  expect(answer).toHaveProperty('teamInfo');
  expect(answer.due).toHaveProperty('diamond');
  expect(answer.due).not.toHaveProperty('teamInfo');
});

test('the answer lists under "due" what follows from a request, since its sender may not expect that', () => {
  withKeeper({ after: ({ player }) => void Object.assign(player.goods, { diamond: 7 }) });
  expect(new TestClient().call('illustrate_dot').due).toEqual({ diamond: 7 });
});

test('days and weeks begin once, however long the player was away and wherever the clock is set', () => {
  const begun: string[] = [];
  withKeeper({
    newDay: () => void begun.push('day'),
    newWeek: () => void begun.push('week'),
  });
  const client = new TestClient();
  const after = (days: number) => {
    client.edit((player) => addDeed(player, 'hatch'));
    client.passTime(days * DAY);
    client.logIn();
    return [...begun.splice(0), deedsToday(client.player, 'hatch'), deedsThisWeek(client.player, 'hatch')];
  };
  expect(after(0)).toEqual(['week', 'day', 1, 1]);
  expect(after(6)).toEqual(['day', 0, 2]);
  expect(after(-1)).toEqual([1, 3]);
  expect(after(1)).toEqual([2, 4]);
  expect(after(30)).toEqual(['week', 'day', 0, 0]);
  expect(deedsEver(client.player, 'login')).toBe(3);
});

test('a new day begins at 16:00 UTC, and a cycle on a Monday', () => {
  const monday = Date.UTC(2030, 0, 6, 16);
  expect([weekdayOf(monday - 1), weekdayOf(monday)]).toEqual([6, 0]);
  expect([secondsToNextDay(monday - 1), secondsToNextWeek(monday)]).toEqual([1, 7 * DAY]);

  const { startsAt } = runOf('month', monday);
  const phases = (event: 'island' | 'snow' | 'cyclePages') =>
    Array.from({ length: 28 }, (_, day) => runOf(event, startOfDay(dayOf(startsAt) + day)).phase[0]).join('');
  expect(weekdayOf(startsAt)).toBe(0);
  expect(phases('island')).toBe('rrrrrrrrrrccoooooooooooooooo');
  expect(phases('snow')).toBe('oooooooooooooorrrrrrrrrrccoo');
  expect(phases('cyclePages')).toBe('orrrrrr'.repeat(4));
});
