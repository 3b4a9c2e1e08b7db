import { expect, test } from 'vitest';
import { START } from '#config/start';
import { ErrorCode } from '#game/network/envelope';
import { TestClient } from '../../testing/TestClient';

test('a troop can take only a pet that is on the board, and loses it when the pet is gone from there', () => {
  const client = new TestClient();
  client.edit(({ kennel }) => kennel.board.fill(2, 1, 2));
  const start = (pet: number) => client.send('fight_update', { troop: START.troop, pt: { 1: pet } });
  expect(start(2).data).toMatchObject({ pet: 2 });
  expect([start(3).errcode, client.player.pet]).toEqual([ErrorCode.Refused, 2]);
  client.edit(({ kennel }) => kennel.board.fill(0));
  expect(client.call('barrier_show')).toMatchObject({ pet: 0 });
});
