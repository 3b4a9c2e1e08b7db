/**
 * Auto-forge: forges, then delivers or sells, over and over. The open workshop shows each step, and hands over to a
 * silent driver when it closes. Only the newest run acts, and it waits for a request that an older one has sent.
 */

import { clock } from '#engine';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import type { ForgeOutcome, Rewards } from '#game/data/records';
import { currentGeneration } from '#game/data/session';
import { rewards } from '#game/data/shapes';
import { forgeOutcome } from '#game/data/smithyShapes';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { pendingWare } from '../state';
import { checkAutoOrder, isToBeKept } from './options';

/** Seconds that a ware is on show before it goes. */
const SHOW_SECONDS = 1.2;
const LOOK_AGAIN_SECONDS = 0.1;

export interface ForgeDriver {
  isThere(): boolean;
  /** Whether the hammer of an earlier run is still at work. */
  isBusy?(): boolean;
  hammer(outcome: ForgeOutcome, onRevealed: () => void): void;
  present?(outcome: ForgeOutcome): void;
  delivered?(uuid: number): void;
  sold?(rewards: Rewards): void;
  /** Called when auto-forge has stopped by itself. */
  stopped(reason: 'noBread' | 'kept'): void;
  retriesSales?: boolean;
}

export class AutoForge {
  private static newest?: AutoForge;
  /** The login under which a request is under way. A new login drops its answer. */
  private static askedIn?: number;

  static get isAsking() {
    return AutoForge.askedIn === currentGeneration();
  }

  static run(driver: ForgeDriver) {
    AutoForge.newest = new AutoForge(driver);
    AutoForge.newest.after(0, AutoForge.newest.step);
  }

  static stop() {
    AutoForge.newest = undefined;
    Data.SmithyAutoForging = false;
  }

  private constructor(private readonly driver: ForgeDriver) {}

  private get isOn() {
    return AutoForge.newest === this && Data.SmithyAutoForging && this.driver.isThere();
  }

  private step() {
    const mustWait = AutoForge.isAsking || !Http._ins.isInStep || this.driver.isBusy?.();
    if (mustWait) return this.after(LOOK_AGAIN_SECONDS, this.step);
    const ware = pendingWare();
    if (ware && isToBeKept(ware)) return this.end('kept');
    if (!ware) return getGoodsNum('bread') > 0 ? this.forge() : this.end('noBread');
    this.driver.present?.(ware);
    this.after(SHOW_SECONDS, this.dealEquip);
  }

  private forge() {
    const onForged = expecting({ smithyForgeEquipInfo: forgeOutcome }, (answer) => {
      const outcome = answer.smithyForgeEquipInfo;
      const goOn = () => this.after(outcome.uuid > 0 ? 0 : Const.AUTO_DELAY_TIME, this.step);
      // The hammer starts before `updateData`, so that no red dot tells the result before the hammer does.
      if (this.driver.isThere()) this.driver.hammer(outcome, goOn);
      updateData(answer);
    });
    this.ask(ServerMsg.smithy_forge_equip, onForged);
  }

  private dealEquip() {
    const ware = pendingWare();
    // A re-sync may have put something else on the anvil meanwhile.
    if (!ware || isToBeKept(ware)) return this.step();
    const { driver } = this;
    const goOn = () => this.after(Const.AUTO_DELAY_TIME, this.step);
    const onGone = (answer: unknown, show: () => void) => {
      updateData(answer);
      if (driver.isThere()) show();
      goOn();
    };
    if (checkAutoOrder(ware)) {
      return this.ask(ServerMsg.smithy_order_deliver, (answer) => onGone(answer, () => driver.delivered?.(ware.uuid)));
    }
    const onSold = expecting({ rewards }, (answer) => onGone(answer, () => driver.sold?.(answer.rewards)));
    this.ask(ServerMsg.smithy_sale_curr_equip, onSold, driver.retriesSales ? goOn : undefined);
  }

  private end(reason: 'noBread' | 'kept') {
    AutoForge.stop();
    this.driver.stopped(reason);
  }

  /** Sends a request. After a failure the loop rests until the workshop opens or closes, unless `onFailure` goes on. */
  private ask(url: string, onAnswer: (answer: unknown) => void, onFailure?: () => void) {
    AutoForge.askedIn = currentGeneration();
    const ending = (then?: (answer: unknown) => void) => (answer: unknown) => {
      AutoForge.askedIn = undefined;
      then?.(answer);
    };
    Http._ins.postReq(url, '', ending(onAnswer), ending(onFailure));
  }

  /** Waits in real time: the speed of a fight does not change that of auto-forge. */
  private after(seconds: number, step: () => void) {
    const stepIfOn = () => this.isOn && step.call(this);
    if (seconds > 0) clock.setTimeout(stepIfOn, seconds * 1000);
    else stepIfOn();
  }
}
