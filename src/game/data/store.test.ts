/** How the store is filled, merged and cleared, by sound answers and by broken ones. */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { EventCenter } from '#game/base/EventCenter';
import { getTempScore } from '#game/common/utils/wordedLookups';
import { heroRecord } from '#game/rules/heroRecord';
import { followRecords, recordsDuring } from './changes';
import { loadTables } from './configuration';
import { Data } from './Data';
import { storeLoginAnswer } from './loginAnswer';
import { getGoodsNum } from './lookups/goods';
import { clearData, updateData, updateDataRewardEvents } from './merge';
import { initPetTroop2 } from './petTroop';
import { emptyClientState } from './playerState';
import { emptyRecords } from './recordTable';
import { BrokenAnswer, isRecord } from './shapes';

const heroes = (level: number) => [heroRecord(configFile, { uuid: 101, star: 1, card: 0 }, level)];

const petBoard = (pets: number[]) => ({
  sLevel: 1,
  sFull: 0,
  sProgress: [0, 1],
  egg: 0,
  countDown: 0,
  fraction: 0,
  picDot: 0,
  pets,
  lock: [],
  pieces: {},
  click: {},
  petsAdd: {},
});

const loginAnswer = () => ({
  token: 't',
  uid: 7,
  gold: 50,
  diamond: 5,
  clientData: {},
  newHero: { heroes: heroes(1), troop: [101, 0, 0, 0, 0], pet: 0, petAdd: {} },
  teamInfo: { level: 1, exp: 0, full: 0 },
  barrierInfo: {
    id: 1,
    map: 1,
    largeLevel: 1,
    smallLevel: 1,
    next: 0,
    full: 0,
    taskId: 1,
    progress: [0, 1],
    enable: 0,
    hardMap: 0,
    hardLevel: 0,
    hardFull: 0,
    nightMap: 0,
    nightLevel: 0,
    nightFull: 0,
    hardProgress: {},
    hardTroop: [],
    hardPets: {},
  },
  backpack: { boxes: [], tools: [{ dust1: 2 }] },
  tower: { layer: 1, tEnergy: 9 },
  arenaInfo: {
    type: 1,
    seasonGrade: 1,
    countdown: 9,
    dayCountDown: 9,
    score: 1000,
    arenaGrade: 1,
    grade: 1,
    arenaTickets: 0,
    arenaCoin: 0,
    videoTickCnt: 0,
    diamondTickCnt: 0,
    buyTicketCnt: 0,
    diamondBuyCnt: 1,
    diamondBuyPrice: 50,
    arenaDot: 0,
    recordDot: 0,
    rankRewardGot: {},
    defendTroop: [101, 0, 0, 0, 0],
  },
  shop: { shopDiamondCnt: 1 },
  shopDiamondCnt: 3,
  petsSysInfo: petBoard([7, 3, 7]),
});

const playerSide = () =>
  JSON.stringify(Object.keys({ ...emptyRecords(), ...emptyClientState() }).map((key) => Reflect.get(Data, key)));

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  clearData();
  storeLoginAnswer(loginAnswer());
});

