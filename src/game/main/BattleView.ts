/**
 * The home screen: the chapter's map, the troop that fights for show beside the idle chest, and the button that leads
 * on. Real fights open a screen of their own.
 */

import { assets, type Node, type Point } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { openFestival, openSnowMine } from '#game/common/festival/openFestival';
import { openIdleRewards } from '#game/common/idleRewards';
import type { HomeScreen } from '#game/common/jumps';
import { askAfterChapter } from '#game/common/rating';
import { fitSafeArea } from '#game/common/utils/nodes';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { initPetTroop } from '#game/data/petTroop';
import { Track } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showMenu } from '#game/module/services/mainMenu';
import { tutorial } from '#game/module/services/tutorial';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { isAuditHide, isMiniGame } from '#game/platform/Platform';
import type { FingerShow } from './FingerShow';
import { currentPosition, isNewPlayer, type WayForward, wayForward } from './home/campaign';
import type { ChapterHost } from './home/chapter/homeScreen';
import { enterNextChapter, enterNextTrack } from './home/chapter/moveOn';
import { declaredEntries, shownEntries } from './home/entries/declared';
import type { HomeEntries } from './home/entries/HomeEntries';
import { openNews, showDailyOffer, showEarnedGift } from './home/entries/offers';
import { placeAt } from './home/Hand';
import type { ChapterMap } from './home/map/ChapterMap';
import type { StageGoal } from './home/StageGoal';
import type { IdleStrip } from './home/strip/IdleStrip';
import type { Visitors } from './home/strip/Visitors';

/** Up to this section of the first chapter, the fight opens without the stage screen. */
const LAST_DIRECT_SECTION = 5;
const CHAPTERS_WITH_HAND = [1, 2];
const RECLICK_SECONDS = 0.5;
/** How long a screen that has opened by itself ignores taps, as they may have been meant for what was there before. */
const BLOCKED_SECONDS = 0.6;
const FRAME: ViewType[] = [ViewType.BattleView, ViewType.MenuNode, ViewType.UserIdView, ViewType.GuideNode];
/** While only these screens are open, no dialog covers the home screen. */
const NO_COVER = [...FRAME, ViewType.FingerShow];
/**
 * The hand at the goal panel shows only while no other screens than these exist, not even hidden ones. The second list
 * is for the earned gift that opens by itself.
 */
const BESIDE_HINT = [...FRAME, ViewType.ActivityView, ViewType.HeroView, ViewType.ShopView];
const BESIDE_GIFT = [...BESIDE_HINT, ViewType.PetView, ViewType.PKView];

const holdsOnly = (views: ViewType[]) => [...UIView._ins.winMap.keys()].every((path) => views.includes(path));

export class BattleView extends BaseView implements HomeScreen, ChapterHost {
  bottomNode!: Node;
  chapterMap!: ChapterMap;
  strip!: IdleStrip;
  visitors!: Visitors;
  goal!: StageGoal;
  entries!: HomeEntries;
  barrierBtn!: Node;
  nextBtn!: Node;
  nextDiffBtn!: Node;
  grayNode!: Node;

  private readonly entryRequest = new RequestLock({ opensPage: true, asker: this });
  private areNewsDue = false;

  override onLoad() {
    fitSafeArea(this.bottomNode);
    this.node.on('resize', this.moveHand, this);
    initPetTroop();
    if (!isMiniGame()) this.checkUnlock();
  }

  onOpen() {
    assets.saveMemory(true);
    this.whenClosed(() => assets.saveMemory(false));
    UIView._ins.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
    this.redraw();
    tutorial.resume();
    this.firstLoadShow();
  }

