/** A battle unit's states and clocks. The melee and the ranged form add how it attacks. */
import { BATTLE_TYPE, SPECIEL_BOSS } from '#game/data/Const';
import type { HeroRow } from '#game/data/tables';
import type { Battle } from '../Battle';
import { BuffManager } from '../buff/BuffManager';
import { HERO_STATE, toSteps } from '../constants';
import type { UnitData } from '../contract';
import type { UnitEventType } from '../events';
import { dealHitEvent } from '../hits/contact';
import { regenerate } from '../hits/health';
import { Skill } from '../skill/Skill';
import { type Action, Actions } from './Actions';
import { Figure } from './Figure';
import type { AnimationName } from './figureTimings';
import { HeroBody } from './HeroBody';
import { enter, knockBack, move, patrol } from './movement';
import { nearestTarget } from './targeting';

const DECISION_STEPS = toSteps(0.1);
const REGENERATION_STEPS = toSteps(1);
const ON_HOOK_WAIT = 1;

export abstract class BaseHero extends HeroBody {
  heroState = HERO_STATE.INIT;
  /** The current target. */
  hitObj?: BaseHero;
  /** It is walking or dropping in: hits cost it health, but only death stops it. */
  isJoining = false;
  isStartFight = false;
  /** While set, the state no longer changes. */
  isFightEnd = false;
  isSwinging = false;
  /** While set, a further hit starts no second knockback. */
  isKnockedBack = false;
  /** It has left the field. */
  isGone = false;
  /** The figure is hidden, because a buff shows another one in its place. */
  isHidden = false;
  skillController?: Skill;
  readonly buffController: BuffManager = new BuffManager(this);
  readonly figure: Figure;
  readonly actions: Actions;
  /** The step, stroll, entrance or knockback that moves the unit: only ever one. */
  motion?: Action;

  private age = 0;
  private readonly lifeSteps: number;
  private maxDamage = 0;
  /** The age at which it next regenerates; none while it has no regeneration. */
  private regeneratesAt?: number;

  constructor(data: UnitData, heroInfo: HeroRow, battle: Battle) {
    super(data, heroInfo, battle);
    this.figure = new Figure(battle);
    this.actions = new Actions(battle);
    this.lifeSteps = data.creepDisappearTime ? toSteps(data.creepDisappearTime) : Number.POSITIVE_INFINITY;
    if (!this.isOnHook) return;
    this.figure.play('idle');
    this.actions.after(ON_HOOK_WAIT, () => {
      if (this.heroState === HERO_STATE.INIT) this.changeState(HERO_STATE.IDLE);
    });
  }

  get isDead(): boolean {
    return this.heroState === HERO_STATE.DIE;
  }

  /** Whether states, hits and heals still reach it. */
  get isInPlay(): boolean {
    return !this.isDead && !this.isFightEnd && !this.isGone;
  }

  get isStunned(): boolean {
    return this.buffController.getHasDizzyBuff();
  }

  startFight(): void {
    this.changeState(HERO_STATE.ENTER);
    this.beginJoining();
  }

  /** A guild boss's creep drops in instead of walking in, and gets no bonuses. */
  creepStart(): void {
    this.beginJoining();
    this.figure.play('appear', { complete: () => this.joinFight() });
  }

  joinFight(): void {
    this.isFightEnd = false;
    this.isJoining = false;
    this.changeState(this.isStunned ? HERO_STATE.DIZZY : HERO_STATE.IDLE);
    if (this.live.lifeRecovery > 0)
      this.regeneratesAt ??= this.age + REGENERATION_STEPS - (this.age % REGENERATION_STEPS);
    this.skillController?.startSkill();
    this.isStartFight = true;
  }

  endFight(): void {
    if (!this.isInPlay) return;
    this.halt();
    this.changeState(HERO_STATE.INIT);
    this.figure.play('idle');
    this.isFightEnd = true;
  }

  /** Lets a stopped unit fight on where it stands. */
  resetFight(): void {
    this.isSwinging = false;
    this.isKnockedBack = false;
    this.skillController?.clearSkill();
    if (this.live.lifeRecovery > 0) this.regeneratesAt = this.age + REGENERATION_STEPS;
    this.joinFight();
  }

  /** A knockback under way goes on: `recover` looks for stuns at its end. */
  stun(): void {
    if (!this.isKnockedBack) this.changeState(HERO_STATE.DIZZY);
  }

  standUp(): void {
    if (this.heroState === HERO_STATE.DIZZY && !this.isStunned) this.rest();
  }

  hideSkeleton(): void {
    this.isHidden = true;
    this.tell('figureHidden');
  }

  showSkeleton(): void {
    if (!this.isHidden) return;
    this.isHidden = false;
    this.tell('figureShown');
  }

  /** Regeneration that a buff brings begins at once. */
  startRegenerating(): void {
    if (this.regeneratesAt !== undefined || this.live.lifeRecovery <= 0) return;
    this.regeneratesAt = this.age + REGENERATION_STEPS;
    if (this.isStartFight) regenerate(this);
  }

