/** A simpler fighter than a unit: fixed stats and one blow, no skill and no buffs. It stands outside the unit list. */
import type { Battle } from '../Battle';
import { CAMP, type Direction, EDGE, HERO_STATE, STEP_SECONDS, toSteps } from '../constants';
import type { Point } from '../contract';
import type { FightActor } from '../FightActor';
import { bodyOf, overlap, weaponOf } from '../hits/contact';
import { Actions } from '../unit/Actions';
import type { BaseHero } from '../unit/BaseHero';
import { Figure } from '../unit/Figure';
import { FIGURE_REACH } from '../unit/figureTimings';

export interface MonsterData {
  monsterId: number;
  monsterPos: Point;
  direction: Direction;
}

/** A type of 1 is physical and any other magic, but an extra type of 0 means no extra part. */
export interface MonsterHit {
  hitedType: number;
  hitedNum: number;
  extraHitedType: number;
  extraHitedNum: number;
}

const PHYSICAL = 1;
const MONSTER_WIDTH = 100;
const SEARCH_DISTANCE = 1000;
const REST_SECONDS = 1;
const CLOCK_STEPS = toSteps(0.1);

export class Monster implements FightActor {
  readonly camp = CAMP.OTHER;
  readonly monsterTotalHp = 1000;
  readonly moveSpeed = 10;
  readonly repelDis = 0;
  readonly physiscDefence = 0.2;
  readonly magicDefence = 0;
  readonly monsterId: number;
  readonly location: Point;
  readonly figure: Figure;
  monsterDirection: Direction;
  monsterHp = this.monsterTotalHp;
  hitObj?: BaseHero;
  isSwinging = false;

  private readonly actions: Actions;

  constructor(
    { monsterId, monsterPos, direction }: MonsterData,
    readonly battleController: Battle,
  ) {
    this.monsterId = monsterId;
    this.location = { ...monsterPos };
    this.monsterDirection = direction;
    this.figure = new Figure(battleController);
    this.actions = new Actions(battleController);
  }

  step(): void {
    this.figure.step();
    if (this.figure.animation === 'die') return;
    this.actions.step();
    if (this.monsterHp <= 0 && this.battleController.now % CLOCK_STEPS === 0) this.die();
    else if (!this.isSwinging && this.hitObj?.isInPlay) {
      if (this.distanceTo(this.hitObj) <= MONSTER_WIDTH) this.attack();
      else this.walk(this.hitObj);
    }
  }

  setMonsterHp(value: number): void {
    this.monsterHp = value;
  }

  /** Makes the nearest unit of either camp the target. A monster never looks for one by itself. */
  searchEnemy(): void {
    [this.hitObj] = this.battleController.allPersonList
      .filter((unit) => this.distanceTo(unit) < SEARCH_DISTANCE)
      .sort((a, b) => this.distanceTo(a) - this.distanceTo(b));
  }

  getDamageHp({ hitedType, hitedNum, extraHitedType, extraHitedNum }: MonsterHit): number {
    const share = (type: number) => 1 - (type === PHYSICAL ? this.physiscDefence : this.magicDefence);
    return hitedNum * share(hitedType) + (extraHitedType ? extraHitedNum * share(extraHitedType) : 0);
  }

  /** Only tells the damage: its health changes by `setMonsterHp` alone. */
  repel(hit: MonsterHit): void {
    this.battleController.emit({ type: 'monsterStruck', monster: this, amount: -this.getDamageHp(hit) });
  }

  private distanceTo({ location }: BaseHero): number {
    return Math.abs(location.x - this.location.x);
  }

  private walk({ location }: BaseHero): void {
    this.figure.play('walk');
    this.monsterDirection = location.x < this.location.x ? -1 : 1;
    const x = this.location.x + STEP_SECONDS * this.moveSpeed * this.monsterDirection;
    this.location.x = Math.max(-EDGE, Math.min(EDGE, x));
  }

  private attack(): void {
    this.isSwinging = true;
    this.figure.play('attack', {
      hit: () => this.dealHitEvent(),
      complete: () => {
        this.figure.play('idle');
        this.actions.after(REST_SECONDS, () => {
          this.isSwinging = false;
        });
      },
    });
  }

  /** Its blow staggers whomever it touches, and takes no health. */
  private dealHitEvent(): void {
    const { weaponLength: length, blow } = FIGURE_REACH;
    const middle = this.location.x + (MONSTER_WIDTH / 2 + blow - length / 2) * this.monsterDirection;
    for (const unit of this.battleController.allPersonList) {
      if (unit.isJoining || unit.location.y !== this.location.y) continue;
      if (![bodyOf(unit), weaponOf(unit)].some((shape) => overlap({ middle, length }, shape))) continue;
      unit.changeState(HERO_STATE.REPEL);
      unit.repel(this.repelDis);
    }
  }

  private die(): void {
    this.actions.stopAll();
    this.figure.play('die', { complete: () => this.battleController.removeActor(this) });
  }
}
