/** How the pinnacle takes part in what all features share, such as new days and records. */
import { PINNACLE, stageRows } from '#config/pinnacle';
import type { Keeper } from '../../core/Keeper';
import type { Player } from '../../player/Player';
import { powerOf, troopHeroes } from '../../player/troops';
import { rivalOf } from '../../world/rivals';
import { keepMatch } from './history';
import { FOUNDERS, holderOf, stageOf, swapPlaces } from './ladder';
import { challengesLeft, ownPlace, strongestTeams, updateIncome } from './state';

declare module '../../world/World' {
  interface Letters {
    /** `lostTo` is the defender's new place, if the match has cost him the old one. */
    pinnacleDefence: { lostTo?: number; time: number };
  }
}

/** Presets with at least this much progress have climbed to opponents of their own strength. */
const SEEDED_FROM = 65;

const freshDay = () => ({ freeLeft: PINNACLE.freeChallenges, purchasesToday: 0 });

export const keeper: Keeper = {
  opens: ['pinnacle'],
  start: (now) => ({
    pinnacle: {
      ...freshDay(),
      best: 0,
      attack: { troops: [], pets: [] },
      defence: { troops: [], pets: [] },
      boughtLeft: 0,
      offers: [],
      box: { coins: 0, since: now, speed: 0 },
      claimed: {},
      hasUnseenMatch: false,
    },
  }),
  newDay: ({ pinnacle }) => Object.assign(pinnacle, freshDay()),

  records: (player) => ({
    fightCnt: challengesLeft(player),
    pinnacleDot: { recordDot: Number(player.pinnacle.hasUnseenMatch), rrd: Number(hasRewardWaiting(player)) },
  }),

  catchUp({ uid, pinnacle }, _now, { world }) {
    for (const record of pinnacle.matches?.reverse() ?? []) keepMatch(world, uid, record);
    delete pinnacle.matches;
  },

  receive: {
    pinnacleDefence(player, { lostTo, time }) {
      if (lostTo) updateIncome(player, lostTo, time);
      player.pinnacle.hasUnseenMatch = true;
    },
  },

  seed(player, d, { world, now }) {
    if (d < SEEDED_FROM) return;
    const troops = strongestTeams(player);
    // A preset with this much progress has also chosen its teams.
    player.pinnacle.attack = { troops, pets: [player.pet, 0, 0] };
    const power = powerOf(troops.flatMap((troop) => troopHeroes(player, troop))) / troops.length;
    const isWeaker = (place: number) => (rivalOf(holderOf(world, place).uid)?.power ?? power) < power;
    const due = FOUNDERS.findIndex((_, index) => isWeaker(index + 1)) + 1;
    const place = ownPlace({ player, world, now });
    if (!due || due >= place) return;
    swapPlaces(world, place, due);
    updateIncome(player, due, now);
    player.pinnacle.best = due;
  },
};

function hasRewardWaiting({ pinnacle: { best, claimed } }: Player) {
  return best > 0 && stageRows.some(({ id, stage }) => stage <= stageOf(best) && !claimed[id]);
}
