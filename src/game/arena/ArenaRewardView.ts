/** What the arena pays: once for each badge, and by rank each day and each season. */
import type { Label, Node, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { RankPrize } from '#game/common/players';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { ArenaBadgeRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { MaskProgress } from '#game/module/MaskProgress';
import { badgeName, badgeRow, getBadgeIcon } from './badges';
import { highlightedTime, isSeasonRunning, seasonLine } from './season';

enum Tab {
  Tier,
  Daily,
  Season,
}

const TIPS = ['HERO_BUFF_280', 'HERO_BUFF_282', 'HERO_BUFF_281'];

const getBadgeList = () =>
  Data.arenaRankRewardsConfig.filter(({ rewardType }) => rewardType?.length > 0).sort((a, b) => b.id - a.id);

export class ArenaRewardView extends ClosableView {
  tabs: Choice[] = [];
  TimeLab!: Label;
  TipLab!: Label;
  badgeNode!: Node;
  BadgeProgress!: MaskProgress;
  BadgeScoreLab!: Label;
  NowBadgeIcon!: Sprite;
  NowBadgeLab!: Label;
  NextBadgeIcon!: Sprite;
  NextBadgeLab!: Label;
  BadgeList!: BaseList<ArenaBadgeRow>;
  RankNode!: Node;
  RankLab!: Label;
  rankList!: BaseList<RankPrize>;

  #tab = Tab.Tier;

  onOpen() {
    this.initRewardView(Tab.Tier);
    this.schedule(this.updateTime, 1);
  }

  registerEvent() {
    this.listen(EventConst.REFRESH_ARENA_REWARD_VIEW, this.refreshView);
    // Other players may attack meanwhile, which changes the points.
    this.follow(['arenaInfo'], this.refreshView);
  }

  onClose() {
    this.unschedule(this.updateTime);
  }

  onClickToggle(_event: unknown, tab: string) {
    if (Number(tab) === this.#tab) return;
    playClickSound();
    this.initRewardView(Number(tab));
  }

  private initRewardView(tab: Tab) {
    this.#tab = tab;
    choose(this.tabs, tab);
    this.badgeNode.active = tab === Tab.Tier;
    this.RankNode.active = tab !== Tab.Tier;
    i18nUtil.t(this.TipLab, TIPS[tab]);
    this.updateTime();
    if (tab === Tab.Tier) return this.showBadges();
    this.rankList.setDataProvider(this.rankPrizes);
    this.showRank();
  }

  private refreshView() {
    if (this.#tab === Tab.Tier) {
      this.BadgeList.refreshItems(getBadgeList());
      return this.showTier();
    }
    this.rankList.refreshItems(this.rankPrizes);
    this.showRank();
  }

  private get rankPrizes(): RankPrize[] {
    return this.#tab === Tab.Daily ? Data.arenaDayRewardsConfig : Data.arenaWeekRewardsConfig;
  }

  private showBadges() {
    this.BadgeList.setDataProvider(getBadgeList());
    this.BadgeList.scrollToIndex(Data.arenaRankRewardsConfig.length - Data.ArenaData.arenaGrade);
    this.showTier();
  }

  private showTier() {
    const { arenaGrade, score } = Data.ArenaData;
    const next = badgeRow(arenaGrade + 1);
    this.NowBadgeIcon.path = getBadgeIcon(arenaGrade);
    i18nUtil.t(this.NowBadgeLab, badgeName(arenaGrade));
    this.NextBadgeIcon.node.active = this.NextBadgeLab.node.active = next !== undefined;
    this.BadgeProgress.Progress = next ? score / next.fraction : 1;
    write(this.BadgeScoreLab, () => (next ? `${score}/${next.fraction}` : i18n.t('COMMON_FULL')));
    if (!next) return;
    this.NextBadgeIcon.path = getBadgeIcon(next.id);
    i18nUtil.t(this.NextBadgeLab, next.des);
  }

  private showRank() {
    const { rank } = Global.arenaData;
    i18nUtil.t(this.RankLab, rank > 0 ? 'HERO_BUFF_292' : 'MATCH_RANK_LOW', { 1: rank });
  }

  private updateTime() {
    const { dayCountDown, countdown } = Data.ArenaData;
    const [text, seconds] = this.#tab === Tab.Daily ? ['HERO_BUFF_293', dayCountDown] : ['HERO_BUFF_294', countdown];
    write(this.TimeLab, () => (isSeasonRunning() ? i18n.t(text, { 1: highlightedTime(seconds) }) : seasonLine()));
  }
}
