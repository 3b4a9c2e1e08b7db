/** What each rank of the boss's ranking is worth, and when it is next paid. */
import type { Label } from '#engine';
import type { Countdown } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { amount, type Fields, optional } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatTimeUnit } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';

/** The guild's rank, and the seconds until the ranks are paid. */
type Season = { rank?: number; valid: number };

export const SEASON: Fields<Season> = { rank: optional(amount), valid: amount };

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsBossRewardView: Season;
  }
}

export class CorpsBossRewardView extends ClosableView<Season> {
  rankLab!: Label;
  countdown!: Countdown;
  list!: BaseList;

  override onOpen() {
    const { rank, valid } = this.data;
    write(this.rankLab, () => i18n.t('LEGION_68', { 1: rank || i18n.t('MATCH_RANK_LOW') }));
    this.countdown.format = (seconds) => formatTimeUnit(seconds * 1000, true);
    this.countdown.run(valid);
    this.list.refreshItems(Data.corpsHuntingRankRewardsConfig.map((row) => ({ ...row, _rank: rank ?? 0 })));
  }
}
