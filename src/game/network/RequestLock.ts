/** Keeps a button that spends or claims locked from the tap until its answer, refusal or failure. */
import { type ErrorHandler, Http, type SuccessHandler } from './Http';

/**
 * Has the request methods of `Http`, but ignores a call while its last request is under way:
 * `private readonly claim = new RequestLock()`, then `this.claim.postReq(…)` in the click handler.
 */
export class RequestLock {
  private waiting = false;

  get locked(): boolean {
    return this.waiting;
  }

  postReq<T>(url: string, data: string, success: SuccessHandler<T>, error?: ErrorHandler) {
    this.send('postReq', url, data, success, error);
  }

  getReq<T>(url: string, data: string, success: SuccessHandler<T>, error?: ErrorHandler) {
    this.send('getReq', url, data, success, error);
  }

  /** The lock is open again before either handler runs: a handler may send the next request. */
  private send<T>(
    method: 'postReq' | 'getReq',
    url: string,
    data: string,
    success: SuccessHandler<T>,
    error?: ErrorHandler,
  ) {
    if (this.waiting) return;
    this.waiting = true;
    Http._ins[method]<T>(
      url,
      data,
      (answer) => {
        this.waiting = false;
        success(answer);
      },
      (refusal) => {
        this.waiting = false;
        error?.(refusal);
      },
    );
  }
}
