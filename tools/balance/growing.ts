/** All that a player does between fights to get stronger. */
import { configFile } from '#config/index';
import type { EndpointKey } from '#game/network/endpoints';
import type { Account } from './Account';
import { EFFORT } from './habits';

/** The player opens the patrol's chest only after this many milliseconds. */
const WORTH_COLLECTING = 600_000;

/** The goods that the player lacks for the next level; none if it can be bought. */
export function lackingForLevel({ shown: { gold, teamInfo } }: Account): string[] {
  const price = configFile.teamGrades.find((row) => row.level === teamInfo.level + 1);
  if (!price) return ['a higher cap'];
  return [...(gold < price.costGold ? ['gold'] : []), ...(teamInfo.exp < price.upgradeExp ? ['exp'] : [])];
}

export const starsOf = (account: Account) => account.shown.heroes.reduce((sum, hero) => sum + hero.star, 0);

export function collectIdleIncome(account: Account) {
  if (account.now - account.player.idleSince < WORTH_COLLECTING) return;
  account.during('patrol', () => {
    account.call('hangup_rewards_got');
    account.spend(EFFORT.idleChest);
  });
}

/** What the shop shows of a box or an article. */
export const shopEntry = ({ shown }: Account, uuid: number) =>
  shown.shop.shopList?.find((entry) => entry.uuid === uuid) ?? {};

/** Only for callers who know that a video is left today. */
export function watchVideo(account: Account, endpoint: EndpointKey) {
  account.call(endpoint, { useVideo: true });
  account.spend(EFFORT.video);
}

/** False when none is left today. */
export function takeQuickPatrol(account: Account): boolean {
  return account.during('patrol', () => {
    if (account.call<{ remainCnt: number }>('hangup_rewards_show').remainCnt === 0) return false;
    account.call('hangup_rewards_quick_got', { useVideo: true });
    account.spend(EFFORT.quickPatrol);
    return true;
  });
}
