/** Knows the server's next midnight, and brings the new day to a client that only stands there. */
import { random } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { updateData, updateDataRewardEvents } from '#game/data/merge';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

/** All clients reach midnight at once. Whoever touches the game meanwhile gets the new day with that answer. */
const SPREAD_SECONDS = 5;
/** For an answer that did not come, or a server that has no new day yet. */
const RETRY_SECONDS = 60;
/** The seconds left jump up by a day at midnight, and by less when the device's clock was set. */
const HALF_A_DAY = 12 * 3600;
/** What open screens show of a day. A server that knows only the plain protocol names no record unasked. */
const DAILY_RECORDS = [
  ServerMsg.battle_pass_show,
  ServerMsg.constructor_show,
  ServerMsg.fam_show,
  ServerMsg.month_show,
  ServerMsg.shop_show,
  ServerMsg.smithy_show,
  ServerMsg.snow_show,
  ServerMsg.tower_show,
  ServerMsg.weekly_show,
];

export class DayClock {
  /** Below 0 from midnight until the new day has come. */
  private secondsLeft = secondsToMidnight() ?? Number.POSITIVE_INFINITY;
  private asksAt = -random.next() * SPREAD_SECONDS;

  /** Any answer may bring the new day. */
  readonly stop = followRecords(['vip'], this.compare, this);

  /** The new day is on its way, and needs no request for what ends with the old one; such a time may be a tick ahead. */
  get isDue(): boolean {
    return this.secondsLeft <= 1;
  }

  readonly tick = (seconds: number) => {
    this.secondsLeft -= seconds;
    if (this.secondsLeft > this.asksAt) return;
    this.asksAt = this.secondsLeft - RETRY_SECONDS;
    fetchRecord(ServerMsg.vip_show_vip);
  };

  private compare() {
    const renewed = secondsToMidnight();
    if (renewed === undefined) return;
    const isNewDay = renewed - this.secondsLeft > HALF_A_DAY;
    this.secondsLeft = renewed;
    this.asksAt = -random.next() * SPREAD_SECONDS;
    if (!isNewDay) return;
    if (!Http._ins.speaksExtensions) fetchDailyRecords();
    EventCenter.dispatchEvent(EventConst.NEW_DAY);
  }
}

function fetchDailyRecords() {
  for (const url of DAILY_RECORDS) fetchRecord(url);
  // The first fetch lays out the boss board, and is left to the player's first visit.
  if (Data.NewYearBossData.beastInfo) fetchRecord(ServerMsg.beast_show);
}

function fetchRecord(url: string) {
  const onRecord = (answer: unknown) => {
    updateData(answer);
    updateDataRewardEvents(answer);
  };
  Http._ins.getReq(url, '', onRecord, undefined, { quiet: true });
}

/** Counted anew with each answer, so that a device's wrong clock does no lasting harm. */
function secondsToMidnight() {
  return Data.VipData.dailyValidTime || undefined;
}
