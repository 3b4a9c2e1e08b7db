/** The request that reports a fight's end, and what every mode does with its answer. */
import { clock } from '#engine';
import type { Fight } from '#game/battle/rules/Fight';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { type Fields, mark, optional, rewards } from '#game/data/shapes';
import type { Endpoint } from '#game/network/endpoints';
import type { Envelope } from '#game/network/envelope';
import { type Answer, expecting } from '#game/network/expecting';
import { type ErrorHandler, Http } from '#game/network/Http';
import { showFakeTips } from '#game/network/notices';
import type { FightReport, Offers, Verdict } from '../FightMode';
import { forgetReport, keepReport } from './keptReports';

export interface EndFields {
  rewards?: Rewards;
  /** Above 0: the server did not believe the win. */
  flag?: number;
}

export const END_FIELDS: Fields<EndFields> = { rewards: optional(rewards), flag: optional(mark) };

/**
 * How a mode reports the ends of its fights. Write it with `satisfies`, which keeps the exact type of `url` and with it
 * the fields of the report. As the default export of a `<name>.end.ts` in the mode's folder it is also found after a
 * restart, when kept wins are sent again.
 */
export interface FightEnd<Own extends EndFields = EndFields, Form extends string = never> {
  url: Endpoint<Form>;
  /** `END_FIELDS`, and those of the mode. Without `flag` every win is believed. */
  fields: Fields<Own>;
  /** Whether the answer says that the fight does not count. Then the store stays as it is, and no event is raised. */
  isVoid?(answer: Answer<Own>): boolean;
  /** Raises the mode's events once the answer is merged; also for a win that was not believed. */
  announce?(claim: { win: boolean }, answer: Answer<Own>): void;
  /** Whether the store shows that this report's fight is still to be won; left out or undefined if it cannot tell. */
  isOpen?(form: URLSearchParams): boolean | undefined;
  /** A loss stays on the device too, since its report says more than that the fight was lost. */
  keepsLosses?: boolean;
}

interface Claim<Own, Form> {
  win: boolean;
  body: Form;
  /** What the result page offers. Called after the merge; `win` is false for a win that was not believed. */
  offers?(verdict: { win: boolean; rewards: Rewards }, answer: Answer<Own>): Offers;
  /** Used in place of the answer if the server has booked the win, but its answer was lost. */
  lostAnswer?: Answer<Own>;
}

/** The field `check` of a report. */
export const checkOf = ({ check }: Pick<Fight, 'check'>) => JSON.stringify(check) as `{${string}}`;

export function endReport<Own extends EndFields, Form extends string>(
  fightEnd: FightEnd<Own, Form>,
  claim: Claim<NoInfer<Own>, NoInfer<Form>>,
): FightReport {
  const { win, offers } = claim;
  const body = `${claim.body}${endField()}` as Form;
  const report = { url: fightEnd.url, body };
  const isOpen = () => fightEnd.isOpen?.(new URLSearchParams(body));
  const wasOpen = isOpen();
  // If the fight had been won before, the store cannot tell whether it has been won once more.
  const lostAnswer = win && wasOpen !== false ? claim.lostAnswer : undefined;
  const isTold = Http._ins.speaksExtensions || wasOpen !== undefined;
  if ((win && isTold) || (fightEnd.keepsLosses && Http._ins.speaksExtensions)) keepReport(report);
  const verdictOf = (answer: Answer<Own>): Verdict => {
    forgetReport(report);
    const verdict = mergeFightEnd(fightEnd, { win }, answer);
    return { ...verdict, ...offers?.(verdict, answer) };
  };
  return {
    isRepeatable: Http._ins.speaksExtensions,
    send(done, failed) {
      const onError = (refusal?: Envelope) => {
        if (!Http._ins.wasGrantedBefore(refusal) || lostAnswer) return failed(refusal);
        // An earlier attempt was booked, but the answer that named its rewards is lost.
        forgetReport(report);
        Http._ins.refetchState();
        done({ win, rewards: {} });
      };
      post(fightEnd, body, (answer) => done(verdictOf(answer)), onError);
    },
    recover() {
      return lostAnswer && isOpen() === false ? verdictOf(lostAnswer) : undefined;
    },
  };
}

/** For fields beyond the plain protocol. They go only to a server that also tells its day: others do not know them. */
export const extensionFields = <Fields extends string>(fields: Fields) =>
  Data.PlayerData.seenDay === undefined ? '' : fields;

/** A time stamp: it tells a repeated report from that of another fight which went exactly alike. */
const endField = () => extensionFields(`&endedAt=${clock.now()}`);

/** A report without a request, such as for a loss that the server is not told of. */
export const localReport = (verdict: Verdict): FightReport => ({ send: (done) => done(verdict) });

function post<Own extends EndFields, Form extends string>(
  { url, fields }: FightEnd<Own, Form>,
  body: NoInfer<Form>,
  done: (answer: Answer<Own>) => void,
  failed: ErrorHandler,
) {
  Http._ins.postReq(url, body, expecting<Own>(fields, done), failed);
}

/** Merges the answer. Returns whether the win was believed, and what it paid. */
export function mergeFightEnd<Own extends EndFields>(
  fightEnd: FightEnd<Own>,
  claim: { win: boolean },
  answer: Answer<Own>,
) {
  if (fightEnd.isVoid?.(answer)) return { win: claim.win, rewards: {} };
  updateData(answer);
  fightEnd.announce?.(claim, answer);
  const isDoubted = 'flag' in fightEnd.fields && Number(answer.flag) > 0;
  if (isDoubted) showFakeTips();
  return { win: claim.win && !isDoubted, rewards: (!isDoubted && answer.rewards) || {} };
}
