/** A screen that presents one rare thing. An event tells when it closes, so that the screen behind it goes on. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { DealtEntry } from '#game/common/dealing/DealtCard';
import { ClosableView } from '#game/module/ClosableView';

declare module '#game/module/ViewType' {
  interface ViewData {
    ShopHighQView: DealtEntry;
    ShopArtifactHighQView: DealtEntry;
  }
}

export class RevealView extends ClosableView<DealtEntry> {
  onClickClose() {
    super.onClickClose();
    EventCenter.dispatchEvent(EventConst.CONTINUE_SHOW_RWD);
  }
}
