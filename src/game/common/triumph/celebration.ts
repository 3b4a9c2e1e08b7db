/** How the hero screens celebrate an upgrade. */
import { assets, Node, Skeleton } from '#engine';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';

/** A tap closes the page only after this time, so that a player who was tapping fast still sees it. */
const SHOWN_AT_LEAST_SECONDS = 1;
const CHEERS = 3;

export const EFFECT = { stars: 'spine/effect/confetti' };

/** A full page of rays that closes on a tap anywhere, though not at once. */
export class CelebrationView<TData> extends BaseView<TData> {
  /** "Tap anywhere to close"; it appears when that becomes true. */
  closeHint!: Node;

  onEffectComplete() {
    this.takeTapsSoon();
  }

  protected takeTapsSoon() {
    this.scheduleOnce(() => {
      this.closeHint.active = true;
    }, SHOWN_AT_LEAST_SECONDS);
  }

  onClickClose() {
    if (!this.closeHint.active) return;
    playClickSound();
    this.close();
  }
}

/** Plays the cheer a few times, pauses, and starts again. */
export function cheer(figure: Skeleton, jumpsLeft = CHEERS) {
  if (jumpsLeft > 0) figure.play('start', { onComplete: () => cheer(figure, jumpsLeft - 1) });
  else figure.play('idle', { onComplete: () => cheer(figure) });
}

/**
 * Loads the effects ahead, so that the first one is not late. A failure is reported by the skeleton that comes to show
 * it.
 */
export function preloadEffects() {
  for (const path of Object.values(EFFECT)) assets.loadSkeletonAhead(path);
}

/** Plays an effect once, on a node of its own. */
export function playEffect(parent: Node, path: string, { x = 0, y, scale }: { x?: number; y: number; scale: number }) {
  const node = parent.addChild(new Node('effect'));
  node.setPosition(x, y);
  node.scale = scale;
  node.addComponent(Skeleton, { path }).play('animation', { onComplete: () => node.destroy() });
}
