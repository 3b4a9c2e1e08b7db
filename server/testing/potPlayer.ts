/** For the test that kills the server: accounts that pay into one pot and into each other's inboxes, without end. */
import { writeSync } from 'node:fs';
import type { Handlers } from '../core/Feature';
import { Store } from '../core/Store';
import { charge } from '../player/goods';
import { postMail } from '../player/mail';
import { TestClient } from './TestClient';

declare module '../world/World' {
  interface Documents {
    testPot: { gold: number };
  }
}

/** Each request pays two coins: one into the pot and one to a friend. */
const pot: Handlers = {
  shop_buy(call) {
    const { player, form, world } = call;
    (world.get('testPot', 1) ?? world.put('testPot', 1, { gold: 0 })).gold++;
    postMail(call, form.int('friend'), { title: '', content: '', rewards: { gold: 1 } });
    world.ranking('paid').set(player.uid, (world.ranking('paid').scoreOf(player.uid) ?? 0) + 1);
    charge(player, { gold: 2 });
  },
};

const [folder, ...names] = process.argv.slice(2);
const first = new TestClient({ store: new Store(folder), features: [pot] }, names[0]);
const clients = [first, ...names.slice(1).map((name) => first.another(name))];
const uids = clients.map(({ player }) => player.uid);
// Later than any request of the process before this one.
const start = Date.now() * 1000;

for (let turn = 0; ; turn++) {
  const friend = uids[(turn + 1) % uids.length];
  clients[turn % clients.length].call('shop_buy', { friend, time: start + turn });
  writeSync(1, '.');
}
