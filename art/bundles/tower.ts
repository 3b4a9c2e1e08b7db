/** Pictures that only the towers' screens need. */
import { at } from '../interface/draw';
import type { Bundle, Picture } from '../pack/bundle';
import { gateRing, whirl } from '../screens/shop/moments';
import { TOWERS } from '../screens/tower/colours';
import { arrow, bunting, cloud, cloudBank, sky, storey, turret } from '../screens/tower/pieces';

const pictures: Record<string, Picture> = {
  'images/tower/sky': { width: 750, height: 1334, density: 0.4, draw: sky },
  'images/tower/cloud': { width: 128, height: 72, draw: () => at(64, 46, cloud()) },
  'images/tower/cloudBank': { width: 730, height: 124, draw: () => at(36, -116, cloudBank()) },
  'images/tower/bunting': { width: 496, height: 34, draw: bunting },
  'images/tower/arrow': { width: 42, height: 38, draw: arrow },
  'images/tower/gate': { width: 200, height: 200, draw: () => at(100, 100, gateRing(), 0.6) },
  'images/tower/whirl': { width: 144, height: 144, draw: () => at(72, 72, whirl(), 0.6) },
};

TOWERS.forEach((tower, index) => {
  pictures[`images/tower/turret-${index + 1}`] = { width: 96, height: 130, draw: () => at(48, 126, turret(tower)) };
  for (const light of ['lit', 'dim'] as const) {
    const draw = () => at(12, 3, storey(tower, light));
    pictures[`images/tower/storey-${index + 1}-${light}`] = { width: 674, height: 293, alone: index > 0, draw };
  }
});

export default { pictures } satisfies Bundle;
