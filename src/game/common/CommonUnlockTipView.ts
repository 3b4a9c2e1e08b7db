/** A feature that is still locked: what it offers and what opens it. */
import type { Label } from '#engine';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';

export interface UnlockTipData {
  title: string;
  des: string;
  unlockDes: string;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    CommonUnlockTipView: UnlockTipData;
  }
}

export class CommonUnlockTipView extends BaseView<UnlockTipData> {
  Title!: Label;
  Desc!: Label;
  UnlockDesc!: Label;

  onOpen() {
    this.Title.string = this.data.title;
    this.Desc.string = this.data.des;
    this.UnlockDesc.string = this.data.unlockDes;
  }

  onClickBtnSure() {
    playClickSound();
    this.close();
  }
}
