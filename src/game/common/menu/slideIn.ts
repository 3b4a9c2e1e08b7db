/** How the screen of another tab comes in. */
import { easing, type Node, tween } from '#engine';

const FROM = { y: -40, opacity: 90 };
const SECONDS = 0.2;

/** A screen fills its layer, so it rests at y = 0. */
export function slideIn(screen?: Node) {
  if (!screen) return;
  tween(Object.assign(screen, FROM)).to(SECONDS, { y: 0, opacity: 255 }, easing.quadOut).start();
}
