/** Draws a new map: guarded caves, other players' caves, and the player's own mines in their old places. */
import { CAVE_GRADES, CAVE_MAP, caveTypeId, LOOT, SCOUTING } from '#config/cave';
import { roundOff } from '#config/numbers';
import { par } from '#config/par';
import { ROAD } from '#config/places';
import { campaignPosition } from '#game/rules/campaign';
import { pickWeighted, type Random, shuffled } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { distanceOf } from '../../player/campaign';
import { idleHours } from '../../player/idleIncome';
import type { Player } from '../../player/Player';
import { cardOf } from '../../world/cards';
import { rivalsNear } from '../../world/rivals';
import { caveTypeOf, isKnownType, mineKey, type Place, type PublicMine, shareOf } from './state';

type Scout = Pick<Call, 'player' | 'now' | 'world' | 'random'>;
type Find = Pick<Place, 'type' | 'holder'>;

/** A search looks for other players' mines among this many of the newest ones. */
const MINES_SEARCHED = 60;

export function searchPrice(player: Player): number {
  const paid = player.cave.searchesToday - SCOUTING.free + 1;
  return paid > 0 ? roundOff(idleHours(player, 'gold', Math.min(paid * SCOUTING.stepHours, SCOUTING.mostHours))) : 0;
}

export function lootOfRival(cave: { type: number }): number {
  const { hourYield, gatherTime } = caveTypeOf(cave);
  return shareOf(LOOT.fromRival, hourYield * gatherTime);
}

export function scout(call: Scout) {
  const { player, random } = call;
  const { cave } = player;
  const d = distanceOf(player);
  const kept = cave.places.filter(({ id }) => cave.digs.some((dig) => dig.id === id));
  const held = [...accountsMines(call), ...rivalsMines(player, random)].slice(0, CAVE_MAP.occupied);
  const guarded = Array.from({ length: CAVE_MAP.caves - held.length - kept.length }, () => ({
    type: drawType(player, random),
  }));
  const slots = [...Array(CAVE_MAP.places).keys()].filter((slot) => !kept.some((place) => place.slot === slot));
  const free = shuffled(random, slots);
  const found = [...held, ...guarded].map((find, index) => ({ ...find, id: ++cave.lastId, slot: free[index], d }));
  cave.places = [...kept, ...found];
  cave.layout = (cave.layout % CAVE_MAP.layouts) + 1;
  delete cave.assault;
}

/** Puts the guards back where an account has stopped digging or has been robbed enough. */
export function renewHolders({ player, now, world }: Scout) {
  for (const place of player.cave.places) {
    const { holder } = place;
    if (!holder) continue;
    const isOver = holder.dig && !isLootable(world.get('mine', mineKey(holder.uid, holder.dig.id)), player, now);
    if (isOver || !cardOf(world, holder.uid)) delete place.holder;
  }
}

function isLootable(mine: PublicMine | undefined, { uid }: Player, now: number): boolean {
  if (!mine || mine.uid === uid || mine.endsAt <= now) return false;
  return mine.looters.length < LOOT.mostLooters && !mine.looters.includes(uid);
}

function drawType({ barrier }: Player, random: Random): number {
  const { track, map } = campaignPosition(barrier);
  const stop = ROAD.findIndex((one) => one.track === track && one.map === map) + 1;
  const quality = CAVE_GRADES.indexOf(pickWeighted(random, CAVE_GRADES, ({ weight }) => weight)) + 1;
  return caveTypeId(random() < CAVE_MAP.diamonds ? 'diamond' : 'gold', quality, stop);
}

function accountsMines({ player, now, world, random }: Scout): Find[] {
  const isPeer = (uid: number) =>
    Math.abs((cardOf(world, uid)?.d ?? Number.POSITIVE_INFINITY) - distanceOf(player)) <= LOOT.peerDistance;
  const mines = world
    .some('mine', MINES_SEARCHED)
    .filter((mine) => isKnownType(mine) && isLootable(mine, player, now) && isPeer(mine.uid));
  return shuffled(random, mines)
    .slice(0, LOOT.accountsOnMap)
    .map(({ type, uid, loot, dig }) => ({ type, holder: { uid, loot, dig: structuredClone(dig) } }));
}

function rivalsMines(player: Player, random: Random): Find[] {
  const rivals = shuffled(random, rivalsNear(par(distanceOf(player)), CAVE_MAP.occupied, 0.6, 1));
  return rivals.slice(0, CAVE_MAP.occupied).map(({ uid }) => {
    const type = drawType(player, random);
    return { type, holder: { uid, loot: lootOfRival({ type }) } };
  });
}
