import { expect, test } from 'vitest';
import { CAVE_GRADES, CAVE_MAP, caveTypeId, LOOT } from '#config/cave';
import { ENERGY } from '#config/energy';
import type { MineEnemy, MineMessage, MineRecord, MineWork } from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import { caveGoods, MineStatus, QueueStatus } from '#game/rules/cave';
import { deedsEver } from '../../player/deeds';
import { FIRST_CAVE as id, setOutToLoot, winFields, withCaves } from '../../testing/caves';
import { TestClient } from '../../testing/TestClient';
import { RIVALS } from '../../world/rivals';
import { scout } from './scouting';
import { caveTypeOf } from './state';

const HOUR = 3600;
const GOLD = caveTypeId('gold', 1, 5);
const [{ hours }] = CAVE_GRADES;
const MINABLE = { type: GOLD, isCleared: true };

function playerWith(...caves: Parameters<typeof withCaves>[1][]) {
  const client = new TestClient({ preset: 'day3' });
  client.call('cave_mine_interrupt', { qIdx: 1 });
  client.edit((player) => withCaves(player, ...caves));
  const { troop, heroes } = client.player;
  const bench = heroes.map(({ uuid }) => uuid).filter((uuid) => !troop.includes(uuid));
  return { client, troop, bench: bench.slice(0, 5) };
}

/** A player with a mine that no computer player raids. */
function digging() {
  const { client, bench } = playerWith(MINABLE);
  client.call('cave_mine_exploit', { id, hero: bench });
  client.edit(({ cave }) => delete cave.digs[0].raidAt);
  return { client, bench, total: client.call<MineRecord>('cave_show').queues[0].total };
}

const logOf = (client: TestClient) => client.call<{ record: MineMessage[] }>('cave_plunder_record').record;

test('guards are beaten in their order, each by heroes who have not fought yet; a win that is reported twice counts once', () => {
  const { client, troop, bench } = playerWith({ type: caveTypeId('gold', 3, 5) });
  const { enemyTeam } = client.call<MineEnemy>('cave_mine_show', { id });
  const end = (idx: number) => client.send('cave_mine_fight_end', { id, idx, ...winFields(client, enemyTeam[idx]) });

  client.call('cave_mine_check', { id, hero: troop });
  expect(end(1).errcode).toBe(ErrorCode.Refused);
  expect([end(0).data.flag, end(0).data.flag]).toEqual([0, 0]);
  expect(client.send('cave_mine_check', { id, hero: [troop[0], 0, 0, 0, 0] }).errcode).toBe(ErrorCode.Refused);
  client.call('fight_update', { troop });
  expect(end(1).data.flag).toBe(1);
  expect(client.send('cave_mine_exploit', { id, hero: troop }).errcode).toBe(ErrorCode.Refused);

  client.call('cave_mine_check', { id, hero: bench });
  expect(end(1).data.mines).toContainEqual(expect.objectContaining({ id, status: MineStatus.Minable }));
  expect(client.player.troop).toEqual(troop);
});

test('the win over the last guard clears the cave, even if another device has looked at it during the fight', () => {
  const { client, troop } = playerWith({ type: caveTypeId('gold', 1, 5) });
  const look = () => client.call<MineEnemy>('cave_mine_show', { id });
  const [guards] = look().enemyTeam;
  client.call('cave_mine_check', { id, hero: troop });
  look();
  const report = { id, idx: 0, ...winFields(client, guards) };
  expect(client.call('cave_mine_fight_end', report).flag).toBe(0);
  expect(look().status).toBe(MineStatus.Minable);
});

test("a mine is still there after a search for others, and pays its whole yield and the privilege's share once, however late", () => {
  const { client, total } = digging();
  client.edit(({ goods }) => Object.assign(goods, { vipExp: 1000 }));
  expect(client.call<MineRecord>('cave_refresh').mines[0]).toMatchObject({ id, status: MineStatus.Mining });
  client.passTime((hours + 1) * HOUR);
  expect(client.logIn().caveDot).toBe(1);
  expect(client.call('cave_queue_finish', { qId: 1 })).toMatchObject({
    rewards: { gold: total, 'vld@gold': Math.floor(0.06 * total) },
    caveDot: 0,
    queues: [{ status: QueueStatus.Empty }, {}, { status: QueueStatus.Locked }],
  });
  expect(client.send('cave_mine_show', { id }).errcode).toBe(ErrorCode.Refused);
});

