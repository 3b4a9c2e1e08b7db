/** Gets one request to the server and its answer back, sending it again where that is safe. */
import { clock } from '#engine';
import type { Envelope } from './envelope';
import type { Transport, WireOutcome, WireRequest } from './transport';
import { wakefulTimeout } from './wakefulTimeout';
import { readEnvelope } from './wire';

const TIMEOUT_MS = 10_000;
/** Without a line every attempt fails at once, so the pauses together outlast a tunnel or a change of cells. */
const RESEND_PAUSES_MS = [200, 600, 1200, 2000, 3000];
/** Once the player has waited longer than this, no further resend follows. */
const PATIENCE_MS = 15_000;

export type Failure = Exclude<WireOutcome, { kind: 'answer' }> | { kind: 'timeout' } | { kind: 'unreadable' };
export type Delivered = { kind: 'answer'; envelope: Envelope } | Failure;

/**
 * Calls `done` exactly once, unless the returned function gives the request up first.
 * A resend is the same bytes, so only a server that recognises repeats may be given one.
 */
export function deliver(
  transport: Transport,
  request: WireRequest,
  { resend }: { resend: boolean },
  done: (result: Delivered, attempts: number) => void,
): () => void {
  let [attempts, waited, sentAt] = [0, 0, clock.now()];
  let giveUp = attempt(transport, request, onResult);

  function onResult(result: Delivered) {
    const lasted = clock.now() - sentAt;
    // An attempt that seems to have lasted longer than its timeout met a locked phone, whose player has not waited.
    if (lasted < 1.2 * TIMEOUT_MS) waited += lasted;
    const pause = RESEND_PAUSES_MS[attempts++];
    const mayResend = resend && pause !== undefined && waited <= PATIENCE_MS;
    if (result.kind === 'answer' || !mayResend) return done(result, attempts);
    waited += pause;
    const timer = clock.setTimeout(() => {
      sentAt = clock.now();
      giveUp = attempt(transport, request, onResult);
    }, pause);
    giveUp = () => clock.clear(timer);
  }

  return () => giveUp();
}

function attempt(transport: Transport, request: WireRequest, done: (result: Delivered) => void): () => void {
  let over = false;
  const stopTimer = wakefulTimeout(() => {
    giveUp();
    done({ kind: 'timeout' });
  }, TIMEOUT_MS);

  const abort = transport(request, (outcome) => {
    if (over) return;
    over = true;
    stopTimer();
    if (outcome.kind !== 'answer') return done(outcome);
    const envelope = readEnvelope(outcome.body);
    done(envelope ? { kind: 'answer', envelope } : { kind: 'unreadable' });
  });

  function giveUp() {
    over = true;
    stopTimer();
    abort();
  }
  return giveUp;
}
