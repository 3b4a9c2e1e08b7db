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

/** For a client that does not tell which day it shows. Nobody chooses from the new stock so fast. */
const UNSEEN_MS = 2000;

/** Refuses when the player has chosen from another day's: the request brought the new one, or waited behind what did. */
export function needSameDay({ player, form, now }: Call) {
  const isTold = form.optional('seenDay') !== undefined;
  const isSeen = isTold ? form.int('seenDay') === player.day : Math.abs(now - player.dayBegunAt) >= UNSEEN_MS;
  if (!isSeen) throw new Refusal(NEW_DAY, ErrorCode.NewDay);
}
