import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { parFactor } from '#config/par';
import { CARD_TERMS, orders, SECONDS_PER_BREAD, SMITHY, storerooms } from '#config/smithy';
import { FORGE_ATTRS, smithies } from '#config/smithyTools';
import { wareRow, waresOf } from '#config/smithyWares';
import type { ForgeOutcome, SmithyFields } from '#game/data/records';
import { BREAD_DEAL, SMITHY_CARD, WareKind } from '#game/data/tables';
import type { EndpointKey } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import type { Player } from '../../player/Player';
import { PRESETS } from '../../player/presets';
import { TestClient } from '../../testing/TestClient';
import { newSmithy } from './state';
import { toolBonus } from './tools';

const [COMMON_RING, RING, DUCK, SCRAP] = [2101, 2103, 2509, 2601];
const DAY = 24 * 3600;

function smith(change?: (player: Player) => unknown) {
  const client = new TestClient({ preset: 'day3' });
  client.edit((player) => {
    Object.assign(player.smithy, { shelves: {}, best: {}, seen: {}, workshop: 1, storeroom: newSmithy().storeroom });
    for (const tool of player.smithy.tools) tool.level = 1;
    change?.(player);
  });
  return client;
}
const show = (client: TestClient) => client.call<SmithyFields>('smithy_show');
const forge = (client: TestClient) =>
  client.call<{ smithyForgeEquipInfo: ForgeOutcome }>('smithy_forge_equip').smithyForgeEquipInfo;
const onAnvil = (uuid: number) => (player: Player) =>
  Object.assign(player.smithy, { anvil: { uuid, strength: 1000, price: 50, isFirst: false, isRecord: false } });
const powerOf = (client: TestClient) => client.records.heroes.reduce((sum, { power }) => sum + power, 0);

test('forging costs one bread and one material; while the forged piece lies on the anvil, forging again only returns it', () => {
  const client = smith(
    ({ smithy, goods }) => Object.assign(smithy, { material: 2 }) && Object.assign(goods, { material2: 1 }),
  );
  const before = show(client);
  const first = forge(client);
  expect(forge(client)).toEqual(first);
  expect(show(client)).toMatchObject({
    breadCost: before.breadCost + 1,
    smithyBreadInfo: { bread: before.smithyBreadInfo.bread - 1, breadRemainSecond: SECONDS_PER_BREAD },
    smithyMaterialInfo: { currentMaterial: 1 },
    equipGot: { [first.uuid]: first.strength },
  });
  expect(Object.values(client.call('smithy_sale_curr_equip').rewards ?? {})).toEqual([first.price]);
});

test('forging always brings a ware until auto-forge is unlocked, whatever the dice say', () => {
  const client = new TestClient({ preset: 'day3', random: () => 0 });
  client.edit((player) => {
    player.deeds = {};
    Object.assign(player.goods, { bread: 20 });
  });
  for (let forged = 0; forged < configFile.constConfig.automaticMake; forged++) {
    expect(waresOf(client.player.smithy.workshop)).toContain(wareRow(forge(client).uuid));
    client.call('smithy_sale_curr_equip');
  }
  expect(forge(client).uuid).toBe(0);
});

test('forging brings nothing, scrap or a ware of the present workshop, and marks first finds and records', () => {
  const client = smith(({ goods }) => Object.assign(goods, { bread: 150 }));
  const best: Record<number, number | undefined> = {};
  const kinds = new Set<string>();
  let lateStops = 0;
  for (let i = 0; i < 150; i++) {
    const { uuid, damage, strength = 0, firstGot, newRecode, buttonType } = forge(client);
    kinds.add(uuid === 0 ? 'nothing' : damage ? 'scrap' : 'ware');
    if (uuid > 0) client.call('smithy_sale_curr_equip');
    if (uuid === 0 || damage) continue;
    expect(waresOf(1)).toContain(wareRow(uuid));
    expect([firstGot, newRecode]).toEqual([Number(!(uuid in best)), Number(strength > (best[uuid] ?? Infinity))]);
    const isFind = (wareRow(uuid)?.equipQuality ?? 0) > 1 && wareRow(uuid)?.equipType !== WareKind.Other;
    if (i >= 50 && (isFind || firstGot || newRecode)) lateStops++;
    expect(buttonType?.includes(2)).toBe(wareRow(uuid)?.equipType !== WareKind.Other);
    best[uuid] = Math.max(strength, best[uuid] ?? 0);
  }
  expect([kinds.size, show(client).equipGot]).toEqual([3, best]);
  // With its usual options auto-forge stops for each of these.
  expect(lateStops).toBeLessThan(12);
});

