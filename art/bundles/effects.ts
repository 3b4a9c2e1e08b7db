/** Projectiles, hits and all other effects. */
import { type StripOptions, strip } from '../figures/strip';
import type { Bundle } from '../pack/bundle';
import { type Effect, effects } from '../scenery/effects';

/** Projectiles and hits have the scale of the figures' skeletons. */
const scale = 0.5;
const hitShape = [-20, -14, 20, -14, 20, 14, -20, 14];
const hits = ['hit', 'hit-critical', 'slash', 'fire-burst', 'ice-burst', 'lightning', 'poison-puff', 'snow-splat'];
/** A golem's snowballs have the colour of his wool. */
const GOLEM_TINTS = { ball_1: '#ffd0cc', ball_2: '#c4e6ff', ball_3: '#cdf5c8', ball_4: '#e2ccff' };

function uses({ name, shot }: Effect): Record<string, StripOptions> {
  const tints = name.startsWith('snow') ? GOLEM_TINTS : undefined;
  if (shot) return { [`spine/bullet/${name}`]: { scale, hitShape, tints } };
  if (hits.includes(name)) return { [`spine/hit/${name}`]: { scale, animations: ['hit'], tints } };
  return name === 'heal' ? { 'spine/buff/talent_buff_99': { scale } } : { [`spine/effect/${name}`]: {} };
}

export default {
  skeletons: Object.fromEntries(
    effects
      .filter(({ state }) => !state)
      .flatMap((one) => Object.entries(uses(one)).map(([path, options]) => [path, () => strip(one, options)])),
  ),
} satisfies Bundle;
