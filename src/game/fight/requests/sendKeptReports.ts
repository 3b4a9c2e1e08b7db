/** Sends the reports of fights that a reload or a lost connection has kept from the server, for all modes. */
import { clock } from '#engine';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { showRewardFly } from '#game/module/services/mainMenu';
import type { Envelope } from '#game/network/envelope';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { showFailure } from '#game/network/notices';
import { END_FIELDS, type FightEnd, mergeFightEnd } from './endReport';
import { forgetReport, isDueBeforeFight, isResting, type KeptReport, keptReports, onNotBooked } from './keptReports';

const FIGHT_ENDS = Object.values(
  import.meta.glob<FightEnd>('/src/game/*/*.end.ts', { eager: true, import: 'default' }),
);
const fightEndOf = ({ url }: KeptReport) => FIGHT_ENDS.find((fightEnd) => fightEnd.url === url);

const LOOK_AGAIN_MS = 100;

/** Works silently: the player sees neither a refusal nor a failure. */
export function sendKeptReports() {
  const report = keptReports().find((one) => !isResting(one) && !Http._ins.isAsking(one.url) && isRepeatable(one));
  if (report) send(report, sendKeptReports);
}

/**
 * Sends the kept reports first, and then calls `act`: a request with which a server forgets the last fight, such as the
 * start of another. If a report gets no answer, the player is told that the line failed.
 */
export function afterKeptReports(act: () => void, failed?: () => void) {
  const report = Http._ins.speaksExtensions && keptReports().find(isDueBeforeFight);
  if (!report) return act();
  const goOn = () => afterKeptReports(act, failed);
  if (Http._ins.isAsking(report.url)) {
    const login = currentGeneration();
    clock.setTimeout(() => (isCurrentGeneration(login) ? goOn() : failed?.()), LOOK_AGAIN_MS);
    return;
  }
  send(report, goOn, () => {
    showFailure({ kind: 'timeout' });
    failed?.();
  });
}

/** Whether it can be sent again. A plain server might pay twice, unless a fresh store shows the fight as still open. */
function isRepeatable(report: KeptReport): boolean {
  if (Http._ins.speaksExtensions) return true;
  const isOpen = Http._ins.isSure ? fightEndOf(report)?.isOpen?.(new URLSearchParams(report.body)) : undefined;
  if (isOpen === false) forgetReport(report);
  return isOpen === true;
}

function send(report: KeptReport, settled: () => void, unanswered?: () => void) {
  const known = fightEndOf(report);
  const fightEnd: FightEnd = known ?? { url: report.url, fields: END_FIELDS };
  const form = new URLSearchParams(report.body);
  const onAnswer = expecting(fightEnd.fields, (answer) => {
    forgetReport(report);
    // With `flag` the server may only have forgotten the fight, so the player is not accused of cheating.
    if (!answer.flag) {
      showRewardFly(mergeFightEnd(fightEnd, { win: form.get('win') !== 'false' }, answer).rewards);
      // Without the mode's `FightEnd` its events are unknown. A fresh state redraws the screens instead.
      if (!known) Http._ins.refetchState();
    }
    settled();
  });
  const onError = (refusal?: Envelope) => {
    // Without a refusal, a new login may have emptied the store that `isOpen` reads.
    onNotBooked(report, { refusal, isWon: refusal && fightEnd.isOpen?.(form) === false });
    // It was booked by an attempt whose answer was lost, so the store may lack what it has brought.
    if (Http._ins.wasGrantedBefore(refusal)) Http._ins.refetchState();
    if (refusal) settled();
    else unanswered?.();
  };
  Http._ins.postReq<string>(report.url, report.body, onAnswer, onError, { quiet: true });
}
