/** Named numbers of the game; `ConstTable` says what each means. A feature adds its own from its own file. */
import type { TableShare } from './tableShare';
import { lastStageOf, UNLOCKS } from './unlocks';

export const constConfig = {
  videoInterval: 5,
  recruitTime: 2,
  modifyName: 100,
  substitutionNum: 1,

  countDown: 90,
  knockbackSpeed: 300,
  attackDecline: 0.5,
  remoteAttack: 120,

  // The tutorial ends before the fifth stage. From there up to this stage a hand still shows where to tap.
  guideTask: 8,
  // From this stage on a win offers "Next", which skips the home screen. Before that, a new player has to find the free
  // summons there.
  continuityBattle: lastStageOf(...UNLOCKS.benefits.after) + 1,
  battleAccelerate: 3,
  automaticBattle: lastStageOf(3, 1),

  artifact: UNLOCKS.artifacts.level,
};

export const tables: TableShare = { constConfig };
