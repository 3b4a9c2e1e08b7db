/** The player's running mines: their yield, and the computer player who raids one of them each day. */
import { LOOT, powerAdds, QUEUE_UNLOCKS } from '#config/cave';
import type { MineCrew, MineWork, Rewards, Troop } from '#game/data/records';
import { miningSpeed } from '#game/rules/cave';
import { dayOf, secondsUntil } from '../../core/calendar';
import { between, pick, type Random } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { goldWith } from '../../player/privileges';
import { powerOf, troopHeroes, troopSide } from '../../player/troops';
import { isUnlocked } from '../../player/unlocks';
import { rivalsNear } from '../../world/rivals';
import { caveTypeOf, type Dig, goodsOfType, mineKey, type Place, shareOf, type Visit } from './state';

const MINUTE_MS = 60_000;
/** Added before rounding down, since a yield of exactly 5 may be computed as 4.9999. */
const EPSILON = 1e-6;
/** A computer player raids a mine between these shares of the mining time. Its power varies by `luck`. */
const RAID = { earliest: 0.2, latest: 0.9, luck: 0.25 };

export const endOf = (dig: Dig) => dig.since + dig.minutes * MINUTE_MS;
export const isFinished = (dig: Dig, now: number) => now >= endOf(dig);
const wholeYield = (dig: Dig) => dig.speed * dig.minutes;

export function minedBy(dig: Dig, time: number): number {
  const minutes = (Math.min(time, endOf(dig)) - dig.since) / MINUTE_MS;
  return Math.max(0, Math.floor(dig.speed * minutes + EPSILON) - dig.lost);
}

/** The number of a free mining queue, or undefined. */
export function freeQueue(player: Player): number | undefined {
  const isBusy = (queue: number) => player.cave.digs.some((dig) => dig.queue === queue);
  return QUEUE_UNLOCKS.findIndex((name, index) => isUnlocked(player, name) && !isBusy(index + 1)) + 1 || undefined;
}

export function crewOf({ heroes, cave: { digs } }: Player): MineCrew {
  return {
    canUse: heroes.map(({ uuid }) => uuid).filter((uuid) => !digs.some(({ troop }) => troop.includes(uuid))),
    usedPet: digs.map(({ pet }) => pet).filter(Boolean),
  };
}

export const workOf = (dig: Dig, now: number): MineWork => ({
  production: minedBy(dig, now),
  speed: dig.speed,
  remainTime: secondsUntil(endOf(dig), now),
  miner: dig.troop,
});

function minersPower(player: Player, { troop, pet }: { troop: Troop; pet: number }) {
  const { heroes, petAdd } = troopSide(player, troop, pet);
  return powerOf(heroes) * (1 + (petAdd[pet]?.ratio ?? 0));
}

export function startDig(
  { player, now, world }: Pick<Call, 'player' | 'now' | 'world'>,
  { id, type }: Place,
  crew: Pick<Dig, 'queue' | 'troop' | 'pet'>,
): Dig {
  const row = caveTypeOf({ type });
  const speed = miningSpeed(row, powerAdds, minersPower(player, crew));
  const dig: Dig = { id, type, since: now, minutes: row.gatherTime, speed, lost: 0, ...crew };
  player.cave.digs.push(dig);
  world.put('mine', mineKey(player.uid, id), {
    uid: player.uid,
    dig: { id, troop: crew.troop, pet: crew.pet },
    type,
    endsAt: endOf(dig),
    loot: shareOf(LOOT.fromAccount, wholeYield(dig)),
    looters: [],
  });
  return dig;
}

/** Pays what has been mined, and takes the cave off the map. */
export function endDig({ player, now, world }: Call, dig: Dig): Rewards {
  const { cave } = player;
  cave.digs = cave.digs.filter(({ id }) => id !== dig.id);
  cave.places = cave.places.filter(({ id }) => id !== dig.id);
  world.remove('mine', mineKey(player.uid, dig.id));
  const goods = goodsOfType(dig, minedBy(dig, now));
  return grant(player, goods.gold ? goldWith(player, 'caveGold', goods.gold) : goods);
}

/** Plans a computer player's raid on the first mine of the day. */
export function planRaid({ cave }: Player, dig: Dig, random: Random) {
  if (cave.raidDay >= dayOf(dig.since)) return;
  cave.raidDay = dayOf(dig.since);
  dig.raidAt = Math.round(dig.since + between(random, RAID.earliest, RAID.latest) * (endOf(dig) - dig.since));
}

export function settleRaids(player: Player, now: number, random: Random) {
  for (const dig of player.cave.digs) {
    const at = dig.raidAt;
    if (at === undefined || at > now) continue;
    delete dig.raidAt;
    const { uid, power } = pick(random, rivalsNear(powerOf(troopHeroes(player)), 5));
    const isRobbed = power * between(random, 1 - RAID.luck, 1 + RAID.luck) > minersPower(player, dig);
    const taken = isRobbed ? shareOf(LOOT.byRival, wholeYield(dig)) : 0;
    noteVisit(player, dig.id, { uid, at, type: dig.type, taken });
  }
}

export function noteVisit({ cave }: Player, digId: number, visit: Visit) {
  const dig = cave.digs.find(({ id }) => id === digId);
  // The tables no longer have this kind of mine. One that is collected during a raid gets no visit.
  if (!dig) return;
  dig.lost += visit.taken;
  cave.log = [visit, ...cave.log].sort((a, b) => b.at - a.at).slice(0, LOOT.logLength);
  cave.hasNews = true;
}
