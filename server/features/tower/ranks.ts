/** A ranking for each tower, by the floors cleared. */
import { floorDistance, TOWER_FLOORS } from '#config/tower';
import type { TowerRankEntry, TowerRanks } from '#game/data/records';
import type { Player } from '../../player/Player';
import { shownPower } from '../../player/troops';
import { playerCardOf } from '../../world/cards';
import type { World } from '../../world/World';
import { currentFloor, floorAfter } from './state';

const LISTED = 50;
const UNRANKED = -1;
/** The laziest computer player has climbed as far as one whose progress is this many sections less. */
const RIVAL_LAG = 8;

/** The number of floors that are no stronger than the campaign's stages at this progress. */
export const floorsWithin = (tower: number, distance: number) =>
  TOWER_FLOORS[tower].filter(({ layerNum }) => floorDistance(tower, layerNum) <= distance).length;

const nameOf = (tower: number) => `tower ${tower + 1}`;

export function publishFloors(world: World, player: Player, tower: number) {
  const cleared = player.tower.cleared[tower];
  if (cleared > 0) world.ranking(nameOf(tower)).set(player.uid, cleared);
}

export function ranksOf(world: World, player: Player, tower: number): TowerRanks {
  const ranking = world.ranking(
    nameOf(tower),
    ({ d, zeal }) => floorsWithin(tower, d - RIVAL_LAG * (1 - zeal)) || undefined,
  );
  const list = ranking.top(LISTED).flatMap(({ uid, rank, score }): TowerRankEntry[] => {
    const card = playerCardOf(world, uid);
    return card ? [{ ...card, rank, layer: floorAfter(tower, score) }] : [];
  });
  const myRank = {
    rank: ranking.rankOf(player.uid) ?? UNRANKED,
    h: player.headImg,
    n: player.name,
    p: shownPower(player),
    layer: currentFloor(player, tower),
  };
  return { list, myRank };
}
