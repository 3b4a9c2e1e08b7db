/** Pictures that only the fight screen and its statistics need. */
import type { Bundle } from '../pack/bundle';
import { petWindow, skillBand } from '../screens/fight/pets';
import { cardBack, cardTop, cloud, darkLamp, scorePlate, versusStar } from '../screens/fight/pieces';
import { color } from '../style';

const cards = [1, 2, 3, 4, 5].flatMap((q) => [
  [`images/fight/card-${q}`, cardBack(q)],
  [`images/fight/cardTop-${q}`, cardTop(q)],
]);

export default {
  pictures: {
    'images/fight/plate-mine': scorePlate(color.blue),
    'images/fight/plate-other': scorePlate(color.red),
    'images/fight/pet-mine': petWindow(color.blue),
    'images/fight/pet-other': petWindow(color.red),
    'images/fight/band-mine': skillBand(color.blue),
    'images/fight/band-other': skillBand(color.red),
    'images/fight/versus': versusStar,
    'images/fight/lamp-dark': darkLamp,
    'images/fight/cloud': cloud,
    ...Object.fromEntries(cards),
  },
} satisfies Bundle;
