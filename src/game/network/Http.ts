/** The only client of the game server: one queue, one request in flight, and every request ends in one handler. */
import { clock, guarded, reportError } from '#engine';
import { recordsDuring } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { currentGeneration, isCurrentGeneration, nextGeneration } from '#game/data/session';
import { BrokenAnswer, isRecord } from '#game/data/shapes';
import { UIView } from '#game/module/UIView';
import { type Delivered, deliver, type Failure } from './delivery';
import type { Endpoint } from './endpoints';
import { type Envelope, ErrorCode, type RepeatSafeLogin } from './envelope';
import { leaveGame, openLoadingScene } from './leaveGame';
import { askForPatience, askToLogInAgain, checkVersion, showFailure, showRefusal } from './notices';
import { Resync } from './Resync';
import { ServerMsg } from './ServerMsg';
import { fetchTransport, type Transport, type WireRequest } from './transport';
import { gameRequest, type Outgoing, rawLogRequest, reportForm } from './wire';

const REPORT_INTERVAL_MS = 3000;
const AWAY_MS = 10_000;
/** A read that fails again within this time starts no further re-sync. */
const BROKEN_READ_MS = 5 * 60_000;
const LOG_PATHS: string[] = [ServerMsg.player_log, ServerMsg.player_tga_log, ServerMsg.player_ad_revenue];
/** The GETs that change something. */
const ACTING_GETS: string[] = [ServerMsg.barrier_next, ServerMsg.redeem_get_reward];

/** Wrap it in `expecting` to read fields of the answer. If it throws, the request has failed. */
export type SuccessHandler = (data: unknown) => void;
/** Gets the envelope after a refusal; nothing after a failure, a broken answer, or if a new login drops the request. */
export type ErrorHandler = (refusal?: Envelope) => void;

export interface RequestOptions extends Pick<Outgoing, 'server'> {
  /** `url` is the full address of the publisher's log, and `data` a JSON text. */
  isLog?: boolean;
  /**
   * Shows neither a refusal nor a failure. For requests that no player waits for, such as a record that is fetched
   * again after a re-sync or a new day, or a report that was kept.
   */
  quiet?: boolean;
  /**
   * While an equal request is under way, this one is not sent: its caller gets that answer, and the earlier caller's
   * error handler runs. So a page that was closed and opened anew still hears of its request. A `choice`, such as a
   * line-up, is compared only with the latest one, so that A, B and A again are all sent.
   */
  once?: boolean | 'choice';
}

/** What is asked for, with the form that belongs to that endpoint. */
export type RequestArguments<Form extends string> = [
  url: Endpoint<Form>,
  data: NoInfer<Form>,
  success?: SuccessHandler,
  error?: ErrorHandler,
  options?: RequestOptions,
];

interface Request extends Outgoing, RequestOptions {
  success?: SuccessHandler;
  error?: ErrorHandler;
  generation: number;
  /** Set for the requests with which a re-sync fetches the state. */
  isState?: boolean;
  endPatience?(): void;
}

export class Http {
  private static instance?: Http;

  static get _ins(): Http {
    Http.instance ??= new Http();
    return Http.instance;
  }

  /** Forgets the instance and all that it was doing, without calling a handler. For tests. */
  static deleteIns() {
    Http.instance?.giveUp?.();
    Http.instance?.resync.reset();
    Http.instance = undefined;
  }

  transport: Transport = fetchTransport;

  /** The first request is the one in flight. */
  private readonly _serialize: Request[] = [];
  /** Set from sending a request until its handlers have run, and while the player is asked to log in again. */
  private busy = false;
  private giveUp?: () => void;
  private readonly resync = new Resync((...request) => this.fetchFirst(...request));
  /** By address, the reads whose last answer was missing or unusable, and when that started a re-sync. */
  private readonly brokenReads = new Map<string, number>();
  private lastLogTime = Number.NEGATIVE_INFINITY;
  /** When a request last went unanswered, if none has been answered since. */
  private lastSilence = Number.NEGATIVE_INFINITY;
  private lastUrl = '';
  private lastSpeed = 0;
  private sendTimeStamp = 0;
  private lastTimeField = 0;

