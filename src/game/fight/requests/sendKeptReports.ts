/**
 * Sends the kept reports of all modes. It knows nothing of the modes: the server says what was booked, and a re-sync
 * redraws what is open.
 */
import { updateData } from '#game/data/merge';
import { showRewardFly } from '#game/module/services/mainMenu';
import type { Envelope } from '#game/network/envelope';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { showFailure } from '#game/network/notices';
import { END_FIELDS } from './endReport';
import { forget, isDueBeforeFight, isResting, type KeptReport, keptReports, onNotBooked } from './keptReports';

export function sendKeptReports() {
  sendNext();
}

/**
 * For a request with which a server forgets the last fight, such as the start of another. Without an answer to what is
 * kept, the player is told that the line failed.
 */
export function afterKeptReports(act: () => void, failed?: () => void) {
  sendNext({ act, failed });
}

function sendNext(next?: { act: () => void; failed?: () => void }) {
  const isDue = (report: KeptReport) => (next ? isDueBeforeFight(report) : !isResting(report));
  const report = keptReports().find((one) => isDue(one) && !Http._ins.isAsking(one.url));
  // Another server does not say what was booked. The modes' own screens look into the store.
  if (!report || !Http._ins.speaksExtensions) return next?.act();

  const onAnswer = expecting(END_FIELDS, (answer) => {
    forget(report);
    // The server may have forgotten that fight, with another device too: that needs no accusation.
    if (!answer.flag) {
      updateData(answer);
      showRewardFly(answer.rewards ?? {});
      Http._ins.refetchState();
    }
    sendNext(next);
  });
  const onError = (refusal?: Envelope) => {
    onNotBooked(report, { refusal });
    if (refusal) return sendNext(next);
    if (next) showFailure({ kind: 'timeout' });
    next?.failed?.();
  };
  Http._ins.postReq<string>(report.url, report.body, onAnswer, onError, { quiet: true });
}
