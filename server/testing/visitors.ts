/** For tests and the tour: the caged pet and the bat are waiting at the home screen. */
import type { Player } from '../player/Player';

export function withVisitors({ encounters }: Player) {
  encounters.delivery.isWaiting = true;
  encounters.bat.isWaiting = true;
}
