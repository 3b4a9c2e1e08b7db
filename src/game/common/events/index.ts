/** What the timed events are made of. README.md beside this file is the tour. */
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
