/** A `check` for tests that claim a win without fighting. The troop must still be strong enough, and time must pass. */
import type { FightHero } from '#game/data/records';

let fights = 0;

/** As in real fights, no two are alike. */
export function wonLog(enemies: FightHero[]) {
  const lifeOf = ({ attrs }: FightHero) => attrs.find(({ type }) => type === 'life')?.num;
  const hits = enemies.map((enemy, place) => [100 * enemy.uuid + place, [{ type: 1, reduceHp: lifeOf(enemy) }]]);
  return { ...Object.fromEntries(hits), 0: [{ type: 1, attack: ++fights / 1e6 }] };
}
