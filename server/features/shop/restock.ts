/** Every tab of the general shop is restocked each day, and a few times more for diamonds or a video. */

import { RESTOCKS_PER_DAY } from '#config/shops';
import { RETRY_PRICES } from '#config/worth';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { charge } from '../../player/goods';
import { watchVideo } from '../../player/videos';

const NONE_LEFT = {
  en: 'No restocks left today.',
  zh: '今日刷新次数已用完',
  tw: '今日刷新次數已用完',
  id: 'Jatah pembaruan hari ini sudah habis.',
};
export const SOLD_OUT = { en: 'Sold out.', zh: '已售罄', tw: '已售完', id: 'Sudah habis.' };

/** How many restocks were made today, and how many of them for diamonds. */
export interface Restocks {
  made: number;
  paid: number;
}

type Tab = 'specials' | 'arena' | 'abyss' | 'guild' | 'pinnacle';

export const restocksLeft = ({ made }: Restocks) => Math.max(0, RESTOCKS_PER_DAY - made);

type Payment = Call<'diamond' | 'share' | 'useVideo'>;
const isByVideo = ({ form }: Payment) => !form.flag('diamond') && (form.flag('useVideo') || form.flag('share'));
/** A restock for a video is granted after midnight too, since the player has already watched the video. */
export const isWithoutVideo = (call: Payment) => !isByVideo(call);

export function payForRestock(call: Payment, tab: Tab, restocks: Restocks) {
  const { player, form, now } = call;
  if (restocksLeft(restocks) === 0) refuse(NONE_LEFT);
  if (form.flag('diamond')) {
    charge(player, { diamond: RETRY_PRICES[Math.min(restocks.paid, RETRY_PRICES.length - 1)] });
    restocks.paid++;
  } else if (isByVideo(call)) {
    watchVideo(player, { name: `restock-${tab}`, perDay: RESTOCKS_PER_DAY }, now);
  } else {
    refuse('A restock is paid with diamonds, a video or a share.');
  }
  restocks.made++;
}
