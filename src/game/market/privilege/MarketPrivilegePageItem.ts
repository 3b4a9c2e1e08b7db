/** The page of one privilege level: its permanent bonuses, and a gift that can be claimed once. */
import { Component, easing, type Label, type Node, type ScrollView, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import type { Candy } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { type BonusLine, bonusLines } from './bonusLines';

export class MarketPrivilegePageItem extends Component {
  title!: Label;
  giftTitle!: Label;
  scroll!: ScrollView;
  lines!: BaseContent<BonusLine>;
  gift!: BaseContent<GoodsEntry>;
  claim!: Candy;
  stamp!: Node;

  private level = 1;

  updateData(level: number) {
    if (level !== this.level) this.scroll.scrollToTop();
    this.level = level;
    const row = Data.valdorAddTypeConfig[level];
    const isClaimed = Boolean(Data.VipData.valdorGot?.[level]);
    i18nUtil.t(this.title, 'HERO_BUFF_228', { 1: level });
    i18nUtil.t(this.giftTitle, 'HERO_BUFF_229', { 1: level });
    this.lines.setData(bonusLines(level));
    this.gift.setData(rewardDataToList(row?.type, row?.num));
    this.claim.node.active = !isClaimed;
    this.claim.paint = this.isReached ? 'yellow' : 'grey';
    this.stamp.stopTweens();
    Object.assign(this.stamp, { active: isClaimed, scale: 1, opacity: 255 });
  }

  onClickBtnGot() {
    playClickSound();
    const { level } = this;
    if (!this.isReached) return Toast.show(i18n.t('HERO_BUFF_242', { 1: level }));
    const onClaimed = expecting({ rewards }, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.SEVENDAYS_UPDATE, answer);
      showRewardCommon(answer.rewards, true);
      if (this.node.isValid && this.level === level) this.stampIt();
    });
    Http._ins.postReq(ServerMsg.valdor_got, `id=${level}`, onClaimed, undefined, { once: true });
  }

  private get isReached() {
    return this.level <= (Data.VipData.valdorLevel ?? 0);
  }

  private stampIt() {
    tween(Object.assign(this.stamp, { scale: 3, opacity: 0 }))
      .to(0.8, { scale: 1, opacity: 255 }, easing.backOut)
      .start();
  }
}
