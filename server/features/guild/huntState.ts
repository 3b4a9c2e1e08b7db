/** Where the week's hunt stands: its boss, the scores, the guilds' ranks, and the pay for them at each day's end. */
import { corpsHuntingCycles, corpsHuntingRankRewards, GUILD_CONSTS } from '#config/guild';
import { type Curve, interpolate } from '#config/numbers';
import { rewardsOfRow } from '#game/rules/rewards';
import { dayOf, secondsToNextWeek, startOfDay, weekdayOf, weekOf } from '../../core/calendar';
import type { Call } from '../../core/Feature';
import { countOf } from '../../player/goods';
import { postMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { rivalOf } from '../../world/rivals';
import type { World } from '../../world/World';
import { COMPUTER_GUILD_IDS, findGuild } from './directory';
import { addMedals, type Guild, type GuildContext, guildOfPlayer, type Member, realMembers } from './Guild';
import { rankMail } from './words';

declare module '../../world/World' {
  interface Documents {
    /** The first day whose ranks have not been rewarded. */
    guildPay: { day: number };
  }
}

/** The most players' guilds that are ranked. A guild takes part once a real member has looked at the hunt this week. */
const RANKED = 88;
/** The damage that a troop deals for each point of its power, by progress in the campaign; from simulated fights. */
const DAMAGE_PER_POWER: Curve = { 30: 2, 60: 5.5, 120: 22, 240: 25 };

export const cycleAt = (now: number) => corpsHuntingCycles[weekOf(now) % corpsHuntingCycles.length];
export const isHuntOpen = (guild: Guild) => guild.grade >= GUILD_CONSTS.corpsUnlockLevel;

/** The guilds to rank. This is only a list of them: their scores are worked out from their current members. */
const contenders = (world: World, time: number) => world.ranking(`guilds ${weekOf(time)}`);

/** A computer player does a little better with each day of the week. */
export function bestOf(guild: Guild, { uid, best }: Member, time: number): number {
  const rival = rivalOf(uid);
  if (!rival) return guild.week === weekOf(time) ? best : 0;
  const form = (0.6 + 0.3 * rival.zeal) * (0.7 + 0.05 * weekdayOf(time));
  return Math.round(rival.power * interpolate(DAMAGE_PER_POWER, rival.d) * form);
}

export const scoreOf = (guild: Guild, time: number) =>
  guild.members.reduce((sum, member) => sum + bestOf(guild, member, time), 0);

/** Called at each fight: from the day of the first fight on, ranks are rewarded. */
export function startPaying({ world, now }: GuildContext) {
  if (!world.get('guildPay', 0)) world.put('guildPay', 0, { day: dayOf(now) });
}

/** The guilds by their score, the best first. */
export function rankedGuilds(context: GuildContext, time = context.now) {
  const fought = contenders(context.world, time).top(RANKED);
  return [...new Set([...COMPUTER_GUILD_IDS, ...fought.map(({ uid }) => uid)])]
    .flatMap((id) => findGuild(context, id) ?? [])
    .map((guild) => ({ guild, score: scoreOf(guild, time) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));
}

/** Works out the guild's rank, 0 for none, and stores it: to work it out at every request would take too long. */
export function updateRank(context: GuildContext, guild: Guild): number {
  if (!isHuntOpen(guild)) return 0;
  contenders(context.world, context.now).set(guild.id, scoreOf(guild, context.now));
  guild.rank = rankedGuilds(context).find((entry) => entry.guild === guild)?.rank ?? 0;
  return guild.rank;
}

export function huntRecord(player: Player, now: number, world: World) {
  const guild = guildOfPlayer(world, player.uid);
  const { best, paidBoxes, hasHunted } = player.guild;
  return {
    id: cycleAt(now).id,
    valid: secondsToNextWeek(now),
    maxHurt: best,
    hurtRewardGot: Object.fromEntries(paidBoxes.map((id) => [id, 1])),
    corpsRank: guild?.rank ?? 0,
    dot: Number(guild !== undefined && isHuntOpen(guild) && !hasHunted),
    legionCoin: countOf(player, 'legionCoin'),
  };
}

/** The record, with the guild's rank worked out again. */
export function huntInfo(call: Call) {
  const { player, now, world } = call;
  const guild = guildOfPlayer(world, player.uid);
  if (guild) updateRank(call, guild);
  return { corpsHuntingInfo: huntRecord(player, now, world) };
}

/**
 * Rewards the ranks of the days that have ended. A day's first request does so for all players, since no score has
 * changed in between. Only the week of the last fight can have scores, and only those who have fought in it get mail.
 */
export function payEndedDays(context: GuildContext) {
  const pay = context.world.get('guildPay', 0);
  const today = dayOf(context.now);
  if (!pay || pay.day >= today) return;
  const week = weekOf(startOfDay(pay.day));
  for (let day = pay.day; day < today && weekOf(startOfDay(day)) === week; day++) payDay(context, day);
  pay.day = today;
}

function payDay(context: GuildContext, day: number) {
  const time = startOfDay(day);
  for (const { guild, rank } of rankedGuilds(context, time)) {
    const row = corpsHuntingRankRewards.find(({ ranking }) => rank <= Math.max(...ranking));
    const hunters = realMembers(guild).filter((member) => bestOf(guild, member, time) > 0);
    if (!row || hunters.length === 0) continue;
    addMedals(guild, row.medal);
    const mail = { ...rankMail(rank), rewards: rewardsOfRow(row), at: startOfDay(day + 1) };
    for (const { uid } of hunters) postMail(context, uid, mail);
  }
}
