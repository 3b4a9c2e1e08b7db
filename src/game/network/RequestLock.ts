/** Keeps a button that spends or claims locked from the tap until its answer, refusal or failure. */
import { UIView } from '#game/module/UIView';
import { type ErrorHandler, Http, type Manner, type SuccessHandler } from './Http';

type Sent = [url: string, data: string, success: SuccessHandler, error?: ErrorHandler];

/**
 * Has the request methods of `Http`, but ignores a call while its last request is under way:
 * `private readonly claim = new RequestLock()`, then `this.claim.postReq(…)` in the click handler.
 */
export class RequestLock {
  /** The request under way. */
  private waiting?: object;

  /** With `blocksInput`, no touch reaches any screen for as long as the lock is shut. */
  constructor(private readonly options: { blocksInput?: boolean } & Pick<Manner, 'quiet'> = {}) {}

  get locked(): boolean {
    return this.waiting !== undefined;
  }

  postReq(...request: Sent) {
    this.send('postReq', ...request);
  }

  getReq(...request: Sent) {
    this.send('getReq', ...request);
  }

  /** The lock is open again before either handler runs: a handler may send the next request. */
  private send(method: 'postReq' | 'getReq', ...[url, data, success, error]: Sent) {
    if (this.locked) return;
    const request = {};
    this.waiting = request;
    if (this.options.blocksInput) UIView._ins.clickBlock.raise(request);
    const open = () => {
      if (this.waiting === request) this.waiting = undefined;
      if (this.options.blocksInput) UIView._ins.clickBlock.lower(request);
    };
    Http._ins[method](
      url,
      data,
      (answer) => {
        open();
        success(answer);
      },
      (refusal) => {
        open();
        error?.(refusal);
      },
      { quiet: this.options.quiet },
    );
  }
}
