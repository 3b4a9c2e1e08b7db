import { describe, expect, it } from 'vitest';
import { artifactKind, artifacts } from '#config/artifacts';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { SEVEN_DAYS_LAST, SEVEN_DAYS_TOP_HERO } from '#config/sevenDays';
import { RESTOCKS_PER_DAY } from '#config/shops';
import { SIGN_IN_HERO } from '#config/signIn';
import { BASIC_RULES, FIRST_RECRUIT, HEROIC_RULES, WISH_LUCK, WISH_RULES } from '#config/summon';
import { RETRY_PRICES, worth } from '#config/worth';
import { seededRandom } from '#engine/core/random';
import { BuyType, ShopBox } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { secondsToNextDay } from '../../core/calendar';
import { drawableHeroes, drawsUntilLegendary, recruit, wish } from '../../player/draws';
import { grant } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';

const DRAWS = 100_000;
const DAY = 24 * 3600;

function shopper(goods = {}) {
  const client = new TestClient({ preset: 'day8' });
  client.edit((player) => Object.assign(player.goods, goods));
  return client;
}

describe('over 100,000 draws', () => {
  it.each([HEROIC_RULES, BASIC_RULES].map((rules, row) => ({ rules, row })))(
    'recruit $row keeps its rates and guarantee',
    ({ rules, row }) => {
      const { player } = new TestClient();
      const [random, tally, seen] = [seededRandom(7), { draws: 0, dry: 0 }, [0, 0, 0, 0, 0]];
      let [gap, longest, free] = [0, 0, 0];
      for (let i = 0; i < DRAWS; i++) {
        const isForced = drawsUntilLegendary(rules, tally) === 1;
        if (isForced) expect(gap, 'draws since the last legendary').toBe(rules.certainIn - 1);
        const [key] = Object.keys(recruit(player, rules, tally, random));
        const grade = heroRows.find(({ uuid }) => key === `hero_${uuid}`)?.quality ?? 0;
        longest = Math.max(longest, ++gap);
        if (grade >= 4) gap = 0;
        if (isForced) continue;
        seen[grade - 1]++;
        free++;
      }
      expect(longest).toBe(rules.certainIn);
      for (const [i, shown] of configFile.recruitWeights[row].weight.entries()) {
        expect((100 * seen[i]) / free).toBeCloseTo(Number.parseFloat(shown), 0);
      }
    },
  );

  it('a wish without luck or guarantee keeps its rates', () => {
    const random = seededRandom(7);
    const rowOf = (key: string) => {
      const quality = artifacts.find(({ artifactId }) => key === `special${artifactId}`)?.quality;
      return quality ? artifactKind(quality) : key;
    };
    const seen = Array.from({ length: DRAWS }, () =>
      rowOf(Object.keys(wish({ draws: 1, dry: 0, luck: 0 }, random))[0]),
    );
    for (const { icon, describe, weight } of configFile.artifactBoxes) {
      const count = seen.filter((row) => row === icon || row === describe).length;
      expect((100 * count) / DRAWS).toBeCloseTo(Number.parseFloat(weight), 0);
    }
  });

  it('a legendary and a mythic artifact come within their guaranteed number of wishes', () => {
    const [random, well] = [seededRandom(7), { draws: 0, dry: 0, luck: 0 }];
    const [gaps, longest] = [
      [0, 0],
      [0, 0],
    ];
    for (let i = 0; i < DRAWS; i++) {
      if (drawsUntilLegendary(WISH_RULES, well) === 1) expect(gaps[0]).toBe(WISH_RULES.certainIn - 1);
      if (well.luck >= WISH_LUCK.ceiling - 1) expect(gaps[1]).toBe(WISH_LUCK.ceiling - 1);
      const [key] = Object.keys(wish(well, random));
      const quality = artifacts.find(({ artifactId }) => key === `special${artifactId}`)?.quality ?? 0;
      for (const [kind, least] of [3, 4].entries()) {
        longest[kind] = Math.max(longest[kind], ++gaps[kind]);
        if (quality >= least) gaps[kind] = 0;
      }
    }
    expect(longest).toEqual([WISH_RULES.certainIn, WISH_LUCK.ceiling]);
  });
});

