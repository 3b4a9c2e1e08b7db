import { expect, test } from 'vitest';
import { ELITE_STAGES, ELITE_TICKETS, STAR_BOXES } from '#config/elite';
import type { EliteEnemy, EliteRanks } from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow } from '#game/rules/rewards';
import { TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';

const NOBODY = [0, 0, 0, 0, 0];
const [CLEARED, FEW_DEATHS, TWO_FIGHTERS] = ELITE_STAGES[0].threeStarsCondition;

function beginner() {
  const client = new TestClient({ preset: 'day3' });
  client.edit(({ elite }) => Object.assign(elite, { met: {}, openedBoxes: [] }));
  const start = (first = client.player.troop, second = NOBODY) =>
    client.send('counterpart_fight_start', { troop: { 1: first, 2: second } }).errcode === 0;
  const show = (id: number) => client.call<EliteEnemy>('counterpart_fight_show', { id }).enemyHeroes.heroes;
  function end(con: number[], id = 1) {
    const check = wonLog(show(Math.min(id, 2)));
    client.passTime(60);
    return client.send('counterpart_fight_end', { win: true, id, star: con.length, check, con });
  }
  show(1);
  return { client, start, end, show };
}

test('stars add up over several wins, and none is given for what the troops cannot have done', () => {
  const { client, start, end } = beginner();
  const others = client.player.heroes.map(({ uuid }) => uuid).filter((id) => id > 200);
  start(others.slice(0, 5), others.slice(5, 10));
  expect(end([CLEARED, FEW_DEATHS, TWO_FIGHTERS, 13]).data.counterpart).toMatchObject({
    starRecord: { 1: 2 },
    conditionRecord: { 1: [CLEARED, FEW_DEATHS] },
    boxDot: 0,
  });
  expect(client.call<EliteEnemy>('counterpart_fight_show', { id: 1 }).troop[2]).toEqual(others.slice(5, 10));
  start();
  client.call('fight_update', { troop: client.player.troop });
  expect(end([CLEARED, TWO_FIGHTERS]).data.counterpart).toMatchObject({ totalStar: 3, boxDot: 1 });
  expect(client.call<EliteRanks>('counterpart_rank_show').myRank).toMatchObject({ score: 3, u: client.player.uid });
});

test('a win needs an open stage and its own start, paid once even if the answer was lost; tickets come by video and by day', () => {
  const { client, start, end } = beginner();
  const { troop } = client.player;
  const visit = () => client.call('counterpart_fight_show', { id: 1 }) && start();
  client.call('fight_update', { troop });
  expect(end([CLEARED]).errcode).not.toBe(0);
  expect([start(NOBODY, troop), start(troop, troop)]).toEqual([false, false]);
  start();
  expect([end([CLEARED], 6).errcode > 0, end([CLEARED]).errcode, end([FEW_DEATHS]).errcode > 0]).toEqual([
    true,
    0,
    true,
  ]);

  for (let used = 1; used < ELITE_TICKETS.perDay; used++) visit();
  expect([start(), visit()]).toEqual([true, false]);
  expect(client.call('counterpart_add_coin', { useVideo: true }).counterpart).toMatchObject({
    fightCoin: ELITE_TICKETS.perVideo,
    vRemainCnt: 0,
  });
  client.passTime(24 * 3600);
  expect(client.call('constructor_show').counterpart).toMatchObject({ fightCoin: ELITE_TICKETS.perDay, totalStar: 1 });
  client.call('counterpart_add_coin', { useVideo: true });
  client.passTime(24 * 3600);
  const { fightCoin } = client.call('constructor_show').counterpart ?? {};
  expect(fightCoin, 'an unused ticket from a video is kept').toBe(ELITE_TICKETS.perDay + ELITE_TICKETS.perVideo);
});

test('a win that is reported after the next stage has begun counts, and so does the win there', () => {
  const { client, start, end, show } = beginner();
  start();
  show(2);
  start();
  expect([end([CLEARED]), end([CLEARED], 2)].map(({ errcode }) => errcode)).toEqual([0, 0]);
  expect(client.player.elite.met).toEqual({ 1: [CLEARED], 2: [CLEARED] });
});

test('when two devices fight the same stage at the same time, both wins count', () => {
  const { client, start, end, show } = beginner();
  for (let device = 0; device < 2; device++) {
    show(1);
    start();
    client.passTime(device ? 0.1 : 60);
  }
  const check = wonLog(show(1));
  const late = client.call('counterpart_fight_end', { win: true, id: 1, star: 1, check, con: [CLEARED] });
  expect(late).toMatchObject({ flag: 0, counterpart: { conditionRecord: { 1: [CLEARED] } } });
  expect(end([FEW_DEATHS]).data).toMatchObject({ flag: 0, counterpart: { totalStar: 2 } });
  expect(end([FEW_DEATHS]).errcode).toBe(ErrorCode.Silent);
});

test("the first team has the main troop's pet, until the player has chosen others", () => {
  const { client } = beginner();
  const pets = () => client.call<EliteEnemy>('counterpart_fight_show', { id: 1 }).usedPets;
  client.edit((player) => Object.assign(player, { pet: 7 }));
  expect(pets()).toEqual({ 1: 7, 2: 0 });
  client.edit(({ elite }) => Object.assign(elite, { pets: [0, 3] }));
  expect(pets()).toEqual({ 1: 0, 2: 3 });
});

test('a fight that was under way in an older save, which does not name its stage, is won once', () => {
  const { client, start, end } = beginner();
  start();
  client.edit(({ elite }) => Object.assign(elite, { start: elite.starts[1], starts: {}, shown: 0 }));
  expect([end([CLEARED]), end([CLEARED])].map(({ errcode }) => errcode)).toEqual([0, ErrorCode.Silent]);
  expect(client.player.elite).toMatchObject({ met: { 1: [CLEARED] }, starts: {} });
});

test('a box opens once, in any order, when the stars up to it are there', () => {
  const { client } = beginner();
  client.edit(({ elite }) => Object.assign(elite, { met: { 1: [1, 2, 3], 2: [1, 2, 3] } }));
  const opens = (bid: number) => client.send('counterpart_open_box', { bid }).errcode === 0;
  expect(client.call('counterpart_open_box', { bid: 2 }).rewards).toEqual(rewardsOfRow(STAR_BOXES[1]));
  expect([2, 3, 1].map(opens)).toEqual([false, false, true]);
  expect(client.records.counterpart).toMatchObject({ usedStar: 6, boxOpen: { 1: 1, 2: 1 }, boxDot: 0 });
});
