/** The health that a side carries out of a fight. */
import type { CountById } from '#game/data/records';
import type { Camp } from './constants';
import type { Fight } from './Fight';

/** By hero id, for the whole troop: 0 for whoever fell or never took the field. */
export function healthLeft(fight: Fight, camp: Camp): CountById {
  const healthOf = (id: number) => Math.max(0, fight.campOf(camp).find(({ heroId }) => heroId === id)?.heroHp ?? 0);
  const troop = fight.side(camp).troop.filter(Boolean);
  return Object.fromEntries(troop.map((id) => [id, healthOf(id)]));
}
