/** The quick patrol as an offer. */

import type { IdleIncome } from '#game/common/idleRewards';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { amount, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { tgaLog } from '#game/network/analytics';
import type { OfferPayment } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { LimitedOffer } from '../OnhookTipQuickView';

const QUICK_PATROL = { kind: 1, videoSlot: VIDEO_SLOT.quickPatrol };
const VideoLog = { Started: 1, Failed: 2 };

/** The offer of a quick patrol. Each patrol stores in `income` how many are left. */
export function quickPatrolOffer(income: IdleIncome, diamondCnt: number): LimitedOffer {
  const logVideo = (video_num: number) => () => tgaLog('video', { video_type: 'fastHang', video_num });
  return {
    _type: QUICK_PATROL.kind,
    _des: () => i18n.t('ONHOOK_QUICK_DESC'),
    remainCnt: income.remainCnt,
    diamondCnt,
    _callback: (payment) => patrolQuickly(income, payment),
    _callback1: logVideo(VideoLog.Started),
    _callback2: logVideo(VideoLog.Failed),
  };
}

function patrolQuickly(income: IdleIncome, payment: OfferPayment) {
  Http._ins.postReq(
    ServerMsg.hangup_rewards_quick_got,
    payment,
    expecting({ rewards, remainCnt: amount }, (answer) => {
      income.remainCnt = answer.remainCnt;
      Data.ADCDList[QUICK_PATROL.videoSlot] = Data.constConfig.videoInterval;
      updateData(answer);
      showRewardCommon(answer.rewards, true, false);
    }),
  );
}