test('a mine keeps its time when the tables change; one of an older save ends after half a day', () => {
  const { client } = digging();
  client.edit(({ cave }) => Object.assign(cave.digs[0], { minutes: 90 }));
  const queue = () => client.call<MineRecord>('cave_show').queues[0];
  expect(queue()).toMatchObject({ gatherTime: 1.5 * HOUR, status: QueueStatus.Mining });
  client.edit(({ cave }) => Object.assign(cave.digs[0], { minutes: undefined }));
  client.passTime(12 * HOUR);
  expect(queue()).toMatchObject({ gatherTime: 12 * HOUR, status: QueueStatus.Finished });
});

test('giving up pays what was mined so far', () => {
  const { client, total } = digging();
  client.passTime(HOUR);
  const { production, remainTime } = client.call<MineWork>('cave_mine_show', { id });
  expect([production, remainTime]).toEqual([Math.floor(total / hours), (hours - 1) * HOUR]);
  expect(client.call('cave_mine_interrupt', { mIdx: id }).rewards).toEqual({ gold: production });
});

test('mining with busy or missing heroes, a busy pet or a busy queue is refused', () => {
  const { client, troop, bench } = playerWith(MINABLE, MINABLE, MINABLE);
  client.edit(({ kennel }) => kennel.board.fill(0, 1));
  const pt = { 1: client.player.kennel.board[0] };
  const isRefused = (cave: number, fields: object) =>
    client.send('cave_mine_exploit', { id: id + cave, ...fields }).errcode === ErrorCode.Refused;
  const rest = client.player.heroes.map(({ uuid }) => uuid).filter((uuid) => ![...troop, ...bench].includes(uuid));
  expect([
    isRefused(0, { hero: [...troop.slice(1), 0] }),
    isRefused(0, { hero: troop, pt }),
    isRefused(1, { hero: [troop[0], ...bench.slice(1)] }),
    isRefused(1, { hero: bench, pt }),
    isRefused(1, { hero: bench }),
    isRefused(2, { hero: rest.slice(0, 5) }),
  ]).toEqual([true, false, true, true, false, true]);
});

test('a third of the caves that are found yield diamonds, and the better ones are rarer', () => {
  const { client } = playerWith();
  const kinds: string[] = [];
  client.edit((player, context) => {
    for (let search = 0; search < 400; search++) {
      scout({ player, now: client.now, ...context });
      for (const cave of player.cave.places) kinds.push(caveGoods(caveTypeOf(cave)), `${caveTypeOf(cave).caveQuality}`);
    }
  });
  const shareOf = (kind: string) => (2 * kinds.filter((one) => one === kind).length) / kinds.length;
  const weights = CAVE_GRADES.reduce((sum, { weight }) => sum + weight, 0);
  expect(Math.abs(shareOf('diamond') - CAVE_MAP.diamonds)).toBeLessThan(0.05);
  for (const [index, { weight }] of CAVE_GRADES.entries())
    expect(Math.abs(shareOf(`${index + 1}`) - weight / weights)).toBeLessThan(0.05);
});

test('searches cost more and more after the free ones, until the next day', () => {
  const { client } = playerWith();
  const prices = [1, 2, 3].map(() => client.call<MineRecord>('cave_refresh').refreshGold);
  const { gold } = client.player.goods;
  expect([prices[0], prices[1] > 0, prices[2] > prices[1]]).toEqual([0, true, true]);
  expect(client.call('cave_refresh').gold).toBe(gold - prices[2]);
  client.passTime(24 * HOUR);
  expect(client.call<MineRecord>('cave_show').refreshGold).toBe(0);
});

test('what one account loots the other loses, once; the victim has one revenge', () => {
  const { client, bench, total } = digging();
  const bob = client.another('bob', 'day3');
  const { energy, gold } = bob.player.goods;
  const { id: cave, defenders, num } = setOutToLoot(bob, client.player.uid);
  const report = { id: cave, endedAt: bob.now, ...winFields(bob, defenders) };
  const answers = [bob.call('cave_mine_plunder', report), bob.call('cave_mine_plunder', report)];
  expect([defenders.troop, ...answers.map(({ rewards }) => rewards)]).toEqual([bench, { gold: num }, { gold: num }]);
  expect(bob.player.goods).toMatchObject({ gold: gold + num, energy: energy - LOOT.energy });
  expect(deedsEver(bob.player, 'caveLoot')).toBe(1);
  // Forgets the answer to the last report, as the next raid would.
  bob.edit(({ cave: state }) => delete state.booked);
  expect(bob.send('cave_mine_plunder', report).errcode).toBe(ErrorCode.Silent);
  expect(() => setOutToLoot(bob, client.player.uid)).toThrow('not found');

  expect(client.call<MineRecord>('cave_show')).toMatchObject({
    recordDot: 1,
    queues: [{ total: total - num }, {}, {}],
  });
  const op = bob.player.uid;
  expect(logOf(client)).toMatchObject([{ uid: op, name: bob.player.name, rewards: { gold: num }, canRevenge: 1 }]);
  const { enemyTeam } = client.call<MineEnemy>('cave_plunder_revenge', { op });
  client.call('fight_attr', { attr: Object.fromEntries(client.player.troop.map((uuid) => [uuid, 1.5])) });
  const { rewards } = client.call('cave_plunder_revenge_res', { op, ...winFields(client, enemyTeam[0]) });
  expect(rewards?.gold).toBeGreaterThanOrEqual(num);
  expect(client.send('cave_plunder_revenge', { op }).errcode).toBe(ErrorCode.Refused);
});

