/** The line between a client and the game server in tests, with everything that can go wrong on it. */
import { seededRandom } from '#engine/core/random';
import type { Envelope } from '#game/network/envelope';
import type { Transport, WireOutcome, WireRequest } from '#game/network/transport';
import type { GameServer } from '../service/GameServer';

export type Fault =
  /** The connection breaks before the request arrives. */
  | 'cutRequest'
  /** The server acts; the connection breaks before the answer arrives. */
  | 'cutAnswer'
  /** The server acts; only half of the answer arrives. */
  | 'garble'
  /** The server acts; nothing ever comes back. */
  | 'silence'
  /** The request reaches the server twice. */
  | 'repeat'
  /** The connection breaks, and the request reaches the server all the same, some seconds later. */
  | 'straggle'
  | { delay: number }
  /** The server acts; its answer arrives with other data. */
  | { change(data: object): unknown }
  /** The request is refused with this code and never reaches the server. */
  | { refuse: number }
  /** The request is cut however often the client, or its browser, sends it again. A later one gets through. */
  | { forGood: 'cutRequest' | 'cutAnswer' };

/** What a bad line does unless told otherwise. The client mends each of these without the player noticing. */
const EVERYDAY_FAULTS: Fault[] = ['cutRequest', 'cutAnswer', 'garble', 'repeat', 'straggle', { delay: 800 }];
const STRAGGLE_MS = 3000;
const CUT: WireOutcome = { kind: 'error', error: 'The line was cut.' };

export class FlakyLine {
  /** While set, nothing gets through. */
  down = false;
  /** Every request that was put on the line, resent ones too. */
  readonly sent: (WireRequest & { path: string })[] = [];
  /** What the server has refused, with its reason. */
  readonly refused: string[] = [];
  private readonly planned: { path: string; fault: Fault }[] = [];
  /** What is cut for good, by the bytes of the request: they are the same whenever it is sent again. */
  private readonly lost = new Map<string, Fault>();
  private draw: (method: WireRequest['method']) => Fault | undefined = () => undefined;

  constructor(
    private readonly server: GameServer,
    private readonly later: (action: () => void, ms: number) => void,
  ) {}

  /** Gives the next requests to `path` one fault each. The client resends what was cut; `forGood` cuts that, too. */
  next(path: string, ...faults: Fault[]) {
    this.planned.push(...faults.map((fault) => ({ path, fault })));
  }

  /** From now on this share of all requests, or of those with one method, meets a fault: the same ones in every run. */
  goBad(share = 0.3, faults = EVERYDAY_FAULTS, seed = 1, only?: WireRequest['method']) {
    const random = seededRandom(seed);
    this.draw = (method) =>
      (!only || method === only) && random() < share ? faults[Math.floor(random() * faults.length)] : undefined;
  }

  mend() {
    this.down = false;
    this.planned.length = 0;
    this.lost.clear();
    this.draw = () => undefined;
  }

  /** How many requests to `path` were put on the line. */
  count(path: string): number {
    return this.sent.filter((request) => request.path === path).length;
  }

  readonly transport: Transport = (request, report) => {
    const path = new URL(request.address).pathname;
    const fault = this.faultFor(request, path);
    this.sent.push({ ...request, path });
    const delay = typeof fault === 'object' && 'delay' in fault ? fault.delay : 0;
    this.later(() => {
      const outcome = this.carry(request, fault);
      if (outcome) report(outcome);
    }, delay);
    // Giving up a request does not stop it, as on a real line.
    return () => {};
  };

  private faultFor({ address, body, method }: WireRequest, path: string): Fault | undefined {
    if (this.down) return 'cutRequest';
    const bytes = `${address} ${body}`;
    if (this.lost.has(bytes)) return this.lost.get(bytes);
    const index = this.planned.findIndex((plan) => plan.path === path);
    const fault = index >= 0 ? this.planned.splice(index, 1)[0].fault : this.draw(method);
    if (typeof fault !== 'object' || !('forGood' in fault)) return fault;
    this.lost.set(bytes, fault.forGood);
    return fault.forGood;
  }

  private carry(request: WireRequest, fault?: Fault): WireOutcome | undefined {
    if (typeof fault === 'object' && 'refuse' in fault) return refusal(fault.refuse);
    if (fault === 'straggle') this.later(() => this.server.answer(request), STRAGGLE_MS);
    if (fault === 'cutRequest' || fault === 'straggle') return CUT;
    if (fault === 'repeat') this.server.answer(request);

    const body = this.server.answer(request);
    if (/^{"errcode":[1-9]/.test(body)) {
      this.refused.push(`${request.address} ${request.body ?? ''}: ${JSON.parse(body).errmsg}`);
    }
    if (typeof fault === 'object' && 'change' in fault) {
      const envelope: Envelope<object> = JSON.parse(body);
      return { kind: 'answer', body: JSON.stringify({ ...envelope, data: fault.change(envelope.data) }) };
    }
    if (fault === 'silence') return undefined;
    if (fault === 'cutAnswer') return CUT;
    return { kind: 'answer', body: fault === 'garble' ? body.slice(0, body.length / 2) : body };
  }
}

function refusal(errcode: number): WireOutcome {
  const envelope: Envelope = { errcode, errmsg: 'Refused.', data: null };
  return { kind: 'answer', body: JSON.stringify(envelope) };
}