  /** No request is under way or waiting, and the store is known to be in step with the server. */
  get isIdle(): boolean {
    return this._serialize.length === 0 && !this.resync.needed;
  }

  /** False from a request whose fate is unknown until the whole state has been fetched again. */
  get isInStep(): boolean {
    return !this.resync.needed;
  }

  /** The store shows what became of every request. On the plain protocol that may take until after the next answer. */
  get isSure(): boolean {
    return !this.resync.needed && !this.resync.isLoginDue;
  }

  /** True while requests end in error messages: then a page holds back those that it repeats every second. */
  get isServerAway(): boolean {
    return clock.now() - this.lastSilence < AWAY_MS;
  }

  /** Whether the server knows more than the plain protocol: repeats, the whole state, a token on the push channel. */
  get speaksExtensions(): boolean {
    return this.resync.isOffered;
  }

  /**
   * Whether a refusal says that the request had been granted before, as only a server that recognises repeats does. No
   * other refusal is final: a server may answer a fault of its own with any code. So what the player has paid for or
   * won stays on the device, and is reported at the next start.
   */
  wasGrantedBefore(refusal?: Envelope): boolean {
    return this.speaksExtensions && refusal?.errcode === ErrorCode.Silent;
  }

  postReq<Form extends string = ''>(...[url, data, success, error, options]: RequestArguments<Form>) {
    this.enqueue({ method: 'POST', url, data, success, error, ...options, generation: currentGeneration() });
  }

  getReq<Form extends string = ''>(...[url, data, success, error, options]: RequestArguments<Form>) {
    this.enqueue({ method: 'GET', url, data, success, error, ...options, generation: currentGeneration() });
  }

  /** Whether a request to this address is under way or waiting. */
  isAsking(url: string): boolean {
    return this.countOf(url) > 0;
  }

  /** How many requests to this address are under way or waiting. */
  countOf(url: string): number {
    return this._serialize.filter((request) => request.url === url).length;
  }

  /** Whether a request to this address is still to be sent. The first in the queue may be under way already. */
  isWaiting(url: string): boolean {
    return this._serialize.slice(1).some((request) => request.url === url);
  }

  /** Fetches the player's whole state; `STATE_RESYNCED` tells when it has come. */
  refetchState() {
    this.resync.start();
  }

  /** Ends this login and returns to the loading scene. Open requests fail first, while their screens still stand. */
  reLogin() {
    this.giveUp?.();
    this.busy = true;
    this.resync.reset();
    for (const request of this._serialize.splice(0)) fail(request);
    guarded(leaveGame, 'Leaving the game');
    // What the closing screens have just queued belongs to the old login too, and fails unsent.
    nextGeneration();
    this.sendNext();
    openLoadingScene();
  }

  private enqueue(request: Request) {
    if (request.method === 'POST' && !isReport(request)) request.seenDay = Data.PlayerData.seenDay;
    if (request.once && this.joins(request)) return;
    if (isAwaited(request)) request.endPatience = askForPatience();
    this._serialize.push(request);
    this.send();
  }

  private joins({ url, data, once, seenDay, generation, success, error, quiet }: Request): boolean {
    const earlier = this._serialize.filter((request) => request.once && request.url === url);
    // On a new day the same place of a shop holds other goods.
    const same = (once === 'choice' ? earlier.slice(-1) : earlier).find(
      (request) => request.data === data && request.seenDay === seenDay && request.generation === generation,
    );
    if (!same) return false;
    const letGo = same.error;
    Object.assign(same, { success, error, quiet });
    guarded(() => letGo?.(), `The error handler of ${url}`);
    return true;
  }

