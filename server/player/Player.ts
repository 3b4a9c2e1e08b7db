/** All that the server keeps of a player. Only facts: whatever follows from them is worked out in `records.ts`. */
import { configFile } from '#config/index';
import { START } from '#config/start';
import type { Rewards, Troop } from '#game/data/records';
import type { CampaignState } from '#game/rules/campaign';
import { newHero, type OwnedHero } from '#game/rules/heroRecord';

/** Plain JSON. A feature adds its field here and its starting value below; older saves get that value too. */
export interface Player {
  uid: number;
  name: string;
  headImg: number | string;
  /** Times are milliseconds of the server's clock. */
  createdAt: number;
  clientData: Record<string, number>;
  /** Goods key to count: the purses and the bag alike. Changed through `grant` and `charge`. */
  goods: Rewards;
  /** The team's level, which is every hero's. */
  level: number;
  heroes: OwnedHero[];
  /** Heroes that the player has not yet looked at in the collection. */
  unseenHeroes: number[];
  /** The collection has gained a hero since it was last opened. */
  collectionIsNew: boolean;
  troop: Troop;
  /** When the fight under way began; 0 while there is none. */
  fightSince: number;
  barrier: CampaignState;
  /** When the idle income was last collected. */
  idleSince: number;
  /** What that left over of each kind of goods, in 3600ths of one. */
  idleRest: Rewards;
  /** The last day with a quick patrol: how many were made, and how many of them for diamonds. */
  quickPatrols: { day: number; made: number; paid: number };
  /** When the last quick patrol for a video or a share was made. */
  videoPatrolAt: number;
}

/** The mark that the first tutorial is over, and its version. There is no tutorial yet to wait for. */
const TUTORIAL_DONE = { 10001: 1, 10002: 2 };

export function newPlayer(uid: number, now: number): Player {
  const { id, map, largeLevel, smallLevel } = configFile.barrierConfig[0];
  return {
    uid,
    name: '',
    headImg: START.headImg,
    createdAt: now,
    clientData: { ...TUTORIAL_DONE },
    goods: { gold: START.gold, diamond: START.diamond, exp: START.exp },
    level: 1,
    heroes: START.heroes.map((uuid) => newHero(configFile, uuid)),
    unseenHeroes: [],
    collectionIsNew: false,
    troop: [...START.troop],
    fightSince: 0,
    barrier: {
      ...{ id, map, largeLevel, smallLevel, next: 0, full: 0 },
      ...{ taskId: configFile.barrierTaskConfig[0]?.id ?? 0 },
      ...{ hardMap: 0, hardLevel: 0, hardFull: 0, nightMap: 0, nightLevel: 0, nightFull: 0 },
      ...{ hardProgress: {}, hardTroop: {}, hardPets: {} },
    },
    idleSince: now,
    idleRest: {},
    quickPatrols: { day: 0, made: 0, paid: 0 },
    videoPatrolAt: 0,
  };
}