test('a loot is paid after another device has looked at the cave, searched, or begun the same loot', () => {
  const holder = { uid: RIVALS[0].uid, loot: 7 };
  const look = (client: TestClient) => client.call('cave_mine_show', { id });
  const others = {
    looked: look,
    searched: (client: TestClient) => client.call('cave_refresh'),
    begun: (client: TestClient) => look(client) && client.call('cave_mine_check', { id, hero: client.player.troop }),
  };
  for (const [deed, doElsewhere] of Object.entries(others)) {
    const { client, troop } = playerWith({ type: GOLD, holder });
    client.edit(({ goods }) => Object.assign(goods, { energy: 2 * LOOT.energy }));
    const [defenders] = client.call<MineEnemy>('cave_mine_show', { id }).enemyTeam;
    client.call('cave_mine_check', { id, hero: troop });
    const report = { id, ...winFields(client, defenders) };
    doElsewhere(client);
    expect([deed, client.call('cave_mine_plunder', report).rewards]).toEqual([deed, { gold: 7 }]);
    expect(client.player.cave.places.some((place) => place.id === id)).toBe(false);
  }
});

test('two devices that avenge two loots of one player are both paid, each once', () => {
  const { client, troop } = playerWith();
  const op = RIVALS[0].uid;
  const [at, taken] = [client.now, 1e6];
  client.edit(({ cave, goods }) => {
    cave.log = [1, 2].map(() => ({ uid: op, at, type: GOLD, taken }));
    goods.energy = 2 * LOOT.energy;
  });
  const [first, second] = [1, 2].map((endedAt) => {
    const { enemyTeam } = client.call<MineEnemy>('cave_plunder_revenge', { op });
    client.call('fight_attr', { attr: Object.fromEntries(troop.map((uuid) => [uuid, 1])) });
    return { op, endedAt, ...winFields(client, enemyTeam[0]) };
  });
  const { gold } = client.player.goods;
  for (const report of [second, second, first, first]) client.send('cave_plunder_revenge_res', report);
  expect(client.player.goods.gold).toBe(gold + 2 * taken);
  expect(client.send('cave_plunder_revenge', { op }).errcode).toBe(ErrorCode.Refused);
});

test('a mine loses two shares at most, even if a third raid began before the others', () => {
  const { client, total } = digging();
  const [bob, eve, dan, slow] = ['bob', 'eve', 'dan', 'slow'].map((name) => client.another(name, 'day3'));
  for (const other of [bob, eve, dan, slow]) other.call('cave_mine_interrupt', { qIdx: 1 });
  const last = setOutToLoot(slow, client.player.uid);
  slow.passTime(LOOT.holdSeconds);
  const taken = [bob, eve].map((other) => {
    const { id: cave, defenders, num } = setOutToLoot(other, client.player.uid);
    other.call('cave_mine_plunder', { id: cave, ...winFields(other, defenders) });
    return num;
  });
  slow.call('cave_mine_plunder', { id: last.id, ...winFields(slow, last.defenders) });
  expect(() => setOutToLoot(dan, client.player.uid)).toThrow('not found');
  expect(client.call<MineRecord>('cave_show').queues[0].total).toBe(total - taken[0] - taken[1]);
});

