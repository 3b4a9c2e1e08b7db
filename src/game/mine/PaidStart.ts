/** Sends the request that starts a fight and takes its price. */

import { updateData } from '#game/data/merge';
import type { Endpoint } from '#game/network/endpoints';
import { type ErrorHandler, Http } from '#game/network/Http';

export class PaidStart {
  /** The server may have taken the price for a request of which nothing came back: the next try then costs none. */
  private mayBePaid = false;

  /** `hasPrice` offers the player more when he has too little, so it is not asked while he may have paid. */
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
