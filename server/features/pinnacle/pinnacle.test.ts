import { expect, onTestFinished, test, vi } from 'vitest';
import { PINNACLE } from '#config/pinnacle';
import type * as records from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import { setClockOffset } from '../../core/clock';
import { deedsEver } from '../../player/deeds';
import { countOf } from '../../player/goods';
import type { Push } from '../../service/GameServer';
import { challenge, ownTeams } from '../../testing/pinnacleMatch';
import { TestClient } from '../../testing/TestClient';
import { World } from '../../world/World';
import { addLast, FOUNDERS, placeOf, speedAt, swapPlaces } from './ladder';

const HOUR = 3600;

const show = (client: TestClient) => client.call<records.PinnacleRecord>('pinnacle_show');

/** Accounts that come to the foot of the ladder one after the other. */
function climbers(...names: string[]) {
  const first = new TestClient({ preset: 'day3' }, names[0]);
  const all = [first, ...names.slice(1).map((name) => first.another(name, 'day3'))];
  for (const client of all) show(client);
  return all;
}

test('a win swaps the places of two accounts, pays the new best rank once, and tells the defender', () => {
  const [bob, ann] = climbers('bob', 'ann');
  const [high, low, diamonds] = [show(bob).rank, show(ann).rank, ann.player.goods.diamond];
  const pushes: Push[] = [];
  ann.server.pushes.on('push', (push) => pushes.push(push));
  const { end } = challenge(ann, bob.player.uid);

  expect(end([1, 0, 1]).data).toMatchObject({ rank: high, rAdd: 1, hrAdd: 1, scores: [2, 1] });
  expect(end([1, 0, 1]).errcode).toBe(ErrorCode.Silent);
  expect(deedsEver(ann.player, 'pinnacleFight')).toBe(1);
  expect(pushes).toMatchObject([{ uid: bob.player.uid, type: 'pinRecord' }]);
  expect(show(bob)).toMatchObject({ rank: low, pinnacleDot: { recordDot: 1 } });
  expect(bob.call('pinnacle_record')).toMatchObject({
    list: [{ e: { n: ann.player.name }, fw: 0, a: 0, ra: -1, d: [{ w: 0 }, { w: 1 }, { w: 0 }] }],
    pinnacleDot: { recordDot: 0 },
  });

  challenge(bob, ann.player.uid).end([1, 1, 1]);
  expect(challenge(ann, bob.player.uid).end([1, 1, 0]).data).toMatchObject({ rAdd: 1, hrAdd: 0, rewards: {} });
  expect(ann.player.goods.diamond - diamonds).toBe(PINNACLE.diamondsPerBestPlace);
});

test('the first on the ladder fights those behind him, and keeps his place', () => {
  const [ann] = climbers('ann');
  ann.edit(({ uid }, { world }) => swapPlaces(world, placeOf(world, uid), 1));
  const first = show(ann);
  expect(challenge(ann).end([1, 1, 1]).data).toMatchObject({ grade: first.grade, rank: 1, rAdd: 0 });
  expect(deedsEver(ann.player, 'pinnacleFight')).toBe(1);
});

test('a search for opponents reads a limited number of accounts, however many are on the ladder', () => {
  const [bob, ann] = climbers('bob', 'ann');
  const holder = { uid: bob.player.uid, zone: 1 };
  ann.edit(({ uid }, { world }) => {
    for (let count = 0; count < 800; count++) addLast(world, holder);
    swapPlaces(world, placeOf(world, uid), addLast(world, holder));
  });
  const reads = vi.spyOn(World.prototype, 'other');
  onTestFinished(() => reads.mockRestore());
  expect(ann.call<records.LadderMatches>('pinnacle_match').matches).toHaveLength(PINNACLE.offers);
  expect(reads.mock.calls.length).toBeLessThan(50);
});

