/** Keeps a button that spends or claims locked from the tap until its answer, refusal or failure. */
import { UIView } from '#game/module/UIView';
import { Http, type RequestArguments, type RequestOptions } from './Http';
import { PATIENCE_MS } from './notices';
import { wakefulTimeout } from './wakefulTimeout';

/**
 * Has the request methods of `Http`, but ignores a call while its last request is under way:
 * `private readonly claim = new RequestLock()`, then `this.claim.postReq(…)` in the click handler.
 */
export class RequestLock {
  /** The request under way. */
  private waiting?: object;

  /**
   * With `blocksInput`, no touch reaches any screen for as long as the lock is shut. A request whose answer opens a
   * screen needs `opensPage`, or that screen would open over whatever the player has gone on to: it blocks touches too,
   * but lets a player whose line is dead go on after a while.
   */
  constructor(
    private readonly options: { blocksInput?: boolean; opensPage?: boolean } & Pick<RequestOptions, 'quiet'> = {},
  ) {}

  get locked(): boolean {
    return this.waiting !== undefined;
  }

  postReq<Form extends string = ''>(...request: RequestArguments<Form>) {
    this.send('postReq', ...request);
  }

  getReq<Form extends string = ''>(...request: RequestArguments<Form>) {
    this.send('getReq', ...request);
  }

  /** The lock is open again before either handler runs: a handler may send the next request. */
  private send<Form extends string>(
    method: 'postReq' | 'getReq',
    ...[url, data, success, error, options]: RequestArguments<Form>
  ) {
    if (this.locked) return;
    const request = {};
    this.waiting = request;
    const { clickBlock } = UIView._ins;
    const { blocksInput, opensPage } = this.options;
    if (blocksInput || opensPage) clickBlock.raise(request);
    const stopTimer = opensPage && wakefulTimeout(() => clickBlock.lower(request), PATIENCE_MS);
    const open = () => {
      if (this.waiting === request) this.waiting = undefined;
      if (stopTimer) stopTimer();
      clickBlock.lower(request);
    };
    Http._ins[method]<Form>(
      url,
      data,
      (answer) => {
        open();
        success?.(answer);
      },
      (refusal) => {
        open();
        error?.(refusal);
      },
      // The lock alone is not enough: a page that is closed and opened again has a new one.
      { quiet: this.options.quiet, once: method === 'postReq' || opensPage, ...options },
    );
  }
}
