/** How the abyss takes part in what all features share, such as new days and records. */
import { abyssBuffs, REFRESHES_PER_DAY } from '#config/abyss';
import type { AbyssRecord } from '#game/data/records';
import { secondsToNextDay } from '../../core/calendar';
import type { Keeper } from '../../core/Keeper';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { isUnlocked } from '../../player/unlocks';
import { videosLeft } from '../../player/videos';
import { currentFloor, freshRound, isFull } from './round';

export const REFRESH_VIDEO = { name: 'abyssRefresh', perDay: REFRESHES_PER_DAY };
const SEEDED_POTIONS = 2;

export const keeper: Keeper = {
  opens: ['abyss', 'nightmareAbyss'],
  start: () => ({ abyss: freshRound() }),
  records: (player, now) => ({ abyss: abyssRecord(player, now) }),

  newDay(player) {
    const ended = player.abyss;
    delete ended.overrun;
    player.abyss = freshRound();
    if (ended.begun.length > 0) player.abyss.overrun = ended;
  },

  mend({ abyss, fights }) {
    for (const round of [abyss, abyss.overrun]) {
      if (round?.fightSince === undefined) continue;
      round.begun = fights.filter(({ since }) => since === round.fightSince);
      delete round.fightSince;
    }
    // An offer whose buffs have all been removed from the table would block the player.
    abyss.offer = abyss.offer.filter((id) => abyssBuffs.some((row) => row.id === id));
  },

  seed(player) {
    if (isUnlocked(player, 'abyss')) grant(player, { drug: SEEDED_POTIONS });
  },
};

export function abyssRecord(player: Player, now: number): AbyssRecord {
  const round = player.abyss;
  return {
    abyssId: currentFloor(round),
    hard: round.mode,
    valid: secondsToNextDay(now),
    full: Number(isFull(round)),
    boxOpen: Number(round.isBoxOpen),
    chooseBuff: [...round.offer],
    gotBuff: [...round.buffs],
    sweepBuff: [...(round.sweepOffers[round.openSweep] ?? [])],
    sweep: Object.fromEntries(Object.keys(round.sweepOffers).map((floor) => [floor, 1])),
    remainCnt: videosLeft(player, REFRESH_VIDEO, now),
    blood: { ...round.blood },
  };
}
