/** The flash of light for a new level, a refining or a switch: rays and twinkles around x, y. */

import { easing, type Node, tween } from '#engine';
import { At, color, Disc, type Placed, Rays, TwinkleBurst } from '#game/common/widgets';

export const UpgradeLight = ({ r, ...at }: Placed & { r: number }) => (
  <At name="light" {...at} active={false}>
    <At opacity={200}>
      <Rays r={r} pointed paint={color.gold} count={12} />
      <Disc r={r * 0.5} paint="#fffbe8" />
    </At>
    <TwinkleBurst count={22} reach={r * 1.2} />
  </At>
);

export function playLight(light: Node) {
  const [rays] = light.children;
  rays.stopTweens();
  light.active = false;
  light.active = true;
  tween(rays)
    .set({ scale: 0.3, opacity: 230 })
    .to(0.55, { scale: 1.3, opacity: 0 }, easing.quadOut)
    .delay(0.4)
    .call(() => Object.assign(light, { active: false }))
    .start();
}
