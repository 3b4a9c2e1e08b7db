/** The quick patrol as an offer. */

import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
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

export function quickPatrolOffer(remainCnt: number, diamondCnt: number): LimitedOffer {
  const logVideo = (video_num: number) => () => tgaLog('video', { video_type: 'fastHang', video_num });
  return {
    _type: QUICK_PATROL.kind,
    _des: () => i18n.t('ONHOOK_QUICK_DESC'),
    remainCnt,
    diamondCnt,
    _callback: patrolQuickly,
    _callback1: logVideo(VideoLog.Started),
    _callback2: logVideo(VideoLog.Failed),
  };
}

function patrolQuickly(payment: OfferPayment) {
  Http._ins.postReq(
    ServerMsg.hangup_rewards_quick_got,
    payment,
    expecting({ rewards }, (answer) => {
      Data.ADCDList[QUICK_PATROL.videoSlot] = Data.constConfig.videoInterval;
      updateData(answer);
      showRewardCommon(answer.rewards, true, false);
    }),
  );
}
