/** The heroes. `bulk` above 1 trades attack for life. */
import type { HeroRow } from '#game/data/tables';
import { type Unit, unitRow } from './classes';
import { FIGURE_IDS, type Figure } from './figureIds';
import { QUALITIES, type Quality } from './qualities';
import { HERO_SKILLS } from './skills/heroSkills';

interface Hero extends Pick<Unit, 'camp' | 'height' | 'shot' | 'hit'> {
  quality: Quality;
  bulk: number;
}

const HEROES: Partial<Record<Figure, Hero>> = {
  pail: { camp: 2, quality: 1, bulk: 1.05, height: 105 },
  crumb: { camp: 1, quality: 2, bulk: 1.05, height: 150 },
  stump: { camp: 3, quality: 2, bulk: 1.05, height: 140 },
  nap: { camp: 4, quality: 3, bulk: 1.1, height: 140 },
  cluck: { camp: 1, quality: 5, bulk: 0.9, height: 135, hit: 'slash' },
  marina: { camp: 2, quality: 5, bulk: 1, height: 105, hit: 'slash' },

  ladle: { camp: 1, quality: 1, bulk: 1.05, height: 120, shot: 'bread' },
  buzz: { camp: 3, quality: 2, bulk: 0.95, height: 115, shot: 'poison' },
  brr: { camp: 2, quality: 3, bulk: 1.15, height: 130, shot: 'ice' },
  boo: { camp: 4, quality: 3, bulk: 0.9, height: 90, shot: 'spark' },
  morel: { camp: 3, quality: 5, bulk: 1, height: 155, shot: 'note' },
  bella: { camp: 4, quality: 5, bulk: 1.05, height: 140, shot: 'note' },

  twig: { camp: 3, quality: 3, bulk: 1, height: 125, shot: 'arrow' },
  boom: { camp: 1, quality: 4, bulk: 0.9, height: 100, shot: 'bullet' },
  waddles: { camp: 2, quality: 2, bulk: 1.1, height: 95, shot: 'arrow' },
  meg: { camp: 2, quality: 3, bulk: 1.05, height: 135, shot: 'bolt' },
  jingles: { camp: 4, quality: 1, bulk: 1, height: 140, shot: 'bolt' },
  pepper: { camp: 1, quality: 1, bulk: 0.95, height: 100, shot: 'bullet' },

  spore: { camp: 3, quality: 1, bulk: 1, height: 135, shot: 'poison' },
  ribbit: { camp: 3, quality: 2, bulk: 1.05, height: 160, shot: 'spark' },
  cinder: { camp: 1, quality: 3, bulk: 0.9, height: 130, shot: 'fire' },
  bubbles: { camp: 2, quality: 4, bulk: 1.1, height: 105, shot: 'ice' },
  hex: { camp: 4, quality: 4, bulk: 1, height: 160, shot: 'poison' },
  nibble: { camp: 4, quality: 4, bulk: 1, height: 110, shot: 'bite' },
};

const entries = Object.entries(HEROES) as [Figure, Hero][];

/** The heroes that a player can own. */
export const heroRows: HeroRow[] = entries.map(([figure, hero]) => {
  const { strength } = QUALITIES[hero.quality];
  const heroType = Math.floor(FIGURE_IDS[figure] / 100);
  return unitRow(figure, {
    ...hero,
    heroType,
    talentType: HERO_SKILLS[figure]?.talentType,
    attack: strength / hero.bulk,
    life: strength * hero.bulk,
  });
});

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** The average hero at level 1. Pets and the statue add shares of its life and attack. */
export const ORDINARY_HERO = {
  life: mean(heroRows.map(({ life }) => life)),
  attack: mean(heroRows.map(({ physicsDamage, magicDamage }) => physicsDamage + magicDamage)),
};
