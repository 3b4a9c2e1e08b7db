import { expect, it } from 'vitest';
import { grant } from '../player/goods';
import { TestClient } from '../testing/TestClient';

it('lists what the player holds on its tab, and how often each can be used', () => {
  const client = new TestClient();
  client.edit((player) => grant(player, { hang_gold_2: 3, fragment_101: 120 }));
  expect(client.call('backpack_show').backpack?.ceil).toEqual({ hang_gold_2: 3, fragment_101: 2 });
});
