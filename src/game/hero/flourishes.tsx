/** What equipment and artifacts share: the band with their name, and the flash and swell of a new level. */
import { easing, type Label, type Node, type Ref, type Sprite, tween } from '#engine';
import { At, Flat, Picture, type Sized, Title } from '#game/common/widgets';

export const nameBandPath = (quality: number) => `images/hero/nameBand-${quality}`;

export const WideNameBand = ({ band, label, y }: { band: Ref<Sprite>; label: Ref<Label>; y: number }) => (
  <At y={y}>
    <Picture sprite={band} x={101} y={-5} w={548} h={96} />
    <Title name="name" label={label} x={375} y={34} size={36} max={380} bend={0.0002} />
  </At>
);

/** A light over a box, which shows only during `flash`. */
export const Shine = (box: Sized & { radius?: number }) => <Flat {...box} paint="#fff6c4" opacity={0} />;

export function flash(shine: Node) {
  shine.stopTweens();
  tween(shine).to(0.06, { opacity: 210 }).to(0.4, { opacity: 0 }).start();
}

export function swell(node: Node, { rise = 0.1, fall = 0.2 } = {}) {
  node.stopTweens();
  tween(node).to(rise, { scale: 1.2 }, easing.quadOut).to(fall, { scale: 1 }).start();
}
