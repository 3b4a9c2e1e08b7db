import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { loadTables } from '#game/data/configuration';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import { getGoodsNum } from '#game/data/lookups/goods';
import { clearData, updateData } from '#game/data/merge';
import { grant } from '#server/player/goods';
import { TestClient } from '#server/testing/TestClient';

test('the client counts all goods where the server puts them', () => {
  /** Goods that become something else, or that only their own features show. */
  const uncounted = /^(hero_|special|petEgg|petExp|petLow|season|vipExp)/;
  const keys = configFile.goodTools.flatMap(({ type, display }) => (display && !uncounted.test(type) ? type : []));
  expect(keys).toContain('hoe');
  const client = new TestClient({
    features: [
      { shop_buy: ({ player }) => void grant(player, Object.fromEntries(keys.map((key, n) => [key, n + 1]))) },
    ],
  });
  loadTables(structuredClone(configFile));
  storeLoginAnswer(client.logIn());
  const before = keys.map(getGoodsNum);
  updateData(client.call('shop_buy'));
  expect(keys.filter((key, n) => getGoodsNum(key) < before[n] + n + 1)).toEqual([]);

  const counted = keys.map(getGoodsNum);
  clearData();
  storeLoginAnswer(client.logIn());
  expect(keys.map(getGoodsNum)).toEqual(counted);
});
