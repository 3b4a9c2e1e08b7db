/** One skill of a pet: when it is cast, and what the cast does. */
import {
  BUFF_ASSORT,
  PET_SKILL_EFFECT_TYPE as EFFECT,
  PET_SKILL_TRIGGER as ON,
  type PetSkillRow,
  PET_SKILL_TARGET as TARGET,
} from '#game/data/tables';
import type { Levelled } from '#game/rules/skillRows';
import type { Battle } from '../Battle';
import { type Camp, toSteps } from '../constants';
import { takePetHit } from '../hits/takeHit';
import { sendVolley } from '../Projectile';
import { BaseSkill } from '../skill/BaseSkill';
import { PET_TARGETS } from '../skill/targets';
import type { BaseHero } from '../unit/BaseHero';
import type { BasePet } from './BasePet';
import { PetBullet } from './PetBullet';

export class PetSkill extends BaseSkill<PetSkillRow> {
  readonly isPet = true;
  readonly petId: number;
  readonly camp: Camp;
  readonly attack: number;
  readonly battleController: Battle;

  protected readonly codes = { DEBUFF: EFFECT.DEBUFF, ENEMY_HITED: TARGET.ENEMY_HITED, WORLD: TARGET.WORLD };
  private readonly kind: ON;
  private isTriggered = false;
  private hasHeroFallen = false;
  /** In steps. */
  private coolDown: number;

  constructor(
    rows: Levelled<PetSkillRow>,
    private readonly owner: BasePet,
  ) {
    super(rows);
    this.petId = owner.petId;
    this.camp = owner.camp;
    this.attack = owner.attack;
    this.battleController = owner.battleController;
    this.kind = this.info.triggerCondition;
    this.coolDown = toSteps(this.info.triggerConditionNum);
  }

  startSkill(): void {
    if (this.kind === ON.BEGIN) this.preSkill();
  }

  onHeroDie(): void {
    this.hasHeroFallen = this.kind === ON.HERO_DIE;
  }

  /** Whatever its kind, a skill is cast when its cool-down is 0, and when the pet's energy is full. */
  updateSkill(): void {
    if (this.isTriggered && (this.info.isTriggerTimes === 0 || this.kind === ON.SECOND_ONCE)) return;
    if (this.isTimed && this.coolDown > 0) this.coolDown--;
    if (this.coolDown <= 0) this.preSkill();
    if (this.owner.energy >= 1) this.preSkill();
    if (this.hasHeroFallen) this.preSkill();
  }

  getEffectTarget(effect: number): BaseHero[] {
    return PET_TARGETS[this.info.target[effect]]?.(this) ?? [];
  }

  /** Takes a share of the unit's current health and one of its maximum, each capped by the pet's attack. */
  strike(unit: BaseHero, repel: number): void {
    const { petId, attack, info } = this;
    const hit =
      Math.min(Math.max(0, unit.heroHp) * info.currentLifeHurt, attack * info.currentLifeHurt1) +
      Math.min(unit.heroTotalHp * info.maxLifeHurt, attack * info.maxLifeHurt1);
    takePetHit(unit, { petId, attack, hit, repel, effect: this.owner.petInfo.petEffect });
  }

  protected get source(): PetSkill {
    return this;
  }

  private get isTimed(): boolean {
    return this.kind === ON.SECOND || this.kind === ON.SECOND_ONCE;
  }

  /** The effects come with the blow in the skill's banner; without one, or while another plays, at once. */
  private preSkill(): void {
    if (this.info.animation > 0 && !this.owner.isPetAni) this.owner.present(this.info, () => this.skill());
    else this.skill();
    this.isTriggered = true;
    this.hasHeroFallen = false;
    if (this.isTimed) this.coolDown = toSteps(this.info.triggerConditionNum);
    if (this.kind === ON.ENERGY) this.owner.energySkillTrigger();
  }

  private skill(): void {
    const { effectType, additionalRepel } = this.info;
    const arms = this.kind !== ON.BEGIN && effectType.includes(EFFECT.BULLET);
    let [buffs, debuffs] = [0, 0];
    for (const [effect, type] of effectType.entries()) {
      if (type === EFFECT.BUFF) {
        this.layAtPosition(BUFF_ASSORT.BUFF, effect, buffs);
        this.give(BUFF_ASSORT.BUFF, effect, buffs++);
      } else if (type === EFFECT.DEBUFF) {
        this.layAtPosition(BUFF_ASSORT.DEBUFF, effect, debuffs);
        if (arms) this.saveDebuffData();
        else this.give(BUFF_ASSORT.DEBUFF, effect, debuffs++);
      } else if (type === EFFECT.DAMAGE) {
        for (const unit of this.getEffectTarget(effect)) this.strike(unit, additionalRepel);
      } else if (type === EFFECT.BULLET) this.createBullet();
    }
  }

  private layAtPosition(kind: BUFF_ASSORT, effect: number, index: number): void {
    if (this.info.target[effect] !== TARGET.WORLD_POS) return;
    this.layDown(kind, this.getRealBuffId(kind, index), { x: this.worldX(effect), y: 0 });
  }

  private createBullet(): void {
    const { battleController: battle, isHasDebuff } = this;
    sendVolley(this, this.owner.actions, this.info.bulletId[0], (info) => {
      const bullet = new PetBullet(info, this, isHasDebuff);
      battle.addActor(bullet);
      battle.emit({ type: 'petBulletLaunched', bullet });
    });
  }
}
