import { expect, test } from 'vitest';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { secondsToNextDay } from '#server/core/calendar';
import { grant } from '#server/player/goods';
import type { PresetName } from '#server/player/presets';
import { withKeeper } from '#server/testing/withKeeper';
import { expectStoreInStep } from '../checks/inStep';
import { enterMainScene } from './enterMainScene';
import { payloadsOf } from './payloadsOf';

test('a new day reaches store and screen with the next answer, even one that its caller does not read', async () => {
  withKeeper({ newDay: (player) => void grant(player, { diamond: 7 }) });
  const game = await enterMainScene({ preset: 'guided' });
  const { diamond } = Data.PlayerData;
  game.server.edit('tester', (player) => player.day--);
  Http._ins.postReq(ServerMsg.illustrate_dot, '');
  await game.settle();
  await game.stage.play(3);
  expect(game.stage.text('MenuNode/diamond')).toBe(String(diamond + 7));
  expectStoreInStep(Data, game);
});

/** Three seconds before the server's midnight, on a home screen that nobody touches. */
async function beforeMidnight(preset: PresetName = 'guided') {
  const game = await enterMainScene({ preset, stage: { fps: 10 } });
  const { stage, line } = game;
  stage.time.jump((secondsToNextDay(stage.time.now()) - 3) * 1000);
  await stage.play(1);
  const days = payloadsOf(EventConst.NEW_DAY);
  const asked = line.count(ServerMsg.vip_show_vip);
  const count = () => [line.count(ServerMsg.vip_show_vip) - asked, days.length];
  return Object.assign(game, { count });
}

/** Midnight has passed, but the client's count-down has not noticed it yet. */
async function justAfterMidnight(preset?: PresetName) {
  const game = await beforeMidnight(preset);
  Object.assign(Data.VipData, { dailyValidTime: 9, sCountDown: 9 });
  game.stage.time.jump(2100);
  return game;
}

test('an idle client asks once for what ends at midnight, and gets the whole new day with it', async () => {
  const game = await beforeMidnight();
  const { stage, count, line } = game;
  Data.VipData.v = Data.VipData.dailyValidTime;
  await stage.play(1);
  const before = line.sent.length;
  await stage.play(60);
  expect([count(), line.sent.length - before]).toEqual([[1, 1], 2]);
  expectStoreInStep(Data, game);
});

test('a request at midnight brings the new day with its answer, and the client asks for nothing more', async () => {
  const { stage, count, settle } = await justAfterMidnight();
  Http._ins.postReq(ServerMsg.illustrate_dot, '');
  await settle();
  await stage.play(60);
  expect(count()).toEqual([0, 1]);
});

test('a purchase from the stock of the day before is refused, and the new stock shown at once', async () => {
  const game = await justAfterMidnight('day8');
  const { stage, settle } = game;
  const shownBefore = Data.ShopData.shopList;
  Http._ins.postReq(ServerMsg.shop_buy, 'uuid=3');
  await settle();
  expect(stage.toasts).toEqual(['A new day has begun. Please take another look.']);
  expect(Data.ShopData.shopList).not.toEqual(shownBefore);
  expectStoreInStep(Data, game);
});

test('a purchase from the old stock is refused even if it has waited long behind the request that brought the new day', async () => {
  const game = await justAfterMidnight('day8');
  const { stage, settle, line } = game;
  line.next(ServerMsg.illustrate_dot, 'silence');
  Http._ins.postReq(ServerMsg.illustrate_dot, '');
  Http._ins.postReq(ServerMsg.shop_buy, 'uuid=3');
  await settle();
  expect(stage.toasts).toEqual(['A new day has begun. Please take another look.']);
  expect(game.player.specials.lots.filter(({ isSold }) => isSold)).toEqual([]);
  Http._ins.postReq(ServerMsg.shop_buy, 'uuid=3');
  await settle();
  expect(game.player.specials.lots[2].isSold).toBe(true);
});

test('a device that has slept over midnight asks for the new day when it wakes', async () => {
  const { stage, count } = await beforeMidnight();
  stage.time.jump(9 * 3_600_000);
  await stage.play(1.5);
  expect(count()).toEqual([1, 1]);
});

test('a client whose clock is ahead asks again when the day is over on the server too', async () => {
  const { stage, count, server, line } = await beforeMidnight();
  const { vip } = server.records('tester');
  const late = { change: (data: object) => ({ ...data, due: undefined, vip: { ...vip, dailyValidTime: 3 } }) };
  line.next(ServerMsg.vip_show_vip, late);
  await stage.play(3);
  expect(count()).toEqual([1, 0]);
  await stage.play(4);
  expect(count()).toEqual([2, 1]);
});
