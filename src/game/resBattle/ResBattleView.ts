/** The hub of the four trials. */
import { clock, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Countdown } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { Trial } from '#game/data/tables/trials';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { isAuditHide } from '#game/platform/Platform';
import type { TrialTile } from './TrialTile';
import { getCurBarrierCfg, isAvailable, resBattleRed } from './trials';

export class ResBattleView extends ClosableView {
  static getCurBarrierCfg = getCurBarrierCfg;
  static resBattleRed = resBattleRed;

  nodeArr: TrialTile[] = [];
  countdown!: Countdown;
  /** The number of keys, once with the button that sells more and once without. */
  addBtn!: Node;
  keysOnly!: Node;

  #refreshesAt = 0;

  onOpen() {
    this.keysOnly.active = isAuditHide();
    this.addBtn.active = !isAuditHide();
    this.initUI();
  }

  registerEvent() {
    this.follow(['fam'], this.initUI);
  }

  onClose() {
    this.countdown.stop();
    Data.FamData.valid = Math.max(0, Math.ceil((this.#refreshesAt - clock.now()) / 1000));
  }

  onClickBattle(_: unknown, number: string) {
    playClickSound();
    const trial: Trial = Number(number);
    if (isAvailable(trial)) UIView._ins.showView(ViewType.ResBarrierView, LayerType.uiLayer, trial);
  }

  onClickBox() {
    playClickSound();
    UIView._ins.showView(ViewType.ResBuyView, LayerType.uiLayer);
  }

  onClickHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.ResHelpView, LayerType.uiLayer);
  }

  private initUI() {
    const { valid } = Data.FamData;
    this.#refreshesAt = clock.now() + valid * 1000;
    this.countdown.run(valid, valid > 0 ? () => this.fetchTries() : undefined);
    for (const tile of this.nodeArr) tile.redraw();
  }

  private fetchTries() {
    Http._ins.getReq(ServerMsg.fam_show, '', (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_RES_BATTLE);
    });
  }
}
