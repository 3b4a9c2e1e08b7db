/** The treasure hunt and the holiday's boxes. */
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { centredPicture } from '../screens/common/centredPicture';
import { bolt, chart, glass, water } from '../screens/gift/treasureHunt';

export default {
  pictures: {
    ...picturesMatching(/^gift\/nationalDay\//),
    'images/holiday/chart': { width: 614, height: 622, density: 1, draw: chart },
    'images/holiday/glass': centredPicture(244, 244, () => glass(116)),
    'images/holiday/water': { width: 464, height: 250, density: 1, draw: () => water(232, 250) },
    'images/holiday/bolt': { width: 300, height: 90, draw: bolt },
  },
} satisfies Bundle;
