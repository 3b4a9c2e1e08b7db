/** The records of guilds, members and chests for the client. */
import { CorpStatus, CorpsMemberPost, JoinType } from '#game/data/Const';
import type { CorpsBasic, CorpsEntry, CorpsMember, HelpRequest } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import { HOUR_MS, secondsUntil, weekdayOf } from '../../core/calendar';
import { clientDate } from '../../core/clock';
import { shuffled } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { cardOf, playerCardOf } from '../../world/cards';
import { rivalOf } from '../../world/rivals';
import { askOf, boxOf } from './asks';
import { messagesOf } from './chat';
import { findGuild, isComputerGuild, listedGuilds, mottoOf } from './directory';
import { type Guild, gradeOf, guildOfPlayer, medalsADay, memberOf, seatOf } from './Guild';
import { dropDeletedRoles, hasApplied, joinRefusal } from './membership';

const RECOMMENDED = { all: 8, ofPlayers: 5 };
/** How long ago the least active computer player was last seen. */
const LONGEST_AWAY_MS = 20 * HOUR_MS;

export function basicOf({ language }: Call, guild: Guild, viewer?: number): CorpsBasic {
  const { id, name, grade, level, flag, icon, verify } = guild;
  const notice = mottoOf(guild, language);
  const { membersLimit, medal: needMedal } = gradeOf(guild);
  // At the highest level a guild still earns medals, but needs no more.
  const medal = Math.min(guild.medal, needMedal);
  const position = viewer === undefined ? undefined : memberOf(guild, viewer)?.post;
  const members = guild.members.length;
  return { id, name, grade, level, position, members, membersLimit, notice, flag, icon, verify, medal, needMedal };
}

export function membersOf({ player, world, now }: Call, guild: Guild): CorpsMember[] {
  const members = guild.members.flatMap(({ uid, post, medals, ...member }) => {
    // The last visit is saved only every few minutes, but the player who asks is online now.
    const seenAt = uid === player.uid ? now : member.seenAt;
    const [card, rival] = [playerCardOf(world, uid), rivalOf(uid)];
    const metal = rival ? medalsADay(rival) * (weekdayOf(now) + 1) : medals;
    const updateAt = clientDate(rival ? now - (1 - rival.zeal) ** 2 * LONGEST_AWAY_MS : seenAt);
    return card ? [{ ...card, post, metal, updateAt }] : [];
  });
  return members.sort((a, b) => a.post - b.post || b.p - a.p);
}

export function entryOf(call: Call, guild: Guild): CorpsEntry {
  const { player, world } = call;
  const standing = () => {
    if (guildOfPlayer(world, player.uid) || joinRefusal(guild, player.level)) return CorpStatus.Cannot;
    if (guild.verify === JoinType.Auto) return CorpStatus.CanJoin;
    return hasApplied(guild, player.uid) ? CorpStatus.Applied : CorpStatus.CanApply;
  };
  return { corpsBasic: basicOf(call, guild), status: standing(), verify: guild.verify };
}

/** The guilds among which an outsider chooses. They stay in their places until he asks for others, or the next day. */
export function recommended(call: Call): CorpsEntry[] {
  const { guild } = call.player;
  if (guild.recommended.length === 0) guild.recommended = drawGuilds(call).map(({ id }) => id);
  const guilds = guild.recommended.flatMap((id) => findGuild(call, id) ?? []);
  return guilds.filter((one) => dropDeletedRoles(call, one)).map((one) => entryOf(call, one));
}

/** Guilds that the player may join, those of real players first. */
function drawGuilds(call: Call): Guild[] {
  const open = shuffled(call.random, listedGuilds(call)).filter((guild) => !joinRefusal(guild, call.player.level));
  const ofPlayers = open.filter((guild) => !isComputerGuild(guild)).slice(0, RECOMMENDED.ofPlayers);
  return [...ofPlayers, ...open.filter(isComputerGuild)].slice(0, RECOMMENDED.all);
}

/** The basic data of the player's own guild, and its members. */
export function rosterOf(call: Call, guild: Guild) {
  const corpsBasic = basicOf(call, guild, call.player.uid);
  const corpsRequestDot = Number(corpsBasic.position !== CorpsMemberPost.Member && guild.applicants.length > 0);
  return { corpsBasic, corpsMember: membersOf(call, guild), corpsRequestDot };
}

/** The player's own request for help first, then those that the player can still help with. */
export function helpOf({ player, world, now }: Call, guild: Guild) {
  const own = askOf(guild, player.uid);
  const others = guild.asks.filter((ask) => ask !== own && !ask.helpers.includes(player.uid));
  const corpsAskList = (own ? [own, ...others] : others).flatMap(({ uid, boxId, helps }): HelpRequest[] => {
    const [card, box] = [cardOf(world, uid), boxOf(boxId)];
    const chest = { boxId, currentTime: helps, needTime: box.needTime, rewards: rewardsOfRow(box) };
    return card ? [{ uid, name: card.name, headImg: card.headImg, ...chest }] : [];
  });
  return {
    corpsAskList,
    corpsAskExist: Number(Boolean(own)),
    corpsAskCoolDown: secondsUntil(player.guild.asksAgainAt, now),
    corpsAskFullDot: Number(seatOf(world, player.uid).fullBox > 0),
  };
}

/**
 * The whole record. Only this one tells a player without a guild that there is none. After the player has joined one,
 * `firstJoinCorps` is 1 for a single time, and opens the welcome.
 */
export function corpsRecord(call: Call) {
  const { player, world, language } = call;
  const guild = guildOfPlayer(world, player.uid);
  if (!guild) return { corpsBasic: null, corpsRecommendList: recommended(call) };
  const seat = seatOf(world, player.uid);
  const firstJoinCorps = Number(seat.isNew);
  seat.isNew = false;
  return {
    ...rosterOf(call, guild),
    ...helpOf(call, guild),
    corpsSignDot: Number(!player.guild.hasSigned),
    corpsMsgList: messagesOf(world, guild, language),
    firstJoinCorps,
  };
}
