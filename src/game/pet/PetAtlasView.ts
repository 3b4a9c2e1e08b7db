/** The manual: every pet there is, the rarest first. */
import { Data } from '#game/data/Data';
import type { PetAtlasEntry } from '#game/data/records';
import { amount, listOf, recordWith, text } from '#game/data/shapes';
import { PET_GRADES } from '#game/data/tables';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { ExBaseList } from '#game/module/ExBaseList';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { type AtlasCard, PetAtlasItem } from './atlas/PetAtlasItem';

type Collection = { detail: Record<string, PetAtlasEntry | undefined> };

declare module '#game/module/ViewType' {
  interface ViewData {
    PetAtlasView: Collection;
  }
}

export class PetAtlasView extends ClosableView<Collection> {
  list!: ExBaseList<AtlasCard[]>;

  private readonly request = new RequestLock({ opensPage: true });

  onOpen() {
    const cards = Data.petsCollectsConfig.map((row) => ({ ...row, data: this.data.detail[row.petId] }));
    const groups = PET_GRADES.toReversed().map((grade) => cards.filter(({ pictureType }) => pictureType === grade));
    this.list.setDataProvider(groups.filter((group) => group.length > 0));
  }

  registerEvent() {
    this.follow(['petsSysInfo'], this.redrawCards);
  }

  onClickAdd() {
    playClickSound();
    const onBonuses = expecting({ addAttr: listOf(recordWith({ type: text, num: amount })) }, ({ addAttr }) => {
      if (this.isOpen) UIView._ins.showView(ViewType.HeroPropView, LayerType.uiLayer, { prop: addAttr });
    });
    this.request.postReq(ServerMsg.pets_sys_pic_add, '', onBonuses);
  }

  private redrawCards() {
    for (const item of this.list.items) item.getComponent(PetAtlasItem)?.onData();
  }
}