test('the matches in an older save are kept, in their order', () => {
  const [ann] = climbers('ann');
  const face = { u: 1, h: 0, n: 'bob', tg: 1 };
  const matches = [9, 8, 7].map((c) => ({ s: face, e: face, fw: 0, c, a: 0, ra: 0 }));
  ann.edit(({ pinnacle }) => Object.assign(pinnacle, { matches }));
  expect(ann.call('pinnacle_record').list).toEqual(matches);
  expect(ann.player.pinnacle.matches).toBeUndefined();
});

test('after the clock was set ahead, an earlier match is as old for the client as for the server', () => {
  const [ann] = climbers('ann');
  const { record } = challenge(ann).end([1, 1, 1]).data;
  expect(record?.c).toBe(Math.floor(ann.now / 1000));
  onTestFinished(() => setClockOffset());
  setClockOffset('15d');
  ann.passTime(15 * 24 * HOUR);
  expect(ann.call('pinnacle_record').list).toEqual([{ ...record, c: Number(record?.c) - 15 * 24 * HOUR }]);
});

test('when two players beat the same opponent, the later win is void and gives its challenge back', () => {
  const [bob, ann, eve] = climbers('bob', 'ann', 'eve');
  const [first, second, third] = [bob, ann, eve].map((client) => show(client).rank);
  const [byAnn, byEve] = [ann, eve].map((client) => challenge(client, bob.player.uid));
  byEve.end([1, 1, 1]);

  expect(byAnn.end([1, 1, 1]).data.status).toBe(1);
  expect([eve, ann, bob].map((client) => show(client).rank)).toEqual([first, second, third]);
  expect(show(ann).fightCnt).toBe(PINNACLE.freeChallenges);
  const { offers } = ann.player.pinnacle;
  const idx = offers.findIndex(({ uid }) => uid === bob.player.uid);
  expect(ann.send('pinnacle_fight_show', { idx }).errcode).toBe(ErrorCode.Refused);
});

test('the last challenge is paid once however often it is started, and its win counts even after a fight of another mode', () => {
  const [ann] = climbers('ann');
  ann.edit(({ pinnacle }) => Object.assign(pinnacle, { freeLeft: 1 }));
  const { end } = challenge(ann);
  ann.call('pinnacle_fight_start', { idx: 0, troop: ownTeams(ann) });
  ann.passTime(60);
  ann.call('fight_update', { troop: ann.player.troop });
  expect(end([1, 1, 1]).data).toMatchObject({ flag: 0, scores: [3, 0], fightCnt: 0 });
});

test('a win that comes after the next challenge has begun counts against its own opponent, with the teams that won it', () => {
  const [ann] = climbers('ann');
  ann.edit(({ pinnacle }) => Object.assign(pinnacle, { boughtLeft: 1 }));
  const teams = ownTeams(ann);
  const late = challenge(ann);
  const another = ann.player.pinnacle.offers.find(({ uid }) => uid !== late.opponent.uid);
  const newer = challenge(ann, another?.uid, teams.toReversed());
  // An opponent who is only looked at stays on offer.
  ann.call('pinnacle_fight_show', { idx: 2 });
  const records = [late, newer].map(({ end }) => end([1, 1, 1]).data.record);
  expect(records.map((record) => record?.e.n)).toEqual([late.opponent.name, newer.opponent.name]);
  expect(records.map((record) => record?.d?.flatMap(({ st }) => st.t))).toEqual([teams, teams.toReversed()]);
  ann.call('pinnacle_fight_start', { idx: 2, troop: ownTeams(ann) });
  expect(late.end([1, 1, 1]).errcode).toBe(ErrorCode.Silent);
});

test('a challenge can be won even if another device has challenged the same opponent', () => {
  const [bob, ann] = climbers('bob', 'ann');
  const first = challenge(ann, bob.player.uid);
  ann.passTime(120);
  const second = challenge(ann, bob.player.uid);
  expect(first.end([1, 1, 0], {}, 0).data).toMatchObject({ flag: 0, rAdd: 1 });
  // The place is the player's own by now, so the second challenge is given back.
  expect(second.end([1, 1, 0]).data.status).toBe(1);
});

