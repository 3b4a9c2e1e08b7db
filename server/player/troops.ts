/** Troops of the player's own heroes. */
import type { FightHero, Hero, Side, Troop } from '#game/data/records';
import { sideOf } from '#game/rules/enemySide';
import { keepers } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { heroRecords } from './heroes';
import type { Player } from './Player';

export const TROOP_SLOTS = 5;

const NO_SUCH_TROOP = {
  en: 'This team cannot be deployed.',
  zh: '无法使用该阵容',
  tw: '無法使用該陣容',
  id: 'Tim ini tidak bisa diturunkan.',
};

/** Refuses the request unless each troop has five slots and a hero, and all heroes are the player's and differ. */
export function requireOwnTroops(player: Player, ...troops: Troop[]) {
  const fielded = troops.flat().filter(Boolean);
  const owned = player.heroes.filter(({ uuid }) => fielded.includes(uuid));
  const isFormed = troops.every((troop) => troop.length === TROOP_SLOTS && troop.some(Boolean));
  if (!isFormed || owned.length !== fielded.length) refuse(NO_SUCH_TROOP);
}

export function troopHeroes(player: Player, troop = player.troop): Hero[] {
  const heroes = heroRecords(player);
  return troop.flatMap((id) => heroes.find(({ uuid }) => uuid === id) ?? []);
}

export function troopSide(player: Player, troop = player.troop, pet = player.pet): Side {
  return { ...sideOf(troopHeroes(player, troop), player.level), pet, ...petFields(player) };
}

const petFields = (player: Player): Partial<Side> =>
  Object.assign({}, ...keepers().map((keeper) => keeper.petFields?.(player)));

/** The main troop's power, as shown above a fight. */
export const shownPower = (player: Player, heroes: FightHero[] = troopHeroes(player)) =>
  powerWithPet({ heroes, pet: player.pet, ...petFields(player) });

export const powerWithPet = ({ heroes, pet, petAdd }: Pick<Side, 'heroes' | 'pet'> & Partial<Side>) =>
  Math.round(powerOf(heroes) * (1 + (petAdd?.[pet]?.ratio ?? 0)));

export const powerOf = (heroes: readonly FightHero[]) => heroes.reduce((sum, hero) => sum + hero.power, 0);
