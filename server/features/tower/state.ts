/** How far a player has climbed, and the main tower's energy. Towers count from 0, the main one. */

import { TOWER_ENERGY, TOWER_FLOORS } from '#config/tower';
import type { TowerEnergy, TowerProgress } from '#game/data/records';
import type { PaidStart } from '../../player/fights';
import type { Player } from '../../player/Player';
import { videosLeft } from '../../player/videos';

declare module '../../player/Player' {
  interface FeatureState {
    tower: {
      /** The floors cleared in each tower: ever, and today. */
      cleared: number[];
      today: number[];
      energy: number;
      /** When the wait for the next energy began. */
      refillSince: number;
      /** The last start in each tower, since a win can be reported after a fight in another one. */
      starts: PaidStart[];
      /** The energy before the last start that used some, plus what videos have added since. */
      energyAtStart: number;
    };
  }
}

export const MAIN_TOWER = 0;
export const ENERGY_VIDEO = { name: 'towerEnergy' };
const REFILL_MS = TOWER_ENERGY.refillSeconds * 1000;

export const topFloor = (tower: number) => TOWER_FLOORS[tower].length;
/** The floor on which a player stands who has cleared `cleared` floors. */
export const floorAfter = (tower: number, cleared: number) => Math.min(cleared + 1, topFloor(tower));
export const currentFloor = (player: Player, tower: number) => floorAfter(tower, player.tower.cleared[tower]);
export const isFull = (player: Player, tower: number) => player.tower.cleared[tower] >= topFloor(tower);

export function refillEnergy({ tower }: Player, now: number) {
  if (tower.energy >= TOWER_ENERGY.most) return;
  // A clock that was set back must not make the wait longer.
  tower.refillSince = Math.min(tower.refillSince, now);
  const gained = Math.floor((now - tower.refillSince) / REFILL_MS);
  tower.energy = Math.min(tower.energy + gained, TOWER_ENERGY.most);
  tower.refillSince += gained * REFILL_MS;
}

export function spendEnergy({ tower }: Player, now: number) {
  if (tower.energy >= TOWER_ENERGY.most) tower.refillSince = now;
  tower.energy--;
}

export function energyRecord(player: Player, now: number): TowerEnergy {
  const { energy, refillSince } = player.tower;
  const wait = Math.max(1, Math.ceil((refillSince + REFILL_MS - now) / 1000));
  return {
    tEnergy: energy,
    tMaxEnergy: TOWER_ENERGY.most,
    tEnergyRemainSecond: energy < TOWER_ENERGY.most ? wait : 0,
    tVideoEnergy: TOWER_ENERGY.perVideo,
    tVideoRemainCnt: videosLeft(player, ENERGY_VIDEO, now),
  };
}

export function towerRecord(player: Player, now: number): TowerProgress & TowerEnergy {
  const [layer, valdorLayer, magicLayer, huntingLayer] = TOWER_FLOORS.map((_, tower) => currentFloor(player, tower));
  const [full, valdorFull, magicFull, huntingFull] = TOWER_FLOORS.map((_, tower) => Number(isFull(player, tower)));
  const [, valdorCnt, magicCnt, huntingCnt] = player.tower.today;
  return {
    layer,
    valdorLayer,
    magicLayer,
    huntingLayer,
    full,
    valdorFull,
    magicFull,
    huntingFull,
    valdorCnt,
    magicCnt,
    huntingCnt,
    ...energyRecord(player, now),
  };
}
