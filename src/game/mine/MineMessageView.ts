/** The defence log: who came to loot, what he took, and a button for revenge. */
import type { Node } from '#engine';
import { Data } from '#game/data/Data';
import type { Id } from '#game/data/lookups/rows';
import type { MineMessage } from '#game/data/records';
import { amount } from '#game/data/shapes';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { MINE_ENEMY } from './answers';

declare module '#game/module/ViewType' {
  interface ViewData {
    MineMessageView: { record: MineMessage[] };
  }
}

export class MineMessageView extends ClosableView<{ record: MineMessage[] }> {
  listView!: BaseList<MineMessage>;
  nullNode!: Node;

  private readonly request = new RequestLock({ opensPage: true });

  override onOpen() {
    this.listView.setDataProvider(this.data.record);
    this.nullNode.active = this.data.record.length === 0;
  }

  avenge(uid: Id) {
    const onShown = expecting({ ...MINE_ENEMY, type: amount }, (answer) => {
      const { type, status, enemyPlayer, enemyTeam, num } = answer;
      Data.sevenDayDotInfo = answer.sevenDayDotInfo ?? Data.sevenDayDotInfo;
      if (!this.isOpen) return;
      UIView._ins.showView(ViewType.MineBarrierView, LayerType.uiLayer, {
        mineData: { id: 0, type, status },
        enemyData: { enemyPlayer, enemyTeam, num, status },
        isRevenge: true,
      });
      this.close();
    });
    afterKeptReports(() => this.request.postReq(ServerMsg.cave_plunder_revenge, `op=${uid}`, onShown));
  }
}
