/** What the skills of heroes and pets share: picking buffs, giving them, and arming debuffs for a later hit. */
import { BUFF_ASSORT, type PetSkillRow, type SkillRow } from '#game/data/tables';
import type { Levelled } from '#game/rules/skillRows';
import { BuffFactory } from '../buff/BuffFactory';
import type { BuffInfo, Source } from '../buff/source';
import { CAMP, EDGE } from '../constants';
import type { Point } from '../contract';
import type { BaseHero } from '../unit/BaseHero';

interface ArmedDebuff {
  realId: number;
  /** The units that were chosen when the skill fired. */
  effectTarget: BaseHero[];
  target: number;
}

/** Heroes and pets number their effects and targets differently. */
interface Codes {
  DEBUFF: number;
  ENEMY_HITED: number;
  WORLD: number;
}

export abstract class BaseSkill<Row extends SkillRow | PetSkillRow> implements Levelled<Row> {
  readonly info: Row;
  readonly buffId1Arr: readonly number[];
  readonly debuffId1Arr: readonly number[];
  /** The rows of its buffs with their upgrades, by buff key. */
  readonly buffRows = new Map<number, BuffInfo | undefined>();
  isHasDebuff = false;

  protected abstract readonly codes: Codes;
  private debuffData: ArmedDebuff[] = [];

  constructor({ info, buffId1Arr, debuffId1Arr }: Levelled<Row>) {
    this.info = info;
    this.buffId1Arr = buffId1Arr;
    this.debuffId1Arr = debuffId1Arr;
  }

  abstract getEffectTarget(effect: number): BaseHero[];

  /** The id of the skill's `index`-th buff or debuff, or one drawn by weight; 0 for none. */
  getRealBuffId(kind: BUFF_ASSORT, index: number): number {
    const { buffId, debuffId, buffWeight, debuffWeight } = this.info;
    const [ids, weights] = kind === BUFF_ASSORT.BUFF ? [buffId, buffWeight] : [debuffId, debuffWeight];
    return ids[weights.length > 0 ? this.source.battleController.dice.weighted(weights) : index] ?? 0;
  }

  /** Passes the armed debuffs on when `victim` is hit. Only a projectile leaves one on the ground. */
  handOver(victim: BaseHero, by: 'contact' | 'projectile'): void {
    for (const { realId, effectTarget, target } of this.debuffData) {
      if (target === this.codes.WORLD && by === 'projectile') {
        this.layDown(BUFF_ASSORT.DEBUFF, this.groundDebuffId(realId), victim.location);
      }
      for (const unit of target === this.codes.ENEMY_HITED ? [victim] : effectTarget) {
        unit.buffController.receive(this.source, BUFF_ASSORT.DEBUFF, realId);
      }
    }
  }

  protected abstract get source(): Source;

  protected groundDebuffId(armedId: number): number {
    return armedId;
  }

  /** The buff is picked anew for each target. */
  protected give(kind: BUFF_ASSORT, effect: number, index: number): void {
    for (const unit of this.getEffectTarget(effect)) {
      unit.buffController.receive(this.source, kind, this.getRealBuffId(kind, index));
    }
  }

  protected layDown(kind: BUFF_ASSORT, id: number, { x, y }: Point): void {
    BuffFactory.createBuff(kind, id, { source: this.source, location: { x, y } });
  }

  /** The effect's `coordinate`, measured from the caster's own edge of the screen. */
  protected worldX(effect: number): number {
    const x = (this.info.coordinate[effect] ?? 0) - EDGE;
    return this.source.camp === CAMP.MINE ? x : -x;
  }

  protected saveDebuffData(): void {
    const { effectType, target } = this.info;
    this.isHasDebuff = true;
    this.debuffData = [...effectType.keys()]
      .filter((effect) => effectType[effect] === this.codes.DEBUFF)
      .flatMap((effect, index) => {
        const realId = this.getRealBuffId(BUFF_ASSORT.DEBUFF, index);
        return realId ? { realId, effectTarget: this.getEffectTarget(effect), target: target[effect] } : [];
      });
  }
}
