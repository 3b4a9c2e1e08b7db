/** The price of the next team level, and the button that goes on buying levels while it is held. */

import { Component, type Label, type Node, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getTempScore } from '#game/common/utils/wordedLookups';
import { type Candy, color, type RollingNumber } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { nextLevelPrice, shortageOf } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { amount, type Fields, pairOf, rewards, spare } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { LongTouch } from '#game/module/LongTouch';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { tutorial } from '#game/module/services/tutorial';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { afLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';
import type { LevelUpAnswer } from '../HeroLvUpView';

const TOO_LITTLE = { gold: 'HERO_SJTS_1', exp: 'HERO_SJTS_2' };
const LEVEL_UP: Fields<LevelUpAnswer> = {
  levelUp: pairOf(amount),
  power: pairOf(amount),
  rewards: spare(rewards),
  pos: spare(amount),
};
/** The time between the closing of the result screen and the opening of the new slot's screen. */
const ACTIVATION_DELAY = 0.3;
const isAttributed = (level: number) => level <= 20 || [30, 40, 50].includes(level);

/** A currency as "owned/price". */
export class Cost extends Component {
  owned!: Label;
  rolling!: RollingNumber;
  price!: Label;

  /** Neither amount is shortened, so that the player sees exactly what he pays. */
  show(owned: number, price: number) {
    this.rolling.rollTo(owned);
    this.owned.color = owned < price ? '#f3391b' : color.white;
    this.price.string = `/${price}`;
  }
}

export class LevelUpRow extends Component {
  costs!: Node;
  gold!: Cost;
  exp!: Cost;
  lvUpBtn!: LongTouch;
  /** Replaces `lvUpBtn` in the tutorial, and buys one level however long it is held. */
  lvUpBtnGuide!: Node;
  candy!: Candy;
  caption!: Label;
  mark!: Sprite;
  glow!: Node;
  LevelUpDot!: Node;
  onTap?: () => void;
  /** Called once a new level is in the store. */
  onRisen?: (answer: LevelUpAnswer) => void;

  /** The level that has opened an equipment slot which the player has not been shown yet. */
  private slotOpener?: LevelUpAnswer;

  redraw() {
    const price = nextLevelPrice();
    const isAffordable = price !== undefined && !shortageOf(price);
    this.lvUpBtnGuide.active = tutorial.getGuideStep('GuideFirst') === 'Hero_Levelup';
    this.lvUpBtn.node.active = !this.lvUpBtnGuide.active;
    this.costs.active = this.mark.node.active = price !== undefined;
    this.glow.active = this.LevelUpDot.active = this.candy.breathes = isAffordable;
    this.candy.paint = isAffordable ? 'yellow' : 'blue';
    i18nUtil.t(this.caption, price ? 'COMMON_LV_UP' : 'HERO_XINXI_47');
    if (!price) return;
    this.gold.show(Data.PlayerData.gold, price.costGold);
    this.exp.show(Data.TeamData.exp, price.upgradeExp);
  }

  onClickLvUp() {
    playClickSound();
    this.onTap?.();
    const stop = () => this.lvUpBtn.interrupt();
    const price = nextLevelPrice();
    const shortage = price && shortageOf(price);
    if (shortage) Toast.show(i18n.t(TOO_LITTLE[shortage]));
    if (!price || shortage || !confirmPricesAreCurrent()) return stop();
    // The levels that are under way are paid first. If too little is left for another, none is sent.
    const next = nextLevelPrice(Http._ins.countOf(ServerMsg.hero_new_levelUp));
    if (!next || shortageOf(next)) return;
    // In the tutorial a new equipment slot opens no screen.
    const isGuided = this.lvUpBtnGuide.active;
    const onRisen = expecting(LEVEL_UP, (answer) =>
      this.onLevelUp(isGuided ? { ...answer, pos: 0 } : answer, isGuided),
    );
    // While the button is held, each call buys a level, without waiting for the answer to the last one.
    Http._ins.postReq(ServerMsg.hero_new_levelUp, '', onRisen);
  }

  private onLevelUp(answer: LevelUpAnswer, isGuided: boolean) {
    const [, level] = answer.levelUp;
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    if (isGuided || isAttributed(level)) afLog(`playerlv${level}`);
    updateData(answer);
    EventCenter.dispatchEvent(EventConst.HERO_UPGRADE);
    if (!isGuided) platform.reportRole?.('updateRole', getTempScore());
    this.onRisen?.(answer);
    if (answer.pos > 0) this.slotOpener = answer;
    if (Data.teamUpgradeRewardConfig.some((row) => row.level === level)) this.showResult(answer);
    else if (answer.pos > 0) this.showNewSlot();
  }

  /** While a result is up, no further one opens, so the slot that follows may be that of a later level. */
  private showResult(answer: LevelUpAnswer) {
    this.lvUpBtn.interrupt();
    // The delay runs on the layer, since this tab may be hidden meanwhile. It ends with the login.
    const layer = UIView._ins.layerMap[LayerType.uiLayer];
    const showSlot = () => this.showNewSlot();
    const lvUpCallback = () => tween(layer).delay(ACTIVATION_DELAY).call(showSlot).start();
    UIView._ins.showView(ViewType.HeroLvUpView, LayerType.uiLayer, { ...answer, lvUpCallback });
  }

  private showNewSlot() {
    const { slotOpener } = this;
    this.slotOpener = undefined;
    if (slotOpener) UIView._ins.showView(ViewType.HeroEquipActivationView, LayerType.uiLayer, slotOpener);
  }
}
