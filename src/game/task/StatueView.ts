/** The goals of a chapter, and the prize at its end. */

import { easing, type Label, type Node, type Skeleton, type Sprite, tween } from '#engine';
import { showCollectedHero } from '#game/common/heroPreview';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { isPass } from '#game/common/utils/noviceGoals';
import { gotoTaskAim } from '#game/common/utils/taskJumps';
import { showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { isGuide } from '#game/data/guideProgress';
import { getNoviceChapterShowConfigById } from '#game/data/lookups/campaign';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { guideThroughGoals } from './goals/guide';
import { type ListedGoal, listedGoals } from './goals/listedGoals';

/**
 * The heroes who present the chapters, by their `webShow`. The first is himself the prize of the first chapter, and a
 * tap shows his page. The others only hold up the prize.
 */
const HOSTS = [406, 102, 402, 104];
const MOVES_ASIDE = 110;
const JUMP_TO_STAGE = 10;

export class StatueView extends ClosableView {
  static isPass = isPass;

  spine!: Skeleton;
  closeNode!: Node;
  hostNode!: Node;
  heroNode!: Node;
  /** The picture of the prize, for a chapter that ends with goods. */
  prize!: Sprite;
  descText!: Label;
  prizeText!: Label;
  listView!: BaseList<ListedGoal>;
  getNode!: Node;
  /** The buttons "Go" and "Claim", by the names that the tutorial uses. */
  guideItem1!: Node;
  guideItem2!: Node;

  private chapter = 0;
  /** True from the tap on "Claim" until the rewards have been closed. */
  private isClaiming = false;

  onOpen() {
    // The button is grey during the tutorial, which leads on from here but does not always dim the page.
    this.closeNode.grey = isGuide();
    this.chapter = Data.NoviceGoalData.display;
    const row = getNoviceChapterShowConfigById(this.chapter);
    if (row) {
      i18nUtil.t(this.descText, row.des1, { 1: row.conditionNum });
      i18nUtil.t(this.prizeText, row.des2);
      this.presentHost(row.webShow);
    }
    const goals = listedGoals();
    this.listView.setDataProvider(goals);
    this.listView.scrollToIndex(goals.findIndex(({ share, isTaken }) => share < 1 || !isTaken));
    this.showButton();
  }

  registerEvent() {
    this.follow(['noviceGoalInfo'], this.catchUp);
  }

  onEffectComplete() {
    guideThroughGoals({ canClaim: this.getNode.active });
  }

  onClickGet() {
    if (this.isClaiming) return;
    this.isClaiming = true;
    playClickSound();
    const release = () => {
      this.isClaiming = false;
      if (this.isOpen) this.catchUp();
    };
    const onPaid = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true, true, release);
      updateData(answer);
    });
    Http._ins.postReq(ServerMsg.novice_got, '', onPaid, release, { once: true });
  }

  onClickJump() {
    if (this.isClaiming) return;
    playClickSound();
    gotoTaskAim(JUMP_TO_STAGE);
    this.close();
  }

  onClickPreview() {
    playClickSound();
    showCollectedHero(HOSTS[0]);
  }

  private presentHost(webShow: number) {
    showHero(this.spine, HOSTS[(webShow - 1) % HOSTS.length]);
    this.spine.play('start', { onComplete: () => this.spine.play('idle', { loop: true }) });
    if (webShow !== 1) return this.presentPrize();
    tween(this.hostNode).delay(0.8).by(0.3, { x: -153 }, easing.sineInOut).start();
    this.scheduleOnce(() => {
      this.heroNode.active = true;
      tween(this.heroNode).set({ scale: 0 }).to(0.25, { scale: 1 }, easing.backOut).start();
    }, 1);
  }

  private presentPrize() {
    this.prize.path = getRwdPath(listedGoals().at(-1)?.rewardType ?? '');
    if (!this.prize.node.active) this.hostNode.x -= MOVES_ASIDE;
    this.prize.node.active = true;
  }

  /**
   * Follows the record. A new chapter appears with its own animation, after the rewards of the last one have been
   * closed.
   */
  private catchUp() {
    if (Data.NoviceGoalData.display === this.chapter) {
      this.listView.refreshItems(listedGoals());
      this.showButton();
      if (!this.isClaiming) guideThroughGoals({ canClaim: this.getNode.active });
    } else if (!this.isClaiming) {
      this.close();
      UIView._ins.showView(ViewType.StatueView, LayerType.uiLayer);
    }
  }

  private showButton() {
    this.getNode.active = Data.NoviceGoalData.dot > 0;
    this.guideItem1.active = !this.getNode.active;
  }
}
