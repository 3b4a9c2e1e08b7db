/** Picks cloth and emblem of a banner for the guild's editor. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CorpsIconBgCnt, CorpsIconCnt } from '#game/common/utils/guildEmblem';
import { ClosableView } from '#game/module/ClosableView';
import type { CorpsBanner } from './Banner';
import type { CorpsChangeIconComponent } from './profile/CorpsChangeIconComponent';

type BannerIds = { bgId: number; iconId: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsChangeIconView: BannerIds;
  }
}

const entries = (length: number, kind: { _isBg: boolean }) =>
  Array.from({ length }, (_, index) => ({ id: index + 1, ...kind }));

export class CorpsChangeIconView extends ClosableView<BannerIds> {
  banner!: CorpsBanner;
  cloths!: CorpsChangeIconComponent;
  emblems!: CorpsChangeIconComponent;

  #chosen = { idxBg: 0, idxIcon: 0 };

  override onOpen() {
    const [idxBg, idxIcon] = [this.data.bgId - 1, this.data.iconId - 1];
    this.choose({ idxBg, idxIcon });
    this.cloths.setDataProvider(entries(CorpsIconBgCnt, { _isBg: true }), idxBg, (at) => this.choose({ idxBg: at }));
    this.emblems.setDataProvider(entries(CorpsIconCnt, { _isBg: false }), idxIcon, (at) =>
      this.choose({ idxIcon: at }),
    );
  }

  onClickBtnSave() {
    this.onClickClose();
    EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_CHANGE_ICON, this.#chosen);
  }

  private choose(part: { idxBg?: number; idxIcon?: number }) {
    this.#chosen = { ...this.#chosen, ...part };
    this.banner.show({ flag: this.#chosen.idxBg + 1, icon: this.#chosen.idxIcon + 1 });
  }
}
