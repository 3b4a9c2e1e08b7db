import { expect, test } from 'vitest';
import { heroRows } from '#config/heroes';
import { heroAttributes } from './heroAttributes';
import { sumOfBonuses, withBonuses } from './heroBonus';

test('shares add within a source and multiply between sources; amounts come on top', () => {
  const bare = { ...heroAttributes(heroRows[0], 1, 1), physicsDamage: 100, magicDamage: 0, life: 1000, critical: 0.25 };
  const equipment = sumOfBonuses([{ damagePre: 0.1, critical: 0.25 }, { damagePre: 0.1 }, { physicsDamagePre: 0.3 }]);
  const statue = { damagePre: 1, lifeLimit: 0.1, life: 5, physicsDamage: 7, magicDamage: 7 };
  expect(withBonuses(bare, [equipment, statue])).toEqual({ ...bare, physicsDamage: 307, life: 1105, critical: 0.5 });
});
