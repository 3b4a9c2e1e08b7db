/** The back of the cards that are dealt when a player draws prizes, and the light round a prize. */
import { solid, star } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { centredPicture } from '../screens/common/centredPicture';
import { beams, cardBack, ring, shine } from '../screens/shop/moments';
import { color } from '../style';

const rosette = () => solid(star(0, 0, 106, 92, 16, 5), '#fff0a8', { cut: 0, deep: color.yellow, width: 5 });

export default {
  pictures: {
    'images/dealing/cardBack': { width: 140, height: 187, draw: () => cardBack(140, 187) },
    'images/dealing/shine': centredPicture(300, 300, () => shine(148)),
    'images/dealing/beams': centredPicture(300, 300, () => beams(148)),
    'images/dealing/ring': centredPicture(220, 220, () => ring(100)),
    'images/dealing/rosette': centredPicture(224, 224, rosette),
  },
} satisfies Bundle;
