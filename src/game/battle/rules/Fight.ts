/** A fight of two troops: set up, edited, started, and decided by its judge. */
import { BATTLE_TYPE } from '#game/data/Const';
import type { FightHero } from '#game/data/records';
import { afterSteps } from './after';
import { Battle, type BattleOptions } from './Battle';
import { CAMP, type Camp, opposite, STEP_SECONDS, toSteps } from './constants';
import type { CheckLog, FightSide, FightSides, Outcome, ResultRow, UnitData } from './contract';
import type { FightActorMaker } from './FightActor';
import { checkKey, entranceOf, inBattleOrder, isFit, placeOf, recordData, TROOP_SIZE } from './formation';
import { type Decision, type Judge, lastSideStanding } from './judge';
import { addPet } from './pet/BasePet';
import type { BaseHero } from './unit/BaseHero';
import { ENTRANCE_SECONDS } from './unit/movement';

/** A guild boss and its escort all stand at this place. */
const BOSS_PLACE = 2;
const CREEP = { spacing: 15, unseenSeconds: 0.5 };

export interface FightOptions extends BattleOptions {
  judge?: Judge;
  /** Actors that the mode adds, such as one that summons creeps. They are made anew for each troop that starts. */
  actors?: readonly FightActorMaker[];
  /** Says under which key of the check log an enemy's hits are kept. */
  logKey?: typeof checkKey;
  /** Whether an enemy without heroes, such as a player's empty team, is beaten at once. If not, there is no fight. */
  winsUnopposed?: boolean;
}

/** An enemy who joins in mid-fight. */
export interface Creep {
  hero: FightHero;
  /** Its number among the creeps of its kind in the same wave. */
  ofKind: number;
  /** Its number among all creeps of the wave. */
  ofWave: number;
  lifeSeconds: number;
}

export class Fight extends Battle {
  readonly check: CheckLog = {};
  /** The statistics: a group of rows for each troop that has started. */
  readonly resultGroups: Record<Camp, ResultRow[][]> = { 1: [], 2: [] };
  phase: 'waiting' | 'running' | 'over' = 'waiting';
  outcome?: Outcome;

  private readonly judge: Judge;
  private readonly actorMakers: readonly FightActorMaker[];
  private readonly logKey: typeof checkKey;
  private readonly winsUnopposed: boolean;
  private readonly sides: Record<Camp, FightSide>;
  private readonly fullHealth: Record<Camp, number> = { 1: 0, 2: 0 };
  /** The health that the fallen had brought along: it still counts for a full health bar. */
  private readonly healthOfFallen: Record<Camp, number> = { 1: 0, 2: 0 };
  /** How much health each unit lacked when it came in. */
  private readonly wounds = new Map<BaseHero, number>();
  /** In steps: when the present troop started, how long it has fought, and how long the troops before it fought. */
  private readonly clock = { startedAt: 0, spent: 0, spentBefore: 0 };

  /** Both sides stand at their places at once; time stands still until `start`. */
  constructor({ mine, other }: FightSides, options: FightOptions) {
    super(options);
    this.judge = options.judge ?? lastSideStanding;
    this.actorMakers = options.actors ?? [];
    this.logKey = options.logKey ?? checkKey;
    this.winsUnopposed = options.winsUnopposed ?? false;
    this.sides = { 1: mine, 2: other };
    this.setMySide(mine);
    this.placeEnemies();
    this.listen((event) => {
      if (event.type === 'died') this.healthOfFallen[event.unit.camp] += this.broughtBy(event.unit);
      if (event.type === 'bonusesTaken') this.noteWounds(event.unit);
      if (event.type === 'bonusesTaken' || event.type === 'maxHealthChanged') this.measureHealth(event.unit.camp);
    });
  }

  /** Edits the player's troop before the start: heroes come, go or get newer records. Each stands in his slot. */
  setMySide(side: FightSide): void {
    if (this.phase !== 'waiting') return;
    this.sides[CAMP.MINE] = side;
    for (const unit of this.campOf(CAMP.MINE)) {
      if (!side.troop.includes(unit.heroId)) this.removeUnit(unit);
    }
    side.troop.forEach((heroId, slot) => {
      const hero = side.heroes.find(({ uuid }) => uuid === heroId);
      if (!hero || !isFit(hero, side)) return;
      const data = this.unitData(hero, CAMP.MINE, slot, TROOP_SIZE);
      const standing = this.campOf(CAMP.MINE).find((unit) => unit.heroId === heroId);
      if (standing) standing.initData(data);
      else this.addUnit(data);
    });
    this.measureHealth(CAMP.MINE);
  }

