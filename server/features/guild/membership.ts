/** Coming and going: applications, admission, leaving, the leadership, and the end of a guild. */
import { corpsJoinLimits } from '#config/guild';
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import type { Message } from '../../core/Refusal';
import { cardOf } from '../../world/cards';
import { announce, sayLine } from './chat';
import { isComputerGuild, strikeGuild } from './directory';
import {
  type Around,
  type Guild,
  isComputer,
  isFull,
  leaderOf,
  type Member,
  newMember,
  realMembers,
  seatOf,
  tellMembers,
} from './Guild';
import { NO } from './words';

const POST_KEYS = {
  [CorpsMemberPost.Master]: 'LEGION_86',
  [CorpsMemberPost.Elite]: 'LEGION_87',
  [CorpsMemberPost.Member]: 'LEGION_11',
};

/** Why a player of that team level can neither join nor apply. */
export function obstacleTo(guild: Guild, level: number): Message | undefined {
  if (guild.verify === JoinType.Cannot) return NO.entry;
  if (isFull(guild)) return NO.room;
  return level < (corpsJoinLimits.find(({ id }) => id === guild.level)?.teamLevel ?? 0) ? NO.level : undefined;
}

export const hasApplied = (guild: Guild, uid: number) => guild.applicants.some((one) => one.uid === uid);

export function apply(around: Around, guild: Guild, uid: number) {
  guild.applicants.push({ uid, at: around.now });
  seatOf(around.world, uid).appliedTo.push(guild.id);
  tellMembers(around, guild, 'corps:basic');
}

export function dropApplication({ world }: Around, guild: Guild, uid: number) {
  const seat = seatOf(world, uid);
  guild.applicants = guild.applicants.filter((one) => one.uid !== uid);
  seat.appliedTo = seat.appliedTo.filter((id) => id !== guild.id);
}

/** Seats the player, and takes back every application of theirs. Nobody of this guild is told. */
export function seat(around: Around, guild: Guild, uid: number, post = CorpsMemberPost.Member) {
  const { world, now } = around;
  for (const id of seatOf(world, uid).appliedTo) {
    const asked = world.get('guild', id);
    if (!asked) continue;
    dropApplication(around, asked, uid);
    if (asked !== guild) tellMembers(around, asked, 'corps:basic');
  }
  Object.assign(seatOf(world, uid), { guildId: guild.id, appliedTo: [] });
  guild.members.push(newMember(uid, post, now));
}

/** Tells everybody but the newcomer's own client, which is left to the caller. */
export function admit(around: Around, guild: Guild, uid: number) {
  const host = guild.members.find((member) => isComputer(member.uid));
  seat(around, guild, uid);
  seatOf(around.world, uid).isNew = true;
  announce(around, guild, 'joined', uid, { but: uid });
  if (host && !isComputer(uid)) sayLine(around, guild, host.uid, 0, { but: uid });
  tellMembers(around, guild, 'corps:basic', { but: uid });
}

/** Without `how`, the chat does not hear of it. */
export function release(around: Around, guild: Guild, uid: number, how?: 'left' | 'removed') {
  guild.members = guild.members.filter((member) => member.uid !== uid);
  guild.asks = guild.asks.filter((ask) => ask.uid !== uid);
  guild.claimants = guild.claimants.filter((claimant) => claimant !== uid);
  Object.assign(seatOf(around.world, uid), { guildId: 0, isNew: false });
  if (how) announce(around, guild, how, uid);
  if (realMembers(guild).length === 0 && !isComputerGuild(guild)) return disband(around, guild);
  if (!leaderOf(guild)) appoint(around, guild, heirOf(guild), CorpsMemberPost.Master);
  for (const type of ['corps:basic', 'corps:ask']) tellMembers(around, guild, type);
}

/** A new leader makes the old one a plain member. */
export function appoint(around: Around, guild: Guild, member: Member, post: CorpsMemberPost) {
  if (post === CorpsMemberPost.Master) {
    const leader = leaderOf(guild);
    if (leader) leader.post = CorpsMemberPost.Member;
    guild.claimants = [];
  }
  member.post = post;
  announce(around, guild, 'appointed', member.uid, { param: POST_KEYS[post] });
}

export function disband(around: Around, guild: Guild, by?: number) {
  const { world } = around;
  tellMembers(around, guild, 'corps:disband', { but: by });
  for (const { uid } of guild.members) Object.assign(seatOf(world, uid), { guildId: 0, isNew: false });
  for (const { uid } of guild.applicants) {
    dropApplication(around, guild, uid);
    around.push(uid, 'corps:join');
  }
  guild.members = [];
  world.remove('guildChat', guild.id);
  strikeGuild(world, guild);
}

/** Nobody tells a guild of a deleted role: only its card is missing. */
export const isDeleted = ({ world }: Around, uid: number) => !isComputer(uid) && !cardOf(world, uid);

/** Says whether the guild is still there. */
export function dropDeletedRoles(around: Around, guild: Guild): boolean {
  const isGone = ({ uid }: { uid: number }) => isDeleted(around, uid);
  for (const { uid } of guild.applicants.filter(isGone)) dropApplication(around, guild, uid);
  // The leader is removed last, so that no other deleted player becomes the new leader.
  for (const { uid } of guild.members.filter(isGone).sort((a, b) => b.post - a.post)) release(around, guild, uid);
  return guild.members.length > 0;
}

const heirOf = (guild: Guild) => realMembers(guild).sort((a, b) => a.post - b.post || b.seenAt - a.seenAt)[0];
