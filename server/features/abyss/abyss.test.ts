import { expect, test } from 'vitest';
import { ABYSS_MODES, abyssBuffs, REFRESHES_PER_DAY, SWEEP_TO_FLOOR } from '#config/abyss';
import type { AbyssRecord, CountById, Enemy, Rewards } from '#game/data/records';
import type { AbyssBuffRow } from '#game/data/tables';
import { Trial } from '#game/data/tables/trials';
import { ErrorCode } from '#game/network/envelope';
import { deedsToday } from '../../player/deeds';
import { TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';

const DAY = 24 * 3600;

function climber(preset: 'day1' | 'day3' | 'day30' = 'day3') {
  const client = new TestClient({ preset });
  client.call('abyss_mode', { mode: 1 });
  return client;
}

const roundOf = (client: TestClient) => client.call<{ abyss: AbyssRecord }>('abyss_show').abyss;
const floorOf = (client: TestClient) =>
  client.call<Enemy & { enemyBlood: CountById; rewards: Rewards }>('abyss_fight_show', { id: roundOf(client).abyssId });
const all = (ids: number[], health: number) => Object.fromEntries(ids.filter(Boolean).map((id) => [id, health]));

/** Starts a fight, and returns the report of a win in which no hero was hurt. */
function start(client: TestClient) {
  const { troop } = client.player;
  const guards = floorOf(client).enemyHeroes.troop;
  client.call('fight_update_attr', { troop });
  client.passTime(60);
  return { win: true, id: roundOf(client).abyssId, bld: all(troop, 1e12), ebd: all(guards, 0) };
}

test('fifteen floors pay once each, every offer but the last has to be answered, and the final box opens once', () => {
  const client = climber();
  const coins = client.player.goods.abyss ?? 0;
  for (let floor = 1; floor < 15; floor++) {
    const [{ gold }, report] = [floorOf(client).rewards, start(client)];
    const paid: Rewards = client.call('abyss_fight_end', report).rewards ?? {};
    expect(paid.gold + (paid['vld@gold'] ?? 0)).toBe(gold);
    expect(client.send('abyss_fight_end', report).errcode).not.toBe(0);
    expect(client.send('abyss_fight_show', { id: floor + 1 }).errmsg).toMatch('Choose');
    expect(client.send('abyss_open_box').errcode).not.toBe(0);
    if (floor === 1) expect(client.send('abyss_choose_buff', { useVideo: true, all: true }).errmsg).toMatch('Only one');
    if (floor === 2) {
      const { chooseBuff } = roundOf(client);
      client.call('abyss_refresh_buff', { share: true });
      expect(roundOf(client).chooseBuff.filter((id) => chooseBuff.includes(id))).toEqual([]);
    }
    client.call('abyss_choose_buff', { bid: roundOf(client).chooseBuff[2] });
  }
  const { gold } = floorOf(client).rewards;
  client.call('abyss_fight_end', start(client));
  expect(client.call('abyss_open_box').rewards?.gold).toBeGreaterThan(5 * gold);
  expect(client.send('abyss_open_box').errcode).not.toBe(0);
  expect(roundOf(client)).toMatchObject({ abyssId: 15, full: 1, boxOpen: 1, chooseBuff: [], gotBuff: { length: 14 } });
  expect(roundOf(client).blood).toEqual({});
  expect(client.player.goods.abyss - coins).toBe(
    15 * ABYSS_MODES[1].floors[0].boxNum[0] + ABYSS_MODES[1].finalBox.abyss,
  );
  expect([deedsToday(client.player, 'abyssFloor'), deedsToday(client.player, 'abyssClear')]).toEqual([15, 1]);
});

test('a loss leaves both sides wounded, and a fallen hero fights again only after a potion', () => {
  const client = climber();
  const { troop, goods } = client.player;
  const before = floorOf(client).enemyHeroes;
  const bld = { ...all(troop, 12.5), [troop[0]]: 0 };
  const ebd = { ...all(before.troop, 7.25), [before.troop[1]]: 0 };
  client.call('abyss_fight_end', { ...start(client), win: false, bld, ebd });
  expect(floorOf(client)).toMatchObject({ enemyHeroes: before, enemyBlood: ebd, blood: bld });

  expect(client.send('fight_update_attr', { troop }).errmsg).toMatch('revived');
  expect(client.send('abyss_revival', { hid: troop[1] }).errmsg).toMatch('not fallen');
  expect(client.call('abyss_revival', { hid: troop[0] }).abyssDrug).toBe(goods.drug - 1);

  // A fallen guard stays dead whatever the client reports, and a loss always leaves one guard alive.
  client.call('abyss_fight_end', {
    ...start(client),
    win: false,
    ebd: { ...all(before.troop, 0), [before.troop[1]]: 9 },
  });
  expect(Object.values(floorOf(client).enemyBlood).filter(Boolean)).toEqual([1]);
});

test('a loss that is reported a second time wounds nobody again and does not end the next fight', () => {
  const client = climber();
  const { troop } = client.player;
  const loss = (bld: CountById) => {
    const report = { ...start(client), win: false, bld: { ...all(troop, 9), ...bld } };
    return { ...report, endedAt: client.now };
  };
  const first = loss({ [troop[0]]: 0 });
  client.call('abyss_fight_end', first);
  client.call('abyss_revival', { hid: troop[0] });
  client.call('abyss_fight_end', loss({ [troop[1]]: 8 }));
  const won = start(client);
  const before = floorOf(client);
  expect(client.send('abyss_fight_end', first).errcode).toBe(ErrorCode.Silent);
  expect(floorOf(client)).toEqual(before);
  expect(client.call('abyss_fight_end', won).flag).toBe(0);
});

test("a late report of another mode's fight on another device does not end the fight for a floor", () => {
  const client = climber();
  const trial = { act: Trial.Gold, id: 1 };
  client.edit(({ trials }) => Object.assign(trials, { won: {} }));
  const { enemyHeroes } = client.call<Enemy>('fam_fight_show', trial);
  client.call('fight_update', { troop: client.player.troop });
  const report = start(client);
  client.call('fam_fight_end', { ...trial, win: true, check: wonLog(enemyHeroes.heroes) });
  expect(client.call('abyss_fight_end', report).flag).toBe(0);
});

test('a floor is won by its own fight, even after a fight of another mode has begun, and never by that other fight', () => {
  const client = climber();
  const report = start(client);
  client.call('fight_update', { troop: client.player.troop });
  client.passTime(60);
  expect(client.call('abyss_fight_end', report).flag).toBe(0);
  expect(roundOf(client).abyssId).toBe(2);
  client.call('abyss_choose_buff', { bid: roundOf(client).chooseBuff[0] });
  expect(client.call('abyss_fight_end', { ...report, id: 2 }).flag).toBe(1);
  expect(roundOf(client).abyssId).toBe(2);
});

test('a device wins its floor even if another device has begun the same floor with other heroes', () => {
  const client = climber();
  const report = { ...start(client), bld: all(client.player.troop, 5) };
  const bench = client.player.heroes.map(({ uuid }) => uuid).filter((uuid) => !client.player.troop.includes(uuid));
  client.call('fight_update_attr', { troop: bench.slice(0, 5) });
  expect(client.call('abyss_fight_end', report).flag).toBe(0);
  expect(roundOf(client)).toMatchObject({ abyssId: 2, blood: report.bld });
});

test('a sweep needs its privilege, and on every third floor it offers great buffs, which can be refreshed or all be taken', () => {
  expect(climber('day1').send('abyss_sweep').errmsg).toMatch('not unlocked');
  const client = climber('day30');
  client.edit(({ goods }) => Object.assign(goods, { vipExp: 1000 }));
  const { rewards } = client.call<{ rewards: Rewards }>('abyss_sweep');
  expect(rewards['vld@gold'] / rewards.gold).toBeCloseTo(0.06);
  expect(deedsToday(client.player, 'abyssFloor')).toBe(SWEEP_TO_FLOOR);
  expect(client.send('abyss_sweep').errcode).not.toBe(0);
  const offerOn = (id: number) => client.call<{ abyss: AbyssRecord }>('abyss_show_sweep_buff', { id }).abyss.sweepBuff;

  const first = offerOn(3);
  expect([offerOn(6), offerOn(3), offerOn(3)]).toEqual([expect.not.arrayContaining(first), first, first]);
  expect(Object.keys(roundOf(client).sweep ?? {})).toEqual(['3', '6', '9', '12']);
  for (let left = REFRESHES_PER_DAY; left > 0; left--) client.call('abyss_refresh_sweep_buff', { id: 3, share: true });
  const { sweepBuff, remainCnt } = roundOf(client);
  expect([remainCnt, new Set(sweepBuff).size]).toEqual([0, 3]);
  const isGreat = ({ id, attributeQuality }: AbyssBuffRow) => !sweepBuff.includes(id) || attributeQuality > 2;
  expect(abyssBuffs.every(isGreat)).toBe(true);
  const refused = [
    client.send('abyss_refresh_sweep_buff', { id: 3, share: true }),
    client.send('abyss_got_sweep_buff', { id: 2, useVideo: true, all: true }),
    client.send('abyss_got_sweep_buff', { id: 3, all: true }),
    client.send('abyss_got_sweep_buff', { id: 3, bid: 9999 }),
  ];
  expect(refused.map(({ errcode }) => errcode)).not.toContain(0);

  client.call('abyss_got_sweep_buff', { id: 3, useVideo: true, all: true });
  expect(roundOf(client)).toMatchObject({ abyssId: SWEEP_TO_FLOOR + 1, gotBuff: sweepBuff, sweepBuff: [] });
  expect(client.send('abyss_show_sweep_buff', { id: 3 }).errcode).not.toBe(0);
});

test('the mode is chosen once a round, nightmare pays more and opens at its level, and the next day starts a new round', () => {
  expect(new TestClient({ preset: 'day1' }).send('abyss_mode', { mode: 2 }).errmsg).toMatch('not unlocked');
  const client = climber('day30');
  expect(client.send('abyss_mode', { mode: 2 }).errcode).not.toBe(0);
  const { gold } = floorOf(client).rewards;
  client.call('abyss_fight_end', { ...start(client), bld: all(client.player.troop, 0) });
  client.passTime(DAY);
  expect(client.send('abyss_choose_buff', { bid: 11 }).errmsg).toMatch('round has ended');
  client.call('abyss_mode', { mode: 2 });
  const { abyssId, hard, blood, chooseBuff } = roundOf(client);
  expect({ abyssId, hard, blood, chooseBuff }).toEqual({ abyssId: 1, hard: 2, blood: {}, chooseBuff: [] });
  expect(floorOf(client).rewards.gold / gold).toBeCloseTo(ABYSS_MODES[2].pay);
});

test('a fight that outlasts its round is paid once, with the final box, and does not change the next round', () => {
  const client = climber();
  client.edit(({ abyss }) => Object.assign(abyss, { cleared: 14 }));
  const report = { ...start(client), bld: all(client.player.troop, 5) };
  client.passTime(DAY);
  client.call('abyss_mode', { mode: 1 });
  const fresh = roundOf(client);
  const { rewards } = client.call('abyss_fight_end', report);
  expect(rewards?.abyss).toBe(ABYSS_MODES[1].floors[14].boxNum[0] + ABYSS_MODES[1].finalBox.abyss);
  expect(client.send('abyss_fight_end', report).errcode).toBe(ErrorCode.Silent);
  expect(roundOf(client)).toEqual(fresh);
});

test('a fight that was abandoned yesterday does not block the floors of today', () => {
  const client = climber();
  client.edit(({ abyss }) => Object.assign(abyss, { cleared: 7 }));
  start(client);
  client.passTime(DAY);
  client.call('abyss_mode', { mode: 1 });
  expect(client.call('abyss_fight_end', start(client)).flag).toBe(0);
  expect(roundOf(client).abyssId).toBe(2);
});

test('a fight that was under way in an older save is paid, also after its round', () => {
  for (const days of [0, 1]) {
    const client = climber();
    const report = start(client);
    client.passTime(days * DAY);
    client.call('abyss_show');
    client.edit(({ abyss, fights }) => {
      const { begun: _, ...round } = abyss.overrun ?? abyss;
      const former = { ...round, fightSince: fights[0].since };
      Object.assign(abyss, abyss.overrun ? { overrun: former } : former);
    });
    expect(client.call('abyss_fight_end', report).flag).toBe(0);
  }
});