describe('login', () => {
  test('spreads the answer over the records; what it lacks is empty', () => {
    expect(Data.PlayerData).toMatchObject({ uid: 7, gold: 50, tEnergy: 9, mailDot: 0, name: '' });
    expect([Data.ArenaSaveTroop[0], Data.ShopData.shopDiamondCnt, Data.CorpsData]).toEqual([101, 3, {}]);
    expect(Data.VipData).toMatchObject({ v: 0, smc: { cy: 0 }, lp2: [], valdorProgress: [0, 0] });
  });

  test('accepts numbers as text and empty lists for records, and leaves out a record that cannot be read', () => {
    const written = { uid: '7', gold: '50', weeklyActivityInfo: [], sign: null, practice: 'x', miningInfo: { hoe: 1 } };
    expect(storeLoginAnswer({ ...loginAnswer(), ...written })).toBe(true);
    expect([Data.PlayerData.uid, Data.PlayerData.gold]).toEqual([7, 50]);
    expect([Data.WeeklyActivityData.activity, Data.SignData.list, Data.PracticeData.round]).toEqual([[], [], 0]);
    expect([Data.DEggMineData, vi.mocked(console.warn).mock.calls.length]).toEqual([{}, 2]);
  });

  test.each<[string, unknown]>([
    ...['token', 'gold', 'clientData', 'newHero', 'teamInfo', 'barrierInfo'].map((key): [string, unknown] => [
      key,
      null,
    ]),
    ['gold', 'x'],
    ['teamInfo', { exp: 1 }],
  ])('with %s as %o it is refused, and the store stays as it was', (key, value) => {
    clearData();
    const before = playerSide();
    expect(storeLoginAnswer({ ...loginAnswer(), diamond: 1, [key]: value })).toBe(false);
    expect(playerSide()).toBe(before);
  });

  test('nothing of a player outlasts clearData, but the tables and the picks in gift packs do', () => {
    loadTables(configFile);
    updateData({ corps: { corpsSignDot: 1 }, packageShow: 1, pet: 3, silver: 4 });
    Data.DiffcultFightTeamTroop[2][0] = 101;
    Data.ChooseGiftData[5] = { 0: [3] };
    clearData();
    expect(Data).toEqual({ ...Data, ...emptyRecords(), ...emptyClientState() });
    expect([Data.heroCfg, Data.ChooseGiftData]).toEqual([configFile.heroDetails, { 5: { 0: [3] } }]);
  });
});

describe('merge', () => {
  test('takes 0 and empty lists, but not null, unknown keys or new keys of the bag', () => {
    updateData({ gold: 0, diamond: null, uid: 8, troop: [], backpack: { tools: [], specials: [] } });
    expect(Data.PlayerData).toMatchObject({ gold: 0, diamond: 5, uid: 7 });
    expect(Data.HeroData.troop[0]).toBe(101);
    expect(Data.BackpackData).toEqual({ boxes: [], tools: [] });
  });

  test('replaces records whole, then puts single fields into the new record', () => {
    const answer = { corpsMsgList: [], corps: { corpsSignDot: 1 }, shopDiamondCnt: 4, shop: {} };
    const gaps = recordsDuring('RECORD_GAPS', () => updateData(answer));
    expect(Data.CorpsData).toEqual({ corpsSignDot: 1, corpsMsgList: [] });
    expect(Data.ShopData).toEqual({ shopDiamondCnt: 4 });
    // A gap would make the client log in again.
    expect([...gaps]).toEqual([]);
  });

  test('the gift flag stays up once raised', () => {
    updateData({ packageShow: 1 });
    updateData({ packageShow: 0 });
    expect(Data.IsShowGiftView).toBe(true);
  });

  test('pet codes follow the board of the same answer, and no two teams share a pet', () => {
    expect(initPetTroop2({ 1: 7, 2: 7, 3: 7 })).toEqual({ 1: 7, 2: 2007, 3: 0, 4: 0, 5: 0 });
    updateData({ pet: 7, petsSysInfo: petBoard([1, 7]) });
    expect(Data.PetTeamTroop[1]).toBe(1007);
    updateData({ pet: 0 });
    expect(Data.PetTeamTroop[1]).toBe(0);
  });

  test('announces new privileges only if the answer has the VIP record', () => {
    const dispatch = vi.spyOn(EventCenter, 'dispatchEvent');
    onTestFinished(() => dispatch.mockRestore());
    updateDataRewardEvents({});
    expect(dispatch).toHaveBeenCalledTimes(7);
    updateDataRewardEvents({ vip: {} });
    expect(dispatch).toHaveBeenLastCalledWith('UPDATE_PRIVILEGE');
  });

  test('a record from the login keeps the fields that a later answer lacks, but a missing flag is cleared', () => {
    updateData({ teamInfo: { level: 1, exp: 0, full: 1 } });
    updateData({ teamInfo: { level: null, exp: 5 }, tower: { layer: 2 } });
    expect([Data.TeamData, Data.TowerData.tEnergy]).toEqual([{ level: 1, exp: 5, full: 0 }, 9]);
  });

  test('in a record that the login did not bring, missing fields become empty; without a vital one the answer is rejected', () => {
    updateData({ miningInfo: { hoe: 1, map: [], miningCountDown: 9 } });
    expect(Data.DEggMineData).toMatchObject({ hoe: 1, bomb: 0, freeReward: {}, unlockSpecial: 0 });
    expect(() => updateData({ gold: 1, miningInfo: { hoe: 2 } })).toThrow(BrokenAnswer);
    expect([Data.PlayerData.gold, Data.DEggMineData.hoe]).toEqual([1, 1]);
  });

  test('an answer that is only a text, or nothing, changes nothing', () => {
    const before = playerSide();
    for (const answer of ['success', '', null, undefined, []]) updateData(answer);
    expect(playerSide()).toBe(before);
  });
});

