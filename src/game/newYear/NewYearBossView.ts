/**
 * The boss board. The player walks round a ring, which charges the cannon, and whatever lies on the way is loaded into
 * it.
 */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getNYBossMaxLv } from '#game/data/lookups/newYear';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { MusicTrack } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { GROUP, showGradeEnd } from './boss/league';
import { popIn, popOut } from './boss/motions';
import type { NewYearBossPropTip } from './boss/NewYearBossPropTip';
import type { NewYearBroad } from './boss/NewYearBroad';
import { beastInfo, fetchBoard, hasEventEnded, nextUpgrade, TURN_FIELDS } from './boss/record';
import { StartBtnState, type StartButton } from './boss/StartButton';
import type { TurnPlayback } from './boss/TurnPlayback';

const DEATH_SECONDS = 1;
const HOUR = 3600;

const toast = (key: string) => Toast.show(i18n.t(key));

export class NewYearBossView extends ClosableView {
  table!: TurnPlayback;
  RollBroad!: NewYearBroad;
  BtnStart!: StartButton;
  LockNode!: Node;
  EffectTopNode!: Node;
  PropItemTip!: NewYearBossPropTip;
  tipCloser!: Node;
  DrumstickLab!: Label;
  DrumstickRemain!: Label;
  DrumstickRed!: Node;
  UpgradeRed!: Node;

  /** The number of beaten bosses that the board shows. */
  #beaten = 0;
  /** The drumsticks that show while a turn plays: the price is taken off, but those found in it are not added yet. */
  #drumsticksInTurn?: number;
  /** Whether the store was fetched anew during a turn. */
  #isStale = false;
  readonly #playing = new RequestLock();
  readonly #fetching = new RequestLock({ quiet: true });
  readonly #ranking = new RequestLock({ opensPage: true });
  readonly #reading = new RequestLock();

