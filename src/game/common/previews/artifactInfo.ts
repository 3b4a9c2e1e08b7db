/** What can be told about an artifact: one of the player's own, or one that is still to be won. */

import { numberAfter } from '#game/data/goodsKey';
import {
  getArtifactDataByUid,
  getArtifactInfoById,
  getArtifactSkillById,
  getArtifactSpecified,
  getArtifactUpgrade,
} from '#game/data/lookups/artifacts';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import type { ArtifactInstance } from '#game/data/records';
import type { ArtifactRow, ArtifactSkillRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { getPropUnit, showPropReal } from '#game/i18n/numberFormat';
import { ARTIFACT_HEAD } from '../cells/goodsLook';

export const HIDDEN = '???';

export interface ArtifactInfo {
  name: string;
  quality: number;
  mainAttribute: string;
  randomAttributes: string[];
  skill: ArtifactSkillRow | 'hidden' | 'none';
  /** A hero's id; 0 when nobody wears it. */
  wearer: number;
}

export function artifactInfo(key: string, num: number): ArtifactInfo {
  if (key === ARTIFACT_HEAD) return instanceInfo(getArtifactDataByUid(num));
  const isSpecified = key.includes('heroArtifact');
  const row = isSpecified
    ? getArtifactSpecified(numberAfter('heroArtifact', key))
    : getArtifactInfoById(numberAfter('special', key));
  const skillId = row?.randomSkillId?.[0];
  const skill = skillId === undefined ? 'none' : isSpecified ? skillOf(skillId) : 'hidden';
  return { ...rowInfo(row, key, 0), randomAttributes: [HIDDEN, HIDDEN], skill, wearer: 0 };
}

/** "ATK:+1584"; `bonus` is the share that the artifact's level adds. */
function attributeLine(attribute: string, value: number, bonus = 0) {
  const row = getAttrInfoByStr(attribute);
  const name = row ? i18n.t(row.describe) : attribute;
  return `${name}:+${showPropReal(value * (1 + bonus), row?.type ?? 0)}${getPropUnit(attribute)}`;
}

/** What can be told about an artifact that the player or another player owns. */
export function instanceInfo(
  artifact?: Omit<ArtifactInstance, 'uuid' | 'exp' | 'hero'> & { hero?: number },
): ArtifactInfo {
  const row = artifact && getArtifactInfoById(artifact.artifactId);
  const bonus = (row && getArtifactUpgrade(row.quality)[artifact.level]?.attributeBonus) ?? 0;
  return {
    ...rowInfo(row, HIDDEN, bonus),
    randomAttributes: (artifact?.randAttrs ?? [])
      .flatMap((attributes) => Object.entries(attributes))
      .map(([attribute, value]) => attributeLine(attribute, value, bonus)),
    skill: artifact?.randSkill ? skillOf(artifact.randSkill) : 'none',
    wearer: artifact?.hero ?? 0,
  };
}

function rowInfo(row: ArtifactRow | undefined, fallbackName: string, bonus: number) {
  if (!row) return { name: fallbackName, quality: 0, mainAttribute: HIDDEN };
  const mainAttribute = attributeLine(row.addAttributes[0], row.addAttributesNum[0], bonus);
  return { name: i18n.t(row.name), quality: row.quality, mainAttribute };
}

const skillOf = (id: number) => (id && getArtifactSkillById(id)) || 'hidden';
