/** Checks that the server, the client's store and the screen say the same about a player. */
import { expect } from 'vitest';
import type { Data } from '#game/data/Data';
import { RECORDS } from '#game/data/recordTable';
import { keysOf } from '#game/data/shapes';
import { formatNum } from '#game/i18n/numberFormat';
import { countOf } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import type { Records } from '#server/player/records';
import { standing } from '#server/player/standings';

/** Count-downs are not compared: client and server count their seconds on their own. */
const COUNT_DOWN = /count_?down|cool|second|(remain|refresh)Time|valid(Time)?$|^p?v$/i;

export const withoutCountDowns = (value: unknown) =>
  JSON.parse(JSON.stringify(value, (key, it) => (typeof it === 'number' && COUNT_DOWN.test(key) ? undefined : it)));

/** What a login has brought, under the keys of an answer. */
export function storedRecords(store: typeof Data): object {
  const entries = keysOf(RECORDS).flatMap((name) => {
    const { whole, fields, isLater } = RECORDS[name];
    if (isLater) return [];
    return [
      ...Object.keys(whole ?? {}).map((key) => [key, store[name]]),
      ...Object.keys(fields ?? {}).map((key) => [key, Reflect.get(Object(store[name]), key)]),
    ];
  });
  return Object.fromEntries(entries);
}

/** Checks that the store has every record that a login brings, as it stands on the server. */
export function expectStoreInStep(store: typeof Data, { player, records }: { player: Player; records: Records }) {
  const stored = storedRecords(store);
  const kept = Object.entries(records).filter(([key]) => key in stored);
  expect(stored).toMatchObject(withoutCountDowns(Object.fromEntries(kept)));
  expect(store.HeroData.troop).toEqual(player.troop);
  expect(marksOf(store.PlayerData.clientData)).toEqual(marksOf(player.clientData));
}

/** A 0 stands for a key that was never set, and the tutorial does not send it. */
const marksOf = (clientData: object) => Object.entries(clientData).filter(([, value]) => value !== 0);

/** The texts that the home screen has to show in English, by node. */
export function homeTexts(player: Player): Record<string, string> {
  const { map, largeLevel, next, full } = player.barrier;
  return {
    ...(!next && !full && { 'BattleView/sections/number/place': `${map}-${largeLevel}` }),
    'MenuNode/gold': formatNum(countOf(player, 'gold')),
    'MenuNode/diamond': formatNum(countOf(player, 'diamond')),
    'MenuNode/power': formatNum(standing(player, 'power')),
    'MenuNode/level': `Lv.${player.level}`,
  };
}
