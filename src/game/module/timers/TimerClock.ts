/**
 * One count-down on real time.
 * TimerManager makes, names and advances it. All times are milliseconds unless named otherwise.
 */
import { HashMap } from '#game/base/HashMap';
import { formatTime } from '#game/i18n/timeFormat';

export const DEFAULT_TICK_MS = 1000;

/** The arguments are left out when the clock had already ended as the owner registered. */
export type ClockComplete = (clock?: TimerClock, isLastCycle?: boolean) => void;
export type ClockUpdate = (clock: TimerClock) => void;

interface OwnerEntry {
  thisObject: object;
  onComplete?: ClockComplete | null;
  onUpdate?: ClockUpdate | null;
}

export class TimerClock {
  /** 0 or less: endlessly. */
  repeatCount = 0;
  currentCount = 0;
  running = false;
  totalTime = 0;
  passedTime = 0;
  speedFactor = 1;
  private readonly updateDelay: number;
  private currentUpdateDelay = 0;
  private passedUpdateTime = 0;
  private readonly callBackMap = new HashMap<object, OwnerEntry>();

  constructor(
    readonly id: string,
    updateDelay = DEFAULT_TICK_MS,
    private readonly unregister?: (clock: TimerClock) => void,
  ) {
    this.updateDelay = updateDelay > 0 ? updateDelay : DEFAULT_TICK_MS;
  }

  get leftTime() {
    return this.totalTime - this.passedTime;
  }

  get leftSecond() {
    return Math.round(this.leftTime / 1000);
  }

  get leftTimeFormat() {
    return formatTime(this.leftTime);
  }

  get leftTimeFormatZh() {
    return this.leftTimeFormat;
  }

  get progress() {
    return this.passedTime === 0 ? 0 : this.passedTime / this.totalTime;
  }

  /** Replaces the owner's earlier callbacks. `onUpdate` runs at once, `onComplete` too if the clock has ended. */
  registCallBack(owner: object, onComplete?: ClockComplete | null, onUpdate?: ClockUpdate | null) {
    this.callBackMap.put(owner, { thisObject: owner, onComplete, onUpdate });
    onUpdate?.call(owner, this);
    if (this.progress === 1) onComplete?.call(owner);
  }

  removeCallBack(owner: object) {
    this.callBackMap.remove(owner);
  }

  /** With `totalSeconds` the clock starts part-way through a longer cycle. */
  start(seconds: number, repeat = 1, totalSeconds = -1, speed = 1) {
    if (this.running) this.stop();
    const length = totalSeconds > 0 ? totalSeconds : seconds;
    this.totalTime = 1000 * length;
    this.passedTime = 1000 * (length - seconds);
    this.speedFactor = speed;
    this.currentCount = 1;
    this.repeatCount = repeat;
    this.currentUpdateDelay = Math.min(this.updateDelay, this.totalTime);
    if (this.totalTime > 0) this.running = true;
    else this.postComplete();
  }

  pause() {
    this.running = false;
  }

  resume() {
    if (this.leftTime > 0) this.running = true;
  }

  stop() {
    this.running = false;
    this.passedUpdateTime = 0;
    this.passedTime = 0;
    this.currentCount = 1;
  }

  dispose() {
    this.stop();
    this.callBackMap.clear();
    this.unregister?.(this);
  }

  /** Runs every tick that is due; the end of a cycle is noticed only on a tick. */
  update(elapsed: number, onFinished: () => void) {
    if (!this.running) return;
    const scaled = elapsed * this.speedFactor;
    this.passedTime = Math.min(this.passedTime + scaled, this.totalTime);
    this.passedUpdateTime += scaled;
    while (this.running && this.passedUpdateTime > this.currentUpdateDelay) {
      this.passedUpdateTime -= this.currentUpdateDelay;
      this.callBackMap.eachValue((entry) => entry.onUpdate?.call(entry.thisObject, this));
      if (this.passedTime >= this.totalTime) this.completeCycle(onFinished);
    }
  }

  private completeCycle(onFinished: () => void) {
    this.currentCount += 1;
    this.passedTime = 0;
    this.postComplete();
    // Read after the callbacks: one of them may have restarted or disposed the clock.
    if (this.repeatCount > 0 && this.currentCount > this.repeatCount) {
      this.running = false;
      this.passedTime = this.totalTime;
      // Whole ticks left over from a stay in the background must not be replayed by the next run.
      this.passedUpdateTime %= this.currentUpdateDelay;
      onFinished();
    }
  }

  private postComplete() {
    const isLastCycle = this.currentCount > this.repeatCount;
    this.callBackMap.eachValue((entry) => entry.onComplete?.call(entry.thisObject, this, isLastCycle));
  }
}
