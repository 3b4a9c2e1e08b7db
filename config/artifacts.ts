/** The artifacts: three of each quality. Their values are shares of a hero's own. */
import type { ArtifactRow, GoodsRow } from '#game/data/tables';
import { toPlaces, upTo } from './numbers';
import type { TableShare } from './tableShare';

const KINDS_PER_QUALITY = 3;
/** The main attribute, from quality 1 on. */
const STRENGTH = [0.03, 0.05, 0.08, 0.12];
export const ARTIFACT_ATTRIBUTES = ['damagePre', 'lifeLimit'];
/** Behind all other goods. */
const FIRST_SORT = 1000;

export const artifacts: ArtifactRow[] = upTo(STRENGTH.length * KINDS_PER_QUALITY).map((artifactId) => {
  const quality = Math.ceil(artifactId / KINDS_PER_QUALITY);
  return {
    artifactId,
    artifactType: artifactId,
    name: `ARTIFACT_NAME_${artifactId}`,
    quality,
    addAttributes: [ARTIFACT_ATTRIBUTES[artifactId % ARTIFACT_ATTRIBUTES.length]],
    addAttributesNum: [STRENGTH[quality - 1]],
    randomSkillId: [],
  };
});

/** The most that one of an instance's random attributes can be. */
export const randomAttributeLimit = ({ addAttributesNum }: ArtifactRow) => toPlaces(addAttributesNum[0] / 3, 3);

const goodTools: GoodsRow[] = artifacts.map(({ artifactId, name, quality }) => ({
  type: `special${artifactId}`,
  name,
  description: `WISH_RATE_ARTIFACT_${quality}`,
  sort: FIRST_SORT - artifactId,
  redType: 0,
  display: 1,
  displayGoods: 0,
}));

export const tables: TableShare = { artifacts, goodTools };
