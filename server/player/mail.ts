/** The mailbox: how rewards reach a player who is not there to claim them. */
import type { Rewards } from '#game/data/records';
import type { Context } from '../core/Feature';
import type { Message } from '../core/Refusal';
import type { Player } from './Player';

/** The number of mails from which on the oldest are deleted, except those with unclaimed goods. */
const KEPT = 50;

export interface Draft {
  /** Kept in all languages: `wordingIn` picks the reader's. */
  title: Message;
  content: Message;
  rewards?: Rewards;
  /** When the mail fell due, if that was before now. */
  at?: number;
}

export interface Mail extends Required<Draft> {
  id: number;
  /** Read, and its goods claimed. */
  got: boolean;
}

export const hasGoods = ({ rewards }: Mail) => Object.keys(rewards).length > 0;

/** Sends a mail to the player of the request. */
export function sendMail(player: Player, { title, content, rewards = {}, at }: Draft, now: number) {
  const { mailbox } = player;
  mailbox.mails.unshift({ id: ++mailbox.lastId, title, content, rewards, at: at ?? now, got: false });
  mailbox.mails = mailbox.mails.filter((mail, index) => index < KEPT || (!mail.got && hasGoods(mail)));
}

/** Takes these goods out of all unclaimed mail, and tells how many there were. Mail that held nothing else goes. */
export function takeFromMail({ mailbox }: Player, keys: string[]): Rewards {
  const taken: Rewards = {};
  mailbox.mails = mailbox.mails.flatMap((mail) => {
    const held = Object.entries(mail.rewards);
    const kept = held.filter(([key]) => !keys.includes(key));
    if (mail.got || kept.length === held.length) return mail;
    for (const [key, count] of held) if (keys.includes(key)) taken[key] = (taken[key] ?? 0) + count;
    return kept.length > 0 ? { ...mail, rewards: Object.fromEntries(kept) } : [];
  });
  return taken;
}

/** Sends a mail to any other player. */
export function postMail({ world, push, now }: Context & { now: number }, uid: number, draft: Draft) {
  world.post(uid, 'mail', { at: now, ...draft });
  push(uid, 'mailDot');
}
