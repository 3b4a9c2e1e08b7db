/** What a skill does when it fires, and to whom. */
import { type BUFF_TYPE, type DEBUFF_TYPE, SKILL_EFFECT_TYPE as DO, SKILL_TARGET as TO } from '#game/data/tables';
import { bulletOf } from '../bullets';

export interface Effect {
  does: DO;
  to: TO;
  /** Of the buff, debuff or shot. */
  ids: number[];
}

const giving =
  <Id extends number>(does: DO) =>
  (to: TO, ...given: (Id | Id[])[]): Effect[] =>
    given.map((ids) => ({ does, to, ids: [ids].flat() }));

/** All of these. Of a list among them one is drawn, by the row's weights. */
export const gives = giving<BUFF_TYPE>(DO.BUFF);
export const inflicts = giving<DEBUFF_TYPE>(DO.DEBUFF);

/** The row's `damageMultiple` says how hard. */
export const strikes = (): Effect[] => [{ does: DO.DAMAGE, to: TO.ENEMY_HITED, ids: [] }];
export const shoots = (shot: Parameters<typeof bulletOf>[0]): Effect[] => [
  { does: DO.BULLET, to: TO.ENEMY_HITED, ids: [bulletOf(shot)] },
];
export const heals = (to: TO): Effect[] => [{ does: DO.RECOVERY, to, ids: [] }];
/** In place of an attack. */
export const healsInstead = (to: TO): Effect[] => [{ does: DO.RECOVERY_NO_ATTACK, to, ids: [] }];
export const stealsLife = (): Effect[] => [{ does: DO.SUCKING, to: TO.OWNER, ids: [] }];
