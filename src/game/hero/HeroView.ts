/** The hero tab: the player's own heroes with the team's level, and behind "Manual" every hero there is. */
import { easing, type Label, type Node, tween, type Widget } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { FilterBar } from '#game/common/heroFilter/FilterBar';
import { byClass, byQuality, listedHeroes } from '#game/common/heroFilter/heroOrder';
import { EFFECT, playEffect, preloadEffects } from '#game/common/triumph/celebration';
import { fitLiuhaiping, fitSafeArea } from '#game/common/utils/nodes';
import type { RollingNumber } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { totalPower } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import type { ExBaseList } from '#game/module/ExBaseList';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { CardNode2 } from './roster/CardNode2';
import type { LevelUpRow } from './roster/LevelUpRow';
import { CARDS_A_LINE, type ShelfEntry, shelvesOf } from './roster/Shelf';
import { ShowListType, type ShownHero } from './shownHero';
import { type RisenHero, showRisen } from './stars/Risen';
import { ArtifactPointer, ArtifactStep, EquipPointer } from './walkthroughs';

type Page = 'heroes' | 'collection';

/** How much higher the sheet stands in the collection, which has no filters. */
export const COLLECTION_LIFT = 100;
/** A shorter roster is filled up with vacant places to this number. */
const FEWEST_PLACES = 16;
const HOP_SECONDS_APART = 0.025;

export class HeroView extends BaseView {
  safeArea!: Node;
  filterBar!: FilterBar;
  levelUpRow!: LevelUpRow;
  heroList!: BaseList<ShownHero | null>;
  atlasList!: ExBaseList<ShelfEntry>;
  /** The parts of each page besides its list. */
  heroesDeck!: Node;
  collectionDeck!: Node;
  sheet!: Widget;
  /** The place of effects. It lies behind the deck, so that none hides the price. */
  effectSpot!: Node;
  power!: RollingNumber;
  powerGain!: Label;
  AllStarUpDot!: Node;
  dotIllustrateNode!: Node;

  #page: Page = 'heroes';
  readonly #equipPointer = new EquipPointer();
  readonly #artPointer = new ArtifactPointer();

  onLoad() {
    preloadEffects();
    fitLiuhaiping(this.safeArea);
    fitSafeArea(this.safeArea);
    this.filterBar.onChange = () => this.heroList.setDataProvider(this.rosterPlaces());
    this.filterBar.onTap = this.levelUpRow.onTap = () => this.endWalkthroughs();
    this.levelUpRow.onRisen = ({ power }) => this.celebrateLevel(power[1] - power[0]);
  }