it("the first scroll brings the tutorial's hero and the next a new one, and no wish is granted before its level", () => {
  const client = new TestClient();
  expect(client.call('shop_buy', { uuid: ShopBox.LegendRecruit }).rewards).toEqual({ [`heroNew_${FIRST_RECRUIT}`]: 1 });
  client.edit((player) => {
    const others = drawableHeroes(player).filter(
      ({ uuid, quality }) => quality < 4 && !player.heroes.some((hero) => hero.uuid === uuid),
    );
    grant(player, { legendScroll: 1, ...Object.fromEntries(others.map(({ uuid }) => [`hero_${uuid}`, 1])) });
  });
  const { rewards = {} } = client.call('shop_buy', { uuid: ShopBox.LegendRecruit });
  expect(Object.keys(rewards)).toEqual([expect.stringMatching(/^heroNew_/)]);
  client.edit((player) => Object.assign(player.goods, { jewel: 1 }));
  expect(client.send('shop_buy', { uuid: ShopBox.Wish }).errcode).toBe(ErrorCode.Refused);
});

it('no summon brings a hero whom the presents of the first days will bring, unless the player already has him', () => {
  const client = new TestClient();
  const canDraw = (uuid: number) => drawableHeroes(client.player).some((hero) => hero.uuid === uuid);
  expect([SIGN_IN_HERO, SEVEN_DAYS_TOP_HERO].map(canDraw)).toEqual([false, false]);
  client.edit((player) => grant(player, { [`hero_${SIGN_IN_HERO}`]: 1 }));
  expect([SIGN_IN_HERO, SEVEN_DAYS_TOP_HERO].map(canDraw)).toEqual([true, false]);
  client.passTime(SEVEN_DAYS_LAST * DAY);
  client.call('shop_show');
  expect(canDraw(SEVEN_DAYS_TOP_HERO)).toBe(true);
});

it('ten summons deal ten cards, take diamonds for missing scrolls, and pay the reward of the progress bar', () => {
  const client = shopper({ legendScroll: 3, diamond: 7 * worth('legendScroll') });
  client.edit((player) => Object.assign(player.summons.heroic, { draws: HEROIC_RULES.barPoints - 4 }));
  const { rewards = {}, ...answer } = client.call('shop_buy', { uuid: ShopBox.LegendRecruit, b10: true });
  expect(Object.values(rewards)).toEqual(Array(10).fill(1));
  expect(answer).toMatchObject({
    diamond: 0,
    triggerRewards: Object.fromEntries(HEROIC_RULES.bonuses.slice(0, 1)),
    shop: {
      legendScroll: 0,
      price10: 10 * worth('legendScroll'),
      triggerBoxCnt: 6,
      triggerIdx: 1,
      eCountdown: BASIC_RULES.certainIn,
    },
  });
  expect(client.send('shop_buy', { uuid: ShopBox.LegendRecruit }).errcode).toBe(ErrorCode.Refused);
});

it('a box is free once, then takes a video, and is full again the next day', () => {
  const client = shopper();
  // Privilege levels bring more claims.
  client.edit((player) => Object.assign(player.goods, { vipExp: 0 }));
  const claimAfter = (seconds: number) => {
    client.passTime(seconds);
    return client.send('shop_buy', { uuid: ShopBox.Diamond, useVideo: true }).errcode === 0;
  };
  expect([0, 0, 0, DAY].map(claimAfter)).toEqual([true, true, false, true]);
});

it('the free basic summon and all basic scrolls are taken ten at a time', () => {
  const client = shopper({ epicScroll: 12 });
  const summon = () => {
    const { rewards = {} } = client.call('shop_buy', { uuid: ShopBox.EpicRecruit, useVideo: true });
    return [Object.keys(rewards).length, client.player.goods.epicScroll];
  };
  expect([summon(), summon(), summon()]).toEqual([
    [10, 3],
    [3, 0],
    [1, 0],
  ]);
});

it.each([
  ['shop_buy', { uuid: 4 }, 'shop_refresh_hero'],
  ['arena_shop_buy', { id: configFile.arenaShops[0].id }, 'arena_shop_refresh'],
  ['abyss_shop_buy', { id: configFile.abyssShops[0].id }, 'abyss_shop_refresh'],
  ['corps_hunting_shop_buy', { id: configFile.corpsHuntingShops[0].id }, 'corps_hunting_shop_refresh'],
  ['pinnacle_shop_buy', { id: configFile.pinnacleShops[0].id }, 'pinnacle_shop_refresh'],
] as const)('%s sells a row once between two restocks', (endpoint, row, refresh) => {
  const client = shopper({ diamond: 5000, arenaCoin: 999, abyss: 999, legionCoin: 999, valdorCurrency: 999 });
  const buy = () => client.send(endpoint, row).errcode === 0;
  expect([buy(), buy()]).toEqual([true, false]);
  // Restocks for a video do not raise the price in diamonds.
  client.call(refresh, { useVideo: true });
  for (const price of RETRY_PRICES.slice(0, RESTOCKS_PER_DAY - 1)) {
    buy();
    const left = client.player.goods.diamond - price;
    expect(client.call(refresh, { diamond: true }).diamond).toBe(left);
  }
  expect([buy(), buy(), client.send(refresh, { diamond: true }).errcode]).toEqual([true, false, ErrorCode.Refused]);
  client.passTime(DAY);
  client.call('shop_show');
  client.passTime(3);
  expect(buy()).toBe(true);
});

