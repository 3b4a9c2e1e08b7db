/** Chooses a hero's artifact: shows the one that it wears, and all that could replace it. */
import type { Node, Widget } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { ARTIFACT_HEAD } from '#game/common/cells/goodsLook';
import { jumpToShopView, leaveForTabs } from '#game/common/jumps';
import { ArtifactOrder, sortArtifact } from '#game/common/utils/goodsOrder';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ArtifactPutter } from './artifacts/ArtifactPutter';
import { type ArtifactChoice, HeroArtifactEquipItem } from './artifacts/HeroArtifactEquipItem';
import { ArtifactPointer, ArtifactStep } from './walkthroughs';

/** Names only the hero: the artifact that he wears is looked up in the bag. */
interface Wearer {
  heroId: number;
}

/** Where the list begins on the sheet: under the artifact that is worn, or alone. */
export const LIST_TOP = { underWorn: 446, alone: 270 };

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroArtifactEquipView: Wearer;
  }
}

export class HeroArtifactEquipView extends ClosableView<Wearer> {
  wornNode!: Node;
  worn!: HeroArtifactEquipItem;
  nothingWorn!: Node;
  listPart!: Widget;
  list!: BaseList<ArtifactChoice>;
  nothingOwned!: Node;
  closeBtn!: Node;

  readonly #putter = new ArtifactPutter();
  readonly #pointer = new ArtifactPointer();

  onOpen() {
    this.updateView();
    const first = this.list.getItemByIndex(0)?.getComponent(HeroArtifactEquipItem);
    this.#pointer.showIfAt(ArtifactStep.List, first?.button.node, this.list.content);
  }

  registerEvent() {
    this.follow(['backpack'], this.updateView);
    this.listen(EventConst.HIDE_UNLOCK_ART_FINGER, this.hideArtGuideFinger);
  }

  onClose() {
    this.#pointer.end();
  }

  onClickBtnGot() {
    playClickSound();
    const shop = () => UIView._ins.getViewComponent<{ gotoArtifactItem(): void }>(ViewType.ShopView);
    leaveForTabs();
    jumpToShopView(() => shop()?.gotoArtifactItem());
  }

  private updateView() {
    const { specials = [] } = Data.BackpackData;
    const worn = specials.find(({ hero }) => hero === this.data.heroId);
    const others = specials
      .filter((artifact) => artifact !== worn)
      .map(({ uuid }) => ({ icon: ARTIFACT_HEAD, num: uuid, onChosen: () => this.equip(uuid) }));
    this.wornNode.active = worn !== undefined;
    if (worn) this.worn.data = { icon: ARTIFACT_HEAD, num: worn.uuid };
    this.nothingWorn.active = !worn && others.length > 0;
    this.nothingOwned.active = others.length === 0;
    this.listPart.top = worn ? LIST_TOP.underWorn : LIST_TOP.alone;
    this.list.setDataProvider(sortArtifact(others, ArtifactOrder.BestFirst));
  }

  private equip(uuid: number) {
    playClickSound();
    this.#putter.put(this.data.heroId, uuid, () => {
      Toast.show(i18n.t('HERO_BUFF_509'));
      EventCenter.dispatchEvent(EventConst.HERO_ART_EQUIP_UPDATE, uuid);
    });
    EventCenter.dispatchEvent(EventConst.HIDE_UNLOCK_ART_FINGER, undefined);
  }

  /** Ends the walkthrough at its last step, with a hand that shows the way back. */
  private hideArtGuideFinger() {
    const wasWalking = Global.ArtUnlockGuide;
    this.#pointer.end();
    if (wasWalking) this.#pointer.show(this.closeBtn, this.node);
  }
}
