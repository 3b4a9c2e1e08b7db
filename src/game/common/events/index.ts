/** The parts that the timed events share. README.md beside this file explains them. */
export * from './ClaimRow';
export * from './CycleMonthRewardItem';
export * from './claimReward';
export * from './DayCard';
export * from './FootRail';
export * from './FreeGift';
export * from './frame';
export * from './GoalRow';
export * from './LevelStar';
export * from './PackRow';
export * from './PassLadder';
export * from './PassOffer';