  onOpen() {
    UIView._ins.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
    this.showPage('heroes');
    tutorial.showGuide('GuideFirst', 'Hero_Levelup');
    if (this.#artPointer.isAt(ArtifactStep.Card)) this.pointAtCard(this.#artPointer);
  }

  registerEvent() {
    this.follow(['heroes', 'teamInfo', 'illustrate', 'illustrateDot'], this.redraw);
    this.follow(['gold', 'heroExp'], this.updateCoin);
    this.listen(EventConst.UNLOCK_EQUIP_HERO_VIEW_FINGER, () => this.pointAtCard(this.#equipPointer));
    this.listen(EventConst.HIDE_UNLOCK_EQUIP_FINGER, (goesOn) => this.#equipPointer[goesOn ? 'hide' : 'end']());
    this.listen(EventConst.HIDE_UNLOCK_ART_FINGER, (ends) => this.#artPointer[ends ? 'end' : 'advance']());
  }

  onClickHeroes() {
    playClickSound();
    this.endWalkthroughs();
    this.showPage('heroes');
  }

  onClickCollection() {
    playClickSound();
    this.endWalkthroughs();
    this.showPage('collection');
    Http._ins.getReq(ServerMsg.illustrate_dot, '', () => {
      Data.PlayerData.illustrateDot = 0;
      this.dotIllustrateNode.active = false;
    });
  }

  onClickBtnAllLevelUp() {
    playClickSound();
    UIView._ins.showView(ViewType.HeroLevelUpView, LayerType.uiLayer);
  }

  /** Celebrates many heroes who have evolved at once. */
  celebrateStars(risen: readonly RisenHero[]) {
    playEffect(this.effectSpot, EFFECT.stars, { y: 420, scale: 1.8 });
    const group = showRisen(this.effectSpot, risen, () => Toast.show(i18n.t('EVOLUTION_6')));
    this.whenClosed(() => group.destroy());
    // In the next frame, when the list has its new order.
    this.scheduleOnce(() => this.hopCards(risen.map(({ uuid }) => uuid)));
  }

  private endWalkthroughs() {
    this.#equipPointer.end();
    this.#artPointer.end();
  }

  /** Points a hand at the first card. The hand lies in the list's content, since the cards themselves are recycled. */
  private pointAtCard(pointer: EquipPointer | ArtifactPointer) {
    this.heroList.scrollToIndex(0);
    const card = this.heroList.getItemByIndex(0);
    if (card?.getComponent(CardNode2)?.data) pointer.show(card, this.heroList.content);
  }

  private showPage(page: Page) {
    const isRoster = page === 'heroes';
    const lift = isRoster ? 0 : COLLECTION_LIFT;
    this.#page = page;
    this.filterBar.node.active = this.heroesDeck.active = this.heroList.node.active = isRoster;
    this.collectionDeck.active = this.atlasList.node.active = !isRoster;
    this.sheet.node.stopTweens();
    tween(this.sheet, this.sheet.node).to(0.4, { top: -lift, bottom: lift }, easing.backOut).start();
    this.redraw();
  }

  /** An answer replaces the records, so the lists are made anew; they keep their scroll position. */
  private redraw() {
    if (this.#page === 'heroes') this.heroList.refreshItems(this.rosterPlaces());
    else this.atlasList.replaceAll(this.shelves());
    this.dotIllustrateNode.active = Boolean(Data.PlayerData.illustrateDot);
    this.updateCoin();
    this.updatePower();
  }

  private updateCoin() {
    this.levelUpRow.redraw();
  }

  private updatePower() {
    this.power.rollTo(totalPower());
    this.AllStarUpDot.active = Data.HeroData.heroes.filter((hero) => hero.dot).length > 1;
  }

  private rosterPlaces() {
    const heroes = listedHeroes(this.filterBar.filter).map((hero) => ({ ...hero, showListType: ShowListType.Roster }));
    Data.ShowHeroList[ShowListType.Roster] = heroes;
    const count = Math.max(FEWEST_PLACES, Math.ceil(heroes.length / CARDS_A_LINE) * CARDS_A_LINE);
    return Array.from({ length: count }, (_, i) => heroes[i] ?? null);
  }

  private shelves() {
    const heroes = Data.HeroAtlasData.map((hero) => ({ ...hero, showListType: ShowListType.Collection }));
    heroes.sort((a, b) => byQuality(a, b) || byClass(a, b));
    Data.ShowHeroList[ShowListType.Collection] = heroes;
    return shelvesOf(heroes);
  }

  private celebrateLevel(powerGain: number) {
    if (!this.isOpen) return;
    this.hopCards();
    const { node } = this.powerGain;
    this.powerGain.string = `+${formatNum(powerGain)}`;
    node.stopTweens();
    tween(node)
      .set({ y: -12, opacity: 255 })
      .to(0.25, { y: 10 }, easing.backOut)
      .delay(0.5)
      .to(0.25, { opacity: 0 })
      .start();
  }

  /** Lets the cards hop one after another, from the upper left to the lower right. */
  private hopCards(only?: readonly number[]) {
    for (const node of this.heroList.items) {
      const card = node.getComponent(CardNode2);
      if (only && !only.includes(card?.data?.uuid ?? 0)) continue;
      const wave = (place: number) => (place % CARDS_A_LINE) + (Math.floor(place / CARDS_A_LINE) % CARDS_A_LINE);
      card?.hop(wave(card.itemID) * HOP_SECONDS_APART);
    }
  }
}
