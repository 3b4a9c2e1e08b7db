/** The statue: achievements bring its points, and each of its levels strengthens all heroes. */
import { ACHIEVEMENTS, achievementPoints, STATUE } from '#config/statue';
import type { Achievement, CountById, StatueRecord } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { addDeed, deedsEver } from '../../player/deeds';
import { flatBonus } from '../../player/flatBonus';
import { grant, sumOf } from '../../player/goods';
import { memoized } from '../../player/memoized';
import type { Player } from '../../player/Player';
import { achievementProgress, achievementRecords } from './achievements';
import { NOTHING_TO_CLAIM } from './offered';

declare module '../../player/Player' {
  interface FeatureState {
    /** `claimed` counts the goals of each achievement, `spent` the points that went into levels. */
    statue: { level: number; spent: number; claimed: CountById };
  }
}

const CANNOT_RISE = {
  en: 'The statue cannot level up yet.',
  zh: '雕像暂时无法升级',
  tw: '雕像暫時無法升級',
  id: 'Patung belum bisa naik level.',
};

export const keeper: Keeper = {
  start: () => ({ statue: { level: 1, spent: 0, claimed: {} } }),
  seed(player) {
    for (const plan of ACHIEVEMENTS) {
      const passed = plan.goals.filter((goal) => goal < achievementProgress(player, plan));
      player.statue.claimed[plan.key] = passed.length;
      for (const index of passed.keys()) addDeed(player, 'statuePoints', achievementPoints(index + 1));
    }
    while (canRise(player)) rise(player);
  },
  records: (player) => ({ statueInfo: statueRecord(player) }),
  bonusOfAll(player) {
    const { life, attack } = bonuses(player);
    return { life, physicsDamage: attack, magicDamage: attack };
  },
};

export const handlers: Feature = {
  statue_show: ({ player }) => ({ statueInfo: statueRecord(player) }),

  /** One claim takes every goal that is reached, and those that this opens. */
  statue_got({ player, form }) {
    const key = form.text('key');
    const due = () => achievementRecords(player).filter(({ dot }) => dot);
    if (!due().some((goal) => goal.key === key)) refuse(NOTHING_TO_CLAIM);
    const taken: Achievement[] = [];
    for (let goals = due(); goals.length > 0; goals = due()) {
      for (const goal of goals) {
        const [name, step] = goal.key.split('_');
        player.statue.claimed[name] = Number(step);
        addDeed(player, 'statuePoints', goal.exp);
        taken.push(goal);
      }
    }
    return { rewards: grant(player, sumOf(...taken.map(rewardsOfRow))) };
  },

  statue_upgrade({ player }) {
    if (!canRise(player)) refuse(CANNOT_RISE);
    rise(player);
    return { rewards: grant(player, STATUE.rewardAt(player.statue.level)) };
  },
};

const statueRecord = memoized((player): StatueRecord => {
  const { level } = player.statue;
  const { life, attack } = bonuses(player);
  return {
    level,
    full: Number(level >= STATUE.topLevel),
    life,
    physics: attack,
    magic: attack,
    finalLifeRecovery: 0,
    progress: [points(player), STATUE.pointsToLeave(level)],
    tasks: achievementRecords(player),
  };
});

const bonuses = (player: Player) => flatBonus(player, STATUE.sharePerLevel * (player.statue.level - 1));

const points = (player: Player) => deedsEver(player, 'statuePoints') - player.statue.spent;

const canRise = (player: Player) =>
  player.statue.level < STATUE.topLevel && points(player) >= STATUE.pointsToLeave(player.statue.level);

function rise({ statue }: Player) {
  statue.spent += STATUE.pointsToLeave(statue.level++);
}
