/** One match, round by round. Right after it, each round also has its statistics. */
import type { Label, Node } from '#engine';
import type { MatchRecord } from '#game/data/records';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { type DataOf, ViewType } from '#game/module/ViewType';
import type { PvpPlayerInfoItem } from './match/PvpPlayerInfoItem';

interface ShownMatch extends MatchRecord {
  _isBattle?: boolean;
  resultData?: DataOf<typeof ViewType.BattleResult1>[];
}

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpRecordInfoView: ShownMatch;
  }
}

export class PvpRecordInfoView extends ClosableView<ShownMatch> {
  ItemList: PvpPlayerInfoItem[] = [];
  CheckBtns: Node[] = [];
  ScoreLab!: Label;

  onOpen() {
    const { s, e, d, _isBattle } = this.data;
    const rounds = (d ?? []).slice(0, this.ItemList.length);
    const won = rounds.filter(({ w }) => w).length;
    this.ScoreLab.string = `${won}:${rounds.length - won}`;
    this.ItemList.forEach((item, index) => {
      item.node.active = index < rounds.length;
      if (item.node.active) item.data = { ...rounds[index], _s: s, _e: e };
      this.CheckBtns[index].active = Boolean(_isBattle);
    });
  }

  onClickBtnCheck(_event: unknown, number: string) {
    playClickSound();
    const statistics = this.data.resultData?.[Number(number) - 1];
    if (statistics) UIView._ins.showView(ViewType.BattleResult1, LayerType.uiLayer, statistics);
  }
}
