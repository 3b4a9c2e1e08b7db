/** Where a troop stands, and what its units are made from. */
import type { FightHero } from '#game/data/records';
import { CAMP, type Camp, EDGE } from './constants';
import type { FightSide, Point, UnitData } from './contract';
import { calculateHeroProp } from './unit/stats';

export const TROOP_SIZE = 5;
const MARGIN = 50;
const SPACING = 40;

const homeward = (camp: Camp) => (camp === CAMP.MINE ? -1 : 1);

/** Place 0 is at the back. */
export const placeOf = (camp: Camp, place: number): Point => ({
  x: homeward(camp) * (EDGE - MARGIN - SPACING * place),
  y: 0,
});

/** Where the entrance walk begins: off the screen, in the same order as the places. */
export const entranceOf = (camp: Camp, place: number, troopSize: number): Point => ({
  x: homeward(camp) * (EDGE + MARGIN + SPACING * (troopSize - 1 - place)),
  y: 0,
});

/** From the back to the front. The keys of the check log and the enemy's camp lights follow this order. */
export function inBattleOrder(heroes: readonly FightHero[]): FightHero[] {
  const range = (hero: FightHero) => hero.attrs.find(({ type }) => type === 'attackRange')?.num ?? 0;
  return heroes.toSorted((a, b) => range(b) - range(a) || b.uuid - a.uuid);
}

export const checkKey = (heroId: number, place: number) => 100 * heroId + place;

export const isFit = ({ uuid }: FightHero, { blood }: FightSide) => (blood?.[uuid] ?? 1) > 0;

/** What a hero's record says about its unit. */
export function recordData(hero: FightHero, side: FightSide, opponent: FightSide) {
  return {
    prop: {
      ...calculateHeroProp(hero.attrs, hero.power, opponent.finalLifeRecovery),
      remainHp: side.blood?.[hero.uuid],
    },
    scale: side.scales?.[hero.uuid],
    lvl: side.teamLevel,
    equipData: Object.fromEntries(hero.equip.map(({ pos, level }) => [pos, level])),
    artifactSkillId: hero.artifact ? hero.artifactSkill : 0,
  } satisfies Partial<UnitData>;
}

/** The place that lies at `x`, on either side. */
export const placeNumber = (x: number) => Math.round((EDGE - MARGIN - Math.abs(x)) / SPACING);
