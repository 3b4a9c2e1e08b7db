/** The request that reports a fight's end, and what every mode does with its answer. */
import { clock } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Fight } from '#game/battle/rules/Fight';
import { Data } from '#game/data/Data';
import { updateData, updateDataRewardEvents } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { type Fields, mark, optional, rewards } from '#game/data/shapes';
import { showRewardFly, updateMenuRed } from '#game/module/services/mainMenu';
import { type Envelope, wasGrantedBefore } from '#game/network/envelope';
import { type Answer, expecting } from '#game/network/expecting';
import { type ErrorHandler, Http } from '#game/network/Http';
import { showFakeTips } from '#game/network/notices';
import type { FightReport, Offers, Verdict } from '../FightMode';
import { forget, isResting, type KeptReport, keep, keptReports, onNotBooked } from './keptReports';

export interface EndFields {
  rewards?: Rewards;
  /** Above 0: the server did not believe the win. */
  flag?: number;
}

export const END_FIELDS: Fields<EndFields> = { rewards: optional(rewards), flag: optional(mark) };

/** What is the same for all fights of a mode. */
export interface EndPoint<Own extends EndFields = EndFields> {
  url: string;
  /** `END_FIELDS`, and those of the mode. Without `flag` every win is believed. */
  fields: Fields<Own>;
  /** Whether the answer says that the fight counts for nothing. Then the store keeps what it has, and no event is raised. */
  isVoid?(answer: Answer<Own>): boolean;
  /** Raises the mode's events once the answer is merged; also for a win that was not believed. */
  announce?(claim: { win: boolean }, answer: Answer<Own>): void;
  /**
   * Whether the store shows that the fight of this report is still to be won; undefined if it cannot tell. A win stays on
   * the device from the last blow until it is answered, and the mode may call `sendKeptWin` ahead of home.
   */
  isOpen(form: URLSearchParams): boolean | undefined;
  /** A loss stays on the device too, since its report holds more than that it was one. */
  keepsLosses?: boolean;
}

export interface Claim<Own> {
  win: boolean;
  body: string;
  /** Asked after the merge. `win` is false for a win that was not believed. */
  offers?(verdict: { win: boolean; rewards: Rewards }, answer: Answer<Own>): Offers;
  /** Stands for the answer to a kept win which the server has booked unheard. */
  lostAnswer?: Answer<Own>;
}

/** The field `check` of a report. */
export const checkOf = (fight: Fight) => JSON.stringify(fight.check);

export function endReport<Own extends EndFields>(endPoint: EndPoint<Own>, claim: Claim<Own>): FightReport {
  const { win, offers, lostAnswer } = claim;
  const body = claim.body + endField();
  const report = { url: endPoint.url, body };
  const isOpen = () => endPoint.isOpen(new URLSearchParams(body));
  const isTold = Http._ins.speaksExtensions || isOpen() !== undefined;
  if ((win && isTold) || (endPoint.keepsLosses && Http._ins.speaksExtensions)) keep(report);
  const verdictOf = (answer: Answer<Own>): Verdict => {
    forget(report);
    const verdict = take(endPoint, { win }, answer);
    return { ...verdict, ...offers?.(verdict, answer) };
  };
  return {
    isRepeatable: Http._ins.speaksExtensions,
    send(done, failed) {
      const onError = (refusal?: Envelope) => {
        if (!wasGrantedBefore(refusal) || (win && lostAnswer)) return failed(refusal);
        // An earlier attempt was booked, and nobody knows any more what it paid.
        forget(report);
        Http._ins.refetchState();
        done({ win, rewards: {} });
      };
      post(endPoint, body, (answer) => done(verdictOf(answer)), onError);
    },
    recover() {
      const isBooked = win && isOpen() === false;
      return isBooked && lostAnswer ? verdictOf(lostAnswer) : undefined;
    },
  };
}

/** Only a server that tells its day knows fields of our own. */
export const ownFields = (fields: string) => (Data.PlayerData.seenDay === undefined ? '' : fields);

/** Tells a report that is sent again from that of a fight which went alike. */
const endField = () => ownFields(`&endedAt=${clock.now()}`);

/** For what needs no request, such as a loss that the server is not told of. */
export const localReport = (verdict: Verdict): FightReport => ({ send: (done) => done(verdict) });

/**
 * Sends what a reload or a broken line has kept from the server of this mode, and lets its rewards fly in.
 * Says whether there was something; only then is a handler called, `settled` also after a refusal, of which nothing
 * shows.
 */
export function sendKeptWin<Own extends EndFields>(
  endPoint: EndPoint<Own>,
  handlers: { settled?(): void; failed?: ErrorHandler } = {},
): boolean {
  const report = keptReports().find((one) => one.url === endPoint.url && isDue(endPoint, one));
  if (!report) return false;
  const form = new URLSearchParams(report.body);
  const goOn = () => sendKeptWin(endPoint, handlers) || handlers.settled?.();
  const onAnswer = (answer: Answer<Own>) => {
    forget(report);
    // The server may have forgotten that fight, with another device too: that needs no accusation.
    if (!answer.flag) showRewardFly(take(endPoint, { win: form.get('win') !== 'false' }, answer).rewards);
    goOn();
  };
  const onError = (refusal?: Envelope) => {
    onNotBooked(report, { refusal, isWon: endPoint.isOpen(form) === false });
    if (refusal) goOn();
    else handlers.failed?.();
  };
  Http._ins.postReq<string>(endPoint.url, report.body, expecting<Own>(endPoint.fields, onAnswer), onError, {
    quiet: true,
  });
  return true;
}

/** A server that does not recognise repeats might book it twice, unless a fresh store shows that it has not. */
function isDue<Own extends EndFields>(endPoint: EndPoint<Own>, report: KeptReport): boolean {
  if (isResting(report)) return false;
  if (Http._ins.speaksExtensions) return true;
  // The first report may still be under way.
  if (Http._ins.isAsking(report.url)) return false;
  const isOpen = endPoint.isOpen(new URLSearchParams(report.body)) ?? false;
  if (!isOpen && Http._ins.isSure) forget(report);
  return isOpen && Http._ins.isSure;
}

function post<Own extends EndFields>(
  { url, fields }: EndPoint<Own>,
  body: string,
  done: (answer: Answer<Own>) => void,
  failed: ErrorHandler,
) {
  Http._ins.postReq<string>(url, body, expecting<Own>(fields, done), failed);
}

function take<Own extends EndFields>(endPoint: EndPoint<Own>, claim: { win: boolean }, answer: Answer<Own>) {
  if (endPoint.isVoid?.(answer)) return { win: claim.win, rewards: {} };
  updateData(answer);
  updateDataRewardEvents(answer);
  if (claim.win) EventCenter.dispatchEvent(EventConst.GET_NEW_HERO);
  else updateMenuRed();
  endPoint.announce?.(claim, answer);
  const isDoubted = 'flag' in endPoint.fields && Number(answer.flag) > 0;
  if (isDoubted) showFakeTips();
  return { win: claim.win && !isDoubted, rewards: (!isDoubted && answer.rewards) || {} };
}
