/** Chests that fill with the members' help. */
import { corpsAskBoxs } from '#config/guild';
import { pickWeighted } from '../../core/dice';
import { type Ask, type Guild, type GuildContext, isComputer, seatOf } from './Guild';

export const boxOf = (boxId: number) => corpsAskBoxs.find(({ id }) => id === boxId) ?? corpsAskBoxs[0];
export const askOf = (guild: Guild, uid: number) => guild.asks.find((ask) => ask.uid === uid);

export function openAsk({ random, now }: GuildContext, guild: Guild, uid: number): Ask {
  const { id } = pickWeighted(random, corpsAskBoxs, ({ weight }) => weight);
  const ask = { uid, boxId: id, helps: 0, helpers: [], helpedAt: now };
  guild.asks.push(ask);
  return ask;
}

/** Adds help to a chest. A full one leaves the guild's list, and waits for its owner to open it. */
export function addHelps({ world, push }: GuildContext, guild: Guild, ask: Ask, count: number) {
  ask.helps += count;
  if (ask.helps < boxOf(ask.boxId).needTime) return;
  guild.asks = guild.asks.filter((other) => other !== ask);
  if (isComputer(ask.uid)) return;
  seatOf(world, ask.uid).fullBox = ask.boxId;
  push(ask.uid, 'corps:dot', { corpsAskFullDot: 1, corpsAskExist: 0 });
}
