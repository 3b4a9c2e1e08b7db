/** Each ware as it comes from the anvil. One is fetched while the hammer makes it. */
import { at, thin } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { WARES } from '../screens/blacksmith/pieces';

const large = WARES.map(([uuid, draw]) => [
  `images/blacksmith/large/${uuid}`,
  { width: 310, height: 310, alone: true, draw: () => at(10, 10, thin(draw(), 0.66), 2.9) },
]);

export default { pictures: Object.fromEntries(large) } satisfies Bundle;
