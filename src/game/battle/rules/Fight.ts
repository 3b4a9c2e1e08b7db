/** A fight of two troops: set up, edited, started, and decided by its judge. */
import { BATTLE_TYPE } from '#game/data/Const';
import type { FightHero } from '#game/data/records';
import { Battle, type BattleOptions } from './Battle';
import { CAMP, type Camp, opposite, STEP, stepsOf } from './constants';
import type { CheckLog, FightSide, FightSides, Outcome, ResultRow, UnitData } from './contract';
import { checkKey, entranceOf, inBattleOrder, placeOf, recordData, TROOP_SIZE } from './formation';
import { type Decision, type Judge, lastSideStanding } from './judge';
import { FIGHT_ACTORS } from './openings';
import type { BaseHero } from './unit/BaseHero';

/** A guild boss and its escort all stand at this place. */
const BOSS_PLACE = 2;

export interface FightOptions extends BattleOptions {
  judge?: Judge;
}

export class Fight extends Battle {
  readonly check: CheckLog = {};
  readonly resultData: Record<Camp, ResultRow[]> = { 1: [], 2: [] };
  phase: 'waiting' | 'running' | 'over' = 'waiting';
  outcome?: Outcome;

  private readonly judge: Judge;
  private readonly sides: Record<Camp, FightSide>;
  private readonly fullHealth: Record<Camp, number> = { 1: 0, 2: 0 };

  /** Both sides stand at their places at once; time stands still until `start`. */
  constructor({ mine, other }: FightSides, options: FightOptions) {
    super(options);
    this.judge = options.judge ?? lastSideStanding;
    this.sides = { 1: mine, 2: other };
    this.setMySide(mine);
    this.placeEnemies();
    this.listen((event) => {
      if (event.type === 'bonusesTaken') this.measureHealth(event.unit.camp);
    });
  }

  /** Edits the player's troop before the start: heroes come, go, change slots or get newer records. */
  setMySide(side: FightSide): void {
    if (this.phase !== 'waiting') return;
    this.sides[CAMP.MINE] = side;
    for (const unit of this.campOf(CAMP.MINE)) {
      if (!side.troop.includes(unit.heroId)) this.removeUnit(unit);
    }
    side.troop.forEach((heroId, slot) => {
      const hero = side.heroes.find(({ uuid }) => uuid === heroId);
      if (!hero) return;
      const data = this.unitData(hero, CAMP.MINE, slot, TROOP_SIZE);
      const standing = this.campOf(CAMP.MINE).find((unit) => unit.heroId === heroId);
      if (standing) standing.initData(data);
      else this.addUnit(data);
    });
    this.measureHealth(CAMP.MINE);
  }

  get canStart(): boolean {
    return this.phase === 'waiting' && this.isStanding(CAMP.MINE) && this.isStanding(CAMP.OTHER);
  }

  /** Does nothing, and says so, while a side is empty. */
  start(): boolean {
    if (!this.canStart) return false;
    this.phase = 'running';
    this.resortMyTroop();
    for (const unit of this.allPersonList) {
      const { pet, petAdd } = this.sides[unit.camp];
      unit.lvDiff = this.levelGap(unit.camp);
      unit.setResultData(this.resultData[unit.camp]);
      unit.initPetData({ petId: pet, petAdd: petAdd[pet] ?? {} });
    }
    for (const make of FIGHT_ACTORS) {
      const actor = make(this);
      if (actor) this.addActor(actor);
    }
    for (const unit of this.allPersonList) unit.startFight();
    return true;
  }

  /** Goes on after the end, so that the last to fall finish falling. */
  override step(): void {
    if (this.phase === 'waiting') return;
    super.step();
    if (this.phase !== 'running') return;
    const decision = this.judge(this);
    if (decision) this.decide(decision);
  }

  /** Stops everybody where they stand. Called from outside, it leaves the fight without an outcome. */
  stop(): void {
    this.phase = 'over';
    for (const actor of this.actors) this.removeActor(actor);
    for (const unit of this.allPersonList) unit.endFight();
  }

  get timeLeft(): number {
    const spent = this.outcome ? stepsOf(this.outcome.seconds) : this.now;
    return Math.max(0, stepsOf(this.constants.countDown) - spent) * STEP;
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
    return this.sum(camp, (unit) => Math.max(0, unit.heroHp));
  }

  /** What a full bar of the side stands for: the fallen still count. */
  totalHp(camp: Camp): number {
    return this.fullHealth[camp];
  }

  power(camp: Camp): number {
    return this.sum(camp, (unit) => unit.power);
  }

  private placeEnemies(): void {
    const heroes = inBattleOrder(this.sides[CAMP.OTHER].heroes);
    heroes.forEach((hero, place) => {
      const data = this.unitData(hero, CAMP.OTHER, place, heroes.length);
      if (this.battleType === BATTLE_TYPE.BOSS) data.heroPos = placeOf(CAMP.OTHER, BOSS_PLACE);
      data.battleDataArr = [];
      this.check[checkKey(hero.uuid, place)] = data.battleDataArr;
      this.addUnit(data);
    });
    this.measureHealth(CAMP.OTHER);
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

  /** The longest reach goes to the back, and the list gets the order in which ties are broken from now on. */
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
    return Math.max(0, this.sides[opposite(camp)].teamLevel - this.sides[camp].teamLevel);
  }

  private decide(decision: Decision): void {
    this.outcome = { ...decision, seconds: this.seconds };
    this.stop();
    this.emit({ type: 'ended', outcome: this.outcome });
  }

  private measureHealth(camp: Camp): void {
    this.fullHealth[camp] = this.sum(camp, (unit) => unit.heroTotalHp);
  }

  private sum(camp: Camp, of: (unit: BaseHero) => number): number {
    return this.allPersonList.reduce((total, unit) => (unit.camp === camp ? total + of(unit) : total), 0);
  }
}
