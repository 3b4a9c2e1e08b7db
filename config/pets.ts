/** The pets. A row's place in the list is its id, so new ones go to the end. */
import type { PetRow } from '#game/data/tables';
import { levelFactor } from '#game/rules/heroAttributes';
import { ORDINARY_HERO } from './heroes';
import { ACTIVE_SKILLS, PASSIVE_SKILLS } from './skills/petSkills';
import { UNLOCKS } from './unlocks';

type Pet = [name: string, breed: string, rank: number, keyof typeof ACTIVE_SKILLS, ...(keyof typeof PASSIVE_SKILLS)[]];

const PETS: Pet[] = [
  ['nugget', 'nugget', 1, 'scratch'],
  ['bizz', 'bizz', 2, 'snake', 'power1'],
  ['mochi', 'mochi', 3, 'bubble', 'guard1'],
  ['brew', 'brew', 3, 'purify', 'guard1'],
  ['lumi', 'lumi', 4, 'thunder', 'power2'],
  ['puff', 'puff', 5, 'meteor', 'power2', 'guard2'],
  ['pepita', 'lumi', 1, 'fangs'],
  ['crumpet', 'mochi', 1, 'ram'],
  ['drip', 'brew', 1, 'leaf'],
  ['minty', 'bizz', 2, 'leaf', 'guard1'],
  ['soot', 'mochi', 2, 'maw', 'power1'],
  ['wobble', 'lumi', 2, 'iceBlock', 'guard1'],
  ['fizz', 'bizz', 3, 'battery', 'power1'],
  ['omelette', 'nugget', 3, 'spikes', 'power1'],
  ['earl', 'brew', 4, 'sprout', 'guard2'],
  ['cloudia', 'mochi', 4, 'tornado', 'guard2'],
  ['clementine', 'nugget', 4, 'owl', 'power2'],
  ['jam', 'lumi', 5, 'ghost', 'power2', 'magnet'],
  ['pearl', 'mochi', 5, 'bubble', 'guard2', 'magnet'],
  ['sting', 'bizz', 5, 'snake', 'power2', 'bloodRain'],
  ['ember', 'puff', 6, 'dragon', 'power3', 'snowball'],
  ['majesty', 'bizz', 6, 'battery', 'power3', 'bloodRain'],
  ['samovar', 'brew', 6, 'ray', 'guard3', 'snowball'],
  ['nocturne', 'puff', 7, 'dragon', 'power4', 'guard3', 'bloodRain'],
  ['aurora', 'lumi', 7, 'ray', 'guard4', 'power3', 'snowball'],
  ['bun', 'mochi', 7, 'meteor', 'power4', 'guard4', 'magnet'],
];

export const breedOf = (petId: number) => PETS[petId - 1]?.[1];

const HIT_EFFECTS: Record<string, string> = { bizz: 'poison-puff', lumi: 'lightning', puff: 'fire-burst' };

/** What a fielded pet adds to each hero, as a share of an ordinary hero's life and attack. */
export const PET_SHARE = {
  ofGrade: (rank: number) => 0.01 * (rank + 1),
  ofShrine: (level: number) => 0.001 * (level - 1),
};

/** What a pet adds at the team level that opens pets, as the manual shows it. Later it grows with the heroes. */
const atFirst = (rank: number, value: number) =>
  Math.ceil(value * PET_SHARE.ofGrade(rank) * levelFactor(UNLOCKS.pets.level));

/** A pet of the lowest rank casts first after 7 seconds and then every 12. Each higher rank is a little faster. */
const ENERGY = { initialEnergy: 40, energyConsume: 100, killEnergy: 15 };
const energyReply = (rank: number) => 8 + rank / 2;

export const pets: PetRow[] = PETS.map(([name, breed, petRank, active, ...passives], index) => ({
  uuid: index + 1,
  name: `CH_${index + 1}`,
  petRank,
  petCartoon: name,
  petEffect: HIT_EFFECTS[breed] ?? 'hit',
  damage: atFirst(petRank, ORDINARY_HERO.attack),
  life: atFirst(petRank, ORDINARY_HERO.life),
  energyAbility: ACTIVE_SKILLS[active].talentType,
  touchAbility: passives.map((name) => PASSIVE_SKILLS[name].talentType),
  energyReply: energyReply(petRank),
  ...ENERGY,
}));
