/** How the rows of buffs and debuffs are made: level 1, the levels that skill upgrades add, and the elite copy. */
import { type BuffRow, type DebuffRow, SUB_BUFF_EFF_TYPE } from '#game/data/tables';
import { toPlaces } from '../numbers';

/** Each upgrade of a skill or a buff adds this share of its growing value. */
export const UPGRADE_SHARE = 0.2;
const UPGRADE_LEVELS = [2, 3, 4];
const ELITE_FACTOR = 1.4;
/** Longer than any fight. */
export const WHOLE_FIGHT = 999;

type Numeric<Row> = { [Key in keyof Row]: Row[Key] extends number | number[] ? Key : never }[keyof Row];
/** `grows` names the field that upgrades raise; of a list they raise the first entry. */
export type Recipe<Row> = Partial<Row> & { grows?: Numeric<Row> };

const BLANK = {
  isOverlying: 0,
  onceLaye: 0,
  layerNum: 0,
  sureRefresh: 0,
  duration: 0,
  controlSkillJudge: 0,
  cleanDebuff: 0,
  skillDamageType: 0,
  lifeLossTime: 0,
  lifeLossLimit: 0,
  isMainBuff: 0,
  subBuffId: [],
  subBuffEffectType: [],
  subBuffTarget: [],
  subBuffRange: 0,
  buffRes: '',
  animationTime: 0,
};

export const BLANK_BUFF: BuffRow = {
  ...BLANK,
  buffId: 0,
  buffLevel: 1,
  buffNum: 0,
  addAttributes: [],
  addAttributesNum: [],
  retainLife: 0,
  bkb: 0,
  skillHurt: 0,
  buffEffectInterval: 0,
  buffEffectRange: 0,
  cureEffect: 0,
  cureEffectInterval: 0,
  buffAttenuationTime: 0,
  buffAttenuationNum: 0,
};

export const BLANK_DEBUFF: DebuffRow = {
  ...BLANK,
  debuffId: 0,
  debuffLevel: 1,
  debuffNum: 0,
  reduceAttribute: [],
  reduceAttributeNum: [],
  additionalHurt: 0,
  continuedHurt: 0,
  skillTimeInterval: 0,
  skillRange: 0,
  extraRepel: 0,
  lifePreLossLimit: 0,
};

/** Unless a recipe says otherwise, a unit holds one stack, which each new application keeps fresh. */
const USUAL = { isOverlying: 1, onceLaye: 1, layerNum: 1, sureRefresh: 1, animationTime: WHOLE_FIGHT };

export const aura = (subBuff: number, target: number, subBuffRange: number) => ({
  isMainBuff: 1,
  subBuffId: [subBuff],
  subBuffEffectType: [SUB_BUFF_EFF_TYPE.IN_SCOPE],
  subBuffTarget: [target],
  subBuffRange,
});

/** The one field, multiplied; of a list only the first entry is, and the others get `rest` times theirs. */
export function scaled<Row extends object>(row: Row, field: keyof Row | undefined, factor: number, rest = 0) {
  const value = field && row[field];
  const times = (one: number, index = 0) => toPlaces(one * (index ? rest : factor), 3);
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

export type BaseName<Ids> = Exclude<keyof Ids, 'NONE' | `${string}_ELITE` | number>;
