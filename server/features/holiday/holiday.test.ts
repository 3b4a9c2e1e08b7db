import { expect, test } from 'vitest';
import { LEGENDARY, MISSIONS, TREASURE_HUNT, TREASURE_MAP } from '#config/holiday';
import { configFile as file } from '#config/index';
import { worthOf } from '#config/worth';
import type { PracticeRecord } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import { diceOf } from '../../core/dice';
import { addDeed } from '../../player/deeds';
import { sumOf } from '../../player/goods';
import { CLAIMED, NOT_REACHED } from '../../player/refusals';
import { playEightWeeks } from '../../testing/eightWeeks';
import { secondsToEvent } from '../../testing/eventDates';
import { TestClient } from '../../testing/TestClient';
import { hunt, newRing } from './ring';

const DAY = 24 * 3600;
const shown = (client: TestClient) => client.call<{ practice: PracticeRecord }>('practice_show').practice;

function onHoliday(maps = 0) {
  const client = new TestClient({ preset: 'day8' });
  client.passTime(secondsToEvent('holiday', client.now));
  client.logIn();
  client.edit((player) => Object.assign(player.goods, { [TREASURE_MAP]: maps }));
  return client;
}

test('the holiday event opens, pays each gift once a round, closes and comes back empty', () => {
  const rounds = playEightWeeks({
    event: 'holiday',
    isOpen: (client) => shown(client).valid,
    progress: (client) => ({ ...shown(client), valid: 0 }),
    earn(client) {
      client.edit((player) => Object.assign(player.goods, { [TREASURE_MAP]: 65 }));
      for (let i = 0; i < 6; i++) client.call('practice_draw', { b10: true });
    },
    claims: () => [1, 2, 3, 4, 5, 6].map((id) => ['practice_score_got', { id }]),
  });
  expect(rounds).toBe(2);
});

test('a hunt brings the goods of the cells that it opens, and a hunt without enough maps changes nothing', () => {
  const client = onHoliday(11);
  const { rewards, openOrder, practice } = client.call<{
    rewards: object;
    openOrder: number[];
    practice: PracticeRecord;
  }>('practice_draw', { b10: true });
  const cells = openOrder.map((cell) => file.practiceDrawGoods[cell - 1]);
  expect(rewards).toEqual(sumOf(...cells.map(({ latticeType, num }) => ({ [latticeType]: num }))));
  expect(practice).toMatchObject({ score: 10, randIdx: openOrder[9], practicePoint: 1, scoreDot: 1 });
  expect(client.send('practice_draw', { b10: true }).errcode).not.toBe(0);
  expect(shown(client)).toMatchObject({ score: 10, practicePoint: 1 });
});

test('full luck brings a legendary prize, its cell gets another prize, and the raised odds move to another cell', () => {
  const client = onHoliday(1);
  client.edit((player) => Object.assign(player.holidayRing, { luckyPoint: TREASURE_HUNT.luckLimit }));
  const before = shown(client);
  const { rewards, flash } = client.call<{ rewards: object; flash: number }>('practice_draw', { b10: false });
  const { randIdx, LegendGoods, luckyPoint, keepBottom } = shown(client);
  const { type, num } = file.practiceLegendGoods[before.LegendGoods[randIdx] - 1];
  expect([rewards, flash, luckyPoint]).toEqual([{ [type]: num }, 1, 0]);
  expect(Object.values(before.LegendGoods)).not.toContain(LegendGoods[randIdx]);
  expect(Object.keys(LegendGoods)).toEqual(Object.keys(before.LegendGoods));
  expect(keepBottom).not.toBe(before.keepBottom);
});

test('the odds are those that the rules state, with luck on top, and a hunt brings about what its map is worth', () => {
  const [ring, random, hunts] = [newRing(), diceOf('odds'), 20_000];
  const shares: Record<number, number> = { 2: 0, 3: 0, [LEGENDARY]: 0 };
  let [worth, raised] = [0, 0];
  for (let i = 0; i < hunts; i++) {
    const { keepBottom } = ring;
    worth += worthOf(hunt(ring, random)) / hunts;
    shares[file.practiceDrawGoods[ring.randIdx - 1].latticeQuality] += 100 / hunts;
    if (ring.randIdx === keepBottom) raised += 100 / hunts;
  }
  expect(Math.abs(shares[2] - 60)).toBeLessThan(1.5);
  expect(Math.abs(shares[3] - 37.5)).toBeLessThan(1.5);
  expect(Math.round(shares[LEGENDARY])).toBe(3);
  expect(raised).toBeGreaterThan(shares[LEGENDARY] / 2);
  expect(Math.abs(worth - worthOf({ [TREASURE_MAP]: 1 }))).toBeLessThan(6);
});

test('online rewards come one after another, and time away does not count', () => {
  const client = onHoliday();
  const claim = (id: number) => client.send('practice_time_got', { id }).errmsg;
  client.passTime(3600);
  expect(claim(2)).toBe(NOT_REACHED.en);
  client.call('practice_time_got', { id: 1 });
  client.passTime(100);
  expect(shown(client)).toMatchObject({ timeValid: 100, timeDot: 0 });
  client.passTime(50);
  client.server.leave({ uid: client.player.uid, token: client.token });
  client.passTime(3600);
  client.logIn();
  expect([shown(client).timeValid, claim(2)]).toEqual([150, NOT_REACHED.en]);
  client.passTime(900);
  expect(shown(client)).toMatchObject({ timeValid: 300, timeDot: 1 });
  client.call('practice_time_got', { id: 2 });
  expect(claim(3)).toBe(NOT_REACHED.en);
  client.passTime(file.practiceTimeRewards[2].time - 300);
  expect(claim(3)).toBe('');
});

test('missions and top-up bonuses start again each day; bonuses that were not claimed come by mail', () => {
  const client = onHoliday();
  const [{ id, deed, goal }] = MISSIONS;
  client.edit((player) => addDeed(player, deed, goal));
  client.edit((player) => addDeed(player, 'payment', 68));
  client.call('practice_task_got', { id });
  client.call('practice_cost_got', { id: 2 });
  expect(client.send('practice_task_got', { id }).errmsg).toBe(CLAIMED.en);
  expect(client.send('practice_cost_got', { id: 4 }).errmsg).toBe(NOT_REACHED.en);

  client.passTime(DAY);
  const { todayPay, taskGot, costReward, taskProgress } = shown(client);
  expect([todayPay, taskGot, costReward, taskProgress[id]]).toEqual([0, {}, {}, [0, goal]]);
  expect(client.send('practice_task_got', { id }).errmsg).toBe(NOT_REACHED.en);
  expect(client.player.mailbox.mails.map(({ rewards }) => rewards)).toContainEqual(
    rewardsOfRow(file.practiceCostRewards[2]),
  );
});

test('at the end the maps lapse, and the gifts that were reached are mailed', () => {
  const client = onHoliday(15);
  client.call('practice_draw', { b10: true });
  client.passTime(7 * DAY);
  expect(shown(client)).toMatchObject({ valid: 0, practicePoint: 0, scoreDot: 0, costDot: 0, packageDot: 0 });
  expect(client.player.mailbox.mails.map(({ rewards }) => rewards)).toContainEqual(
    rewardsOfRow(file.practiceScoreRewards[0]),
  );
});
