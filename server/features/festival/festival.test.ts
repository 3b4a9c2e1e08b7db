import { expect, test } from 'vitest';
import { GRAND_PRIZE_WITHIN, PRIZES } from '#config/festival';
import { configFile } from '#config/index';
import { worthOf } from '#config/worth';
import type { FestivalTheme } from '#game/data/records';
import { type FestivalPassRow, ISLAND_PASS, rowsOfTheme } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { getDEggEnemyData } from '#game/rules/golems';
import { secondsToNextDay } from '../../core/calendar';
import { addDeed } from '../../player/deeds';
import { FESTIVALS } from '../../player/festivals';
import { grant, sumOf } from '../../player/goods';
import { CLAIMED, ENDED, NOT_BOUGHT, NOT_REACHED, SOLD_OUT } from '../../player/refusals';
import { ONE_BOMB_FROM_THE_END, withBoard } from '../../testing/bossBoard';
import { playEightWeeks } from '../../testing/eightWeeks';
import { secondsToEvent } from '../../testing/eventDates';
import { type Fields, TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';

const DAY = 24 * 3600;

function during(theme: FestivalTheme, day = 0) {
  const client = new TestClient({ preset: 'day8' });
  client.passTime(secondsToEvent(theme, client.now, day));
  client.logIn();
  return client;
}
const snowOf = (client: TestClient) => client.call('snow_show').snow ?? {};
const packOf = (theme: FestivalTheme, index: number) => rowsOfTheme(configFile.snowSales, theme)[index].buyID[0];
const freeOf = (row: FestivalPassRow) => ({ [row.freeRewardType]: row.freeRewardNum });
const luxuryOf = (row: FestivalPassRow) => ({ [row.payRewardType]: row.payRewardNum });
const mailed = (client: TestClient) => client.player.mailbox.mails.map(({ rewards }) => rewards);

test('each round begins empty, and pays once', () => {
  const rounds = playEightWeeks({
    event: 'island',
    isOpen: (client) => snowOf(client).on && snowOf(client).theme === 'island',
    progress: (client) => ({ ...snowOf(client), christmas: client.player.goods.year_5 ?? 0 }),
    earn(client) {
      client.edit((player) => grant(player, { year_5: 5, year_3: 1 }));
      client.call('snow_draw', { b10: false });
      client.call('pay_test', { purchaseId: ISLAND_PASS, id: 0, cid: [] });
    },
    claims: () => [
      ['vip_free', { pid: packOf('island', 0) }],
      ['snow_battle_pass', { id: 1, type: 2 }],
    ],
  });
  expect(rounds).toBe(2);
});

test('one claim brings all missed days of the sign-in; an exchange costs both its goods and has a limit', () => {
  const client = during('snow', 2);
  expect(client.call('snow_sign_got', { day: 1 }).rewards).toMatchObject({ christmas_7: 6 });
  for (const day of [1, 3]) expect(client.send('snow_sign_got', { day }).errmsg).toBe(CLAIMED.en);
  expect(client.send('snow_sign_got', { day: 4 }).errmsg).toBe(NOT_REACHED.en);

  const [tokens, diamonds] = rowsOfTheme(configFile.snowExchanges, 'snow')[2].exchange;
  client.edit((player) => Object.assign(player.goods, { christmas_4: 2 * tokens, diamond: diamonds }));
  expect(client.call('snow_exchange', { id: 3 })).toMatchObject({ diamond: 0, snow: { christmas: { 4: tokens } } });
  expect(client.send('snow_exchange', { id: 3 }).errmsg).toBe(SOLD_OUT.en);
});

test('in the days of collecting the fights are over, the sign-in stays open, and only the island still sells packs', () => {
  const [snow, island] = [during('snow', 10), during('island', 10)];
  expect(snowOf(snow)).toMatchObject({
    on: 1,
    valid: DAY / 2,
    battleCountDown: 0,
    signDot: 1,
    saleDot: 0,
    fightDot: 0,
  });
  expect(snow.send('vip_free', { pid: packOf('snow', 0) }).errmsg).toBe(ENDED.en);
  expect(snow.send('snow_fight_end', { win: false, id: 1 }).errmsg).toBe(ENDED.en);
  expect(snow.call('snow_sign_got', { day: 10 }).rewards).toMatchObject({ legendScroll: 1 });
  expect(island.call('vip_free', { pid: packOf('island', 0) }).snow?.saleGot).toEqual({ 1: 1 });

  snow.passTime(2 * DAY);
  expect(snowOf(snow)).toMatchObject({ on: 0, christmas: { 7: 0 } });
});

function golemFights(client: TestClient) {
  return (id: number, seconds = 60, more: Fields = {}) => {
    const stage = rowsOfTheme(configFile.snowBarriers, 'island')[id - 1];
    const check = wonLog(getDEggEnemyData(stage, configFile.heroDetails, 1).enemyHeroes.heroes);
    client.call('fight_update', { troop: client.player.troop, pt: { 1: 0 } });
    client.passTime(seconds);
    return client.send('snow_fight_end', { win: true, id, check, ...more });
  };
}

test("golems are beaten in order and are back the next day; a fight from the day before is paid but beats none of today's", () => {
  const client = during('island');
  const fight = golemFights(client);
  expect(fight(2).errmsg).toContain('turn');
  expect(fight(1, 60, { check: '{}' }).data).toMatchObject({ flag: 1, rewards: {} });
  for (const id of [1, 2, 3, 4]) expect(fight(id).data).toMatchObject({ flag: 0, rewards: { year_3: 1 } });
  expect(snowOf(client)).toMatchObject({ id: 4, full: 1, fightDot: 0, rabbitDCondition: { 4: 5 } });
  expect(fight(4).errcode).toBe(ErrorCode.Silent);

  client.passTime(DAY);
  fight(1);
  expect(fight(2, DAY).data).toMatchObject({ flag: 0, rewards: { year_3: 1 } });
  expect(snowOf(client)).toMatchObject({ id: 1, full: 0 });

  fight(1);
  client.passTime(secondsToNextDay(client.now) + 60);
  expect(fight(2).data).toMatchObject({ flag: 0, rewards: { year_3: 1 } });
  expect(snowOf(client)).toMatchObject({ id: 1, full: 0 });
});

test("a golem's fight that is under way when the days of play end is paid, and no later one", () => {
  const client = during('island', 9);
  const fight = golemFights(client);
  expect(fight(1, DAY).data).toMatchObject({ flag: 0, rewards: { year_3: 1 } });
  expect(snowOf(client)).toMatchObject({ on: 1, battleCountDown: 0 });
  expect(fight(1).errmsg).toBe(ENDED.en);
});

test('a grand prize comes within its number of draws and no more often than allowed; each draw brings one card', () => {
  const client = during('snow');
  client.edit((player) => Object.assign(player.goods, { christmas_7: 4 * GRAND_PRIZE_WITHIN, year_3: 10 }));
  const won: string[] = [];
  for (let draws = 0; draws < 4 * GRAND_PRIZE_WITHIN; draws += 10) {
    const { rewards = {}, snow } = client.call('snow_draw', { b10: true });
    won.push(...Object.keys(rewards).map((key) => key.split('+')[0]));
    expect(snow?.drawCnt).toBeLessThan(GRAND_PRIZE_WITHIN);
  }
  expect(won).toHaveLength(4 * GRAND_PRIZE_WITHIN);
  expect(PRIZES.slice(0, 2).map(({ goods }) => won.filter((key) => key === goods).length)).toEqual([1, 2]);
  expect(snowOf(client)).toMatchObject({ big1: 1, big2: 2 });
  expect(client.send('snow_draw', { b10: false }).errmsg).toBe('Not enough resources.');
  expect(PRIZES.reduce((sum, { chance }) => sum + chance, 0)).toBe(100);
});

test('tasks bring points for the pass, its purchase opens the luxury track, and unclaimed rewards are mailed', () => {
  const client = during('island');
  const claim = (id: number, type: number) => client.send('snow_battle_pass', { id, type });
  expect(client.send('snow_rabbit_task', { id: 3, type: 1 }).errmsg).toBe(NOT_REACHED.en);
  client.edit((player) => addDeed(player, 'golem', 10));
  for (const type of [1, 2]) client.call('snow_rabbit_task', { id: 1, type });
  expect(snowOf(client)).toMatchObject({ rabbitScore: 70, bpDot: 1, taskDot: 0 });
  expect([claim(1, 1).errmsg, claim(2, 1).errmsg, claim(1, 2).errmsg]).toEqual(['', NOT_REACHED.en, NOT_BOUGHT.en]);

  client.passTime(DAY);
  expect(snowOf(client)).toMatchObject({ rabbitDGot: {}, rabbitDCondition: { 4: 0 }, rabbitTCondition: { 4: 10 } });
  expect(client.call('pay_test', { purchaseId: ISLAND_PASS, id: 0, cid: [] }).snow).toMatchObject({
    rabbit: 1,
    rabbitScore: 250,
  });
  const levels = configFile.snowBattlePasses;
  const luxury = sumOf(...levels.slice(0, 4).map(luxuryOf));
  client.edit((player) => Object.assign(player.islandPass, { points: levels[3].taskIntegral }));
  expect(claim(2, 2).data, 'with all levels that are reached').toMatchObject({ rewards: luxury });
  client.edit((player) => Object.assign(player.islandPass, { points: levels[4].taskIntegral }));

  client.passTime(11 * DAY);
  snowOf(client);
  // The third level's free tokens and the fifth's wish stones lapse.
  const left = sumOf(...[levels[1], levels[3]].map(freeOf), luxuryOf(levels[4]));
  expect(mailed(client)).toContainEqual(left);
});

test('when the days of play end, the pass mails its unclaimed rewards while they are still of use, and pays them once', () => {
  const client = during('island');
  client.edit((player) => Object.assign(player.islandPass, { points: 90, isBought: true }));
  // The achievements that this reaches bring the points of the other levels, though nobody claims them.
  client.edit((player) => addDeed(player, 'golem', 25));
  client.passTime(10 * DAY);
  const levels = configFile.snowBattlePasses.slice(0, 3);
  // The first level's drumsticks have no use any more.
  const whole = sumOf(...levels.slice(1).map(freeOf), ...levels.map(luxuryOf));
  expect(snowOf(client)).toMatchObject({ battleCountDown: 0, on: 1 });
  expect(mailed(client)).toContainEqual(whole);
  expect(client.send('snow_battle_pass', { id: 1, type: 1 }).errmsg).toBe(CLAIMED.en);
  client.passTime(2 * DAY);
  snowOf(client);
  expect(mailed(client).filter(({ jewel }) => jewel)).toHaveLength(1);
});

test("a player who opens the festival's mails after its close ends up with as much as one who opens them in time", () => {
  const [inTime, late] = [during('island'), during('island')].map((client) => {
    client.edit((player) => Object.assign(player.islandPass, { points: 600, isBought: true }));
    client.edit((player) => withBoard(player, ONE_BOMB_FROM_THE_END));
    for (const _ of [1, 2]) client.call('beast_run', { id: 1 });
    client.passTime(10 * DAY);
    client.logIn();
    return client;
  });
  inTime.call('mail_get_all');
  for (const client of [inTime, late]) {
    client.passTime(2 * DAY);
    client.logIn();
    client.call('mail_get_all');
  }
  const lapsed = FESTIVALS.island.plan.lapses?.map((goods) => [goods, 0]) ?? [];
  expect({ ...Object.fromEntries(lapsed), ...late.player.goods }).toEqual(inTime.player.goods);
});

test('wish stones of the luxury track that are left unspent are paid back', () => {
  const client = during('island');
  client.call('pay_test', { purchaseId: ISLAND_PASS, id: 0, cid: [] });
  const { rewards = {} } = client.call('snow_battle_pass', { id: 1, type: 2 });
  client.passTime(12 * DAY);
  expect(snowOf(client).christmas?.[3]).toBe(0);
  expect(mailed(client)).toContainEqual({ diamond: Math.ceil(worthOf({ year_3: rewards.year_3 })) });
});

test('a task is announced by the request that finishes it, and by no later one', () => {
  const client = during('island');
  const heard: string[] = [];
  client.server.pushes.on('push', ({ type, content }) => type === 'rabbit' && heard.push(content));
  client.edit((player) => grant(player, { year_3: 20 }));
  client.call('snow_draw', { b10: true });
  client.call('snow_draw', { b10: true });
  expect(heard).toEqual(['{"type":"d","id":5}', '{"type":"t","id":3}']);
});
