/** Has a real name and identity number confirmed. Neither is logged, kept or sent to another machine in the clear. */
import { clock } from '#engine';
import { setting } from '#game/data/settings';
import { isRecord } from '#game/data/shapes';
import { escapedForm } from '#game/network/encoding';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

const TIMEOUT_MS = 10_000;
const SAFE_ADDRESS = /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?\/)/;

export type Verdict =
  { kind: 'confirmed' } | { kind: 'refused'; message: string } | { kind: 'error' | 'abort' | 'timeout' };

export function confirmIdentity(fields: { idcard: string; name: string }): Promise<Verdict> {
  const address = `${setting('IDENTITY_SERVICE', ServerMsg.path)}/idcard/valid`;
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  return new Promise((resolve) => {
    if (!SAFE_ADDRESS.test(address)) return resolve({ kind: 'error' });
    const timer = clock.setTimeout(() => {
      resolve({ kind: 'timeout' });
      giveUp();
    }, TIMEOUT_MS);
    const giveUp = Http._ins.transport({ method: 'POST', address, headers, body: escapedForm(fields) }, (outcome) => {
      clock.clear(timer);
      resolve(outcome.kind === 'answer' ? verdictOf(outcome.body) : { kind: outcome.kind });
    });
  });
}

function verdictOf(body: string): Verdict {
  try {
    const answer: unknown = JSON.parse(body);
    if (!isRecord(answer) || answer.errcode === undefined) return { kind: 'error' };
    return answer.errcode === 0 ? { kind: 'confirmed' } : { kind: 'refused', message: String(answer.errmsg ?? '') };
  } catch {
    return { kind: 'error' };
  }
}