test('a begun loot keeps others out until it is cancelled or lapses; a mine that has ended gets its guards back', () => {
  const { client } = digging();
  const [bob, eve] = [client.another('bob', 'day3'), client.another('eve', 'day3')];
  for (const other of [bob, eve]) other.call('cave_mine_interrupt', { qIdx: 1 });
  const ofBob = setOutToLoot(bob, client.player.uid);
  bob.call('cave_plunder_cancel', { id: ofBob.id });
  const ofEve = setOutToLoot(eve, client.player.uid);
  const statusForBob = () => bob.call('cave_mine_show', { id: ofBob.id }).status;
  expect(statusForBob()).toBe(MineStatus.Contested);
  expect(bob.send('cave_mine_check', { id: ofBob.id, hero: bob.player.troop }).errcode).toBe(ErrorCode.Refused);
  bob.passTime(LOOT.holdSeconds - 1);
  expect(statusForBob()).toBe(MineStatus.Contested);
  bob.passTime(2);
  expect(statusForBob()).toBe(MineStatus.Occupied);

  eve.call('cave_mine_plunder', { id: ofEve.id, win: false });
  expect(logOf(client)).toMatchObject([{ win: 1, canRevenge: 0, rewards: { gold: 0 } }]);
  client.call('cave_mine_interrupt', { qIdx: 1 });
  expect(statusForBob()).toBe(MineStatus.Guarded);
});

test('a computer player raids only the first mine of a day, and takes its share from weak miners', () => {
  const { client, troop } = playerWith(MINABLE, MINABLE);
  const weakest = client.records.heroes.toSorted((a, b) => a.power - b.power).map(({ uuid }) => uuid);
  client.call('cave_mine_exploit', { id, hero: weakest.slice(0, 5) });
  const [{ total }] = client.call<MineRecord>('cave_mine_exploit', { id: id + 1, hero: troop }).queues;
  client.edit(({ cave }) => cave.digs[0].troop.fill(0, 1));
  client.passTime((hours + 1) * HOUR);
  const taken = Math.round(total * LOOT.byRival);
  expect(logOf(client)).toMatchObject([{ rewards: { gold: taken }, win: 0, canRevenge: 1 }]);
  expect(client.call('cave_queue_finish', { qId: 1 }).rewards).toEqual({ gold: total - taken });
});

test('a loot or revenge that is abandoned costs its stamina; a start whose answer was lost is paid once', () => {
  const { client, troop } = playerWith({ type: GOLD, holder: { uid: RIVALS[0].uid, loot: 7 } }, { type: GOLD });
  const energy = 9 * LOOT.energy;
  client.edit(({ goods }) => Object.assign(goods, { energy }));
  const spentAfter = (...steps: (() => unknown)[]) => {
    for (const step of steps) step();
    return (energy - client.player.goods.energy) / LOOT.energy;
  };
  const start = () => client.call('cave_mine_check', { id, hero: troop });
  const leave = () => client.call('cave_plunder_cancel', { id });
  expect([spentAfter(start, start), spentAfter(leave, start)]).toEqual([1, 2]);

  const op = RIVALS[0].uid;
  client.edit(({ cave }) => cave.log.unshift({ uid: op, at: client.now, type: GOLD, taken: 5 }));
  const look = () => client.call('cave_plunder_revenge', { op });
  look();
  expect(client.send('cave_plunder_revenge_res', { op, win: true }).errcode).toBe(ErrorCode.Refused);
  const avenge = () => client.call('fight_attr', { attr: Object.fromEntries(troop.map((uuid) => [uuid, 1])) });
  const lookAtGuards = () => client.call('cave_mine_show', { id: id + 1 });
  expect([spentAfter(look, avenge, avenge), spentAfter(look, avenge)]).toEqual([3, 4]);
  expect(spentAfter(look, lookAtGuards, avenge)).toBe(4);
});

test('stamina comes back from the moment it was spent, up to its limit, and a loot needs enough of it', () => {
  const { client, troop } = playerWith({ type: GOLD, holder: { uid: RIVALS[0].uid, loot: 7 } });
  const stamina = () => client.call('fast_fight_sync_energy');
  const { maxEnergy = 0 } = stamina();
  client.passTime(HOUR + 100);
  client.call('cave_mine_check', { id, hero: troop });
  client.call('cave_mine_plunder', { id, win: false });
  client.passTime(ENERGY.refillSeconds + 10);
  expect(stamina()).toMatchObject({
    energy: maxEnergy - LOOT.energy + 1,
    energyRemainSecond: ENERGY.refillSeconds - 10,
  });

  client.edit(({ goods }) => Object.assign(goods, { energy: LOOT.energy - 1 }));
  expect(client.send('cave_mine_check', { id, hero: troop }).errcode).toBe(ErrorCode.Refused);
  client.passTime(72 * HOUR);
  expect(stamina()).toMatchObject({ energy: maxEnergy, energyRemainSecond: 0 });
});
