/** All that a player does between fights to get stronger. */
import { IDLE } from '#config/idle';
import { configFile } from '#config/index';
import type { EndpointKey } from '#game/network/endpoints';
import { videoCooldown } from '#server/player/videos';
import type { Account } from './Account';
import { SECONDS } from './habits';

/** What the purse is short of for the next level; nothing when it can be bought. */
export function lacking({ shown: { gold, teamInfo } }: Account): string[] {
  const price = configFile.teamGrades.find((row) => row.level === teamInfo.level + 1);
  if (!price) return ['a higher cap'];
  return [...(gold < price.costGold ? ['gold'] : []), ...(teamInfo.exp < price.upgradeExp ? ['exp'] : [])];
}

export const starsOf = (account: Account) => account.shown.heroes.reduce((sum, hero) => sum + hero.star, 0);

export function collectIdleIncome(account: Account) {
  account.call('hangup_rewards_got');
  account.spend(SECONDS.idleChest);
}

/** For who knows that one is left today. `place` is the server's name of it. */
export function watchVideo(account: Account, place: string, endpoint: EndpointKey) {
  if (videoCooldown(account.player, { name: place }, account.now) > 0) return;
  account.call(endpoint, { useVideo: true });
  account.spend(SECONDS.video);
}

/** Takes a quick patrol for a video while that is not cooling down, and else for diamonds. */
export class QuickPatrols {
  readonly made = { video: 0, diamond: 0 };
  private videoReadyAt = 0;

  constructor(private readonly account: Account) {}

  /** False when none is to be had. */
  take(): boolean {
    const { account } = this;
    const { remainCnt, diamondCnt } = account.call<{ remainCnt: number; diamondCnt: number }>('hangup_rewards_show');
    const useVideo = account.age >= this.videoReadyAt;
    const price = IDLE.quickPrices[Math.min(diamondCnt, IDLE.quickPrices.length - 1)];
    if (remainCnt === 0 || (!useVideo && account.shown.diamond < price)) return false;

    account.call('hangup_rewards_quick_got', { useVideo, diamond: !useVideo });
    account.spend(SECONDS.quickPatrol);
    this.made[useVideo ? 'video' : 'diamond']++;
    if (useVideo) this.videoReadyAt = account.age + configFile.constConfig.videoInterval;
    return true;
  }
}
