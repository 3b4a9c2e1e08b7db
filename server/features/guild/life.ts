/** What time does to a guild, and what its computer members do. It is worked out when a member's request comes. */
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import { DAY_MS, dayOf, HOUR_MS, weekOf } from '../../core/calendar';
import { pick, shuffled } from '../../core/dice';
import { rivalOf } from '../../world/rivals';
import { addHelps, boxOf, openAsk } from './asks';
import { sayLine } from './chat';
import { FREE_RIVALS, isComputerGuild } from './directory';
import {
  addMedals,
  type Guild,
  type GuildContext,
  guildOfPlayer,
  isComputer,
  isFull,
  leaderOf,
  type Member,
  medalsADay,
  memberOf,
  tellMembers,
} from './Guild';
import { addApplicant, admit, appoint, dropApplication, hasApplied, isDeleted, joinRefusal } from './membership';
import { CHAT_LINES } from './words';

const MINUTE_MS = 60_000;
const HELP_EVERY_MS = 10 * MINUTE_MS;
const LINE_EVERY_MS = 7 * HOUR_MS;
const APPROVAL_MS = MINUTE_MS;
/** The time of a member's last visit is not saved more often than this. */
const SEEN_EVERY_MS = 5 * MINUTE_MS;
const LEADER_AWAY_MS = 3 * DAY_MS;
const ASKS_A_DAY = 2;
/** No further computer player applies while this many applications wait. */
const MOST_WAITING = 5;
/** No computer player applies to a guild with this many members, so that the last places are left to real players. */
const MOST_COMPUTER_MEMBERS = 12;

export function updateGuild(context: GuildContext, guild: Guild, member: Member) {
  const { now } = context;
  if (now - member.seenAt >= SEEN_EVERY_MS) member.seenAt = now;
  if (member.post === CorpsMemberPost.Master) guild.claimants = [];
  beginWeek(guild, now);
  if (dayOf(now) > guild.day) beginDay(context, guild);
  answerApplications(context, guild);
  answerClaim(context, guild);
  helpAsks(context, guild);
  if (now >= guild.nextLineAt) chatter(context, guild);
}

function beginWeek(guild: Guild, now: number) {
  if (weekOf(now) <= guild.week) return;
  Object.assign(guild, { week: weekOf(now), rank: 0 });
  for (const member of guild.members) Object.assign(member, { medals: 0, best: 0 });
}

export function answerApplicationsOf(context: GuildContext, uid: number) {
  for (const id of context.world.get('guildSeat', uid)?.appliedTo ?? []) {
    const asked = context.world.get('guild', id);
    if (asked) answerApplications(context, asked);
  }
}

/** If a computer player leads the guild, everybody who has applied is let in, as long as there is room. */
function answerApplications(context: GuildContext, guild: Guild) {
  if (!isComputer(leaderOf(guild)?.uid ?? 0)) return;
  for (const { uid } of guild.applicants.filter(({ at }) => context.now - at >= APPROVAL_MS)) {
    if (isFull(guild) || isDeleted(context, uid)) dropApplication(context, guild, uid);
    else admit(context, guild, uid);
    context.push(uid, 'corps:join');
  }
}

/** Gives the leadership to the first applicant, if the leader is a computer player or has been away too long. */
export function answerClaim(context: GuildContext, guild: Guild) {
  const heir = guild.claimants.find((uid) => !isDeleted(context, uid)) ?? 0;
  const [leader, claimant] = [leaderOf(guild), memberOf(guild, heir)];
  if (!leader || !claimant || isComputerGuild(guild)) return;
  if (!isComputer(leader.uid) && context.now - leader.seenAt < LEADER_AWAY_MS) return;
  appoint(context, guild, claimant, CorpsMemberPost.Master);
  tellMembers(context, guild, 'corps:basic');
}

/** The computer players who might join a player's guild, the nearest to that team level first. */
export function freeRivalsFor({ world }: GuildContext, guild: Guild, level: number) {
  return FREE_RIVALS.filter(
    ({ uid, level: own }) => !joinRefusal(guild, own) && !hasApplied(guild, uid) && !guildOfPlayer(world, uid),
  ).sort((a, b) => Math.abs(a.level - level) - Math.abs(b.level - level));
}

const computerMembers = (guild: Guild) => guild.members.filter(({ uid }) => isComputer(uid));

function beginDay(context: GuildContext, guild: Guild) {
  const { random, now } = context;
  guild.day = dayOf(now);
  if (!isComputerGuild(guild)) attractComputerPlayer(context, guild);
  const computers = computerMembers(guild);
  for (const rival of computers.flatMap(({ uid }) => rivalOf(uid) ?? [])) addMedals(guild, medalsADay(rival));
  guild.asks = guild.asks.filter(({ uid }) => !isComputer(uid));
  for (const { uid } of shuffled(random, computers).slice(0, ASKS_A_DAY)) {
    const ask = openAsk(context, guild, uid);
    ask.helps = Math.floor(random() * boxOf(ask.boxId).needTime);
  }
  for (const type of ['corps:medal', 'corps:ask']) tellMembers(context, guild, type);
}

function attractComputerPlayer(context: GuildContext, guild: Guild) {
  if (guild.applicants.length >= MOST_WAITING || computerMembers(guild).length >= MOST_COMPUTER_MEMBERS) return;
  const level = context.world.get('card', leaderOf(guild)?.uid ?? 0)?.level ?? 1;
  const [rival] = freeRivalsFor(context, guild, level);
  if (rival) (guild.verify === JoinType.Auto ? admit : addApplicant)(context, guild, rival.uid);
}

/** Adds a help to each player's chest every ten minutes: in a small guild, the members alone could never fill it. */
function helpAsks(context: GuildContext, guild: Guild) {
  const helpsDue = ({ helpedAt }: { helpedAt: number }) => Math.floor((context.now - helpedAt) / HELP_EVERY_MS);
  const helped = guild.asks.filter((ask) => !isComputer(ask.uid) && helpsDue(ask) > 0);
  for (const ask of helped) {
    const count = helpsDue(ask);
    ask.helpedAt += count * HELP_EVERY_MS;
    addHelps(context, guild, ask, count);
  }
  if (helped.length > 0) tellMembers(context, guild, 'corps:ask');
}

/** Adds a computer member's chat line, dated when it was due. */
function chatter(context: GuildContext, guild: Guild) {
  const { random, now } = context;
  const at = now - ((now - guild.nextLineAt) % LINE_EVERY_MS);
  const computers = computerMembers(guild);
  guild.nextLineAt = at + LINE_EVERY_MS;
  if (computers.length === 0) return;
  const line = 1 + Math.floor(random() * (CHAT_LINES.length - 1));
  sayLine({ ...context, now: at }, guild, pick(random, computers).uid, line);
}
