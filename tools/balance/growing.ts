/** All that a player does between fights to get stronger. */
import { IDLE } from '#config/idle';
import { configFile } from '#config/index';
import { VIDEO_SLOT } from '#game/data/Const';
import type { EndpointKey } from '#game/network/endpoints';
import { videoWaits } from '#server/player/videos';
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

/** Seconds for which the client refuses a claim there. */
export const waitFor = ({ player, now }: Account, place: keyof typeof VIDEO_SLOT) =>
  videoWaits(player, now).ADCDList[VIDEO_SLOT[place]] ?? 0;

/** For who knows that one is left today. */
export function watchVideo(account: Account, place: keyof typeof VIDEO_SLOT, endpoint: EndpointKey) {
  if (waitFor(account, place) > 0) return;
  account.call(endpoint, { useVideo: true });
  account.spend(SECONDS.video);
}

/** Takes a quick patrol for a video while that is not cooling down, and else for diamonds. */
export class QuickPatrols {
  readonly made = { video: 0, diamond: 0 };

  constructor(private readonly account: Account) {}

  /** False when none is to be had. */
  take(): boolean {
    const { account } = this;
    const { remainCnt, diamondCnt } = account.call<{ remainCnt: number; diamondCnt: number }>('hangup_rewards_show');
    const useVideo = waitFor(account, 'quickPatrol') === 0;
    const price = IDLE.quickPrices[Math.min(diamondCnt, IDLE.quickPrices.length - 1)];
    if (remainCnt === 0 || (!useVideo && account.shown.diamond < price)) return false;

    account.call('hangup_rewards_quick_got', { useVideo, diamond: !useVideo });
    account.spend(SECONDS.quickPatrol);
    this.made[useVideo ? 'video' : 'diamond']++;
    return true;
  }
}
