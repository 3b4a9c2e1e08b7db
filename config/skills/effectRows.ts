/** How the rows of buffs and debuffs are made: level 1, the levels that skill upgrades add, and the elite copy. */
import { type BuffRow, type DebuffRow, SUB_BUFF_EFF_TYPE } from '#game/data/tables';
import { toDecimals } from '../numbers';

/** Each upgrade of a skill or a buff adds this share of its growing value. */
export const UPGRADE_SHARE = 0.2;
const UPGRADE_LEVELS = [2, 3, 4];
const ELITE_FACTOR = 1.4;
/** Seconds, more than any fight lasts. */
export const WHOLE_FIGHT = 999;

type Numeric<Row> = { [Key in keyof Row]: Row[Key] extends number | number[] ? Key : never }[keyof Row];
/** `grows` names the field that upgrades raise; of a list they raise the first entry. */
export type Recipe<Row> = Partial<Row> & { grows?: Numeric<Row> };

/** Unless a recipe says otherwise, a unit holds one stack, which each new application keeps fresh. */
const USUAL = { isOverlying: 1, onceLaye: 1, layerNum: 1, sureRefresh: 1, animationTime: WHOLE_FIGHT };

export const aura = (subBuff: number, target: number, subBuffRange: number) => ({
  isMainBuff: 1,
  subBuffId: [subBuff],
  subBuffEffectType: [SUB_BUFF_EFF_TYPE.IN_SCOPE],
  subBuffTarget: [target],
  subBuffRange,
});

/** One field of a row, times `factor`. In a list this goes for the first entry; the others are taken times `rest`. */
export function scaled<Row extends object>(row: Row, field: keyof Row | undefined, factor: number, rest = 0) {
  const value = field && row[field];
  const times = (one: number, index = 0) => toDecimals(one * (index ? rest : factor), 3);
  if (!field) return {};
  return { [field]: Array.isArray(value) ? value.map(times) : times(Number(value)) };
}

interface Side<Row> {
  blank: Row;
  /** The ids by name; an elite copy bears its base's name and "_ELITE". */
  ids: Record<string, number | string>;
  identify(id: number, level: number): Partial<Row>;
}

export function effectRows<Row extends BuffRow | DebuffRow>(
  recipes: Record<string, Recipe<Row>>,
  side: Side<Row>,
): Row[] {
  const { blank, ids, identify } = side;
  const eliteOf = (id: number) => Number(ids[`${ids[id]}_ELITE`] ?? 0);
  return Object.entries(recipes).flatMap(([name, { grows, ...fields }]) => {
    const id = Number(ids[name]);
    const base: Row = { ...blank, ...USUAL, ...fields, ...identify(id, 1) };
    const levels = (grows ? UPGRADE_LEVELS : []).map((level) => ({
      ...blank,
      ...('addAttributes' in base && { addAttributes: base.addAttributes }),
      ...scaled(base, grows, UPGRADE_SHARE),
      ...identify(id, level),
    }));
    if (!eliteOf(id)) return [base, ...levels];
    const stronger = scaled(base, grows ?? 'duration', ELITE_FACTOR, 1);
    return [
      base,
      ...levels,
      { ...base, ...stronger, subBuffId: base.subBuffId.map(eliteOf), ...identify(eliteOf(id), 1) },
    ];
  });
}

/** The names of all buffs or debuffs but the elite copies, whose rows follow from these. */
export type BaseName<Ids> = Exclude<keyof Ids, 'NONE' | `${string}_ELITE` | number>;
