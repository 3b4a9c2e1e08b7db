import { deepClone } from '#game/base/copying';
import { Data } from '../Data';
import type { ArtifactUpgradeRow } from '../tables';
import { allRows, expectRow, findRow, type Id, sameId } from './rows';

export const getArtifactDataByUid = (uuid: Id) => findRow(Data.BackpackData.specials, { uuid });
export const getArtifactSkillById = (id: Id) =>
  expectRow('artifact skill', Data.artifactSkillsConfig, { randomAttributesId: id });
export const getArtifactSpecified = (artifactId: Id) => findRow(Data.artifactSpecifiedConfig, { artifactId });

/** A copy, which the caller may change. */
export function getArtifactInfoById(artifactId: Id) {
  return deepClone(expectRow('artifact', Data.artifactsConfig, { artifactId }));
}

/** The rows of one quality by their level. */
export function getArtifactUpgrade(quality: Id): Record<number, ArtifactUpgradeRow | undefined> {
  return Object.fromEntries(allRows(Data.artifactUpgradeCostsConfig, { quality }).map((row) => [row.level, row]));
}

export function isArtifactNewShow(uuid: Id): boolean {
  return Data.BackpackData.newArtifacts?.some((listed) => sameId(listed, uuid)) ?? false;
}
