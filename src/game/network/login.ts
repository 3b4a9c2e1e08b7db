/** Logs the player in. The only module of the store that sends a request, so the network must not import it. */

import { type FormFields, formatJson } from '#game/data/formatJson';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import type { LoginAnswer } from '#game/data/records';
import { nextGeneration } from '#game/data/session';
import type { Envelope } from './envelope';
import { Http } from './Http';
import { ServerMsg } from './ServerMsg';

/** `onSuccess` runs once the store is filled. A refused, lost or broken answer leaves the store as it was. */
export function loginServer(
  fields: FormFields,
  onSuccess: (answer: LoginAnswer) => void,
  onFailure?: (refusal?: Envelope) => void,
): void {
  const fail = (envelope?: Envelope) => {
    console.debug('登陆失败:', JSON.stringify(envelope));
    onFailure?.(envelope);
  };
  nextGeneration();
  Http._ins.postReq(
    ServerMsg.user_login,
    formatJson(fields),
    (answer) => (storeLoginAnswer(answer) ? onSuccess(answer) : fail()),
    fail,
  );
}
