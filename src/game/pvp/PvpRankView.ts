/** The ladder's ranking, on the player's own server or across all: three on the podium, the others in a list. */
import { easing, type Node, tween } from '#engine';
import { type Choice, choose } from '#game/common/widgets';
import type { LadderRankRow, LadderRanks } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import type { PodiumWinner, PvpRankItem } from './ladder/PvpRankItem';
import { openingLock } from './requests';
import { RANKS } from './shapes';

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpRankView: LadderRanks;
  }
}

const ROW_SECONDS = 0.1;

export class PvpRankView extends BaseView<LadderRanks> {
  toggles: Choice[] = [];
  TopRankNode!: Node;
  winners: PodiumWinner[] = [];
  NullNode!: Node;
  BaseList!: BaseList<LadderRankRow>;
  SelfNode!: Node;
  SelfItem!: PvpRankItem;
  /** Takes all touches while the list's rows come in. */
  LockNode!: Node;

  readonly #asking = openingLock(this);

  onOpen() {
    this.show(0, this.data);
  }

  onClickToggle(_event: unknown, type: string) {
    const onRanks = expecting(RANKS, (ranks) => this.show(Number(type) - 1, ranks));
    this.#asking.postReq(ServerMsg.pinnacle_rank_all, `type=${Number(type)}`, onRanks);
  }

  onClickClose() {
    this.close();
  }

  private show(tab: number, { list: rows, myRank }: LadderRanks) {
    const list = rows ?? [];
    choose(this.toggles, tab);
    this.SelfNode.active = Boolean(myRank);
    if (myRank) this.SelfItem.data = myRank;
    this.NullNode.active = list.length === 0;
    this.winners.forEach((winner, index) => {
      winner.node.active = index < list.length;
      if (winner.node.active) winner.data = list[index];
    });
    this.TopRankNode.stopTweens();
    tween(this.TopRankNode).set({ scale: 0.5 }).to(0.3, { scale: 1 }, easing.backOut).start();
    const unlock = () => Object.assign(this.LockNode, { active: false });
    const rest = list.slice(this.winners.length);
    this.BaseList.scrollView.stopAutoScroll();
    this.BaseList.setDataProviderDelay(rest, false, ROW_SECONDS, unlock);
    this.LockNode.active = rest.length > 0;
  }
}
