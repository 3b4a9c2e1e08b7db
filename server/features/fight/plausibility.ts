/** The client says who has won. The server doubts only what cannot have happened, so an honest win always passes. */
import type { Side } from '#game/data/records';
import type { Player } from '../../player/Player';
import { troopPower } from './troop';

/** The entrance alone takes 650 ms at double speed. */
const SHORTEST_FIGHT_MS = 500;
/** Of the enemy's power. */
const WEAKEST_WINNER = 0.15;

export function couldHaveWon(player: Player, enemy: Side, now: number): boolean {
  const enemyPower = enemy.heroes.reduce((sum, hero) => sum + hero.power, 0);
  if (!player.fightSince || enemy.heroes.length === 0) return false;
  // A clock that was set back meanwhile tells nothing about the fight's length.
  const wasTooQuick = now >= player.fightSince && now - player.fightSince < SHORTEST_FIGHT_MS;
  return !wasTooQuick && troopPower(player) >= enemyPower * WEAKEST_WINNER;
}
