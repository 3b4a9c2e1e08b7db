/** Client and local server together, on a line where everything goes wrong. */

import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { takeErrors } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { Changes } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import type { Handlers } from '#server/core/Feature';
import { charge, grant } from '#server/player/goods';
import { heroRecords } from '#server/player/heroes';
import type { Fault } from '#server/testing/FlakyLine';
import { messageWith } from '#tests/headless/corps';
import { type LoginOptions, logIn, plainProtocol } from '#tests/headless/logIn';
import { ErrorCode } from './envelope';
import { expecting } from './expecting';
import { Http } from './Http';
import { handlePush } from './pushes';
import { RequestLock } from './RequestLock';
import { ServerMsg } from './ServerMsg';

const BUY: string = ServerMsg.shop_buy;

/** Each kind of purchase changes a record of its own, so that no later answer covers up for a lost one. */
const GOODS = ['diamond', 'exp', 'hero_101', 'hero_408'];
const stall: Handlers = {
  shop_buy({ player, form }) {
    const id = form.int('id');
    charge(player, { gold: 1 });
    player.clientData[id] = (player.clientData[id] ?? 0) + 1;
    return { rewards: grant(player, { [GOODS[id % GOODS.length]]: 1 }) };
  },
};

const enter = (options?: LoginOptions) =>
  logIn({ ...options, features: [stall], setUp: (player) => Object.assign(player.goods, { gold: 5000 }) });

beforeEach(() => void vi.spyOn(Toast, 'show').mockImplementation(() => {}));
afterEach(() => vi.restoreAllMocks());

test.each<Fault>(['cutRequest', 'cutAnswer', 'garble', 'silence', 'repeat', 'straggle', { delay: 10_100 }])(
  'after %o a purchase succeeds, once, and the player notices nothing',
  async (fault) => {
    const game = await enter();
    const [success, error] = [vi.fn(updateData), vi.fn()];
    game.line.next(BUY, fault);
    Http._ins.postReq<string>(BUY, 'id=0', success, error);
    game.stage.time.advance(30_000);

    expect([success.mock.calls.length, error.mock.calls.length]).toEqual([1, 0]);
    expect([Data.PlayerData.gold, game.player.goods.gold]).toEqual([4999, 4999]);
    expect(Toast.show).not.toHaveBeenCalled();
  },
);

type Game = Awaited<ReturnType<typeof enter>>;

test.each<[string, (game: Game) => void]>([
  [
    'the player drives through a tunnel',
    ({ line, stage }) => {
      line.down = true;
      stage.time.advance(6000);
      line.mend();
    },
  ],
  [
    'the phone is locked, twice',
    ({ line, stage }) => {
      line.next(BUY, 'silence');
      stage.time.jump(600_000);
      stage.time.advance(1000);
      stage.time.jump(600_000);
    },
  ],
])('a purchase whose answer is lost while %s is confirmed afterwards', async (_, pass) => {
  const game = await enter();
  const [success, error] = [vi.fn(updateData), vi.fn()];
  game.line.next(BUY, 'cutAnswer');
  Http._ins.postReq<string>(BUY, 'id=0', success, error);
  pass(game);
  await game.settle();
  expect([success.mock.calls.length, error.mock.calls.length, game.player.goods.gold]).toEqual([1, 0, 4999]);
});

test('a purchase whose answer was lost for good shows up when the server is back', async () => {
  const game = await enter();
  const error = vi.fn();
  game.line.next(BUY, 'cutAnswer');
  Http._ins.postReq<string>(BUY, 'id=0', updateData, error);
  game.line.down = true;
  game.stage.time.advance(60_000);
  expect([error.mock.calls, Data.PlayerData.gold]).toEqual([[[]], 5000]);

  game.line.mend();
  await game.settle();
  expect([Data.PlayerData.gold, game.player.goods.gold]).toEqual([4999, 4999]);
  Http._ins.postReq<string>(BUY, 'id=1', updateData);
  await game.settle();
  expect(Data.PlayerData.gold).toBe(4998);
});

test('a server that does not answer is asked for the state less often, and at once when it answers again', async () => {
  const game = await enter();
  game.line.down = true;
  Http._ins.postReq<string>(BUY, 'id=0');
  game.stage.time.advance(3_600_000);
  expect(game.line.sent.length).toBeLessThan(400);

  game.line.mend();
  Http._ins.postReq<string>(BUY, 'id=0');
  game.stage.time.advance(1);
  expect([Http._ins.isIdle, Data.PlayerData.gold]).toEqual([true, 4999]);
});

