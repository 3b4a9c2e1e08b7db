/** Sends the request that starts a fight and takes its price. */

import { updateData } from '#game/data/merge';
import type { Endpoint } from '#game/network/endpoints';
import { type ErrorHandler, Http } from '#game/network/Http';

export class PaidStart {
  /** True after a start without an answer: the server may have taken its price, and then the next try costs nothing. */
  private mayBePaid = false;

  /** `hasPrice` offers more to a player who has too little. So it is not called while he may have paid already. */
  constructor(private readonly hasPrice: () => boolean) {}

  isAffordable(): boolean {
    return this.mayBePaid || this.hasPrice();
  }

  post<Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>, done: () => void, failed: ErrorHandler) {
    const onPaid = (answer: unknown) => {
      this.mayBePaid = false;
      updateData(answer);
      done();
    };
    const onError: ErrorHandler = (refusal) => {
      this.mayBePaid = !refusal;
      failed(refusal);
    };
    Http._ins.postReq(url, body, onPaid, onError);
  }
}
