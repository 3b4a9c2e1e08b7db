import { describe, expect, test } from 'vitest';
import { configFile, tables } from '#config/index';
import { START } from '#config/start';
import { simulateFight } from '#game/battle/rules/simulateFight';
import { ErrorCode } from '#game/network/envelope';
import { enemyOfStage, sideOf } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import { moveToStage } from '../../player/campaign';
import { heroRecords } from '../../player/heroes';
import { TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';

const stages = configFile.barrierConfig;

function clientAt(stage = stages[0], level = stage.teamGrade * 2) {
  const client = new TestClient();
  client.edit((player) => {
    moveToStage(player, stage);
    player.level = level;
  });
  return client;
}

const logOf = (id: number) => wonLog(enemyOfStage(configFile, stages[id - 1]).enemyHeroes.heroes);

function fight(client: TestClient, { win = true, seconds = 10 } = {}) {
  client.call('fight_update', { troop: START.troop });
  client.passTime(seconds);
  const { id } = client.player.barrier;
  return client.call('barrier_end', { win, id, check: logOf(id) });
}

test('the troop is saved if its heroes are different and belong to the player', () => {
  const client = new TestClient();
  const [first, second] = START.heroes;
  client.call('fight_update', { troop: [0, second, 0, first, 0] });
  for (const troop of [[0, 0, 0, 0, 0], [first, first, 0, 0, 0], [first, 408, 0, 0, 0], [first]]) {
    expect(client.send('fight_update', { troop }).errcode).toBe(ErrorCode.Refused);
  }
  expect(client.logIn().newHero.troop).toEqual([0, second, 0, first, 0]);
});

describe('the end of a stage', () => {
  test('a win pays and moves on; a loss only tells where the player stands', () => {
    const client = clientAt();
    expect(fight(client, { win: false })).toEqual({
      rewards: {},
      flag: 0,
      barrierInfo: expect.objectContaining(client.player.barrier),
    });
    const { rewards, gold, barrierInfo } = fight(client);
    expect(gold).toBe(START.gold + (rewards?.gold ?? Number.NaN));
    expect(barrierInfo).toMatchObject({ id: 2, largeLevel: 2, next: 0 });
    expect(fight(client).rewards).toEqual(rewardsOfRow(stages[1]));
  });

  test.each([
    ['within a chapter', stages[0], { id: 2 }],
    ['at the end of a chapter', stages[14], { id: 15, next: 1, full: 0 }],
    ['at the end of the track', stages[stages.length - 1], { id: stages.length, next: 0, full: 1 }],
  ])('a win %s pays once', (_, stage, barrier) => {
    const client = clientAt(stage);
    fight(client);
    const { goods } = client.player;
    client.call('fight_update', { troop: START.troop });
    client.passTime(10);
    expect(client.send('barrier_end', { win: true, id: stage.id, check: {} }).errcode).toBe(ErrorCode.Silent);
    expect(client.player).toMatchObject({ goods, barrier });
  });

  test('two identical losses both count, and a report that comes again ends no other fight', () => {
    const client = clientAt();
    const lost = () => {
      client.call('fight_update', { troop: START.troop });
      client.passTime(10);
      return { win: false, id: 1, check: {}, endedAt: client.now };
    };
    const reports = [lost(), lost()];
    expect([...reports, ...reports].map((report) => client.send('barrier_end', report).errcode)).toEqual([
      ...Array(2).fill(ErrorCode.Ok),
      ...Array(2).fill(ErrorCode.Silent),
    ]);
  });

  test('a win whose report comes after other fights, on another day, is paid', () => {
    const client = clientAt();
    client.call('fight_update', { troop: START.troop });
    client.passTime(10);
    fight(client, { win: false });
    client.call('fight_update', { troop: START.troop });
    client.passTime(24 * 3600);
    expect(client.call('barrier_end', { win: true, id: 1, check: logOf(1) })).toMatchObject({
      flag: 0,
      barrierInfo: { id: 2 },
    });
  });

  test('a win that cannot have happened is flagged and brings nothing', () => {
    const unstarted = clientAt().call('barrier_end', { win: true, id: 1, check: logOf(1) });
    const instant = fight(clientAt(), { seconds: 0.1 });
    const weak = clientAt(stages[20], 1);
    weak.call('fight_update', { troop: [START.heroes[0], 0, 0, 0, 0] });
    weak.passTime(10);
    const hopeless = weak.call('barrier_end', { win: true, id: 21, check: logOf(21) });
    for (const answer of [unstarted, instant, hopeless]) {
      expect(answer).toEqual({ flag: 1, rewards: {}, barrierInfo: expect.objectContaining({ next: 0 }) });
    }
  });

  test('the narrowest honest win at double speed is accepted', () => {
    for (const stage of stages.filter(({ id }) => id < 4 || id % 15 === 0).slice(0, 6)) {
      const other = enemyOfStage(configFile, stage).enemyHeroes;
      const client = clientAt(stage);
      for (let level = stage.teamLevel; ; level++) {
        const mine = sideOf([...heroRecords({ ...client.player, level })], level);
        const { win, seconds } = simulateFight({ mine, other }, tables, 1);
        if (!win) continue;
        client.edit((player) => Object.assign(player, { level }));
        expect(fight(client, { seconds: seconds / 2 }).flag).toBe(0);
        break;
      }
    }
  });
});
