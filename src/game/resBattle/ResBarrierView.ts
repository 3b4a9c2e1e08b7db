/** One trial: the player chooses a difficulty, and fights for it or sweeps it. */
import type { Label, Node, Skeleton } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { LineupRow } from '#game/common/cells';
import type { Scenery } from '#game/common/scenery/Scenery';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { showHero } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { anyHero } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { ENEMY } from '#game/data/recordShapes';
import type { Side } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import type { Trial } from '#game/data/tables/trials';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { isAuditHide } from '#game/platform/Platform';
import { TRIAL_LOOKS } from './looks';
import type { TryPrice } from './TryPrice';
import {
  freeTriesLeft,
  getActiveSwitchConfig,
  getBarrierCfg,
  getCurBarrierCfg,
  highestWon,
  isOpenToday,
} from './trials';

declare module '#game/module/ViewType' {
  interface ViewData {
    ResBarrierView: Trial;
  }
}

const PALE = 120;
/** The lock's place below the button for a sweep. */
const BELOW_BUTTON = -112;
/** The height of the keeper's feet on the page, and how much the place is enlarged around them. */
export const STAND = { y: 640, zoom: 1.4 };

export class ResBarrierView extends ClosableView<Trial> {
  title!: Label;
  scenery!: Scenery;
  keeper!: Skeleton;
  leftBtn!: Node;
  rightBtn!: Node;
  barrierNum!: Label;
  listContent!: BaseContent;
  price!: TryPrice;
  battleNode!: Node;
  sweepNode!: Node;
  lockNode!: Node;
  lockTip!: Label;
  tipVeil!: Node;
  tipNode!: Node;
  lineup!: LineupRow;
  powerLab!: Label;

  #maxNum = 1;
  #curNum = 1;
  private readonly request = new RequestLock();

  onOpen() {
    const { title, place, ground } = TRIAL_LOOKS[this.data];
    i18nUtil.t(this.title, title);
    this.scenery.place = place;
    this.scenery.node.y = (ground - 667) * STAND.zoom;
    this.initUI();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_RES_BATTLE, this.initUI);
    this.follow(['fam', 'teamInfo'], this.redraw);
  }

  onClickLeft() {
    this.choose(this.#curNum - 1);
  }

  onClickRight() {
    this.choose(this.#curNum + 1);
  }

  onClickSweep() {
    playClickSound();
    if (!this.mayTry()) return;
    const onSwept = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_RES_BATTLE);
    });
    this.request.postReq(ServerMsg.fam_sweep, this.chosen, onSwept);
  }

  onClickBattle() {
    playClickSound();
    // A sweep that is under way, even from before this page was opened anew, may take the last free try.
    if (Http._ins.isAsking(ServerMsg.fam_sweep) || !this.mayTry()) return;
    const map = getBarrierCfg(this.data, this.#curNum)?.mapName;
    const fight = { battleType: BATTLE_TYPE.RES_BATTLE, curNum: this.#curNum, act: this.data, map };
    UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, fight);
    this.close();
  }

  onClickTip() {
    playClickSound();
    const { chosen } = this;
    const onEnemy = expecting(ENEMY, ({ enemyHeroes }) => {
      if (this.isOpen && this.chosen === chosen) this.showEnemies(enemyHeroes);
    });
    Http._ins.postReq(ServerMsg.fam_fight_show, chosen, onEnemy);
  }

  onClickCloseTip() {
    playClickSound();
    this.tipVeil.active = false;
    actTip(this.tipNode, false);
  }

  private get chosen() {
    return `act=${this.data}&id=${this.#curNum}` as const;
  }

  private initUI() {
    this.redraw();
    this.#curNum = this.#maxNum;
    this.updateBtns();
  }

  /** Redraws the page, and keeps the chosen difficulty. */
  private redraw() {
    this.#maxNum = getCurBarrierCfg(this.data)?.id ?? 1;
    this.price.show(this.data);
    this.updateBtns();
  }

  private choose(difficulty: number) {
    playClickSound();
    if (difficulty < 1 || difficulty > this.#maxNum) return;
    this.#curNum = difficulty;
    this.updateBtns();
  }

  private updateBtns() {
    const row = getBarrierCfg(this.data, this.#curNum);
    if (!row) return;
    const isWon = row.id <= highestWon(this.data);
    const isLocked = row.unlockGrade > Data.TeamData.level;
    this.leftBtn.opacity = row.id > 1 ? 255 : PALE;
    this.rightBtn.opacity = row.id < this.#maxNum ? 255 : PALE;
    this.sweepNode.active = isWon;
    this.lockNode.active = isLocked;
    this.lockNode.y = isWon ? BELOW_BUTTON : 0;
    this.battleNode.active = !isWon && !isLocked;
    i18nUtil.t(this.lockTip, 'HERO_BUFF_505', { 1: row.unlockGrade });
    this.listContent.setData(row.type.map((icon, index) => ({ icon, num: row.num[index] })));
    write(this.barrierNum, () => `${i18n.t('HD_MJ6').trimEnd()} ${formatNum(row.id)}`);
    showHero(this.keeper, row.heroId[0] ?? anyHero(this.data));
  }

  /** Whether a try is possible. If not, says why, or opens the sale of keys. */
  private mayTry() {
    if (!confirmPricesAreCurrent()) return false;
    if (!isOpenToday(this.data)) Toast.show(i18n.t('HERO_BUFF_360'));
    else if (freeTriesLeft(this.data) > 0 || Data.FamData.key1 >= getActiveSwitchConfig(this.data).key1) return true;
    else if (isAuditHide()) Toast.show(i18n.t('christma_50'));
    else UIView._ins.showView(ViewType.ResBuyView, LayerType.uiLayer);
    return false;
  }

  private showEnemies(side: Side) {
    this.powerLab.string = formatNum(Math.round(this.lineup.showSide(side, { hasBoss: true })));
    this.tipVeil.active = true;
    actTip(this.tipNode);
  }
}
