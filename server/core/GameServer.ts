/** The game server without its sockets: takes a request as it is on the wire and returns the answer's text. */
import { EventEmitter } from 'node:events';
import { type CipherKeys, openRequest, sealAnswer } from '#game/network/cipher';
import { type EndpointKey, endpoints } from '#game/network/endpoints';
import { type Envelope, ErrorCode, type RepeatSafeLogin } from '#game/network/envelope';
import type { WireRequest } from '#game/network/transport';
import { features, openFeatures } from '../features';
import { wholeState } from '../player/loginAnswer';
import type { Player } from '../player/Player';
import { changedRecords } from '../player/records';
import { Accounts, digest } from './Accounts';
import { CONFIG_PATH, configText } from './configFile';
import type { Feature, Handler, Visit } from './Feature';
import { Form } from './Form';
import { Refusal, refuse, refuseSilently } from './Refusal';
import { type Saves, savesInMemory } from './saves';

export const SYNC_PATH = '/basic/sync';
const LOG_PATHS: string[] = [endpoints.player_log, endpoints.player_tga_log];

export interface ServerOptions {
  saves?: Saves;
  now?: () => number;
  random?: () => number;
  log?: (line: string) => void;
  /** With keys, every request and answer is enciphered. */
  cipher?: CipherKeys;
  features?: Feature[];
}

export interface Push {
  uid: number;
  type: string;
  content: string;
}

export class GameServer {
  readonly pushes = new EventEmitter<{ push: [Push] }>();
  readonly now: () => number;
  readonly log: (line: string) => void;
  private readonly accounts: Accounts;
  private readonly handlers: Map<string, Handler>;
  private readonly openHandlers = byPath(openFeatures);
  private readonly reportedMissing = new Set<string>();

  constructor(private readonly options: ServerOptions = {}) {
    this.now = options.now ?? Date.now;
    this.log = options.log ?? console.log;
    this.accounts = new Accounts(options.saves ?? savesInMemory(), this.now);
    this.handlers = byPath(options.features ?? features);
    this.handlers.set(SYNC_PATH, ({ player, now }) => wholeState(player, now));
  }

  answer(request: WireRequest): string {
    const { pathname } = new URL(request.address);
    if (pathname === CONFIG_PATH) return configText();
    let envelope: Envelope;
    try {
      envelope = { errcode: ErrorCode.Ok, errmsg: '', data: this.route(request) };
    } catch (error) {
      const refusal = error instanceof Refusal ? error : this.reportFault(pathname, error);
      envelope = { errcode: refusal.code, errmsg: refusal.messageIn(request.headers.lang), data: null };
    }
    const text = JSON.stringify(envelope);
    return this.options.cipher ? sealAnswer(text, this.options.cipher) : text;
  }

  /** A copy of the player behind a login name. */
  player(name: string): Player {
    return this.accounts.findOrCreate(name).player;
  }

  /** Changes a player from outside the game. A client that is logged in learns of it at its next login. */
  edit(name: string, change: (player: Player) => void) {
    const account = this.accounts.findOrCreate(name);
    change(account.player);
    this.accounts.save(account);
  }

  private route(request: WireRequest): object {
    const { origin, pathname: path } = new URL(request.address);
    const text = this.formText(request);
    const form = new Form(text, LOG_PATHS.includes(path) ? 'params' : undefined);
    const visit = { form, origin, now: this.now(), log: this.log };

    if (path === endpoints.user_login) return this.logIn(visit);
    const openHandler = this.openHandlers.get(path);
    if (openHandler) return openHandler(visit) ?? {};
    const handler = this.handlers.get(path) ?? this.refuseMissing(path);
    return this.actOnce(handler, visit, request.headers.Authorization ?? '', digest(`${path}?${text}`));
  }

  private formText({ method, address, body }: WireRequest): string {
    const text = method === 'GET' ? new URL(address).search.slice(1) : (body ?? '');
    if (!this.options.cipher) return text;
    try {
      return String(JSON.parse(openRequest(text, this.options.cipher)));
    } catch {
      return refuse('The request could not be deciphered.');
    }
  }

  private logIn({ form, now, origin }: Visit): RepeatSafeLogin {
    const browserName = form.optional('debug');
    const name = browserName || form.optional('user') || refuse('The local server needs a name to log in with.');
    const account = this.accounts.findOrCreate(name);
    const newUser = !account.session;
    const token = this.accounts.issueToken(account);
    account.loginTime = form.optional('time') ? form.int('time') : 0;
    account.player.name ||= browserName ? [...browserName].slice(0, 16).join('') : `Hero${account.player.uid}`;
    const answer = { ...wholeState(account.player, now), token, newUser, configUrl: origin + CONFIG_PATH };
    this.accounts.save(account);
    return { ...answer, syncPath: SYNC_PATH };
  }

  /**
   * A client sends one request at a time, each with a later `time`. So the newest request again is a repeat, which
   * gets the answer kept for it, and an older one has been overtaken on the way and must not act any more.
   */
  private actOnce(handler: Handler, visit: Visit, token: string, request: string): object {
    const account = this.accounts.findByToken(token);
    if (!account) return askForLogin();
    const { session, player: before, loginTime = 0 } = account;
    const time = visit.form.int('time');
    // Overtaken by a login, after a reload say, it would change a player that the new page has already been handed.
    if (time < loginTime) askForLogin();
    if (session.receipt?.request === request) return session.receipt.data;
    if (time < session.time) refuseSilently('A later request has overtaken this one.');

    const player = structuredClone(before);
    const pushes: Push[] = [];
    let data: object;
    try {
      const own = handler({
        ...visit,
        player,
        random: this.options.random ?? Math.random,
        push: (uid, type, content) => pushes.push({ uid, type, content: content ? JSON.stringify(content) : '' }),
      });
      data = { ...changedRecords(before, player, visit.now), ...own };
    } catch (error) {
      this.accounts.save({ ...account, session: { token: session.token, time } });
      throw error;
    }

    const receipt = JSON.stringify(player) === JSON.stringify(before) ? undefined : { request, data };
    this.accounts.save({ ...account, player, session: { token: session.token, time, receipt } });
    for (const push of pushes) this.pushes.emit('push', push);
    return data;
  }

  private refuseMissing(path: string): never {
    if (!this.reportedMissing.has(path)) this.log(`Not built yet: ${path}`);
    this.reportedMissing.add(path);
    return refuse(`The local server does not offer ${path} yet.`);
  }

  private reportFault(path: string, error: unknown): Refusal {
    this.log(`Fault in ${path}: ${error instanceof Error ? error.stack : error}`);
    return new Refusal('The server could not do that. Nothing was changed.');
  }
}

function askForLogin(): never {
  throw new Refusal('Please log in again.', ErrorCode.LoginAgain);
}

function byPath<T>(modules: Partial<Record<EndpointKey, T>>[]): Map<string, T> {
  const handlers = new Map<string, T>();
  for (const [key, handler] of modules.flatMap((module) => Object.entries(module))) {
    const path = endpoints[key as EndpointKey];
    if (handlers.has(path)) throw new Error(`Two features answer ${path}.`);
    handlers.set(path, handler);
  }
  return handlers;
}
