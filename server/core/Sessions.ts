/** An account is played in one place at a time: a login ends the session before it. */
import { randomBytes } from 'node:crypto';
import { digest } from './digest';
import type { Store } from './Store';

const MAX_TOKENS = 8;

export interface Session {
  uid: number;
  /** Digests. A login that arrives twice hands out two tokens, and the client may get either. */
  tokens: string[];
  /** The `time` field of the login. */
  loginTime: number;
  /** Some request has followed a login of this account. */
  hasPlayed: boolean;
  /** The newest request. `answer` is kept when it changed something: a repeat gets that again. */
  newest?: { time: number; request: string; answer?: object };
}

export class Sessions {
  constructor(private readonly store: Store) {}

  open(uid: number, loginTime: number): { token: string; hasPlayed: boolean } {
    const last = this.load(uid);
    const isRepeat = loginTime > 0 && last?.loginTime === loginTime;
    const session = isRepeat ? last : { uid, tokens: [], loginTime, hasPlayed: last?.hasPlayed ?? false };
    const token = `${uid}.${randomBytes(24).toString('hex')}`;
    this.save({ ...session, tokens: [...session.tokens, digest(token)].slice(-MAX_TOKENS) });
    return { token, hasPlayed: session.hasPlayed };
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
