/** How the collection room grows: steps for silver, then a wait that can be cut short. */
import { REDUCTION_COOLDOWN, SMITHY, storerooms } from '#config/smithy';
import { LEEWAY_SECONDS, secondsUntil } from '../../core/calendar';
import { refuse } from '../../core/Refusal';
import { charge } from '../../player/goods';
import type { Player } from '../../player/Player';
import { watchVideo } from '../../player/videos';
import { shelvesRecord } from './collection';
import { AT_TOP, NOT_NOW } from './refusals';
import { onceUnlocked } from './state';

type Room = Player['smithy']['storeroom'];

const Reduction = { Paid: 1, Free: 2 } as const;
/** These videos have no daily limit. Instead the player has to wait after each reduction, also after a paid one. */
const VIDEO = { name: 'storeroom', perDay: Number.POSITIVE_INFINITY };

const COOLING_DOWN = {
  en: 'This is still on cooldown.',
  zh: '冷却中，请稍后再试',
  tw: '冷卻中，請稍後再試',
  id: 'Masih dalam masa tunggu.',
};

const isAtTop = ({ level }: Room) => level >= storerooms.length;
const rowOf = ({ level }: Room) => storerooms[level - 1];
const coolingFor = ({ reducibleAt }: Room, now: number) => secondsUntil(reducibleAt, now);

export function finishUpgrade(room: Room, now: number) {
  if (!room.readyAt || room.readyAt > now) return;
  Object.assign(room, { level: room.level + 1, steps: 0, readyAt: 0, isUnseen: true });
}

export function storeroomRecords(player: Player, now: number) {
  const room = player.smithy.storeroom;
  return {
    smithyShelfInfo: {
      level: room.level,
      full: Number(isAtTop(room)),
      progress: room.steps,
      animate: Number(room.isUnseen),
      upgradeTime: secondsUntil(room.readyAt, now),
      shelfEquip: shelvesRecord(player, now),
    },
    shelfVideoCool: coolingFor(room, now),
  };
}

function growing({ smithy: { storeroom } }: Player) {
  return isAtTop(storeroom) ? refuse(AT_TOP) : storeroom;
}

function underWay({ smithy: { storeroom } }: Player) {
  return storeroom.readyAt ? storeroom : refuse(NOT_NOW);
}

function hasten(room: Room, seconds: number, now: number) {
  room.readyAt -= seconds * 1000;
  finishUpgrade(room, now);
}

export const handlers = onceUnlocked({
  smithy_shelf_upgrade_buy({ player }) {
    const room = growing(player);
    charge(player, { silver: rowOf(room).buySilverCost[room.steps] ?? refuse(NOT_NOW) });
    room.steps++;
  },

  smithy_shelf_upgrade({ player, now }) {
    const room = growing(player);
    if (room.readyAt || room.steps < rowOf(room).buySilverCost.length) refuse(NOT_NOW);
    room.readyAt = now + rowOf(room).timeCost * 1000;
  },

  smithy_shelf_animate({ player }) {
    player.smithy.storeroom.isUnseen = false;
  },

  smithy_reduce_time({ player, form, now }) {
    const type = form.oneOf('type', [Reduction.Paid, Reduction.Free]);
    const room = underWay(player);
    if (coolingFor(room, now) > LEEWAY_SECONDS) refuse(COOLING_DOWN);
    if (type === Reduction.Free) watchVideo(player, VIDEO, now);
    else charge(player, { diamond: SMITHY.workshopAccelerateDiamonds });
    room.reducibleAt = now + REDUCTION_COOLDOWN * 1000;
    hasten(room, SMITHY.workshopAccelerateTime, now);
  },

  /** Takes no more scrolls than the wait needs. */
  smithy_shelf_accelerate({ player, form, now }) {
    const wanted = form.count('num');
    const room = underWay(player);
    const speedReel = Math.min(wanted, Math.ceil(secondsUntil(room.readyAt, now) / SMITHY.speedReelTime));
    charge(player, { speedReel });
    hasten(room, speedReel * SMITHY.speedReelTime, now);
  },
});
