/** Which units the skills of heroes and pets reach. Of equal ones the first in the list is taken, unless said. */
import { SKILL_TARGET as HERO, PET_SKILL_TARGET as PET } from '#game/data/tables';
import type { Source } from '../buff/source';
import { CAMP } from '../constants';
import type { BaseHero } from '../unit/BaseHero';
import { attackValue } from '../unit/stats';

type Measure = (unit: BaseHero) => number;
type Choices<Caster> = Record<number, ((caster: Caster) => BaseHero[]) | undefined>;

const enemies = ({ battleController, camp }: Source) => battleController.allPersonList.filter((u) => u.camp !== camp);
const friends = (caster: Source) =>
  caster.battleController.allPersonList.filter((unit) => unit.camp === caster.camp && unit !== caster);
/** Where one friend is chosen, other units with the caster's own hero id do not count. */
const otherHeroes = (caster: BaseHero) => friends(caster).filter(({ heroId }) => heroId !== caster.heroId);

const health: Measure = (unit) => unit.heroHp;
const attack: Measure = (unit) => attackValue(unit.live);
const advance: Measure = ({ camp, location }) => (camp === CAMP.MINE ? location.x : -location.x);
const isRanged = (unit: BaseHero) => unit.heroInfo.attackRange > 0;
const isMelee = (unit: BaseHero) => !isRanged(unit);

/** The unit with the highest value. One whose value is exactly 0 gives way to the next unit. */
function highest(units: BaseHero[], measure: Measure): BaseHero[] {
  let held: BaseHero | undefined;
  for (const unit of units) if (!held || measure(held) === 0 || measure(unit) > measure(held)) held = unit;
  return held ? [held] : [];
}

/** The unit that has lost the largest share of its health; of several equal ones the last. */
function mostWounded(units: BaseHero[]): BaseHero[] {
  const least = Math.min(...units.map((unit) => unit.healthShare));
  return units.filter((unit) => unit.healthShare === least).slice(-1);
}

/** All who have one of the two highest values; where those are equal, each of them twice. */
function highestTwo(units: BaseHero[], measure: Measure): BaseHero[] {
  const [first, second] = units.map(measure).sort((a, b) => b - a);
  const wanted = second ? [first, second] : [first];
  return units.flatMap((unit) => wanted.filter((value) => value === measure(unit)).map(() => unit));
}

export const HERO_TARGETS: Choices<BaseHero> = {
  [HERO.OWNER]: (hero) => [hero],
  [HERO.FRIENDS]: friends,
  [HERO.FRIEND_HP_PER_LESS]: (hero) => mostWounded(otherHeroes(hero)),
  [HERO.FRIEND_RANDOM]: (hero) => {
    const others = otherHeroes(hero);
    return others.length > 0 ? [hero.battleController.dice.pick(others)] : [];
  },
  [HERO.FRIEND_FRONT]: (hero) => highest(otherHeroes(hero), advance),
  [HERO.ENEMY_ALL]: enemies,
  [HERO.ENEMY_HP_LOWEST]: (hero) => highest(enemies(hero), (unit) => -health(unit)),
  [HERO.ENEMY_HP_HIGH]: (hero) => highest(enemies(hero), health),
  [HERO.ENEMY_ATTACK_HIGHEST]: (hero) => highest(enemies(hero), attack),
  [HERO.ENEMY_SYMETRIC]: (hero) => {
    const facing = enemies(hero).findLast(({ battleIndex }) => battleIndex === hero.battleIndex);
    return facing ? [facing] : highest(enemies(hero), attack);
  },
};

export const PET_TARGETS: Choices<Source> = {
  [PET.FRIENDS]: friends,
  [PET.FRIEND_HP_PER_LESS]: (pet) => mostWounded(friends(pet)),
  [PET.FRIEND_FRONT]: (pet) => highest(friends(pet), advance),
  [PET.FRIEND_SHORT]: (pet) => friends(pet).filter(isMelee),
  [PET.FRIEND_LONG]: (pet) => friends(pet).filter(isRanged),
  [PET.FRIEND_ATTACK_HIGHEST1]: (pet) => highest(friends(pet), attack),
  [PET.FRIEND_ATTACK_HIGHEST2]: (pet) => highestTwo(friends(pet), attack),
  [PET.ENEMY_ALL]: enemies,
  [PET.ENEMY_HP_PER_LESS]: (pet) => mostWounded(enemies(pet)),
  [PET.ENEMY_FRONT]: (pet) => highest(enemies(pet), advance),
  [PET.ENEMY_FRONT2]: (pet) => highestTwo(enemies(pet), advance),
  [PET.ENEMY_SHORT]: (pet) => enemies(pet).filter(isMelee),
  [PET.ENEMY_LONG]: (pet) => enemies(pet).filter(isRanged),
  [PET.ENEMY_ATTACK_HIGHEST]: (pet) => highest(enemies(pet), attack),
};
