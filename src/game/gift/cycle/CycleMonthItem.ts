/** One milestone of a weekly or monthly race. */
import { claimReward, GoalItem } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { CyclePageType } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ServerMsg } from '#game/network/ServerMsg';
import type { MilestoneEntry } from './pages';

const MONTHLY_KINDS: Record<number, string | undefined> = {
  [CyclePageType.HeroCollect]: 'hero',
  [CyclePageType.ArenaKing]: 'arena',
};

export class CycleMonthItem extends GoalItem<MilestoneEntry> {
  onData() {
    const { id, des, _now, _total, got, rewardType, rewardNum } = this.data;
    const goods = rewardDataToList(rewardType, rewardNum);
    this.showGoal({ id, text: des, values: { 1: _total }, now: _now, need: _total, isClaimed: got > 0, goods });
  }

  onClickBtnGot() {
    playClickSound();
    const { id, _t, _now, _total, got } = this.data;
    if (got) return;
    if (_now < _total) return Toast.show(i18n.t('HERO_BUFF_355', { 1: _total - _now }));
    const kind = MONTHLY_KINDS[_t];
    claimReward(kind ? ServerMsg.month_got : ServerMsg.weekly_got, `type=${kind ?? _t}&id=${id}`);
  }
}
