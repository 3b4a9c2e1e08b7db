/** The heroes. `bulk` above 1 trades attack for life; `talentType` also picks the skill's picture. */
import type { HeroRow } from '#game/data/tables';
import { type Unit, unitRow } from './classes';
import { FIGURE_IDS, type Figure } from './figureIds';
import { QUALITIES, type Quality } from './qualities';
import { type SkillKind, skillRows } from './skills';

interface Hero extends Pick<Unit, 'camp' | 'size' | 'shot' | 'hit'> {
  quality: Quality;
  bulk: number;
  talentType: number;
  skill: SkillKind;
}

const HEROES: Partial<Record<Figure, Hero>> = {
  pail: { camp: 2, quality: 1, bulk: 1.05, talentType: 101, skill: 'parry' },
  crumb: { camp: 1, quality: 2, bulk: 1.05, talentType: 112, skill: 'heavyBlow', size: 1.06 },
  stump: { camp: 3, quality: 2, bulk: 1.2, talentType: 119, skill: 'secondWind', size: 1.08 },
  nap: { camp: 4, quality: 3, bulk: 1.1, talentType: 102, skill: 'parry' },
  cluck: { camp: 1, quality: 5, bulk: 0.9, talentType: 105, skill: 'luckyBlow', size: 1.04, hit: 'slash' },
  marina: { camp: 2, quality: 5, bulk: 1, talentType: 108, skill: 'heavyBlow', hit: 'slash' },

  ladle: { camp: 1, quality: 1, bulk: 1.05, talentType: 125, skill: 'mend', shot: 'bread' },
  buzz: { camp: 3, quality: 2, bulk: 0.95, talentType: 126, skill: 'mend', shot: 'poison' },
  brr: { camp: 2, quality: 3, bulk: 1.15, talentType: 120, skill: 'mendAll', size: 1.14, shot: 'ice' },
  boo: { camp: 4, quality: 3, bulk: 0.9, talentType: 121, skill: 'wither', size: 0.92, shot: 'spark' },
  morel: { camp: 3, quality: 5, bulk: 1, talentType: 122, skill: 'mendAll', size: 1.02, shot: 'note' },
  bella: { camp: 4, quality: 5, bulk: 1.05, talentType: 127, skill: 'mendAll', size: 1.08, shot: 'note' },

  twig: { camp: 3, quality: 3, bulk: 1, talentType: 131, skill: 'heavyBlow', shot: 'arrow' },
  boom: { camp: 1, quality: 4, bulk: 0.9, talentType: 140, skill: 'heavyBlow', size: 0.94, shot: 'bullet' },
  waddles: { camp: 2, quality: 2, bulk: 1.1, talentType: 133, skill: 'luckyBlow', size: 0.92, shot: 'arrow' },
  meg: { camp: 2, quality: 3, bulk: 1.05, talentType: 134, skill: 'wither', shot: 'bolt' },
  jingles: { camp: 4, quality: 1, bulk: 1, talentType: 132, skill: 'luckyBlow', shot: 'bolt' },
  pepper: { camp: 1, quality: 1, bulk: 0.95, talentType: 139, skill: 'heavyBlow', size: 0.92, shot: 'bullet' },

  spore: { camp: 3, quality: 1, bulk: 1, talentType: 150, skill: 'wither', shot: 'poison' },
  hex: { camp: 4, quality: 2, bulk: 1, talentType: 147, skill: 'luckyBlow', shot: 'poison' },
  cinder: { camp: 1, quality: 3, bulk: 0.9, talentType: 152, skill: 'heavyBlow', shot: 'fire' },
  bubbles: { camp: 2, quality: 4, bulk: 1.1, talentType: 142, skill: 'heavyBlow', shot: 'ice' },
  nibble: { camp: 4, quality: 4, bulk: 1, talentType: 148, skill: 'drain', size: 1.04, shot: 'bite' },
  ribbit: { camp: 3, quality: 4, bulk: 1.05, talentType: 151, skill: 'luckyBlow', shot: 'spark' },
};

const entries = Object.entries(HEROES) as [Figure, Hero][];

/** The heroes that a player can own. */
export const heroRows: HeroRow[] = entries.map(([figure, hero]) => {
  const { strength } = QUALITIES[hero.quality];
  const heroType = Math.floor(FIGURE_IDS[figure] / 100);
  return unitRow(figure, { ...hero, heroType, attack: strength / hero.bulk, life: strength * hero.bulk });
});

export const heroSkills = entries.flatMap(([, hero]) => skillRows(hero.talentType, hero.skill, hero.quality));
