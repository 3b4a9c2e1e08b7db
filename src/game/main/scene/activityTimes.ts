/** Counts down the times of events, shops and modes every second. The screens read these times from the store. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { announceGuild } from '#game/common/menu/guild';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isHasCorps } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import { NEW_YEAR_FIELDS } from '#game/data/newYearBossShapes';
import { isRecord } from '#game/data/shapes';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { countDown } from './everySecond';

const NO_ONLINE_REWARD = -1;

const raise = EventCenter.dispatchEvent;
const isOver = (seconds = 0) => ({ refresh: seconds <= 0 && !Http._ins.isServerAway });

/** Finds the online time at which the holiday event's next reward is due. */
export function setNextOnlineReward() {
  const { timeValid, timeReward } = Data.PracticeData;
  const next = Data.practiceTimeRewardsConfig.find(({ id }) => !timeReward?.[id]);
  Global.NationalSignTime = timeValid !== undefined && next ? next.time : NO_ONLINE_REWARD;
}

export function activityRemainCD(seconds: number) {
  const groups = [modes, onlineTime, events, guild, workshop, festival, newYearBoss, openings, newZone, pets];
  for (const count of groups) count(seconds);
}

function modes(seconds: number) {
  if (countDown(Data.AbyssData, 'valid', seconds)) raise(EventConst.UPDATE_AYBSS_REMAIN);
  if (countDown(Data.ArenaData, 'countdown', seconds)) raise(EventConst.UPDATE_ARENA_REMAIN);
  countDown(Data.ArenaData, 'dayCountDown', seconds);
}

function onlineTime(seconds: number) {
  const holiday = Data.PracticeData;
  if (countDown(holiday, 'valid', seconds) === 'ended') raise(EventConst.UPDATE_GIFT1);
  // Found anew every second, because a claim, a new day and the event's start all change it.
  setNextOnlineReward();
  if (holiday.timeValid === undefined || Global.NationalSignTime === NO_ONLINE_REWARD) return;
  // Counts one second, however long the device has slept: that time is not time online.
  holiday.timeValid++;
  if (holiday.timeValid < Global.NationalSignTime || holiday.timeDot) return;
  holiday.timeDot = 1;
  raise(EventConst.UPDATE_MAIN_RED);
}

/** When one of these times runs out, the screens that show it fetch the new state themselves. */
function events(seconds: number) {
  const { MonthlyActivityData, WeeklyActivityData, ShopData } = Data;
  countDown(MonthlyActivityData, 'valid', seconds);
  countDown(WeeklyActivityData, 'valid', seconds);
  countDown(ShopData, 'refreshTime', seconds);
  raise(EventConst.UPDATE_MOHTHLY_ACTIVE_REMAIN, isOver(MonthlyActivityData.valid));
  raise(EventConst.UPDATE_WEEKLY_ACTIVE_REMAIN, isOver(WeeklyActivityData.valid));
  raise(EventConst.UPDATE_SHOP_SALE_TIME, isOver(ShopData.refreshTime));
  raise(EventConst.NATIONAL_UPDATE_REMAIN, isOver(Data.PracticeData.valid));
  if (countDown(Data.PaymentData, 'countdown', seconds) === 'ended') raise(EventConst.UPDATE_GIFT1);
}

function guild(seconds: number) {
  const { CorpsData } = Data;
  if (!isHasCorps() || countDown(CorpsData, 'corpsAskCoolDown', seconds) !== 'ended') return;
  if (CorpsData.corpsAskFullDot || CorpsData.corpsAskExist || Data.CorpsDotAsk) return;
  Data.CorpsDotAsk = 1;
  announceGuild();
  raise(EventConst.UPDATE_MAIN_RED);
}

function workshop(seconds: number) {
  const smithy = Data.SmithyData;
  countDown(smithy.smithyShopInfo, 'valid', seconds);
  countDown(smithy, 'spCountDown', seconds);
  countDown(smithy.smithyShelfInfo, 'upgradeTime', seconds);
  countDown(smithy.smithyBreadInfo, 'breadRemainSecond', seconds);
  countDown(smithy, 'shelfVideoCool', seconds);
}

function festival(seconds: number) {
  countDown(Data.DEggMineData, 'hoeRemainSecond', seconds);
  countDown(Data.DEggMineData, 'miningCountDown', seconds);
  const hasClosed = countDown(Data.DEggData, 'signCountDown', seconds) === 'ended';
  const hasEnded = countDown(Data.DEggData, 'battleCountDown', seconds) === 'ended';
  if (!hasClosed && !hasEnded) return;
  Http._ins.getReq(
    ServerMsg.snow_show,
    '',
    expecting({}, ({ snow }) => {
      updateData({ snow });
      if (hasClosed) raise(EventConst.UPDATE_GIFT1);
    }),
  );
}

function newYearBoss(seconds: number) {
  const boss = Data.NewYearBossData.beastInfo;
  const hasRoom = (boss?.drumstick ?? 0) < (Data.beastConstsConfig.drumstickNum ?? 0);
  const gainsDrumstick = countDown(boss, 'drumstickRemainSecond', seconds) === 'ended' && hasRoom;
  const hasEnded = countDown(boss, 'ActivityRemainSecond', seconds) === 'ended';
  if (!gainsDrumstick && !hasEnded) return;
  Http._ins.getReq(
    ServerMsg.beast_show,
    '',
    expecting({ beastInfo: NEW_YEAR_FIELDS.beastInfo }, (answer) => {
      const { drumstick, drumstickRemainSecond } = answer.beastInfo;
      if (hasEnded) updateData(answer);
      else Object.assign(Data.NewYearBossData.beastInfo ?? {}, { drumstick, drumstickRemainSecond });
      raise(EventConst.UPDATE_GIFT1);
      raise(EventConst.UPDATE_MAIN_RED);
    }),
  );
}

function openings(seconds: number) {
  for (const uuid of Object.keys(Data.FuncOpenCD)) {
    const outcome = countDown(Data.FuncOpenCD, uuid, seconds);
    const left = { func: uuid, time: Data.FuncOpenCD[uuid] };
    if (outcome) raise(EventConst.UPDATE_FUNC_ONOP_CD, outcome === 'ended' ? { ...left, isEnd: true } : left);
  }
  for (const kind of Data.RefreshCDList.keys()) countDown(Data.RefreshCDList, kind, seconds);
}

function newZone(seconds: number) {
  for (const race of Object.values(Data.NewZoneData)) if (isRecord(race)) countDown(race, 'countdown', seconds);
  if (countDown(Data.PlayerData, 'grandCountdown', seconds) === 'ended') raise(EventConst.UPDATE_GIFT1);
}

function pets(seconds: number) {
  if (countDown(Data.PetData, 'countDown', seconds) !== 'ended') return;
  Http._ins.getReq(ServerMsg.pets_sys_show, '', (answer) => {
    updateData(answer);
    raise(EventConst.PET_UPDATE_EGG);
  });
}
