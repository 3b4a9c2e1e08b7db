/** Finding guilds by id and by name. Those of the computer players are stored when somebody first looks at them. */
import { corpsJoinLimits } from '#config/guild';
import { upTo } from '#config/numbers';
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import { weekOf } from '../../core/calendar';
import { wordingIn } from '../../core/Refusal';
import { RIVALS } from '../../world/rivals';
import type { World } from '../../world/World';
import { COMPUTER_GUILDS } from './computerGuilds';
import { type Guild, type GuildContext, guildOfPlayer, newMember, type Settings } from './Guild';

declare module '../../world/World' {
  interface Documents {
    /** The id of a guild, by its name in small letters. */
    guildName: { id: number };
    guildCounter: { lastId: number };
  }
}

const FIRST_ID = 10_001;
const FIRST_PLAYERS_ID = 20_001;
/** The number of players' guilds that can be recommended or found by a part of their name: the newest ones. */
const LISTED = 200;

const MEMBERS = 20;
const OFFICERS = 2;
/** The lowest level at which a computer guild takes players, as a share of its weakest member's. */
const LEVEL_SHARE = 0.8;

/** Every fifth computer player is in no computer guild, and may join a player's guild. */
export const FREE_RIVALS = RIVALS.filter((_, index) => index % 5 === 4);
const BOUND_RIVALS = RIVALS.filter((_, index) => index % 5 !== 4);
const rivalsOf = (index: number) => BOUND_RIVALS.slice(index * MEMBERS, (index + 1) * MEMBERS);
const NAME_BY_RIVAL = new Map(
  COMPUTER_GUILDS.flatMap(({ name }, index) => rivalsOf(index).map(({ uid }) => [uid, name] as const)),
);

export const COMPUTER_GUILD_IDS = upTo(COMPUTER_GUILDS.length).map((number) => FIRST_ID + number - 1);
export const isComputerGuild = ({ id }: { id: number }) => COMPUTER_GUILD_IDS.includes(id);

/** A computer guild's motto is kept in English. Players read it in their own language, until one of them changes it. */
export function mottoOf({ id, notice }: Guild, language: string) {
  const motto = COMPUTER_GUILDS[id - FIRST_ID]?.motto;
  return motto?.en === notice ? wordingIn(motto, language) : notice;
}

export const guildNameOf = (world: World, uid: number) => NAME_BY_RIVAL.get(uid) ?? guildOfPlayer(world, uid)?.name;

export function findGuild({ world, now }: GuildContext, id: number): Guild | undefined {
  const stored = world.get('guild', id);
  return stored || !isComputerGuild({ id }) ? stored : world.put('guild', id, computerGuild(id - FIRST_ID, now));
}

export function listedGuilds(context: GuildContext): Guild[] {
  const ofPlayers = context.world.some('guild', LISTED).filter((guild) => !isComputerGuild(guild));
  return [...ofPlayers, ...COMPUTER_GUILD_IDS.flatMap((id) => findGuild(context, id) ?? [])];
}

/** Wide letters and digits, as Chinese and Japanese keyboards may write them, count as plain ones. */
const keyOf = (name: string) => name.normalize('NFKC').toLowerCase();

export function idOfName(world: World, name: string): number | undefined {
  const index = COMPUTER_GUILDS.findIndex((taken) => keyOf(taken.name) === keyOf(name));
  return index < 0 ? world.get('guildName', keyOf(name))?.id : FIRST_ID + index;
}

/** The guild of that id first, then the one of that name, then those whose name holds the text; '' finds all. */
export function searchGuilds(context: GuildContext, text: string): Guild[] {
  const exact = [Number(text), idOfName(context.world, text)].flatMap((id) => (id && findGuild(context, id)) || []);
  const alike = listedGuilds(context).filter(({ name }) => keyOf(name).includes(keyOf(text)));
  return [...new Set([...exact, ...alike])];
}

/** Founds a guild, still without members. */
export function registerGuild({ world, now }: GuildContext, name: string, settings: Settings): Guild {
  const counter = world.get('guildCounter', 0) ?? world.put('guildCounter', 0, { lastId: FIRST_PLAYERS_ID - 1 });
  const id = ++counter.lastId;
  world.put('guildName', keyOf(name), { id });
  return world.put('guild', id, blankGuild(id, name, settings, now));
}

export function renameGuild(world: World, guild: Guild, name: string) {
  world.remove('guildName', keyOf(guild.name));
  world.put('guildName', keyOf(name), { id: guild.id });
  guild.name = name;
}

export function unregisterGuild(world: World, { id, name }: Guild) {
  world.remove('guildName', keyOf(name));
  world.remove('guild', id);
}

function blankGuild(id: number, name: string, settings: Settings, now: number): Guild {
  return {
    id,
    name,
    ...settings,
    grade: 1,
    medal: 0,
    members: [],
    applicants: [],
    asks: [],
    claimants: [],
    day: 0,
    nextLineAt: now,
    week: weekOf(now),
    rank: 0,
  };
}

function computerGuild(index: number, now: number): Guild {
  const { name, motto } = COMPUTER_GUILDS[index];
  const rivals = rivalsOf(index);
  const limit = corpsJoinLimits.findLast(({ teamLevel }) => teamLevel <= LEVEL_SHARE * rivals[0].level);
  const settings = {
    flag: (index % 8) + 1,
    icon: ((3 * index + Math.floor(index / 8)) % 8) + 1,
    notice: motto.en,
    verify: index % 3 === 2 ? JoinType.Application : JoinType.Auto,
    level: limit?.id ?? 1,
  };
  const postOf = (place: number) => {
    if (place === 0) return CorpsMemberPost.Master;
    return place <= OFFICERS ? CorpsMemberPost.Elite : CorpsMemberPost.Member;
  };
  return {
    ...blankGuild(FIRST_ID + index, name, settings, now),
    grade: 5 + Math.floor(index / 2),
    members: rivals.toReversed().map(({ uid }, place) => newMember(uid, postOf(place), now)),
  };
}
