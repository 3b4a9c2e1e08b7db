/** Accounts by name, and the tokens that open them. Each look-up gives a private copy: only `save` changes anything. */
import { createHash, randomBytes } from 'node:crypto';
import { newPlayer, type Player } from '../player/Player';
import type { Saves } from './saves';

const FIRST_UID = 10_000_000;
const UID_COUNT = 90_000_000;
const MAX_UNUSED_TOKENS = 8;

/** Names and tokens open an account, so only their digests are kept. */
export interface Account {
  name: string;
  player: Player;
  /** Handed out by a login and not used yet. A login that arrives twice must not end its own first session. */
  unusedTokens: string[];
  session?: Session;
  /** The `time` field of the login that came last. */
  loginTime?: number;
}

export interface Session {
  token: string;
  /** The `time` field of the newest request. */
  time: number;
  /** Set when the newest request changed the player: a repeat of it gets the same answer. */
  receipt?: { request: string; data: object };
}

export const digest = (text: string) => createHash('sha256').update(text).digest('hex');

export class Accounts {
  constructor(
    private readonly saves: Saves,
    private readonly now: () => number,
  ) {}

  findOrCreate(name: string): Account {
    const key = digest(name);
    for (let uid = FIRST_UID + (Number.parseInt(key.slice(0, 12), 16) % UID_COUNT); ; uid++) {
      const account = this.load(uid) ?? { name: key, player: newPlayer(uid, this.now()), unusedTokens: [] };
      if (account.name === key) return account;
    }
  }

  issueToken(account: Account): string {
    const token = `${account.player.uid}.${randomBytes(24).toString('hex')}`;
    account.unusedTokens = [...account.unusedTokens, digest(token)].slice(-MAX_UNUSED_TOKENS);
    return token;
  }

  /** The first use of a token ends the account's earlier session: an account is played in one place at a time. */
  findByToken(token: string): (Account & { session: Session }) | undefined {
    const uid = /^(\d{1,9})\./.exec(token)?.[1];
    const account = uid ? this.load(Number(uid)) : undefined;
    const key = digest(token);
    if (account?.session?.token === key) return { ...account, session: account.session };
    if (!account?.unusedTokens.includes(key)) return undefined;
    return { ...account, unusedTokens: [], session: { token: key, time: 0 } };
  }

  save(account: Account) {
    this.saves.set(account.player.uid, JSON.stringify(account));
  }

  private load(uid: number): Account | undefined {
    const text = this.saves.get(uid);
    if (text === undefined) return undefined;
    const account: Account = JSON.parse(text);
    // A save from before a feature was added gets that feature's starting values.
    return { ...account, player: { ...newPlayer(uid, this.now()), ...account.player } };
  }
}
