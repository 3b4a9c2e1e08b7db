/** What the abyss's buffs and wounds mean in a fight. */
import type { CountById, FightHero } from '#game/data/records';
import { type AbyssBuffRow, ATTRIBUTE_BUFF } from '#game/data/tables';

export const fullLife = ({ attrs }: FightHero) => attrs.find(({ type }) => type === 'life')?.num ?? 0;

/** 0 to 1. Whoever has no entry in `blood` is unhurt. */
export function lifeShare(hero: FightHero, blood: CountById) {
  const left = blood[hero.uuid];
  if (left === undefined) return 1;
  return left <= 0 ? 0 : Math.min(1, left / fullLife(hero));
}

export const hasFallen = (heroId: number, blood: CountById) => (blood[heroId] ?? 1) <= 0;

/** What the buffs add to the heroes' attributes: the fight's `modeBonuses`. */
export const bonusesOf = (gotBuff: readonly number[], buffs: readonly AbyssBuffRow[]) =>
  gotBuff
    .flatMap((id) => buffs.find((row) => row.id === id) ?? [])
    .filter(({ additionType }) => additionType === ATTRIBUTE_BUFF)
    .map((row) => ({ target: row.additionHero[0] ?? '', attributes: row.additionAttribute, nums: row.additionNum }));
