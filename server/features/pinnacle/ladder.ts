/**
 * Who holds which place; places count from 1 at the top, through all stages.
 * Only places that have changed hands are stored, so nothing here grows with the number of accounts.
 */
import { LADDER_STAGES, PINNACLE, stageRows } from '#config/pinnacle';
import type { LadderPlace } from '#game/data/records';
import { RIVALS, type Rival, zoneOf } from '../../world/rivals';
import type { World } from '../../world/World';

export interface Holder {
  uid: number;
  zone: number;
}

declare module '../../world/World' {
  interface Documents {
    /** Who holds a place, by the place. */
    ladderHolder: Holder;
    /** An account's place, by uid. */
    ladderPlace: { place: number };
    ladderLength: { places: number };
  }
}

/** The first holders of the places: computer players, the strongest first. */
export const FOUNDERS = RIVALS.filter(({ d }) => d >= PINNACLE.nearestRival).sort((a, b) => b.power - a.power);

const holderFor = (rival: Rival): Holder => ({ uid: rival.uid, zone: zoneOf(rival) });

export const lengthOf = (world: World) => world.get('ladderLength', 0)?.places ?? FOUNDERS.length;

/** The holder of a place that exists on the ladder. */
export const holderOf = (world: World, place: number) =>
  world.get('ladderHolder', place) ?? holderFor(FOUNDERS[place - 1]);

/** A player's place; 0 for somebody who is not on the ladder. */
export const placeOf = (world: World, uid: number) =>
  world.get('ladderPlace', uid)?.place ?? FOUNDERS.findIndex((rival) => rival.uid === uid) + 1;

export function addLast(world: World, holder: Holder): number {
  const places = lengthOf(world) + 1;
  world.put('ladderLength', 0, { places });
  seat(world, holder, places);
  return places;
}

export function swapPlaces(world: World, one: number, other: number) {
  const [first, second] = [holderOf(world, one), holderOf(world, other)];
  seat(world, first, other);
  seat(world, second, one);
}

function seat(world: World, holder: Holder, place: number) {
  world.put('ladderHolder', place, holder);
  world.put('ladderPlace', holder.uid, { place });
}

const placesAbove = (stage: number) => LADDER_STAGES.slice(stage).reduce((sum, { places }) => sum + places, 0);

export const stageOf = (place: number) => LADDER_STAGES.findIndex((_, index) => place > placesAbove(index + 1)) + 1;

export function ladderPlaceAt(place: number): LadderPlace {
  const stage = stageOf(place);
  const [grade, level] = stageRows[stage - 1].receiveCondition;
  return { grade, level, rank: place - placesAbove(stage) };
}

export function bestPlacesOf(world: World, stage: number, most: number): number[] {
  const above = placesAbove(stage);
  const length = Math.min(most, LADDER_STAGES[stage - 1].places, lengthOf(world) - above);
  return Array.from({ length }, (_, index) => above + index + 1);
}

export function speedAt(place: number): number {
  const stage = stageOf(place);
  const { places, speed } = LADDER_STAGES[stage - 1];
  // The better half of a stage earns more. The lowest stage has no end, so its half is counted from its first holders.
  const size = Math.min(places, FOUNDERS.length - placesAbove(stage));
  return speed + Number(ladderPlaceAt(place).rank <= size / 2);
}
