/** The three pictures of a player, which have to agree: the server's, the store's and the screen's. */
import { expect } from 'vitest';
import { HERO_FIELDS, LOGIN_RECORDS, PLAYER_FIELDS } from '#game/data/answerKeys';
import type { Data } from '#game/data/Data';
import { formatNum } from '#game/i18n/numberFormat';
import type { Player } from '#server/player/Player';
import { records } from '#server/player/records';

/** Every record that the server keeps is in the store as it stands on the server. */
export function expectStoreInStep(store: typeof Data, player: Player) {
  const { backpack, ...kept } = records(player, 0);
  const stored = (key: string) => {
    if (key in PLAYER_FIELDS) return Reflect.get(store.PlayerData, key);
    if (key in HERO_FIELDS) return Reflect.get(store.HeroData, key);
    return Reflect.get(store, Reflect.get(LOGIN_RECORDS, key));
  };
  expect(Object.fromEntries(Object.keys(kept).map((key) => [key, stored(key)]))).toMatchObject(kept);
  expect(store.BackpackData).toMatchObject(backpack);
  expect(store.HeroData.troop).toEqual(player.troop);
  expect(store.PlayerData.clientData).toEqual(player.clientData);
}

/** Node → what it has to say on the home screen, in English. */
export function homeTexts(player: Player): Record<string, string> {
  const { gold, diamond, heroes } = records(player, 0);
  const { map, largeLevel, next, full } = player.barrier;
  return {
    ...(!next && !full && { 'BattleView/sections/number': `${map}-${largeLevel}` }),
    'MenuNode/gold': formatNum(gold),
    'MenuNode/diamond': formatNum(diamond),
    'MenuNode/power': formatNum(heroes.reduce((sum, { power }) => sum + power, 0)),
    'MenuNode/level': `Lv.${player.level}`,
  };
}
