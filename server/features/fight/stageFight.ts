/** The fight for a campaign stage: who stands there, and what a win brings. */
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import type { StageRow } from '#game/data/tables';
import { enemyOfStage } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { campaignRecord, moveToStage } from '../../player/campaign';
import { addDeed } from '../../player/deeds';
import { endFight } from '../../player/fights';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';

export const NOT_THIS_STAGE = {
  en: 'This stage is not open.',
  zh: '该关卡当前无法挑战',
  tw: '該關卡目前無法挑戰',
  id: 'Stage ini tidak terbuka.',
};

export const handlers: Feature = {
  barrier_show: ({ player }) => enemyOfStage(configFile, openStage(player)),

  barrier_end(call) {
    const { player, form } = call;
    if (hasWon(player, form.int('id'))) refuseSilently('Won already.');
    const stage = openStage(player);
    if (form.int('id') !== stage.id) refuse(NOT_THIS_STAGE);
    const { isWon, flag } = endFight(call, { enemies: enemyOfStage(configFile, stage).enemyHeroes.heroes });
    return { rewards: isWon ? winStage(player) : {}, flag, barrierInfo: campaignRecord(player) };
  },
};

/** Pays the current stage and moves on. A chapter's last stage stays the current one until the player goes on. */
export function winStage(player: Player): Rewards {
  const stage = currentStage(player);
  const following = configFile.barrierConfig[configFile.barrierConfig.indexOf(stage) + 1];
  if (!following) player.barrier.full = 1;
  else if (following.map !== stage.map) player.barrier.next = 1;
  else moveToStage(player, following);
  addDeed(player, 'stageWon');
  return grant(player, rewardsOfRow(stage));
}

function currentStage(player: Player): StageRow {
  const stage = configFile.barrierConfig.find(({ id }) => id === player.barrier.id);
  if (!stage) throw new Error(`The configuration has no stage ${player.barrier.id}.`);
  return stage;
}

const hasWon = ({ barrier }: Player, id: number) =>
  id < barrier.id || (id === barrier.id && Boolean(barrier.next || barrier.full));

function openStage(player: Player): StageRow {
  const stage = currentStage(player);
  const { next, full } = player.barrier;
  return next || full || player.level < stage.teamLevel ? refuse(NOT_THIS_STAGE) : stage;
}
