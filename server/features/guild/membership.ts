/** Coming and going: applications, admission, leaving, the leadership, and the end of a guild. */
import { corpsJoinLimits } from '#config/guild';
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import type { Message } from '../../core/Refusal';
import { cardOf } from '../../world/cards';
import { announce, sayLine } from './chat';
import { isComputerGuild, unregisterGuild } from './directory';
import {
  type Guild,
  type GuildContext,
  isComputer,
  isFull,
  leaderOf,
  type Member,
  newMember,
  realMembers,
  seatOf,
  tellMembers,
} from './Guild';
import { REFUSALS } from './words';

const POST_KEYS = {
  [CorpsMemberPost.Master]: 'LEGION_86',
  [CorpsMemberPost.Elite]: 'LEGION_87',
  [CorpsMemberPost.Member]: 'LEGION_11',
};

/** Why a player of that team level can neither join nor apply. */
export function joinRefusal(guild: Guild, level: number): Message | undefined {
  if (guild.verify === JoinType.Cannot) return REFUSALS.entry;
  if (isFull(guild)) return REFUSALS.room;
  return level < (corpsJoinLimits.find(({ id }) => id === guild.level)?.teamLevel ?? 0) ? REFUSALS.level : undefined;
}

export const hasApplied = (guild: Guild, uid: number) => guild.applicants.some((one) => one.uid === uid);

export function addApplicant(context: GuildContext, guild: Guild, uid: number) {
  guild.applicants.push({ uid, at: context.now });
  seatOf(context.world, uid).appliedTo.push(guild.id);
  tellMembers(context, guild, 'corps:basic');
}

export function dropApplication({ world }: GuildContext, guild: Guild, uid: number) {
  const seat = seatOf(world, uid);
  guild.applicants = guild.applicants.filter((one) => one.uid !== uid);
  seat.appliedTo = seat.appliedTo.filter((id) => id !== guild.id);
}

/** Also takes back all of the player's applications. The other members are not told. */
export function addMember(context: GuildContext, guild: Guild, uid: number, post = CorpsMemberPost.Member) {
  const { world, now } = context;
  for (const id of seatOf(world, uid).appliedTo) {
    const asked = world.get('guild', id);
    if (!asked) continue;
    dropApplication(context, asked, uid);
    if (asked !== guild) tellMembers(context, asked, 'corps:basic');
  }
  Object.assign(seatOf(world, uid), { guildId: guild.id, appliedTo: [] });
  guild.members.push(newMember(uid, post, now));
}

/** Adds a member, and tells everybody but the newcomer's own client, which the caller has to tell. */
export function admit(context: GuildContext, guild: Guild, uid: number) {
  const host = guild.members.find((member) => isComputer(member.uid));
  addMember(context, guild, uid);
  seatOf(context.world, uid).isNew = true;
  announce(context, guild, 'joined', uid, { but: uid });
  if (host && !isComputer(uid)) sayLine(context, guild, host.uid, 0, { but: uid });
  tellMembers(context, guild, 'corps:basic', { but: uid });
}

/** Without `how`, nothing is written in the chat. */
export function removeMember(context: GuildContext, guild: Guild, uid: number, how?: 'left' | 'removed') {
  guild.members = guild.members.filter((member) => member.uid !== uid);
  guild.asks = guild.asks.filter((ask) => ask.uid !== uid);
  guild.claimants = guild.claimants.filter((claimant) => claimant !== uid);
  Object.assign(seatOf(context.world, uid), { guildId: 0, isNew: false });
  if (how) announce(context, guild, how, uid);
  if (realMembers(guild).length === 0 && !isComputerGuild(guild)) return disband(context, guild);
  if (!leaderOf(guild)) appoint(context, guild, heirOf(guild), CorpsMemberPost.Master);
  for (const type of ['corps:basic', 'corps:ask']) tellMembers(context, guild, type);
}

/** A new leader makes the old one a plain member. */
export function appoint(context: GuildContext, guild: Guild, member: Member, post: CorpsMemberPost) {
  if (post === CorpsMemberPost.Master) {
    const leader = leaderOf(guild);
    if (leader) leader.post = CorpsMemberPost.Member;
    guild.claimants = [];
  }
  member.post = post;
  announce(context, guild, 'appointed', member.uid, { param: POST_KEYS[post] });
}

export function disband(context: GuildContext, guild: Guild, by?: number) {
  const { world } = context;
  tellMembers(context, guild, 'corps:disband', { but: by });
  for (const { uid } of guild.members) Object.assign(seatOf(world, uid), { guildId: 0, isNew: false });
  for (const { uid } of guild.applicants) {
    dropApplication(context, guild, uid);
    context.push(uid, 'corps:join');
  }
  guild.members = [];
  world.remove('guildChat', guild.id);
  unregisterGuild(world, guild);
}

/** A guild is not told when a role is deleted, but the role's card is missing then. */
export const isDeleted = ({ world }: GuildContext, uid: number) => !isComputer(uid) && !cardOf(world, uid);

/** Returns whether the guild still exists. */
export function dropDeletedRoles(context: GuildContext, guild: Guild): boolean {
  const isGone = ({ uid }: { uid: number }) => isDeleted(context, uid);
  for (const { uid } of guild.applicants.filter(isGone)) dropApplication(context, guild, uid);
  // The leader is removed last, so that no other deleted player becomes the new leader.
  for (const { uid } of guild.members.filter(isGone).sort((a, b) => b.post - a.post)) removeMember(context, guild, uid);
  return guild.members.length > 0;
}

const heirOf = (guild: Guild) => realMembers(guild).sort((a, b) => a.post - b.post || b.seenAt - a.seenAt)[0];
