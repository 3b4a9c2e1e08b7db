/** The deeds that quests and achievements ask for, by the deed's name: their words, and where "Go" leads. */
import type { UnlockName } from './unlocks';

/**
 * Where "Go" can lead, by the numbers of the client's `taskJumps.ts`. There is none for the general shop,
 * fights against other players, the pets, the guild and the workshop: quests about them lead to the home screen.
 */
export const JUMP = { home: 1, summon: 5, heroes: 6, chest: 7, modes: 8, stage: 10 };

export interface Chore {
  id: number;
  des: string;
  jump: number;
  unlock?: UnlockName;
}

const chore = (id: number, jump: number, unlock?: UnlockName): Chore => ({ id, des: `TASK_DESC_${id}`, jump, unlock });

/** The id also names the text. 18 is left out: on other servers that text asks the player to share the game. */
export const CHORES = {
  login: chore(1, JUMP.home),
  idleClaim: chore(2, JUMP.chest),
  quickPatrol: chore(3, JUMP.chest),
  fight: chore(4, JUMP.stage),
  summon: chore(5, JUMP.summon),
  wish: chore(6, JUMP.summon, 'artifacts'),
  equipUp: chore(7, JUMP.heroes, 'equipment'),
  shopBuy: chore(8, JUMP.home, 'shop'),
  trial: chore(9, JUMP.modes, 'trials'),
  abyssFloor: chore(10, JUMP.modes, 'abyss'),
  abyssClear: chore(11, JUMP.modes, 'abyss'),
  caveLoot: chore(12, JUMP.modes, 'cave'),
  arenaFight: chore(13, JUMP.home, 'arena'),
  pinnacleFight: chore(14, JUMP.home, 'pinnacle'),
  hatch: chore(15, JUMP.home, 'pets'),
  guildSign: chore(16, JUMP.home, 'guild'),
  forge: chore(17, JUMP.home, 'workshop'),
  dailyTask: chore(19, JUMP.home),
};

export type ChoreName = keyof typeof CHORES;
