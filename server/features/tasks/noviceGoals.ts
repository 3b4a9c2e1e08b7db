/** A new player's goals. One claim takes all that are reached in a chapter. */
import { configFile } from '#config/index';
import type { NoviceGoalRecord } from '#game/data/records';
import type { NoviceTaskRow } from '#game/data/tables';
import { isSectionCleared } from '#game/rules/noviceGoals';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { grant, sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { NOTHING_TO_CLAIM } from './offered';

declare module '../../player/Player' {
  interface FeatureState {
    claimedGoals: number[];
  }
}

const GOALS = configFile.noviceBarrierTask;

export const keeper: Keeper = {
  start: () => ({ claimedGoals: [] }),
  seed(player) {
    player.claimedGoals = GOALS.filter((goal) => isReached(player, goal)).map(({ uuid }) => uuid);
  },
  records: (player) => ({ noviceGoalInfo: goalRecord(player) }),
};

export const handlers: Feature = {
  novice_got({ player }) {
    const due = dueGoals(player);
    if (due.length === 0) refuse(NOTHING_TO_CLAIM);
    player.claimedGoals.push(...due.map(({ uuid }) => uuid));
    return { rewards: grant(player, sumOf(...due.map(({ rewardType, rewardNum }) => ({ [rewardType]: rewardNum })))) };
  },
};

function goalRecord(player: Player): NoviceGoalRecord {
  const [next] = openGoals(player);
  const { display, levelType } = next ?? GOALS[GOALS.length - 1];
  return {
    display,
    hard: levelType,
    noviceGot: Object.fromEntries(player.claimedGoals.map((uuid) => [uuid, 1])),
    dot: Number(dueGoals(player).length > 0),
    noviceFull: Number(!next),
  };
}

const openGoals = ({ claimedGoals }: Player) => GOALS.filter(({ uuid }) => !claimedGoals.includes(uuid));

const dueGoals = (player: Player) =>
  openGoals(player).filter((goal, _, [first]) => goal.display === first.display && isReached(player, goal));

const isReached = ({ barrier }: Player, { levelType, conditionNum }: NoviceTaskRow) =>
  isSectionCleared(barrier, levelType, conditionNum);
