/** A battle unit's states and clocks. The melee and the ranged form add how it attacks. */
import { BATTLE_TYPE, SPECIEL_BOSS } from '#game/data/Const';
import type { HeroRow } from '#game/data/tables';
import type { Battle } from '../Battle';
import { HERO_STATE, stepsOf } from '../constants';
import type { UnitData } from '../contract';
import type { UnitEventType } from '../events';
import { dealHitEvent } from '../hits/contact';
import { regenerate, setHeroHp } from '../hits/health';
import type { UnitPart } from '../openings';
import { type Action, Actions } from './Actions';
import { Figure } from './Figure';
import type { AnimationName } from './figureTimings';
import { HeroBody } from './HeroBody';
import { enter, knockBack, move, patrol } from './movement';
import { nearestTarget } from './targeting';

const DECISION_STEPS = stepsOf(0.1);
const REGENERATION_STEPS = stepsOf(1);
const ON_HOOK_WAIT = 1;

export abstract class BaseHero extends HeroBody {
  heroState = HERO_STATE.INIT;
  /** The current target. */
  hitObj?: BaseHero;
  isStartFight = false;
  /** While set, the state no longer changes. */
  isFightEnd = false;
  /** A swing is under way. */
  isAttack = false;
  /** A knockback is under way; a further hit starts no second one. */
  repelAni = false;
  /** It has left the field. */
  isGone = false;
  readonly figure: Figure;
  readonly actions: Actions;
  /** The step, stroll, entrance or knockback that moves the unit: only ever one. */
  motion?: Action;

  private age = 0;
  private readonly lifeSteps: number;
  private maxDamage = 0;

  constructor(data: UnitData, heroInfo: HeroRow, battle: Battle) {
    super(data, heroInfo, battle);
    this.figure = new Figure(battle);
    this.actions = new Actions(battle);
    this.lifeSteps = data.creepDisappearTime ? stepsOf(data.creepDisappearTime) : Number.POSITIVE_INFINITY;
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

  startFight(): void {
    this.takeParts();
    this.changeState(HERO_STATE.ENTER);
  }

  /** A guild boss's creep drops in instead of walking in, and gets no bonuses. */
  creepStart(): void {
    this.takeParts();
    this.figure.play('appear', { complete: () => this.joinFight() });
  }

  joinFight(): void {
    this.isFightEnd = false;
    this.changeState(this.isStunned ? HERO_STATE.DIZZY : HERO_STATE.IDLE);
    for (const part of this.parts) part.start?.();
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
    this.isAttack = false;
    this.repelAni = false;
    this.joinFight();
  }

  /** Gives the unit a buff in mid-fight. A stun waits for the end of an entrance or a knockback. */
  addPart(part: UnitPart): void {
    if (!this.isInPlay) return;
    this.parts = [...this.parts, part];
    this.renewStats();
    part.start?.();
    const isCarried = this.heroState === HERO_STATE.ENTER || this.repelAni;
    if (part.stuns?.() && !isCarried) this.changeState(HERO_STATE.DIZZY);
  }

  removePart(part: UnitPart): void {
    if (!this.isInPlay || !this.parts.includes(part)) return;
    this.parts = this.parts.filter((one) => one !== part);
    part.stop?.();
    this.renewStats();
    if (this.heroState === HERO_STATE.DIZZY && !this.isStunned) this.rest();
  }

  /** REPEL is entered through `takeHit`, which knows the blow. */
  changeState(state: HERO_STATE): void {
    if (!this.isInPlay) return;
    if (state === HERO_STATE.DIE && this.isSavedFromDeath()) state = HERO_STATE.INIT;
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
      this.isAttack = true;
      this.changeState(HERO_STATE.ATTACK);
    }
    if (!this.isStartFight) return;
    if (this.age % REGENERATION_STEPS === 0) regenerate(this);
    for (const part of this.parts) part.step?.();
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

  /** A hit on hook that moves nobody: an attack under way goes on. */
  shrugOff(): void {
    if (!this.isAttack) this.rest();
  }

  protected abstract attack(): void;

  /** The search has found `target`: walk up to it, or shoot. */
  protected abstract dealWithNearObj(target: BaseHero): void;

  protected abstract canSwing(): boolean;

  /** Ten times a second. */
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

  /** One swing by contact; says whether it began. */
  protected swing(animation: AnimationName, complete = () => this.finishSwing()): boolean {
    const begun = this.figure.play(animation, { hit: () => dealHitEvent(this), complete });
    if (begun) this.tell('swung');
    else this.finishSwing();
    return begun;
  }

  protected finishSwing(): void {
    this.isAttack = false;
    this.rest();
  }

  protected patrolIfAlone(): void {
    if (this.isOnHook && !nearestTarget(this)) this.changeState(HERO_STATE.PATORL);
  }

  protected recover(): void {
    this.isAttack = false;
    this.repelAni = false;
    if (this.isStunned) this.changeState(HERO_STATE.DIZZY);
    else this.rest();
  }

  protected dizzy(): void {
    this.isAttack = false;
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
    if (this.isAttack || this.heroState === HERO_STATE.REPEL || !target?.isInPlay || this.isStunned) return false;
    return this.distanceTo(target) <= (this.HERO_WIDTH + target.HERO_WIDTH) / 2 + this.heroInfo.nearAttackRange;
  }

  /** This boss's skill follows what its whole side has lost, not its own health. */
  private reportSideDamage(): void {
    const battle = this.battleController;
    const growth = battle.getTotalDamage() - this.maxDamage;
    if (battle.battleType !== BATTLE_TYPE.BOSS || growth <= 1) return;
    this.maxDamage += growth;
    for (const part of this.parts) part.healthLost?.(growth / this.heroTotalHp);
  }

  /** The maximum may have sunk below the health. */
  private renewStats(): void {
    this.resetDynamicPropData();
    setHeroHp(this, this.heroHp);
  }

  private takeParts(): void {
    this.parts = this.battleController.unitParts.flatMap((make) => make(this) ?? []);
  }

  private isSavedFromDeath(): boolean {
    if (this.heroHp > 0) return false;
    for (const part of this.parts) part.dying?.();
    return this.heroHp > 0;
  }

  private die(): void {
    this.halt();
    this.battleController.unlist(this);
    this.figure.play('die', { complete: () => this.battleController.removeUnit(this) });
    this.tell('died');
  }

  private halt(): void {
    this.actions.stopAll();
    for (const part of this.parts) part.stop?.();
  }
}
