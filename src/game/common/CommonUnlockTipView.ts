/** A feature that is still locked: what it offers and what opens it. */
import type { Label } from '#engine';
import { write } from '#game/i18n/i18nUtil';
import type { ShownText } from '#game/i18n/wording';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';

export interface UnlockTipData {
  title: ShownText;
  des: ShownText;
  unlockDes: ShownText;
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
    write(this.Title, this.data.title);
    write(this.Desc, this.data.des);
    write(this.UnlockDesc, this.data.unlockDes);
  }

  onClickBtnSure() {
    playClickSound();
    this.close();
  }
}
