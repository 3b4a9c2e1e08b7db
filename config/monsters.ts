/** Monsters and bosses. `attack` and `life` are factors on their class; a stage scales them further. */
import { HeroClass, type HeroRow } from '#game/data/tables';
import { BOSS_TOUGHNESS, type Unit, unitRow } from './classes';
import type { Figure } from './figureIds';
import { kinOf } from './kin';
import { MONSTER_SKILLS } from './skills/monsterSkills';

/** The power factors are fitted to simulated fights, so that equal sides show equal power. */
const brute = { heroType: HeroClass.Fighter, quality: 1, powerFactor: 0.8 };
const shooter = { quality: 2, attack: 0.9, life: 0.9, powerFactor: 1 };
const boss = {
  heroType: HeroClass.Fighter,
  quality: 4,
  hit: 'hit-critical',
  own: { repelResist: 0.6, repel: 80, toughness: BOSS_TOUGHNESS },
};

const MONSTERS: Partial<Record<Figure, Unit>> = {
  gloop: { ...brute, camp: 3, height: 60, attack: 0.8, life: 0.9 },
  puffcap: { ...brute, camp: 3, height: 75, attack: 0.75, life: 1 },
  snatch: { ...brute, camp: 1, height: 110, attack: 0.95, life: 0.8 },
  flapjack: { ...brute, camp: 4, height: 100, attack: 1, life: 0.7, own: { movingSpeed: 140 } },
  rattles: { ...brute, camp: 4, height: 145, attack: 0.9, life: 0.85 },
  chomps: { ...brute, camp: 2, height: 65, attack: 0.8, life: 1 },
  wick: { ...shooter, heroType: HeroClass.Mage, camp: 1, height: 85, shot: 'fire' },
  spike: { ...shooter, heroType: HeroClass.Marksman, camp: 2, height: 75, shot: 'thorn' },

  clank: { ...brute, camp: 2, height: 125, attack: 0.95, life: 0.95 },
  toot: { ...brute, camp: 1, height: 135, attack: 0.9, life: 0.95, powerFactor: 1 },
  tome: { ...shooter, heroType: HeroClass.Mage, camp: 4, height: 135, shot: 'spark' },
  snare: { ...shooter, heroType: HeroClass.Marksman, camp: 3, height: 125, shot: 'arrow', powerFactor: 1.1 },
  penny: { ...brute, camp: 1, height: 65, attack: 0.8, life: 1 },
  quiz: { ...shooter, heroType: HeroClass.Mage, camp: 2, height: 90, shot: 'spark' },
  rivet: { ...brute, camp: 4, height: 75, attack: 0.75, life: 1 },
  bramble: { ...shooter, heroType: HeroClass.Support, camp: 3, height: 75, shot: 'thorn' },
  murk: { ...brute, camp: 4, height: 60, attack: 0.8, life: 0.9 },
  gloom: { ...shooter, heroType: HeroClass.Mage, camp: 4, height: 85, shot: 'fire', powerFactor: 1.2 },
  dusk: { ...brute, camp: 4, height: 100, attack: 1, life: 0.7, own: { movingSpeed: 140 } },
  geode: { ...shooter, heroType: HeroClass.Marksman, camp: 2, height: 75, shot: 'ice', powerFactor: 1.2 },
  lode: { ...brute, camp: 2, height: 65, attack: 0.8, life: 1 },
  nab: { ...brute, camp: 4, height: 130, attack: 0.95, life: 0.8 },

  gulp: { ...boss, camp: 1, height: 218, attack: 1.3, life: 3, powerFactor: 0.95 },
  grumbo: { ...boss, camp: 3, height: 285, attack: 1.45, life: 2.7, powerFactor: 1.35 },
  scorch: { ...boss, camp: 4, height: 248, attack: 1.6, life: 2.5 },
};

const kinds = (Object.entries(MONSTERS) as [Figure, Unit][]).map(([figure, unit]) =>
  unitRow(figure, { ...unit, talentType: MONSTER_SKILLS[figure]?.talentType }),
);

export const monsterRows: HeroRow[] = [...kinds, ...kinOf(kinds)];
