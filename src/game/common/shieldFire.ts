/** The flames that some heroes' figures carry with them; the skeleton's name says which. */
import { Node, Skeleton } from '#engine';

const SHIELD_FIRE = 'spine/hero/heroes_spine_shields_6_fire';

/**
 * Replaces the fire of the hero whom the skeleton showed before. It burns behind the figure; given a `holder`, it is a
 * child of that instead, in front of the figure and not flipped with it.
 */
export function showShieldFire(figure: Skeleton, animation: string, holder = figure.node) {
  holder.getChildByName('fire')?.destroy();
  if (animation.indexOf('shields_6') <= 0) return;
  const isBehind = holder === figure.node;
  const fire = holder.addChild(new Node('fire'));
  fire.zIndex = isBehind ? -1 : 1;
  fire.addComponent(Skeleton, { path: SHIELD_FIRE, animation: 'animation' });
  figure.whenReady(() => {
    if (!fire.isValid) return;
    fire.scale = isBehind ? 1 : figure.node.scaleY;
    fire.y = (figure.bonePosition('body')?.y ?? 0) * fire.scaleY;
  });
}
