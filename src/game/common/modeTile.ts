/** What a mode declares to get its tile in a hub: the default export of a `<name>.tile.ts` in its folder. */
import type { ACTIVITY_UUID } from '#game/data/Const';
import type { RequestLock } from '#game/network/RequestLock';

/** Its file is part of the home screen's script, so it imports none of the mode's screens. */
export interface ModeTile {
  uuid: ACTIVITY_UUID;
  /** Called at a tap on the unlocked tile. `request` drops an answer that comes after the player has left the hub. */
  open(request: RequestLock): void;
  /** Whether something new waits, besides the first visit. The menu's tab shows this dot too. */
  hasDot?(): unknown;
  /** The mode's screen calls `markVisited` when it opens, instead of the tile. */
  marksVisitItself?: boolean;
}
