/** The upper half of the main menu: who plays, and what they own. */
import { Component, type Label, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { totalPower } from '#game/data/lookups/heroes';
import type { Rewards } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { showPortrait } from '../utils/portrait';
import { ReplaceCharEx } from '../utils/textWidth';
import type { RollingNumber } from '../widgets';

const NAME_WIDTH = 12;
/** The time until the first of the flying rewards arrives. */
const FLIGHT_SECONDS = 1.1;

export class TopBar extends Component {
  headSpr!: Sprite;
  nameLab!: Label;
  lvLab!: Label;
  powerLab!: RollingNumber;
  coinLab!: RollingNumber;
  diamondLab!: RollingNumber;

  /** What the counters show while their gain is in the air. */
  #before: { gold?: number; diamond?: number } = {};

  onLoad() {
    const redraws = {
      [EventConst.UPDATE_COIN]: this.showGold,
      [EventConst.UPDATE_DIAMOND]: this.showDiamonds,
      [EventConst.UPDATE_POWER]: this.showPower,
      [EventConst.UPDATE_TEAMLV]: this.showLevel,
      [EventConst.UPDATE_USER_NAME]: this.showPlayer,
      [EventConst.CHANGE_HEAD]: this.showPlayer,
      [EventConst.STATE_RESYNCED]: this.showPlayer,
    };
    for (const [event, redraw] of Object.entries(redraws)) {
      EventCenter.onEvent(event as keyof typeof redraws, redraw, this);
      redraw.call(this);
    }
  }

  onDestroy() {
    EventCenter.offOwner(this);
  }

  /** Called before the rewards are merged: their counters roll when the flight arrives. What is spent shows at once. */
  awaitFlight(rewards: Rewards) {
    for (const key of ['gold', 'diamond'] as const) if (rewards[key] > 0) this.#before[key] ??= Data.PlayerData[key];
    this.scheduleOnce(this.endFlight, FLIGHT_SECONDS);
  }

  private endFlight() {
    this.#before = {};
    this.showGold();
    this.showDiamonds();
  }

  private arrived(key: 'gold' | 'diamond') {
    return Math.min(Data.PlayerData[key], this.#before[key] ?? Number.POSITIVE_INFINITY);
  }

  private showPlayer() {
    this.nameLab.string = ReplaceCharEx(Data.PlayerData.name, NAME_WIDTH);
    showPortrait(this.headSpr, Data.PlayerData.headImg);
  }

  private showLevel() {
    i18nUtil.t(this.lvLab, 'COMMON_LV', { 1: Data.TeamData.level });
  }

  private showPower() {
    this.powerLab.rollTo(totalPower());
  }

  private showGold() {
    this.coinLab.rollTo(this.arrived('gold'));
  }

  private showDiamonds() {
    this.diamondLab.rollTo(this.arrived('diamond'));
  }
}
