/** How the elite stages take part in what all features share, such as new days and records. */
import { ELITE_TICKETS } from '#config/elite';
import type { Keeper } from '../../core/Keeper';
import { TROOP_SLOTS } from '../../player/troops';
import { isUnlocked } from '../../player/unlocks';
import { BOXES, eliteRecord, publishStars, stagesWithin, totalStars } from './state';

/** A preset has all stars of the stages that are this many sections behind its progress. */
const SEED_LAG = 6;

const slotsOf = (heroes: number[]) => Array.from({ length: TROOP_SLOTS }, (_, slot) => heroes[slot] ?? 0);

export const keeper: Keeper = {
  opens: ['elite'],
  start: () => ({
    elite: {
      tickets: ELITE_TICKETS.perDay,
      met: {},
      openedBoxes: [],
      troops: [slotsOf([]), slotsOf([])],
      pets: [0, 0],
      shown: 0,
      starts: {},
    },
  }),

  mend({ elite }) {
    if (elite.start?.fight) elite.starts[0] = elite.start;
    delete elite.start;
  },

  records: (player, now) => ({ counterpart: eliteRecord(player, now) }),
  standings: { eliteStars: totalStars },

  /** Refills the tickets to the day's number. A player who has more, from videos, keeps them. */
  newDay({ elite }) {
    elite.tickets = Math.max(elite.tickets, ELITE_TICKETS.perDay);
  },

  seed(player, d, { world }) {
    if (!isUnlocked(player, 'elite')) return;
    const { elite, heroes, troop } = player;
    for (const { id, threeStarsCondition } of stagesWithin(d - SEED_LAG)) elite.met[id] = [...threeStarsCondition];
    elite.openedBoxes = BOXES.filter(({ _baseStar }) => _baseStar <= totalStars(player)).map(({ id }) => id);
    // A preset's rarest heroes come last, and are its strongest.
    const bench = heroes.map(({ uuid }) => uuid).filter((id) => !troop.includes(id));
    elite.troops = [slotsOf(troop), slotsOf(bench.reverse())];
    publishStars(world, player);
  },
};
