/** A guild as all accounts share it, and each player's membership and applications. */
import { corpsGrades, MEDALS } from '#config/guild';
import { CorpsMemberPost, type JoinType } from '#game/data/Const';
import type { Context } from '../../core/Feature';
import { type Rival, rivalOf } from '../../world/rivals';
import type { World } from '../../world/World';

export interface Member {
  uid: number;
  post: CorpsMemberPost;
  /** The medals that the member has earned for the guild this week, and the best damage to its boss. */
  medals: number;
  best: number;
  seenAt: number;
}

/** A chest that waits for help. */
export interface Ask {
  uid: number;
  boxId: number;
  helps: number;
  /** The real members among those who have helped. */
  helpers: number[];
  /** Ten minutes after this, a player's chest gets a help by itself. */
  helpedAt: number;
}

/** What the leader sets. `level` names a row of the join limits. */
export interface Settings {
  flag: number;
  icon: number;
  notice: string;
  verify: JoinType;
  level: number;
}

export interface Guild extends Settings {
  id: number;
  name: string;
  grade: number;
  medal: number;
  members: Member[];
  applicants: { uid: number; at: number }[];
  asks: Ask[];
  /** Who has applied for the leadership since the leader was last seen, the first one first. */
  claimants: number[];
  /** The last day for which its computer members have earned medals, and when one of them speaks next. */
  day: number;
  nextLineAt: number;
  /** The week to which the members' medals and damage belong, and the guild's rank in it as last counted. */
  week: number;
  rank: number;
}

/** A player's guild and applications. They are a document, since other players' requests change them. */
interface Seat {
  /** The player's guild, 0 for none. */
  guildId: number;
  appliedTo: number[];
  /** The player has not seen the welcome yet. */
  isNew: boolean;
  /** The chest that help has filled; 0 for none. It stays the player's, whatever becomes of the guild. */
  fullBox: number;
}

declare module '../../world/World' {
  interface Documents {
    guild: Guild;
    /** A player's seat, by uid. */
    guildSeat: Seat;
  }
}

export type GuildContext = Context & { now: number };

export const isComputer = (uid: number) => rivalOf(uid) !== undefined;
export const memberOf = (guild: Guild, uid: number) => guild.members.find((member) => member.uid === uid);
export const leaderOf = (guild: Guild) => guild.members.find(({ post }) => post === CorpsMemberPost.Master);
export const realMembers = (guild: Guild) => guild.members.filter(({ uid }) => !isComputer(uid));
export const gradeOf = ({ grade }: Guild) => corpsGrades[Math.min(grade, corpsGrades.length) - 1];
export const isFull = (guild: Guild) => guild.members.length >= gradeOf(guild).membersLimit;

export const newMember = (uid: number, post: CorpsMemberPost, now: number): Member => ({
  uid,
  post,
  medals: 0,
  best: 0,
  seenAt: now,
});

/** Makes a seat for a player who has none. To only look, use `world.get`. */
export const seatOf = (world: World, uid: number) =>
  world.get('guildSeat', uid) ?? world.put('guildSeat', uid, { guildId: 0, appliedTo: [], isNew: false, fullBox: 0 });

export function guildOfPlayer(world: World, uid: number): Guild | undefined {
  const id = world.get('guildSeat', uid)?.guildId;
  return id ? world.get('guild', id) : undefined;
}

/** Sends a push to every real member except one, whose own answer contains the news. */
export function tellMembers(
  { push }: Context,
  guild: Guild,
  type: string,
  { but, content }: { but?: number; content?: object } = {},
) {
  for (const { uid } of realMembers(guild)) if (uid !== but) push(uid, type, content);
}

export const medalsADay = ({ zeal }: Rival) => Math.round(MEDALS.sign * (0.5 + zeal));

export function addMedals(guild: Guild, medals: number, earner?: Member) {
  if (earner) earner.medals += medals;
  guild.medal += medals;
  while (guild.grade < corpsGrades.length && guild.medal >= gradeOf(guild).medal) {
    guild.medal -= gradeOf(guild).medal;
    guild.grade++;
  }
}
