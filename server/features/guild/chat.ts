/** A guild's chat. It is a document of its own, since most requests of a member need the guild but not its talk. */
import { ChatMsgType } from '#game/data/Const';
import type { ChatMessage } from '#game/data/records';
import { clientDate } from '../../core/clock';
import { wordingIn } from '../../core/Refusal';
import { cardOf } from '../../world/cards';
import type { World } from '../../world/World';
import { type Guild, type GuildContext, tellMembers } from './Guild';
import { CHAT_LINES } from './words';

/** `at` is the server's time. Computer members say a `line` of `CHAT_LINES`, which all read in their own language. */
type Said = ChatMessage & { line?: number };

declare module '../../world/World' {
  interface Documents {
    /** A guild's messages by its id, the newest first. */
    guildChat: { said: Said[] };
  }
}

const KEPT = 100;

const TIP_KEYS = {
  mottoChanged: 'LEGION_88',
  joined: 'LEGION_89',
  removed: 'LEGION_90',
  left: 'LEGION_91',
  appointed: 'LEGION_92',
  renamed: 'LEGION_93',
};

export const messagesOf = (world: World, { id }: Guild, language: string) =>
  (world.get('guildChat', id)?.said ?? []).map((said) => messageOf(said, language));

/** Tells all members but the sender, whose client adds the message by itself. */
export function sendMessage(context: GuildContext, guild: Guild, uid: number, msg: string) {
  const said = keep(context, guild, uid, { type: ChatMsgType.Talk, msg });
  tellMembers(context, guild, 'corps:chat', { but: uid, content: messageOf(said) });
}

/** Writes a notice about a player in the chat. `but` is a member whose client gets the whole chat anyway. */
export function announce(
  context: GuildContext,
  guild: Guild,
  what: keyof typeof TIP_KEYS,
  uid: number,
  { param, but }: { param?: string; but?: number } = {},
) {
  const said = keep(context, guild, uid, { type: ChatMsgType.SystemTip, msg: TIP_KEYS[what], param });
  tellMembers(context, guild, 'corps:chat', { but, content: messageOf(said) });
}

/** Writes a computer member's line. Clients have to fetch it in their language, as a push has the same text for all. */
export function sayLine(
  context: GuildContext,
  guild: Guild,
  uid: number,
  line: number,
  { but }: { but?: number } = {},
) {
  keep(context, guild, uid, { type: ChatMsgType.Talk, msg: '', line });
  tellMembers(context, guild, 'corps:join', { but });
}

function keep(
  { world, now }: GuildContext,
  { id }: Guild,
  uid: number,
  words: Pick<Said, 'type' | 'msg' | 'param' | 'line'>,
) {
  const { name = '', headImg = 0 } = cardOf(world, uid) ?? {};
  const said = { at: now, uid, name, headImg, ...words };
  const chat = world.get('guildChat', id) ?? world.put('guildChat', id, { said: [] });
  chat.said = [said, ...chat.said].sort((a, b) => b.at - a.at).slice(0, KEPT);
  return said;
}

function messageOf({ line, ...said }: Said, language = 'en'): ChatMessage {
  const msg = line === undefined ? said.msg : wordingIn(CHAT_LINES[line] ?? CHAT_LINES[0], language);
  return { ...said, msg, at: clientDate(said.at) * 1000 };
}
