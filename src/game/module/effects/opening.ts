/** How a dialog comes and goes. */
import { easing, type Node, snapshotOf, type Tween, tween } from '#engine';

const POP_FROM = 0.1;
const POP_SECONDS = 0.5;
const VEIL_SECONDS = 0.26;
const LEAVE_SECONDS = 0.14;
const LEAVE_TO = 0.9;
/** A veil has only one colour, so a few pixels are enough for its picture. */
const VEIL_RESOLUTION = 1 / 16;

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

/** A closed dialog is gone at once and takes no more taps; only pictures of its veil and panel fade away. */
export function playClosing(screen: Node) {
  const [veil, panel] = [screen.getChildByName('veil'), screen.getChildByName('effectNode')];
  if (!veil || !panel || !screen.activeInHierarchy) return;
  const leave = (still: Node | null, scale: number) => {
    if (!still) return;
    still.parent = screen.parent;
    tween(still)
      .to(LEAVE_SECONDS, { opacity: 0, scale }, easing.quadIn)
      .call(() => still.destroy())
      .start();
  };
  leave(snapshotOf(veil, VEIL_RESOLUTION), 1);
  leave(snapshotOf(panel), panel.scale * LEAVE_TO);
}

function fadeIn(veil: Node) {
  const opacity = veilOpacities.get(veil) ?? veil.opacity;
  veilOpacities.set(veil, opacity);
  veil.stopTweens();
  veil.opacity = 0;
  tween(veil).to(VEIL_SECONDS, { opacity }, easing.quadOut).start();
}
