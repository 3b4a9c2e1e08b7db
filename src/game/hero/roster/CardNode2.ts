/** The card of a hero, in the roster and in the collection. A tap opens the hero's page. */
import { easing, type Label, type Node, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getHeroEquipQuality } from '#game/common/utils/assetPaths';
import { campPath, classPath, type StarRow } from '#game/common/widgets';
import { getHeroDataById, getHeroInfoById } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { levelOf, ShowListType, type ShownHero } from '../shownHero';

const HOP_HEIGHT = 16;
const ARROW_RISE = 56;

/** A card of the list; with `null` it is a vacant place. */
export class CardNode2 extends BaseItem<ShownHero | null> {
  /** The whole card, which hops; it rests at y = 0. */
  body!: Node;
  vacancy!: Node;
  cardNode!: Sprite;
  cardBgNode!: Sprite;
  cardTopNode!: Sprite;
  campBgNode!: Sprite;
  occuNode!: Sprite;
  lvLab!: Label;
  starNode!: StarRow;
  equipNode: Sprite[] = [];
  noGetNode!: Node;
  redNode!: Node;
  shine!: Node;
  arrow!: Node;

  onData() {
    const hero = this.data;
    this.node.name = hero ? `card${hero.uuid}` : 'vacancy';
    this.body.active = hero !== null;
    this.vacancy.active = hero === null;
    if (!hero) return;
    const { quality = 1, campsite = 1, heroType = 1 } = getHeroInfoById(hero.uuid) ?? {};
    this.cardBgNode.path = `images/hero/card-${quality}`;
    this.cardNode.path = `images/hero/face-${hero.uuid}`;
    this.cardTopNode.path = `images/hero/cardTop-${quality}`;
    this.campBgNode.path = campPath(campsite);
    this.occuNode.path = classPath(heroType);
    i18nUtil.t(this.lvLab, 'COMMON_LV', { 1: levelOf(hero) });
    this.starNode.count = hero.star;
    this.noGetNode.active = !getHeroDataById(hero.uuid);
    this.redNode.active = hero.dot > 0;
    this.showEquipment(hero);
  }

  /** Lets the card hop and light up, its level grow for a moment, and an arrow rise from it. */
  hop(delay: number) {
    const { body, lvLab, shine, arrow } = this;
    if (!body.active) return;
    for (const node of [body, lvLab.node, shine, arrow]) node.stopTweens();
    tween(shine).delay(delay).to(0.05, { opacity: 130 }).to(0.14, { opacity: 0 }).start();
    tween(arrow)
      .delay(delay)
      .set({ y: 0, opacity: 255 })
      .to(0.3, { y: ARROW_RISE }, easing.cubicOut)
      .to(0.15, { opacity: 0 })
      .start();
    tween(body).delay(delay).to(0.1, { y: HOP_HEIGHT }, easing.quadOut).to(0.18, { y: 0 }, easing.backOut).start();
    tween(lvLab.node).delay(delay).to(0.1, { scale: 1.45 }, easing.quadOut).to(0.25, { scale: 1 }).start();
  }

  onClickCard() {
    const hero = this.data;
    if (!hero) return;
    playClickSound();
    EventCenter.dispatchEvent(EventConst.HIDE_UNLOCK_ART_FINGER, false);
    EventCenter.dispatchEvent(EventConst.HIDE_UNLOCK_EQUIP_FINGER, true);
    UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, hero);
    if (!hero.dot || hero.showListType !== ShowListType.Collection) return;
    Http._ins.postReq(ServerMsg.illustrate_hero_dot, `hero=${hero.uuid}`, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.HERO_ATLAS_UPGRADE);
    });
  }

  private showEquipment({ equip, showListType }: ShownHero) {
    this.equipNode.forEach((pip, i) => {
      const slot = showListType === ShowListType.Roster ? equip[i] : undefined;
      pip.node.active = (slot?.status ?? 0) >= 1;
      if (slot) pip.path = getHeroEquipQuality(slot.level);
    });
  }
}