test('an answer that cannot be used fails its request, and the re-sync renews records that a login leaves out', async () => {
  const game = await enter();
  const [success, error] = [vi.fn(), vi.fn()];
  game.line.next(BUY, { change: (data) => ({ ...data, rewards: null }) });
  game.line.next('/basic/sync', { change: (data) => ({ ...data, corpsSignDot: 1 }) });
  new RequestLock({ blocksInput: true }).postReq<string>(BUY, 'id=0', expecting({ rewards }, success), error);
  expect(UIView._ins.clickBlock.active).toBe(true);
  await game.settle();
  expect([success.mock.calls, error.mock.calls, UIView._ins.clickBlock.active]).toEqual([[], [[undefined]], false]);
  expect([Data.PlayerData.gold, Data.CorpsData.corpsSignDot]).toEqual([4999, 1]);
  expect(takeErrors()).toEqual([expect.stringContaining('no readable rewards')]);
});

test('fields of a new hero that an answer leaves out come with the re-sync', async () => {
  const game = await enter();
  const known = Data.HeroData.heroes.length;
  const withoutPower = ({ heroes }: Changes) => ({ heroes: heroes?.map((hero) => ({ ...hero, power: undefined })) });
  game.line.next(BUY, { change: withoutPower });
  Http._ins.postReq<string>(BUY, 'id=3', updateData);
  await game.settle();
  expect(Data.HeroData.heroes.length).toBe(known + 1);
  expect(Data.HeroData.heroes).toEqual(heroRecords(game.player));
});

test('a read that always fails and is repeated after each re-sync does not go on for ever', async () => {
  const game = await enter();
  const read = () => Http._ins.getReq<string>(BUY, 'id=0', () => updateData({ gold: 'x' }));
  EventCenter.onEvent(EventConst.STATE_RESYNCED, read);
  read();
  await game.settle();
  expect([game.line.count(BUY), takeErrors().length]).toEqual([2, 1]);
});

test('a quiet request that is repeated after each re-sync and never answered does not go on for ever', async () => {
  const game = await enter();
  game.line.next(BUY, ...Array<Fault>(100).fill('garble'));
  const read = vi.fn(() => Http._ins.getReq<string>(BUY, 'id=0', undefined, undefined, { quiet: true }));
  EventCenter.onEvent(EventConst.STATE_RESYNCED, read);
  read();
  await game.settle();
  expect(read).toHaveBeenCalledTimes(2);
});

test('a quiet request whose answer is lost again much later brings another re-sync', async () => {
  const game = await enter();
  for (const id of [0, 1]) {
    game.line.next(BUY, { forGood: 'cutAnswer' });
    Http._ins.postReq<string>(BUY, `id=${id}`, updateData, undefined, { quiet: true });
    await game.settle();
    expect(Data.PlayerData.gold).toBe(4999 - id);
    game.stage.time.advance(10 * 60_000);
  }
});

