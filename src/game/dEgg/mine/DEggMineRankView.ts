/** Who has dug deepest, and what the ranks are paid when the event ends. */
import type { Label, Node } from '#engine';
import type { ArenaRankItem, RankPrize, RankRowData } from '#game/common/players';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { RankedPlayer } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';

interface MiningRanks {
  list: RankedPlayer[];
  myRank: RankedPlayer;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    DEggMineRankView: MiningRanks;
  }
}

enum Tab {
  Ranking,
  Rewards,
}

const inFloors = (entry: RankedPlayer): RankRowData => ({ ...entry, _isDEgg: true });

export class DEggMineRankView extends ClosableView<MiningRanks> {
  Btns: Choice[] = [];
  RemainLab!: Label;
  /** The two pages, by their tab. */
  decks: Node[] = [];
  RankList!: BaseList<RankRowData>;
  SelfItem!: ArenaRankItem;
  RwdList!: BaseList<RankPrize>;

  #tab = Tab.Ranking;

  onOpen() {
    this.initToggle(Tab.Ranking);
    this.updateRemain();
    this.schedule(this.updateRemain, 1);
  }

  onClose() {
    this.unschedule(this.updateRemain);
  }

  /** The buttons count from 1. */
  onClickToggle(_event: unknown, button: string) {
    const tab = Number(button) - 1;
    if (tab === this.#tab) return;
    playClickSound();
    this.initToggle(tab);
  }

  private initToggle(tab: Tab) {
    this.#tab = tab;
    choose(this.Btns, tab);
    this.RankList.node.active = this.decks[Tab.Ranking].active = tab === Tab.Ranking;
    this.RwdList.node.active = this.decks[Tab.Rewards].active = tab === Tab.Rewards;
    if (tab === Tab.Rewards) return this.RwdList.setDataProvider(this.getRwdList());
    this.RankList.setDataProvider(this.data.list.map(inFloors));
    this.SelfItem.data = inFloors(this.data.myRank);
  }

  private getRwdList(): RankPrize[] {
    return Data.miningRankRewardsConfig.map(({ ranking: [first, last], ...goods }) => ({
      ...goods,
      dayRanking: first === last ? [first] : [first, last],
      _selfRank: this.data.myRank.rank,
    }));
  }

  private updateRemain() {
    const time = () => formatTime(Data.DEggMineData.miningCountDown * 1000, true, true);
    i18nUtil.t(this.RemainLab, 'HERO_BUFF_209', { 1: () => `<color=#ffd75e>${time()}</color>` });
  }
}
