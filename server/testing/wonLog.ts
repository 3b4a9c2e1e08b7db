/** A `check` for tests that claim a win without fighting. The troop must still be strong enough, and time must pass. */
import type { FightHero } from '#game/data/records';

export function wonLog(enemies: FightHero[]) {
  const lifeOf = ({ attrs }: FightHero) => attrs.find(({ type }) => type === 'life')?.num;
  return Object.fromEntries(
    enemies.map((enemy, place) => [100 * enemy.uuid + place, [{ type: 1, reduceHp: lifeOf(enemy) }]]),
  );
}
