/** All that the server keeps of a player. Only facts: whatever follows from them is worked out in `records.ts`. */
import { configFile } from '#config/index';
import { START } from '#config/start';
import type { Rewards, Troop } from '#game/data/records';
import type { CampaignState } from '#game/rules/campaign';
import { newHero, type OwnedHero } from '#game/rules/heroRecord';
import { diceOf } from '../core/dice';
import { keepers } from '../core/Keeper';
import type { DeedMark } from './deeds';
import type { StartedFight } from './fights';
import type { Mail } from './mail';

/** A feature declares its fields into this, and its keeper's `start` gives their first values. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface FeatureState {}

/** Holds plain JSON only, since it is saved as text. */
export interface Player extends FeatureState {
  uid: number;
  zone: number;
  name: string;
  headImg: number | string;
  /** Times are milliseconds of the server's clock. */
  createdAt: number;
  /** The last day that has been settled; 0 before the first. */
  day: number;
  /** When `day` last changed during play. A login does not count, since it shows the new day at once. */
  dayBegunAt: number;
  clientData: Record<string, number>;
  /** The count of each kind of goods, in the purses and in the bag. Changed only through `grant` and `charge`. */
  goods: Rewards;
  /** The team's level, which is every hero's. */
  level: number;
  heroes: OwnedHero[];
  /** Heroes that the tables no longer have. */
  retiredHeroes: OwnedHero[];
  /** Heroes that the player has not yet looked at in the collection. */
  unseenHeroes: number[];
  /** The collection has gained a hero since it was last opened. */
  collectionIsNew: boolean;
  troop: Troop;
  /** The latest fights whose end has not been reported, the newest first. */
  fights: StartedFight[];
  /** The fights reported last, by the time at which they ended on their device. */
  reports: number[];
  barrier: CampaignState;
  /** When the idle income was last collected. */
  idleSince: number;
  deeds: DeedMark;
  deedsBefore: { today: DeedMark; thisWeek: DeedMark };
  /** For each place that offers videos: the last day on which one was watched, and how many on that day. */
  videos: Record<string, { day: number; count: number } | undefined>;
  /** The player's mail, the newest first. */
  mailbox: { lastId: number; mails: Mail[] };
  /** How often `ownDice` was called. */
  throws: number;
}

/** The role's name until the player chooses one. */
export const nameGivenTo = ({ uid }: Pick<Player, 'uid'>) => `Hero${uid}`;

export function newPlayer(uid: number, now: number): Player {
  const { id, map, largeLevel, smallLevel } = configFile.barrierConfig[0];
  const common: Omit<Player, keyof FeatureState> = {
    uid,
    zone: 1,
    name: '',
    headImg: START.headImg,
    createdAt: now,
    day: 0,
    dayBegunAt: 0,
    clientData: {},
    goods: { gold: START.gold, diamond: START.diamond, exp: START.exp, legendScroll: START.legendScroll },
    level: 1,
    heroes: START.heroes.map((uuid) => newHero(configFile, uuid)),
    retiredHeroes: [],
    unseenHeroes: [],
    collectionIsNew: false,
    troop: [...START.troop],
    fights: [],
    reports: [],
    barrier: {
      id,
      map,
      largeLevel,
      smallLevel,
      next: 0,
      full: 0,
      taskId: configFile.barrierTaskConfig[0]?.id ?? 0,
      hardMap: 0,
      hardLevel: 0,
      hardFull: 0,
      nightMap: 0,
      nightLevel: 0,
      nightFull: 0,
      hardProgress: {},
      hardTroop: {},
      hardPets: {},
    },
    idleSince: now - START.idleMinutes * 60_000,
    deeds: {},
    deedsBefore: { today: {}, thisWeek: {} },
    videos: {},
    mailbox: { lastId: 0, mails: [] },
    throws: 0,
  };
  // Copied, since players would otherwise share a constant that a keeper starts from.
  return Object.assign(common, ...structuredClone(keepers().map((keeper) => keeper.start?.(now))));
}

/** Random numbers for code without a `Call`, such as a keeper that makes goods. */
export const ownDice = (player: Player) => diceOf(player.uid, player.createdAt, player.throws++);
