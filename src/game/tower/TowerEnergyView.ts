/** Gives energy for the main tower in return for a short video. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { secondsUntilVideo } from '#game/common/videoClaim';
import { VideoGiftView } from '#game/common/videoGifts/VideoGiftView';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { tgaLog } from '#game/network/analytics';
import type { ByVideo } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';

const SLOT = VIDEO_SLOT.towerEnergy;

export class TowerEnergyView extends VideoGiftView {
  protected readonly records = ['tVideoRemainCnt'] as const;

  protected get gift() {
    const { tVideoEnergy, tVideoRemainCnt } = Data.PlayerData;
    return { amount: tVideoEnergy, left: tVideoRemainCnt, cooldown: secondsUntilVideo(SLOT) };
  }

  protected report(outcome: 1 | 2) {
    tgaLog('video', { video_type: 'pagodalayer_energy', video_num: outcome });
  }

  protected claim(payment: ByVideo) {
    this.request.postReq(ServerMsg.tower_add_energy, payment, (answer) => {
      updateData(answer);
      Data.ADCDList[SLOT] = Data.constConfig.videoInterval;
      EventCenter.dispatchEvent(EventConst.UPDATE_TOWER_ENERGY);
      if (this.isOpen) this.close();
    });
  }
}
