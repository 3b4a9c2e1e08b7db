/** Tells the open pages of a new day. Any answer may bring it. */
import { clock } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

/** The end of the day moves on by a whole one at midnight, and by less when a clock was set. */
const HALF_A_DAY_MS = 12 * 3_600_000;

/** Pages without a count-down that would renew them. A server that knows only the plain protocol has to be asked. */
const DAILY_RECORDS: [page: ViewType, url: string][] = [
  [ViewType.ShopView, ServerMsg.shop_show],
  [ViewType.EliteView, ServerMsg.constructor_show],
  [ViewType.TowerView, ServerMsg.tower_show],
];

/** Gives the function that stops it. */
export function announceNewDays() {
  let endsAt = endOfDay();
  const compare = () => {
    const [before, now] = [endsAt, endOfDay()];
    endsAt = now ?? before;
    if (!before || !now || now - before < HALF_A_DAY_MS) return;
    if (!Http._ins.speaksExtensions) fetchShownRecords();
    EventCenter.dispatchEvent(EventConst.NEW_DAY);
  };
  return followRecords(['vip'], compare, compare);
}

function fetchShownRecords() {
  const shown = DAILY_RECORDS.filter(([page]) => UIView._ins.isShow(page));
  for (const [, url] of shown) Http._ins.getReq(url, '', updateData, undefined, { quiet: true });
}

function endOfDay() {
  const { dailyValidTime } = Data.VipData;
  return dailyValidTime ? clock.now() + dailyValidTime * 1000 : undefined;
}