  registerEvent() {
    this.listen(EventConst.STATE_RESYNCED, this.redraw);
    this.listen(EventConst.UPDATE_MAP, this.initMap);
    this.listen(EventConst.CHANGE_HEAD, this.initMap);
    this.listen(EventConst.UPDATE_BARRIER, this.initMapInfo);
    this.listen(EventConst.UPDATE_ONHOOK_TIME, this.initOnHook);
    this.listen(EventConst.IDLE_GOLD_COLLECTED, (gold) => this.strip.payOut(gold));
    this.listen(EventConst.UPDATE_PET_DELIVER, this.initPetBarrier);
    this.listen(EventConst.MONSTER_DIE, this.onMonsterDie);
    this.listen(EventConst.LOAD_NEW_MAP, this.loadNewMap);
    this.listen(EventConst.VIEW_CHANGED, this.onViewChanged);
    this.listen(EventConst.UPDATE_MAIN_RED, this.updateRedDot);
    this.listen(EventConst.UPDATE_FIRSTRECHARGE, this.initEntries);
    this.listen(EventConst.UPDATE_GIFT1, this.initEntries);
    this.listen(EventConst.GUIDE_FIRST_OVER, this.redraw);
    this.listen(EventConst.UPDATE_SIGN, this.initEntries);
    this.listen(EventConst.SELECT_LANG, this.initEntries);
    // Nothing in the game raises these three events. `scripts/idleNames.ts` says why they stay.
    this.listen(EventConst.OPEN_BARRIER_VIEW, this.onClickBarrier);
    this.listen(EventConst.SHOW_MENU, showMenu);
    this.listen(EventConst.HIDE_GRAY_NODE, this.hideGrayNode);
  }

