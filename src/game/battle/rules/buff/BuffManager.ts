/** The buffs of one unit: which may come, how they are counted, and the live stats that follow from them. */
import { SPECIEL_BOSS } from '#game/data/Const';
import { BUFF_ASSORT } from '#game/data/tables';
import type { BaseHero } from '../unit/BaseHero';
import type { BaseBuff } from './BaseBuff';
import type { BuffClass } from './BuffClass';
import { BuffFactory } from './BuffFactory';
import { buffKey, CLASS_BY_KEY } from './catalogue';
import { type BuffInfo, rowOf, type Source, skillOf } from './source';

export class BuffManager {
  /** In the order in which they came. Replaced, never changed in place. */
  buffList: readonly BaseBuff[] = [];

  /**
   * The buffs that count against the cap on stacks. One that an aura takes back leaves this set at once, but stays in
   * `buffList` until the step ends.
   */
  private readonly counted = new Set<BaseBuff>();
  /** By buff key: how many the unit has had in all. */
  private readonly triggerNum = new Map<number, number>();

  constructor(private readonly unit: BaseHero) {}

  static isWorldBuff(key: number | string): boolean {
    return CLASS_BY_KEY.get(Number(key))?.isWorld ?? false;
  }

  /** The only way to give a unit a buff: refreshes its stacks, and adds new ones if caps and immunity allow. */
  receive(source: Source, kind: BUFF_ASSORT, id: number, subBuffParent?: BaseBuff): void {
    const { unit } = this;
    if (unit.isOnHook || !unit.isInPlay || (!source.isPet && source.isGone)) return;
    const info = id ? rowOf(source, kind, id) : undefined;
    if (!info) return;
    const key = buffKey(kind, id);
    if (info.sureRefresh > 0) this.refreshBuffTime(key);
    const isWardedOff = kind === BUFF_ASSORT.DEBUFF && this.getIsBKB() && skillOf(source)?.info.isImmunity !== 0;
    const tries = kind === BUFF_ASSORT.BUFF ? info.onceLaye : 1;
    for (let tried = 0; tried < tries && !isWardedOff && this.hasRoomFor(info, key); tried++) {
      const buff = BuffFactory.createBuff(kind, id, { source, holder: unit, location: unit.location, subBuffParent });
      const isGuildBoss = unit.heroId === SPECIEL_BOSS.BOSS1 || unit.heroId === SPECIEL_BOSS.BOSS2;
      if (buff?.traits.enragesBoss && isGuildBoss) unit.battleController.bossKBLayer++;
    }
    unit.startRegenerating();
  }

  step(): void {
    for (const buff of this.buffList) if (!buff.isDestroyed) buff.step();
  }

  addBuff(buff: BaseBuff): void {
    this.buffList = [...this.buffList, buff];
    this.counted.add(buff);
    this.triggerNum.set(buff.key, (this.triggerNum.get(buff.key) ?? 0) + 1);
    this.updateBuffList();
  }

  removeBuff(buff: BaseBuff): void {
    this.drop((one) => one === buff);
  }

  removeAllBuff(): void {
    this.drop(() => true);
  }

  removeAllDebuff(): void {
    this.drop((buff) => buff.buffType === BUFF_ASSORT.DEBUFF);
  }

  /** Lets the buffs of a key come to their own end; with `parent`, only those that this aura gave. */
  deleteBuffById(key: number, parent?: BaseBuff): void {
    for (const buff of this.buffList) {
      if (buff.key !== key || (parent && buff.subBuffParent !== parent)) continue;
      buff.delete();
      this.counted.delete(buff);
    }
  }

  /** Rebuilds the live stats. The fallen keep their last ones, with which their projectiles and buffs still hit. */
  updateBuffList(): void {
    const { unit } = this;
    if (unit.isDead || unit.isGone) return;
    const maximum = unit.heroTotalHp;
    unit.resetDynamicPropData();
    for (const buff of this.buffList) buff.apply();
    if (unit.heroTotalHp !== maximum) unit.tell('maxHealthChanged');
  }

  /** Whether one of the unit's buffs wards off debuffs. */
  getIsBKB(): boolean {
    return this.buffList.some(({ info }) => 'buffId' in info && info.bkb > 0);
  }

  getHasDizzyBuff(): boolean {
    return this.buffList.some(({ traits }) => traits.stun);
  }

  hasClass(member: BuffClass): boolean {
    return this.buffList.some(({ traits }) => traits === member);
  }

  private refreshBuffTime(key: number): void {
    for (const buff of this.buffList) if (buff.key === key) buff.resetDuration();
  }

  private hasRoomFor(info: BuffInfo, key: number): boolean {
    const cap = 'buffId' in info ? info.buffNum : info.debuffNum;
    if (cap && (this.triggerNum.get(key) ?? 0) >= cap) return false;
    let stacks = 0;
    for (const buff of this.counted) if (buff.key === key) stacks++;
    return !info.isOverlying || stacks < Math.max(1, info.layerNum);
  }

  private drop(goes: (buff: BaseBuff) => boolean): void {
    for (const buff of this.buffList.filter(goes)) {
      buff.destroy();
      this.counted.delete(buff);
    }
    this.buffList = this.buffList.filter((buff) => !goes(buff));
    this.updateBuffList();
  }
}
