/** What everybody may see of a player, real or not: enough for a row of any list, without reading the account. */
import { isDeepStrictEqual } from 'node:util';
import type { FightHero, Side } from '#game/data/records';
import { distanceOf } from '../player/campaign';
import type { Player } from '../player/Player';
import { powerOf, troopHeroes, troopSide } from '../player/troops';
import { rivalOf, teamsOf } from './rivals';
import type { World } from './World';

export interface Card {
  uid: number;
  name: string;
  headImg: number | string;
  level: number;
  /** Its distance on the road. */
  d: number;
  /** Of the main troop. */
  power: number;
  troop: { uuid: number; star: number }[];
}

export function cardOf(world: World, uid: number): Card | undefined {
  const rival = rivalOf(uid);
  if (!rival) return world.get('card', uid);
  const { name, headImg, level, d } = rival;
  return { uid, name, headImg, level, d, ...troopFields(teamsOf(rival)[0].heroes) };
}

/** The side that another player fields: a real one's `troop`, by default the main one, or a rival's first team. */
export function sideOfOther(world: World, uid: number, troop = (other: Player) => other.troop): Side | undefined {
  const rival = rivalOf(uid);
  if (rival) return structuredClone(teamsOf(rival)[0]);
  const other = world.other(uid);
  return other && troopSide(other, troop(other));
}

/** Whenever an account is saved. */
export function publishCard(world: World, player: Player) {
  const { uid, name, headImg, level } = player;
  const card = { uid, name, headImg, level, d: distanceOf(player), ...troopFields(troopHeroes(player)) };
  if (!isDeepStrictEqual(world.get('card', uid), card)) world.put('card', uid, card);
}

function troopFields(heroes: FightHero[]) {
  return { power: powerOf(heroes), troop: heroes.map(({ uuid, star }) => ({ uuid, star })) };
}
