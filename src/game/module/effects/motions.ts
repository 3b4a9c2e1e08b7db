/** Small motions of things that are on a screen already: shaking, counting, gliding and popping. */
import { clamp, easing, type Label, type Node, type Tween, tween } from '#engine';

import type { MaskProgress } from '../MaskProgress';

const SHAKE_STEP_SECONDS = 0.02;
// biome-ignore format: ten offsets
const SHAKE = [[5, 3.5], [-6, 3.5], [-13, 1.5], [3, -3], [-5, 2.5], [5, 3], [2, -4], [-8, -5], [3, 5], [0, 0]];
/** The node ends upright. One that is wider than `width` turns less, or its ends would swing too far. */
const REFUSAL = { degrees: [10, -10, 8, -7, 4, 0], stepSeconds: 0.08, width: 160 };
const TIP_SECONDS = 0.3;

const shakes = new WeakMap<Node, { home: { x: number; y: number }; motion: Tween<Node> }>();
const glides = new WeakMap<MaskProgress, Tween<MaskProgress>>();

export function shakeEffect(node: Node, times = 1, delay = 0, onDone?: () => void) {
  // A shake that interrupts another must not take a passing position for the node's place.
  const running = shakes.get(node);
  const home = running && !running.motion.done ? running.home : node.position;
  node.stopTweens();
  const motion = tween(node).delay(delay);
  for (let round = 0; round < times; round++) {
    for (const [x, y] of SHAKE) motion.to(SHAKE_STEP_SECONDS, { x: home.x + x, y: home.y + y });
  }
  shakes.set(node, { home, motion: motion.call(() => onDone?.()).start() });
}

/** Turns the node to and fro, as a no to a tap that can do nothing now. Its other motions go on. */
export function refuseTap(node: Node) {
  const share = Math.min(1, REFUSAL.width / node.width);
  REFUSAL.degrees
    .reduce((shaking, angle) => shaking.to(REFUSAL.stepSeconds, { angle: angle * share }), tween(node))
    .start();
}

/** Counts from one number to another, never rounding up. `onStep` may rewrite the label's text. */
export function labelNumberAction(
  label: Label,
  from: number,
  to: number,
  seconds: number,
  onDone?: () => void,
  decimals = 0,
  onStep?: (shown: number) => void,
) {
  if (!Number.isFinite(from)) return;
  const unit = 10 ** Math.max(0, decimals);
  tween({ value: from })
    .to(seconds, { value: to })
    .onUpdate(({ value }) => {
      if (!label.isValid) return;
      // 0.29 × 100 falls just short of 29.
      const shown = Math.floor(value * unit + 1e-9) / unit;
      label.string = String(shown);
      onStep?.(shown);
    })
    .call(() => label.isValid && onDone?.())
    .start();
}

export function ProgressAction(bar: MaskProgress, value: number, seconds: number, instantIfLower = false) {
  const Progress = clamp(value, 0, 1);
  glides.get(bar)?.stop();
  if (instantIfLower && Progress < bar.Progress) bar.Progress = Progress;
  else glides.set(bar, tween(bar).to(seconds, { Progress }).start());
}

/** Pops a tip panel in, or shrinks it away and hides it. */
export function actTip(node: Node | null | undefined, show = true, onDone?: () => void) {
  if (!node?.isValid) return;
  node.active = true;
  node.stopTweens();
  node.scale = show ? 0 : 1;
  tween(node)
    .to(TIP_SECONDS, { scale: show ? 1 : 0 }, show ? easing.backOut : easing.sineIn)
    .call(() => {
      node.active = show;
      onDone?.();
    })
    .start();
}
