/** The lookups that do more than find a row by its key. */
import { beforeEach, expect, test, vi } from 'vitest';
import { DataProxy } from '#game/common/DataProxy';
import { Data } from '../Data';
import { tablesOf } from '../declared';
import { Global } from '../Global';
import { TABLES } from '../tableList';

/** Fills the store with rows and records that hold only what a test reads. */
const given = (parts: Partial<Record<keyof typeof Data, unknown>>) => Object.assign(Data, parts);
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  DataProxy.clearData();
  given(tablesOf({}, TABLES));
  warn.mockClear();
});

test('no lookup fails on an empty store', () => {
  const lookups = Object.entries(DataProxy).filter(([name]) => /^(get|is)/.test(name));
  expect(lookups.length).toBeGreaterThan(120);
  for (const [name, lookup] of lookups) {
    expect(() => Reflect.apply(lookup as () => unknown, null, ['1', 1, 1, {}]), name).not.toThrow();
  }
});

test('ids match as numbers and as text; a missing row warns once, an empty slot never', () => {
  given({ heroCfg: [{ uuid: 101 }, { uuid: '102' }] });
  expect(['101', 102].map((id) => DataProxy.getHeroInfoById(id))).toEqual(Data.heroCfg);
  expect([0, 999, 999].map((id) => DataProxy.getHeroInfoById(id))).toEqual([undefined, undefined, undefined]);
  expect(warn.mock.calls).toEqual([['Missing hero row: 999']]);
});

test('skill upgrades unlock by equipment, level and artifact; the panel leaves out the artifact', () => {
  const unlocks = [
    [0, 0],
    [2, 10],
    [3, 10],
    [5, 20],
    [5, 21],
    [6, 77],
  ];
  given({
    skillCfg: unlocks.map(([unlockCondition, unlockNum], talentLevel) => ({
      talentType: 1,
      talentLevel1: 1,
      talentLevel,
      unlockCondition,
      unlockNum,
    })),
  });
  const equipment = { 2: 10, 3: 9 };
  expect(DataProxy.getSkillArr(1, 20, equipment, 77).map((row) => row.talentLevel)).toEqual([1, 3, 5]);
  expect(DataProxy.getSkillArrShow(1, 1, 20, equipment).map((row) => row.talentLevel)).toEqual([1, 3]);
});

test('a buff level named twice counts twice', () => {
  given({ buffCfg: [1, 2, 3].map((buffLevel) => ({ buffId: 4, buffLevel })) });
  expect(DataProxy.getBuffArr(4, [3, 2, 2]).map((row) => row.buffLevel)).toEqual([2, 2, 3]);
});

test('look-ups by a step or a range include its first and its last value', () => {
  given({
    levelSupressesConfig: [{ gradeValue: 0 }, { gradeValue: 1 }],
    petHatchesConfig: [{ statueLevel: 1 }, { statueLevel: 5 }],
    petSkillsConfig: [2, 5].map((statueLevel, index) => ({ talentType: 1, talentLevel: index + 1, statueLevel })),
    shopRefreshConfig: [{ id: 1, diamondConsume: [10, 0, 30] }],
    grandPowerRanksConfig: [[], [1], [3, 10]].map((powerRanking, id) => ({ id, powerRanking })),
    corpsHuntingRewardsConfig: [100, 200].map((damageValue, index) => ({ id: index + 1, bossType: 1, damageValue })),
    counterpartStarBoxesConfig: [{ id: 1 }, { id: 2 }, { id: 3 }],
    CounterpartData: { boxOpen: { 1: 1, 3: 1 } },
  });
  expect([0, 40].map((gap) => DataProxy.getLvDiffByLv(gap)?.gradeValue)).toEqual([0, 1]);
  expect([0, 4, 5].map((level) => DataProxy.getPetScoreByLv(level)?.statueLevel)).toEqual([undefined, 1, 5]);
  expect([1, 4, 5].map((level) => DataProxy.getPetSkillLv(1, level))).toEqual([0, 1, 2]);
  expect([0, 1, 5].map((made) => DataProxy.getShopRefreshDiamond(1, made))).toEqual([10, 30, 30]);
  expect([1, 2, 3, 10, 11].map((rank) => DataProxy.getGrandPowerRanks(rank)?.id)).toEqual([
    1,
    undefined,
    2,
    2,
    undefined,
  ]);
  expect([100, 101, 900].map((damage) => DataProxy.getCorpsDamegeRwdById(1, damage)?.id)).toEqual([1, 2, 2]);
  expect([1, 2].map((id) => DataProxy.getCorpsDamegeRwdPreById(id)?.damageValue)).toEqual([0, 100]);
  expect(DataProxy.getCounterpartOpenBoxMin()).toBe(2);
});

test.each(
  Object.entries({
    goldDui: 5,
    diamond: 0,
    hoe: 3,
    heo: 3,
    material3: 8,
    year_4: 6,
    christmasBox: 0,
    dust1: 1,
    constructor: 0,
  }),
)('the player\'s count of "%s" is %i', (key, count) => {
  given({
    goodsConfig: [{ type: 'diamond', display: 0 }],
    PlayerData: { gold: 5, diamond: 9 },
    DEggMineData: { hoe: 3 },
    DEggData: { christmas: { 4: 6 } },
    SmithyData: { smithyMaterialInfo: { material: [{ typeId: 3, count: 8 }] } },
    BackpackData: { boxes: [{ christmasBox: 2 }, { dust1: 1 }], tools: [{ dust1: 7 }] },
  });
  expect(DataProxy.getGoodsNum(key)).toBe(count);
});

test("prices come from the platform's store where there is one, and nothing is free before it has answered", () => {
  const price = () => [DataProxy.getPriceById('pack'), DataProxy.getPriceLabById('pack')];
  given({ commodityConfig: [{ productKey: 'pack', commodityPrice: 6 }] });
  Object.assign(Global, { isTW: false, shopProductConf: [] });
  expect(price()).toEqual([6, '￥6']);
  Global.isTW = true;
  expect(price()).toEqual([99999, '-']);
  Global.shopProductConf = [{ productKey: 'pack', priceAmountMicros: 30_000_000, formattedPrice: 'NT$30' }];
  expect(price()).toEqual([30, 'NT$30']);
});

test.each([
  ['Rp\u00a01.599.000,00', 'Rp\u00a01.599.000'],
  ['NT$3,290.00', 'NT$3,290'],
  ['$1,234.50', '$1,234.50'],
  ['NT$33.00', 'NT$33.00'],
  ['¥15,000', '¥15,000'],
])("the store's price %s is shown as %s, so that it can be read on a small button", (formattedPrice, shown) => {
  Object.assign(Global, { isTW: true, shopProductConf: [{ productKey: 'pack', formattedPrice }] });
  expect(DataProxy.getPriceLabById('pack')).toBe(shown);
});

test("a board prop takes the player's level and puts its damage first, without changing the table", () => {
  given({
    beastPropsConfig: [{ propType: 'bomb', propNum: [5] }],
    beastPropUpgradesConfig: [{ propType: 'bomb', propLevel: 2, upgradeForHurt: [100, 200] }],
    NewYearBossData: { beastInfo: { bombLevel: 2 } },
  });
  expect(DataProxy.getNYPropInfo('bomb')).toMatchObject({ level: 2, params: [100, 200, 5], damage: [100, 200] });
  expect(DataProxy.getNYPropInfo('bomb', 3)).toMatchObject({ level: 3, params: [5], damage: [] });
  expect(Data.beastPropsConfig).toEqual([{ propType: 'bomb', propNum: [5] }]);
});
