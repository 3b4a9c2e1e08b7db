/** Logs the player in, and fills the store from the answer. */

import { announceGaps } from '#game/data/changes';
import { type FormFields, formatJson } from '#game/data/formatJson';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import type { LoginAnswer } from '#game/data/records';
import { nextGeneration } from '#game/data/session';
import { BrokenAnswer } from '#game/data/shapes';
import type { Envelope } from './envelope';
import { Http } from './Http';
import { ServerMsg } from './ServerMsg';

/** Why a login has failed; nothing when no answer came. */
export type LoginProblem = Envelope | BrokenAnswer;

/** `onSuccess` runs once the store is filled. A refused, lost or broken answer leaves the store as it was. */
export function loginServer(
  fields: FormFields,
  onSuccess: (answer: LoginAnswer) => void,
  onFailure?: (problem?: LoginProblem) => void,
): void {
  const fail = (problem?: LoginProblem) => {
    console.debug('登陆失败:', JSON.stringify(problem));
    onFailure?.(problem);
  };
  nextGeneration();
  Http._ins.postReq(
    ServerMsg.user_login,
    formatJson(fields),
    (answer) => {
      const gaps = new Set<string>();
      if (!storeLoginAnswer(answer, gaps)) return fail(new BrokenAnswer(['player']));
      announceGaps(gaps);
      onSuccess(answer);
    },
    fail,
  );
}
