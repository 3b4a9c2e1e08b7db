/** What the repeating chest of the mining pass may hold, and the button that opens one. */
import type { Node } from '#engine';
import { claimReward } from '#game/common/events';
import { Data } from '#game/data/Data';
import type { MiningChestRow } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { announcePass } from './pass/progress';

export class DEggMineBPAddView extends ClosableView {
  RwdList!: BaseList<MiningChestRow>;
  TipNode!: Node;
  BtnGot!: Node;

  onOpen() {
    this.RwdList.setDataProvider(Data.miningCircleBoxsConfig);
    this.TipNode.active = !Data.DEggMineData.unlockSpecial;
    this.BtnGot.active = !this.TipNode.active;
  }

  onClickBtnGot() {
    playClickSound();
    claimReward(ServerMsg.mining_circle_reward, '', () => {
      announcePass();
      if (this.isOpen) this.close();
    });
  }
}
