/** The player's artifacts. Each "special<id>" that is granted becomes an instance of its own. */
import { ARTIFACT_ATTRIBUTES, artifacts, randomAttributeLimit } from '#config/artifacts';
import { toPlaces } from '#config/numbers';
import { numberAfter } from '#game/data/goodsKey';
import type { ArtifactInstance, Rewards } from '#game/data/records';
import { between, pick, shuffled } from '../core/dice';
import type { Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { ownDice, type Player } from '../player/Player';

declare module '../player/Player' {
  interface FeatureState {
    /** `unseen` are those that the bag marks as new. */
    artifacts: { lastUuid: number; owned: ArtifactInstance[]; unseen: number[] };
  }
}

export const keeper: Keeper = {
  start: () => ({ artifacts: { lastUuid: 0, owned: [], unseen: [] } }),
  records: ({ artifacts: { owned, unseen } }) => ({
    backpack: { specials: owned, newArtifacts: unseen, artifactDot: Number(unseen.length > 0) },
  }),
  goods: [
    {
      keys: /^special\d+$/,
      count: (player, key) => player.artifacts.owned.filter((one) => `special${one.artifactId}` === key).length,
      add: (player, key, count) => Object.assign({}, ...Array.from({ length: count }, () => forge(player, key))),
    },
  ],
};

export const handlers: Feature = {
  artifact_new({ player: { artifacts: own }, form }) {
    const { uuid } = form.row('id', own.owned, 'uuid');
    own.unseen = own.unseen.filter((unseen) => unseen !== uuid);
  },
};

/** From quality 2 on it is found with one random attribute, from 3 on with two. */
function forge(player: Player, key: string): Rewards {
  const row = artifacts.find(({ artifactId }) => artifactId === numberAfter('special', key));
  if (!row) throw new Error(`There are no goods "${key}".`);
  const random = ownDice(player);
  const limit = randomAttributeLimit(row);
  const randAttrs = shuffled(random, ARTIFACT_ATTRIBUTES)
    .slice(0, row.quality - 1)
    .map((attribute) => ({ [attribute]: toPlaces(between(random, limit / 2, limit), 3) }));
  const randSkill = pick(random, row.randomSkillId) ?? 0;
  const uuid = ++player.artifacts.lastUuid;
  player.artifacts.owned.push({ uuid, artifactId: row.artifactId, level: 0, exp: 0, hero: 0, randAttrs, randSkill });
  player.artifacts.unseen.push(uuid);
  return { [`${key}+${uuid}`]: 1 };
}
