/** For what each day draws or prices anew, and a request names only by its place. */
import { ErrorCode } from '#game/network/envelope';
import type { Call } from './Feature';
import { Refusal } from './Refusal';

const NEW_DAY = {
  en: 'A new day has begun. Please take another look.',
  zh: '新的一天已开始，请重新确认',
  tw: '新的一天已開始，請重新確認',
  id: 'Hari baru sudah dimulai. Silakan periksa lagi.',
};

/** A request may have waited behind the one that brought the new day. Nobody chooses from the new stock so fast. */
const UNSEEN_MS = 2000;

/** Refuses when the day has changed with this very request, or just before: the player has chosen from yesterday's. */
export function needSameDay({ player, now }: Call) {
  if (Math.abs(now - player.dayBegunAt) < UNSEEN_MS) throw new Refusal(NEW_DAY, ErrorCode.NewDay);
}
