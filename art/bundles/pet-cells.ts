/** The pets as still pictures: in the window of a fight, and in a cell with its rank. */
import { pets } from '#config/pets';
import { portrait } from '../figures/index';
import { petNamed } from '../figures/petKin';
import { at } from '../interface/draw';
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { petInWindow } from '../screens/fight/pets';

const pictures = pets.flatMap(({ uuid, petCartoon }) => {
  const figure = () => portrait(petNamed(petCartoon));
  return [
    [`images/pet/fight/petId_${uuid}`, petInWindow(figure)],
    [`images/pet/atlas/pet_${uuid}`, { width: 150, height: 150, draw: () => at(75, 128, figure(), 0.52) }],
  ];
});

export default {
  pictures: { ...Object.fromEntries(pictures), ...picturesMatching(/^pet\/pet_(q|info_qb)_/) },
} satisfies Bundle;
