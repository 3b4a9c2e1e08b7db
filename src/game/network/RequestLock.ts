/** Keeps a button that spends, claims or opens a page locked from the tap until its answer, refusal or failure. */
import type { Component } from '#engine';
import { updateData } from '#game/data/merge';
import { UIView } from '#game/module/UIView';
import { Http, type RequestArguments, type RequestOptions } from './Http';
import { PATIENCE_MS } from './notices';
import { wakefulTimeout } from './wakefulTimeout';

interface LockOptions extends Pick<RequestOptions, 'quiet'> {
  /** No touch reaches any screen for as long as the lock is shut. */
  blocksInput?: boolean;
  /**
   * For a request whose answer opens a screen, which must not cover whatever the player has gone on to. It blocks touches
   * too, but lets a player whose line is dead go on after a while.
   */
  opensPage?: boolean;
  /**
   * If this is hidden or gone when the answer comes, the error handler runs instead, so that no screen opens over a
   * fight or another tab.
   */
  asker?: Component;
}

/**
 * Has the request methods of `Http`, but ignores a call while its last request is under way:
 * `private readonly claim = new RequestLock()`, then `this.claim.postReq(…)` in the click handler.
 */
export class RequestLock {
  /** The request under way. */
  private waiting?: object;

  constructor(private readonly options: LockOptions = {}) {}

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
    const { blocksInput, opensPage, asker } = this.options;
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
        if (!asker || (asker.isValid && asker.node.activeInHierarchy)) return success?.(answer);
        // The records that the request has changed still count. Its `rewards` may only be on offer.
        updateData({ ...Object(answer), rewards: undefined });
        error?.();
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
