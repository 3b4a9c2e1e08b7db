/** How long the local server takes for a request, with few and with many accounts, after a month of play. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { EndpointKey } from '#game/network/endpoints';
import { DAY_MS } from '#server/core/calendar';
import type { Feature } from '#server/core/Feature';
import { Store } from '#server/core/Store';
import { features } from '#server/features';
import { grant } from '#server/player/goods';
import { FIRST_NOON } from '#server/testing/eventDates';
import { TestClient } from '#server/testing/TestClient';
import { cardOf } from '#server/world/cards';
import { play } from '../../tools/balance/play';
import { judge, SERVER } from './aims';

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

const testFeatures = [...features.filter((feature) => KINDS.reading in feature), ranked];

/** An account after a month of play holds twice as much data as a preset. */
const { player: veteran } = play({ days: DAYS, seed: 1 });

function serverWith(accounts: number) {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const store = new Store(folder);
  const client = new TestClient({
    store,
    features: testFeatures,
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
  // In turns, so that other work on the machine slows both alike.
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

/** Many accounts in turn. The server would answer a single one faster, from what it remembers of its last request. */
const folder = mkdtempSync(join(tmpdir(), 'bench-'));
const first = new TestClient({ store: new Store(folder), features: testFeatures, preset: 'day30' });
const clients = [first, ...Array.from({ length: 19 }, (_, index) => first.another(`player ${index}`, 'day30'))];

/** Processor time, which other programs and the disk hardly change: the median of many rounds. */
function costOf(endpoint: EndpointKey): number {
  const rounds = Array.from({ length: REQUESTS / 5 }, () => {
    const start = process.cpuUsage();
    for (const client of clients) client.call(endpoint);
    const { user, system } = process.cpuUsage(start);
    return (user + system) / 1000 / clients.length;
  });
  return rounds.sort((a, b) => a - b)[rounds.length / 2];
}

const [reading, paying] = [KINDS.reading, KINDS.paying].map(costOf);
judge('paying, day30, processor time', paying, SERVER.payingMs, 'ms');
judge(`a second of ${SERVER.players} players`, (SERVER.players * (reading + paying)) / 2, 1000, 's');
rmSync(folder, { recursive: true });
