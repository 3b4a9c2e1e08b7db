/**
 * Bodies without arms, such as those of slimes, bats and pets. Each names its parts, the joints that they are drawn
 * around (`at`), the place of its eyes, and how it falls. The body bone is the middle of the creature.
 */
import { eventBodies } from './creatures/events';
import { monsterBodies } from './creatures/monsters';
import { petBodies } from './creatures/pets';

export type { Creature } from './creatures/parts';

export const creatures = { ...monsterBodies, ...eventBodies, ...petBodies };
