/** The boss board's rules, and its league. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { BOARD, FIRST_CELLS } from '#config/island';
import { seededRandom } from '#engine/core/random';
import type { LeagueGroup, NewYearBossRecord } from '#game/data/records';
import { NYGridType as Prop } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow } from '#game/rules/rewards';
import { countOf } from '../../player/goods';
import { ENDED } from '../../player/refusals';
import { headingFor, ONE_BOMB_FROM_THE_END, withBoard } from '../../testing/bossBoard';
import { secondsToEvent } from '../../testing/eventDates';
import { TestClient } from '../../testing/TestClient';
import { type Board, newBoard } from './state';
import { Turn } from './Turn';

const DAY = 24 * 3600;
const { most, refillSeconds } = BOARD.drumsticks;
const FIRST_CHEST = rewardsOfRow(configFile.beastLevels[0]);

function onBoard(changes?: Partial<Board>, client = new TestClient({ preset: 'day8' })) {
  client.passTime(secondsToEvent('island', client.now));
  client.logIn();
  if (changes) client.edit((player) => withBoard(player, changes));
  return client;
}

const show = (client: TestClient) => client.call<Required<NewYearBossRecord>>('beast_show');
const mailed = ({ player }: TestClient) => player.mailbox.mails.map(({ rewards }) => rewards);

test('over thousands of turns the damage equals the life that the boss loses, and the board keeps its props', () => {
  const random = seededRandom(3);
  const board = newBoard(random);
  const seen = new Set<string>();
  for (let turn = 0; turn < 5000; turn++) {
    board.beaten %= 5;
    const { life, beaten } = board;
    const { events } = new Turn(board, random).play(1 + (turn % 6));
    const dealt = events.reduce((sum, { extra }) => sum + (extra?.damage ?? 0), 0);
    expect(dealt).toBe(board.beaten > beaten ? life : life - board.life);
    expect(board.energy).toBeLessThanOrEqual(BOARD.firePowerLimit);
    // From these events the client knows how many turns the fire and the time bomb have left.
    const remain = (kind: string) => board.events.find(({ eventType }) => eventType === kind)?.extra?.remain ?? 0;
    expect([remain('fireRun'), remain('timeRun')]).toEqual([board.fire?.turns ?? 0, board.fuse?.turns ?? 0]);
    for (const { eventType } of events) seen.add(eventType);
  }
  expect(board.cells.toSorted()).toEqual(FIRST_CELLS.toSorted());
  expect(seen.size).toBe(11);
});

test.each([
  ['a potion doubles one bomb', [Prop.DoublePotion, Prop.Bomb, Prop.Bomb], [0, 2000, 1000]],
  ['a fire burns for three turns', [Prop.FireBomb, Prop.Space, Prop.Space, Prop.Space], [700, 300, 300, 0]],
  ['a time bomb waits for three turns', [Prop.TimeBomb, Prop.Space, Prop.Space, Prop.Space], [0, 0, 0, 1600]],
  ['a second time bomb sets off the first', [Prop.TimeBomb, Prop.TimeBomb], [0, 1600]],
  ['powder fills the cannon', [Prop.FireBox, Prop.FireBox, Prop.FireBox], [0, 0, 800]],
])('%s', (_, props, damages) => {
  const random = seededRandom(1);
  const board = { ...newBoard(random), life: 99_000 };
  const dealt = props.map((prop) => new Turn(Object.assign(board, headingFor(prop, 1)), random).play(1).damage);
  expect(dealt).toEqual(damages);
});

test('drumsticks come with the first visit and then over time, up to their limit, and both records have the same count', () => {
  const client = onBoard();
  expect(show(client).beastInfo).toMatchObject({ drumstick: most, drumstickRemainSecond: 0 });
  client.edit((player) => withBoard(player, headingFor(Prop.Space), { drumstick: 1, drawing: 0 }));
  expect(client.call('beast_run', { id: 1 }).beastInfo).toMatchObject({
    drumstick: 0,
    drumstickRemainSecond: refillSeconds,
  });
  expect(client.send('beast_run', { id: 1 }).errcode).toBe(ErrorCode.Refused);
  client.passTime(2.5 * refillSeconds);
  expect(show(client).beastInfo).toMatchObject({ drumstick: 2, drumstickRemainSecond: refillSeconds / 2 });
  client.passTime(DAY);
  expect(show(client).beastInfo.drumstick).toBe(most);
  expect(client.records.snow).toMatchObject({ christmas: { 1: most }, beastDot: 1 });
});

test('a boss of an older save has no more life than his kind has today', () => {
  const client = onBoard({ beaten: 2, life: 99_000 });
  expect(show(client).beastInfo.beastLife).toBe(configFile.beastLevels[2].beastLife);
});

test('a chest is paid once, however often it is asked for', () => {
  const client = onBoard(ONE_BOMB_FROM_THE_END);
  expect(client.send('beast_got_reward').errcode).toBe(ErrorCode.Refused);
  expect(client.call('beast_run', { id: 1 }).beastInfo).toMatchObject({
    beastLevel: 1,
    beastLife: configFile.beastLevels[1].beastLife,
  });
  const before = countOf(client.player, 'diamond');
  for (const _ of [1, 2]) expect(client.call('beast_got_reward').rewards).toEqual(FIRST_CHEST);
  expect(countOf(client.player, 'diamond')).toBe(before + FIRST_CHEST.diamond);
});

test('an unclaimed chest comes by mail: at the next turn, after the days of play, or when the festival closes', () => {
  const [playsOn, collects, staysAway] = [1, 2, 3].map(() => onBoard(ONE_BOMB_FROM_THE_END));
  for (const client of [playsOn, playsOn, collects, staysAway]) client.call('beast_run', { id: 1 });
  collects.passTime(10 * DAY);
  collects.logIn();
  expect(mailed(playsOn)).toContainEqual(FIRST_CHEST);
  // The chest's drumstick is not among them, since it has no use any more.
  const { drumstick, ...collected } = FIRST_CHEST;
  expect(mailed(collects)).toContainEqual(collected);
  staysAway.passTime(28 * DAY);
  staysAway.logIn();
  expect(mailed(staysAway)).toContainEqual(collected);
  expect(show(staysAway).beastInfo).toMatchObject({ beastLevel: 0, drumstick: most });
});

test('upgrades cost more and more, skip a bomb at its top level, and end when all bombs are there', () => {
  const client = onBoard({});
  expect(client.send('beast_prop_upgrade').errcode).toBe(ErrorCode.Refused);
  const prices = configFile.beastDrawingConsumes;
  client.edit(({ goods }) => Object.assign(goods, { drawing: prices.reduce((sum, row) => sum + row.drawing, 50) }));
  for (const _ of prices) client.call('beast_prop_upgrade');
  expect(client.send('beast_prop_upgrade').errmsg).toBe('Max Level');
  expect(show(client).beastInfo).toMatchObject({ drawing: 50, bombLevel: 10, fireBombLevel: 10, timeBombLevel: 10 });
});

test('the ways to drumsticks have their daily limits, and end with the days of play', () => {
  const client = onBoard({});
  client.edit(({ goods }) => Object.assign(goods, { diamond: 1000 }));
  const buy = (way: string) => client.send('beast_buy_drumstick', { [way]: true });
  const ways = ['useVideo', 'share', 'useVideo', ...Array(5).fill('useDiamond')];
  expect(ways.map((way) => buy(way).data?.rewards?.drumstick)).toEqual([1, 1, undefined, 2, 2, 2, 2, undefined]);
  expect(countOf(client.player, 'diamond')).toBe(800);
  expect(show(client).beastInfo.drumstickBuyLimit).toEqual({ 1: 0, 2: 0, 3: 2 });
  client.passTime(DAY);
  expect(show(client).beastInfo.drumstickBuyLimit).toEqual({ 1: 2, 2: 4, 3: 2 });

  client.passTime(9 * DAY);
  const late = [buy('useDiamond'), client.send('beast_run', { id: 1 }), client.send('beast_prop_upgrade')];
  expect(late.map(({ errmsg }) => errmsg)).toEqual([ENDED.en, ENDED.en, ENDED.en]);
  expect(show(client)).toMatchObject({ ActivityRemainSecond: -1, beastInfo: { ActivityRemainSecond: 0 } });
});

test('the league ranks only players who have dealt damage; a finished round moves them, pays by mail and is shown once', () => {
  const client = onBoard({});
  const group = () => client.call<Required<LeagueGroup>>('beast_rank_show');
  const deal = (player: TestClient, damage: number) => {
    const lastBoss = { beaten: configFile.beastLevels.length - 1, life: damage };
    player.edit((one) => withBoard(one, { ...headingFor(Prop.Space), ...lastBoss, fuse: { turns: 1, damage } }));
    player.call('beast_run', { id: 1 });
  };
  expect(group().list).toEqual([]);
  const bob = onBoard({}, client.another('bob', 'day8'));
  deal(bob, 14_000);
  deal(client, 15_000);
  expect(
    group()
      .list.map(({ u }) => u)
      .slice(0, 2),
  ).toEqual([client.player.uid, bob.player.uid]);
  expect(group().list).toHaveLength(20);

  client.passTime(2 * DAY);
  expect(show(client).beastSettlement).toEqual({ lastLevel: 1, nextLevel: 2, lastRank: 1 });
  const paid = [configFile.beastRankRewards[0], ...configFile.beastMatchRewards.slice(0, 2)].map(rewardsOfRow);
  expect(mailed(client)).toEqual(expect.arrayContaining(paid));
  for (const id of [2, 3]) expect(client.send('beast_match_reward', { id }).errcode).toBe(ErrorCode.Refused);
  client.call('beast_read');
  expect(show(client).beastSettlement.lastLevel).toBe(0);

  deal(client, 1);
  client.passTime(2 * DAY);
  expect(show(client).beastSettlement).toEqual({ lastLevel: 2, nextLevel: 1, lastRank: 20 });
  expect(group()).toMatchObject({ list: [], level: 1, maxLevel: 2 });
  client.passTime(24 * DAY);
  expect(group().maxLevel).toBe(1);
});

test("a division's reward that is claimed does not come by mail as well", () => {
  const client = onBoard(headingFor(Prop.Bomb));
  const rewards = rewardsOfRow(configFile.beastMatchRewards[0]);
  expect(client.call('beast_match_reward', { id: 1 }).rewards).toEqual(rewards);
  client.call('beast_run', { id: 1 });
  expect(mailed(client)).not.toContainEqual(rewards);
});
