import { expect, it, onTestFinished } from 'vitest';
import { configFile } from '#config/index';
import { grant } from '../player/goods';
import { TestClient } from '../testing/TestClient';

it('lists what the player holds on its tab, and how often each can be used', () => {
  const rows = configFile.goodTools;
  const { length } = rows;
  onTestFinished(() => void rows.splice(length));
  const piecesFor = { hang_gold_2: 0, box1: 0, blue: 0, fragment_101: 20, fragment_102: 20 };
  for (const [type, redType] of Object.entries(piecesFor)) rows.push({ ...rows[0], type, redType, displayGoods: 1 });

  const client = new TestClient();
  client.edit((player) => grant(player, { blue: 4, fragment_102: 19 }));
  expect(client.call('backpack_show').backpack).toMatchObject({ boxDot: 0, toolDot: 0 });

  client.edit((player) => grant(player, { hang_gold_2: 3, fragment_101: 45 }));
  const { backpack } = client.call('backpack_show');
  expect(backpack).toMatchObject({
    boxes: [{ hang_gold_2: 3 }, { blue: 4 }],
    tools: [{ fragment_101: 45 }, { fragment_102: 19 }],
    boxDot: 1,
    toolDot: 1,
  });
  expect(backpack?.ceil).toEqual({ hang_gold_2: 3, fragment_101: 2 });
});
