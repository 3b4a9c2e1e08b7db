/** What each attribute key of a buff or debuff does to its holder. Unknown keys do nothing. */
import { bookLifeLoss } from '../hits/accounts';
import { floatNumber, setHeroHp, setShield } from '../hits/health';
import type { BaseHero } from '../unit/BaseHero';
import type { Stats } from '../unit/stats';
import type { BaseBuff } from './BaseBuff';
import { baseAttackOf, cureEffectOf } from './source';

type Effect = (unit: BaseHero, amount: number, buff: BaseBuff) => void;
/** `raise` is what the attribute does in a buff, `lower` in a debuff. */
type Attribute = { raise?: Effect; lower?: Effect };

/** The lowest factor on the attack speed: at 0 a wind-up would never end. */
const SLOWEST = 0.001;
const NO_FLOOR = Number.NEGATIVE_INFINITY;

/** Adds the amount to a stat, or takes it away. `worth` converts it first, for example from a share into points. */
function stat(name: keyof Stats, floor = 0, worth = (_: BaseHero, amount: number, _buff: BaseBuff) => amount) {
  return {
    raise(unit, amount, buff) {
      unit.live[name] += worth(unit, amount, buff);
    },
    lower(unit, amount, buff) {
      unit.live[name] = Math.max(floor, unit.live[name] - worth(unit, amount, buff));
    },
  } satisfies Attribute;
}

const ofBase = (name: keyof Stats) => stat(name, 1, ({ base }, amount) => base[name] * amount);

/** A debuff leaves alone the kind of damage that the unit does not deal. */
function damage(form: (name: keyof Stats) => Required<Attribute>, ...names: (keyof Stats)[]): Attribute {
  const forms = names.map((name) => ({ name, ...form(name) }));
  return {
    raise(...given) {
      for (const { raise } of forms) raise(...given);
    },
    lower(unit, amount, buff) {
      for (const { name, lower } of forms) if (unit.live[name] > 0) lower(unit, amount, buff);
    },
  };
}

/** The debuff does the same with the amount negated. */
const signed = (raise: Effect): Attribute => ({ raise, lower: (unit, amount, buff) => raise(unit, -amount, buff) });
const alike = (raise: Effect): Attribute => ({ raise, lower: raise });
const flat = (name: keyof Stats) => stat(name, 1);
const share = (name: keyof Stats) =>
  signed(({ live }, amount) => {
    live[name] = Math.min(1, Math.max(0, live[name] + amount));
  });

const raiseMaximum: Effect = (unit, amount, buff) => {
  unit.live.heroTotalHp = unit.base.heroTotalHp * (1 + amount);
  if (buff.hasApplied) return;
  setHeroHp(unit, unit.heroHp + unit.base.heroTotalHp * amount);
};

const cutMaximum: Effect = (unit, amount) => {
  const cut = unit.heroTotalHp * amount;
  unit.live.heroTotalHp = Math.max(1, unit.heroTotalHp - cut);
  setHeroHp(unit, unit.heroHp - cut);
};

const takeShareOfHealth: Effect = (unit, amount, { info, source }) => {
  const limit = 'debuffId' in info ? baseAttackOf(source) * info.lifePreLossLimit : 0;
  const loss = Math.max(0, Math.min(unit.heroHp * amount, limit));
  setHeroHp(unit, unit.heroHp - loss);
  floatNumber(unit, -loss);
  bookLifeLoss(unit, loss, source, 'once');
};

const PLAIN = [
  'repelResist',
  'repelEffectPre',
  'physicsResist',
  'magicResist',
  'critical',
  'criticalHurt',
  'physicsPenetration',
  'magicPenetration',
  'criticalResist',
  'hurtResist',
  'cureEffect',
  'sucking',
  'rebound',
] as const;

export const ATTRIBUTES: Record<string, Attribute | undefined> = {
  ...Object.fromEntries(PLAIN.map((name) => [name, stat(name)])),
  physicsDamage: damage(flat, 'physicsDamage'),
  magicDamage: damage(flat, 'magicDamage'),
  damage: damage(flat, 'physicsDamage', 'magicDamage'),
  physicsDamagePre: damage(ofBase, 'physicsDamage'),
  magicDamagePre: damage(ofBase, 'magicDamage'),
  damagePre: damage(ofBase, 'physicsDamage', 'magicDamage'),
  movingSpeed: flat('moveSpeed'),
  movingSpeedPre: ofBase('moveSpeed'),
  repel: stat('repelNum', NO_FLOOR),
  reduceRepelResist: { raise: stat('repelResist', NO_FLOOR).lower },
  attackRange: stat('attackRange', NO_FLOOR),
  attackRangePre: signed(({ live }, amount) => {
    live.attackRange *= 1 + amount;
  }),
  attackSpeedPre: signed(({ live }, amount) => {
    live.ready /= Math.max(SLOWEST, 1 + amount);
  }),
  heal: stat('heal', -1),
  lifeRecovery: stat('lifeRecovery', 0, (_, amount, { source }) => amount * (1 + cureEffectOf(source))),
  finalLifeRecovery: stat('RecoveryF'),
  finalHurt: stat('damageF'),
  toughness: share('toughness'),
  reduceHurt: share('reduceDamegeF'),
  additionalHurt: alike(stat('additionalHurt').raise),

  // The following change the unit itself. Rebuilding the live stats does not undo that, but applies them once more.
  life: signed((unit, amount) => setHeroHp(unit, unit.heroHp + amount)),
  lifePre: signed((unit, amount) => setHeroHp(unit, unit.heroHp * (1 + amount))),
  lifePreLoss: { lower: takeShareOfHealth },
  shield: { raise: (unit, amount) => setShield(unit, unit.heroTotalHp * amount) },
  hpMax: { raise: raiseMaximum, lower: cutMaximum },
  lifeLimit: { raise: raiseMaximum },
  lifeLoss: alike((unit, amount) => {
    unit.lifeLoss = amount;
  }),
  extraRepel: {
    lower(unit, amount) {
      unit.additionalRepelPer = amount;
    },
  },
};

export function applyAttributes(buff: BaseBuff, holder: BaseHero): void {
  const { info, traits, hasApplied } = buff;
  const isDue = (key: string) => !hasApplied || !(traits.appliesOnce === 'all' || traits.appliesOnce?.includes(key));
  const deal = (way: keyof Attribute, key: string, amount = 0) => {
    if (isDue(key)) ATTRIBUTES[key]?.[way]?.(holder, amount, buff);
  };
  if ('buffId' in info) {
    if (info.retainLife > 0 && isDue('retainLife')) setHeroHp(holder, info.retainLife);
    const left = (amount: number) =>
      traits.decays ? Math.max(0, amount - buff.decayCount * info.buffAttenuationNum) : amount;
    for (const [i, key] of info.addAttributes.entries()) deal('raise', key, left(info.addAttributesNum[i] ?? 0));
    return;
  }
  if (info.extraRepel > 0) deal('lower', 'extraRepel', info.extraRepel);
  if (info.additionalHurt > 0) deal('lower', 'additionalHurt', info.additionalHurt);
  for (const [i, key] of info.reduceAttribute.entries()) deal('lower', key, info.reduceAttributeNum[i]);
}
