/** What a buff does over time (hits, life loss, healing), and the hit of a debuff at its end. */
import { toSteps } from '../constants';
import { bookLifeLoss } from '../hits/accounts';
import { floatNumber, gainHealth, healingFactor, reduceHpOnly, setHeroHp } from '../hits/health';
import { emptyHit, type HitValues } from '../hits/hitValues';
import { takeHit } from '../hits/takeHit';
import type { BaseHero } from '../unit/BaseHero';
import { isWithin } from '../unit/targeting';
import type { BaseBuff } from './BaseBuff';
import { type BuffInfo, baseAttackOf } from './source';

/** Counts steps; with an interval of 0 it is never due. */
class Timer {
  elapsed = 0;
  private readonly interval: number;

  constructor(seconds: number) {
    this.interval = seconds > 0 ? toSteps(seconds) : Number.POSITIVE_INFINITY;
  }

  dueAtOnce(): this {
    if (Number.isFinite(this.interval)) this.elapsed = this.interval;
    return this;
  }

  tick(): boolean {
    if (++this.elapsed < this.interval) return false;
    this.elapsed = 0;
    return true;
  }
}

export class Periodic {
  private readonly hits: Timer;
  private readonly losses: Timer;
  private readonly heals: Timer;

  constructor(private readonly buff: BaseBuff) {
    const { info } = buff;
    this.hits = new Timer(hitTerms(info).interval);
    this.losses = new Timer(info.lifeLossTime);
    this.heals = new Timer('buffId' in info ? info.cureEffectInterval : 0).dueAtOnce();
  }

  /** Called when the buff is refreshed. The timer of the life loss runs on. */
  restart(): void {
    this.hits.elapsed = 0;
    this.heals.elapsed = 0;
  }

  step(): void {
    const { buff } = this;
    if (this.hits.tick()) strike(buff, reduceHpOnly);
    if (this.losses.tick() && buff.holder?.isInPlay) loseLife(buff, buff.holder);
    if (this.heals.tick() && buff.holder) heal(buff, buff.holder);
  }
}

/** Only a debuff that does not hit over time strikes at its end, and then with a knockback. */
export const hasEndStrike = (info: BuffInfo) =>
  'debuffId' in info && !(info.skillTimeInterval > 0) && Boolean(info.skillRange > 0 || info.skillDamageType);

export function strikeAtEnd(buff: BaseBuff): void {
  if (hasEndStrike(buff.info)) strike(buff, (unit, hitedProp, attacker) => takeHit(unit, { attacker, hitedProp }));
}

function hitTerms(info: BuffInfo) {
  return 'buffId' in info
    ? { interval: info.buffEffectInterval, range: info.buffEffectRange, factor: info.skillHurt }
    : { interval: info.skillTimeInterval, range: info.skillRange, factor: info.continuedHurt };
}

/** Hits the source's enemies in range, or without a range the holder. A pet has no damage to hit with. */
function strike(buff: BaseBuff, hit: (unit: BaseHero, values: HitValues, source: BaseHero) => void): void {
  const { source, holder, battle, location } = buff;
  if (source.isPet) return;
  const { range, factor } = hitTerms(buff.info);
  const inRange = (unit: BaseHero) => unit.camp !== source.camp && isWithin(unit, location.x, range);
  for (const unit of range > 0 ? battle.allPersonList.filter(inRange) : holder ? [holder] : []) {
    const { physicsDamage, magicDamage } = source.live;
    hit(unit, { ...emptyHit(), hitedPhysics: physicsDamage * factor, hitedMagic: magicDamage * factor }, source);
  }
}

/** Takes health directly, past the shield. */
function loseLife({ source, info }: BaseBuff, holder: BaseHero): void {
  const limit = (source.isPet ? source.attack : baseAttackOf(source)) * info.lifeLossLimit;
  const loss = Math.min(holder.base.heroTotalHp * holder.lifeLoss, limit);
  setHeroHp(holder, holder.heroHp - loss);
  floatNumber(holder, -loss);
  bookLifeLoss(holder, loss, source, 'overTime');
}

function heal({ source, info }: BaseBuff, holder: BaseHero): void {
  if (source.isPet || !('buffId' in info)) return;
  gainHealth(holder, baseAttackOf(source) * info.cureEffect * healingFactor(source, holder), source, {
    isCentred: true,
  });
}
