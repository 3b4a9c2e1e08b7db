/** VIP: bought by the week or the month, with three claims a day. */
import { VIP, VIP_TERMS } from '#config/vip';
import { VipClaim } from '#game/data/tables';
import { DAY_MS } from '../../core/calendar';
import { pick } from '../../core/dice';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse, refuseSilently } from '../../core/Refusal';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { isVip } from '../../player/privileges';
import { requireUnlocked } from '../../player/unlocks';

declare module '../../player/Player' {
  interface FeatureState {
    vip: { until: number; claimedToday: VipClaim[] };
  }
}

const CLAIMS = [VipClaim.Gems, VipClaim.EpicBox, VipClaim.LegendBox];
const PAYER_DAYS = 23;
const NO_VIP = { en: 'This is for VIPs.', zh: '请先开通VIP', tw: '請先開通VIP', id: 'Ini khusus VIP.' };

const msLeft = (player: Player, now: number) => Math.max(0, player.vip.until - now);

export const keeper: Keeper = {
  start: () => ({ vip: { until: 0, claimedToday: [] } }),
  seed(player, _d, { name, now }) {
    if (name === 'payer') player.vip.until = now + PAYER_DAYS * DAY_MS;
  },
  newDay(player) {
    player.vip.claimedToday = [];
  },
  records(player, now) {
    const waits = CLAIMS.map((claim) => Number(isVip(player, now) && !player.vip.claimedToday.includes(claim)));
    const [diamond, epicBox, legendBox] = waits;
    return {
      vip: { v: Math.ceil(msLeft(player, now) / 1000), diamond, epicBox, legendBox },
      vipDot: Math.max(...waits),
    };
  },
  products: VIP_TERMS.map(({ productKey, days }) => ({
    key: productKey,
    check({ player, now }) {
      if (!isVip(player, now)) requireUnlocked(player, 'vip');
    },
    deliver({ player, now }) {
      player.vip.until = now + msLeft(player, now) + days * DAY_MS;
    },
  })),
};

export const handlers: Feature = {
  vip_show: ({ player, now }) => ({ validDay: Math.ceil(msLeft(player, now) / DAY_MS) }),

  vip_got({ player, form, now, random }) {
    const claim = form.oneOf('type', CLAIMS);
    if (!isVip(player, now)) refuse(NO_VIP);
    if (player.vip.claimedToday.includes(claim)) refuseSilently('Claimed already.');
    player.vip.claimedToday.push(claim);
    const box = claim === VipClaim.EpicBox ? VIP.epicBox : VIP.legendBox;
    return { rewards: grant(player, claim === VipClaim.Gems ? { diamond: VIP.dailyGems } : pick(random, box)) };
  },
};
