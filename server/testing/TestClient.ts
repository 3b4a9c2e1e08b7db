/** A logged-in client for tests of the server's rules: no sockets, no waiting, and a clock that the test moves. */
import { seededRandom } from '#engine/core/random';
import type { Changes, LoginAnswer, Rewards } from '#game/data/records';
import { type EndpointKey, endpoints } from '#game/network/endpoints';
import { type Envelope, ErrorCode } from '#game/network/envelope';
import { Refusal } from '../core/Refusal';
import type { Player } from '../player/Player';
import type { PresetName } from '../player/presets';
import { GameServer, type ServerOptions } from '../service/GameServer';
import { unguardedSale } from './daysStock';
import { FIRST_NOON } from './eventDates';
import { skipTutorial } from './skipTutorial';
import { staleRecords } from './staleRecords';

/** Lists and objects travel as JSON, other values as they are: an `&` that a player types is `%26` here. */
export type Fields = Record<string, string | number | boolean | object>;

export const formText = (fields: Fields) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${typeof value === 'object' ? JSON.stringify(value) : value}`)
    .join('&');

export type Answer = Changes & { rewards?: Rewards; [field: string]: unknown };

export interface ClientOptions extends ServerOptions {
  preset?: PresetName;
}

/** A server with the clock that its clients move. */
function startServer(options: ServerOptions) {
  const clock = { now: FIRST_NOON };
  const serverLog: string[] = [];
  const log = (line: string) => void serverLog.push(line);
  const server = new GameServer({ now: () => clock.now, random: seededRandom(1), log, ...options });
  return { clock, serverLog, server };
}

export class TestClient {
  readonly server: GameServer;
  readonly serverLog: string[];
  token = '';
  private requests = 0;

  constructor(
    options: ClientOptions = {},
    readonly name = 'tester',
    private readonly running = startServer(options),
  ) {
    this.server = running.server;
    this.serverLog = running.serverLog;
    if (options.preset) this.server.seed(name, options.preset);
    else this.server.edit(name, skipTutorial);
    this.logIn();
  }

  /** A second account on the same server. */
  another(name: string, preset?: PresetName): TestClient {
    return new TestClient({ preset }, name, this.running);
  }

  /** A copy of the player as the server has it. */
  get player(): Player {
    return this.server.player(this.name);
  }

  get records() {
    return this.server.records(this.name);
  }

  get now() {
    return this.server.now();
  }

  edit(change: Parameters<GameServer['edit']>[1]) {
    this.server.edit(this.name, change);
  }

  passTime(seconds: number) {
    this.running.clock.now += seconds * 1000;
  }

  logIn(): LoginAnswer {
    const answer = this.call<LoginAnswer>('user_login', { debug: this.name });
    this.token = answer.token;
    return answer;
  }

  /** The answer's data. Throws when the request is refused. */
  call<T = Answer>(endpoint: EndpointKey, fields: Fields = {}): T {
    const { errcode, errmsg, data } = this.send<T>(endpoint, fields);
    if (errcode !== ErrorCode.Ok) throw new Error([`${endpoint}: ${errcode} ${errmsg}`, ...this.serverLog].join('\n'));
    return data;
  }

  /** The whole envelope. A `time` among the fields replaces the client's own, as when a request is repeated. */
  send<T = Answer>(endpoint: EndpointKey, fields: Fields = {}): Envelope<T> {
    const body = formText({ ...fields, time: fields.time ?? ++this.requests });
    const address = `http://localhost${endpoints[endpoint]}`;
    const ask = () =>
      JSON.parse(this.server.answer({ method: 'POST', address, headers: { Authorization: this.token }, body }));
    return process.env.VITEST && endpoint !== 'user_login' ? this.checked(endpoint, ask) : ask();
  }

  /**
   * Checks that every test gets for free: the answer must contain every record that the request has changed, and
   * requests that buy daily goods must be named under `daysStock`.
   */
  private checked<T>(endpoint: EndpointKey, ask: () => Envelope<T & object>): Envelope<T> {
    const { now } = this;
    const before = this.readableRecords();
    const customer = before && this.player;
    const envelope = ask();
    if (!customer || envelope.errcode !== ErrorCode.Ok) return envelope;
    const sold = unguardedSale(endpoint, customer, this.player);
    if (sold) throw new Error(`${endpoint} takes from ${sold}, and no keeper names it under daysStock.`);
    const stale = staleRecords(before, envelope.data, this.records);
    // Browser tests have a running clock, and count-downs move with it.
    if (this.now !== now) return envelope;
    // After some requests the name leads to another role.
    if (stale.length > 0 && this.token.startsWith(`${this.player.uid}.`)) {
      throw new Error(`${endpoint} has changed ${stale.join()}, and its answer does not say so.`);
    }
    return envelope;
  }

  /** The player's records; none while the save is damaged, as in some tests. */
  private readableRecords() {
    try {
      return this.records;
    } catch (error) {
      if (error instanceof Refusal) return undefined;
      throw error;
    }
  }
}
