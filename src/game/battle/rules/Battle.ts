/** The base of `Fight` and `Skirmish`: the units on the field, the clock, the random numbers and the tables. */
import type { BaseBuff } from './buff/BaseBuff';
import { type Camp, STEP_SECONDS } from './constants';
import type { ModeBonus, UnitData } from './contract';
import { Dice } from './Dice';
import type { FightEvent, FightListener } from './events';
import type { FightActor } from './FightActor';
import type { BasePet } from './pet/BasePet';
import { checkedConstants, type FightConstants, type FightTables } from './tables';
import type { BaseHero } from './unit/BaseHero';
import { HeroFactory } from './unit/HeroFactory';

export interface BattleOptions {
  tables: FightTables;
  seed: number;
  /** A value of `BATTLE_TYPE`. */
  battleType?: number;
  modeBonuses?: readonly ModeBonus[];
}

/** The lists are replaced, never changed in place, so units may come and go while somebody loops over one. */
export class Battle {
  readonly tables: FightTables;
  readonly constants: FightConstants;
  readonly dice: Dice;
  readonly battleType: number;
  readonly modeBonuses: readonly ModeBonus[];
  readonly pets: Partial<Record<Camp, BasePet>> = {};

  /** The living units of both camps. */
  allPersonList: readonly BaseHero[] = [];
  /** All units on the field, also those whose death animation still plays. */
  units: readonly BaseHero[] = [];
  actors: readonly FightActor[] = [];
  /** The buffs that lie on the ground. */
  worldBuffs: readonly BaseBuff[] = [];
  /** Steps done so far. */
  now = 0;
  /** All damage that enemy units have taken. */
  totalDamage = 0;
  /** How many stacks of rage the guild boss has gained. His waves of creeps depend on it. */
  bossKBLayer = 0;

  private readonly endedBuffs: BaseBuff[] = [];
  private listeners: readonly FightListener[] = [];

  constructor({ tables, seed, battleType = 0, modeBonuses = [] }: BattleOptions) {
    this.tables = tables;
    this.constants = checkedConstants(tables);
    this.dice = new Dice(seed);
    this.battleType = battleType;
    this.modeBonuses = modeBonuses;
  }

  get seconds(): number {
    return this.now * STEP_SECONDS;
  }

  step(): void {
    this.now++;
    for (const unit of this.units) unit.previousX = unit.location.x;
    for (const unit of this.units) unit.step();
    for (const actor of this.actors) actor.step();
    this.tearDownBuffs();
  }

  /** Returns the function that ends the listening. */
  listen(listener: FightListener): () => void {
    this.listeners = [...this.listeners, listener];
    return () => {
      this.listeners = without(this.listeners, listener);
    };
  }

  emit(event: FightEvent): void {
    for (const listener of this.listeners) listener(event);
  }

  /** Returns undefined if the hero has no row in the tables. */
  addUnit(data: UnitData): BaseHero | undefined {
    const unit = this.addUnseen(data);
    if (unit) this.emit({ type: 'unitAdded', unit });
    return unit;
  }

  /** The unit takes part at once, but is drawn only after its event 'unitAdded'. */
  protected addUnseen(data: UnitData): BaseHero | undefined {
    const unit = HeroFactory.createHero(data, this);
    if (!unit) return undefined;
    this.allPersonList = [...this.allPersonList, unit];
    this.units = [...this.units, unit];
    return unit;
  }

  /** The unit no longer counts as living, but stays in `units` while its death animation plays. */
  unlist(unit: BaseHero): void {
    this.allPersonList = without(this.allPersonList, unit);
  }

  removeUnit(unit: BaseHero): void {
    unit.isGone = true;
    this.unlist(unit);
    this.units = without(this.units, unit);
    this.emit({ type: 'unitRemoved', unit });
  }

  addActor(actor: FightActor): void {
    this.actors = [...this.actors, actor];
  }

  removeActor(actor: FightActor): void {
    this.actors = without(this.actors, actor);
    actor.stop?.();
  }

  addWorldBuff(buff: BaseBuff): void {
    this.worldBuffs = [...this.worldBuffs, buff];
    this.addActor(buff);
  }

  removeWorldBuff(buff: BaseBuff): void {
    this.worldBuffs = without(this.worldBuffs, buff);
    this.removeActor(buff);
  }

  /** Removes an ended buff at the end of the step. Until then it still acts. */
  tearDownLater(buff: BaseBuff): void {
    this.endedBuffs.push(buff);
  }

  getTotalDamage(): number {
    return Math.floor(this.totalDamage);
  }

  /** Removes the ended buffs one by one, since removing an aura ends further buffs, which join the list. */
  protected tearDownBuffs(): void {
    while (this.endedBuffs.length > 0) this.endedBuffs.shift()?.onDestroy();
  }
}

const without = <T>(list: readonly T[], member: T) => list.filter((one) => one !== member);
