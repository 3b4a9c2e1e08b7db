/** Offers a player who is too strong for his floor to skip some. He gets all their rewards. */
import type { Label } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { currentFloor, typeField } from './towers';

interface JumpOffer {
  /** The tower, counted from 0. */
  type: number;
  toLayer: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    TowerJumpView: JumpOffer;
  }
}

export class TowerJumpView extends ClosableView<JumpOffer> {
  descLab!: Label;

  private readonly request = new RequestLock({ blocksInput: true });

  onOpen() {
    i18nUtil.t(this.descLab, 'HERO_BUFF_553', { 1: this.data.toLayer });
  }

  registerEvent() {
    // The jump may have been made though its answer never came.
    this.listen(EventConst.STATE_RESYNCED, () => currentFloor(this.data.type) >= this.data.toLayer && this.close());
  }

  onClickGet() {
    playClickSound();
    const onJumped = expecting({ rewards }, (answer) => {
      updateData(answer);
      this.close();
      UIView._ins.hideView(ViewType.TowerView);
      UIView._ins.showView(ViewType.TowerView, LayerType.uiLayer);
      showRewardCommon(answer.rewards, true);
    });
    this.request.postReq(ServerMsg.tower_jump, typeField(this.data.type), onJumped);
  }
}
