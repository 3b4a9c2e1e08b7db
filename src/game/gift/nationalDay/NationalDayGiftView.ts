/** The dialog that sells treasure maps to a player who has too few for a hunt. */
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { isFree, listPacks, type PackEntry } from './packs/packs';

export class NationalDayGiftView extends ClosableView {
  GiftNode!: BaseList<PackEntry>;

  onOpen() {
    this.GiftNode.setDataProvider(paidPacks());
  }

  registerEvent() {
    this.follow(['practice'], this.updateList);
  }

  private updateList() {
    this.GiftNode.refreshItems(paidPacks());
  }
}

const paidPacks = () => listPacks().filter((pack) => !isFree(pack));
