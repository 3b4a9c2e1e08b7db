/** What a request costs the local server, on the disk: with few and with many accounts, after a month of play. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { EndpointKey } from '#game/network/endpoints';
import { DAY_MS } from '#server/core/calendar';
import type { Feature } from '#server/core/Feature';
import { Store } from '#server/core/Store';
import { features } from '#server/features';
import { grant } from '#server/player/goods';
import { FIRST_NOON, TestClient } from '#server/testing/TestClient';
import { cardOf } from '#server/world/cards';
import { play } from '../../tools/balance/play';
import { judge } from './aims';

const REQUESTS = 300;
const MOST_MS = 5;
const MOST_GROWTH = 1.5;
const DAYS = 30;

/** Stands for every mode with ranks: a new score, the first fifty with their cards, and one's own rank. */
const ranked: Feature = {
  beast_rank_show({ player, world, random }) {
    const ranking = world.ranking('bench', ({ d }) => d);
    ranking.set(player.uid, random() * 200);
    return { list: ranking.top(50).map(({ uid }) => cardOf(world, uid)), rank: ranking.rankOf(player.uid) };
  },
  shop_buy: ({ player }) => ({ rewards: grant(player, { gold: 1 }) }),
};
const KINDS: Record<string, EndpointKey> = {
  reading: 'hangup_rewards_show',
  paying: 'shop_buy',
  ranks: 'beast_rank_show',
};

/** It weighs twice as much as a preset. */
const { player: veteran } = play({ days: DAYS, seed: 1 });

function serverWith(accounts: number) {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const store = new Store(folder);
  const idle = features.filter((feature) => KINDS.reading in feature);
  const client = new TestClient({
    store,
    features: [...idle, ranked],
    preset: 'day30',
    now: () => FIRST_NOON + DAYS * DAY_MS,
  });
  client.edit((player, { world }) => {
    const card = cardOf(world, player.uid);
    for (let uid = 100_000; card && uid < 100_000 + accounts - 1; uid++) {
      store.run('INSERT INTO accounts VALUES (?, ?)', uid, JSON.stringify({ name: '', player: { ...player, uid } }));
      world.put('card', uid, { ...card, uid });
      world.ranking('bench').set(uid, (uid * 37) % 240);
    }
    const { uid, name, zone } = player;
    Object.assign(player, veteran, { uid, name, zone });
  });
  return { client, remove: () => rmSync(folder, { recursive: true }) };
}

const servers = [serverWith(10), serverWith(20_000)];
for (const [kind, endpoint] of Object.entries(KINDS)) {
  // In turns, so that both meet the same load.
  const times = Array.from({ length: REQUESTS }, () =>
    servers.map(({ client }) => {
      const start = performance.now();
      client.call(endpoint);
      return performance.now() - start;
    }),
  );
  const [few, many] = servers.map((_, index) => times.map((pair) => pair[index]).sort((a, b) => a - b)[REQUESTS / 2]);
  judge(`${kind}, 20,000 accounts`, many, MOST_MS, 'ms');
  judge(`${kind}, against 10 accounts`, many / few, MOST_GROWTH, 'times');
}
for (const { remove } of servers) remove();
