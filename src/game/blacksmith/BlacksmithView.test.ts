import { expect, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { orders, SECONDS_PER_BREAD, storerooms } from '#config/smithy';
import { clock, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { ForgeOutcome } from '#game/data/records';
import { WHOLE_DISPLAY } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { formatTime } from '#game/i18n/timeFormat';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { watchDeeds } from '#tests/checks/deeds';
import { goodsInRow, goodsUnder, isWritten, pricesOn, textsUnder } from '#tests/checks/promises';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { isToBeKept, STOP_OPTIONS } from './auto/options';
import type { BlacksmithResultView } from './BlacksmithResultView';
import type { BlacksmithToolView } from './BlacksmithToolView';
import type { BlacksmithView } from './BlacksmithView';
import { BlacksmithDexListItem } from './codex/BlacksmithDexListItem';
import { wareOf } from './looks';

const [COMMON_RING, FINE_RING, EPIC_RING, EPIC_ODDITY, SCRAP] = [2101, 2102, 2103, 2509, 2601];
const { smithy_forge_equip: FORGE, smithy_sale_curr_equip: SALE, smithy_show: SHOW } = ServerMsg;

interface Start {
  bread?: number;
  anvil?: number;
  change?(player: Player): unknown;
  changeLogin?(answer: object): object;
}

/** Opens the workshop. Its auto-forge stops for nothing, and coal makes every forge bring a ware. */
async function workshop({ bread = 5, anvil, change, changeLogin }: Start = {}) {
  const game = await enterMainScene({
    preset: 'day3',
    changeLogin,
    setUp(player) {
      const waiting = anvil && { uuid: anvil, strength: 100, price: 5, isFirst: false, isRecord: false };
      Object.assign(player.smithy, { day: Number.MAX_SAFE_INTEGER, material: 2, anvil: waiting || null });
      for (const tool of player.smithy.tools) tool.level = 1;
      Object.assign(player.goods, { bread, material2: 99 });
      change?.(player);
    },
  });
  const { stage } = game;
  for (const key of STOP_OPTIONS) storage.set(key, '0');
  const tap = async (...names: string[]) => {
    for (const name of names) {
      await stage.until(() => stage.shows(name));
      await stage.play(0.6);
      stage.tap(name);
    }
  };
  const enter = async () => {
    await tap('smithyNode');
    await stage.until(() => stage.isOpen(ViewType.BlacksmithView));
  };
  await enter();
  const startAuto = () => tap('BlacksmithView/auto', 'BlacksmithAutoView/start');
  return Object.assign(game, { tap, enter, startAuto });
}

test.each<[string, Record<string, string>, ForgeOutcome, boolean]>([
  ['the chosen quality', { autoForgeQuaCheck: '1', autoForgeQua: '3' }, { uuid: EPIC_RING }, true],
  ['a lesser quality', { autoForgeQuaCheck: '1', autoForgeQua: '4' }, { uuid: EPIC_RING }, false],
  ['a fine oddity', { autoForgeQuaCheck: '1', autoForgeQua: '1' }, { uuid: EPIC_ODDITY }, false],
  ['scrap of a fine ware', { autoForgeQuaCheck: '1', autoForgeQua: '1' }, { uuid: SCRAP, damage: 1 }, false],
  ['a record', { autoForgeHigherCheck: '1' }, { uuid: COMMON_RING, newRecode: 1 }, true],
  ['a new ware', { autoForgeNewCheck: '1' }, { uuid: COMMON_RING, firstGot: 1 }, true],
  [
    'anything, with the options off',
    { autoForgeNewCheck: '' },
    { uuid: COMMON_RING, firstGot: 1, newRecode: 1 },
    false,
  ],
])('auto-forge stops only for what the player has chosen: %s', async (_, options, outcome, isKept) => {
  await workshop({ change: ({ smithy }) => Object.assign(smithy, { seen: {} }) });
  const { equipType, equipQuality } = wareOf({ uuid: EPIC_RING });
  Data.smithyDamageEquipsConfig = Data.smithyDamageEquipsConfig.map((row) => ({ ...row, equipType, equipQuality }));
  for (const [key, value] of Object.entries(options)) storage.set(key, value);
  expect(isToBeKept(outcome)).toBe(isKept);
});

test('auto-forge keeps the pace of one loop, however it is stopped, started, closed and opened', async () => {
  const game = await workshop({ bread: 60 });
  const { stage, line } = game;
  await game.startAuto();
  for (let round = 1; round <= 2; round++) {
    await stage.until(() => line.count(SALE) === round);
    stage.tap('BlacksmithView/back');
    await game.enter();
  }
  await game.tap('running/stop');
  await game.startAuto();
  await game.tap('BlacksmithView/back');

  // A single loop waits longer than this between two requests. A second one would send its own meanwhile.
  for (let sent = 0; sent < 8; sent++) {
    const count = () => line.count(FORGE) + line.count(SALE);
    const before = count();
    await stage.until(() => count() > before);
    await stage.play(1.1);
    expect(count()).toBe(before + 1);
  }
  expect(line.count(FORGE)).toBe(60 - game.player.goods.bread);
  expect(stage.shows('smithyNode/smithyAuto')).toBe(true);
});

test('auto-forge works as soon as enough has been forged; a stop while a ware is on show leaves it on the anvil', async () => {
  const game = await workshop({
    anvil: COMMON_RING,
    change: ({ deeds }) => Object.assign(deeds, { forge: configFile.constConfig.automaticMake }),
  });
  await game.startAuto();
  await game.stage.play(0.3);
  await game.tap('running/stop');
  await game.stage.play(5);
  expect([game.line.count(SALE), game.stage.shows('BlacksmithView/ware'), Data.SmithyAutoForging]).toEqual([
    0,
    true,
    false,
  ]);
});

test('auto-forge delivers what an order wants, if it is told to, and does not sell it', async () => {
  const game = await workshop({
    anvil: COMMON_RING,
    change: ({ smithy }) => Object.assign(smithy, { orders: [{ uuid: orders[0].uuid, count: 0, got: 0 }] }),
  });
  storage.set('autoForgeOrderCheck', '1');
  await game.startAuto();
  await game.stage.until(() => !game.player.smithy.anvil);
  expect([game.line.count(SALE), game.player.smithy.orders[0].count]).toEqual([0, 1]);
});

test('in the background auto-forge waits for a slow sale, uses up the bread and leaves a red dot', async () => {
  const game = await workshop({ anvil: COMMON_RING, bread: 2 });
  const { stage, line } = game;
  line.next(SALE, { delay: 4000 });
  await game.startAuto();
  await stage.play(2);
  stage.tap('BlacksmithView/back');
  await stage.until(() => Data.SmithyAutoForgeEnd, 90);
  expect([line.count(FORGE), line.count(SALE), stage.shows('smithyNode/red')]).toEqual([2, 3, true]);
});

test('after a refused forge, auto-forge pauses with its badge still shown, until the workshop is left', async () => {
  const game = await workshop({ bread: 60 });
  const { stage, line } = game;
  line.next(FORGE, { refuse: 40003 });
  await game.startAuto();
  await stage.play(20);
  expect([line.count(FORGE), stage.shows('running/stop')]).toEqual([1, true]);
  await game.tap('BlacksmithView/back');
  await stage.until(() => line.count(FORGE) > 2);
});

test('in the background a ware that is to be kept ends the loop, and is offered on the anvil', async () => {
  const game = await workshop({ anvil: EPIC_RING });
  // The first option stops for wares of the chosen quality.
  await game.tap('BlacksmithView/auto', 'option1', 'BlacksmithAutoView/start');
  await game.stage.play(0.1);
  game.stage.tap('BlacksmithView/back');
  await game.stage.until(() => Data.SmithyAutoForgeEnd);
  expect(game.line.count(SALE)).toBe(0);
  await game.enter();
  await game.tap('BlacksmithView/anvil');
  await game.stage.until(() => game.stage.isOpen(ViewType.BlacksmithResultView));
  expect([game.line.count(FORGE), Data.SmithyAutoForgeEnd]).toEqual([0, false]);
});

test('a precious ware is sold only when the player has confirmed it', async () => {
  const { line, tap } = await workshop({ anvil: EPIC_RING });
  await tap('BlacksmithView/ware', 'BlacksmithResultView/sell', 'BlacksmithHighSaleView/cancel');
  expect(line.count(SALE)).toBe(0);
  await tap('BlacksmithResultView/sell', 'BlacksmithHighSaleView/confirm');
  expect(line.count(SALE)).toBe(1);
});

test('a ware that is not precious is sold at once, for the coins that it shows', async () => {
  const { stage, server, settle, tap } = await workshop({ anvil: FINE_RING });
  await tap('BlacksmithView/ware');
  await stage.until(() => stage.isOpen(ViewType.BlacksmithResultView));
  await stage.play(1);
  const { coin, price } = stage.view<BlacksmithResultView>(ViewType.BlacksmithResultView);
  const promised = [coin.path, price.string];
  expect(
    isWritten(Data.SmithyData.smithyForgeEquipInfo?.strength ?? 0, textsUnder(stage.find('BlacksmithResultView'))),
  ).toBe(true);
  const { deeds, stop } = watchDeeds(server, 'tester');
  stage.tap('BlacksmithResultView/sell');
  await settle();
  stop();
  expect(Object.entries(deeds[0]?.gained ?? {}).map(([kind, count]) => [getRwdPath(kind), String(count)])).toEqual([
    promised,
  ]);
});

test('a set of the codex is complete once all its wares are found; a ware shows the best that was forged', async () => {
  const [set] = Data.smithyIllustratedsConfig;
  const [first, ...others] = set.openCondition;
  const { stage, tap } = await workshop({ change: ({ smithy }) => Object.assign(smithy, { best: { [first]: 123 } }) });
  await stage.open(ViewType.BlacksmithDexView);
  const wares = Data.smithyIllustratedsConfig
    .filter(({ type }) => type === set.type)
    .flatMap((one) => one.openCondition);
  expect(stage.text(`group${set.type}`)).toContain(`1/${wares.length}`);
  await stage.open(ViewType.BlacksmithDexListView, { type: set.type, sets: [set] });
  const isComplete = () =>
    stage
      .find('BlacksmithDexListView')
      .getComponentsInChildren(BlacksmithDexListItem)
      .some(({ data, complete }) => data && complete.active);
  const before = isComplete();
  expect([first, ...others].map((uuid) => stage.text(`ware${uuid}`) === '???')).toEqual([
    false,
    ...others.map(() => true),
  ]);
  await tap(`ware${first}`);
  await stage.until(() => stage.shows('BlacksmithDexInfoView/record'));
  expect(stage.text('BlacksmithDexInfoView/record')).toContain('123');
  updateData({ equipGot: Object.fromEntries([first, ...others].map((uuid) => [uuid, 123])) });
  expect([before, isComplete()]).toEqual([false, true]);
});

test('the bonuses of all four tools are added up', async () => {
  const { stage } = await workshop();
  const [{ uuid }] = Data.smithyForgeAttrsConfig.filter(({ display }) => display !== WHOLE_DISPLAY);
  for (const tool of Object.values(Data.SmithyData.smithyToolInfo ?? {})) tool.allAttribute = { [uuid]: 0.1 };
  await stage.open(ViewType.BlacksmithToolPropView);
  expect(stage.text('BlacksmithToolPropView')).toContain('40.00%');
});

test('the result of a forge without a hammer swing is shown, and the screen takes taps again', async () => {
  const game = await workshop();
  const outcome = { uuid: COMMON_RING, forgingTime: 0 };
  game.line.next(FORGE, { change: (data) => ({ ...data, smithyForgeEquipInfo: outcome }) });
  await game.tap('BlacksmithView/anvil');
  await game.stage.until(() => game.stage.isOpen(ViewType.BlacksmithResultView), 10);
  expect(UIView._ins.clickBlock.active).toBe(false);
});

test('a full shelf takes the new ware once an old one is sold', async () => {
  const game = await workshop({ anvil: COMMON_RING });
  await game.tap('BlacksmithView/ware', 'BlacksmithResultView/stock', 'BlacksmithInShelfView/stock');
  expect(game.line.count(ServerMsg.smithy_place_shelf)).toBe(0);
  const places = Data.SmithyData.smithyShelfInfo?.shelfEquip[1] ?? [];
  await game.tap('place1_1/sell');
  await game.stage.until(() => game.stage.shows('BlacksmithSellTipView/price'));
  expect(game.stage.text('BlacksmithSellTipView/price')).toBe(String(places[1].pr));
  expect(game.stage.text('BlacksmithSellTipView')).toContain(i18n.t(wareOf({ uuid: places[1].id ?? 0 }).name));
  await game.tap('BlacksmithSellTipView/confirm');
  await game.settle();
  expect(game.stage.text('BlacksmithInShelfView')).toContain(`Ring ${places.length - 1}/${places.length}`);
  await game.tap('BlacksmithInShelfView/stock');
  await game.settle();
  expect([game.player.smithy.shelves[1]?.[1]?.uuid, game.stage.isOpen(ViewType.BlacksmithResultView)]).toEqual([
    COMMON_RING,
    false,
  ]);
});

test('an upgrade that ended while its page was closed is shown as done, and reported to the server once', async () => {
  const game = await workshop({
    change: ({ smithy }) => Object.assign(smithy.storeroom, { steps: 5, readyAt: clock.now() + 20_000 }),
  });
  await game.stage.play(25);
  await game.tap('BlacksmithView/shelves', 'upgradeTab');
  await game.stage.play(3);
  expect([game.stage.text('upgrade/level'), game.line.count(ServerMsg.smithy_shelf_animate)]).toEqual([
    'Current level: 3',
    1,
  ]);
  expect(game.stage.text('upgrade')).toContain(`Next level: 4 ${storerooms[3].equipDepositLimit.join(' ')}`);
  expect(game.stage.text('upgrade')).toContain(formatTime(storerooms[2].timeCost * 1000, true, false));
  expect(pricesOn(game.stage.find('upgrade/purchase'))).toEqual([String(storerooms[2].buySilverCost[0])]);
});

test('a second tap after a video starts no other one, and a dialog opened anew before the answer closes with it', async () => {
  const game = await workshop({
    change: ({ smithy }) => Object.assign(smithy.storeroom, { steps: 5, readyAt: clock.now() + 9_000_000 }),
  });
  await game.tap('BlacksmithView/shelves', 'upgradeTab', 'waiting/reduce');
  expect(game.stage.text('waiting/timeLeft')).toMatch(/^02:29:/);
  await game.stage.until(() => game.stage.shows('BlacksmithTimeTipView'));
  const { workshopAccelerateDiamonds } = Data.constConfig;
  expect(isWritten(workshopAccelerateDiamonds, textsUnder(game.stage.find('BlacksmithTimeTipView')))).toBe(true);
  game.line.next(ServerMsg.smithy_reduce_time, { delay: 3000 });
  await game.tap('BlacksmithTimeTipView/nor', 'BlacksmithTimeTipView/nor');
  expect(game.stage.toasts).toEqual(['No videos in the browser: the reward is yours.']);
  await game.tap('BlacksmithTimeTipView/close', 'waiting/reduce');
  await game.stage.until(() => game.stage.isOpen(ViewType.BlacksmithTimeTipView));
  await game.settle();
  expect(game.stage.isOpen(ViewType.BlacksmithTimeTipView)).toBe(false);
});

test('speed scrolls end the wait for the last level of the storeroom, which then has no red dot', async () => {
  const game = await workshop({
    change({ smithy, goods }) {
      Object.assign(smithy.storeroom, { level: storerooms.length - 1, steps: 5, readyAt: clock.now() + 5_000_000 });
      Object.assign(goods, { speedReel: 9, silver: 99_999 });
    },
  });
  const { stage } = game;
  await game.tap('BlacksmithView/shelves', 'upgradeTab', 'waiting/speedUp');
  await stage.until(() => stage.shows('BlacksmithSpeedView/saved'));
  const savedBy = (scrolls: number) => formatTime(scrolls * Data.constConfig.speedReelTime * 1000, true, false);
  expect(stage.text('BlacksmithSpeedView/saved')).toBe(savedBy(3));
  await game.tap('BlacksmithSpeedView/less');
  expect(stage.text('BlacksmithSpeedView/saved')).toBe(savedBy(2));
  await game.tap('BlacksmithSpeedView/more');
  await game.tap('BlacksmithSpeedView/use');
  await game.settle();
  expect([game.player.goods.speedReel, stage.shows('waiting'), stage.shows('upgradeTab/red')]).toEqual([
    6,
    false,
    false,
  ]);
});

test('the coin chosen for refining has its own price, and stays while other news comes in', async () => {
  const game = await workshop();
  const { stage, line } = game;
  Object.assign(Data.constConfig, { toolReformA: 31, toolReformB: 32 });
  await game.tap('BlacksmithView/tools', 'BlacksmithToolView/tab2', 'useGems');
  expect(pricesOn(stage.find('refinePage'))).toEqual(['31']);
  const payType = () => stage.view<BlacksmithToolView>(ViewType.BlacksmithToolView).refinePage.payType;
  await game.settle();
  line.next(ServerMsg.player_set_client_data, { delay: 2000 });
  stage.tap('useGems');
  updateData({ cast: 7 });
  const during = payType();
  await game.settle();
  updateData({ cast: 8 });
  expect([during, payType()]).toEqual(['cast', 'cast']);
  expect(pricesOn(stage.find('refinePage'))).toEqual(['32']);
});

test("the next day's orders are shown, whichever answer has brought them", async () => {
  const game = await workshop({
    change: ({ smithy }) => Object.assign(smithy, { orders: [{ uuid: 1, count: 1, got: 0 }] }),
  });
  await game.tap('BlacksmithView/orders');
  await game.stage.until(() => game.stage.shows('order1'));
  game.server.edit('tester', ({ smithy }) => Object.assign(smithy, { day: 1 }));
  Http._ins.postReq(ServerMsg.smithy_shelf_attr, '');
  await game.settle();
  expect([game.stage.shows('tracked3'), game.stage.shows('order3')]).toEqual([true, true]);
});

test('the privilege card tells for how many more days it runs, and what it gives', async () => {
  const { stage } = await workshop();
  Data.SmithyData.spCountDown = 2.5 * 86_400;
  await stage.open(ViewType.BlacksmithCardView);
  expect(stage.text('BlacksmithCardView/days')).toBe('Remaining: 3d');
  const [{ rewardType, rewardNum, dayRewardType, dayRewardNum }] = Data.smithyCardsConfig;
  expect(goodsUnder(stage.find('BlacksmithCardView'))).toEqual([
    ...goodsInRow(rewardType, rewardNum),
    ...goodsInRow(dayRewardType, dayRewardNum),
  ]);
});

test('the materials show how many there are, and the one that is looked at shows its bonus', async () => {
  const { stage, tap } = await workshop({
    change: ({ goods }) => Object.assign(goods, { material1: 8, material3: 13 }),
  });
  expect(stage.text('BlacksmithView')).toContain(`5/${Data.constConfig.workshopBreadNum}`);
  expect(stage.text('BlacksmithView')).toContain(formatTime(SECONDS_PER_BREAD * 1000, true, false));
  await stage.open(ViewType.BlacksmithMaterialView);
  expect([1, 2, 3].map((id) => stage.text(`BlacksmithMaterialView/material${id}`))).toEqual(['8', '99 In Use', '13']);
  await tap('BlacksmithMaterialView/material3');
  expect(goodsUnder(stage.find('BlacksmithMaterialView'))[0]).toBe('material3 13');
  const bonus = Data.SmithyData.smithyMaterialInfo?.material.find(({ typeId }) => typeId === 3)?.attrNum ?? 0;
  expect(isWritten(bonus, textsUnder(stage.find('BlacksmithMaterialView')))).toBe(true);
});

test('a complete order is offered for its reward, not for an exchange', async () => {
  const { stage, tap } = await workshop({
    change({ smithy }) {
      smithy.orders = orders.slice(0, 2).map(({ uuid, typeNum }, index) => ({ uuid, count: typeNum - index, got: 0 }));
    },
  });
  await tap('BlacksmithView/orders');
  await stage.until(() => stage.shows('order1'));
  const offered = (order: string) => ['claim', 'refresh'].filter((button) => stage.shows(`${order}/${button}`));
  expect([offered('order1'), offered('order2')]).toEqual([['claim'], ['refresh']]);
  expect(stage.text('order1/reward')).toBe(String(orders[0].rewardNum));
  expect(stage.text('order1')).toContain(`Forge ${orders[0].typeNum} × Ring`);
  for (const [index, { typeNum }] of orders.slice(0, 2).entries())
    for (const place of ['tracked', 'order'])
      expect(stage.text(`${place}${index + 1}`)).toContain(`${typeNum - index}/${typeNum}`);
});

test('an order of many stars is exchanged only after a question, even if the player has turned such questions off', async () => {
  const [precious, plain] = [4, 3].map((star) => orders.find((row) => row.star === star)?.uuid ?? 0);
  const game = await workshop({
    change({ smithy, goods }) {
      smithy.orders = [precious, plain].map((uuid) => ({ uuid, count: 0, got: 0 }));
      smithy.skipsQuestion = true;
      goods.refresh = 5;
    },
  });
  await game.tap('BlacksmithView/orders', 'order1/refresh', 'BlacksmithRefreshHighView/cancel', 'order2/refresh');
  await game.settle();
  expect(game.player.smithy.orders.map(({ uuid }) => uuid === precious || uuid === plain)).toEqual([true, false]);
});

test('when the time of the orders is up, new ones are requested once, even if the server has none yet', async () => {
  const game = await workshop();
  const { stage, line } = game;
  Object.assign(Data.SmithyData.smithyOrderInfo ?? {}, { countdown: 5 });
  UIView._ins.getViewComponent<BlacksmithView>(ViewType.BlacksmithView)?.onOpen();
  const asked = line.count(SHOW);
  line.next(SHOW, { refuse: 1 });
  await stage.play(15);
  expect([line.count(SHOW) - asked, Data.SmithyData.smithyOrderInfo?.countdown]).toEqual([1, 0]);
});

test('a tool whose upgrade got no answer shows its new price, even if the answers to logins lack the workshop', async () => {
  const changeLogin = (answer: object) =>
    Object.fromEntries(Object.entries(answer).filter(([key]) => !/^smithy|^syncPath$/.test(key)));
  const game = await workshop({ changeLogin, change: ({ goods }) => Object.assign(goods, { cast: 9000 }) });
  game.line.next(ServerMsg.smithy_tool_upgrade, { forGood: 'cutAnswer' });
  game.line.next(ServerMsg.user_login, { change: changeLogin });
  await game.tap('BlacksmithView/tools', 'levelPage/enhance');
  await game.settle();
  expect([game.player.smithy.tools[0].level, Data.SmithyData.smithyToolInfo]).toEqual([2, game.records.smithyToolInfo]);
  expect(game.stage.text('BlacksmithToolView/tool1')).toBe('Lv.2');
  expect(pricesOn(game.stage.find('levelPage/enhance'))).toEqual([String(Data.SmithyData.smithyToolInfo?.[1].cost)]);
});

test('the silver shop sells an article once; an open offer closes when a new day brings others', async () => {
  const game = await workshop({
    change({ smithy, deeds, goods }) {
      smithy.day = 1;
      deeds.forge = 200;
      goods.silver = 1e6;
    },
  });
  await game.tap('BlacksmithView/shop', 'tab2');
  for (const [index, { r: goods, p: price }] of Object.values(Data.SmithyData.smithyShopInfo?.info ?? {}).entries()) {
    const article = game.stage.find(`article${index + 1}`);
    expect(goodsUnder(article)).toEqual(goodsInRow(Object.keys(goods), Object.values(goods)));
    expect(textsUnder(article)).toContain(String(price));
  }
  await game.tap('article2', 'AbyssShopSaleView/buy', 'CommonRewardView/anywhere');
  expect(['article1/soldOut', 'article2/soldOut'].map((name) => game.stage.shows(name))).toEqual([false, true]);
  await game.tap('article1');
  await game.stage.until(() => game.stage.isOpen(ViewType.AbyssShopSaleView));
  await game.stage.play(3);
  expect(game.stage.isOpen(ViewType.AbyssShopSaleView)).toBe(true);
  game.stage.time.jump(24 * 3_600_000);
  await game.stage.until(() => !game.stage.isOpen(ViewType.AbyssShopSaleView));
});

test('an open offer of the silver shop also closes when the new articles have the numbers of the old ones', async () => {
  const game = await workshop({
    change({ smithy, deeds }) {
      smithy.day = 1;
      deeds.forge = 200;
    },
  });
  await game.tap('BlacksmithView/shop', 'tab2', 'article1');
  await game.stage.until(() => game.stage.isOpen(ViewType.AbyssShopSaleView));
  const { info = {}, valid } = Data.SmithyData.smithyShopInfo ?? {};
  const others = Object.keys(info).map((id) => [id, { r: { bread: 1 }, p: 7, hb: 0 }]);
  updateData({ smithyShopInfo: { info: Object.fromEntries(others), valid } });
  await game.stage.until(() => !game.stage.isOpen(ViewType.AbyssShopSaleView));
});

test('the way to more gems leads out of the workshop, and auto-forge goes on behind the market', async () => {
  const game = await workshop({ change: ({ goods }) => Object.assign(goods, { diamond: 0 }) });
  const { stage, line } = game;
  await game.startAuto();
  // The silver counter is still shut, so these are the articles for gems.
  await game.tap('BlacksmithView/shop', 'tab2');
  for (const [index, { buyType, buyNum, buyDiamond }] of Data.smithyDiamondShopsConfig.entries()) {
    const article = stage.find(`article${index + 1}`);
    expect(goodsUnder(article)).toEqual(goodsInRow([buyType], [buyNum]));
    expect(textsUnder(article).at(-1)).toBe(String(buyDiamond));
  }
  await game.tap('article1', 'AbyssShopSaleView/buy', 'DiamondLessView/go');
  await stage.until(() => stage.isOpen(ViewType.MarketView));
  const forged = line.count(FORGE);
  await stage.until(() => line.count(FORGE) > forged);
  expect([...UIView._ins.winMap.keys()].filter((path) => path.startsWith('blacksmith/'))).toEqual([]);
});

test('the back key closes neither the workshop during a forge by hand nor the dialog with its scrap', async () => {
  const game = await workshop();
  const scrap = { uuid: SCRAP, damage: 1, forgingTime: 3 };
  game.line.next(FORGE, { change: (data) => ({ ...data, smithyForgeEquipInfo: scrap }) });
  await game.tap('BlacksmithView/anvil');
  for (let press = 0; press < 20; press++) {
    UIView._ins.onBackPressed();
    await game.stage.play(0.2);
  }
  expect([ViewType.BlacksmithView, ViewType.BlacksmithResult2View].map((view) => game.stage.isOpen(view))).toEqual([
    true,
    true,
  ]);
});

test('without bread a tap on the anvil offers the bread deal, until that is sold out', async () => {
  const game = await workshop({ bread: 0 });
  await game.tap('BlacksmithView/anvil', 'SmithyGiftView/close');
  Data.VipData.dd = { hb: Object.fromEntries(Data.dailyConfig.map(({ id, limitNum }) => [id, limitNum])) };
  await game.tap('BlacksmithView/anvil');
  await game.stage.play(0.5);
  expect([game.stage.isOpen(ViewType.SmithyGiftView), game.line.count(FORGE)]).toEqual([false, 0]);
});

test('a count-down at 0 sends no second request before the answer to the first', async () => {
  const { stage, line } = await workshop();
  const before = line.count(SHOW);
  line.next(SHOW, { delay: 6000 });
  Data.SmithyData.smithyBreadInfo = { bread: 5, breadRemainSecond: 0 };
  await stage.play(12);
  expect([line.count(SHOW) - before, stage.shows('nextBread')]).toEqual([1, true]);
});

test('when all screens are closed at once, the workshop does not open the home screen', async () => {
  await workshop();
  const homeShown: boolean[] = [];
  EventCenter.onEvent(
    EventConst.VIEW_CHANGED,
    () => homeShown.push(UIView._ins.isShow(ViewType.BattleView)),
    homeShown,
  );
  UIView._ins.destroyAllView();
  EventCenter.offOwner(homeShown);
  expect(homeShown).not.toContain(true);
});

test('without a connection, a request that is repeated each second shows an error once, not each time', async () => {
  const { stage, line } = await workshop({ bread: 0 });
  Data.SmithyData.smithyBreadInfo = { bread: 0, breadRemainSecond: 0 };
  const show = vi.spyOn(Toast, 'show').mockImplementation(() => {});
  line.down = true;
  await stage.play(60);
  expect(show.mock.calls).toEqual([['Request Error'], ['Request Error']]);
});
