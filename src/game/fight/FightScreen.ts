/** The body of every fight screen. A `Bout` runs one fight, a `FightMode` says of which kind; this shows it. */
import { director, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import type { BattleField } from '#game/battle/view/BattleField';
import { jumpToMatch, leaveForTabs } from '#game/common/jumps';
import type { Scenery } from '#game/common/scenery/Scenery';
import { initPetTroop } from '#game/data/petTroop';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { MusicTrack } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Bout, type BoutWatcher, type Phase } from './Bout';
import { ADVICE, type Advice } from './ending/advice';
import { preloadCrowd } from './ending/Crowd';
import type { LineNotice } from './ending/LineNotice';
import type { ResultPages } from './ending/ResultPages';
import { showStatistics } from './ending/statistics';
import type { FightControls, FightMode } from './FightMode';
import { preloadFigures } from './figures';
import type { FightHud } from './hud/FightHud';
import type { StartBanner } from './hud/StartBanner';
import type { PetPicker } from './pets/PetPicker';
import { askPlayer } from './question';
import { sendKeptReports } from './requests/sendKeptReports';
import { setFightSpeed } from './speed';
import { fightingHeroes } from './troop/heroOrder';
import { hasHeroes } from './troop/Teams';
import type { TroopEditor } from './troop/TroopEditor';

/** How long the last death can be seen before something covers the field, in seconds of real time. */
const PAUSE_SECONDS = { page: 0.5, nextTeam: 1 };

/** Lands are raised and enlarged, so that nearly all fighters stand on the path. */
const LAND = { lift: 68, scale: 1.3 };

const START_AGAIN_SECONDS = 10;

const TROOP_EVENTS = [EventConst.CHANGE_TROOP_HERO, EventConst.ELITE_TROOP_RESET, EventConst.CHANGE_PET_TROOP] as const;

/** A subclass calls `run` when it opens. */
export class FightScreen<Data = undefined> extends BaseView<Data> implements BoutWatcher, FightControls {
  scenery!: Scenery;
  field!: BattleField;
  hud!: FightHud;
  editor!: TroopEditor;
  petPicker!: PetPicker;
  banner!: StartBanner;
  results!: ResultPages;
  notice!: LineNotice;
  /** For the nodes that a mode adds. */
  modeBackdrop!: Node;
  modeHud!: Node;

  bout?: Bout;

  #mode!: FightMode;
  /** Set if the next fight begins without the editor. */
  #ownStart?: 'next' | 'nextRound';
  /** Set for some seconds after a start was sent. Meanwhile no other is sent, not even for another team. */
  #isStartHeld = false;

  get guideStartNode() {
    return this.editor.startButton.node;
  }

  get guideSelectItem1() {
    return this.editor.firstCell;
  }

