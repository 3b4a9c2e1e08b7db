/** All that a player does between fights to get stronger. */
import { IDLE } from '#config/idle';
import { configFile } from '#config/index';
import type { Account } from './Account';
import { SECONDS } from './habits';

/** What the purse is short of for the next level; nothing when it can be bought. */
export function lacking({ shown: { gold, teamInfo } }: Account): string[] {
  const price = configFile.teamGrades.find((row) => row.level === teamInfo.level + 1);
  if (!price) return ['a higher cap'];
  return [...(gold < price.costGold ? ['gold'] : []), ...(teamInfo.exp < price.upgradeExp ? ['exp'] : [])];
}

export const starsOf = (account: Account) => account.shown.heroes.reduce((sum, hero) => sum + hero.star, 0);

/** Buys every level and star within reach, and tells whether there was any. */
export function spendAll(account: Account): boolean {
  const before = account.played;
  while (lacking(account).length === 0) {
    account.call('hero_new_levelUp');
    account.spend(SECONDS.level);
  }
  const heros = account.shown.heroes.filter((hero) => hero.dot).map((hero) => hero.uuid);
  if (heros.length > 0) {
    account.call('hero_new_batch_starUp', { heros });
    account.spend(SECONDS.star * heros.length);
  }
  if (account.played === before) return false;
  account.spend(SECONDS.heroScreen);
  return true;
}

export function claimGoals(account: Account) {
  while (account.shown.barrierInfo.enable) {
    account.call('barrier_task_reward', { id: account.shown.barrierInfo.taskId });
    account.spend(SECONDS.goal);
  }
}

export function collectIdleIncome(account: Account) {
  account.call('hangup_rewards_got');
  account.spend(SECONDS.idleChest);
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
