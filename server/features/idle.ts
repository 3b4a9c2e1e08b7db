/** What the troop earns on patrol by real time, and the quick patrols that bring some hours of it at once. */
import { IDLE, idleCards, idleProduction } from '#config/idle';
import { configFile } from '#config/index';
import { campaignPosition } from '#game/rules/campaign';
import { dayOf } from '../core/days';
import type { Feature } from '../core/Feature';
import { refuse } from '../core/Refusal';
import { charge, grant } from '../player/goods';
import { idleSeconds } from '../player/loginAnswer';
import type { Player } from '../player/Player';

const HOUR = 3600;
/** The client counts the cool-down on a beat of its own, which may be this much ahead. */
const COOLDOWN_LEEWAY_SECONDS = 2;

const NO_PATROLS_LEFT = {
  en: 'No quick patrols left today.',
  zh: '今日快速巡逻次数已用完',
  tw: '今日快速巡邏次數已用完',
  id: 'Patroli cepat hari ini sudah habis.',
};

const COOLING_DOWN = {
  en: 'The free patrol is still on cooldown.',
  zh: '免费巡逻冷却中',
  tw: '免費巡邏冷卻中',
  id: 'Patroli gratis masih dalam masa tunggu.',
};

export const idle: Feature = {
  hangup_rewards_show({ player, now }) {
    const { gold, exp } = production(player);
    const hangTime = idleSeconds(player, now);
    return { hangTime, rewards: earned(player, hangTime).whole, production: [gold, exp], ...quickCounts(player, now) };
  },

  hangup_rewards_got({ player, now }) {
    const { whole, rest } = earned(player, idleSeconds(player, now));
    // Time that a clock set back makes pass twice is paid once.
    player.idleSince = Math.max(now, player.idleSince);
    player.idleRest = rest;
    return { rewards: grant(player, whole) };
  },

  hangup_rewards_quick_got({ player, form, now }) {
    const today = quickPatrolsToday(player, now);
    if (today.made >= IDLE.quickPerDay) refuse(NO_PATROLS_LEFT);
    if (form.flag('diamond')) {
      charge(player, { diamond: IDLE.quickPrices[Math.min(today.paid, IDLE.quickPrices.length - 1)] });
      today.paid++;
    } else if (form.flag('useVideo') || form.flag('share')) {
      if (videoCooldown(player, now) > COOLDOWN_LEEWAY_SECONDS) refuse(COOLING_DOWN);
      player.videoPatrolAt = now;
    } else {
      refuse('A quick patrol is paid with diamonds, a video or a share.');
    }
    player.quickPatrols = { ...today, made: today.made + 1 };
    const { whole, rest } = earned(player, IDLE.quickHours * HOUR);
    player.idleRest = rest;
    return { rewards: grant(player, whole), ...quickCounts(player, now) };
  },
};

/** An hour's income. All time not yet collected is paid at the rate of the chapter that the player is in now. */
function production(player: Player) {
  const { track, map } = campaignPosition(player.barrier);
  return { ...idleProduction(track, map), ...idleCards(track, map) };
}

/** Parts of a coin or a card are kept for the next time, so that collecting often costs nothing. */
function earned(player: Player, seconds: number) {
  const whole: Record<string, number> = {};
  const rest = { ...player.idleRest };
  for (const [key, hourly] of Object.entries(production(player))) {
    const parts = hourly * seconds + (player.idleRest[key] ?? 0);
    if (parts >= HOUR) whole[key] = Math.floor(parts / HOUR);
    rest[key] = parts % HOUR;
  }
  return { whole, rest };
}

function quickPatrolsToday({ quickPatrols }: Player, now: number) {
  return dayOf(now) > quickPatrols.day ? { day: dayOf(now), made: 0, paid: 0 } : { ...quickPatrols };
}

function quickCounts(player: Player, now: number) {
  const { made, paid } = quickPatrolsToday(player, now);
  return {
    remainCnt: Math.max(0, IDLE.quickPerDay - made),
    diamondCnt: paid,
    videoCooldown: videoCooldown(player, now),
  };
}

/** A clock that was set back ends it: else it would last as much longer. */
function videoCooldown({ videoPatrolAt }: Player, now: number) {
  const passed = Math.floor((now - videoPatrolAt) / 1000);
  return passed < 0 ? 0 : Math.max(0, configFile.constConfig.videoInterval - passed);
}
