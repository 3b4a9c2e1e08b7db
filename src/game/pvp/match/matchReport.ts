/** The results that are noted after each round, and the request that reports all three. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CAMP, type Camp } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import type { MatchEnd } from '#game/data/records';
import { checkOf, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';
import { MATCH_END } from '../shapes';

const ROUNDS_TO_WIN = 2;

/** Whether a win does not count, because somebody else had taken the opponent's place before. */
export const isVoid = ({ status }: MatchEnd) => status === 1;

export const MATCH_REPORT = {
  url: ServerMsg.pinnacle_fight_end,
  fields: MATCH_END,
  isVoid,

  announce({ win }, answer) {
    const { grade, level, rank, speed, ceil, fightCnt, valdorCurrency } = answer;
    const purse = win ? { fightCnt } : { valdorCurrency };
    EventCenter.dispatchEvent(EventConst.PVP_FIGHT_END, { grade, level, rank, speed, ceil, ...purse });
  },
} satisfies FightEnd<MatchEnd>;

export const isWon = (round: Fight) => Boolean(round.outcome?.win);

export function matchClaim(rounds: Fight[], { idx, eid }: { idx: number; eid: number }) {
  const win = rounds.filter(isWon).length >= ROUNDS_TO_WIN;
  const alive = (camp: Camp) => rounds.flatMap((round) => survivors(round, camp));
  const check = checkOf({ check: Object.assign({}, ...rounds.map((round) => round.check)) });
  const results =
    `record=[${rounds.map(isWon).map(Number)}]&alive=[${alive(CAMP.MINE)}]&eAlive=[${alive(CAMP.OTHER)}]` as const;
  return { win, body: `win=${win}&idx=${idx}&u=${eid}&${results}&check=${check}` as const };
}

function survivors(round: Fight, camp: Camp): number[] {
  const standing = round.campOf(camp).filter((unit) => unit.heroHp > 0);
  return round.side(camp).troop.map((id) => Number(standing.some(({ heroId }) => heroId === id)));
}