  private fetchFirst(request: Outgoing, success: SuccessHandler, error: ErrorHandler) {
    const first = { ...request, success, error, isState: true, generation: currentGeneration() };
    this._serialize.splice(this.giveUp ? 1 : 0, 0, first);
    this.send();
  }

  private send() {
    const request = this._serialize[0];
    if (this.busy || !request) return;
    this.busy = true;
    const wireRequest = isCurrentGeneration(request.generation) ? this.toWire(request) : undefined;
    if (!wireRequest) return this.end(() => fail(request));
    const resend = request.isState ? isLogin(request) : this.resync.isOffered && !isReport(request);
    this.giveUp = deliver(this.transport, wireRequest, { resend }, (...result) => this.onResult(request, ...result));
  }

  private sendNext() {
    this.giveUp = undefined;
    this.busy = false;
    this.send();
  }

  /** Takes the first request off the queue, lets `conclude` call its handlers, and only then sends the next. */
  private end(conclude: () => void) {
    this._serialize.shift();
    this.giveUp = undefined;
    guarded(conclude, 'Ending a request');
    // A handler that called `reLogin` has set the queue going already.
    if (!this.giveUp) this.sendNext();
  }

  private toWire(request: Request): WireRequest | undefined {
    if (request.isLog) return rawLogRequest(request);
    const { lastUrl, lastSpeed } = this;
    this.lastUrl = request.url;
    this.sendTimeStamp = clock.now();
    // Never the same twice, and never backwards: by this field the server tells a repeat from a new request.
    this.lastTimeField = Math.max(Math.floor(this.sendTimeStamp), this.lastTimeField + 1);
    try {
      return gameRequest(request, { time: this.lastTimeField, lastUrl, lastSpeed });
    } catch (error) {
      reportError(error, `Sending ${request.url}`);
      return undefined;
    }
  }

  private onResult(request: Request, result: Delivered, attempts: number) {
    UIView._ins.hideHttpLoading();
    if (!isCurrentGeneration(request.generation)) return this.end(() => fail(request));
    const hasCome = result.kind === 'answer' || result.kind === 'unreadable';
    if (request.isLog && hasCome) return this.end(() => this.succeed(request, undefined));
    if (hasCome) this.lastSpeed = Math.round(clock.now() - this.sendTimeStamp);
    this.lastSilence = hasCome ? Number.NEGATIVE_INFINITY : clock.now();
    if (result.kind !== 'answer') return this.end(() => this.onFailure(request, result));

    guarded(() => checkVersion(result.envelope), 'The version check');
    // The queue stands still until `reLogin` empties it.
    const isSessionOver = result.envelope.errcode === ErrorCode.LoginAgain && !(request.isState && isLogin(request));
    if (isSessionOver) {
      for (const { endPatience } of this._serialize) endPatience?.();
      const letGo = () => this._serialize[0] === request && this.end(() => fail(request));
      return askToLogInAgain(() => this.reLogin(), letGo);
    }
    this.end(() => {
      this.onAnswer(request, result.envelope, attempts);
      if (!request.isState) this.resync.onAnswer();
    });
  }

  private onAnswer(request: Request, envelope: Envelope, attempts: number) {
    if (envelope.errcode !== ErrorCode.Ok) {
      const isAsked = !request.quiet && !request.isState;
      const isShown = isAsked || envelope.errcode === ErrorCode.Banned;
      if (isShown) guarded(() => showRefusal(envelope), 'Showing a refusal');
      // That a resend was refused does not say what became of the attempts before it.
      const isNewDay = this.resync.isOffered && envelope.errcode === ErrorCode.NewDay;
      if (attempts > 1 || isNewDay) this.resync.start();
      return fail(request, envelope);
    }
    if (isLogin(request) && !request.isState) {
      this.resync.reset({ ...(envelope.data as RepeatSafeLogin | null), form: request.data });
      this.brokenReads.clear();
    }
    this.succeed(request, envelope.data);
  }

