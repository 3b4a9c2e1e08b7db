/** One hero in full: its figure, what it can do, what it wears, and how far it is from its next star. */

import { DESIGN_HEIGHT, type Label, type Node, screen } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { type Choice, choose, type RollingNumber, type StarRow } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroDataById, getHeroInfoById } from '#game/data/lookups/heroes';
import { hero } from '#game/data/recordShapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { SlotStatus } from '#game/rules/equipment';
import type { HeroArtifactNode } from './artifacts/HeroArtifactNode';
import { isMelee } from './attributes/attributeText';
import type { AttributeGrid } from './detail/AttributeGrid';
import type { EvolutionRow } from './detail/EvolutionRow';
import type { HeroFigure } from './detail/HeroFigure';
import type { NameBar } from './detail/NameBar';
import { type EquipSlots, newestSlot, unlockLevelOf } from './equipment/EquipSlots';
import { isOwn, levelOf, ShowListType, type ShownHero } from './shownHero';
import { type SkillSummary, skillDataOf } from './skill/SkillSummary';
import { ArtifactPointer, ArtifactStep, EquipPointer } from './walkthroughs';

/**
 * The page's layout for each kind of hero. If the player cannot upgrade the hero, the sheet is shorter: it lies `drop`
 * lower and leaves more room for the figure.
 */
const LAYOUTS = {
  own: { drop: 0, largest: 1.3 },
  other: { drop: 152, largest: 1.6 },
  preview: { drop: 244, largest: 1.8 },
};
const Tab = { Attribute: 0, Artifact: 1 };
/** The part of the screen's height that is taken by the sheet, the plate above it and the name. */
const TAKEN_HEIGHT = 930;
/** On a tall screen the figure may grow by this much for each unit of extra height. */
const GROWTH_PER_UNIT = 0.001;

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
  slots!: EquipSlots;
  btns: Choice[] = [];
  InfoNode!: Node;
  ArtifactNode!: HeroArtifactNode;

  #tab = Tab.Attribute;
  readonly #equipPointer = new EquipPointer();
  readonly #artPointer = new ArtifactPointer();
  readonly #preview = new RequestLock({ opensPage: true });

  onOpen() {
    this.scene.y = -this.layout.drop;
    this.arrows.active = this.showList.length > 1;
    this.propBtn.active = this.btns[Tab.Artifact].node.active = !this.isPreview;
    this.evolution.node.active = isOwn(this.data);
    this.introduce();
    this.#artPointer.showIfAt(ArtifactStep.Tab, this.btns[Tab.Artifact].node, this.scene);
  }

  registerEvent() {
    this.follow(['heroes', 'teamInfo', 'backpack'], this.redraw);
    this.listen(EventConst.HIDE_UNLOCK_ART_FINGER, (ends) => this.#artPointer[ends ? 'end' : 'advance']());
  }

  override onClickClose() {
    super.onClickClose();
    this.#equipPointer.end();
    this.#artPointer.end();
  }

  /** `tab` counts from "1". */
  onClickToggle(_event: unknown, tab: string) {
    const chosen = Number(tab) - 1;
    if (chosen === this.#tab) return;
    playClickSound();
    const level = Data.constConfig.artifact;
    if (chosen === Tab.Artifact && !this.data.isOther && Data.TeamData.level < level) {
      return Toast.show(i18n.t('HERO_BUFF_505', { 1: level }));
    }
    this.#tab = chosen;
    this.redraw();
    if (chosen !== Tab.Artifact) return this.#artPointer.hide();
    this.#artPointer.advance();
    this.#artPointer.showIfAt(ArtifactStep.Add, this.ArtifactNode.BtnNullAdd);
  }

  /** `pos` counts from "1". */
  onClickEquip(_event: unknown, pos: string) {
    playClickSound();
    const { equip, isOther } = this.data;
    const equipData = equip[Number(pos) - 1];
    if (isOther) return Toast.show(i18n.t('CHECK_EQUIP_1'));
    if (equipData.status === SlotStatus.Locked) {
      return Toast.show(i18n.t('HERO_UNLOCK_DESC_2', { 1: unlockLevelOf(equipData) }));
    }
    if (equipData.status === SlotStatus.Unlocked) {
      UIView._ins.showView(ViewType.HeroEquipActivationView, LayerType.uiLayer, { equipData });
      return;
    }
    this.#equipPointer[Number(pos) - 1 === newestSlot(equip) ? 'hide' : 'end']();
    UIView._ins.showView(ViewType.HeroEquipView, LayerType.uiLayer, { equipData, isPreview: this.isPreview });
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
        // The player may have left before this answer came, or gone on to another hero.
        if (!this.isOpen || this.data.uuid !== uuid) return;
        UIView._ins.showView(ViewType.HeroStarUpView, LayerType.uiLayer, { nowData: this.data, nextData });
      }),
    );
  }

  private get showList() {
    return this.data.showListType === ShowListType.OtherPlayer ? [] : (Data.ShowHeroList[this.data.showListType] ?? []);
  }

  private get isPreview() {
    return this.data.showListType === ShowListType.Collection;
  }

  private get layout() {
    return isOwn(this.data) ? LAYOUTS.own : this.isPreview ? LAYOUTS.preview : LAYOUTS.other;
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

  /** Draws the page. Each answer replaces the records, so an own hero is looked up again. */
  private redraw() {
    if (isOwn(this.data)) this.data = { ...this.data, ...getHeroDataById(this.data.uuid) };
    const hero = this.data;
    i18nUtil.t(this.lvLab, 'COMMON_LV', { 1: levelOf(hero) });
    this.stars.count = hero.star;
    this.power.rollTo(hero.power);
    this.attributes.show(hero);
    this.skill.show(skillDataOf(hero));
    if (isOwn(hero)) this.evolution.show(hero);
    this.slots.show(hero);
    this.#equipPointer.showIfDue(this.slots.slots[newestSlot(hero.equip)].node, this.slots.node);
    choose(this.btns, this.#tab);
    this.InfoNode.active = this.slots.node.active = this.#tab === Tab.Attribute;
    this.ArtifactNode.node.active = this.#tab === Tab.Artifact;
    if (this.#tab === Tab.Artifact) this.ArtifactNode.initNode(hero);
  }
}
