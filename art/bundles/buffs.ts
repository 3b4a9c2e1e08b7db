/** What buffs look like on their holders, in the scale of the figures' skeletons. A buff's `buffRes` names its look. */
import { strip } from '../figures/strip';
import type { Bundle } from '../pack/bundle';
import { effects } from '../scenery/effects';

/** Buffs that linger or transform their holder play other animations, so every look has them all. */
const animations = ['animation', 'animation1', 'animation2', 'appear', 'walk'];

const pathOf = (name: string) => (name === 'blaze' ? 'spine/hero/heroes_spine_shields_6_fire' : `spine/buff/${name}`);

export default {
  skeletons: Object.fromEntries(
    effects.filter(({ state }) => state).map((one) => [pathOf(one.name), () => strip(one, { scale: 0.5, animations })]),
  ),
} satisfies Bundle;