  private succeed(request: Request, data: unknown) {
    const { url } = request;
    request.endPatience?.();
    let fault: unknown;
    let dueFault: unknown;
    const gaps = recordsDuring('RECORD_GAPS', () => {
      const taken = recordsDuring('RECORDS_CHANGED', () => {
        fault = faultOf(() => request.success?.(data), `The answer of ${url}`);
      });
      if (!isCurrentGeneration(request.generation)) return;
      dueFault = faultOf(() => takeDue(data, taken), `The news with ${url}`);
    });
    const isState = isLogin(request) || request.isState;
    if (isState) this.resync.expectMissing(gaps);
    const missing = [...(isState ? [] : gaps), ...(fault || dueFault ? [url] : [])];
    if (missing.length === 0) return void this.brokenReads.delete(url);

    const isUnreadAct = fault && !isRead(request) && !isState;
    if (this.resync.isOffered || isUnreadAct) this.resyncAfter(request);
    else if (!isState) this.resync.logInAgain(missing);
    if (!fault) return;
    const message = fault instanceof BrokenAnswer ? 'ERROR_3' : 'ERROR_2';
    if (!isState && !request.quiet) UIView._ins.recoverFromFault(message);
    fail(request);
  }

  /** Starts a re-sync, but not again for a read that failed lately: screens repeat it after each one, without end. */
  private resyncAfter(request: Request) {
    const { url } = request;
    const sinceLast = Math.abs(clock.now() - (this.brokenReads.get(url) ?? Number.NEGATIVE_INFINITY));
    if (isRead(request) && sinceLast < BROKEN_READ_MS) return;
    this.resync.start();
    if (isRead(request)) this.brokenReads.set(url, clock.now());
  }

  private onFailure(request: Request, failure: Failure) {
    if (request.isState) return fail(request);
    if (!request.quiet) guarded(() => showFailure(failure), 'Showing a failure');
    // The server may have acted without the client hearing of it. On the plain protocol, a re-sync repeats the login,
    // which closes dialogs and may cost the session: a question that the game asks by itself is not worth that.
    const isIdleQuestion = request.quiet && request.method === 'GET' && !this.resync.isOffered;
    if (!isReport(request) && !isIdleQuestion) this.resyncAfter(request);
    fail(request);
    if (failure.kind === 'unreadable' || clock.now() - this.lastLogTime <= REPORT_INTERVAL_MS) return;
    this.lastLogTime = clock.now();
    const error = failure.kind === 'error' ? failure.error : undefined;
    const report = reportForm({ url: request.url, msg: `on${failure.kind}`, error, type: '请求错误' });
    this.postReq(ServerMsg.player_log, report, undefined, undefined, { quiet: request.quiet });
  }
}

const isLogin = ({ url }: Request) => url === ServerMsg.user_login;
const isReport = (request: Request) => request.isLog || LOG_PATHS.includes(request.url);
/** Whether the player waits for the answer. While the client saves its own marks, he can go on. */
const isAwaited = (request: Request) =>
  !request.quiet && !isReport(request) && request.url !== ServerMsg.player_set_client_data;
const isRead = ({ method, url, quiet }: Request) => quiet || (method === 'GET' && !ACTING_GETS.includes(url));

function faultOf(action: () => void, what: string): unknown {
  try {
    action();
    return undefined;
  } catch (error) {
    reportError(error, what);
    return error ?? true;
  }
}

/** Merges the answer's `due` records, which its caller doesn't expect, unless he has `taken` them already. */
function takeDue(data: unknown, taken: ReadonlySet<string>) {
  if (!isRecord(data) || !isRecord(data.due)) return;
  const left = Object.entries(data.due).filter(([key]) => !taken.has(key));
  if (left.length > 0) updateData(Object.fromEntries(left));
}

function fail(request: Request, refusal?: Envelope) {
  const { url, error } = request;
  request.endPatience?.();
  guarded(() => (refusal ? error?.(refusal) : error?.()), `The error handler of ${url}`);
}
