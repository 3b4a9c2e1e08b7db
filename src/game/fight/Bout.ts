/**
 * One fight from fetching its enemy to the server's verdict. It knows no nodes: it tells its watcher what to show.
 * Once it is dropped, answers that are still on their way change the store and nothing else.
 */
import { random } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import type { FightSide } from '#game/battle/rules/contract';
import { Fight } from '#game/battle/rules/Fight';
import { Data } from '#game/data/Data';
import type { Enemy, Troop } from '#game/data/records';
import type { Envelope } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import type { FightMode, FightReport, Verdict } from './FightMode';

export type Phase =
  | 'fetching'
  | 'fetchFailed'
  | 'waiting'
  | 'starting'
  | 'fighting'
  | 'reporting'
  | 'reportFailed'
  /** The server has refused the report twice: a third time would be no use. */
  | 'reportRefused'
  | 'decided';

export interface BoutWatcher {
  /** Both sides stand. */
  onSetUp(fight: Fight): void;
  onPhase(phase: Phase, before: Phase): void;
}

export class Bout {
  phase: Phase = 'fetching';
  enemy?: Enemy;
  fight?: Fight;
  verdict?: Verdict;
  /** A request has failed, so nothing may keep the player from leaving. */
  hadTrouble = false;

  private report?: FightReport;
  private refusals = 0;

  constructor(
    private readonly mode: FightMode,
    readonly troop: Troop,
    private watcher: BoutWatcher | undefined,
  ) {}

  fetchEnemy() {
    this.enter('fetching');
    this.mode.fetchEnemy(
      (enemy) => this.setUp(enemy),
      () => this.fail('fetchFailed'),
    );
  }

  /** Takes over the troop as it is now, and the newest records of its heroes. */
  renewMySide() {
    this.fight?.setMySide(this.mySide());
  }

  start() {
    const { enemy } = this;
    if (this.phase !== 'waiting' || !enemy || !this.fight?.canStart) return;
    this.enter('starting');
    this.mode.postStart(
      this.troop,
      enemy,
      () => this.begin(),
      () => this.fail('waiting'),
    );
  }

  retry() {
    if (this.phase === 'fetchFailed') this.fetchEnemy();
    else if (this.phase === 'reportFailed') this.sendReport();
  }

  /** The store was fetched anew: it may show that a report which seemed lost has been booked. */
  onResynced() {
    if (this.phase !== 'reportFailed' && this.phase !== 'reportRefused') return;
    const verdict = this.report?.recover?.();
    if (verdict) this.decide(verdict);
  }

  /** A fight that is left while it runs counts for nothing. */
  drop() {
    this.watcher = undefined;
    this.fight?.stop();
  }

  private setUp(enemy: Enemy) {
    if (!this.watcher) return;
    if (!enemy?.enemyHeroes?.heroes?.length) return this.fail('fetchFailed');
    const other = { ...enemy.enemyHeroes, finalLifeRecovery: enemy.enemyPlayer?.statueAdd?.finalLifeRecovery };
    const options = { tables: Data, seed: random.int(1, 2 ** 31), battleType: this.mode.battleType };
    const fight = new Fight({ mine: this.mySide(), other }, { ...options, ...this.mode.rules?.() });
    if (fight.campOf(CAMP.OTHER).length === 0) return this.fail('fetchFailed');
    fight.listen(({ type }) => type === 'ended' && this.end(fight));
    this.enemy = enemy;
    this.fight = fight;
    this.watcher.onSetUp(fight);
    this.enter('waiting');
  }

  private begin() {
    if (!this.watcher) return;
    this.renewMySide();
    this.enter(this.fight?.start() ? 'fighting' : 'waiting');
  }

  private end(fight: Fight) {
    this.report = this.mode.reportOf(fight);
    this.sendReport();
  }

  private sendReport() {
    this.enter('reporting');
    this.report?.send(
      (verdict) => this.decide(verdict),
      (refusal) => this.onReportFailed(refusal),
    );
  }

  private onReportFailed(refusal?: Envelope) {
    // A refusal may mean that an earlier attempt has been booked.
    if (refusal) Http._ins.refetchState();
    this.refusals += refusal ? 1 : 0;
    this.fail(this.refusals > 1 ? 'reportRefused' : 'reportFailed');
    this.onResynced();
  }

  private decide(verdict: Verdict) {
    this.verdict = verdict;
    this.enter('decided');
  }

  private fail(phase: Phase) {
    this.hadTrouble = true;
    this.enter(phase);
  }

  private enter(phase: Phase) {
    const before = this.phase;
    this.phase = phase;
    this.watcher?.onPhase(phase, before);
  }

  private mySide(): FightSide {
    const { heroes, pet, petAdd, petStatueLvl } = Data.HeroData;
    const { finalLifeRecovery } = Data.StatueData;
    const teamLevel = Data.TeamData.level;
    return { heroes, troop: [...this.troop], teamLevel, pet, petAdd, petStatueLvl, finalLifeRecovery };
  }
}
