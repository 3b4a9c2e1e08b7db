// How a dialog appears.

import { easing, type Node, type Tween, tween } from '#engine';

const POP_FROM = 0.1;
const POP_SECONDS = 0.5;
const VEIL_SECONDS = 0.26;

const openings = new WeakMap<Node, Tween<Node>>();
const veilOpacities = new WeakMap<Node, number>();

/** Calls back at once for a screen without a panel. */
export function playOpening(screen: Node, onDone: () => void) {
  const veil = screen.getChildByName('veil');
  if (veil) fadeIn(veil);
  const panel = screen.getChildByName('effectNode');
  if (!panel) {
    onDone();
    return;
  }
  // An opening that was cut short by hiding would go on beside this one.
  openings.get(panel)?.stop();
  panel.scale = POP_FROM;
  openings.set(panel, tween(panel).to(POP_SECONDS, { scale: 1 }, easing.backOut).call(onDone).start());
}

function fadeIn(veil: Node) {
  const opacity = veilOpacities.get(veil) ?? veil.opacity;
  veilOpacities.set(veil, opacity);
  veil.stopTweens();
  veil.opacity = 0;
  tween(veil).to(VEIL_SECONDS, { opacity }, easing.quadOut).start();
}
