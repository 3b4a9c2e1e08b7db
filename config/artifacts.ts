/** The artifacts, their levels, their random attributes, and the skills that the best of them hold. */
import type { ArtifactRow, ArtifactSkillRow, ArtifactUpgradeRow, GoodsRow } from '#game/data/tables';
import type { BonusKey } from '#game/rules/heroBonus';
import { heroRows } from './heroes';
import { toDecimals, upTo } from './numbers';
import { HERO_SKILLS } from './skills/heroSkills';
import { skillName } from './skills/skillRows';
import type { TableShare } from './tableShare';
import { artifactWorth } from './worth';

/** The qualities from 1 on. `main` is a share of attack or life, `luck` the number of random attributes. */
export const ARTIFACT_QUALITIES = [
  { main: 0.06, luck: 0, topLevel: 10, expPerLevel: 25 },
  { main: 0.1, luck: 1, topLevel: 15, expPerLevel: 30 },
  { main: 0.15, luck: 2, topLevel: 20, expPerLevel: 35 },
  { main: 0.22, luck: 2, topLevel: 30, expPerLevel: 45 },
];

/** The random attributes, each as a share of the main value; a draw varies it within `spread`. */
export const ARTIFACT_LUCK = {
  shares: { damagePre: 0.25, lifeLimit: 0.25, critical: 0.2, criticalHurt: 0.6, repelResist: 0.2, sucking: 0.1 },
  spread: [0.7, 1.3],
} satisfies { shares: Partial<Record<BonusKey, number>>; spread: number[] };

const COUNT = 24;
const SKILL_QUALITY = 4;
const BONUS_PER_LEVEL = 0.05;
/** The experience that a new artifact gives to another one, for each diamond of its worth. Dust gives twice as much. */
const EXP_PER_WORTH = 2.5;

/** An artifact's skill has the id of the hero's skill that it strengthens. */
const artifactSkills: ArtifactSkillRow[] = Object.values(HERO_SKILLS).flatMap(({ talentType }) =>
  heroRows
    .filter((hero) => hero.talentType === talentType)
    .map(({ uuid }) => ({
      randomAttributesId: talentType,
      heroId: uuid,
      name1: skillName(talentType),
      name: `HERO_FJN_${talentType}`,
    })),
);

export const artifacts: ArtifactRow[] = upTo(COUNT).map((artifactId) => {
  const kinds = ARTIFACT_QUALITIES.length;
  const quality = ((artifactId - 1) % kinds) + 1;
  return {
    artifactId,
    artifactType: artifactId,
    name: `ITEM_SQ_${artifactId}`,
    quality,
    addAttributes: [Math.ceil(artifactId / kinds) % 2 ? 'damagePre' : 'lifeLimit'],
    addAttributesNum: [ARTIFACT_QUALITIES[quality - 1].main],
    randomSkillId: quality === SKILL_QUALITY ? artifactSkills.map((skill) => skill.randomAttributesId) : [],
  };
});

const STEPS: ArtifactUpgradeRow[][] = ARTIFACT_QUALITIES.map(({ topLevel, expPerLevel }, index) =>
  [0, ...upTo(topLevel)].map((level) => ({
    quality: index + 1,
    level,
    attributeBonus: toDecimals(BONUS_PER_LEVEL * level, 2),
    costExp: expPerLevel * level,
    taskExp: artifactWorth(index + 1) * EXP_PER_WORTH + (expPerLevel * level * (level + 1)) / 2,
  })),
);

/** The rows of one quality, by level. */
export const artifactSteps = (quality: number) => STEPS[quality - 1];

/** The text key for an artifact of this quality, such as "Epic artifact". */
export const artifactKind = (quality: number) => `SQMS_${quality + 1}`;

export const artifactGoods = ({ artifactId }: ArtifactRow) => `special${artifactId}`;

const goodTools: GoodsRow[] = artifacts.map((row) => ({
  type: artifactGoods(row),
  name: row.name,
  description: artifactKind(row.quality),
  // Before all other goods, the best first.
  sort: -row.quality,
  redType: 0,
  display: 0,
  displayGoods: 1,
}));

export const tables: TableShare = {
  artifacts,
  artifactSkills,
  artifactUpgradeCosts: STEPS.flat(),
  goodTools,
  constConfig: { dust1Radio: 10, dust2Radio: 50, artifactExpPro: 0.8, artifactGoldConsumePro: 5 },
};
