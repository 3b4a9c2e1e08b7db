import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { DAY_MS } from '../core/calendar';
import { keepers } from '../core/Keeper';
import type { Player } from '../player/Player';
import { settle } from '../service/settle';
import { TestClient } from '../testing/TestClient';

const isGroup = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function used(value: unknown): unknown {
  if (typeof value === 'number') return value + 1;
  if (typeof value === 'boolean') return !value;
  if (Array.isArray(value)) return [...value, value[0] ?? 1];
  const parts = Object.entries(Object(value)).map(([key, part]) => [key, used(part)]);
  return { ...Object.fromEntries(parts), 99: 1 };
}

/** The parts of the features' states that are reset after this many days, whether they were used or not. */
function givenBackAfter(days: number): string[] {
  const client = new TestClient({ preset: 'day8' });
  const { player, now } = client;
  const found: string[] = [];
  client.edit((_, context) => {
    const later = (state: object) => {
      const copy = structuredClone({ ...player, ...state }) as Player;
      settle(copy, now + days * DAY_MS, context);
      return copy;
    };
    const unused = later({});
    const isGivenBack = (key: string, state: unknown, part?: string) => {
      const [one, other] = [later({ [key]: state }), unused].map((end) => Reflect.get(end, key));
      return part ? isDeepStrictEqual(Reflect.get(one, part), Reflect.get(other, part)) : isDeepStrictEqual(one, other);
    };
    for (const key of keepers().flatMap(({ start }) => Object.keys(start?.(0) ?? {}))) {
      const state = Reflect.get(player, key);
      const parts = isGroup(state) ? Object.keys(state) : [];
      const back = parts.filter((part) => isGivenBack(key, { ...state, [part]: used(Reflect.get(state, part)) }, part));
      if (parts.length === 0 ? isGivenBack(key, used(state)) : back.length === parts.length) found.push(key);
      else if (back.length > 0) found.push(`${key}: ${back.join(' ')}`);
    }
  });
  return found;
}

/** A feature that resets something with a new day or week has a line here. */
test('a new day and a new week reset exactly the listed parts of the state', () => {
  expect(givenBackAfter(1)).toMatchInlineSnapshot(`
    [
      "abyss",
      "arena: settledAt today hasNewRecord",
      "cave: searchesToday",
      "staminaAt",
      "guild: hasSigned hasHunted recommended",
      "holidayDay",
      "quickPatrols",
      "deals: dd spo vcn",
      "earlierDeals: dd spo vcn",
      "mining: isEquipped hoeAt",
      "miningRankDueAt",
      "pinnacle: freeLeft purchasesToday",
      "reportedToday",
      "coinShops",
      "summons: claimedToday",
      "specials: made paid",
      "signIn: hasToday",
      "smithy: day breadAt skipsQuestion",
      "quests: day",
      "tower: today",
      "trials: used",
      "vip: claimedToday",
    ]
  `);
  expect(givenBackAfter(7)).toMatchInlineSnapshot(`
    [
      "abyss",
      "arena: settledAt bestBadge today hasNewRecord",
      "cave: searchesToday",
      "staminaAt",
      "islandPass",
      "guild: hasSigned hasHunted best paidBoxes recommended",
      "holidayDay",
      "quickPatrols",
      "league",
      "pass",
      "deals: dd wd md spo vcn month",
      "earlierDeals",
      "miningRankDueAt",
      "pinnacle: freeLeft purchasesToday",
      "reportedToday",
      "coinShops",
      "summons: claimedToday",
      "specials: made paid",
      "signIn: hasToday",
      "smithy: day breadAt skipsQuestion",
      "quests",
      "tower: today",
      "trials: used",
      "vip: claimedToday",
    ]
  `);
});
