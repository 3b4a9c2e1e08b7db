/** Tells the open pages when an answer of the server has brought a new day. */
import { clock } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';

/** At midnight the end of the day moves on by 24 hours; after a change of the clock it moves by less than this. */
const HALF_A_DAY_MS = 12 * 3_600_000;

/** Raises `NEW_DAY` with each new day. Returns the function that stops it. */
export function announceNewDays() {
  let endsAt = endOfDay();
  const compare = () => {
    const [before, now] = [endsAt, endOfDay()];
    endsAt = now ?? before;
    if (!before || !now || now - before < HALF_A_DAY_MS) return;
    EventCenter.dispatchEvent(EventConst.NEW_DAY);
  };
  return followRecords(['vip'], compare, compare);
}

function endOfDay() {
  const { dailyValidTime } = Data.VipData;
  return dailyValidTime ? clock.now() + dailyValidTime * 1000 : undefined;
}
