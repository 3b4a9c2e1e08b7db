/** The game server without its sockets: takes a request as it is on the wire and returns the answer's text. */
import { EventEmitter } from 'node:events';
import { type CipherKeys, openRequest, sealAnswer } from '#game/network/cipher';
import { type EndpointKey, endpoints } from '#game/network/endpoints';
import { type Envelope, ErrorCode, type RepeatSafeLogin } from '#game/network/envelope';
import type { WireRequest } from '#game/network/transport';
import { LONGEST_NAME } from '#game/rules/playerName';
import { serverNow } from '../core/clock';
import { digest } from '../core/digest';
import type { Context, Handler, Handlers, OpenCall } from '../core/Feature';
import { Form } from '../core/Form';
import { keepers } from '../core/Keeper';
import { loginName } from '../core/loginName';
import { Refusal, refuse, refuseSilently } from '../core/Refusal';
import { Store } from '../core/Store';
import { features, openFeatures } from '../features';
import { wholeState } from '../player/loginAnswer';
import { nameGivenTo, type Player } from '../player/Player';
import { type PresetName, presetPlayer } from '../player/presets';
import { type Records, records } from '../player/records';
import { type Account, Accounts } from '../world/Accounts';
import { publishCard } from '../world/cards';
import { Owner } from '../world/Owner';
import { World } from '../world/World';
import { CONFIG_PATH, configText } from './configFile';
import { IDENTITY_PATH, identityAnswer } from './identityCheck';
import { runHandler } from './runHandler';
import { Sessions } from './Sessions';
import { settle } from './settle';

export const SYNC_PATH = '/basic/sync';
const LOG_PATHS: string[] = [endpoints.player_log, endpoints.player_tga_log];

const FAULT = {
  en: 'The server could not do that. Nothing was changed.',
  zh: '服务器出错了，没有任何改动',
  tw: '伺服器出錯了，沒有任何改動',
  id: 'Terjadi kesalahan pada server. Tidak ada yang berubah.',
};

export interface ServerOptions {
  /** Where everything is kept; by default in memory. */
  store?: Store;
  now?: () => number;
  random?: () => number;
  log?: (line: string) => void;
  /** With keys, every request and answer is enciphered. */
  cipher?: CipherKeys;
  /** Used in place of the real handlers. The keepers stay the real ones. */
  features?: Handlers[];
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
  private readonly store: Store;
  private readonly accounts: Accounts;
  private readonly sessions: Sessions;
  private readonly handlers: Map<string, Handler>;
  private readonly openHandlers = byPath(openFeatures);
  private readonly reportedMissing = new Set<string>();

  constructor(private readonly options: ServerOptions = {}) {
    this.now = options.now ?? serverNow;
    this.log = options.log ?? console.log;
    this.store = options.store ?? new Store();
    this.accounts = new Accounts(this.store, this.now, this.log);
    this.sessions = new Sessions(this.store);
    this.handlers = byPath<Handler>(options.features ?? features);
    this.handlers.set(SYNC_PATH, ({ player, now, world }) => wholeState(player, now, world));
  }