describe('with a server that speaks only the plain protocol', () => {
  const noRewards: Fault = { change: (data) => ({ ...data, rewards: null }) };
  const buy = (id: number) => Http._ins.postReq<string>(BUY, `id=${id}`, expecting({ rewards }, updateData));

  test('an answer that has come while the phone was locked is read, though its time has run out', async () => {
    const game = await enter({ changeLogin: plainProtocol });
    // When the phone wakes, the time limit fires before the answer is read.
    game.line.next(BUY, { delay: 10_500 });
    buy(0);
    game.stage.time.jump(600_000);
    await game.settle();
    expect([Data.PlayerData.gold, game.line.sent.length]).toEqual([4999, 2]);
  });

  test.each<[string, Fault[]]>([
    ['', []],
    [', also when its answer is lost', ['cutAnswer', 'cutAnswer']],
  ])('the login is repeated for an answer that cannot be used%s', async (_, faults) => {
    const game = await enter({ changeLogin: plainProtocol });
    game.line.next(BUY, noRewards);
    game.line.next(ServerMsg.user_login, ...faults);
    buy(0);
    buy(1);
    await game.settle();
    expect([Data.PlayerData.gold, Data.PlayerData.diamond]).toEqual([4998, game.player.goods.diamond]);
    expect(game.line.count(ServerMsg.user_login)).toBe(2 + faults.length);
    expect(takeErrors()).toHaveLength(1);
  });

  test('the login is not repeated when the answer to a quiet request is lost', async () => {
    const game = await enter({ changeLogin: plainProtocol });
    game.line.next(BUY, 'cutRequest');
    Http._ins.getReq<string>(BUY, 'id=0', undefined, undefined, { quiet: true });
    buy(1);
    await game.settle();
    expect([Data.PlayerData.gold, game.line.count(ServerMsg.user_login)]).toEqual([4999, 1]);
  });

  test('the login is repeated once for each field that is always missing, and never again after it was refused', async () => {
    const game = await enter({ changeLogin: plainProtocol });
    const logins = [
      // Not charged, as far as the client can tell.
      { gold: null },
      // It was paid, so its new amount has to come.
      { diamond: undefined },
      { diamond: null },
      { teamInfo: { level: 1 } },
      { tower: { layer: 1 } },
    ].map((missing, round) => {
      if (round === 3) game.line.next(ServerMsg.user_login, { refuse: ErrorCode.LoginAgain });
      game.line.next(BUY, { change: (data) => ({ ...data, ...missing }) });
      buy(0);
      game.stage.time.advance(60_000);
      return game.line.count(ServerMsg.user_login);
    });
    expect(logins).toEqual([1, 2, 2, 3, 3]);
    buy(0);
    await game.settle();
    expect(Data.PlayerData.gold).toBe(4994);
  });

  test('until a repeated login has got an answer, nothing is sold, and it is sent again after the next answer', async () => {
    const game = await enter({ changeLogin: plainProtocol });
    game.line.next(BUY, 'cutAnswer');
    game.line.next(ServerMsg.user_login, { forGood: 'cutRequest' });
    buy(0);
    await game.settle();
    expect([Http._ins.isSure, Data.PlayerData.gold]).toEqual([false, 5000]);
    buy(1);
    await game.settle();
    expect([Http._ins.isSure, Data.PlayerData.diamond]).toEqual([true, game.player.goods.diamond]);
  });

  test('if only the login never gets an answer, the other requests wait for it less and less often', async () => {
    const game = await enter({ changeLogin: plainProtocol });
    game.line.next(BUY, 'cutAnswer');
    game.line.next(ServerMsg.user_login, ...Array<Fault>(1000).fill('cutRequest'));
    for (let id = 0; id < 60; id++) {
      buy(id);
      game.stage.time.advance(10_000);
    }
    // Each of them is sent six times within seven seconds.
    expect(game.line.count(ServerMsg.user_login)).toBeLessThan(60);
  });

  test('a login that gets no answer is not repeated by itself, since it could log out another device', async () => {
    const game = await enter({ changeLogin: plainProtocol });
    game.line.next(BUY, noRewards);
    game.line.next(ServerMsg.user_login, ...Array<Fault>(100).fill('silence'));
    buy(0);
    game.stage.time.advance(600_000);
    expect([game.line.count(ServerMsg.user_login), Http._ins.isIdle, takeErrors().length]).toEqual([3, true, 1]);
  });
});

test('a broken push is not stored', async () => {
  const game = await enter();
  handlePush(JSON.stringify({ type: 'corps:dot', content: '{"corps":{"corpsMsgList":7}}' }));
  await game.settle();
  handlePush(JSON.stringify({ type: 'corps:chat', content: JSON.stringify(messageWith()) }));
  expect([Data.CorpsData.corpsMsgList, takeErrors().length]).toEqual([[messageWith()], 1]);
});

test('1,000 requests with random failures leave client and server equal, with nothing done twice', async () => {
  const game = await enter();
  const faults: Fault[] = ['cutRequest', 'cutAnswer', 'garble', 'silence', 'repeat', 'straggle'];
  game.line.goBad(0.6, [...faults, { delay: 900 }, { delay: 25_000 }, { refuse: 40001 }, { refuse: 40003 }]);
  const endings: string[][] = [];

  for (let id = 0; id < 1000; id++) {
    endings[id] = [];
    const success = (answer: unknown) => {
      endings[id].push('success');
      updateData(answer);
    };
    Http._ins.postReq<string>(BUY, `id=${id}`, success, () => endings[id].push('error'));
    if (id % 5 < 4) continue;

    for (let seconds = 0; !Http._ins.isIdle && seconds < 1000; seconds++) game.stage.time.advance(1000);
    const { player } = game;
    const { gold, diamond } = Data.PlayerData;
    expect(player.goods).toMatchObject({ gold, diamond, exp: Data.TeamData.exp });
    expect(Data.HeroData.heroes).toEqual(heroRecords(player));
  }

  const { clientData } = game.player;
  const fates = endings.map((ending, id) => `${ending} ${clientData[id] ?? 0}`);
  // "error 1" is a purchase that counted although its answer never came: the re-sync has brought it.
  expect(new Set(fates)).toEqual(new Set(['success 1', 'error 0', 'error 1']));
});
