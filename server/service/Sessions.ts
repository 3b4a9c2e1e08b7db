/** An account is played in one place at a time: a login ends the session before it. */
import { randomBytes } from 'node:crypto';
import { digest } from '../core/digest';
import type { Store } from '../core/Store';

const MAX_TOKENS = 8;
const MAX_LOGINS = 8;

export interface Session {
  uid: number;
  /** Digests of the session's tokens. A login request that arrives twice creates two, and the client may get either. */
  tokens: string[];
  /** The `time` fields of the account's last logins. The first is the newest, which began this session. */
  logins?: number[];
  /** Some request has followed a login of this account. */
  hasPlayed: boolean;
  /** The newest request. `answer` is kept when it changed something: a repeat gets that again. */
  newest?: { time: number; request: string; answer?: object };
  /** A repeat has changed something, such as the day. If it was a late copy, the client never reads its answer. */
  isUnheard?: boolean;
}

export class Sessions {
  constructor(private readonly store: Store) {}

  /** If a login request arrives again after a later login, it ends no session, and its token opens none. */
  open(uid: number, loginTime: number): { token: string; hasPlayed: boolean } {
    const last = this.load(uid);
    const { logins = [], hasPlayed = false } = last ?? {};
    const token = `${uid}.${randomBytes(24).toString('hex')}`;
    const later = loginTime > 0 ? logins.indexOf(loginTime) : -1;
    if (later > 0) return { token, hasPlayed };
    const begun = { uid, tokens: [], logins: [loginTime, ...logins].slice(0, MAX_LOGINS), hasPlayed };
    const session = last && later === 0 ? last : begun;
    this.save({ ...session, tokens: [...session.tokens, digest(token)].slice(-MAX_TOKENS) });
    return { token, hasPlayed };
  }

  find(token: string): Session | undefined {
    const uid = /^(\d{1,9})\./.exec(token)?.[1];
    const session = uid ? this.load(Number(uid)) : undefined;
    return session?.tokens.includes(digest(token)) ? session : undefined;
  }

  save(session: Session) {
    this.store.run('REPLACE INTO sessions VALUES (?, ?)', session.uid, JSON.stringify(session));
  }

  end(uid: number) {
    this.store.run('DELETE FROM sessions WHERE uid = ?', uid);
  }

  private load(uid: number): Session | undefined {
    const row = this.store.row<{ session: string }>('SELECT session FROM sessions WHERE uid = ?', uid);
    return row && JSON.parse(row.session);
  }
}
