/** One milestone of the top-up event. */
import { claimReward, GoalItem } from '#game/common/events';
import { roundToCents } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import type { Claims } from '#game/data/records';
import type { PaymentRewardRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ServerMsg } from '#game/network/ServerMsg';

export interface AccruedEntry extends PaymentRewardRow {
  _total: number;
  _now: number;
  _gotInfo: Claims;
}

export class AccruedItem extends GoalItem<AccruedEntry> {
  onData() {
    const { id, _now: now, _total: need, _gotInfo, rewardType, rewardNum } = this.data;
    const goods = rewardDataToList(rewardType, rewardNum);
    this.showGoal({
      id,
      text: 'ACTIVITIE_PURCHASE_4',
      values: { 1: need },
      now,
      need,
      isClaimed: id in _gotInfo,
      goods,
    });
  }

  onClickBtnGot() {
    playClickSound();
    const { id, _now, _total, _gotInfo } = this.data;
    if (id in _gotInfo) return;
    if (_now >= _total) claimReward(ServerMsg.payment_got_rewards, `id=${id}`);
    else Toast.show(i18n.t('ACTIVITIE_PURCHASE_5', { 1: roundToCents(_total - _now) }));
  }
}
