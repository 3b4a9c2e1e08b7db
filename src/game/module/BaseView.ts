/** The base of every screen: its open data, the order of its hooks, and what it holds until it closes. */
import { Component, clock } from '#engine';
import { type EventCallback, EventCenter } from '#game/base/EventCenter';
import type { EventName } from '#game/base/EventConst';
import { followRecords, type RecordKey } from '#game/data/changes';
import { playOpening } from './effects/opening';
import { UIView } from './UIView';

export class BaseView<TData = undefined> extends Component {
  /** Set before `onOpen`; `onLoad` and `onEnable` run earlier and must not read it. */
  data!: TData;
  /** From `onOpen` until the screen is hidden or destroyed. Ask it before a late answer touches the screen. */
  isOpen = false;
  #canClose = false;
  readonly #cleanUps: (() => void)[] = [];
  readonly #passedGuardAt: Record<string, number> = {};

  openBaseView() {
    // Two requests during one load open the same instance twice.
    if (this.isOpen) this.cleanUp();
    this.isOpen = true;
    this.#canClose = true;
    this.onOpen();
    if (!this.isOpen) return;
    this.onViewEffect();
    if (this.isOpen) this.registerEvent();
  }

  /** Fills the screen from `data`. */
  onOpen() {}

  /** Pops in the child "effectNode" and fades in the child "veil". */
  onViewEffect() {
    playOpening(this.node, () => this.onEffectComplete());
  }

  /** Starts what needs the panel at its full size. */
  onEffectComplete() {}

  /** Override this to call `listen` and `follow`. */
  registerEvent() {}

  close() {
    const path = UIView._ins.getViewPath(this.node);
    if (path) UIView._ins.destroyView(path);
  }

  closeBaseView() {
    // A screen that was only preloaded has nothing to close, and `onClose` may run a callback that closes it again.
    if (!this.#canClose) return;
    this.#canClose = false;
    this.isOpen = false;
    try {
      this.onClose();
      this.removeEvent();
    } finally {
      this.#canClose = true;
      this.cleanUp();
    }
  }

  onClose() {}

  /** Only for listeners that were not added with `listen`. */
  removeEvent() {}

  /** Also ends what a late answer has started after the close. */
  override onDetach() {
    this.cleanUp();
  }

  /** Calls a method of this screen at every such event, until the screen closes. */
  protected listen<Name extends EventName>(name: Name, callback: EventCallback<Name>) {
    EventCenter.onEvent(name, callback, this);
    this.whenClosed(() => EventCenter.offEvent(name, callback, this));
  }

  /** Redraws whenever one of these records has changed, whatever the reason, until the screen closes. */
  protected follow(records: readonly RecordKey[], redraw: () => void) {
    this.whenClosed(followRecords(records, redraw, this));
  }

  /** Runs once, at the next close: `this.whenClosed(() => clock.dispose())`. */
  protected whenClosed(cleanUp: () => void) {
    this.#cleanUps.push(cleanUp);
  }

  /** False for a tap that follows the last one too soon, in real time: `if (!this.guard('claim', 0.5)) return;` */
  protected guard(name: string, seconds: number) {
    const now = clock.now();
    // Without `abs`, a device clock that is set back would keep the button shut for as long.
    if (Math.abs(now - (this.#passedGuardAt[name] ?? 0)) < seconds * 1000) return false;
    this.#passedGuardAt[name] = now;
    return true;
  }

  /** Swallows all touches until `unblockInput`, or until this screen closes. */
  protected blockInput() {
    UIView._ins.clickBlock.raise(this);
  }

  protected unblockInput() {
    UIView._ins.clickBlock.lower(this);
  }

  private cleanUp() {
    for (const cleanUp of this.#cleanUps.splice(0)) cleanUp();
  }
}
