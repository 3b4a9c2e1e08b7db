/** Large pictures of the wares, shown as they come from the anvil. Each loads while the hammer is still at work. */
import { at, thin } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { WARES } from '../screens/blacksmith/pieces';

const large = WARES.map(([uuid, draw]) => [
  `images/blacksmith/large/${uuid}`,
  { width: 310, height: 310, alone: true, draw: () => at(10, 10, thin(draw(), 0.66), 2.9) },
]);

export default { pictures: Object.fromEntries(large) } satisfies Bundle;
