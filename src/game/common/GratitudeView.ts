/** Reports a player, whose id it is opened with, for exactly one reason. */
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { Id } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Reason } from './GratitudeItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    GratitudeView: Id;
  }
}

export class GratitudeView extends ClosableView<number> {
  reasons!: BaseContent<Reason>;

  #chosen = -1;
  private readonly request = new RequestLock();

  onOpen() {
    this.choose(-1);
  }

  registerEvent() {
    this.listen(EventConst.GRATITUDE_VIEW_CHECK, this.choose);
  }

  onClickReport() {
    playClickSound();
    if (this.#chosen < 0) return Toast.show(i18n.t('REPORT_11'));
    this.request.postReq(ServerMsg.report_user, `op=${this.data}&type=${this.#chosen + 1}`, (answer) => {
      updateData(answer);
      Toast.show(i18n.t('REPORT_8'));
      if (this.isOpen) this.close();
    });
  }

  private choose(position: number) {
    this.#chosen = position;
    this.reasons.setData(Data.reportsConfig.map(({ name }, index) => ({ name, _isChecked: index === position })));
  }
}
