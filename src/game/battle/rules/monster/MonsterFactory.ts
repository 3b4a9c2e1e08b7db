/** Puts a simple monster into a battle. */
import type { Battle } from '../Battle';
import { Monster, type MonsterData } from './Monster';

export const MonsterFactory = {
  createMonster(data: MonsterData, battle: Battle): Monster {
    const monster = new Monster(data, battle);
    battle.addActor(monster);
    return monster;
  },
};
