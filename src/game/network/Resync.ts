/** Brings the store back in step after a request whose fate is unknown, by fetching the player's whole state. */
import { clock } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { announceChanges } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { storeLoginAnswer } from '#game/data/loginAnswer';
import { ALL_RECORDS, updateDataRewardEvents } from '#game/data/merge';
import { isRecord } from '#game/data/shapes';

const RETRY_MS = 3000;

type Fetch = (url: string, success: (state: unknown) => void, error: () => void) => void;

export class Resync {
  private path?: string;
  private state: 'inStep' | 'fetching' | 'waiting' = 'inStep';
  private retry?: number;

  constructor(private readonly fetchFirst: Fetch) {}

  /** The server of this login recognises repeats and hands out the whole state. */
  get isOffered(): boolean {
    return Boolean(this.path);
  }

  get needed(): boolean {
    return this.state !== 'inStep';
  }

  owns(url: string): boolean {
    return url === this.path;
  }

  /** A login begins, with the path that its server named, or ends. */
  reset(path?: string) {
    clock.clear(this.retry);
    this.path = path;
    this.state = 'inStep';
  }

  /** Keeps trying, without a word to the player, until the state has come. */
  start() {
    if (!this.path || this.state === 'fetching') return;
    clock.clear(this.retry);
    this.state = 'fetching';
    this.fetchFirst(
      this.path,
      (state) => this.take(state),
      () => this.tryLater(),
    );
  }

  private take(state: unknown) {
    if (!isRecord(state) || !storeLoginAnswer({ ...state, token: Data.PlayerData.token })) return this.tryLater();
    this.state = 'inStep';
    // First whoever has to put something right in the new state, such as the tutorial's step; then all who show it.
    EventCenter.dispatchEvent(EventConst.STATE_RESYNCED);
    announceChanges(ALL_RECORDS);
    updateDataRewardEvents(state);
  }

  private tryLater() {
    if (this.state !== 'fetching') return;
    this.state = 'waiting';
    this.retry = clock.setTimeout(() => this.start(), RETRY_MS);
  }
}
