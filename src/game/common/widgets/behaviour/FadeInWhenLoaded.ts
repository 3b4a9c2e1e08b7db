/** A figure that is only there to be looked at fades in once it has loaded, and stays away if it can't. */
import { Component, Skeleton, tween } from '#engine';

export class FadeInWhenLoaded extends Component {
  override onLoad() {
    const skeleton = this.getComponent(Skeleton);
    if (!skeleton?.path || skeleton.durationOf('idle') !== undefined) return;
    this.node.opacity = 0;
    skeleton.whenReady(() => {
      if (skeleton.durationOf('idle') !== undefined) tween(this.node).to(0.15, { opacity: 255 }).start();
    });
  }
}
