/** When a hero's skill fires. */
import { SKILL_TRIGGER as ON, type SkillRow } from '#game/data/tables';
import { HERO_OCCUPATION, toSteps } from '../constants';
import type { BaseHero } from '../unit/BaseHero';

const AT_START = [ON.BEGIN, ON.BEGIN_SECOND, ON.BEGIN_SECOND_ONCE, ON.BEGIN_ATTACK];
const TIMED = [ON.SECOND, ON.BEGIN_SECOND, ON.BEGIN_SECOND_ONCE];

export class Trigger {
  readonly kind: ON;
  readonly firesAtStart: boolean;
  readonly firesAtDeath: boolean;
  /** The target of the last swing. */
  enemy?: BaseHero;
  attackTimes = 0;

  private readonly isTimed: boolean;
  private readonly hasLastTime: boolean;
  private readonly threshold: number;
  private triggerTimes = 0;
  private bloodLoss = 0;
  /** In steps. It runs down only for the timed kinds, but any skill fires in every step in which it is 0. */
  private coolDown: number;

  constructor(
    private readonly info: SkillRow,
    private readonly owner: BaseHero,
  ) {
    this.kind = info.triggerCondition;
    this.threshold = info.triggerConditionNum;
    this.firesAtStart = AT_START.includes(this.kind);
    this.firesAtDeath = this.kind === ON.DEADLY || this.kind === ON.DIE;
    this.isTimed = TIMED.includes(this.kind);
    this.hasLastTime = this.kind === ON.BEGIN_SECOND_ONCE;
    this.coolDown = this.isTimed && this.firesAtStart ? 0 : this.fullCoolDown;
  }

  /** Whether the skill fires now. Asked at the start, at an attack and at death. */
  skillCanTrigger(): boolean {
    const { owner, enemy, threshold } = this;
    const isFirst = this.triggerTimes === 0;
    if ((this.info.isTriggerTimes === 0 && !isFirst) || this.isSpent) return false;
    if (this.isTimed) return this.coolDown <= 0;
    if (this.firesAtDeath) return owner.heroHp <= 0;
    switch (this.kind) {
      case ON.BEGIN:
        return isFirst;
      case ON.ATTACK:
        return this.isLucky();
      case ON.BEGIN_ATTACK:
        return isFirst || this.isLucky();
      case ON.BLOOD_LOSE:
        return this.bloodLoss >= threshold;
      case ON.ATTACK_TIME:
        return this.attackTimes >= threshold;
      case ON.ATTACK_HP_HIGHER:
        return !!enemy && enemy.healthShare > threshold;
      case ON.ATTACK_HP_LOWER:
        return !!enemy && enemy.healthShare < threshold;
      case ON.ATTACK_WARRIOR:
        return enemy?.heroOccu === HERO_OCCUPATION.WARRIOR && this.isLucky();
      default:
        return this.isHealthPast();
    }
  }

  /** Notes that the skill has fired. */
  skillTrigger(): void {
    this.triggerTimes++;
    if (this.isTimed) this.coolDown = this.fullCoolDown;
    if (this.kind === ON.ATTACK_TIME) this.attackTimes = 0;
    if (this.kind === ON.BLOOD_LOSE) this.bloodLoss -= this.threshold;
  }

  /** Counts one step, and returns whether the skill fires by itself. `isTriggerTimes` is not asked here. */
  tick(): boolean {
    if (this.isSpent) return false;
    if (this.isTimed && this.coolDown > 0) this.coolDown--;
    return this.coolDown <= 0 || (this.triggerTimes === 0 && this.isHealthPast());
  }

  /**
   * Fires for the health that was lost. Each firing takes the threshold off `bloodLoss` while the loop still counts, so
   * a loss of three thresholds at once fires only twice, and the rest counts towards the next firing.
   */
  updateBloodLossPer(share: number, fire: () => void): void {
    this.bloodLoss += share;
    if (this.kind !== ON.BLOOD_LOSE || this.threshold <= 0) return;
    for (let pass = 0; pass < Math.floor(this.bloodLoss / this.threshold); pass++) fire();
  }

  private get fullCoolDown(): number {
    return this.threshold > 0 ? Math.max(1, toSteps(this.threshold)) : 0;
  }

  private get isSpent(): boolean {
    return this.hasLastTime && this.triggerTimes > 1;
  }

  private isHealthPast(): boolean {
    if (this.kind === ON.HP_HIGHER) return this.owner.healthShare > this.threshold;
    return this.kind === ON.HP_LOWER && this.owner.healthShare < this.threshold;
  }

  private isLucky(): boolean {
    return this.owner.battleController.dice.chance(this.info.triggerWeight);
  }
}
