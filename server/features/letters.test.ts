import { expect, test } from 'vitest';
import { caveTypeId } from '#config/cave';
import type { Player } from '../player/Player';
import { TestClient } from '../testing/TestClient';
import { RIVALS } from '../world/rivals';
import type { Letters } from '../world/World';

const [{ uid }] = RIVALS;

/** All kinds of letters except `pinnacleDefence`, which moves the player's place and adds nothing. */
type Adding = Exclude<keyof Letters, 'pinnacleDefence'>;

/** A letter of each kind, as the request of another player would send it. */
const LETTERS: { [Kind in Adding]: (player: Player) => Letters[Kind] } = {
  mail: () => ({ title: 'Hello', content: 'Twice' }),
  arenaDefence: ({ arena }) => ({ season: arena.season, change: -1 }),
  caveVisit: ({ cave }) => ({ digId: cave.digs[0].id, uid, at: 0, type: caveTypeId('gold', 1, 5), taken: 7 }),
  guest: () => ({ uid }),
};

/** The sum of the numbers at each place, where all entries of a list count as one place. */
function sumsIn(value: unknown, place = '', sums = new Map<string, number>()) {
  const add = (at: string, count: number) => sums.set(at, (sums.get(at) ?? 0) + count);
  // Ids are left out: the next one is always 1 higher.
  if (typeof value === 'number' && !place.endsWith('.id')) add(place, value);
  if (Array.isArray(value)) add(`${place}.length`, value.length);
  if (typeof value !== 'object' || value === null) return sums;
  for (const [key, part] of Object.entries(value)) sumsIn(part, Array.isArray(value) ? place : `${place}.${key}`, sums);
  return sums;
}

test.each(Object.keys(LETTERS) as Adding[])('two letters of the kind %s do twice what one does', (kind) => {
  const client = new TestClient({ preset: 'day8' });
  const [none, one, two] = [0, 1, 1].map((letters) => {
    client.edit((player, { world }) => {
      for (let sent = 0; sent < letters; sent++) world.post(player.uid, kind, LETTERS[kind](player));
    });
    client.call('backpack_show');
    return sumsIn(client.player);
  });
  const steps = [...two].map(([place, after]) => {
    const [start, middle] = [none, one].map((numbers) => numbers.get(place) ?? 0);
    return { place, first: middle - start, second: after - middle };
  });
  expect(steps.filter(({ first }) => first)).not.toEqual([]);
  expect(steps.filter(({ first, second }) => first !== second)).toEqual([]);
});
