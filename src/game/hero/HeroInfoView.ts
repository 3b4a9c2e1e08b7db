/** One hero in full: its figure, what it can do, and how far it is from its next star. */

import { DESIGN_HEIGHT, type Label, type Node, screen } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { RollingNumber, StarRow } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroDataById, getHeroInfoById } from '#game/data/lookups/heroes';
import { hero } from '#game/data/recordShapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { isMelee } from './attributes/attributeText';
import type { AttributeGrid } from './detail/AttributeGrid';
import type { EvolutionRow } from './detail/EvolutionRow';
import type { HeroFigure } from './detail/HeroFigure';
import type { NameBar } from './detail/NameBar';
import { isOwn, levelOf, ShowListType, type ShownHero } from './shownHero';
import { type SkillSummary, skillDataOf } from './skill/SkillSummary';

/** A hero that cannot be raised needs less of the sheet: all sinks by `drop`, and the figure has more room. */
const LAYOUTS = { own: { drop: 0, largest: 1.3 }, shown: { drop: 244, largest: 1.8 } };
/** The screen's height that the figure cannot have: the sheet with the plate above it, and the name. */
const TAKEN_HEIGHT = 930;
/** On a tall screen the figure may grow by this much for each unit of extra height. */
const GROWTH_PER_UNIT = 0.001;

const HERO_EVENTS = [
  EventConst.HERO_UPGRADE,
  EventConst.HERO_STARUP,
  EventConst.HERO_ARTIFACT_UPDATA,
  EventConst.EQUIP_ENHANCE,
  EventConst.EQUIP_RESET,
  EventConst.STATE_RESYNCED,
] as const;

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroInfoView: ShownHero;
  }
}

export class HeroInfoView extends ClosableView<ShownHero> {
  /** The room, the figure and the sheet; it rests at y = 0. */
  scene!: Node;
  nameBar!: NameBar;
  figure!: HeroFigure;
  stars!: StarRow;
  lvLab!: Label;
  power!: RollingNumber;
  arrows!: Node;
  propBtn!: Node;
  attributes!: AttributeGrid;
  skill!: SkillSummary;
  evolution!: EvolutionRow;

  readonly #preview = new RequestLock();

  onOpen() {
    this.scene.y = -this.layout.drop;
    this.arrows.active = this.showList.length > 1;
    this.propBtn.active = this.data.showListType !== ShowListType.Collection;
    this.evolution.node.active = isOwn(this.data);
    this.introduce();
  }

  registerEvent() {
    for (const event of HERO_EVENTS) this.listen(event, this.redraw);
  }

  /** `step` is "-1" or "1"; the list is a ring. */
  onClickCheck(_event: unknown, step: string) {
    playClickSound();
    const { showList } = this;
    const index = showList.findIndex((hero) => hero.uuid === this.data.uuid);
    const next = showList[(Math.max(index, 0) + Number(step) + showList.length) % showList.length];
    this.data = { ...next, showListType: this.data.showListType };
    this.introduce();
  }

  onClickPropInfo() {
    playClickSound();
    const { data } = this;
    UIView._ins.showView(ViewType.HeroPropView, LayerType.uiLayer, { prop: data.attrs, isNear: isMelee(data) });
  }

  onClickSkill() {
    playClickSound();
    UIView._ins.showView(ViewType.SkillInfoView, LayerType.uiLayer, skillDataOf(this.data));
  }

  onClickStarUp() {
    playClickSound();
    const { uuid, full } = this.data;
    if (full) return;
    this.#preview.postReq(
      ServerMsg.hero_new_hero_preview,
      `hero=${uuid}`,
      expecting(hero, (nextData) => {
        // Over a slow answer the player may have left, or gone on to another hero.
        if (!this.isOpen || this.data.uuid !== uuid) return;
        UIView._ins.showView(ViewType.HeroStarUpView, LayerType.uiLayer, { nowData: this.data, nextData });
      }),
    );
  }

  private get showList() {
    return this.data.showListType === ShowListType.OtherPlayer ? [] : (Data.ShowHeroList[this.data.showListType] ?? []);
  }

  private get layout() {
    return isOwn(this.data) ? LAYOUTS.own : LAYOUTS.shown;
  }

  private introduce() {
    const { drop, largest } = this.layout;
    const row = getHeroInfoById(this.data.uuid);
    if (row) this.nameBar.show(row);
    this.figure.show(this.data.uuid, {
      room: screen.height - TAKEN_HEIGHT + drop,
      largest: largest + (screen.height - DESIGN_HEIGHT) * GROWTH_PER_UNIT,
    });
    this.redraw();
    this.power.show(this.data.power);
  }

  /** Every answer replaces the records, so an own hero is looked up anew. */
  private redraw() {
    if (isOwn(this.data)) this.data = { ...this.data, ...getHeroDataById(this.data.uuid) };
    const hero = this.data;
    i18nUtil.t(this.lvLab, 'COMMON_LV', { 1: levelOf(hero) });
    this.stars.count = hero.star;
    this.power.rollTo(hero.power);
    this.attributes.show(hero);
    this.skill.show(skillDataOf(hero));
    if (isOwn(hero)) this.evolution.show(hero);
  }
}
