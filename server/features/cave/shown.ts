/** The cave's records for the client. */
import { CAVE_MAP, QUEUE_UNLOCKS } from '#config/cave';
import type { Mine, MineMessage, MineQueue, MineRecord } from '#game/data/records';
import { MineStatus, QueueStatus } from '#game/rules/cave';
import { clientDate } from '../../core/clock';
import type { Call } from '../../core/Feature';
import type { Player } from '../../player/Player';
import { isUnlocked } from '../../player/unlocks';
import { cardOf } from '../../world/cards';
import { endOf, isFinished, minedBy } from './digging';
import { searchPrice } from './scouting';
import { goodsOfType, type Place, type Visit } from './state';

export function statusOf({ cave }: Player, place: Place, now: number): number {
  const dig = cave.digs.find(({ id }) => id === place.id);
  if (dig) return isFinished(dig, now) ? MineStatus.Finished : MineStatus.Mining;
  if (place.holder) return MineStatus.Occupied;
  return place.isCleared ? MineStatus.Minable : MineStatus.Guarded;
}

export function minesOf({ player, now, world }: Call): Mine[] {
  return Array.from({ length: CAVE_MAP.places }, (_, slot) => {
    const place = player.cave.places.find((one) => one.slot === slot);
    if (!place) return { id: 0, type: 0, status: 0 };
    const card = place.holder && cardOf(world, place.holder.uid);
    const occupier = card && { headImg: card.headImg, teamGrade: card.level };
    return { id: place.id, type: place.type, status: statusOf(player, place, now), ...occupier };
  });
}

function queuesOf({ player, now }: Call): MineQueue[] {
  return QUEUE_UNLOCKS.map((unlock, index) => {
    const id = index + 1;
    const dig = player.cave.digs.find(({ queue }) => queue === id);
    const idle = isUnlocked(player, unlock) ? QueueStatus.Empty : QueueStatus.Locked;
    if (!dig) return { id, status: idle, type: 0, start: 0, gatherTime: 0, total: 0 };
    return {
      id,
      status: isFinished(dig, now) ? QueueStatus.Finished : QueueStatus.Mining,
      type: dig.type,
      start: clientDate(dig.since),
      gatherTime: dig.minutes * 60,
      total: minedBy(dig, endOf(dig)),
    };
  });
}

export const minesAndQueues = (call: Call) => ({ mines: minesOf(call), queues: queuesOf(call) });

export function caveRecord(call: Call): MineRecord {
  const { layout, hasNews } = call.player.cave;
  return { map: layout, ...minesAndQueues(call), refreshGold: searchPrice(call.player), recordDot: Number(hasNews) };
}

export const caveDot = ({ cave }: Player, now: number) =>
  Number(cave.hasNews || cave.digs.some((dig) => isFinished(dig, now)));

export const canAvenge = ({ taken, isAvenged }: Visit) => taken > 0 && !isAvenged;

export function messagesOf({ player, now, world }: Call): MineMessage[] {
  return player.cave.log.flatMap((visit) => {
    const card = cardOf(world, visit.uid);
    if (!card) return [];
    return {
      uid: card.uid,
      headImg: card.headImg,
      name: card.name,
      teamGrade: card.level,
      rewards: goodsOfType(visit, visit.taken),
      win: Number(visit.taken === 0),
      elapsed: Math.max(0, Math.floor((now - visit.at) / 1000)),
      canRevenge: Number(canAvenge(visit)),
    };
  });
}