  onOpen() {
    const { ring, walker, lifeBar, airship } = this.table;
    this.showRecord();
    if (lifeBar.isFull) airship.arrive();
    if (Global.NYBossAct) {
      Global.NYBossAct = false;
      this.blockInput();
      walker.enter(ring.cell(this.table.cell));
      ring.actGrids(() => this.unblockInput());
      popIn(this.BtnStart.node, 0.3).start();
    }
    this.schedule(this.updateShow, 1);
    SoundManager._ins.changeBGM(MusicTrack.NewYearBoss);
    showGradeEnd(this.#reading);
  }

  registerEvent() {
    this.listen(EventConst.NY_SHOW_PROP_TIP, ({ type, pos }) => {
      this.tipCloser.active = true;
      this.PropItemTip.showAbove(type, pos);
    });
    this.listen(EventConst.UPDATE_GIFT1, this.updateShow);
    this.listen(EventConst.UPDATE_MAIN_RED, this.updateShow);
    this.listen(EventConst.NY_BOSS_GOT_REWARD, this.eventNewMonster);
    this.listen(EventConst.STATE_RESYNCED, this.catchUp);
  }

  onClose() {
    // The music changes first, so that it fades at the low volume that it has under the roulette.
    SoundManager._ins.changeBGM(MusicTrack.Home);
    this.BtnStart.stopRouletteSound();
  }

  onClickBtnStart() {
    const { state } = this.BtnStart;
    if (state === StartBtnState.Moving) return;
    playClickSound();
    if (hasEventEnded()) {
      if (state === StartBtnState.CanStop) this.callOff();
      toast('activity_national39');
    } else if (beastInfo().beastLevel >= (Data.beastLevelsConfig.at(-1)?.id ?? 0)) toast('BARRIER_COMPLETE');
    else if (state === StartBtnState.CanStop) this.stopRoulette();
    else this.raiseRoulette();
  }

  onClickBtnHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.NewYearBossHelpView, LayerType.uiLayer);
  }

  onClickBtnRank() {
    playClickSound();
    const onGroup = expecting(GROUP, (group) => {
      if (!this.isOpen) return;
      const shown = UIView._ins.showView(ViewType.NewYearBossRanksView, LayerType.uiLayer, group);
      // A screen that fails to open is reported elsewhere.
      shown.then(
        () => showGradeEnd(this.#reading),
        () => {},
      );
    });
    this.#ranking.getReq(ServerMsg.beast_rank_show, '', onGroup);
  }

  onClickBtnRwd() {
    playClickSound();
    UIView._ins.showView(ViewType.NewYearBossRwdView, LayerType.uiLayer);
  }

  onClickBtnUpgrade() {
    playClickSound();
    if (hasEventEnded()) toast('activity_national39');
    else UIView._ins.showView(ViewType.NewYearBossUpgradeView, LayerType.uiLayer);
  }

  onClickBtnDrumstick() {
    playClickSound();
    if (hasEventEnded()) toast('activity_national39');
    else UIView._ins.showView(ViewType.NewYearBossDrumstickView, LayerType.uiLayer);
  }

  onClickBtnDropTipClose() {
    this.tipCloser.active = false;
    popOut(this.PropItemTip.node, 0.2).start();
  }

  private raiseRoulette() {
    const { drumstick, drumstickBuyLimit, diceShow } = beastInfo();
    if (drumstick <= 0) {
      if (!Object.values(drumstickBuyLimit).some((left = 0) => left > 0)) return toast('CJ_HD86');
      return void UIView._ins.showView(ViewType.NewYearBossDrumstickView, LayerType.uiLayer);
    }
    // After a lost answer, the last turn may have been played.
    if (!confirmPricesAreCurrent()) return;
    const { button } = this.BtnStart;
    this.LockNode.active = true;
    this.BtnStart.updateBtn(StartBtnState.CanStop);
    button.interactable = false;
    this.RollBroad.init(diceShow);
    this.RollBroad.actShow(() => Object.assign(button, { interactable: true }));
    this.table.ring.showStepNumberTips(this.table.cell, this.EffectTopNode);
  }

  private stopRoulette() {
    this.blockInput();
    this.table.ring.hideStepNumberTips();
    this.BtnStart.button.interactable = false;
    this.RollBroad.stopPoint((segment) => {
      const drumsticksLeft = beastInfo().drumstick - 1;
      const onTurn = expecting(TURN_FIELDS, (answer) => {
        // This is set before the records are merged, as that redraws the screen: finds must not show before the turn
        // was played.
        this.#drumsticksInTurn = drumsticksLeft;
        updateData(answer);
        Data.NewYearBossData.beastEvent = answer.beastEvent;
        if (!this.isOpen) return;
        this.LockNode.active = false;
        this.BtnStart.updateBtn(StartBtnState.Moving);
        this.updateShow();
        this.RollBroad.actHide(() => this.table.play(answer.beastInfo, answer.beastEvent, () => this.endTurn()));
      });
      this.#playing.postReq(ServerMsg.beast_run, `id=${segment}`, onTurn, () => this.isOpen && this.callOff());
    });
  }

  private callOff() {
    this.LockNode.active = false;
    this.table.ring.hideStepNumberTips();
    this.RollBroad.actHide(() => this.awaitTurn());
  }

  private endTurn() {
    this.#drumsticksInTurn = undefined;
    const { beastLevel } = beastInfo();
    if (beastLevel > this.#beaten && beastLevel <= getNYBossMaxLv()) {
      this.showBoard();
      this.defeatBoss(beastLevel);
    } else {
      this.showRecord();
      this.awaitTurn();
    }
  }

  private awaitTurn() {
    this.unblockInput();
    this.BtnStart.updateBtn(StartBtnState.CanStart);
    if (this.#isStale) this.catchUp();
  }

  private defeatBoss(level: number) {
    this.blockInput();
    this.BtnStart.updateBtn(StartBtnState.Moving);
    this.table.airship.die();
    this.scheduleOnce(() => {
      Data.NewYearBossData.beastEvent = [];
      this.table.showMarkers([]);
      // The goods are stored at once, whatever happens to the chest's screen.
      const onChest = expecting({ rewards }, (answer) => {
        updateData(answer);
        this.showChest(level, answer.rewards);
      });
      this.#playing.postReq(ServerMsg.beast_got_reward, '', onChest, () => this.showChest(level));
    }, DEATH_SECONDS);
  }

  private showChest(level: number, granted?: Rewards) {
    if (!this.isOpen) return;
    const endData = granted && { rewards: granted };
    UIView._ins.showView(ViewType.NewYearBossEndView, LayerType.uiLayer, { level, endData }).then(
      () => this.unblockInput(),
      () => this.isOpen && this.eventNewMonster(),
    );
  }

  private eventNewMonster() {
    this.showRecord();
    this.table.airship.arrive();
    this.awaitTurn();
  }

  /** After a lost answer the turn may have been played, and may have beaten the boss. So the board is fetched. */
  private catchUp() {
    this.#isStale = this.BtnStart.state !== StartBtnState.CanStart;
    if (this.#isStale) return;
    this.blockInput();
    const unblock = () => this.unblockInput();
    fetchBoard(this.#fetching, () => this.isOpen && this.endTurn(), unblock);
  }

  private showRecord() {
    this.#beaten = beastInfo().beastLevel;
    this.table.lifeBar.show(beastInfo());
    this.showBoard();
  }

  /** Draws everything but the boss's life. */
  private showBoard() {
    const { table } = this;
    const { currentStep, stepInfo, firePower, firePotion } = beastInfo();
    table.cell = currentStep;
    table.walker.place(table.ring.cell(currentStep));
    table.ring.show(stepInfo);
    table.cannon.idle(firePotion);
    table.cannon.showEnergy(firePower);
    table.showMarkers(Data.NewYearBossData.beastEvent ?? []);
    this.updateShow();
  }

  private updateShow() {
    const { drumstick, drumstickRemainSecond } = beastInfo();
    const [held, most] = [this.#drumsticksInTurn ?? drumstick, Data.beastConstsConfig.drumstickNum];
    this.DrumstickLab.string = `${held}/${most}`;
    this.DrumstickRed.active = held >= most;
    this.DrumstickRemain.node.active = drumstick < most;
    this.DrumstickRemain.string = formatTime(drumstickRemainSecond * 1000, drumstickRemainSecond >= HOUR);
    if (this.#drumsticksInTurn === undefined) this.UpgradeRed.active = nextUpgrade().isPossible;
  }
}