test('missing fields of heroes are kept by id and not by position, also if the ids come as text', () => {
  updateData({ heroes: [...heroes(3), { ...heroes(3)[0], uuid: 102, power: 7 }] });
  const { power: _, ...other } = { ...heroes(3)[0], uuid: '102' };
  updateData({ heroes: [other, ...heroes(3)] });
  expect(Data.HeroData.heroes.map(({ uuid, power }) => [uuid, power])).toEqual([
    [102, 7],
    [101, heroes(3)[0].power],
  ]);
});

test('a listener to several records is called once for an answer that changes them', () => {
  const redraw = vi.fn();
  const stop = followRecords(['gold', 'energy'], redraw, {});
  updateData({ gold: 7, energy: 3, diamond: 1 });
  updateData({ diamond: 2, gold: null });
  expect(redraw).toHaveBeenCalledTimes(1);
  stop();
  updateData({ gold: 8 });
  expect(redraw).toHaveBeenCalledTimes(1);
});

test('a configuration file replaces all tables, or none when one that the game needs is broken', () => {
  expect(loadTables(configFile)).toBe(true);
  for (const broken of [null, 'Not found', {}, { ...configFile, heroDetails: [null] }]) {
    expect(loadTables(broken)).toBe(false);
  }
  expect(Data.petConfig).toBe(configFile.pets);
  expect(loadTables({ ...configFile, pets: 3, shop: undefined, sevenDayConfig: { 1: [{ id: 1 }] } })).toBe(true);
  expect([Data.petConfig, Data.shopConfig, Data.sevenDayConfig]).toEqual([[], [], { 1: [{ id: 1 }] }]);
});

test('thousands of broken answers are turned away or leave a store that screens can read', () => {
  const JUNK = [undefined, null, '', 'x', true, Number.NaN, -1, {}, [], [null], [[]], { length: 1 }];
  let seed = 1;
  const draw = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  function spoil(value: unknown): unknown {
    if (typeof value !== 'object' || value === null || draw(5) === 0) return structuredClone(JUNK[draw(JUNK.length)]);
    const keys = Object.keys(value);
    const key = keys[draw(keys.length || 1)] ?? 0;
    return Object.assign(value, { [key]: spoil(Reflect.get(value, key)) });
  }

  for (let round = 0; round < 5000; round++) {
    const sound = { ...loginAnswer(), heroes: heroes(2), pet: 7 };
    const answer = round % 10 === 0 ? JSON.stringify(sound).slice(0, draw(300)) : spoil(sound);
    try {
      if (round % 2 === 0) updateData(answer);
      else storeLoginAnswer(answer);
    } catch (error) {
      expect(error).toBeInstanceOf(BrokenAnswer);
    }
    updateDataRewardEvents(answer);
    const numbers = [Data.PlayerData.gold, Data.TeamData.level, Data.barrierData.id, Number(getTempScore())];
    expect(numbers.every(Number.isFinite) && isRecord(Data.PlayerData.clientData), JSON.stringify(answer)).toBe(true);
    getGoodsNum('dust1');
  }
});

test('a reward of the holiday is claimed whatever its mark is, unless that is 0', () => {
  updateData({ practice: { taskGot: { 1: 'done', 2: { at: 5 }, 3: true, 4: 0 } } });
  expect(Object.values(Data.PracticeData.taskGot).map(Boolean)).toEqual([true, true, true, false]);
});