  override onLoad() {
    // Buttons keep their touches to themselves, so this one was meant for the fighters.
    this.node.on('touchstart', () => this.results.expectTaps());
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_HERO_UI_HP, (health) => this.hud.heads.showHealth(health));
    this.listen(EventConst.PET_UPDATE_ENERGY, (energy) => this.hud.showPetEnergy(energy));
    this.listen(EventConst.STATE_RESYNCED, () => this.bout?.onResynced());
    for (const event of TROOP_EVENTS) this.listen(event, this.renewTroop);
    this.follow(['heroes', 'petAdd', 'teamInfo'], this.renewTroop);
  }

  /** All tidying is here, since other screens may destroy this one without asking. */
  override onClose() {
    if (!this.bout) return;
    // First, so that the fight's music fades out as softly as it played under the result: `clearField` raises the
    // volume again.
    SoundManager._ins.changeBGM(MusicTrack.Home);
    this.clearField();
    if (this.#mode.keepsSpeed) setFightSpeed(1);
    initPetTroop();
    // The "Retry" button is gone with the screen, so a report that was not sent yet is sent from here.
    sendKeptReports();
    this.#mode.onClose?.();
  }

  onSetUp(fight: Fight) {
    // The player may be at another stage by now: an answer that arrived before the enemy's may have moved him on.
    this.showPlace();
    this.field.show(fight);
    this.hud.showSides(fight);
    if (!this.#ownStart) return;
    const start = this.#ownStart === 'next' ? () => this.startFight() : () => this.fightOn('begin');
    this.banner.play(start, this.#mode.banner?.(this.#ownStart));
  }

  onPhase(phase: Phase, before: Phase) {
    if (phase === 'starting') this.holdStart();
    // A start that failed leaves the player in the editor, also in a run of fights.
    if (before === 'starting') this.#ownStart = undefined;
    this.showPhase();
    if (phase === 'fighting' && this.bout?.fight) {
      this.hud.showFight(this.bout.fight);
      preloadCrowd(this.bout.fight.side(CAMP.MINE).troop.filter(Boolean));
      const { troops, index } = this.#mode.teams;
      preloadFigures(troops[index + 1] ?? []);
    }
    if (phase === 'fighting' || (phase === 'waiting' && before === 'fetching')) this.announceTeam();
    if (before === 'fighting') {
      this.hud.endFight();
      this.results.soundEnd();
    }
    const { page, nextTeam } = PAUSE_SECONDS;
    if (phase === 'decided') this.scheduleOnce(this.showResult, page * director.timeScale);
    if (phase === 'handOver') this.scheduleOnce(this.handOver, nextTeam * director.timeScale);
    if (phase === 'nextRound') this.scheduleOnce(this.nextRound, nextTeam * director.timeScale);
  }

  showTeam(index: number) {
    if (!this.isEditable || index === this.#mode.teams.index) return;
    this.#mode.teams.index = index;
    this.setUp();
  }

  renewTroop() {
    if (!this.isEditable || !this.bout?.fight) return;
    this.bout.renewMySide();
    this.hud.showSides(this.bout.fight);
    this.showPhase();
  }

  restart() {
    if (!this.isOpen) return;
    this.releaseStart();
    this.#ownStart = undefined;
    this.#mode.prepare?.('editor');
    this.setUp();
    this.banner.play(undefined, this.#mode.banner?.('opening'));
  }

  /** Begins the next fight without the editor. */
  private goOn() {
    this.results.stopCountDown();
    if (!this.isOpen || this.#mode.admitsNext?.() === false) return;
    this.releaseStart();
    this.#ownStart = 'next';
    this.#mode.prepare?.('atOnce');
    this.setUp();
  }

  private showStatistics() {
    this.results.stopCountDown();
    const { fight, enemy } = this.bout ?? {};
    if (fight && enemy) (this.#mode.showStatistics ?? showStatistics)(fight, enemy);
  }

  showClock() {
    this.hud.board.showClock();
  }

  confirmLeaving(leave: () => void) {
    EventCenter.dispatchEvent(EventConst.HERO_PAUSE);
    askPlayer('MINING_TIPS19', { yes: leave, no: () => EventCenter.dispatchEvent(EventConst.HERO_RESUME) });
  }

  leave() {
    this.closeTo(this.bout && this.#mode.ownScreen);
  }

  onClickStart() {
    playClickSound();
    this.startFight();
  }

  onClickPetAdd() {
    if (!this.isEditable) return;
    playClickSound();
    this.petPicker.open(this.#mode.teams, this.#mode);
  }

  /** The back button, the way out of a running fight, and the phone's back key. */
  onClickClose() {
    if (this.bout && this.#mode.admitsLeaving?.() === false) return;
    playClickSound();
    if (this.bout && this.#mode.beforeLeaving) this.#mode.beforeLeaving(() => this.leave());
    else this.leave();
  }

  /** After a failed request: the mode is not asked, since its own way out may need the line too. */
  onClickGiveUp() {
    playClickSound();
    this.leave();
  }

  onClickRetry() {
    playClickSound();
    this.bout?.retry();
  }

  onClickNext() {
    playClickSound();
    this.goOn();
  }

  onClickRestart() {
    playClickSound();
    this.restart();
  }

  onClickBattleEndBack() {
    playClickSound();
    if (this.bout?.verdict?.onTap) this.bout.verdict.onTap();
    else this.leave();
  }

  onClickBattleResult() {
    playClickSound();
    this.showStatistics();
  }

  onClickBattleBarrierLose(_: unknown, advice: Advice) {
    playClickSound();
    const { beforeAdvice } = this.bout?.verdict ?? {};
    if (beforeAdvice) beforeAdvice(() => this.followAdvice(advice));
    else this.followAdvice(advice);
  }

  private followAdvice(advice: Advice) {
    const { ownScreen } = this.#mode;
    if (ownScreen === ViewType.BattleView) this.closeTo(ownScreen);
    else {
      // The mode is left for good, and the menu has to change its tab.
      leaveForTabs();
      jumpToMatch();
    }
    ADVICE[advice].jump();
  }

  protected run(mode: FightMode) {
    this.#mode = mode;
    this.hud.dress(mode);
    this.scenery.lift = mode.landLift ?? LAND.lift;
    this.scenery.node.scale = mode.landLift === undefined ? LAND.scale : 1;
    this.editor.onTeamChosen = (index) => this.showTeam(index);
    this.results.onCountedDown = () => this.goOn();
    if (mode.backdrop) this.modeBackdrop.addChild(mode.backdrop());
    if (mode.hud) this.modeHud.addChild(mode.hud());
    SoundManager._ins.changeBGM(mode.music ?? MusicTrack.Fight);
    if (mode.ownScreen) UIView._ins.hideView(mode.ownScreen);
    this.restart();
  }

  private get isEditable() {
    return this.isOpen && this.bout?.phase === 'waiting' && !this.#ownStart;
  }

  private setUp() {
    this.clearField();
    this.showPlace();
    this.bout = new Bout(this.#mode, this);
    this.bout.fetchEnemy();
  }

  private showPlace() {
    this.scenery.place = this.#mode.land();
    this.hud.reset(() => this.#mode.title());
  }

  private showPhase() {
    const { bout } = this;
    if (!bout) return;
    const isEditing = !this.#ownStart && ['fetching', 'waiting', 'starting'].includes(bout.phase);
    if (isEditing) this.editor.open(this.#mode.teams, this.#mode, { locked: !this.isEditable });
    else this.editor.node.active = false;
    this.hud.exitButton.active = !isEditing;
    this.notice.show(bout.phase);
    this.#mode.redraw?.(bout);
  }

  protected startFight() {
    const { bout } = this;
    if (bout?.phase !== 'waiting') return;
    const isAdmitted = this.#mode.admitsStart?.() ?? hasHeroes(this.#mode.teams.troop);
    if (isAdmitted && !this.#isStartHeld) {
      if (this.#mode.beforeStart) this.#mode.beforeStart(() => bout.start());
      else bout.start();
    }
    // A run of fights that is stopped by a refusal or a question ends in the editor.
    if (!this.#ownStart || bout.phase !== 'waiting') return;
    this.#ownStart = undefined;
    this.showPhase();
  }

  private holdStart() {
    this.#isStartHeld = true;
    this.scheduleOnce(this.releaseStart, this.#mode.startsAgainAfter ?? START_AGAIN_SECONDS);
  }

  private releaseStart() {
    this.unschedule(this.releaseStart);
    this.#isStartHeld = false;
  }

  /** Tells which one of several teams has taken the field. */
  private announceTeam() {
    const { index, troops } = this.#mode.teams;
    if (troops.length > 1) EventCenter.dispatchEvent(EventConst.ELITE_TROOP_CHANGE, index);
  }

  private handOver() {
    this.banner.play(() => this.fightOn('handOver'), this.#mode.banner?.('handOver'));
  }

  /** If the figures of the next troop are slow to load, a notice asks the player for patience. */
  private fightOn(how: 'begin' | 'handOver') {
    this.notice.show('starting');
    this.bout?.[how]();
  }

  private nextRound() {
    this.#ownStart = 'nextRound';
    this.#mode.teams.index++;
    this.setUp();
  }

  private showResult() {
    const { verdict, fight } = this.bout ?? {};
    if (!verdict || !fight) return;
    const buttons = { close: () => this.onClickBattleEndBack(), statistics: () => this.onClickBattleResult() };
    this.results.show(verdict, fightingHeroes(fight), buttons);
  }

  private clearField() {
    for (const step of [this.showResult, this.handOver, this.nextRound]) this.unschedule(step);
    this.bout?.drop();
    this.banner.stop();
    this.field.clear();
    this.hud.endFight();
    this.hud.hideControls();
    this.results.hide();
  }

  private closeTo(screen?: ViewType) {
    this.close();
    if (screen && UIView._ins.getView(screen)) UIView._ins.showView(screen, LayerType.uiLayer, undefined);
  }
}
