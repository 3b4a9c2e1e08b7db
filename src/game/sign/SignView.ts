/** The sign-in of a new player, with a present on each of seven days. The server counts the days. */

import type { Node, Skeleton } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { showHero } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { tutorial } from '#game/module/services/tutorial';
import { Toast } from '#game/module/Toast';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { SignDayItem } from './SignDayItem';

/** The hero who is the present of the second day. */
const GUEST = 408;

export class SignView extends ClosableView {
  days: SignDayItem[] = [];
  guest!: Skeleton;
  getNode!: Node;
  gotNode!: Node;
  /** The tutorial points at these two buttons. */
  btnGot!: Node;
  btnClose!: Node;

  private readonly claim = new RequestLock();

  onOpen() {
    showHero(this.guest, GUEST);
    this.redraw();
  }

  registerEvent() {
    this.follow(['sign'], this.redraw);
  }

  onEffectComplete() {
    const isSkipped = Data.SignData.todaySign === 1 && tutorial.getGuideStep('GuideFirst') === 'Sign_Btn';
    if (isSkipped) tutorial.setGuideStep('GuideFirst', 'Sign_End');
    tutorial.showGuide('GuideFirst', isSkipped ? 'Sign_End' : 'Sign_Btn');
  }

  onClickGet() {
    playClickSound();
    if (Data.SignData.todaySign === 1) return Toast.show(i18n.t('SIGN_SIGNED'));
    this.claim.postReq(
      ServerMsg.sign_got,
      'makeup=false&useVideo=false',
      expecting({ rewards }, (answer) => {
        showRewardCommon(answer.rewards, true);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_SIGN);
      }),
    );
  }

  private redraw() {
    const { list, todaySign } = Data.SignData;
    const next = list.find(({ gotType }) => gotType === 0);
    const today = next ? next.day - todaySign : -1;
    this.days.forEach((item, index) => {
      item.node.active = index < list.length;
      if (item.node.active) item.data = { ...list[index], isToday: list[index].day === today };
    });
    this.getNode.active = todaySign === 0;
    this.gotNode.active = todaySign === 1;
  }
}
