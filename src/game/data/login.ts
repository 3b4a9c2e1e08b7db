/** Logs the player in. The only module of the store that sends a request, so the network must not import it. */
import type { Envelope } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { type FormFields, formatJson } from './formatJson';
import { storeLoginAnswer } from './loginAnswer';
import type { LoginAnswer } from './records';
import { nextGeneration } from './session';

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
  Http._ins.postReq<unknown>(
    ServerMsg.user_login,
    formatJson(fields),
    (answer) => (storeLoginAnswer(answer) ? onSuccess(answer) : fail()),
    fail,
  );
}
