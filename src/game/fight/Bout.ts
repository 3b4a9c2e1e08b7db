/**
 * One fight from fetching its enemy to the server's verdict. It knows no nodes: it tells its watcher what to show.
 * Once it is dropped, answers that are still on their way change the store and nothing else.
 */
import { random } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import type { FightSide } from '#game/battle/rules/contract';
import { Fight } from '#game/battle/rules/Fight';
import { Data } from '#game/data/Data';
import type { Enemy } from '#game/data/records';
import { type Envelope, ErrorCode } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import type { FightMode, FightReport, Interlude, Verdict } from './FightMode';
import { loadFigures } from './figures';
import { afterKeptReports } from './requests/sendKeptReports';

export type Phase =
  | 'fetching'
  | 'fetchFailed'
  | 'waiting'
  | 'starting'
  | 'fighting'
  | Interlude
  | 'reporting'
  | 'reportFailed'
  /** The server has refused the report twice: a third time would be no use. */
  | 'reportRefused'
  /** The report may have been booked, and must not be booked twice. */
  | 'reportLost'
  | 'decided';

export interface BoutWatcher {
  /** Called when both sides stand on the field. */
  onSetUp(fight: Fight): void;
  onPhase(phase: Phase, before: Phase): void;
}

export class Bout {
  phase: Phase = 'fetching';
  enemy?: Enemy;
  fight?: Fight;
  verdict?: Verdict;

  private report?: FightReport;
  private refusals = 0;

  constructor(
    private readonly mode: FightMode,
    private watcher: BoutWatcher | undefined,
  ) {}

  /** True once the fight has started, also after its end. */
  get isBegun() {
    return !['fetching', 'fetchFailed', 'waiting', 'starting'].includes(this.phase);
  }

  fetchEnemy(then = () => this.enter('waiting')) {
    const failed = () => this.enter('fetchFailed');
    const fetch = () =>
      this.watcher && this.mode.fetchEnemy((enemy) => (this.setUp(enemy) ? then() : failed()), failed);
    this.enter('fetching');
    afterKeptReports(fetch, failed);
  }

  /** Takes over the troop as it is now, and the newest records of its heroes. */
  renewMySide() {
    this.fight?.setMySide(this.mySide());
  }

  start() {
    const { fight, mode } = this;
    if (this.phase !== 'waiting' || !fight || !this.watcher) return;
    const shownTeam = mode.teams.index;
    const onAccepted = () => {
      if (mode.teams.index === shownTeam) this.begin();
      else if (this.watcher) this.fetchEnemy(() => this.begin());
    };
    this.enter('starting');
    mode.postStart(fight, onAccepted, () => this.enter('waiting'));
  }

  /** Sends no request: the server knows of the fight already, or of the match that this is a round of. */
  async begin() {
    await this.awaitFigures();
    if (!this.watcher) return;
    this.renewMySide();
    this.enter(this.fight?.start() ? 'fighting' : 'waiting');
  }

  async handOver() {
    const { fight } = this;
    if (this.phase !== 'handOver' || !fight) return;
    this.mode.teams.index++;
    await this.awaitFigures();
    if (!this.watcher) return;
    if (!fight.handOver(this.mySide())) throw new Error('A hand-over needs a loss, and a team that can fight');
    this.enter('fighting');
  }

  retry() {
    if (this.phase === 'fetchFailed') this.fetchEnemy();
    else if (this.phase === 'reportFailed') this.sendReport();
  }

  /** The store was fetched anew: it may show that a report which seemed lost has been booked. */
  onResynced() {
    if (!['reportFailed', 'reportRefused', 'reportLost'].includes(this.phase)) return;
    const verdict = this.report?.recover?.();
    if (verdict) this.decide(verdict);
  }

  /** A fight that is left while it runs counts for nothing. */
  drop() {
    this.watcher = undefined;
    this.fight?.stop();
  }

  private setUp(enemy: Enemy): boolean {
    const { mode, watcher } = this;
    if (!watcher) return false;
    const { finalLifeRecovery } = enemy.enemyPlayer.statueAdd;
    const other = { ...enemy.enemyHeroes, finalLifeRecovery, ...mode.termsOf?.(CAMP.OTHER) };
    const options = { tables: Data, seed: random.int(1, 2 ** 31), battleType: mode.battleType };
    const fight = new Fight({ mine: this.mySide(), other }, { ...options, ...mode.rules?.() });
    if (!fight.isContest) return false;
    fight.listen(({ type }) => type === 'ended' && this.end(fight));
    this.enemy = enemy;
    this.fight = fight;
    watcher.onSetUp(fight);
    return true;
  }

  /** The fight begins when its figures have loaded, or have taken too long. */
  private async awaitFigures() {
    if (!this.watcher) return;
    const enemies = this.enemy?.enemyHeroes.heroes ?? [];
    await loadFigures([...this.mySide().troop, ...enemies.map(({ uuid }) => uuid)]);
  }

  private end(fight: Fight) {
    const report = this.mode.reportOf(fight);
    if (typeof report === 'string') return this.enter(report);
    this.report = report;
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
    // Where reports are repeated, a refusal may mean that an earlier attempt was booked and only its answer was lost.
    if (refusal && this.report?.isRepeatable) Http._ins.refetchState();
    if (refusal && refusal.errcode !== ErrorCode.Fault) this.refusals++;
    const isLost = !refusal && this.report?.isRepeatable === false;
    this.enter(this.refusals > 1 ? 'reportRefused' : isLost ? 'reportLost' : 'reportFailed');
    this.onResynced();
  }

  private decide(verdict: Verdict) {
    this.verdict = verdict;
    this.enter('decided');
  }

  private enter(phase: Phase) {
    const before = this.phase;
    this.phase = phase;
    this.watcher?.onPhase(phase, before);
  }

  private mySide(): FightSide {
    return { ...this.mode.teams.side, ...this.mode.termsOf?.(CAMP.MINE) };
  }
}
