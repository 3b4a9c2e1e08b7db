/** What a skill does when it fires, and to whom. */
import { type BUFF_TYPE, type DEBUFF_TYPE, SKILL_EFFECT_TYPE as DO, SKILL_TARGET as TO } from '#game/data/tables';
import { bulletOf } from '../bullets';

export interface Effect {
  does: DO;
  to: TO;
  /** The buffs, debuffs or shots to choose from: one of them is drawn, by the weights of the skill's row. */
  ids: number[];
}

const giving =
  <Id extends number>(does: DO) =>
  (to: TO, ...given: (Id | Id[])[]): Effect[] =>
    given.map((ids) => ({ does, to, ids: [ids].flat() }));

/** Gives one buff for each argument. From an argument that is a list, one buff is drawn. */
export const gives = giving<BUFF_TYPE>(DO.BUFF);
export const inflicts = giving<DEBUFF_TYPE>(DO.DEBUFF);

/** Hits the enemy, with `damageMultiple` of the skill's row as the factor. */
export const strikes = (): Effect[] => [{ does: DO.DAMAGE, to: TO.ENEMY_HITED, ids: [] }];
export const shoots = (shot: Parameters<typeof bulletOf>[0]): Effect[] => [
  { does: DO.BULLET, to: TO.ENEMY_HITED, ids: [bulletOf(shot)] },
];
export const heals = (to: TO): Effect[] => [{ does: DO.RECOVERY, to, ids: [] }];
/** The heal takes the place of an attack. */
export const healsInstead = (to: TO): Effect[] => [{ does: DO.RECOVERY_NO_ATTACK, to, ids: [] }];
export const stealsLife = (): Effect[] => [{ does: DO.SUCKING, to: TO.OWNER, ids: [] }];
