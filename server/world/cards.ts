/** What everybody may see of a player, real or not: enough for a row of any list, without reading the account. */
import { isDeepStrictEqual } from 'node:util';
import type { FightHero, PlayerCard, RankedPlayer, Side } from '#game/data/records';
import { levelOnCard } from '#game/rules/equipment';
import { keepers } from '../core/Keeper';
import { distanceOf } from '../player/campaign';
import { heroRecords } from '../player/heroes';
import { memoized } from '../player/memoized';
import type { Player } from '../player/Player';
import { powerOf, shownPower, TROOP_SLOTS, troopSide } from '../player/troops';
import type { Ranking } from './Ranking';
import { rivalOf, teamsOf, zoneOf } from './rivals';
import type { World } from './World';

export interface Card {
  uid: number;
  /** Missing on the cards of older saves. */
  zone?: number;
  name: string;
  headImg: number | string;
  level: number;
  /** The player's progress in the campaign, as in `par`. */
  d: number;
  /** The power of the main troop with its pet. */
  power: number;
  troop: { uuid: number; star: number; equip?: number[] }[];
}

export function cardOf(world: World, uid: number): Card | undefined {
  const rival = rivalOf(uid);
  if (!rival) return world.get('card', uid);
  const { name, headImg, level, d } = rival;
  return { uid, name, headImg, level, d, ...troopFields(teamsOf(rival)[0].heroes) };
}

/** The zone of any player, also of a computer player. */
export function zoneOfPlayer(world: World, uid: number): number | undefined {
  const rival = rivalOf(uid);
  return rival ? zoneOf(rival) : (world.get('card', uid)?.zone ?? world.other(uid)?.zone);
}

/** Here ids are numbers, which they need not be on every server. */
type Numbered<Card extends PlayerCard> = Card & { u: number };

/** The card as the client shows it: in a ranking's row, and when that is tapped. */
export function playerCardOf(world: World, uid: number): Numbered<PlayerCard> | undefined {
  const card = cardOf(world, uid);
  if (!card) return undefined;
  const crops = guildNameOf(world, uid);
  return { u: uid, h: card.headImg, n: card.name, g: card.level, p: card.power, crops, ...slotFields(card.troop) };
}

export const guildNameOf = (world: World, uid: number) =>
  keepers()
    .find((keeper) => keeper.guildNameOf)
    ?.guildNameOf?.(world, uid);

/** The first rows of a ranking; a deleted account's row is left out. */
export function rankedPlayers(world: World, ranking: Ranking, count: number): Numbered<RankedPlayer>[] {
  return ranking.top(count).flatMap(({ uid, rank, score }) => {
    const card = playerCardOf(world, uid);
    return card ? [{ ...card, rank, score }] : [];
  });
}

/** Heroes as three lists of five slots: ids, stars, levels of equipment. */
export function slotFields(troop: Card['troop']): Pick<PlayerCard, 't' | 's' | 'e'> {
  const slots = Array.from({ length: TROOP_SLOTS }, (_, slot) => troop.at(slot));
  return {
    t: slots.map((hero) => hero?.uuid ?? 0),
    s: slots.map((hero) => hero?.star ?? 0),
    e: slots.map((hero) => hero?.equip ?? []),
  };
}

/** The side that another player fields: a real one's main troop, or a rival's first team. */
export function sideOfOther(world: World, uid: number): Side | undefined {
  const rival = rivalOf(uid);
  if (rival) return structuredClone(teamsOf(rival)[0]);
  const other = world.other(uid);
  return other && troopSide(other, other.troop);
}

/** Called whenever an account is saved. */
export function publishCard(world: World, player: Player) {
  const card = ownCard(player);
  if (!isDeepStrictEqual(world.get('card', player.uid), card)) world.put('card', player.uid, card);
}

const ownCard = memoized((player): Card => {
  const { uid, zone, name, headImg, level } = player;
  const heroes = heroRecords(player);
  const troop = player.troop.flatMap((id) => heroes.find((hero) => hero.uuid === id) ?? []);
  return {
    uid,
    zone,
    name,
    headImg,
    level,
    d: distanceOf(player),
    ...troopFields(troop),
    power: shownPower(player, troop),
  };
});

export function troopFields(heroes: FightHero[]) {
  return {
    power: powerOf(heroes),
    troop: heroes.map(({ uuid, star, equip }) => ({ uuid, star, equip: equip.map(levelOnCard) })),
  };
}