  answer(request: WireRequest): string {
    const { pathname } = new URL(request.address);
    if (pathname === CONFIG_PATH) return configText();
    if (pathname === IDENTITY_PATH) return identityAnswer(request.body ?? '', this.now());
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

  /** The player's records as they stand, with nothing settled that has fallen due since its last request. */
  records(name: string): Records {
    return records(this.player(name), this.now(), new World(this.store, this.accounts, this.now()));
  }

  /** Changes a player, or the world, from outside the game. A client that is logged in sees it after its next login. */
  edit(name: string, change: (player: Player, context: Context) => void) {
    this.transaction(this.now(), (context) => {
      const account = this.accounts.findOrCreate(name);
      change(account.player, context);
      this.save(account, context);
    });
  }

  /** Replaces the account by a preset. */
  seed(name: string, preset: PresetName) {
    this.transaction(this.now(), (context) => {
      const account = this.accounts.findOrCreate(name);
      const player = presetPlayer(account.player.uid, shortName(name), preset, this.now(), context);
      this.sessions.end(player.uid);
      this.save({ ...account, player: { ...player, zone: account.player.zone } }, context);
    });
  }

  hasAccount(name: string): boolean {
    return this.accounts.has(this.player(name).uid);
  }

  isLoggedIn({ uid, token }: { uid: number; token: string }): boolean {
    return this.sessions.find(token)?.uid === uid;
  }

  /** The push channel has closed: the player left or reloaded the page, or the line broke. */
  leave(listener: { uid: number; token: string }) {
    const now = this.now();
    try {
      this.transaction(now, (context) => {
        const account = this.isLoggedIn(listener) && this.accounts.load(listener.uid);
        if (!account) return;
        for (const keeper of keepers()) keeper.left?.(account.player, now);
        this.save(account, context);
      });
    } catch (error) {
      this.reportFault('leaving', error);
    }
  }

  private route(request: WireRequest): object {
    const { origin, pathname: path } = new URL(request.address);
    const text = this.formText(request);
    const form = new Form(text, LOG_PATHS.includes(path) ? 'params' : undefined);
    const openCall = { form, origin, language: request.headers.lang, now: this.now(), log: this.log };

    if (path === endpoints.user_login) {
      return request.method === 'POST' ? this.logIn(openCall) : refuse('A login has to be posted.');
    }
    const openHandler = this.openHandlers.get(path);
    if (openHandler) return openHandler(openCall) ?? {};
    const handler = this.handlers.get(path) ?? this.refuseMissing(path);
    return this.actOnce(handler, openCall, request.headers.Authorization ?? '', digest(`${path}?${text}`));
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

  private logIn({ form, now, origin }: OpenCall): RepeatSafeLogin {
    const browserName = form.optional('debug');
    const name = loginName(form);
    return this.transaction(now, (context) => {
      const account = this.accounts.findOrCreate(name);
      const { player } = account;
      const isNewcomer = !player.name && !this.accounts.ownerOf(name).hasPlayed;
      if (isNewcomer) for (const keeper of keepers()) keeper.welcome?.(player, form, context);
      player.name ||= browserName ? shortName(browserName) : nameGivenTo(player);
      settle(player, now, context);
      for (const keeper of keepers()) keeper.loggedIn?.(player, now);
      this.save(account, context);
      const { token, hasPlayed } = this.sessions.open(player.uid, form.optional('time') ? timeOf(form) : 0);
      const state = wholeState(player, now, context.world);
      return { ...state, token, newUser: !hasPlayed, configUrl: origin + CONFIG_PATH, syncPath: SYNC_PATH };
    });
  }

  /**
   * A client sends one request at a time, each with a later `time`. So the newest request again is a repeat, which
   * gets the answer kept for it, and any other that is not later has been overtaken and must not act any more.
   */
  private actOnce(handler: Handler, openCall: OpenCall, token: string, request: string): object {
    const session = this.sessions.find(token) ?? askForLogin();
    const time = timeOf(openCall.form);
    const { newest, isUnheard = false } = session;
    const isRepeat = newest?.request === request;
    if (isRepeat && newest.answer) return newest.answer;
    if (newest && !isRepeat && time <= newest.time) {
      refuseSilently('A later request has overtaken this one.');
    }
    const keep = (answer?: object, unheard = isUnheard) =>
      this.sessions.save({ ...session, hasPlayed: true, newest: { time, request, answer }, isUnheard: unheard });

    try {
      return this.transaction(openCall.now, (context) => {
        const account = this.accounts.load(session.uid) ?? askForLogin();
        const owner = new Owner(this.store, this.accounts, account.name);
        const call = { player: account.player, owner, ...openCall, ...context };
        const { answer, hasChanged } = runHandler(handler, call, account, { isUnheard });
        if (hasChanged && !owner.isDeleted) this.save(account, context);
        // After a deletion nothing of the role may stay in the session either.
        keep(owner.isDeleted ? {} : hasChanged ? answer : undefined, isRepeat && hasChanged);
        return answer;
      });
    } catch (error) {
      keep();
      throw error;
    }
  }

  /** Pushes leave only once the change is on the disk. */
  private transaction<T>(now: number, work: (context: Context) => T): T {
    const pushes: Push[] = [];
    const context: Context = {
      world: new World(this.store, this.accounts, now),
      random: this.options.random ?? Math.random,
      push: (uid, type, content) => pushes.push({ uid, type, content: content ? JSON.stringify(content) : '' }),
    };
    const result = this.store.transaction(() => work(context));
    for (const push of pushes) this.pushes.emit('push', push);
    return result;
  }

  private save(account: Account, { world }: Context) {
    this.accounts.save(account);
    publishCard(world, account.player);
    world.save();
  }

  private refuseMissing(path: string): never {
    if (!this.reportedMissing.has(path)) this.log(`No feature answers ${path}.`);
    this.reportedMissing.add(path);
    return refuse(`The local server does not offer ${path}.`);
  }

  private reportFault(path: string, error: unknown): Refusal {
    this.log(`Fault in ${path}: ${error instanceof Error ? error.stack : error}`);
    return new Refusal(FAULT, ErrorCode.Fault);
  }
}

const shortName = (name: string) => [...name].slice(0, LONGEST_NAME).join('');
const timeOf = (form: Form) => form.int('time', 0, Number.MAX_SAFE_INTEGER);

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
