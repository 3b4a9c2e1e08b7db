/** The reindeer, and what stands on the square of the snow festival. */
import { at } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { centredPicture } from '../screens/common/centredPicture';
import { burrow, calendarBoard, sledge } from '../screens/festival/pieces';
import { reindeer } from '../screens/festival/reindeer';

export default {
  pictures: {
    'images/festival/reindeer-hungry': { ...centredPicture(400, 450, () => reindeer('hungry'), 440), density: 1.8 },
    'images/festival/reindeer-fed': centredPicture(400, 450, () => reindeer('fed'), 440),
    'images/festival/burrow': centredPicture(320, 200, burrow, 184),
    'images/festival/calendar': centredPicture(160, 170, calendarBoard, 164),
    'images/festival/sledge': { width: 750, height: 96, draw: () => at(36, 14, sledge(664)) },
  },
} satisfies Bundle;
