/** One goal of a race, and the reward for reaching it. */
import { ClaimItem, claimReward } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import type { RaceName, WordedGoalRow } from '#game/data/tables';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { claimedLast, getToggleInfo } from './subEvents';

export interface RaceGoal extends WordedGoalRow {
  /** The goal's target, and how far the player is. */
  _base: number;
  _cnt: number;
  _got: boolean;
  _canGot: boolean;
  _eventType: RaceName;
}

const GOALS = {
  grandThrough() {
    const { map, next, full } = Data.barrierData;
    const _cnt = next || full ? map : Math.max(0, map - 1);
    return Data.grandThroughsConfig.map((row) => ({ ...row, _cnt, _base: row.conditionNum[0] }));
  },
  grandPower: () =>
    Data.grandPowersConfig.map((row) => ({ ...row, _cnt: Data.NewZoneData.powerInfo.power, _base: row.taskCond })),
  grandThrone() {
    const _cnt = Math.max(0, (Data.TowerData.layer ?? 0) - 1);
    return Data.grandThronesConfig.map((row) => ({ ...row, _cnt, _base: [row.conditionNum].flat()[0] }));
  },
};

export function raceGoals(race: RaceName): RaceGoal[] {
  const { gotInfo = {} } = getToggleInfo(race);
  const goals = GOALS[race]().map((row) => {
    const _got = Boolean(gotInfo[row.id]);
    return { ...row, _got, _canGot: !_got && row._cnt >= row._base, _eventType: race };
  });
  return goals.sort(claimedLast);
}

export class NewZoneRankItem extends ClaimItem<RaceGoal> {
  onData() {
    const { id, des: text, _base, _cnt, _canGot: canGet, _got: isClaimed, rewardType, rewardNum } = this.data;
    const goods = rewardDataToList(rewardType, rewardNum);
    this.showClaim({ id, text, values: { 1: _base }, count: `${_cnt}/${_base}`, canGet, isClaimed, goods });
  }

  onClickBtnGot() {
    playClickSound();
    claimReward(ServerMsg.grand_reward, `type=${this.data._eventType}&id=${this.data.id}`);
  }
}
