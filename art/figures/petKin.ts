/** All pets: the six breeds, and their relatives in other colours. */
import { pets } from './beasts';
import { petBodies } from './creatures/pets';
import type { Recipe } from './types';

const RELATIVES: Record<string, [breed: string, coat: string, trim: string]> = {
  pepita: ['lumi', '#ff9fb5', '#fff6e8'],
  crumpet: ['mochi', '#e8b27c', '#a86a44'],
  drip: ['brew', '#cfe0a8', '#9aa7b8'],
  minty: ['bizz', '#8fe0c0', '#2f5a5e'],
  soot: ['mochi', '#7d7590', '#ffb84a'],
  wobble: ['lumi', '#8fd0ff', '#fff3a0'],
  fizz: ['bizz', '#ff9a6b', '#5a3a8c'],
  omelette: ['nugget', '#9fd8ff', '#ffe9a8'],
  earl: ['brew', '#d9a0f0', '#3f8f6a'],
  cloudia: ['mochi', '#c8e8ff', '#7a8fe8'],
  clementine: ['nugget', '#ff9a3c', '#ffe0a0'],
  jam: ['lumi', '#ff7a8a', '#fff0b8'],
  pearl: ['mochi', '#ffd6e6', '#c04f7a'],
  sting: ['bizz', '#f2644b', '#3b1d2e'],
  ember: ['puff', '#f2644b', '#ffd98a'],
  majesty: ['bizz', '#ffb1e0', '#6a2f7a'],
  samovar: ['brew', '#ffd0b0', '#c2377a'],
  nocturne: ['puff', '#6f5ad0', '#ffe27a'],
  aurora: ['lumi', '#45d0c0', '#ffffff'],
  bun: ['mochi', '#ffd23c', '#e8791c'],
};

const isPetBody = (body: string): body is keyof typeof petBodies => body in petBodies;

export const allPets: Recipe[] = pets.flatMap((breed) => [
  breed,
  ...Object.entries(RELATIVES).flatMap(([id, [parent, coat, trim]]): Recipe[] => {
    if (parent !== breed.id || !('look' in breed)) return [];
    const [body] = breed.look;
    return isPetBody(body) ? [{ ...breed, id, look: [body, coat, trim] }] : [];
  }),
]);

export function petNamed(id: string): Recipe {
  const pet = allPets.find((one) => one.id === id);
  if (!pet) throw new Error(`There is no pet "${id}".`);
  return pet;
}
