/** What a unit is and has: identity, place, stats and health. `BaseHero` adds what it does. */
import { SPECIEL_BOSS } from '#game/data/Const';
import type { HeroRow } from '#game/data/tables';
import type { Battle } from '../Battle';
import type { Camp, Direction, HERO_OCCUPATION } from '../constants';
import type { HitRecord, PetBonus, Point, ResultRow, UnitData } from '../contract';
import { emptyHit } from '../hits/hitValues';
import { levelGapRow, NO_LEVEL_GAP } from '../tables';
import { baseStats, type HeroProp, type Stats } from './stats';

export abstract class HeroBody {
  readonly isPet = false;
  readonly heroId: number;
  readonly camp: Camp;
  readonly heroOccu: HERO_OCCUPATION;
  readonly HERO_WIDTH: number;
  readonly HERO_SCALE: number;
  readonly rowNum: number;
  readonly isOnHook: boolean;
  readonly isVolumeDown: boolean;
  readonly battleDataArr?: HitRecord[];
  heroLv = 1;
  heroEquipData: Readonly<Record<number, number>> = {};
  artifactSkillId = 0;
  battleIndex = 0;
  power = 0;
  petId = 0;
  petAdd: PetBonus = {};
  resultData?: ResultRow;

  /** Movement changes only x; y names the row. */
  readonly location: Point = { x: 0, y: 0 };
  /** x one step ago, for drawing between two steps. */
  previousX = 0;
  oriLocation!: Point;
  startPos?: Point;
  heroDirection: Direction = 1;

  /** The stats without buffs. Only a new prop record and the start bonuses change them. */
  base!: Stats;
  /** The stats with all buffs. */
  live!: Stats;
  levelGap = NO_LEVEL_GAP;
  heroHp = 0;
  /** Set for a ranged unit while an enemy is near: it then deals less damage. */
  fightsByHand = false;

  // Written by skills and buffs, and left alone when the live stats are rebuilt.
  /** The shield; 0 or less is none. */
  additionalHp = 0;
  additionalRepelPer = 0;
  /** The share of the base maximum health that each tick of a draining buff takes. */
  lifeLoss = 0;
  poInvincible = false;
  extraReduceHpMax = 0;
  parry = 0;
  parryHurt = 0;
  immunePre = 0;
  immuneType = 0;
  skillHitProp = emptyHit();
  bulletId = 0;
  /** The last projectile that hit this unit. */
  bulletHitedTag?: object;

  constructor(
    data: UnitData,
    readonly heroInfo: HeroRow,
    readonly battleController: Battle,
  ) {
    this.heroId = data.heroId;
    this.camp = data.camp;
    this.heroOccu = heroInfo.heroType as number;
    this.HERO_WIDTH = data.heroId === SPECIEL_BOSS.BOSS1 ? 200 : 100;
    this.HERO_SCALE = data.scale || 1;
    this.rowNum = data.rowNum || 1;
    this.isOnHook = data.isOnHook ?? false;
    this.isVolumeDown = data.isVolumeDown ?? false;
    this.battleDataArr = data.battleDataArr;
    this.initData(data);
  }

  /** Takes the place and the stats; called again while the troop is edited. */
  initData(data: UnitData): void {
    this.heroLv = data.lvl;
    this.heroEquipData = data.equipData ?? {};
    this.artifactSkillId = data.artifactSkillId ?? 0;
    this.battleIndex = data.battleIndex ?? 0;
    this.oriLocation = data.heroPos;
    this.startPos = data.startPos;
    this.heroDirection = data.direction;
    this.placeAt(data.heroPos);
    this.initBasePropData(data.prop);
  }

  initBasePropData(prop: HeroProp): void {
    const { knockbackSpeed } = this.battleController.constants;
    this.base = baseStats(prop, { isOnHook: this.isOnHook, knockbackSpeed });
    this.heroHp = prop.remainHp || prop.life;
    this.power = prop.power;
    this.additionalRepelPer = 0;
    this.resetDynamicPropData();
  }

  /** Sets the live stats back to the base; the buff manager then adds every buff again. */
  resetDynamicPropData(): void {
    this.live = { ...this.base };
    if (this.fightsByHand) this.scaleDamage(this.battleController.constants.attackDecline);
  }

  initPetData({ petId, petAdd }: { petId: number; petAdd: PetBonus }): void {
    this.petId = petId;
    this.petAdd = petAdd;
  }

  setResultData(rows: ResultRow[]): void {
    this.resultData = { heroId: this.heroId, attack: 0, reduceHp: 0, recover: 0 };
    rows.push(this.resultData);
  }

  /** By how many team levels the unit's side is below the other. */
  set lvDiff(gap: number) {
    this.levelGap = levelGapRow(this.battleController.tables, gap);
  }

  get heroTotalHp(): number {
    return this.live.heroTotalHp;
  }

  /** 0 to 1. When a buff to the maximum ends, the health may stay above the maximum until it next changes. */
  get healthShare(): number {
    return this.heroHp > 0 ? Math.min(1, this.heroHp / this.heroTotalHp) : 0;
  }

  placeAt({ x, y }: Point): void {
    this.location.x = x;
    this.location.y = y;
    this.previousX = x;
  }

  distanceTo({ location }: HeroBody): number {
    return Math.abs(location.x - this.location.x);
  }

  face(x: number): void {
    this.heroDirection = this.location.x > x ? -1 : 1;
  }

  protected scaleDamage(factor: number): void {
    this.live.physicsDamage *= factor;
    this.live.magicDamage *= factor;
  }
}
