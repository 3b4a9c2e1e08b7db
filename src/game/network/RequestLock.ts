/** Keeps a button that spends or claims locked from the tap until its answer, refusal or failure. */
import { clock, type Node } from '#engine';
import { UIView } from '#game/module/UIView';
import { type Asked, Http, type Manner } from './Http';
import { showWaiting } from './notices';

/** Whoever has tapped is told after this time that the answer is still to come. */
const PATIENCE_MS = 2500;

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

  postReq<Form extends string = ''>(...request: Asked<Form>) {
    this.send('postReq', ...request);
  }

  getReq<Form extends string = ''>(...request: Asked<Form>) {
    this.send('getReq', ...request);
  }

  /** The lock is open again before either handler runs: a handler may send the next request. */
  private send<Form extends string>(method: 'postReq' | 'getReq', ...[url, data, success, error, manner]: Asked<Form>) {
    if (this.locked) return;
    const request = {};
    this.waiting = request;
    if (this.options.blocksInput) UIView._ins.clickBlock.raise(request);
    // What only reads may have been asked for by the screen itself.
    const hasWord = method === 'postReq' && !(manner?.quiet ?? this.options.quiet);
    let word: Node | undefined;
    const askForPatience = () => {
      word = showWaiting();
    };
    const patience = hasWord ? clock.setTimeout(askForPatience, PATIENCE_MS) : undefined;
    const open = () => {
      clock.clear(patience);
      // No longer true, it would lie over what the answer opens.
      word?.destroy();
      if (this.waiting === request) this.waiting = undefined;
      if (this.options.blocksInput) UIView._ins.clickBlock.lower(request);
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
      { quiet: this.options.quiet, ...manner },
    );
  }
}
