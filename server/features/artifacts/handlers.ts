/** Artifacts are worn, moved, looked at and fed. */
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import { afterFeeding, DUSTS, dustExp, materialExp, topLevel } from '#game/rules/artifacts';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { charge, grant } from '../../player/goods';
import { heroRecords, ownHero } from '../../player/heroes';
import type { Player } from '../../player/Player';
import { requireUnlocked } from '../../player/unlocks';
import { stepsOf, wornBy } from './keeper';

const NOT_OWNED = {
  en: 'You do not have this artifact.',
  zh: '未拥有该神器',
  tw: '未擁有該神器',
  id: 'Kamu tidak memiliki artefak ini.',
};
const NO_MATERIAL = {
  en: 'This artifact cannot be used as a material.',
  zh: '该神器不能作为强化材料',
  tw: '該神器不能作為強化材料',
  id: 'Artefak ini tidak bisa dijadikan bahan.',
};
const AT_TOP = {
  en: 'The Artifact has been upgraded to the max level.',
  zh: '神器已强化至满级',
  tw: '神器已強化至滿級',
  id: 'Artefak sudah mencapai level maksimum.',
};

export const handlers: Feature = {
  /** Gives the artifact to a hero, or takes it off if that hero wears it already. */
  artifact_put({ player, form }) {
    requireUnlocked(player, 'artifacts');
    const { uuid: heroId } = ownHero(player, form.int('heroId'));
    const artifact = ownArtifact(player, form.int('artifactId'));
    const before = wornBy(player, heroId);
    if (before) before.hero = 0;
    if (before !== artifact) artifact.hero = heroId;
    // The bag hides worn artifacts, so the red dot of one that was not seen could never be put out.
    markSeen(player, [artifact.uuid]);
  },

  artifact_upgrade({ player, form }) {
    requireUnlocked(player, 'artifacts');
    const rates = configFile.constConfig;
    const artifact = ownArtifact(player, form.int('artifactId'));
    const dust = form.ints('dust');
    const uuids = form.distinctInts('artifacts');
    const materials = uuids.map((uuid) => ownArtifact(player, uuid));
    if (dust.length !== DUSTS.length) refuse('Each kind of dust needs a count.');
    if (materials.some((one) => one === artifact || one.hero)) refuse(NO_MATERIAL);
    if (artifact.level >= topLevel(stepsOf(artifact))) refuse(AT_TOP);

    const added = [
      ...dust.map((units, kind) => units * dustExp(rates)[kind]),
      ...materials.map((one) => materialExp(stepsOf(one), one, rates)),
    ].reduce((sum, exp) => sum + exp);
    if (added === 0) refuse('Nothing was added.');
    const { level, rest, isTop, gold } = afterFeeding(stepsOf(artifact), artifact, added, rates);
    charge(player, { gold, dust1: dust[0], dust2: dust[1] });
    player.artifacts.owned = player.artifacts.owned.filter((one) => !materials.includes(one));
    markSeen(player, uuids);
    Object.assign(artifact, { level, exp: isTop ? 0 : rest });
    return { rewards: grant(player, isTop ? asDust(rest) : {}), heroes: heroRecords(player) };
  },

  artifact_new({ player, form }) {
    markSeen(player, [form.int('id')]);
  },
};

function ownArtifact(player: Player, uuid: number) {
  return player.artifacts.owned.find((one) => one.uuid === uuid) ?? refuse(NOT_OWNED);
}

function markSeen({ artifacts }: Player, uuids: number[]) {
  artifacts.unseen = artifacts.unseen.filter((uuid) => !uuids.includes(uuid));
}

function asDust(exp: number): Rewards {
  const [small, large] = dustExp(configFile.constConfig);
  return { dust1: Math.floor((exp % large) / small), dust2: Math.floor(exp / large) };
}