test('a win over an opponent whose place has changed is void, even if another device has challenged him at the new place', () => {
  const [zoe, bob, ann] = climbers('zoe', 'bob', 'ann');
  const [first, second, third] = [zoe, bob, ann].map((client) => show(client).rank);
  const left = challenge(ann, bob.player.uid);
  challenge(bob, zoe.player.uid).end([1, 1, 1]);
  const newer = challenge(ann, bob.player.uid);
  expect(left.end([1, 1, 1], {}, 0).data.status).toBe(1);
  expect([bob, zoe, ann].map((client) => show(client).rank)).toEqual([first, second, third]);
  expect(newer.end([1, 1, 1]).data).toMatchObject({ flag: 0, rank: first });
});

test('the teams that were shown are fought and recorded, whatever the defender saves meanwhile', () => {
  const [bob, ann] = climbers('bob', 'ann');
  const { end, enemyTeam } = challenge(ann, bob.player.uid);
  bob.call('pinnacle_defend_save', { defend: ownTeams(bob).reverse() });
  expect(end([1, 1, 1]).data.record?.d?.map(({ et }) => et.t)).toEqual(enemyTeam.map(({ troop }) => troop));
});

test.each([
  ['a loss', [0, 0, 1], {}],
  ['a win without a log', [1, 1, 1], { check: {} }],
])('%s changes no rank and costs coins, but never more than the player has', (_, record, more) => {
  const [ann] = climbers('ann');
  const { rank } = show(ann);
  ann.edit((player) => Object.assign(player.goods, { valdorCurrency: PINNACLE.coinsForLoss + 1 }));
  expect(challenge(ann).end(record, more).data).toMatchObject({ rank, valdorCurrency: 1, record: { fw: 0 } });
  expect(challenge(ann).end(record, more).data).toMatchObject({ rank, valdorCurrency: 0 });
});

test('the strongest heroes of the day defend, until a defence is saved', () => {
  const [ann] = climbers('ann');
  const [first = 0, hero] = ownTeams(ann);
  // Older accounts have a team from the day on which they came, without a list of pets.
  ann.edit(({ pinnacle }) => pinnacle.defence.troops.push([first]));
  const giveStars = (star: number) =>
    ann.edit(({ heroes }) => Object.assign(heroes.find(({ uuid }) => uuid === hero) ?? {}, { star }));
  giveStars(20);
  expect(ownTeams(ann)[0]).toBe(hero);
  ann.call('pinnacle_defend_save', { defend: ownTeams(ann) });
  giveStars(1);
  expect(ownTeams(ann)[0]).toBe(hero);
});

test('teams are refused if a hero is in two of them, one is empty, or two share one pet', () => {
  const [ann] = climbers('ann');
  ann.edit((player) => Object.assign(player.kennel, { board: player.kennel.board.map((_, place) => Number(!place)) }));
  const defend = ownTeams(ann);
  const refused = [
    { defend: defend.with(5, defend[0]) },
    { defend: defend.toSpliced(10, 5, 0, 0, 0, 0, 0) },
    { defend: defend.slice(0, 10) },
    { defend, pt: { 1: 1, 3: 1 } },
  ];
  for (const fields of refused)
    expect(ann.send('pinnacle_defend_save', { pt: {}, ...fields }).errcode).toBe(ErrorCode.Refused);
  ann.call('pinnacle_defend_save', { defend, pt: { 3: 1 } });
  expect(ann.call('pinnacle_defend_show').defendPet).toEqual({ 1: 0, 2: 0, 3: 1 });
  ann.edit((player) => player.kennel.board.fill(0));
  expect(ann.call('pinnacle_defend_show').defendPet).toEqual({ 1: 0, 2: 0, 3: 0 });
});