  /** REPEL only sets the state: the caller, who knows the blow, then calls `repel`. */
  changeState(state: HERO_STATE): void {
    if (!this.isInPlay) return;
    if (state === HERO_STATE.DIE && this.isSavedFromDeath()) state = HERO_STATE.INIT;
    if (this.isJoining && state !== HERO_STATE.DIE) return;
    if (this.heroState === HERO_STATE.WALK || this.heroState === HERO_STATE.PATORL) this.motion?.stop();
    this.heroState = state;
    if (state === HERO_STATE.IDLE) this.searchEnemy();
    else if (state === HERO_STATE.WALK) move(this);
    else if (state === HERO_STATE.ATTACK) this.attack();
    else if (state === HERO_STATE.DIE) this.die();
    else if (state === HERO_STATE.DIZZY) this.dizzy();
    else if (state === HERO_STATE.ENTER) enter(this);
    else if (state === HERO_STATE.PATORL) patrol(this);
  }

  step(): void {
    this.figure.step();
    if (this.isDead) return;
    this.actions.step();
    if (!this.isInPlay) return;
    this.age++;
    if (this.age % DECISION_STEPS === 0) this.updateHero();
    if (this.age >= this.lifeSteps) this.changeState(HERO_STATE.DIE);
    if (!this.isInPlay) return;
    if (this.canSwing() && this.isTargetInReach()) {
      this.isSwinging = true;
      this.changeState(HERO_STATE.ATTACK);
    }
    if (this.isStartFight) {
      this.updateRegeneration();
      this.skillController?.updateSkill();
    }
    this.buffController.step();
  }

  /** Stands at ease and looks for a target. */
  rest(): void {
    this.figure.play('idle');
    this.changeState(HERO_STATE.IDLE);
  }

  tell(type: UnitEventType): void {
    this.battleController.emit({ type, unit: this });
  }

  /** What a hit does to the unit besides the damage. */
  repel(distance: number): void {
    knockBack(this, distance, () => this.recover());
  }

  /** A hit in the skirmish, which moves nobody: an attack under way goes on. */
  shrugOff(): void {
    if (!this.isSwinging) this.rest();
  }

  protected abstract attack(): void;

  /** The search has found `target`: walk up to it, or shoot. */
  protected abstract dealWithNearObj(target: BaseHero): void;

  protected abstract canSwing(): boolean;

  /** Called ten times a second. */
  protected updateHero(): void {
    const { heroState: state } = this;
    if (state === HERO_STATE.PATORL || state === HERO_STATE.IDLE) this.searchEnemy();
    else if (state === HERO_STATE.WALK && !this.motion?.isRunning && !this.hitObj?.isInPlay) this.rest();
    if (this.heroHp <= 0) this.changeState(HERO_STATE.DIE);
    if (this.heroId === SPECIEL_BOSS.BOSS2) this.reportSideDamage();
  }

  protected approach(): void {
    this.figure.play('walk');
    this.changeState(HERO_STATE.WALK);
  }

  /** Begins one swing at close range; returns whether it began. */
  protected swing(animation: AnimationName, complete = () => this.finishSwing()): boolean {
    const begun = this.figure.play(animation, { hit: () => dealHitEvent(this), complete });
    if (begun) this.tell('swung');
    else this.finishSwing();
    return begun;
  }

  protected finishSwing(): void {
    this.isSwinging = false;
    this.rest();
  }

  protected patrolIfAlone(): void {
    if (this.isOnHook && !nearestTarget(this)) this.changeState(HERO_STATE.PATORL);
  }

  protected recover(): void {
    this.isSwinging = false;
    this.isKnockedBack = false;
    if (this.isStunned) this.changeState(HERO_STATE.DIZZY);
    else this.rest();
  }

  protected dizzy(): void {
    this.isSwinging = false;
    this.figure.play('idle');
  }

  private searchEnemy(): void {
    const target = nearestTarget(this);
    if (target) {
      this.hitObj = target;
      this.dealWithNearObj(target);
    } else if (this.heroState !== HERO_STATE.PATORL) this.figure.play('idle');
  }

  private isTargetInReach(): boolean {
    const target = this.hitObj;
    if (this.isSwinging || this.heroState === HERO_STATE.REPEL || !target?.isInPlay || this.isStunned) return false;
    return this.distanceTo(target) <= (this.HERO_WIDTH + target.HERO_WIDTH) / 2 + this.heroInfo.nearAttackRange;
  }

  /** This boss's skill follows what its whole side has lost, not its own health. */
  private reportSideDamage(): void {
    const battle = this.battleController;
    const growth = battle.getTotalDamage() - this.maxDamage;
    if (battle.battleType !== BATTLE_TYPE.BOSS || growth <= 1) return;
    this.maxDamage += growth;
    this.skillController?.updateBloodLossPer(growth / this.heroTotalHp);
  }

  private updateRegeneration(): void {
    if (this.regeneratesAt === undefined || this.age < this.regeneratesAt) return;
    this.regeneratesAt = this.live.lifeRecovery > 0 ? this.age + REGENERATION_STEPS : undefined;
    regenerate(this);
  }

  private beginJoining(): void {
    this.isJoining = true;
    this.skillController = Skill.of(this);
  }

  private isSavedFromDeath(): boolean {
    if (this.heroHp > 0) return false;
    this.skillController?.onDying();
    return this.heroHp > 0;
  }

  private die(): void {
    for (const buff of this.buffController.buffList) if (buff.look.play === 'transform') buff.delete();
    this.halt();
    this.battleController.unlist(this);
    this.figure.play('die', { complete: () => this.battleController.removeUnit(this) });
    this.tell('died');
    for (const actor of this.battleController.actors) actor.unitDied?.(this);
  }

  private halt(): void {
    this.actions.stopAll();
    this.isJoining = false;
    this.regeneratesAt = undefined;
    this.buffController.removeAllBuff();
    this.showSkeleton();
  }
}