  get canStart(): boolean {
    return this.phase === 'waiting' && this.isStanding(CAMP.MINE) && this.isContest;
  }

  /**
   * Whether there is somebody to beat. Enemies who have all fallen before, in an earlier fight or just as the last
   * troop's time ran out, are beaten at the start. But nobody wins against heroes who are only missing in the tables.
   */
  get isContest(): boolean {
    const other = this.sides[CAMP.OTHER];
    const isBeaten = other.heroes.length > 0 ? other.heroes.every((hero) => !isFit(hero, other)) : this.winsUnopposed;
    return isBeaten || this.healthOfFallen[CAMP.OTHER] > 0 || this.isStanding(CAMP.OTHER);
  }

  /** Returns false, and does nothing, without a troop or an opponent. */
  start(): boolean {
    if (!this.canStart) return false;
    this.begin();
    for (const unit of this.allPersonList) unit.startFight();
    return true;
  }

  /** After a loss: the next troop walks in against the survivors, with a fresh clock. The log goes on. */
  handOver(side: FightSide): boolean {
    if (this.outcome?.win !== false) return false;
    for (const unit of this.campOf(CAMP.MINE)) this.removeUnit(unit);
    this.phase = 'waiting';
    this.healthOfFallen[CAMP.MINE] = 0;
    this.setMySide(side);
    if (!this.canStart) {
      this.phase = 'over';
      return false;
    }
    this.regroupEnemies();
    this.begin();
    for (const unit of this.campOf(CAMP.MINE)) unit.startFight();
    // The enemies fight on one step before the new troop arrives, since its opening skills must find them in play.
    afterSteps(this, toSteps(ENTRANCE_SECONDS) - 1, () => {
      for (const unit of this.campOf(CAMP.OTHER)) unit.resetFight();
    });
    return true;
  }

  /** A creep shares its log with the creeps of earlier waves that had the same id and `ofKind`. */
  addCreep({ hero, ofKind, ofWave, lifeSeconds }: Creep): void {
    const { x, y } = placeOf(CAMP.OTHER, 0);
    const unit = this.addUnseen({
      ...this.unitData(hero, CAMP.OTHER, 0, 1),
      heroPos: { x: x + CREEP.spacing * ofWave, y },
      battleIndex: -1,
      battleDataArr: this.logOf(hero, ofKind),
      creepDisappearTime: lifeSeconds,
    });
    if (!unit) return;
    unit.lvDiff = this.levelGap(CAMP.OTHER);
    afterSteps(this, toSteps(CREEP.unseenSeconds), () => {
      if (!unit.isInPlay) return;
      unit.tell('unitAdded');
      unit.creepStart();
    });
  }

  /** Goes on after the end, so that the death animations can finish. */
  override step(): void {
    if (this.phase === 'waiting') return;
    super.step();
    if (this.phase !== 'running') return;
    this.clock.spent = this.now - this.clock.startedAt;
    const decision = this.judge(this);
    if (decision) this.decide(decision);
  }

  /** Stops everybody where they stand. Called from outside, it leaves the fight without an outcome. */
  stop(): void {
    this.phase = 'over';
    for (const actor of this.actors) this.removeActor(actor);
    for (const unit of this.allPersonList) unit.endFight();
    this.tearDownBuffs();
  }

  get timeLeft(): number {
    return Math.max(0, toSteps(this.constants.countDown) - this.clock.spent) * STEP_SECONDS;
  }

  /** The statistics of the troop that started last, and of its enemies. */
  get resultData(): Record<Camp, ResultRow[]> {
    return { 1: this.resultGroups[1].at(-1) ?? [], 2: this.resultGroups[2].at(-1) ?? [] };
  }

  side(camp: Camp): FightSide {
    return this.sides[camp];
  }

  /** The living units of one side. */
  campOf(camp: Camp): BaseHero[] {
    return this.allPersonList.filter((unit) => unit.camp === camp);
  }

  isStanding(camp: Camp): boolean {
    return this.allPersonList.some((unit) => unit.camp === camp);
  }

  currentHp(camp: Camp): number {
    return this.sum(camp, (unit) => Math.max(0, Math.min(unit.heroHp, unit.heroTotalHp)));
  }

  /** The health for which a full bar of the side stands. Fallen units still count. */
  totalHp(camp: Camp): number {
    return this.fullHealth[camp];
  }

  power(camp: Camp): number {
    return this.sides[camp].power ?? this.sum(camp, (unit) => unit.power);
  }

