/** The tickers of the player's own times: idle income, video cool-downs, VIP, passes and gift packs. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { shownEntries } from '../home/entries/declared';
import { countDown } from './everySecond';

const VIDEO_AT_REST = -1;

export function onHookTimeAdd(seconds: number) {
  const player = Data.PlayerData;
  const limit = 3600 * player.hangLimitTime;
  if (player.hangup_time < limit) player.hangup_time = Math.min(limit, player.hangup_time + seconds);
  EventCenter.dispatchEvent(EventConst.UPDATE_ONHOOK_TIME);
}

export function adRemainCD(seconds: number) {
  const slots = Data.ADCDList;
  if (!slots.some((left) => left > VIDEO_AT_REST)) return;
  for (const [place, left] of slots.entries()) slots[place] = Math.max(VIDEO_AT_REST, left - seconds);
  EventCenter.dispatchEvent(EventConst.UPDATE_AD_REMAIN);
}

export function vipRemainCD(seconds: number) {
  const vip = Data.VipData;
  const times = ['v', 'dailyValidTime', 'weeklyValidTime', 'monthlyValidTime', 'sCountDown'] as const;
  const outcomes = [
    ...times.map((time) => countDown(vip, time, seconds)),
    countDown(vip.smc, 'v', seconds),
    countDown(vip.bmc, 'v', seconds),
    countDown(Data.PlayerData.battlePass, 'remainTime', seconds),
  ];
  if (outcomes.some(Boolean)) EventCenter.dispatchEvent(EventConst.UPDATE_VIP_REMAIN);
  if (!outcomes.includes('ended')) return;
  for (const url of [ServerMsg.vip_show_vip, ServerMsg.battle_pass_show]) {
    Http._ins.getReq(url, '', (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_MARKET);
    });
  }
}

/** Counts down the gift packs. Their entry on the home screen goes when the last has run out. */
export function giftRemainCD(seconds: number) {
  if (!shownEntries('left').some(({ offer }) => offer?.screen === ViewType.Gift1View)) return;
  const outcomes = (Data.VipData.lp2 ?? []).map((offer) => countDown(offer, 'pv', seconds));
  if (!outcomes.some(Boolean)) return;
  EventCenter.dispatchEvent(EventConst.UPDATE_TIME_GIFT_TIME);
  if (outcomes.includes('running')) return;
  Http._ins.getReq(ServerMsg.vip_show_vip, '', updateData);
}
