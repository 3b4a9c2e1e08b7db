/** The player's last matches, attacks and defences, the newest first. */
import type { Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { MatchRecord } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpRecordView: { list?: MatchRecord[] };
  }
}

export class PvpRecordView extends ClosableView<{ list?: MatchRecord[] }> {
  RecordList!: BaseList<MatchRecord>;
  nobody!: Node;

  onOpen() {
    const { list = [] } = this.data;
    this.RecordList.setDataProvider(list.toSorted((a, b) => b.c - a.c));
    this.nobody.active = list.length === 0;
    Data.PlayerData.pinnacleDot = { ...Data.PlayerData.pinnacleDot, recordDot: 0 };
    EventCenter.dispatchEvent(EventConst.UPDATE_ACIVITY_RED);
  }
}
