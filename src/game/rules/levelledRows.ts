/** Skills, buffs and debuffs have a level-1 row and rows of increments. These functions add them up in a copy. */

export const addSkillProp = adder([
  'triggerConditionNum',
  'triggerWeight',
  'skillEffectRange',
  'isImmunity',
  'currentLifeHurt',
  'cureEffect',
  'cureEffectNum',
  'suckingEffectNum',
  'suckingEffectAdd',
  'suckingEffect',
  'poInvincible',
  'parry',
  'parryHurt',
  'immunePre',
  'bulletId',
  'damageMultiple',
  'bonusDamageNum',
  'bonusRepel',
  'cureAdd',
  'talentNum',
  'debuffWeight',
  'buffWeight',
]);

export const addBuffProp = adder([
  'onceLaye',
  'layerNum',
  'duration',
  'retainLife',
  'bkb',
  'skillHurt',
  'buffEffectInterval',
  'buffEffectRange',
  'cureEffect',
  'buffAttenuationTime',
  'buffAttenuationNum',
  'cureEffectInterval',
  'subBuffRange',
  'animationTime',
  'addAttributesNum',
  'subBuffId',
  'subBuffEffectType',
  'subBuffTarget',
]);

export const addDebuffProp = adder([
  'onceLaye',
  'layerNum',
  'duration',
  'additionalHurt',
  'continuedHurt',
  'skillTimeInterval',
  'skillRange',
  'extraRepel',
  'subBuffRange',
  'animationTime',
  'reduceAttributeNum',
  'subBuffId',
  'subBuffEffectType',
  'subBuffTarget',
]);

export const addPetSkillProp = adder([
  'triggerConditionNum',
  'triggerWeight',
  'isImmunity',
  'currentLifeHurt',
  'maxLifeHurt',
  'additionalRepel',
  'bulletId',
  'bonusDamageNum',
  'talentNum',
  'debuffWeight',
  'buffWeight',
]);

type Summand = number | readonly number[] | undefined;

/** The result changes `base` in place, so `base` must be a copy, never the table's own row. */
function adder(fields: string[]) {
  return <Row extends object>(base: Row, increments?: readonly Partial<Row>[] | null) => {
    const sums = base as Record<string, Summand>;
    for (const row of (increments ?? []) as readonly Record<string, Summand>[]) {
      for (const field of fields) {
        if (row[field] !== undefined) sums[field] = add(sums[field], row[field]);
      }
    }
  };
}

/** Lists are summed element by element, identifiers too, and keep the length of the base. */
function add(base: Summand, increment: Summand): Summand {
  if (typeof increment === 'number') return typeof base === 'object' ? base : (base ?? 0) + increment;
  return typeof base === 'object' ? base.map((value, index) => value + (increment?.[index] ?? 0)) : base;
}
