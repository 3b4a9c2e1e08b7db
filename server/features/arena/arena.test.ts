/** The arena's rules: fights and their price, two accounts against each other, and the passing of seasons. */
import { expect, test } from 'vitest';
import { ARENA, ARENA_SCORE, ARENA_TICKETS, arenaDayRewards, arenaRankRewards, arenaWeekRewards } from '#config/arena';
import type { ArenaFight, ArenaLadder, ArenaOffer, ArenaScores } from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow } from '#game/rules/rewards';
import { powerOf, troopHeroes } from '../../player/troops';
import { TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';
import { ladderAt, pointsMoved } from './ladder';
import { addPoints, seasonAt } from './state';

const DAY = 24 * 3600;

const start = () => new TestClient({ preset: 'day3' });
const ladder = (client: TestClient) => client.call<ArenaLadder>('arena_show');
const history = (client: TestClient) => client.call<{ record: ArenaFight[] }>('arena_fight_record').record;
const passUntil = (client: TestClient, time: number) => client.passTime((time - client.now) / 1000);

/** Starts the fight with the opponent on offer, and returns the fields of its report. */
function begin(client: TestClient, win = true) {
  const { heroes } = client.call<ArenaOffer>('arena_fight_show').enemyHeroes;
  client.call('arena_fight_cost');
  client.passTime(40);
  return { win, bld: { [client.player.troop[0]]: 1 }, ebd: {}, check: wonLog(heroes) };
}
const fight = (client: TestClient, win = true) => client.call<ArenaScores>('arena_fight_end', begin(client, win));

function searchFor(client: TestClient, name: string) {
  client.edit(({ goods }) => Object.assign(goods, { gold: 1e12 }));
  for (let tries = 0; tries < 50; tries++) {
    const offer = client.call<ArenaOffer>('arena_fight_refresh');
    if (offer.enemyPlayer.name === name) return offer;
  }
  throw new Error(`${name} is never offered.`);
}

test.each([
  { attacker: 1200, defender: 1200, isWon: true, moved: { attacker: 20, defender: -6 } },
  { attacker: 1200, defender: 2000, isWon: true, moved: { attacker: 30, defender: -9 } },
  { attacker: 1200, defender: 2000, isWon: false, moved: { attacker: -6, defender: 5 } },
  { attacker: 1004, defender: 1004, isWon: false, moved: { attacker: -4, defender: 10 } },
])('points: $attacker against $defender, won: $isWon', ({ isWon, moved, ...scores }) => {
  expect(pointsMoved(scores, { isWon })).toEqual(moved);
});

test('three fights a day are free, and the fourth takes a ticket once, however often it is started', () => {
  const client = start();
  for (let count = 0; count < ARENA.freeFights; count++) fight(client, false);
  expect(client.call<ArenaOffer>('arena_fight_show').fightCost).toBe(1);
  expect(client.send('arena_fight_cost').errcode).not.toBe(ErrorCode.Ok);
  client.edit(({ goods }) => Object.assign(goods, { arenaTicket: 2 }));
  client.call('arena_fight_cost');
  client.call('arena_fight_cost');
  expect(client.player.goods.arenaTicket).toBe(1);
  client.passTime(DAY);
  expect(client.call<ArenaOffer>('arena_fight_show').fightCost).toBe(0);
});

test('the first opponent of all is an easy one', () => {
  const client = start();
  client.edit(({ arena }) => Object.assign(arena, { settledAt: 0, bestBadge: 1 }));
  const share = (kind: 'arena_fight_show' | 'arena_fight_refresh') =>
    powerOf(client.call<ArenaOffer>(kind).enemyHeroes.heroes) / powerOf(troopHeroes(client.player));
  expect(Math.max(share('arena_fight_show'), share('arena_fight_refresh'))).toBeLessThan(0.88);
});

test('the opponent on offer stays until he is changed, which costs gold after the free changes', () => {
  const client = start();
  const first = client.call<ArenaOffer>('arena_fight_show');
  expect(client.call<ArenaOffer>('arena_fight_show').enemyHeroes).toEqual(first.enemyHeroes);
  expect(client.call<ArenaOffer>('arena_fight_refresh').enemyPlayer.name).not.toBe(first.enemyPlayer.name);
  const { refreshCost } = client.call<ArenaOffer>('arena_fight_refresh');
  const { gold } = client.player.goods;
  expect(refreshCost).toBeGreaterThan(0);
  expect(client.call('arena_fight_refresh').gold).toBe(gold - refreshCost);
});

test('taking heroes out of the main troop brings no easier opponents', () => {
  const client = start();
  const full = powerOf(troopHeroes(client.player));
  client.edit((player) => Object.assign(player, { troop: [player.troop[0], 0, 0, 0, 0] }));
  expect(powerOf(client.call<ArenaOffer>('arena_fight_show').enemyHeroes.heroes)).toBeGreaterThan(full / 2);
});

test('a win needs a paid fight and a log, counts once, and still counts after a fight of another mode has begun', () => {
  const client = start();
  client.call('arena_fight_show');
  expect(client.send('arena_fight_end', { win: true, bld: {}, ebd: {} }).errcode).not.toBe(ErrorCode.Ok);
  expect(client.call('arena_fight_end', { ...begin(client), check: {} })).toMatchObject({ flag: 1, rewards: {} });

  const report = begin(client);
  const coins = client.player.goods.arenaCoin;
  client.call('fight_update', { troop: client.player.troop });
  const { preScore, gotScore } = client.call<ArenaScores>('arena_fight_end', report);
  expect(client.call('arena_fight_end', report)).toMatchObject({ flag: 0, gotScore });
  expect(client.player.arena.score).toBe(preScore + gotScore);
  expect(client.player.goods.arenaCoin).toBe(coins + ARENA.win.arenaCoin);
  expect(client.player.deeds).toMatchObject({ 'arenaFight:won': 1, 'arenaFight:lost': 1 });
});

test('a win that comes after the next match has begun counts against its own opponent, once', () => {
  const client = start();
  const [late, newer] = [1, 2].map(() => {
    const { match = 0, enemyPlayer } = client.call<ArenaOffer>('arena_fight_show');
    client.call('arena_fight_refresh');
    expect(client.send('arena_fight_cost', { match }).errcode).toBe(ErrorCode.Refused);
    const offer = client.call<ArenaOffer>('arena_fight_show');
    expect(offer.enemyPlayer.name).not.toBe(enemyPlayer.name);
    return { name: offer.enemyPlayer.name, report: { ...begin(client), match: offer.match ?? 0 } };
  });
  for (const { report } of [late, newer]) expect(client.call('arena_fight_end', report)).toMatchObject({ flag: 0 });
  expect(history(client).map(({ o }) => o.n)).toEqual([newer.name, late.name]);
  client.call('arena_fight_show');
  expect(client.send('arena_fight_end', late.report).errcode).toBe(ErrorCode.Silent);
  expect(client.player.deeds).toMatchObject({ 'arenaFight:won': 2 });
});

test('an account fights the defence that it was shown; its owner loses points and gets the record', () => {
  const ann = start();
  const bob = ann.another('bob', 'day3');
  fight(bob);
  const troop = bob.player.troop.toReversed();
  bob.call('arena_save_troop', { troop, pt: { 1: 0 } });
  const before = bob.player.arena.score;
  expect(searchFor(ann, bob.player.name)).toMatchObject({ score: before, enemyHeroes: { troop } });
  bob.call('arena_save_troop', { troop: bob.player.troop });

  const { opponentGotScore } = fight(ann);
  expect(opponentGotScore).toBeLessThan(0);
  expect(bob.call('arena_show').arenaInfo).toMatchObject({ score: before + opponentGotScore, recordDot: 1 });
  expect(searchFor(ann, bob.player.name).score).toBe(before + opponentGotScore);
  const [defence] = history(bob);
  expect(defence).toMatchObject({ w: false, d: true, m: { t: troop, ps: before, s: opponentGotScore } });
  expect(history(ann)[0]).toMatchObject({ w: true, d: false, m: defence.o, o: defence.m });
  expect(bob.records.arenaInfo.recordDot).toBe(0);
});

test('a player who was away for a day finds two defences, and one mail with the reward for the rank', () => {
  const client = start();
  client.edit(({ arena }) => Object.assign(arena, { score: 9000 }));
  client.passTime(DAY);
  expect(history(client).map(({ d }) => d)).toEqual([true, true]);
  ladder(client);
  const mails = client.player.mailbox.mails.filter(({ title }) => JSON.stringify(title).includes('Arena'));
  expect(mails.map(({ rewards }) => rewards)).toEqual([rewardsOfRow(arenaDayRewards[0])]);
});

test('a season ends with a break and a reward mail; the next one ranks nobody before a first fight, and keeps the best badge', () => {
  const client = start();
  const { closesAt, nextAt } = seasonAt(client.now);
  const seasonMails = () =>
    client.player.mailbox.mails.filter(({ title }) => JSON.stringify(title).includes('Season Rewards'));
  passUntil(client, closesAt - 20_000);
  const lateReport = begin(client);
  expect(client.call('arena_fight_end', lateReport)).toMatchObject({ gotScore: 0, rewards: ARENA.win });
  expect(client.send('arena_fight_show').errmsg).toMatch(/season is over/);
  const { rank } = ladder(client).myRank;
  const row = arenaWeekRewards.findLast(({ weekRanking }) => weekRanking[0] <= rank);
  expect(seasonMails().map(({ rewards }) => rewards)).toEqual([row && rewardsOfRow(row)]);

  const { seasonGrade, grade } = client.records.arenaInfo;
  passUntil(client, nextAt);
  expect(client.call('arena_show')).toMatchObject({
    myRank: { rank: 0 },
    arenaInfo: { type: 1, seasonGrade: seasonGrade + 1, score: ARENA_SCORE.start, arenaGrade: 1, grade },
  });
  client.edit(({ arena }) => Object.assign(arena, { score: 9000 }));
  fight(client);
  expect(ladder(client).list[0].u).toBe(client.player.uid);
  client.passTime(60 * DAY);
  ladder(client);
  expect(seasonMails().map(({ rewards }) => rewards)).toEqual([
    rewardsOfRow(arenaWeekRewards[0]),
    row && rewardsOfRow(row),
  ]);
});

test('a season ranks everybody as its ladder stood at the close, whenever they come back', () => {
  const ann = start();
  const players = [ann, ...['bob', 'cat', 'dan', 'eve'].map((name) => ann.another(name, 'day3'))];
  for (const [place, player] of players.entries()) {
    player.edit(({ uid, arena }, { world }) => {
      arena.score = 9000 - place;
      ladderAt(world, ann.now).set(uid, arena.score);
    });
  }
  passUntil(ann, seasonAt(ann.now).closesAt);
  expect(players.map((player) => ladder(player).myRank.rank)).toEqual([1, 2, 3, 4, 5]);
  expect(ladder(ann).list.slice(0, 5)).toMatchObject(players.map(({ player }) => ({ u: player.uid })));
});

test("a badge's reward is claimed once, and only when it is reached", () => {
  const client = start();
  client.edit((player) => {
    Object.assign(player.arena, { bestBadge: 1, claimed: [] });
    addPoints(player, arenaRankRewards[1].fraction - player.arena.score);
    addPoints(player, -1);
  });
  expect(client.records.arenaInfo.arenaDot).toBe(1);
  expect(client.call('arena_rank_reward', { id: 2 }).arenaInfo).toMatchObject({ arenaDot: 0, rankRewardGot: { 2: 1 } });
  for (const id of [1, 2, 3]) expect(client.send('arena_rank_reward', { id }).errcode).not.toBe(ErrorCode.Ok);
});

test.each([
  ['arena_ticket', { diamond: true }, ARENA_TICKETS.exchangePrices.length * ARENA_TICKETS.perExchange],
  ['arena_ticket', { share: true }, ARENA_TICKETS.videosPerDay * ARENA_TICKETS.perVideo],
  [
    'pay_test',
    { purchaseId: ARENA_TICKETS.packKey, id: 0, cid: [] },
    ARENA_TICKETS.packsPerDay * ARENA_TICKETS.pack.arenaTicket,
  ],
] as const)('tickets from %s %j have a daily limit', (endpoint, fields, tickets) => {
  const client = start();
  client.edit(({ goods }) => void Object.assign(goods, { diamond: 1000 }));
  for (let tries = 0; tries < 8; tries++) {
    client.send(endpoint, fields);
    client.passTime(700);
  }
  expect(client.player.goods.arenaTicket).toBe(tickets);
});

test('a defence with fewer than five heroes, with a hero twice or with a pet that is not owned is refused', () => {
  const client = start();
  const { troop } = client.player;
  const wrong = [{ troop: troop.with(2, 0) }, { troop: troop.with(2, troop[0]) }, { troop, pt: { 1: 999 } }];
  for (const fields of wrong)
    expect(client.send('arena_save_troop', { pt: {}, ...fields }).errcode).not.toBe(ErrorCode.Ok);
});

test("until a defence is saved, its page has the main troop's pet, which defends", () => {
  const client = start();
  client.edit((player) => Object.assign(player, { pet: 1, kennel: { ...player.kennel, board: [1] } }));
  const shown = () => client.records.arenaInfo.defendPet;
  expect(shown()).toMatchObject({ 1: 1 });
  client.call('arena_save_troop', { troop: client.player.troop, pt: { 1: 0 } });
  expect(shown()).toMatchObject({ 1: 0 });
});
