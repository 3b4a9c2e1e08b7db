/** How the towers take part in what all features share, such as new days and records. */
import { TOWER_ENERGY, TOWER_FLOORS } from '#config/tower';
import type { Keeper } from '../../core/Keeper';
import { unpaidStart } from '../../player/fights';
import { isUnlocked } from '../../player/unlocks';
import { floorsWithin, publishFloors } from './ranks';
import { energyRecord, MAIN_TOWER, refillEnergy, towerRecord } from './state';

const noFloors = () => TOWER_FLOORS.map(() => 0);

/**
 * A preset has climbed to this share of what its progress in the campaign allows, so that it can win some more fights.
 */
const SEEDED_SHARE = 0.85;

export const keeper: Keeper = {
  opens: ['tower', 'sideTowers'],
  start: (now) => ({
    tower: {
      cleared: noFloors(),
      today: noFloors(),
      energy: TOWER_ENERGY.most,
      refillSince: now,
      starts: TOWER_FLOORS.map(unpaidStart),
      energyAtStart: 0,
    },
  }),
  records: (player, now) => ({ tower: towerRecord(player, now), ...energyRecord(player, now) }),
  standings: { towerFloor: (player) => player.tower.cleared[MAIN_TOWER] },
  catchUp: refillEnergy,

  newDay({ tower }) {
    tower.today = noFloors();
  },

  seed(player, d, { world }) {
    if (!isUnlocked(player, 'tower')) return;
    player.tower.cleared = TOWER_FLOORS.map((_, tower) => floorsWithin(tower, d * SEEDED_SHARE));
    for (const tower of TOWER_FLOORS.keys()) publishFloors(world, player, tower);
  },
};
