/** What the troop earns on patrol by real time, and the quick patrols that bring some hours of it at once. */

import { IDLE, idleFinds } from '#config/idle';
import { VIP } from '#config/vip';
import type { Rewards } from '#game/data/records';
import { campaignPosition } from '#game/rules/campaign';
import type { Feature } from '../core/Feature';
import { type Keeper, keepers } from '../core/Keeper';
import { refuse } from '../core/Refusal';
import { addDeed } from '../player/deeds';
import { charge, grant, sumOf } from '../player/goods';
import { hourlyIncome, idleSeconds } from '../player/idleIncome';
import type { Player } from '../player/Player';
import { isVip, privilege } from '../player/privileges';
import { watchVideo } from '../player/videos';

declare module '../player/Player' {
  interface FeatureState {
    /** The fraction of each kind of goods that was left over at the last collecting, in 3600ths. */
    idleRest: Rewards;
    /** How many quick patrols were made today, and how many of them for diamonds. */
    quickPatrols: { made: number; paid: number };
  }
}

const HOUR = 3600;
const FREE_PATROL = { name: 'quickPatrol', perDay: IDLE.quickPerDay };

const NO_PATROLS_LEFT = {
  en: 'No quick patrols left today.',
  zh: '今日快速巡逻次数已用完',
  tw: '今日快速巡邏次數已用完',
  id: 'Patroli cepat hari ini sudah habis.',
};

export const keeper: Keeper = {
  start: () => ({ idleRest: {}, quickPatrols: { made: 0, paid: 0 } }),
  newDay(player) {
    player.quickPatrols = { made: 0, paid: 0 };
  },
};

export const handlers: Feature = {
  hangup_rewards_show({ player, now }) {
    const { gold, exp } = production(player);
    const hangTime = idleSeconds(player, now);
    return {
      hangTime,
      rewards: earned(player, hangTime, income(player, now, 'patrol')).whole,
      production: [gold, exp],
      ...quickCounts(player),
    };
  },

  hangup_rewards_got({ player, now }) {
    const { whole, rest } = earned(player, idleSeconds(player, now), income(player, now, 'patrol'));
    // If the clock was set back, the repeated time is not paid twice.
    player.idleSince = Math.max(now, player.idleSince);
    player.idleRest = rest;
    if (Object.keys(whole).length > 0) addDeed(player, 'idleClaim');
    return { rewards: grant(player, whole) };
  },

  hangup_rewards_quick_got({ player, form, now }) {
    const today = player.quickPatrols;
    if (today.made >= IDLE.quickPerDay) refuse(NO_PATROLS_LEFT);
    if (form.flag('diamond')) {
      charge(player, { diamond: IDLE.quickPrices[Math.min(today.paid, IDLE.quickPrices.length - 1)] });
      today.paid++;
    } else if (form.flag('useVideo') || form.flag('share')) {
      watchVideo(player, FREE_PATROL, now);
    } else {
      refuse('A quick patrol is paid with diamonds, a video or a share.');
    }
    today.made++;
    addDeed(player, 'quickPatrol');
    const { whole, rest } = earned(player, IDLE.quickHours * HOUR, income(player, now, 'quick'));
    player.idleRest = rest;
    return { rewards: grant(player, whole), ...quickCounts(player) };
  },
};

/** An hour's income. All time not yet collected is paid at the rate of where the player stands now. */
function production(player: Player) {
  const { track, map } = campaignPosition(player.barrier);
  return { ...hourlyIncome(player), ...idleFinds(track, map) };
}

/** An hour's income with the shares of VIP and the privilege level, each under its own marked key. */
function income(player: Player, now: number, kind: 'patrol' | 'quick'): Rewards {
  const isQuick = kind === 'quick';
  const hourly: Rewards = production(player);
  for (const [key, plain] of Object.entries(hourly)) {
    const isCurrency = key === 'gold' || key === 'exp';
    const vip = (isCurrency ? VIP.income : key === 'soulStone3' ? VIP.shards : 0) + (isQuick ? VIP.quickPatrol : 0);
    const level = privilege(player, 'hangProfit') + (isQuick ? privilege(player, 'quickHangAddition') : 0);
    if (isVip(player, now) && vip > 0) hourly[`vip@${key}`] = plain * vip;
    if (isCurrency && level > 0) hourly[`vld@${key}`] = plain * level;
  }
  return sumOf(hourly, ...keepers().map(({ idleFinds }) => idleFinds?.(player, now) ?? {}));
}

/** Parts of a coin or a stone are kept for the next time, so that collecting often costs nothing. */
function earned(player: Player, seconds: number, perHour: Rewards) {
  const whole: Record<string, number> = {};
  const rest = { ...player.idleRest };
  for (const [key, hourly] of Object.entries(perHour)) {
    const parts = hourly * seconds + (player.idleRest[key] ?? 0);
    if (parts >= HOUR) whole[key] = Math.floor(parts / HOUR);
    rest[key] = parts % HOUR;
  }
  return { whole, rest };
}

function quickCounts(player: Player) {
  const { made, paid } = player.quickPatrols;
  return {
    remainCnt: Math.max(0, IDLE.quickPerDay - made),
    diamondCnt: paid,
  };
}