  private begin(): void {
    this.phase = 'running';
    this.outcome = undefined;
    const { spent, spentBefore } = this.clock;
    Object.assign(this.clock, { startedAt: this.now, spent: 0, spentBefore: spentBefore + spent });
    for (const groups of Object.values(this.resultGroups)) groups.push([]);
    this.resortMyTroop();
    for (const unit of this.allPersonList) {
      const { pet, petAdd } = this.sides[unit.camp];
      unit.lvDiff = this.levelGap(unit.camp);
      unit.setResultData(this.resultData[unit.camp]);
      unit.initPetData({ petId: pet, petAdd: petAdd[pet] ?? {} });
    }
    for (const camp of Object.values(CAMP)) addPet(this, camp, this.sides[camp]);
    for (const make of this.actorMakers) {
      const actor = make(this);
      if (actor) this.addActor(actor);
    }
  }

  private placeEnemies(): void {
    const heroes = inBattleOrder(this.sides[CAMP.OTHER].heroes);
    heroes.forEach((hero, place) => {
      if (!isFit(hero, this.sides[CAMP.OTHER])) return;
      const data = this.unitData(hero, CAMP.OTHER, place, heroes.length);
      if (this.battleType === BATTLE_TYPE.BOSS) data.heroPos = placeOf(CAMP.OTHER, BOSS_PLACE);
      data.battleDataArr = this.logOf(hero, place);
      this.addUnit(data);
    });
    this.measureHealth(CAMP.OTHER);
  }

  /** Enemies with the same key share a list. */
  private logOf({ uuid }: FightHero, number: number) {
    const key = this.logKey(uuid, number);
    this.check[key] ??= [];
    return this.check[key];
  }

  private regroupEnemies(): void {
    this.campOf(CAMP.OTHER)
      .sort((a, b) => b.heroInfo.attackRange - a.heroInfo.attackRange || b.heroId - a.heroId)
      .forEach((unit, place) => {
        unit.placeAt(placeOf(CAMP.OTHER, place));
        unit.face(0);
        unit.tell('regrouped');
      });
  }

  private unitData(hero: FightHero, camp: Camp, place: number, troopSize: number): UnitData {
    return {
      ...recordData(hero, this.sides[camp], this.sides[opposite(camp)]),
      heroId: hero.uuid,
      camp,
      direction: camp === CAMP.MINE ? 1 : -1,
      heroPos: placeOf(camp, place),
      startPos: entranceOf(camp, place, troopSize),
      battleIndex: troopSize - place,
    };
  }

  /** Puts the longest reach at the back. From now on the order of `allPersonList` also breaks ties. */
  private resortMyTroop(): void {
    const mine = this.campOf(CAMP.MINE);
    mine
      .toSorted((a, b) => b.live.attackRange - a.live.attackRange || b.heroId - a.heroId)
      .forEach((unit, place) => {
        unit.oriLocation = placeOf(CAMP.MINE, place);
        unit.startPos = entranceOf(CAMP.MINE, place, mine.length);
      });
    this.allPersonList = [...mine, ...this.campOf(CAMP.OTHER).sort((a, b) => a.heroId - b.heroId)];
    this.units = this.allPersonList;
  }

  private levelGap(camp: Camp): number {
    if (this.battleType === BATTLE_TYPE.BOSS) return 0;
    const levelOf = ({ gapLevel, teamLevel }: FightSide) => gapLevel ?? teamLevel;
    return Math.max(0, levelOf(this.sides[opposite(camp)]) - levelOf(this.sides[camp]));
  }

  private decide(decision: Decision): void {
    this.outcome = { ...decision, seconds: (this.clock.spentBefore + this.clock.spent) * STEP_SECONDS };
    this.stop();
    this.emit({ type: 'ended', outcome: this.outcome });
  }

  private measureHealth(camp: Camp): void {
    this.fullHealth[camp] = this.sum(camp, (unit) => this.broughtBy(unit)) + this.healthOfFallen[camp];
  }

  private broughtBy(unit: BaseHero): number {
    return unit.heroTotalHp - (this.wounds.get(unit) ?? 0);
  }

  /** If a mode carries health from fight to fight, a full bar stands for the health at the start of this fight. */
  private noteWounds(unit: BaseHero): void {
    if (this.sides[unit.camp].blood) this.wounds.set(unit, unit.heroTotalHp - unit.heroHp);
  }

  private sum(camp: Camp, of: (unit: BaseHero) => number): number {
    return this.allPersonList.reduce((total, unit) => (unit.camp === camp ? total + of(unit) : total), 0);
  }
}
