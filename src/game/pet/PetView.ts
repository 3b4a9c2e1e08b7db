/** The pets' tab: the board, the shrine above it and the eggs below. */
import type { Label, Node, Sprite } from '#engine';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { getPetAtlasRed, getPetEggRed, getPetExchangeRed } from '#game/common/menu/petDots';
import { confirmPricesAreCurrent } from '#game/common/spending';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { petAtlasEntry, petRecord } from '#game/data/petShapes';
import { mapOf } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { flyOut } from './board/flyOut';
import type { PetBoard } from './board/PetBoard';
import type { Shrine } from './Shrine';

const RECLICK_SECONDS = 0.2;

export class PetView extends BaseView {
  board!: PetBoard;
  shrine!: Shrine;
  eggAmount!: Label;
  eggCostIcon!: Sprite;
  eggButton!: Candy;
  eggTime!: Label;
  exchangeNode!: Node;
  atlasRed!: Node;
  eggRed!: Node;
  exchangeRed!: Node;

  private readonly atlasRequest = new RequestLock({ opensPage: true });

  override onLoad() {
    this.board.onMerged = (paid, at) => {
      this.redraw();
      for (const goods of Object.keys(paid)) {
        flyOut(this.node, goods, at, goods === 'petExp' ? this.shrine.levels[0].node : this.exchangeNode);
      }
    };
  }

  onOpen() {
    UIView._ins.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
    this.redraw();
    // The main scene counts the time down; this only shows it.
    this.schedule(this.showEggs, 1);
    this.whenClosed(() => this.unschedule(this.showEggs));
  }

  registerEvent() {
    this.follow(['petsSysInfo'], this.redraw);
  }

  onClickEgg() {
    if (!this.acceptsTap()) return;
    const { pets, egg } = Data.PetData;
    const places = pets.filter((petId) => petId <= 0).length;
    if (places === 0) return Toast.show(i18n.t('CH_XT_2'));
    if (egg <= 0 && Data.constConfig.seniorEggDiamond > Data.PlayerData.diamond) return showDiamondShortage();
    if (!confirmPricesAreCurrent()) return;
    const hatch = egg > 0 ? ServerMsg.pets_sys_hatch : ServerMsg.pets_sys_hatch_diamond;
    // Free eggs may be tapped in quick succession, but only as many as there are eggs and places. An egg for gems has
    // to wait for the answer to the one before.
    if (Http._ins.countOf(hatch) >= Math.min(places, Math.max(egg, 1))) return;
    const onHatched = expecting({ petsSysInfo: petRecord }, (answer) => {
      const before = Data.PetData.pets;
      updateData(answer);
      if (!this.isOpen) return;
      const place = Data.PetData.pets.findIndex((petId, index) => petId !== before[index]);
      if (place >= 0) this.board.newPet(place, Data.PetData.pets[place]);
    });
    Http._ins.postReq(hatch, '', onHatched);
  }

  onClickAtlas() {
    if (!this.acceptsTap()) return;
    this.atlasRequest.postReq(
      ServerMsg.pets_sys_pic_detail,
      '',
      expecting({ detail: mapOf(petAtlasEntry) }, (answer) => {
        if (this.isOpen) UIView._ins.showView(ViewType.PetAtlasView, LayerType.uiLayer, answer);
      }),
    );
  }

  onClickStatue() {
    playClickSound();
    UIView._ins.showView(ViewType.PetStatueView, LayerType.uiLayer);
  }

  onClickExchange() {
    playClickSound();
    UIView._ins.showView(ViewType.PetExchangeView, LayerType.uiLayer);
  }

  onClickHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.PetHelpView, LayerType.uiLayer);
  }

  private redraw() {
    this.shrine.redraw();
    this.showEggs();
    this.board.redraw();
    this.updateRed();
  }

  private showEggs() {
    const { egg, countDown } = Data.PetData;
    const { eggLimit, seniorEggDiamond } = Data.constConfig;
    this.eggCostIcon.node.active = egg <= 0;
    this.eggButton.paint = egg > 0 ? 'yellow' : 'blue';
    this.eggAmount.string = egg > 0 ? `${egg}/${eggLimit}` : String(seniorEggDiamond);
    const time = { 1: () => formatTime(countDown * 1000, true) };
    if (countDown > 0) i18nUtil.t(this.eggTime, egg > 0 ? 'COMMON_NULL' : 'CH_XT_17', time);
    else if (egg > 0) i18nUtil.t(this.eggTime, 'HERO_XINXI_25');
  }

  private updateRed() {
    this.atlasRed.active = getPetAtlasRed();
    this.eggRed.active = getPetEggRed();
    this.exchangeRed.active = getPetExchangeRed();
  }

  private acceptsTap() {
    playClickSound();
    return this.guard('tap', RECLICK_SECONDS);
  }
}