test('challenges run out and are bought up to a limit; the bought ones outlast the day and are used after the free ones', () => {
  const [ann] = climbers('ann');
  for (let count = 0; count < PINNACLE.freeChallenges; count++) challenge(ann);
  expect(() => challenge(ann)).toThrow('Not enough challenges');
  for (let count = 0; count < PINNACLE.purchasesADay; count++) ann.call('pinnacle_buy_cnt');
  expect(ann.send('pinnacle_buy_cnt').errcode).toBe(ErrorCode.Refused);
  ann.passTime(24 * HOUR);
  const bought = PINNACLE.purchasesADay * PINNACLE.purchase.buyNum;
  expect(show(ann)).toMatchObject({ fightCnt: PINNACLE.freeChallenges + bought, canBuyCnt: PINNACLE.purchasesADay });
  challenge(ann);
  ann.passTime(24 * HOUR);
  expect(show(ann).fightCnt).toBe(PINNACLE.freeChallenges + bought);
});

test('the coin box fills at the pace of the place that was held at the time, keeps fractions, and stops when it is full', () => {
  const bob = new TestClient({ preset: 'day30' }, 'bob');
  const { speed } = show(bob);
  const coins = () => countOf(bob.player, 'valdorCurrency');
  const before = coins();
  for (let count = 0; count < 2; count++) {
    bob.passTime((1.5 * HOUR) / speed + 1);
    bob.call('pinnacle_gather');
  }
  expect(coins() - before).toBe(3);

  bob.passTime(2 * HOUR);
  bob.edit((player, { world }) => {
    world.post(player.uid, 'pinnacleDefence', { lostTo: 999, time: bob.now });
  });
  bob.passTime(3 * HOUR);
  const fallen = show(bob);
  expect(fallen.speed).toBeLessThan(speed);
  expect(fallen).toMatchObject({ store: 2 * speed + 3 * fallen.speed, gatherDot: 0 });
  bob.passTime(99 * HOUR);
  expect(show(bob)).toMatchObject({ store: fallen.ceil, gatherDot: 1 });
});

test('no place on the ladder earns less than the one behind it', () => {
  const speeds = Array.from({ length: FOUNDERS.length }, (_, index) => speedAt(index + 1));
  expect(speeds).toEqual(speeds.toSorted((a, b) => b - a));
});

test('the reward of a rank stage is paid once, and only when it has been reached', () => {
  const [ann] = climbers('ann');
  expect(ann.records.pinnacleDot?.rrd).toBe(1);
  expect(ann.call('pinnacle_rank_reward_got', { stage: 1 })).toMatchObject({
    rankGot: { 1: 1 },
    pinnacleDot: { rrd: 0 },
  });
  const refusals = [1, 2].map((stage) => ann.send('pinnacle_rank_reward_got', { stage }).errcode);
  expect(refusals).toEqual([ErrorCode.Silent, ErrorCode.Refused]);
});

test("a server's own ranking counts only its players, and a stand-in defends the place of a deleted account", () => {
  const [bob, ann] = climbers('bob', 'ann');
  const [own, all] = [1, 2].map((type) => ann.call<records.LadderRanks>('pinnacle_rank_all', { type }));
  expect(new Set(own.list?.map(({ zone }) => zone))).toEqual(new Set([1]));
  expect(own.myRank?.allRank).toBeLessThan(all.myRank?.allRank ?? 0);

  const { uid } = bob.player;
  bob.call('zone_delete');
  expect(ann.call('pinnacle_user_detail', { u: -uid }).uid).toBe(-uid);
  // The stand-in is as weak as the last player of the ladder, and is offered to weak players.
  ann.edit((player) => Object.assign(player, { level: 30 }));
  expect(challenge(ann, -uid).end([1, 1, 0]).data.rAdd).toBe(1);
});
