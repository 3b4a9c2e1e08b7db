/** Gives more tickets for elite fights in return for a short video. */

import { secondsUntilVideo } from '#game/common/videoClaim';
import { VideoGiftView } from '#game/common/videoGifts/VideoGiftView';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { tgaLog } from '#game/network/analytics';
import type { ByVideo } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';

const SLOT = VIDEO_SLOT.eliteTicket;

export class EliteCntGetView extends VideoGiftView {
  protected readonly records = ['counterpart'] as const;

  protected get gift() {
    const left = Data.CounterpartData.vRemainCnt;
    return { amount: Data.constConfig.videoChallengeNum, left, cooldown: secondsUntilVideo(SLOT) };
  }

  protected report(outcome: 1 | 2) {
    tgaLog('video', { video_type: 'elite_ticket', video_num: outcome });
  }

  protected claim(payment: ByVideo) {
    this.request.postReq(ServerMsg.counterpart_add_coin, payment, (answer) => {
      updateData(answer);
      Data.ADCDList[SLOT] = Data.constConfig.videoInterval;
      if (this.isOpen) this.close();
    });
  }
}
