/** Brings the store back in step with the server, by fetching the player's whole state. */
import { clock, random } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { announceChanges } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import { ALL_RECORDS, updateDataRewardEvents } from '#game/data/merge';
import { isRecord } from '#game/data/shapes';
import type { Envelope } from './envelope';
import { ServerMsg } from './ServerMsg';
import type { Outgoing } from './wire';

/** Enough for a minute, which is as long as a bad line lasts. */
const QUICK_RETRIES = 20;
const QUICK_RETRY_MS = 3000;
/** After that minute the server counts as away: pages that were left open must not flood it with retries. */
const SLOW_RETRY_MS = [10_000, 20_000] as const;
/** By how much the pause grows after each repeated login that got no answer. All other requests wait for such a login. */
const LOGIN_PAUSE_MS = 30_000;

type Fetch = (request: Outgoing, success: (state: unknown) => void, error: (refusal?: Envelope) => void) => void;

/** What a login tells about its server. */
interface Login {
  /** Where to fetch the player's whole state. Only a server that recognises repeated requests names such a path. */
  syncPath?: string;
  /** The login's form. Any server gives the state again for it, unless the proof in it was good for one login only. */
  form: string;
}

export class Resync {
  private path?: string;
  private loginForm?: string;
  /** Keys for which a login has been repeated, or that a login itself lacks. If missing again, they cause no other. */
  private readonly givenUp = new Set<string>();
  /**
   * The login is repeated after the next answer. Only an answer shows that the line is back, and that no other device
   * has taken over the session.
   */
  isLoginDue = false;
  /** The login is not repeated before this time. */
  private nextLogin = 0;
  private state: 'inStep' | 'fetching' | 'waiting' = 'inStep';
  private retry?: number;
  private retries = 0;

  constructor(private readonly fetchFirst: Fetch) {}

  /** The server of this login recognises repeats and hands out the whole state. */
  get isOffered(): boolean {
    return Boolean(this.path);
  }

  get needed(): boolean {
    return this.state !== 'inStep';
  }

  /** Called with each new login, and without one when a login ends. */
  reset(login?: Login) {
    clock.clear(this.retry);
    this.retries = 0;
    this.path = login?.syncPath;
    this.loginForm = login?.form;
    this.givenUp.clear();
    this.isLoginDue = false;
    this.nextLogin = 0;
    this.state = 'inStep';
  }

  /**
   * Fetches the state, and keeps trying without a word to the player. A server that has no address for it gets the
   * login again, after its next answer.
   */
  start() {
    if (this.path) this.fetch({ method: 'GET', url: this.path, data: '' });
    else this.isLoginDue = true;
  }

  /** Every answer shows that the connection works again, so a re-sync that is waiting goes on. */
  onAnswer() {
    if (this.isLoginDue && clock.now() >= this.nextLogin) this.repeatLogin();
    else if (this.state === 'waiting') this.start();
  }

  /** Notes keys whose absence is no reason for another login. */
  expectMissing(keys: Iterable<string>) {
    for (const key of keys) this.givenUp.add(key);
  }

  /** For a server that can't send the state: repeats the login, once for each key that was `missing` in an answer. */
  logInAgain(missing: string[]) {
    const isNews = missing.some((what) => !this.givenUp.has(what));
    this.expectMissing(missing);
    if (isNews) this.repeatLogin();
  }

  private repeatLogin() {
    this.isLoginDue = false;
    if (this.loginForm === undefined) return;
    this.fetch({ method: 'POST', url: ServerMsg.user_login, data: this.loginForm });
  }

  private fetch(request: Outgoing) {
    if (this.state === 'fetching') return;
    clock.clear(this.retry);
    this.state = 'fetching';
    const isLogin = request.url === ServerMsg.user_login;
    const onFailure = (isAnswered: boolean) => {
      if (this.state !== 'fetching') return;
      if (!isLogin) return this.fetchLater(request);
      this.state = 'inStep';
      // A refused login is not tried again: some hosts' proofs of identity work only once.
      if (isAnswered) this.loginForm = undefined;
      else this.isLoginDue = true;
      this.nextLogin = clock.now() + LOGIN_PAUSE_MS * this.retries++;
    };
    const onAnswer = (state: unknown) => this.take(state, { isLogin }) || onFailure(true);
    this.fetchFirst(request, onAnswer, (refusal) => onFailure(Boolean(refusal)));
  }

  private fetchLater(request: Outgoing) {
    this.state = 'waiting';
    const pause = this.retries++ < QUICK_RETRIES ? QUICK_RETRY_MS : random.between(...SLOW_RETRY_MS);
    this.retry = clock.setTimeout(() => this.fetch(request), pause);
  }

  private take(state: unknown, { isLogin }: { isLogin: boolean }): boolean {
    if (!isRecord(state)) return false;
    if (isLogin && typeof state.token === 'string') Data.PlayerData.token = state.token;
    if (!storeLoginAnswer({ ...state, token: Data.PlayerData.token }, this.givenUp)) return false;
    this.state = 'inStep';
    this.retries = 0;
    // First the listeners that correct the new state, such as the tutorial's step, and then all that show it.
    EventCenter.dispatchEvent(EventConst.STATE_RESYNCED);
    announceChanges(ALL_RECORDS);
    updateDataRewardEvents(state);
    return true;
  }
}
