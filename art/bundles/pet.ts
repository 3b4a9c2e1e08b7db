/** Pictures that only the pets' screens need. */
import { picturesMatching } from '../interface/select';
import type { Bundle, Picture } from '../pack/bundle';
import { deckCrest } from '../screens/hero/pieces';
import { card, gradePlate, offer, pad, paddock, room, shrine } from '../screens/pet/pieces';

const pictures: Record<string, Picture> = {
  ...picturesMatching(/^pet\/(pet_skill_|pet_3[78])/),
  'images/pet/paddock': { width: 720, height: 660, draw: paddock, alone: true },
  'images/pet/deck': { width: 760, height: 48, draw: deckCrest },
  'images/pet/shrine': { width: 260, height: 330, density: 2, draw: shrine },
};

for (const rank of [1, 2, 3, 4, 5, 6, 7]) {
  pictures[`images/pet/pad-${rank}`] = { width: 144, height: 52, draw: () => pad(rank) };
  pictures[`images/pet/grade-${rank}`] = { width: 110, height: 90, draw: () => gradePlate(rank) };
  pictures[`images/pet/card-${rank}`] = { width: 160, height: 204, draw: () => card(rank) };
  pictures[`images/pet/room-${rank}`] = { width: 618, height: 338, density: 1, draw: () => room(rank) };
  if (rank >= 3) pictures[`images/pet/offer-${rank}`] = { width: 192, height: 226, draw: () => offer(rank) };
}

export default { pictures } satisfies Bundle;
