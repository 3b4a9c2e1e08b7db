/** What a feature declares for a button on the home screen: the default export of a `<name>.entry.ts` in its folder. */
import type { Children, Node } from '#engine';
import type { ViewType } from '#game/module/ViewType';
import type { RequestLock } from '#game/network/RequestLock';
import type { Words } from './widgets/lettering';

/** The ids of the left column in `functionOrderConfig`, which gives each its turn or switches it off. */
export enum LeftEntry {
  Market = 1,
  FirstCharge,
  Vip,
  LimitGift,
  SevenDay,
  Cycle,
  Perks,
  Accrued,
  NewZone,
  Spring,
}

/** Entries of one area stand in the order of their `turn`. */
export type EntryPlace =
  | { area: 'left'; id: LeftEntry }
  /** The right column, above its arrow and in the list that the arrow folds away. */
  | { area: 'right' | 'folding'; turn: number }
  /** The upper right corner. */
  | { area: 'corner'; turn: number }
  /** A row along the clouds, from right to left. */
  | { area: 'clouds'; turn: number }
  /** The large doors beside the main button. */
  | { area: 'door'; side: 'left' | 'right' };

/** Resolves when the screen that opens by itself is there; undefined if none opens. */
export type Opening = Promise<void> | undefined;

/** Its file is part of the home screen's script, so it imports none of the feature's screens. */
export interface HomeEntry {
  /** The name of its node, by which hands, the tutorial and tests find it. */
  name: string;
  place: EntryPlace;
  icon: string;
  caption: Pick<Words, 'text' | 'string'>;
  /**
   * Called at a tap, after its sound. `request` drops an answer that comes after the player has left home: closing a
   * screen over a fight would put home on top of that fight.
   */
  open(request: RequestLock): void;
  /** Shares the home screen's re-click guard. */
  isGuarded?: boolean;
  /** These three are asked at every change of the dots, the campaign or the offers. */
  isShown?(): unknown;
  hasDot?(): unknown;
  /** It is drawn grey and locked, and still takes taps. */
  isLocked?(): boolean;
  /** Quietly asks the server again for what lights the dot, as a push may have been missed. */
  fetchDot?(): void;
  /** More on the plate, placed from its corner: a tag, a gear, a count-down. */
  extras?(): Children;
  /** Called after every redraw, even if the entry is hidden, to update the extras. */
  onRedraw?(node: Node): void;
  /** Called when the home screen opens after the tutorial: opens a screen by itself if there is urgent news. */
  openNews?(): Opening;
  /** The cheapest of the offers opens by itself once a day. */
  offer?: { screen: ViewType; price(): number };
}
