/** Gives stamina for a short video. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { secondsUntilVideo } from '#game/common/videoClaim';
import { VideoGiftView } from '#game/common/videoGifts/VideoGiftView';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { amount } from '#game/data/shapes';
import { tgaLog } from '#game/network/analytics';
import type { ByVideo } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';

const SLOT = VIDEO_SLOT.energy;

export class EnergyGetView extends VideoGiftView {
  protected readonly records = ['videoRemainCnt'] as const;

  protected get gift() {
    const { videoEnergy, videoRemainCnt } = Data.PlayerData;
    return { amount: videoEnergy, left: videoRemainCnt, cooldown: secondsUntilVideo(SLOT) };
  }

  protected report(outcome: 1 | 2) {
    tgaLog('video', { video_type: 'energy', video_num: outcome });
  }

  protected claim(payment: ByVideo) {
    this.request.postReq(
      ServerMsg.energy_add,
      payment,
      expecting({ energy: amount, remainCnt: amount }, ({ energy, remainCnt }) => {
        updateData({ videoRemainCnt: remainCnt });
        // No event is raised: the stamina counter changes only when the flying keys have reached it.
        Data.PlayerData.energy = energy;
        EventCenter.dispatchEvent(EventConst.SHOW_KEYS_ANI);
        Data.ADCDList[SLOT] = Data.constConfig.videoInterval;
      }),
    );
  }
}
