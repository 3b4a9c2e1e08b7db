import { expect, test } from 'vitest';
import { equipmentOf } from '#config/equipment';
import { heroRows } from '#config/heroes';
import { pieceAttributes, pieceBonus } from './equipment';
import { heroAttributes } from './heroAttributes';
import { sumOfBonuses, withBonuses } from './heroBonus';

test('shares add within a source and multiply between sources; amounts come on top', () => {
  const bare = { ...heroAttributes(heroRows[0], 1, 1), physicsDamage: 100, magicDamage: 0, life: 1000, critical: 0.25 };
  const equipment = sumOfBonuses([{ damagePre: 0.1, critical: 0.25 }, { damagePre: 0.1 }, { physicsDamagePre: 0.3 }]);
  const statue = { damagePre: 1, lifeLimit: 0.1, life: 5, physicsDamage: 7, magicDamage: 7 };
  expect(withBonuses(bare, [equipment, statue])).toEqual({ ...bare, physicsDamage: 307, life: 1105, critical: 0.5 });
});

test('a piece of equipment brings its affix from the very level that unlocks it', () => {
  const [piece] = equipmentOf(heroRows[0].uuid);
  const [key] = piece.affixAttributes;
  const affixAt = (level: number) => {
    const whole: Record<string, number> = { ...pieceBonus(piece, level) };
    return whole[key] - pieceAttributes(piece, level)[key];
  };
  const expected = [0, piece.affixAttributes10[0], piece.affixAttributes40[0]];
  expect([9, 10, 40].map(affixAt)).toEqual(expected.map((share) => expect.closeTo(share, 5)));
});
