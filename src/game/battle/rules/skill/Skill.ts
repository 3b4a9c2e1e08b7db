/** A hero's skill in a fight: the moments at which it may fire, and what it does then. */
import {
  BUFF_ASSORT,
  DEBUFF_TYPE,
  SKILL_EFFECT_TYPE as EFFECT,
  type SkillRow,
  SKILL_TARGET as TARGET,
} from '#game/data/tables';
import { type Levelled, levelledSkill } from '#game/rules/skillRows';
import { emptyHit } from '../hits/hitValues';
import type { BaseHero } from '../unit/BaseHero';
import { isWithin } from '../unit/targeting';
import { BaseSkill } from './BaseSkill';
import { cure, loadHit, steal } from './effects';
import { Trigger } from './Trigger';
import { HERO_TARGETS } from './targets';

/** How long a skill with a range keeps its hit and its debuffs, so that everybody whom the swing touches gets them. */
const SWEEP_SECONDS = 0.2;
/** These debuffs are laid on the ground, since their caster is dying and has no next hit. */
const REVENGE = [DEBUFF_TYPE.SIWANG_BAOFU, DEBUFF_TYPE.SIWANG_BAOFU_ELITE];

export class Skill extends BaseSkill<SkillRow> {
  protected readonly codes = { DEBUFF: EFFECT.DEBUFF, ENEMY_HITED: TARGET.ENEMY_HITED, WORLD: TARGET.WORLD };
  private trigger: Trigger;

  private constructor(
    rows: Levelled<SkillRow>,
    private readonly owner: BaseHero,
  ) {
    super(rows);
    this.trigger = new Trigger(this.info, owner);
    owner.extraReduceHpMax = this.info.currentLifeHurt1;
  }

  /** The unit's skill, at the levels that it has reached. */
  static of(unit: BaseHero): Skill | undefined {
    const { talentType } = unit.heroInfo;
    if (unit.isOnHook || talentType <= 0) return undefined;
    const growth = { level: unit.heroLv, equipLevels: unit.heroEquipData, artifactSkill: unit.artifactSkillId };
    const rows = levelledSkill(unit.battleController.tables.skillCfg, talentType, growth);
    return rows && new Skill(rows, unit);
  }

  startSkill(): void {
    if (this.trigger.firesAtStart) this.tryToFire();
  }

  clearSkill(): void {
    this.trigger = new Trigger(this.info, this.owner);
  }

  updateSkill(): void {
    if (this.trigger.tick()) this.fire();
  }

  /** Swings are counted after the test, shots before it: "every 3 attacks" is first the 4th swing, but the 3rd shot. */
  onSwing(enemy?: BaseHero): void {
    this.trigger.enemy = enemy;
    this.tryToFire();
    this.trigger.attackTimes++;
  }

  onShot(): void {
    this.trigger.attackTimes++;
    this.tryToFire();
  }

  /** If the skill raises the owner's health above 0, the owner lives on. */
  onDying(): void {
    if (this.trigger.firesAtDeath) this.tryToFire();
  }

  updateBloodLossPer(share: number): void {
    this.trigger.updateBloodLossPer(share, () => this.fire());
  }

  /** Passes the armed debuffs on when the owner has touched an enemy. */
  handOverOnContact(enemy: BaseHero): void {
    if (!this.isHasDebuff) return;
    this.handOver(enemy, 'contact');
    this.afterSweep(() => {
      this.isHasDebuff = false;
    });
  }

  onContactOver(): void {
    this.afterSweep(() => {
      this.owner.skillHitProp = emptyHit();
    });
  }

  onVolleyOver(): void {
    this.owner.skillHitProp = emptyHit();
    this.isHasDebuff = false;
  }

  getEffectTarget(effect: number): BaseHero[] {
    return HERO_TARGETS[this.info.target[effect]]?.(this.owner) ?? [];
  }

  /** With `openBuffWeight` one draw is made from buffs and debuffs together. It may give none of the kind asked for. */
  override getRealBuffId(kind: BUFF_ASSORT, index: number): number {
    const { openBuffWeight, buffTotalWeight, buffId, debuffId } = this.info;
    if (openBuffWeight <= 0) return super.getRealBuffId(kind, index);
    const drawn = this.owner.battleController.dice.weighted(buffTotalWeight);
    return (kind === BUFF_ASSORT.BUFF ? buffId[drawn] : debuffId[drawn - buffId.length]) ?? 0;
  }

  protected get source(): BaseHero {
    return this.owner;
  }

  protected override groundDebuffId(): number {
    return this.info.debuffId[0];
  }

  private tryToFire(): void {
    if (this.trigger.skillCanTrigger()) this.fire();
  }

  private fire(): void {
    const { owner, info } = this;
    owner.tell('skillCast');
    owner.parry = info.parry;
    owner.parryHurt = info.parryHurt;
    owner.immunePre = info.immunePre;
    owner.immuneType = info.immuneType;
    owner.poInvincible ||= info.poInvincible > 0;
    let [buffs, debuffs] = [0, 0];
    for (const [effect, type] of info.effectType.entries()) {
      if (type === EFFECT.BUFF) this.castBuff(effect, buffs++);
      else if (type === EFFECT.DEBUFF) this.castDebuff(effect, debuffs++);
      else if (type === EFFECT.DAMAGE) loadHit(owner, info, info.bonusDamageTarget);
      else if (type === EFFECT.BULLET) {
        owner.bulletId = info.bulletId[0] ?? owner.bulletId;
        loadHit(owner, info, []);
      } else if (type === EFFECT.SUCKING) this.heal(effect, steal);
      else if (type === EFFECT.RECOVERY) this.heal(effect, cure);
      else if (type === EFFECT.RECOVERY_NO_ATTACK && this.heal(effect, cure)) owner.bulletId = 0;
    }
    this.trigger.skillTrigger();
  }

  private castBuff(effect: number, index: number): void {
    const { target, buffId } = this.info;
    const { location } = this.owner;
    if (target[effect] === TARGET.WORLD) this.layDown(BUFF_ASSORT.BUFF, buffId[0], location);
    if (target[effect] === TARGET.WORLD_POS) {
      this.layDown(BUFF_ASSORT.BUFF, buffId[0], { x: this.worldX(effect), y: location.y });
    }
    this.give(BUFF_ASSORT.BUFF, effect, index);
  }

  /** Only a skill that fires at the start gives debuffs at once; the others wait for the next hit. */
  private castDebuff(effect: number, index: number): void {
    const { target, debuffId } = this.info;
    const { location } = this.owner;
    if (target[effect] === TARGET.WORLD_POS) {
      this.layDown(BUFF_ASSORT.DEBUFF, debuffId[0], { x: this.worldX(effect), y: location.y });
    }
    if (this.trigger.firesAtStart) this.give(BUFF_ASSORT.DEBUFF, effect, index);
    else if (REVENGE.includes(debuffId[0])) this.layDown(BUFF_ASSORT.DEBUFF, debuffId[0], location);
    else this.saveDebuffData();
  }

  /** Returns whether anybody was in reach. */
  private heal(effect: number, how: typeof cure): boolean {
    const { owner, info } = this;
    const range = info.skillEffectRange > 1 ? info.skillEffectRange : Number.POSITIVE_INFINITY;
    const targets = this.getEffectTarget(effect).filter((unit) => isWithin(unit, owner.location.x, range));
    for (const target of targets) how(owner, target, info);
    return targets.length > 0;
  }

  private afterSweep(clear: () => void): void {
    if (this.info.skillEffectRange > 1) this.owner.actions.after(SWEEP_SECONDS, clear);
    else clear();
  }
}
