/** Notes what each request does to an account. */
import type { Rewards } from '#game/data/records';
import type { WireRequest } from '#game/network/transport';
import type { Player } from '#server/player/Player';
import type { GameServer } from '#server/service/GameServer';

export interface Deed {
  path: string;
  /** The request's fields without its time. */
  form: string;
  /** What the player is told, if the server refuses. */
  refusal: string;
  hasActed: boolean;
  /** What the player has gained of each of the goods; less than 0 for a price. */
  gained: Rewards;
  /** If that has been tried: how often in a row it would be granted, and what the player is told then. */
  repeats?: { times: number; refusal: string };
  /** If that has been tried: whether a second tap before the answer sends the request again. */
  isDoubled?: boolean;
  /** If that has been tried: whether a tap after a lost answer pays again before the state has come. */
  isBlind?: boolean;
}

export function deedOf({ address, body = '' }: WireRequest, answer: string, before: Player, after: Player): Deed {
  const [had, has] = [belongings(before), belongings(after)];
  const changes = Object.keys({ ...had, ...has }).map((key) => [key, (has[key] ?? 0) - (had[key] ?? 0)] as const);
  return {
    path: new URL(address).pathname,
    form: body.replace(/&?(seenDay|time)=\d+/g, ''),
    refusal: JSON.parse(answer).errmsg,
    hasActed: JSON.stringify(before) !== JSON.stringify(after),
    gained: Object.fromEntries(changes.filter(([, count]) => count !== 0)),
  };
}

/** The player's goods, with the cards that a hero's next star costs, and the statue's points. */
export const belongings = ({ goods, heroes, deeds }: Player): Rewards => ({
  ...goods,
  statuePoints: deeds.statuePoints ?? 0,
  ...Object.fromEntries(heroes.map(({ uuid, card }) => [`hero_${uuid}`, card])),
});

/** Returns a list to which each request adds its deed, until `stop` is called. */
export function watchDeeds(server: GameServer, account: string) {
  const deeds: Deed[] = [];
  const { answer: usual } = server;
  const answer = usual.bind(server);
  server.answer = (request) => {
    if (request.method !== 'POST') return answer(request);
    const before = server.player(account);
    const text = answer(request);
    deeds.push(deedOf(request, text, before, server.player(account)));
    return text;
  };
  const stop = () => {
    server.answer = usual;
  };
  return { deeds, stop };
}
