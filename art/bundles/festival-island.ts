/** The islands of the New Year, and who lives on them. */
import { at, thin } from '../interface/draw';
import { iconAt } from '../interface/icons';
import type { Bundle } from '../pack/bundle';
import { islet } from '../scenery/nature';
import { sheep } from '../scenery/things';
import { centredPicture } from '../screens/common/centredPicture';
import { wishingWell } from '../screens/festival/well';
import { airship } from '../screens/newYear/airship';

const well = (granted: boolean) => ({ ...centredPicture(500, 630, () => wishingWell({ granted }), 460), alone: true });
const things = ['wishingWell', 'calendar', 'lantern', 'present'].map((name) => [
  `images/festival/${name}-large`,
  centredPicture(124, 124, () => thin(iconAt(name, 0, 0, 112), 0.82)),
]);

export default {
  pictures: {
    'images/festival/islet': centredPicture(360, 240, () => islet({ width: 330, depth: 165 }), 50),
    'images/festival/lawn': { ...centredPicture(660, 270, () => islet({ width: 620, depth: 190 }), 60), density: 1 },
    'images/festival/sheep': centredPicture(130, 110, sheep, 100),
    'images/festival/airship': centredPicture(460, 350, () => at(0, 0, airship(), 0.74), 150),
    'images/festival/well-waiting': well(false),
    'images/festival/well-granted': well(true),
    ...Object.fromEntries(things),
  },
} satisfies Bundle;
