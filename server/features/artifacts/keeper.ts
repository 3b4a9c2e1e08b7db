/** The artifacts that a player owns: how they are made, and what they give to their wearers. */
import { ARTIFACT_LUCK, ARTIFACT_QUALITIES, artifactGoods, artifactSteps, artifacts } from '#config/artifacts';
import { type Curve, interpolate, toDecimals } from '#config/numbers';
import type { ArtifactInstance } from '#game/data/records';
import type { ArtifactRow } from '#game/data/tables';
import { topLevel } from '#game/rules/artifacts';
import { sumOfBonuses } from '#game/rules/heroBonus';
import { between, pick, shuffled } from '../../core/dice';
import type { Keeper } from '../../core/Keeper';
import { ownDice, type Player } from '../../player/Player';
import { isUnlocked } from '../../player/unlocks';

declare module '../../player/Player' {
  interface FeatureState {
    /** `retired` are those that the tables no longer have. */
    artifacts: { lastUuid: number; owned: ArtifactInstance[]; unseen: number[]; retired: ArtifactInstance[] };
  }
}

/** What a preset's troop wears, by progress in the campaign. */
const SEEDED = { quality: { 60: 2, 120: 2, 240: 3 }, level: { 60: 0, 120: 8, 240: 18 } } satisfies Record<
  string,
  Curve
>;

const findRow = ({ artifactId }: ArtifactInstance) => artifacts.find((row) => row.artifactId === artifactId);

export function rowOf(artifact: ArtifactInstance): ArtifactRow {
  const row = findRow(artifact);
  if (!row) throw new Error(`The configuration has no artifact ${artifact.artifactId}.`);
  return row;
}

export const stepsOf = (artifact: ArtifactInstance) => artifactSteps(rowOf(artifact).quality);
export const wornBy = (player: Player, heroId: number) => player.artifacts.owned.find(({ hero }) => hero === heroId);

export const keeper: Keeper = {
  opens: ['artifacts'],
  start: () => ({ artifacts: { lastUuid: 0, owned: [], unseen: [], retired: [] } }),

  mend(player) {
    const all = [...player.artifacts.owned, ...player.artifacts.retired];
    player.artifacts.owned = all.filter(findRow);
    player.artifacts.retired = all.filter((artifact) => !findRow(artifact));
    for (const artifact of all) {
      if (!findRow(artifact) || !player.heroes.some(({ uuid }) => uuid === artifact.hero)) artifact.hero = 0;
      if (findRow(artifact)) artifact.level = Math.min(artifact.level, topLevel(stepsOf(artifact)));
    }
  },

  seed(player, d) {
    if (!isUnlocked(player, 'artifacts')) return;
    const rows = artifacts.filter(({ quality }) => quality === Math.round(interpolate(SEEDED.quality, d)));
    const level = Math.round(interpolate(SEEDED.level, d));
    for (const [i, hero] of player.troop.entries()) Object.assign(create(player, rows[i]), { hero, level });
    player.artifacts.unseen = [];
  },

  records: ({ artifacts: { owned, unseen } }) => ({
    backpack: { specials: owned, newArtifacts: unseen, artifactDot: Number(unseen.length > 0) },
  }),

  goods: [
    {
      keys: /^special\d+$/,
      // Artifacts are not counted: each is one of a kind, and none can be a price.
      count: () => 0,
      add(player, key, count) {
        const row = artifacts.find((one) => artifactGoods(one) === key);
        if (!row) throw new Error(`There are no goods "${key}".`);
        return Object.fromEntries(Array.from({ length: count }, () => [`${key}+${create(player, row).uuid}`, 1]));
      },
    },
  ],

  heroBonus(player, { uuid }) {
    const artifact = wornBy(player, uuid);
    if (!artifact) return {};
    const { addAttributes, addAttributesNum } = rowOf(artifact);
    const base = sumOfBonuses([{ [addAttributes[0]]: addAttributesNum[0] }, ...artifact.randAttrs]);
    const factor = 1 + stepsOf(artifact)[artifact.level].attributeBonus;
    return Object.fromEntries(Object.entries(base).map(([name, value]) => [name, value * factor]));
  },

  heroFields(player, { uuid }) {
    const artifact = wornBy(player, uuid);
    return { artifact: artifact?.uuid ?? 0, artifactSkill: artifact?.randSkill ?? 0 };
  },
};

/** The random attributes never repeat one that the artifact has anyway. */
function create(player: Player, row: ArtifactRow): ArtifactInstance {
  const { artifactId, quality, addAttributes, randomSkillId } = row;
  const random = ownDice(player);
  const { main, luck } = ARTIFACT_QUALITIES[quality - 1];
  const [least, most] = ARTIFACT_LUCK.spread;
  const randAttrs = shuffled(random, Object.entries(ARTIFACT_LUCK.shares))
    .filter(([name]) => !addAttributes.includes(name))
    .slice(0, luck)
    .map(([name, share]) => ({ [name]: toDecimals(main * share * between(random, least, most), 3) }));
  const randSkill = randomSkillId.length > 0 ? pick(random, randomSkillId) : 0;
  const artifact = { uuid: ++player.artifacts.lastUuid, artifactId, level: 0, exp: 0, hero: 0, randAttrs, randSkill };
  player.artifacts.owned.push(artifact);
  player.artifacts.unseen.push(artifact.uuid);
  return artifact;
}
