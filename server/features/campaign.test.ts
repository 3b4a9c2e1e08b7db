/** Chapters, tracks and tasks of the campaign. */
import { describe, expect, test } from 'vitest';
import { idleProduction } from '#config/idle';
import { configFile } from '#config/index';
import { Track } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import type { CampaignState } from '#game/rules/campaign';
import { TestClient } from '../testing/TestClient';
import { winStage } from './fight/stageFight';

function clientAt(state: Partial<CampaignState>) {
  const client = new TestClient();
  client.edit((player) => Object.assign(player.barrier, state));
  return client;
}

function win(client: TestClient, stages: number) {
  client.edit((player) => {
    for (let i = 0; i < stages; i++) winStage(player);
  });
}

describe('moving on', () => {
  test('the first team of the hard track is the main troop, until the player has set up another', () => {
    const client = clientAt({ full: 1 });
    const [troop, other] = [client.player.troop, [0, client.player.troop[0], 0, 0, 0]];
    expect(client.call('barrier_enter_hard')).toMatchObject({ barrierInfo: { hardTroop: { 1: troop } } });
    client.edit(({ barrier }) => Object.assign(barrier, { hardTroop: { 1: other } }));
    expect(client.call('barrier_clear_record')).toMatchObject({ barrierInfo: { hardTroop: { 1: other } } });
  });

  test('a cleared chapter opens the next, once, and tells how the idle income rises', () => {
    const client = new TestClient();
    win(client, 15);
    const [before, after] = [idleProduction(Track.Normal, 1, 15), idleProduction(Track.Normal, 2)];
    expect(client.call('barrier_next')).toMatchObject({
      barrierInfo: { id: 16, map: 2, largeLevel: 1, smallLevel: 1, next: 0 },
      hangUpgrade: { gold: [before.gold, after.gold], exp: [before.exp, after.exp] },
    });
    expect(client.send('barrier_next').errcode).toBe(ErrorCode.Refused);
  });

  test.each([
    ['barrier_enter_hard', { full: 1 }, { hardMap: 1, hardLevel: 1, nightMap: 0 }],
    ['barrier_enter_night', { full: 1, hardMap: 2, hardFull: 1 }, { hardMap: 2, nightMap: 1, nightLevel: 1 }],
    ['barrier_next', { full: 1, hardMap: 1, hardLevel: 15, next: 1 }, { map: 1, hardMap: 2, hardLevel: 1, next: 0 }],
    [
      'barrier_clear_record',
      { hardMap: 1, hardProgress: { 1: 1 } },
      { hardProgress: expect.not.objectContaining({ 1: 1 }) },
    ],
  ] as const)('%s is granted at %o', (endpoint, state, barrierInfo) => {
    expect(clientAt(state).call(endpoint)).toMatchObject({ barrierInfo });
  });

  test.each([
    ['barrier_next', { full: 1 }],
    ['barrier_enter_hard', { next: 1 }],
    ['barrier_enter_hard', { full: 1, hardMap: 2, hardLevel: 7 }],
    ['barrier_enter_night', { full: 1 }],
    ['barrier_enter_night', { full: 1, hardMap: 1 }],
    ['barrier_enter_night', { full: 1, hardMap: 2, hardFull: 1, nightMap: 2, nightFull: 1 }],
  ] as const)('%s is refused at %o', (endpoint, state) => {
    expect(clientAt(state).send(endpoint).errcode).toBe(ErrorCode.Refused);
  });
});

describe('tasks', () => {
  const tasks = configFile.barrierTaskConfig;
  const claim = (client: TestClient, id: number, useVideo = false) =>
    client.send('barrier_task_reward', { id, useVideo });

  test('a task pays once, and only after its section is won', () => {
    const client = new TestClient();
    win(client, 4);
    expect(client.logIn().barrierInfo).toMatchObject({ taskId: 1, progress: [4, 5], enable: 0 });
    expect(claim(client, 1).errcode).toBe(ErrorCode.Refused);

    win(client, 6);
    const { diamond } = client.player.goods;
    expect(claim(client, 1).data.barrierInfo).toMatchObject({ taskId: 2, progress: [10, 10], enable: 1 });
    expect(claim(client, 1).errcode).toBe(ErrorCode.Silent);
    expect(claim(client, 2, true).data.barrierInfo).toMatchObject({ taskId: 3, enable: 0 });
    expect(client.player.goods.diamond).toBe(diamond + tasks[0].displayNum + 2 * tasks[1].displayNum);
  });

  test('at the end of the campaign every task can be claimed, and then none is left', () => {
    const client = new TestClient();
    const { id, map, largeLevel } = configFile.barrierConfig[configFile.barrierConfig.length - 1];
    client.edit((player) => Object.assign(player.barrier, { id, map, largeLevel, full: 1 }));
    for (const task of tasks) expect(claim(client, task.id).errcode).toBe(ErrorCode.Ok);
    expect(client.logIn().barrierInfo).toMatchObject({ taskId: 0, enable: 0 });
    expect(claim(client, 0).errcode).toBe(ErrorCode.Silent);
  });
});
