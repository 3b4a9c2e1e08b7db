/** Writes down what each request does to an account. */
import type { Rewards } from '#game/data/records';
import type { GameServer } from '#server/core/GameServer';

export interface Deed {
  path: string;
  /** What the player is told, if the server refuses. */
  refusal: string;
  hasActed: boolean;
  /** By goods; less than 0 for a price. */
  gained: Rewards;
}

/** A list that grows by a deed with each request, until `stop`. */
export function watchDeeds(server: GameServer, account: string) {
  const deeds: Deed[] = [];
  const { answer: usual } = server;
  const answer = usual.bind(server);
  server.answer = (request) => {
    if (request.method !== 'POST') return answer(request);
    const before = server.player(account);
    const text = answer(request);
    const after = server.player(account);
    const hasActed = JSON.stringify(before) !== JSON.stringify(after);
    const changes = Object.keys({ ...before.goods, ...after.goods }).map(
      (key) => [key, (after.goods[key] ?? 0) - (before.goods[key] ?? 0)] as const,
    );
    deeds.push({
      path: new URL(request.address).pathname,
      refusal: JSON.parse(text).errmsg,
      hasActed,
      gained: Object.fromEntries(changes.filter(([, count]) => count !== 0)),
    });
    return text;
  };
  const stop = () => {
    server.answer = usual;
  };
  return { deeds, stop };
}
