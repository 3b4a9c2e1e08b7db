/** A step on the way into the game has failed. The message is for the player. */
import { i18n } from '#game/i18n/i18n';
import type { TextValues } from '#game/i18n/wording';

export class LoginFailure extends Error {
  constructor(textKey: string, values?: TextValues) {
    super(i18n.t(textKey, values));
  }
}
