/**
 * Reports of fights stay on the device until the server has answered them, so that neither a reload nor a lost
 * connection costs a win.
 */
import { Data } from '#game/data/Data';
import { loadList, saveList } from '#game/data/savedLists';
import { currentGeneration } from '#game/data/session';
import { recordWith, text } from '#game/data/shapes';
import { type Envelope, ErrorCode } from '#game/network/envelope';
import { Http } from '#game/network/Http';

export interface KeptReport {
  url: string;
  body: string;
}

const keptReport = recordWith<KeptReport>({ url: text, body: text });

/** The most reports that are kept. They pile up like this only if a server refuses them at every start. */
const MOST_KEPT = 10;
/** How often a report may go unanswered in one login before it no longer holds up the next fight. */
const MOST_SILENCES = 3;

/** The oldest first. */
export const keptReports = () => loadList(storageKey(), keptReport);

export function keepReport(report: KeptReport) {
  const others = keptReports().filter((other) => !isSame(report, other));
  saveList(storageKey(), [...others, report].slice(-MOST_KEPT));
}

export function forgetReport(report: KeptReport) {
  const kept = keptReports();
  const others = kept.filter((other) => !isSame(report, other));
  if (others.length < kept.length) saveList(storageKey(), others);
}

/** A refused report is not sent again before the next login, or screens would send it again and again. */
export const isResting = (report: KeptReport) => triesOf(report).refusals > 0;

/** Before the next fight, a refused report gets one more chance. */
export function isDueBeforeFight(report: KeptReport) {
  const { refusals, silences } = triesOf(report);
  return refusals < 2 && silences < MOST_SILENCES;
}

/** `isWon` says that the store, too, shows this fight as won. */
export function onNotBooked(report: KeptReport, { refusal, isWon }: { refusal?: Envelope; isWon?: boolean }) {
  const isSettled = Http._ins.wasGrantedBefore(refusal) || (isWon && refusal && refusal.errcode !== ErrorCode.Fault);
  if (isSettled) forgetReport(report);
  else triesOf(report)[refusal ? 'refusals' : 'silences']++;
}

interface Tries {
  refusals: number;
  silences: number;
}

/** How often each report was sent in vain in this login. */
let tries = { login: -1, of: new Map<string, Tries>() };

function triesOf(report: KeptReport): Tries {
  const login = currentGeneration();
  if (tries.login !== login) tries = { login, of: new Map() };
  const known = tries.of.get(keyOf(report)) ?? { refusals: 0, silences: 0 };
  tries.of.set(keyOf(report), known);
  return known;
}

const keyOf = ({ url, body }: KeptReport) => `${url}?${body}`;
const isSame = (one: KeptReport, other: KeptReport) => keyOf(one) === keyOf(other);
const storageKey = () => `keptReports_${Data.PlayerData.uid}`;
