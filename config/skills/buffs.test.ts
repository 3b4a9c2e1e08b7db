/** What each buff and debuff of the sample game does, and to which side. */
import { expect, test } from 'vitest';
import { KNIGHT, Sandbox, VAMPIRE } from '#game/battle/rules/fixtures';
import { loseHealth } from '#game/battle/rules/hits/health';
import { tablesWith } from '#game/battle/rules/skillFixtures';
import type { BaseHero } from '#game/battle/rules/unit/BaseHero';
import { type Attributes, BUFF_ASSORT, BUFF_TYPE, DEBUFF_TYPE } from '#game/data/tables';
import { BOSS_TOUGHNESS } from '../classes';
import { configFile as file } from '../index';

const { BUFF, DEBUFF } = BUFF_ASSORT;
const tables = tablesWith({ buffs: file.heroBuffs, debuffs: file.heroDebuffs });

const idsOf = (kind: BUFF_ASSORT, ids: typeof BUFF_TYPE | typeof DEBUFF_TYPE) =>
  Object.entries(ids).flatMap(([name, id]) => (Number(id) > 0 ? { kind, name, id: Number(id) } : []));
const ALL = [...idsOf(BUFF, BUFF_TYPE), ...idsOf(DEBUFF, DEBUFF_TYPE)];

/** Longer than any stun, and than the fuse of any bomb. */
const SECONDS = 3;
/** The stats of which more is worse. */
const BURDENS = ['ready', 'additionalHurt', 'push', 'stun'];
/** What a buff costs the unit that holds it. */
const PRICES: Record<string, string | undefined> = {
  KUANG_BAO: 'additionalHurt',
  XUEZHI_QIYUE: 'health',
  /** Saves a dying unit, which is left with 1 health. */
  BU_QU: 'health',
};

/** Two friends and an enemy, who have some of every attribute and do not fight. */
function stage() {
  const battle = new Sandbox({ tables });
  const some: Partial<Attributes> = { magicDamage: 100, attackRange: 100 };
  for (const key of ['physicsResist', 'magicResist', 'repelResist', 'critical', 'criticalHurt'] as const)
    some[key] = 0.4;
  for (const key of ['heal', 'reduceHurt', 'finalHurt', 'toughness'] as const) some[key] = 0.2;
  const stand = (heroId: number, camp: 1 | 2, x: number) => {
    const unit = battle.stand(heroId, camp, x, some);
    return Object.assign(unit, { isJoining: true, heroHp: unit.heroHp / 2 });
  };
  const units = { holder: stand(KNIGHT, 1, 0), friend: stand(VAMPIRE, 1, -50), enemy: stand(VAMPIRE, 2, 105) };
  const give = (kind: BUFF_ASSORT, id: number) =>
    units.holder.buffController.receive(kind === BUFF ? units.friend : units.enemy, kind, id);
  return { battle, ...units, give };
}

const conditionOf = ({ live, additionalHp, additionalRepelPer, isStunned, buffController }: BaseHero) => ({
  ...live,
  shield: additionalHp,
  push: additionalRepelPer,
  stun: Number(isStunned),
  ward: Number(buffController.getIsBKB()),
});

/** The stats shortly after the buff has come, and the health some seconds later. */
function courseOf(buff?: { kind: BUFF_ASSORT; id: number }) {
  const { battle, holder, friend, enemy, give } = stage();
  if (buff) give(buff.kind, buff.id);
  battle.run(0.1);
  const conditions = [holder, friend, enemy].map(conditionOf);
  battle.run(SECONDS);
  return [holder, friend, enemy].map(({ heroHp }, index) => ({ ...conditions[index], health: heroHp }));
}

test('each buff helps the side of its holder, and each debuff harms it', () => {
  const usual = courseOf();
  const faults = ALL.flatMap(({ kind, name, id }) => {
    const changes = courseOf({ kind, id }).flatMap((condition, index) =>
      (Object.keys(condition) as (keyof typeof condition)[]).flatMap((key) => {
        const gain = condition[key] - usual[index][key];
        const isBetter = gain > 0 !== BURDENS.includes(key);
        const isEnemy = index === 2;
        const helps = isBetter !== isEnemy;
        return gain === 0 ? [] : [{ key, helps }];
      }),
    );
    if (changes.length === 0) return `${BUFF_ASSORT[kind]} ${name} does nothing`;
    const price = PRICES[name.replace('_ELITE', '')];
    return changes
      .filter(({ key, helps }) => helps !== (kind === BUFF) && key !== price)
      .map(({ key }) => `${BUFF_ASSORT[kind]} ${name} changes "${key}" for the wrong side`);
  });
  expect(faults).toEqual([]);
});

test('no buff or debuff changes its effect, or acts a second time, when its holder gets another one', () => {
  const changed = ALL.filter(({ kind, id }) => {
    const { holder, give } = stage();
    give(kind, id);
    loseHealth(holder, 50);
    const state = () => JSON.stringify([holder.heroHp, conditionOf(holder)]);
    const before = state();
    // An aura, which does nothing to its holder itself.
    give(BUFF, BUFF_TYPE.ZHILIAO_GUANGHUAN);
    return state() !== before;
  });
  expect(changed.map(({ name }) => name)).toEqual([]);
});

test.each([
  ['nobody', SECONDS, 0],
  ['no boss', 0.5, BOSS_TOUGHNESS],
])('%s is stunned for %d seconds', (_, seconds, toughness) => {
  const endless = ALL.filter(({ kind, id }) => {
    const { battle, holder, give } = stage();
    holder.base.toughness = toughness;
    give(kind, id);
    if (holder.isStunned) battle.run(seconds);
    return holder.isStunned;
  });
  expect(endless.map(({ name }) => name)).toEqual([]);
});

test('attributes change by a share, and a buff lasts long enough to be seen', () => {
  const buffs = file.heroBuffs.filter(({ buffLevel }) => buffLevel === 1);
  expect(buffs.filter(({ duration, addAttributesNum }) => duration < 0.8 || Math.max(...addAttributesNum) > 1)).toEqual(
    [],
  );
  const debuffs = file.heroDebuffs.filter(({ debuffLevel }) => debuffLevel === 1);
  expect(
    debuffs.filter(({ duration, reduceAttributeNum }) => duration < 0.4 || Math.max(...reduceAttributeNum) > 1),
  ).toEqual([]);
});
