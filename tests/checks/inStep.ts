/** The three pictures of a player, which have to agree: the server's, the store's and the screen's. */
import { expect } from 'vitest';
import { HERO_FIELDS, LOGIN_RECORDS, PLAYER_FIELDS } from '#game/data/answerKeys';
import type { Data } from '#game/data/Data';
import { formatNum } from '#game/i18n/numberFormat';
import { countOf } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import type { Records } from '#server/player/records';
import { standing } from '#server/player/standings';

/** Both sides count seconds down by themselves. */
const COUNT_DOWN = /count_?down|cool|second|(remain|refresh)Time|valid(Time)?$|^p?v$/i;

const withoutCountDowns = (value: unknown) =>
  JSON.parse(JSON.stringify(value, (key, it) => (typeof it === 'number' && COUNT_DOWN.test(key) ? undefined : it)));

/** Every record that a login brings is in the store as it stands on the server. */
export function expectStoreInStep(store: typeof Data, { player, records }: { player: Player; records: Records }) {
  const stored = (key: string) => {
    if (key in PLAYER_FIELDS) return Reflect.get(store.PlayerData, key);
    if (key in HERO_FIELDS) return Reflect.get(store.HeroData, key);
    return Reflect.get(store, Reflect.get(LOGIN_RECORDS, key));
  };
  const kept = Object.entries(records).filter(([key]) =>
    [PLAYER_FIELDS, HERO_FIELDS, LOGIN_RECORDS].some((keys) => key in keys),
  );
  expect(Object.fromEntries(kept.map(([key]) => [key, stored(key)]))).toMatchObject(
    withoutCountDowns(Object.fromEntries(kept)),
  );
  expect(store.BackpackData).toMatchObject(records.backpack);
  expect(store.HeroData.troop).toEqual(player.troop);
  expect(marksOf(store.PlayerData.clientData)).toEqual(marksOf(player.clientData));
}

/** A 0 stands for a key that was never set, and the tutorial does not send it. */
const marksOf = (clientData: object) => Object.entries(clientData).filter(([, value]) => value !== 0);

/** Node → what it has to say on the home screen, in English. */
export function homeTexts(player: Player): Record<string, string> {
  const { map, largeLevel, next, full } = player.barrier;
  return {
    ...(!next && !full && { 'BattleView/sections/number': `${map}-${largeLevel}` }),
    'MenuNode/gold': formatNum(countOf(player, 'gold')),
    'MenuNode/diamond': formatNum(countOf(player, 'diamond')),
    'MenuNode/power': formatNum(standing(player, 'power')),
    'MenuNode/level': `Lv.${player.level}`,
  };
}