it('a mode sells no restock while all its goods are still there', () => {
  const client = shopper({ diamond: 5000 });
  const before = client.player;
  expect(client.send('arena_shop_refresh', { diamond: true }).errcode).toBe(ErrorCode.Refused);
  expect(client.player).toEqual(before);
});

it('a special costs its price for each of its pieces, which is less than they are worth', () => {
  const client = shopper({ gold: 1e12, diamond: 9000 });
  for (const { uuid = 0, name = '', buyType, price = 0, num = 0 } of client.records.shop?.shopList?.slice(0, 6) ?? []) {
    const coin = buyType === BuyType.Gold ? 'gold' : 'diamond';
    if (coin === 'diamond') expect(price).toBeLessThan(worth(name));
    const before = client.player.goods[coin];
    const bought = client.call('shop_buy', { uuid });
    expect([before - Number(bought[coin]), Object.values(bought.rewards ?? {})]).toEqual([price * num, [num]]);
  }
});

it.each(['shop_refresh_hero', 'arena_shop_refresh'] as const)(
  '%s is given for a video that ran over midnight',
  (refresh) => {
    const client = shopper();
    client.passTime(secondsToNextDay(client.now) + 1);
    expect(client.send(refresh, { diamond: false, useVideo: true }).errcode).toBe(ErrorCode.Ok);
  },
);

it.each([
  ['shop_buy', { uuid: 3 }],
  ['shop_refresh_hero', { diamond: true }],
  ['arena_shop_refresh', { diamond: true }],
  ['smithy_silver_buy', { id: 1 }],
  ['smithy_shop_refresh', {}],
] as const)('%s sells nothing of a day that the player has not seen yet', (endpoint, fields) => {
  const client = shopper({ diamond: 50_000, gold: 1e9 });
  client.passTime(secondsToNextDay(client.now) + 1);
  const before = client.player;
  expect(client.send(endpoint, fields).errcode).toBe(ErrorCode.NewDay);
  expect(client.player).toEqual(before);
  client.call('shop_show');
  // The request was under way when the new stock came.
  expect(client.send(endpoint, fields).errcode).toBe(ErrorCode.NewDay);
  client.passTime(3);
  expect(client.send(endpoint, fields).errcode).not.toBe(ErrorCode.NewDay);
  // If a request names the day that the player has seen, only that counts, however long the request has waited.
  const { day } = client.player;
  expect(client.send(endpoint, { ...fields, seenDay: day - 1 }).errcode).toBe(ErrorCode.NewDay);
  expect(client.send(endpoint, { ...fields, seenDay: day }).errcode).not.toBe(ErrorCode.NewDay);
});

it('sharing a rare hero pays once, and sharing a common hero or one who is not owned pays nothing', () => {
  const client = new TestClient();
  const [common, rare, stranger] = [1, 4, 5].map((quality) => heroRows.find((row) => row.quality === quality)?.uuid);
  client.edit((player) => grant(player, { [`hero_${common}`]: 1, [`hero_${rare}`]: 1 }));
  const isPaid = (hid = 0) => client.send('share_hero', { hid }).errcode === 0;
  expect([common, stranger, rare, rare].map((hid) => isPaid(hid))).toEqual([false, false, true, false]);
});

it('nothing is sold from a slot or a tab that is still locked', () => {
  const client = new TestClient({ preset: 'day1' });
  client.edit((player) => Object.assign(player.goods, { diamond: 9000, valdorCurrency: 9000 }));
  expect(client.send('shop_buy', { uuid: 12 }).errcode).toBe(ErrorCode.Refused);
  expect(client.send('pinnacle_shop_buy', { id: configFile.pinnacleShops[0].id }).errcode).toBe(ErrorCode.Refused);
});