test("a ware that a preset's workshop already knows sets no new record", () => {
  const client = new TestClient({ preset: 'day8' });
  client.edit(({ goods }) => Object.assign(goods, { bread: 60 }));
  const known = { ...client.player.smithy.best };
  const brokenRecords = Array.from({ length: 60 }, () => {
    const { uuid, newRecode } = forge(client);
    if (uuid > 0) client.call('smithy_sale_curr_equip');
    return uuid in known && newRecode;
  });
  expect(brokenRecords.filter(Boolean)).toEqual([]);
});

test('bread refills up to the limit, and its count-down is 0 only there', () => {
  const client = smith(({ goods }) => Object.assign(goods, { bread: 97 }));
  const after = (seconds: number) => {
    client.passTime(seconds);
    return Object.values(show(client).smithyBreadInfo);
  };
  expect([0, 899, 1, 1000, DAY].map(after)).toEqual([
    [97, 900],
    [97, 1],
    [98, 900],
    [99, 800],
    [100, 0],
  ]);
});

test('a shelved piece and a complete set strengthen the heroes, and a sold piece no longer', () => {
  const client = smith(onAnvil(RING));
  const bare = powerOf(client);
  expect(client.call('smithy_place_shelf')).toHaveProperty('heroes');
  expect(powerOf(client) / bare).toBeCloseTo(1.002, 3);
  expect(client.call('smithy_shelf_attr')).toEqual({
    attrAdd: [
      { type: 'damagePre', num: 0.0027 },
      { type: 'lifeLimit', num: 0.0013 },
    ],
  });
  client.call('smithy_sale_shelf_equip', { typeId: 1, equipIdx: 0 });
  expect([powerOf(client), show(client).smithyShelfInfo.shelfEquip[1]]).toEqual([bare, [{ id: 0 }, { id: 0 }]]);

  client.edit(({ smithy }) => Object.assign(smithy.best, { 2101: 1, 2201: 1, 2301: 1 }));
  expect(powerOf(client)).toBe(bare);
  client.edit(({ smithy }) => Object.assign(smithy.best, { 2401: 1 }));
  expect(powerOf(client)).toBeGreaterThan(bare);
});

test.each(['day3', 'day8', 'day30'] as const)('the workshop of preset %s is as strong as planned', (preset) => {
  const client = new TestClient({ preset });
  const whole = powerOf(client);
  const armor = (client.player.smithy.shelves[WareKind.Armor] ?? []).flatMap((piece) => piece ?? []);
  const kinds = <T>(of: (piece: (typeof armor)[number]) => T) => new Set(armor.map(of)).size;
  // Purple and orange pieces differ in strength.
  expect(kinds(({ strength }) => strength)).toBe(kinds(({ uuid }) => wareRow(uuid)?.equipQuality));
  client.edit(({ smithy }) => Object.assign(smithy, { shelves: {}, best: {} }));
  expect(Math.abs(whole / powerOf(client) - parFactor('workshop', PRESETS[preset].d))).toBeLessThan(0.02);
});

test('what orders ask for is forged often in every workshop', () => {
  const isCommon = (workshop: number, equip: number) =>
    waresOf(workshop).some((ware) => ware.uuid === equip || (ware.equipType === equip && ware.equipQuality === 1));
  for (const { id } of smithies) expect(orders.filter(({ equip }) => !isCommon(id, equip))).toEqual([]);
});

test('a piece goes to the order that names it before one for its kind; an order pays once, and a new day brings others', () => {
  const [anyRing, named] = [orders[0], orders.find(({ equip }) => equip === COMMON_RING) ?? orders[0]];
  const client = smith((player) => {
    onAnvil(COMMON_RING)(player);
    player.smithy.orders = [anyRing, named].map(({ uuid, typeNum }) => ({ uuid, count: typeNum - 1, got: 0 }));
  });
  client.call('smithy_order_deliver');
  expect(client.send('smithy_order_reward', { id: anyRing.uuid }).errcode).not.toBe(0);
  expect(client.call('smithy_order_reward', { id: named.uuid }).rewards).toEqual({ cast: named.rewardNum });
  expect(client.send('smithy_order_reward', { id: named.uuid }).errcode).not.toBe(0);

  client.call('smithy_order_refresh', { id: anyRing.uuid, notip: true });
  const { order, noTip } = show(client).smithyOrderInfo;
  expect([order[0].uuid === anyRing.uuid, order[1].got, noTip]).toEqual([false, 1, 1]);
  client.passTime(DAY);
  expect(show(client).smithyOrderInfo).toMatchObject({ order: Array(3).fill({ count: 0, got: 0 }), noTip: 0 });
});

