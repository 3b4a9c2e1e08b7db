/** Refuses requests that keepers name under `daysStock` if the player has seen another day's goods. */
import { ErrorCode } from '#game/network/envelope';
import type { Call, Feature, Handler } from './Feature';
import type { DaysStock } from './Keeper';
import { Refusal } from './Refusal';

const NEW_DAY = {
  en: 'A new day has begun. Please take another look.',
  zh: '新的一天已开始，请重新确认',
  tw: '新的一天已開始，請重新確認',
  id: 'Hari baru sudah dimulai. Silakan periksa lagi.',
};

/**
 * For clients that do not say which day they show: within this time after midnight nobody can have chosen from the new
 * goods.
 */
const UNSEEN_MS = 2000;

/** Refuses when the player has chosen from another day's stock: this request, or one just before, began the new day. */
function requireSameDay({ player, form, now }: Call) {
  const isTold = form.optional('seenDay') !== undefined;
  const isSeen = isTold ? form.int('seenDay') === player.day : Math.abs(now - player.dayBegunAt) >= UNSEEN_MS;
  if (!isSeen) throw new Refusal(NEW_DAY, ErrorCode.NewDay);
}

export function guardDaysStock(handlers: Feature, stock: DaysStock): Feature {
  const isOfTheDay = new Map<string, true | ((call: Call) => boolean)>(Object.entries(stock));
  const guarded = Object.entries<Handler>(handlers).map(([key, handler]): [string, Handler] => [
    key,
    (call) => {
      const rule = isOfTheDay.get(key);
      if (rule === true || rule?.(call)) requireSameDay(call);
      return handler(call);
    },
  ]);
  return Object.fromEntries(guarded);
}