  /**
   * Leads on to the next fight. `common/jumps.ts` calls this without an event, and then it also goes on to the next
   * chapter or track.
   */
  onClickBarrier(event?: unknown) {
    const way = wayForward();
    if (!event && way === 'nextChapter') return this.onClickNextBtn();
    if (!event && way === 'nextDifficulty') return this.onClickDiffBtn();
    playClickSound();
    if (way === 'none') return Toast.show(i18n.t('BARRIER_COMPLETE'));
    const { track, map, section } = currentPosition();
    if (track === Track.Normal && map === 1 && section <= LAST_DIRECT_SECTION) {
      UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, { battleType: BATTLE_TYPE.BARRIER });
    } else {
      UIView._ins.showView(ViewType.BarrierView, LayerType.uiLayer, { map, bigLv: section });
    }
  }

  onClickMapTask() {
    if (this.acceptsTap()) UIView._ins.showView(ViewType.StatueView, LayerType.uiLayer);
  }

  onClickNextBtn() {
    if (this.acceptsTap()) enterNextChapter(() => this.isOpen && this.redraw());
  }

  onClickDiffBtn() {
    if (this.acceptsTap()) enterNextTrack(() => this.isOpen && this.redraw());
  }

  onClickOnHookRwd() {
    if (!this.acceptsTap()) return;
    this.strip.chest.gulp();
    openIdleRewards(this.entryRequest, this);
  }

  onClickPetBarrier() {
    playClickSound();
    UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, { battleType: BATTLE_TYPE.PET_DELIVER });
  }

  onClickBat() {
    UIView._ins.showView(ViewType.BatFightView, LayerType.uiLayer);
  }

  onClickEntry(_event: unknown, name?: string) {
    const entry = declaredEntries.find((declared) => declared.name === name);
    if (!entry || (entry.isGuarded && !this.guard('tap', RECLICK_SECONDS))) return;
    playClickSound();
    entry.open(this.entryRequest);
  }

  onClickSign() {
    this.onClickEntry(undefined, 'signBtn');
  }

  onClickBtnDegg() {
    playClickSound();
    openFestival(this.entryRequest, ViewType.DEggMainView);
  }

  onClickBtnMine() {
    playClickSound();
    openSnowMine(this.entryRequest);
  }

  onClickArrowRight() {
    playClickSound();
    this.entries.fold();
  }

  /** The ids of the left column's entries, in the order in which they stand. */
  getShowFuncIds() {
    return shownEntries('left').flatMap(({ place }) => (place.area === 'left' ? [place.id] : []));
  }

  isShowPrivilege() {
    return !isAuditHide() && (Data.VipData.valdorLevel ?? 0) > 0;
  }

  endArtUnlockGuide() {
    tutorial.endArtUnlockGuide();
  }

  showGrayNode() {
    this.grayNode.active = true;
  }

  hideGrayNode() {
    this.grayNode.active = false;
  }

  showOnhookRwdFly2() {
    this.strip.spitCoin();
  }

  firstLoadShow() {
    this.areNewsDue = true;
    this.promptSoon();
  }

  showNewMapRwd() {
    UIView._ins.showView(ViewType.NextMapAddView, LayerType.uiLayer);
  }

  showDiffAni() {
    const { track } = currentPosition();
    if (track === Track.Normal) return;
    UIView._ins.showView(ViewType.HardNextView, LayerType.uiLayer, { hard: track === Track.Hard ? 1 : 2 });
  }

  checkUnlock() {
    EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
  }

  private redraw() {
    this.strip.showTroop();
    this.initOnHook();
    this.initPetBarrier();
    this.initMapInfo();
    return this.initMap();
  }

  private initOnHook() {
    this.strip.chest.showTime(Data.PlayerData.hangup_time);
  }

  private initPetBarrier() {
    this.visitors.show();
  }

  private initMapInfo() {
    this.strip.showLand();
    this.updateRedDot();
  }

  private updateRedDot() {
    this.goal.show();
    this.initEntries();
  }

  private initEntries() {
    this.entries.redraw();
  }

  /** Shows the map, and the button that leads on from here. The promise ends when the map has loaded or failed to. */
  private initMap() {
    const way = wayForward();
    const nodes: Record<WayForward, Node> = {
      challenge: this.barrierBtn,
      nextChapter: this.nextBtn,
      nextDifficulty: this.nextDiffBtn,
      none: this.barrierBtn,
    };
    for (const node of Object.values(nodes)) node.active = node === nodes[way];
    this.markChapterEnd(way === 'nextChapter');
    return this.chapterMap.show();
  }

  /** At the end of a chapter, points a hand at the button to the next one, and opens the survey. */
  private markChapterEnd(isOver: boolean) {
    const { map } = Data.barrierData;
    const withoutMask = true;
    if (isOver && CHAPTERS_WITH_HAND.includes(map)) {
      UIView._ins.showView(ViewType.FingerShow, LayerType.uiLayer, placeAt(this.nextBtn, this.node), withoutMask);
    } else UIView._ins.destroyView(ViewType.FingerShow);
    if (isOver && Global.IsBattleEnd) askAfterChapter(map);
  }

  private moveHand() {
    const hand = UIView._ins.getViewComponent<FingerShow>(ViewType.FingerShow);
    if (hand) hand.fingerNode.position = placeAt(this.nextBtn, this.node);
  }

  private async loadNewMap() {
    await this.redraw();
    EventCenter.dispatchEvent(EventConst.PLAY_CLOUND_END);
  }

  private onMonsterDie({ pos }: { pos: Point }) {
    this.strip.dropLoot(pos);
  }

  private onViewChanged() {
    const isCovered = this.isCovered;
    this.strip.field.isSilent = isCovered;
    if (!tutorial.isGuideEnd('GuideFirst')) return;
    this.goal.isHinting = isNewPlayer() && holdsOnly(BESIDE_HINT);
    this.checkUnlock();
    this.promptSoon();
  }

  private promptSoon() {
    this.unschedule(this.prompt);
    this.scheduleOnce(this.prompt, 0);
  }

  private prompt() {
    if (!this.isOpen || this.isCovered || !tutorial.isGuideEnd('GuideFirst')) return;
    const { loadBlock, clickBlock } = UIView._ins;
    // Another screen is still opening, perhaps a banner. So this tries again until the player can tap.
    if (loadBlock.active || clickBlock.active) return this.promptSoon();
    const news = this.areNewsDue ? (openNews() ?? showDailyOffer()) : undefined;
    this.areNewsDue = false;
    const opening = news ?? (holdsOnly(BESIDE_GIFT) ? showEarnedGift() : undefined);
    if (!opening) return;
    this.blockInput();
    const unblockSoon = () => this.scheduleOnce(this.unblockInput, BLOCKED_SECONDS);
    opening.then(unblockSoon, unblockSoon);
  }

  private get isCovered() {
    const views = UIView._ins;
    return [...views.winMap.keys()].some((path) => views.isShow(path) && !NO_COVER.includes(path));
  }

  /** Accepts one tap in half a second. All buttons that call this share the limit. */
  private acceptsTap() {
    const isAccepted = this.guard('tap', RECLICK_SECONDS);
    if (isAccepted) playClickSound();
    return isAccepted;
  }
}
