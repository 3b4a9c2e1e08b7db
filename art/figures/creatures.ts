/**
 * Bodies without arms: slimes, bats, pets. Each gives its parts around their joints (`at`, from the parent bone)
 * and where its eyes stand on the head bone, and how it goes down. The body bone is the middle of the creature.
 */
import { eventBodies } from './creatures/events';
import { monsterBodies } from './creatures/monsters';
import { petBodies } from './creatures/pets';

export type { Creature } from './creatures/parts';

export const creatures = { ...monsterBodies, ...eventBodies, ...petBodies };
