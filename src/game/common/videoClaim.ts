/** A claim that is free or costs a rewarded video: refusals, analytics, and the field that says how it was earned. */

import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { Toast } from '#game/module/Toast';
import { tgaLog } from '#game/network/analytics';
import type { ByVideo } from '#game/network/endpoints';
import { AdManager } from './AdManager';

export interface VideoClaim {
  /** Where `ADCDList` keeps the wait until the next claim, which the caller starts. Left out, there is no wait. */
  slot?: number;
  /** Claims left today, where they are counted. */
  left?: number;
  /** Names the place in the analytics. */
  videoType: string;
  /** The key of the text that is shown during the wait; its value is the seconds left. */
  waitText?: string;
  isFree?: boolean;
  /** The claim never takes a video. */
  isPlain?: boolean;
}

export const secondsUntilVideo = (slot: number) => Math.max(0, Data.ADCDList[slot] ?? 0);

/** `send` gets the request's field. A refusal or a failed video does not call it. */
export function claimByVideo(claim: VideoClaim, send: (field: ByVideo) => void) {
  const { slot, left, videoType, waitText = 'ONHOOK_QUICK_COOL', isFree, isPlain } = claim;
  if (left !== undefined && left <= 0) return Toast.show(i18n.t('LIMIT_VIDEO'));
  if (slot !== undefined && secondsUntilVideo(slot) > 0)
    return Toast.show(i18n.t(waitText, { 1: secondsUntilVideo(slot) }));

  const report = (video_num: 1 | 2) => tgaLog('video', { video_type: videoType, video_num });
  if (!isFree) report(1);
  if (isPlain || isFree || isVip()) return send('useVideo=true');
  AdManager._ins.showVideo(
    ({ share }) => send(share ? 'share=true' : 'useVideo=true'),
    () => report(2),
  );
}
