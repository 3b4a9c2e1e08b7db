/** How a handler refuses a request. All that it has changed up to then is dropped. */
import type { Wordings } from '#game/i18n/wording';
import { ErrorCode } from '#game/network/envelope';

/** A message for the player: one text, or a wording for each language. */
export type Message = string | Wordings;

export class Refusal extends Error {
  constructor(
    private readonly wording: Message,
    readonly code: number = ErrorCode.Refused,
  ) {
    super(typeof wording === 'string' ? wording : wording.en);
  }

  messageIn(language: string): string {
    return wordingIn(this.wording, language);
  }
}

export function wordingIn(message: Message, language: string): string {
  if (typeof message === 'string') return message;
  return Object.entries(message).find(([key]) => key === language)?.[1] ?? message.en;
}

/** Ends the request; the client shows the message as a toast. */
export function refuse(message: Message): never {
  throw new Refusal(message);
}

/** Ends the request; the client shows nothing. For harmless repeats, such as a claim of what is claimed already. */
export function refuseSilently(reason: string): never {
  throw new Refusal(reason, ErrorCode.Silent);
}
