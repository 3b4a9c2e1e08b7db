/** The screen of every kind of fight. A `Bout` runs one fight, a `FightMode` says of which kind; this shows it. */
import type { Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Fight } from '#game/battle/rules/Fight';
import type { BattleField } from '#game/battle/view/BattleField';
import type { Scenery } from '#game/common/scenery/Scenery';
import { Global } from '#game/data/Global';
import { initPetTroop } from '#game/data/petTroop';
import type { Troop } from '#game/data/records';
import { Bout, type BoutWatcher, type Phase } from '#game/fight/Bout';
import { ADVICE, type Advice } from '#game/fight/ending/advice';
import type { LineNotice } from '#game/fight/ending/LineNotice';
import type { LosePanel } from '#game/fight/ending/LosePanel';
import { showStatistics } from '#game/fight/ending/statistics';
import type { WinPanel } from '#game/fight/ending/WinPanel';
import type { FightData, FightMode } from '#game/fight/FightMode';
import type { HeadRow } from '#game/fight/hud/HeadRow';
import type { ScoreBoard } from '#game/fight/hud/ScoreBoard';
import type { SpeedSwitch } from '#game/fight/hud/SpeedSwitch';
import type { StartBanner } from '#game/fight/hud/StartBanner';
import { modeOf } from '#game/fight/modes';
import { fightingHeroes } from '#game/fight/troop/heroOrder';
import type { TroopEditor } from '#game/fight/troop/TroopEditor';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { MusicTrack, SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

declare module '#game/module/ViewType' {
  interface ViewData {
    FightView: FightData | undefined;
  }
}

/** The last to fall has fallen before the result covers the field. */
const RESULT_DELAY_SECONDS = 0.5;

/** What may change a hero while its page lies over the editor. */
const HERO_EVENTS = [
  EventConst.EQUIP_ACTIVATION,
  EventConst.EQUIP_ENHANCE,
  EventConst.EQUIP_RESET,
  EventConst.HERO_STARUP,
  EventConst.UPDATE_TEAMLV,
] as const;

export class FightView extends BaseView<FightData | undefined> implements BoutWatcher {
  scenery!: Scenery;
  field!: BattleField;
  board!: ScoreBoard;
  editor!: TroopEditor;
  heads!: HeadRow;
  speed!: SpeedSwitch;
  exitButton!: Node;
  banner!: StartBanner;
  winPanel!: WinPanel;
  losePanel!: LosePanel;
  notice!: LineNotice;
  /** Take what a mode shows of its own. */
  modeHud!: Node;
  modePage!: Node;

  private mode!: FightMode;
  private bout?: Bout;
  /** The fight follows a win and begins without the editor. */
  private startsByItself = false;
  private battleEndAudioId?: number;

  override onOpen() {
    const mode = modeOf(this.data);
    if (!mode) {
      this.close();
      throw new Error(`There are no fights of type ${this.data?.battleType}`);
    }
    this.mode = mode;
    this.board.node.active = !mode.hidesScoreBoard;
    this.editor.onChange = () => this.renewTroop();
    this.winPanel.onCountedDown = () => this.goOn();
    SoundManager._ins.changeBGM(mode.music);
    if (mode.ownScreen) UIView._ins.hideView(mode.ownScreen);
    this.openEditor();
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_HERO_UI_HP, (health) => this.heads.showHealth(health));
    this.listen(EventConst.STATE_RESYNCED, () => this.bout?.onResynced());
    for (const event of HERO_EVENTS) this.listen(event, this.renewTroop);
  }

  /** All tidying is here, since other screens may destroy this one without asking. */
  override onClose() {
    this.clearField();
    SoundManager._ins.changeBGM(MusicTrack.Home);
    initPetTroop();
    Global.IsBattleEnd = true;
    EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_MAIN_VIEW, true);
  }

  onSetUp(fight: Fight) {
    this.field.show(fight);
    this.board.showSides(fight);
    if (this.mode.hud) this.modeHud.addChild(this.mode.hud(fight));
    if (this.startsByItself) this.banner.play(() => this.startFight());
  }

  onPhase(phase: Phase, before: Phase) {
    // A start that failed leaves the player in the editor, also in a run of fights.
    if (before === 'starting') this.startsByItself = false;
    const isEditing = !this.startsByItself && ['fetching', 'waiting', 'starting'].includes(phase);
    if (isEditing && this.bout) this.editor.open(this.bout.troop, { locked: phase !== 'waiting' });
    else this.editor.node.active = false;
    this.exitButton.active = !isEditing;
    this.notice.show(phase);
    if (phase === 'fighting') this.showFight();
    if (before === 'fighting') this.showEnd();
    if (phase === 'decided') this.scheduleOnce(this.showResult, RESULT_DELAY_SECONDS);
  }

  onClickStart() {
    playClickSound();
    this.startFight();
  }

  /** The back button, the way out of a running fight, and the phone's back key. */
  onClickClose() {
    const isHeld = !this.bout?.hadTrouble && !this.bout?.fight?.outcome;
    const refusal = isHeld && this.mode.leaveRefusal?.();
    if (refusal) return Toast.show(i18n.t(refusal));
    playClickSound();
    this.closeTo(this.mode.ownScreen);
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
    this.openEditor();
  }

  onClickBattleResult() {
    playClickSound();
    this.winPanel.stopCountDown();
    const { fight, enemy } = this.bout ?? {};
    if (fight && enemy) (this.mode.showStatistics ?? showStatistics)(fight, enemy);
  }

  onClickBattleBarrierLose(_: unknown, advice: Advice) {
    playClickSound();
    this.closeTo(ViewType.BattleView);
    ADVICE[advice].jump();
  }

  private openEditor() {
    this.startsByItself = false;
    this.prepare(this.mode.takeTroop());
    this.banner.play();
  }

  private goOn() {
    this.winPanel.stopCountDown();
    if (!this.bout || this.mode.admitsNext?.() === false) return;
    this.startsByItself = true;
    this.prepare(this.mode.nextTroop?.() ?? this.bout.troop);
  }

  private prepare(troop: Troop) {
    this.clearField();
    this.scenery.place = this.mode.land();
    this.board.reset(this.mode.title());
    this.bout = new Bout(this.mode, troop, this);
    this.bout.fetchEnemy();
  }

  private renewTroop() {
    if (!this.bout?.fight || this.bout.phase !== 'waiting') return;
    this.bout.renewMySide();
    this.board.showSides(this.bout.fight);
    this.editor.refresh();
  }

  private startFight() {
    if (this.bout?.troop.some(Boolean)) this.bout.start();
    else Toast.show(i18n.t('HERO_NO_TROOP'));
  }

  private showFight() {
    this.board.showClock();
    this.heads.show(this.fighters);
    this.speed.show();
  }

  private showEnd() {
    this.heads.show([]);
    this.speed.hide();
    SoundManager._ins.playEffect(SoundType.battle_end, false, false, (id) => {
      this.battleEndAudioId = id;
    });
  }

  private showResult() {
    const { verdict } = this.bout ?? {};
    const heroIds = this.fighters.map(({ uuid }) => uuid);
    if (verdict?.goesOn) this.goOn();
    else if (verdict?.page) {
      const [close, statistics] = [() => this.onClickClose(), () => this.onClickBattleResult()];
      this.modePage.addChild(verdict.page({ close, statistics }));
    } else if (verdict?.win) this.winPanel.show(heroIds, verdict.rewards, this.mode.sequel?.() ?? 'none');
    else this.losePanel.show(heroIds, { restart: this.mode.offersRestart?.() ?? false });
  }

  private get fighters() {
    return fightingHeroes(this.bout?.troop ?? []);
  }

  private clearField() {
    this.bout?.drop();
    this.field.clear();
    this.speed.hide();
    this.winPanel.hide();
    this.losePanel.hide();
    this.modeHud.destroyChildren();
    this.modePage.destroyChildren();
    if (this.battleEndAudioId !== undefined) SoundManager._ins.stopEffect(this.battleEndAudioId);
    this.battleEndAudioId = undefined;
  }

  private closeTo(screen?: ViewType) {
    this.close();
    if (screen && UIView._ins.getView(screen)) UIView._ins.showView(screen, LayerType.uiLayer, undefined);
  }
}
