/** Pictures that only the pinnacle's screens need. */
import { at } from '../interface/draw';
import { picturesMatching } from '../interface/select';
import type { Bundle, Picture } from '../pack/bundle';
import { cloud } from '../scenery/nature';
import { brokenShield, cloudEdge, roof, room, shield, WALLS } from '../screens/pvp/floors';
import { air, ISLANDS, island } from '../screens/pvp/islands';
import { color } from '../style';

const floor = (wall: string): Picture => ({ width: 750, height: 232, alone: true, draw: () => at(24, 0, room(wall)) });
const badge = (draw: () => string): Picture => ({ width: 84, height: 84, draw: () => at(42, 42, draw()) });

const pictures: Record<string, Picture> = {
  ...picturesMatching(/^pvp\//),
  'images/pvp/air': { width: 750, height: 1334, density: 0.7, alone: true, draw: air },
  'images/pvp/cloud': { width: 280, height: 150, draw: () => at(140, 120, cloud(230)) },
  'images/pvp/roof': { width: 750, height: 140, draw: roof },
  'images/pvp/cloudEdge': { width: 750, height: 100, draw: cloudEdge },
  'images/pvp/blue_1': badge(() => shield(color.blue)),
  'images/pvp/red_1': badge(() => shield(color.red)),
  'images/pvp/broken': badge(brokenShield),
};

ISLANDS.forEach((_, index) => {
  const stage = index + 1;
  const draw = () => at(375, 290, island(stage));
  pictures[`images/pvp/island-${stage}`] = { width: 750, height: 420, density: 1.25, alone: true, draw };
  pictures[`images/pvp/tower_bg_${stage}`] = floor(WALLS[index]);
});

export default { pictures } satisfies Bundle;