test('a complete order that midnight takes away is paid by mail, and one that was claimed is not paid again', () => {
  const [claimed, complete, open] = orders;
  const client = smith((player) => {
    player.smithy.orders = [claimed, complete, open].map(({ uuid, typeNum }) => ({ uuid, count: typeNum, got: 0 }));
    player.smithy.orders[0].got = 1;
    player.smithy.orders[2].count--;
    player.mailbox.mails = [];
    onAnvil(SCRAP)(player);
  });
  client.passTime(DAY);
  expect(client.send('smithy_order_reward', { id: complete.uuid }).errcode).toBe(ErrorCode.NewDay);
  expect(client.send('smithy_order_deliver').errcode).toBe(ErrorCode.NewDay);
  show(client);
  expect(client.player.mailbox.mails.map(({ rewards }) => rewards)).toContainEqual({ cast: complete.rewardNum });
  client.passTime(DAY);
  show(client);
  expect(client.player.mailbox.mails.filter(({ rewards }) => rewards.cast)).toHaveLength(1);
});

test('the storeroom grows when its steps are bought and its wait is over; speed-up scrolls that are not needed are kept', () => {
  const client = smith(({ goods }) => Object.assign(goods, { silver: 99_999, speedReel: 9 }));
  const start = () => {
    for (const _ of storerooms[0].buySilverCost) client.call('smithy_shelf_upgrade_buy');
    client.call('smithy_shelf_upgrade');
  };
  start();
  client.passTime(storerooms[0].timeCost);
  expect(show(client).smithyShelfInfo).toMatchObject({ level: 2, progress: 0, upgradeTime: 0, animate: 1 });
  expect(show(client).smithyShelfInfo.shelfEquip[1]).toHaveLength(3);

  start();
  client.call('smithy_reduce_time', { useVideo: true, type: 2 });
  expect(client.send('smithy_reduce_time', { useVideo: false, type: 1 }).errmsg).toContain('cooldown');
  client.call('smithy_shelf_accelerate', { num: 9 });
  expect(show(client)).toMatchObject({ smithyShelfInfo: { level: 3 }, accelerateScroll: 7 });
});

test('a tool is upgraded for coins, ascends when its task is done, and keeps its attributes until refined ones are adopted', () => {
  const client = smith(({ goods }) => Object.assign(goods, { cast: 1000 }));
  for (let level = 1; level < 10; level++) client.call('smithy_tool_upgrade', { id: 1 });
  expect(show(client).smithyToolInfo[1]).toMatchObject({ icon: [1, 2, 10], cost: 0, dot: 0 });
  expect(client.send('smithy_tool_upgrade', { id: 1 }).errmsg).toContain('mission');

  const plain = show(client).smithyToolInfo[1].allAttribute;
  const { cast, diamond } = client.player.goods;
  const refined = client.call('smithy_tool_recoin', { id: 1, payType: 'cast' });
  expect([refined.cast, client.player.goods.diamond]).toEqual([cast - SMITHY.toolReformB, diamond]);
  const { newRecoinAttr, allAttribute } = show(client).smithyToolInfo[1];
  expect(allAttribute).toEqual(plain);
  client.call('smithy_tool_change_attr', { id: 1 });
  expect(show(client).smithyToolInfo[1]).toMatchObject({ currRecoinAttr: newRecoinAttr, newRecoinAttr: [] });
  expect(show(client).smithyToolInfo[1].allAttribute).not.toEqual(plain);
  const shown = Object.values(show(client).smithyToolInfo);
  for (const attr of FORGE_ATTRS) {
    const sum = shown.reduce((total, tool) => total + (tool.allAttribute[attr] ?? 0), 0);
    expect(toolBonus(client.player, attr), 'the forge goes by what is shown').toBeCloseTo(sum);
  }
});

