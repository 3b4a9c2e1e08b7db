/** The ranking of a tower: the best three on a podium, the others in a list, and the player's own line below. */
import type { Button, Node } from '#engine';
import { type Choice, choose, popOneByOne } from '#game/common/widgets';
import type { TowerRankEntry, TowerRanks } from '#game/data/records';
import { TOWER_RANKS } from '#game/data/towerShapes';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { PodiumStep, TowerRankItem } from './TowerRankItem';
import { typeField } from './towers';

interface RankData {
  curSel: number;
  rank: TowerRanks;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    TowerRankView: RankData;
  }
}

/** With fewer players than this, the ranking is shown as empty. */
const FEWEST = 10;
const ROW_SECONDS = 0.02;

export class TowerRankView extends ClosableView<RankData> {
  btnsArr: Button[] = [];
  choices: Choice[] = [];
  ranked!: Node;
  nullNode!: Node;
  oneToThreeArr: PodiumStep[] = [];
  listView!: BaseList<TowerRankEntry>;
  myRank!: TowerRankItem;

  onOpen() {
    this.mark(this.data.curSel);
    this.show(this.data.rank);
  }

  onClickBtns(_event: unknown, number: string) {
    playClickSound();
    const tower = Number(number) - 1;
    this.mark(tower);
    const onRanks = expecting(TOWER_RANKS, (ranks) => this.isOpen && this.show(ranks));
    Http._ins.postReq(ServerMsg.tower_rank_all, typeField(tower), onRanks);
  }

  private mark(tower: number) {
    choose(this.choices, tower);
    this.btnsArr.forEach((button, index) => {
      button.interactable = index !== tower;
    });
  }

  private show({ list, myRank }: TowerRanks) {
    const steps = this.oneToThreeArr;
    this.ranked.active = list.length >= FEWEST;
    this.nullNode.active = !this.ranked.active;
    if (!this.ranked.active) return;
    steps.forEach((step, index) => {
      step.data = list[index];
    });
    popOneByOne(steps.map(({ node }) => node));
    this.listView.scrollView.stopAutoScroll();
    this.listView.setDataProviderDelay(list.slice(steps.length), false, ROW_SECONDS);
    this.myRank.showOwn(myRank);
  }
}
