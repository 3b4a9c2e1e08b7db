/** One goal of a new zone: to own heroes with a number of stars, or to top up an amount. */
import { claimReward, GoalItem } from '#game/common/events';
import { roundToCents } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { WordedGoalRow } from '#game/data/tables';
import type { TextValues } from '#game/i18n/wording';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { claimedLast, getToggleInfo } from './subEvents';

/** The Taiwan edition counts top-ups in privilege points. */
const TAIWAN_FACTOR = 10;

export type GoalListName = keyof typeof GOALS;

export interface GoalEntry extends WordedGoalRow {
  _total: number;
  _now: number;
  _values: TextValues;
  _got: boolean;
  _eventType: GoalListName;
}

const GOALS = {
  grandStrong: () =>
    Data.grandStrongsConfig.map((row, k) => {
      const [_total, stars] = row.conditionNum;
      const _now = Data.NewZoneData.strongInfo.progressList.at(k)?.currCnt ?? 0;
      return { ...row, _total, _now, _values: { 1: _total, 2: stars } };
    }),
  grandRecharge: () =>
    Data.grandRechargesConfig.map((row) => {
      const shown = (amount: number) => roundToCents(amount * (Global.isTW ? TAIWAN_FACTOR : 1));
      const _total = shown(row.taskCond);
      return { ...row, _total, _now: shown(Data.NewZoneData.rechargeInfo.payment), _values: { 1: _total } };
    }),
};

export function goalEntries(name: GoalListName): GoalEntry[] {
  const { gotInfo = {} } = getToggleInfo(name);
  return GOALS[name]()
    .map((row) => ({ ...row, _got: Boolean(gotInfo[row.id]), _eventType: name }))
    .sort(claimedLast);
}

export class NewZoneGiftItem extends GoalItem<GoalEntry> {
  onData() {
    const {
      id,
      des: text,
      _values: values,
      _now: now,
      _total: need,
      _got: isClaimed,
      rewardType,
      rewardNum,
    } = this.data;
    this.showGoal({ id, text, values, now, need, isClaimed, goods: rewardDataToList(rewardType, rewardNum) });
  }

  onClickBtnGot() {
    playClickSound();
    claimReward(ServerMsg.grand_reward, `type=${this.data._eventType}&id=${this.data.id}`);
  }
}