test('the second workshop opens by its tasks, and with it the silver shop, which sells each article once', () => {
  const client = smith(
    ({ goods, deeds }) => Object.assign(goods, { silver: 99_999 }) && Object.assign(deeds, { forge: 199 }),
  );
  expect([
    client.send('smithy_smithy_change', { id: 2 }).errcode,
    client.send('smithy_silver_buy', { id: Object.keys(show(client).smithyShopInfo.info)[0] }).errcode,
  ]).not.toContain(0);
  forge(client);
  client.call('smithy_smithy_change', { id: 2 });
  const [id, { r }] = Object.entries(show(client).smithyShopInfo.info)[0];
  expect(client.call('smithy_silver_buy', { id }).rewards).toEqual(r);
  expect(client.send('smithy_silver_buy', { id }).errmsg).toContain('sold out');
  client.call('smithy_shop_refresh');
  expect(show(client).smithyShopInfo.info[id].hb).toBe(0);
  client.passTime(DAY);
  show(client);
  client.passTime(3);
  expect(client.send('smithy_silver_buy', { id }).errmsg).toContain('sold out');
});

test('the workshop card pays once a day while it runs, speeds up bread and raises prices, and a second one lengthens it; the bread deal has its limit', () => {
  const client = smith((player) => onAnvil(RING)(player) && Object.assign(player.goods, { bread: 0 }));
  const price = show(client).smithyForgeEquipInfo.price ?? 0;
  expect(client.call('pay_test', { purchaseId: SMITHY_CARD, id: 0, cid: [] }).rewards).toMatchObject({ bread: 100 });
  expect(client.logIn().smithyPackageDot).toBe(1);
  client.call('smithy_package_got');
  expect(client.send('smithy_package_got').errcode).not.toBe(0);
  expect(show(client).smithyForgeEquipInfo.price).toBe(price + 10);
  client.edit(({ goods }) => Object.assign(goods, { bread: SMITHY.workshopBreadNum - 1 }));
  expect(show(client).smithyBreadInfo.breadRemainSecond).toBe(750);
  client.call('pay_test', { purchaseId: SMITHY_CARD, id: 0, cid: [] });
  client.passTime((2 * CARD_TERMS.days - 1) * DAY);
  expect(show(client).spDot).toBe(1);
  client.passTime(DAY);
  expect(show(client)).toMatchObject({ spDot: 0, spCountDown: 0 });
  expect(
    [1, 2, 3].map(() => client.send('pay_test', { purchaseId: BREAD_DEAL, id: 0, cid: [] }).errcode === 0),
  ).toEqual([true, true, false]);
});

const completeOrder = ({ smithy, goods }: Player) => {
  smithy.orders = [{ uuid: 1, count: orders[0].typeNum, got: 0 }];
  goods.refresh = 1;
};
const fullRings = (player: Player) =>
  Object.assign(onAnvil(RING)(player).shelves, { 1: Array(2).fill({ uuid: RING, strength: 1, price: 1 }) });

test.each<[string, EndpointKey, Record<string, number>?, ((player: Player) => unknown)?]>([
  ['a forge without bread', 'smithy_forge_equip', {}, ({ goods }) => Object.assign(goods, { bread: 0 })],
  ['a sale from an empty anvil', 'smithy_sale_curr_equip'],
  ['scrap for an order', 'smithy_order_deliver', {}, onAnvil(SCRAP)],
  ['another order in place of a complete one', 'smithy_order_refresh', { id: 1 }, completeOrder],
  ['an oddity for a shelf', 'smithy_place_shelf', {}, onAnvil(DUCK)],
  ['a piece for a full shelf', 'smithy_place_shelf', {}, fullRings],
  ['a sale from an empty place', 'smithy_sale_shelf_equip', { typeId: 1, equipIdx: 0 }],
  ['an upgrade before its steps', 'smithy_shelf_upgrade'],
  ['scrolls without a wait', 'smithy_shelf_accelerate', { num: 1 }],
  ['a material that is not owned', 'smithy_material_change', { id: 5 }],
  ['the claim of a card that does not run', 'smithy_package_got'],
  ['a locked workshop', 'smithy_show', {}, ({ barrier }) => Object.assign(barrier, { map: 1, largeLevel: 1, id: 1 })],
])('%s is refused', (_, endpoint, fields, change) => {
  const client = smith(change);
  const { smithy, goods } = client.player;
  expect(client.send(endpoint, fields).errcode).not.toBe(0);
  expect([client.player.smithy, client.player.goods, client.serverLog]).toEqual([smithy, goods, []]);
});
