/** The fight for a campaign stage: who stands there, and what a win brings. */
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import type { StageRow } from '#game/data/tables';
import { enemyOfStage } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { campaignRecord } from '../../player/campaign';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { couldHaveWon } from './plausibility';

const NOT_THIS_STAGE = {
  en: 'This stage is not open.',
  zh: '该关卡当前无法挑战',
  tw: '該關卡目前無法挑戰',
  id: 'Tahap ini tidak terbuka.',
};

export const stageFight: Feature = {
  barrier_show: ({ player }) => enemyOfStage(configFile, openStage(player)),

  barrier_end({ player, form, now }) {
    const stage = openStage(player);
    if (form.int('id') !== stage.id) refuse(NOT_THIS_STAGE);
    const isClaimed = form.flag('win');
    const isWon = isClaimed && couldHaveWon(player, enemyOfStage(configFile, stage).enemyHeroes, now);
    player.fightSince = 0;
    const rewards = isWon ? winStage(player) : {};
    return { rewards, flag: Number(isClaimed && !isWon), barrierInfo: campaignRecord(player) };
  },
};

/** Pays the current stage and moves on. A chapter's last stage stays the current one until the player goes on. */
export function winStage(player: Player): Rewards {
  const stage = currentStage(player);
  const following = configFile.barrierConfig[configFile.barrierConfig.indexOf(stage) + 1];
  if (!following) player.barrier.full = 1;
  else if (following.map !== stage.map) player.barrier.next = 1;
  else standAt(player, following);
  return grant(player, rewardsOfRow(stage));
}

export function standAt(player: Player, { id, map, largeLevel, smallLevel }: StageRow) {
  Object.assign(player.barrier, { id, map, largeLevel, smallLevel, next: 0 });
}

function currentStage(player: Player): StageRow {
  const stage = configFile.barrierConfig.find(({ id }) => id === player.barrier.id);
  if (!stage) throw new Error(`The configuration has no stage ${player.barrier.id}.`);
  return stage;
}

function openStage(player: Player): StageRow {
  const stage = currentStage(player);
  const { next, full } = player.barrier;
  return next || full || player.level < stage.teamLevel ? refuse(NOT_THIS_STAGE) : stage;
}
