/** Lets the player change his name, for diamonds. */
import type { EditBox, Label } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { rename } from '#game/common/rename';
import { showPrice } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';

const canPay = () => Data.PlayerData.diamond >= Data.constConfig.modifyName;

export class SettingNameView extends ClosableView {
  editBox!: EditBox;
  price!: Label;

  private readonly renaming = new RequestLock();

  onOpen() {
    showPrice(this.price, Data.constConfig.modifyName, { enough: canPay() });
  }

  registerEvent() {
    const oldName = Data.PlayerData.name;
    // The player may have got his new name although the answer was lost.
    this.listen(EventConst.STATE_RESYNCED, () => Data.PlayerData.name !== oldName && this.close());
  }

  onClickChange() {
    playClickSound();
    const name = this.editBox.string;
    if (!name.trim()) return Toast.show(i18n.t('COMMON_INPUT'));
    if (!canPay()) return Toast.show(i18n.t('LIMIT_DIAMOND'));
    rename(this.renaming, name, { isPaid: true }, () => this.isOpen && this.close());
  }
}
