/**
 * Leads a new player from step to step. It stays open during the whole tutorial, but blocks touches only while there is
 * something to tap. If a step's control is covered, it lets the player act freely; if nothing goes on, it moves on by
 * itself.
 */
import { Button, Component, type Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { jumpToMatch } from '#game/common/jumps';
import { TABS } from '#game/common/menu/tabs';
import { gotoTaskAim } from '#game/common/utils/taskJumps';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getGuideData, TROOP_SLOTS } from '#game/data/guideProgress';
import { GuideFirstStep, type GuideStep } from '#game/data/guideSteps';
import { mainMenu } from '#game/module/services/mainMenu';
import type { GuideOverlay } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { afLog } from '#game/network/analytics';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { newGuide, type StepRecord } from './GuideProxy';
import { resumePoint } from './resumePoint';
import type { Spotlight } from './Spotlight';

/** The seconds for which all touches are blocked while a step's control, or a whole screen, is on its way. */
const HOLD = { control: 0.5, screen: 4 };
/** If there is nothing to tap and nothing under way for this long, the guide is stuck. */
const PATIENCE_SECONDS = 1.5;
const MOST_RETRIES = 2;

const FRAME: ViewType[] = [ViewType.MenuNode, ViewType.UserIdView, ViewType.GuideNode, ...TABS.map(({ view }) => view)];

export class GuideNode extends Component implements GuideOverlay {
  spotlight!: Spotlight;

  /** The number of the current step. A save that is lost must not set it back. */
  private step = getGuideData();
  private onShow?: { onEnd?: () => void };
  private holdSeconds = 0;
  private idleSeconds = 0;
  private readonly retries = new Map<number, number>();

  override onLoad() {
    this.spotlight.onTapped = () => this.endStep();
    EventCenter.onEvent(EventConst.STATE_RESYNCED, this.saveAgain, this);
  }

  override onDestroy() {
    EventCenter.offOwner(this);
  }

  override update(dt: number) {
    const record = this.onShow && recordOf(this.step);
    const target = record && this.targetInReach(record);
    this.holdSeconds -= dt;
    if (target && !this.spotlight.isAt(target) && isAnythingFlying()) {
      this.idleSeconds = 0;
      return this.spotlight.rest({ holdsTouches: true });
    }
    if (record && target) this.spotlight.pointAt(target, record, this.step);
    else if (record && !record.TargetNode) this.spotlight.awaitTap();
    else this.spotlight.rest({ holdsTouches: this.holdSeconds > 0 });

    if (target) this.holdSeconds = HOLD.control;
    this.idleSeconds = target || isBusy() ? 0 : this.idleSeconds + dt;
    if (this.idleSeconds >= PATIENCE_SECONDS) this.recover();
  }

  show(step: GuideStep, onEnd?: () => void) {
    if (this.onShow || step !== GuideFirstStep[this.step]) return;
    this.onShow = { onEnd };
    this.holdSeconds = HOLD.control;
    // Blocks touches at once: the second tap of a double tap may come before the next frame.
    this.spotlight.rest({ holdsTouches: true });
  }

  endStep(onEnd?: () => void) {
    const ended = this.onShow;
    const { IsAutoNext, opensScreen } = recordOf(this.step) ?? {};
    if (!ended) return;
    this.saveGuideData(this.step + 1);
    this.holdSeconds = opensScreen ? HOLD.screen : 0;
    if (this.step === GuideFirstStep.length) this.end();
    else if (IsAutoNext) this.show(GuideFirstStep[this.step]);
    ended.onEnd?.();
    onEnd?.();
  }

  saveGuideData(step: number) {
    if (step !== this.step) {
      this.onShow = undefined;
      this.spotlight.rest({ holdsTouches: true });
    }
    this.step = step;
    this.idleSeconds = 0;
    save(Const.GUIDE_HEAD, step);
  }

  saveGuideTeam(troop: readonly number[]) {
    for (const slot of TROOP_SLOTS) save(Const.GUIDE_TEAM + slot, troop[slot] ?? 0);
  }

  resume() {
    if (this.onShow) return;
    const { step, jump } = resumePoint(GuideFirstStep[this.step]);
    const number = GuideFirstStep.indexOf(step);
    if (number !== this.step) this.saveGuideData(number);
    if (jump) {
      this.holdSeconds = HOLD.screen;
      gotoTaskAim(jump);
    } else if (step !== 'Click_Battle_2' || !Global.GuideStoped) {
      this.show(step);
    }
  }

  private end() {
    save(Const.GUIDE_END, 1);
    UIView._ins.destroyView(ViewType.GuideNode);
    EventCenter.dispatchEvent(EventConst.GUIDE_FIRST_OVER);
    afLog('tutorial_completion');
  }

  /** Finds a way on when the tutorial is stuck: a request was lost or refused, or the player has gone another way. */
  private recover() {
    this.idleSeconds = 0;
    const { step } = this;
    const [before, due] = [recordOf(step - 1), recordOf(step)];
    const retries = this.retries.get(step) ?? 0;
    if (before?.sendsRequest && !before.isDone?.() && retries < MOST_RETRIES && this.targetInReach(before)) {
      this.retries.set(step, retries + 1);
      this.saveGuideData(step - 1);
      this.show(GuideFirstStep[step - 1]);
    } else if (isOnBareTab()) {
      this.onShow = undefined;
      Global.GuideStoped = false;
      // The home screen continues the tutorial as it opens.
      if (UIView._ins.isShow(ViewType.BattleView)) this.resume();
      else jumpToMatch();
    } else if (due && this.targetInReach(due)) {
      this.show(GuideFirstStep[step]);
    }
  }

  private targetInReach(record: StepRecord): Node | undefined {
    const target = record.TargetNode?.();
    if (!target?.isValid || !target.activeInHierarchy) return undefined;
    // A control that takes no tap, such as the tab that is already chosen, would block the player for good.
    const takesTap = target.getComponentsInChildren(Button).some(({ interactable }) => interactable);
    return takesTap && this.spotlight.uncovers(target) ? target : undefined;
  }

  private saveAgain() {
    if (getGuideData() !== this.step) save(Const.GUIDE_HEAD, this.step);
  }
}

const recordOf = (step: number): StepRecord | undefined => newGuide.GuideMapData[GuideFirstStep[step]];

function isBusy() {
  const { clickBlock, loadBlock } = UIView._ins;
  return !Http._ins.isIdle || clickBlock.active || loadBlock.active || Boolean(mainMenu()?.isSwitching);
}

/**
 * Whether rewards of the last step are still flying: the next step would dim them. The note about a slow server does
 * not count.
 */
const isAnythingFlying = () =>
  UIView._ins.layerMap.topLayer.children.some(({ active, name }) => active && name !== 'waitNote');

const isOnBareTab = () => [...UIView._ins.winMap].every(([path, node]) => !node.active || FRAME.includes(path));

/** Stores a value without waiting for the answer. A 0 is not sent, as the server reads an absent key as 0. */
function save(key: number, val: number) {
  Data.PlayerData.clientData[key] = val;
  if (val > 0) Http._ins.postReq(ServerMsg.player_set_client_data, `key=${key}&val=${val}`, () => {});
}
