import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { expect, onTestFinished, test } from 'vitest';
import { GameServer } from '../service/GameServer';
import { TestClient } from '../testing/TestClient';
import { digest } from './digest';
import { Store } from './Store';

const KILLS = Number(process.env.KILLS ?? 4);
const POT_PLAYER = fileURLToPath(new URL('../testing/potPlayer.ts', import.meta.url));

function temporaryFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'store-'));
  // Windows removes no database that is still open.
  onTestFinished(() => rm(folder, { recursive: true, maxRetries: 5 }).catch(() => {}));
  return folder;
}

/** Plays on a server in another process, kills that, and returns how many requests it had acknowledged. */
async function playUntilKilled(folder: string, names: string[], ms: number) {
  const child = spawn(process.execPath, ['--import', 'tsx', POT_PLAYER, folder, ...names], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  onTestFinished(() => void child.kill('SIGKILL'));
  let acknowledged = 0;
  child.stdout.on('data', (dots) => (acknowledged += dots.length));
  await once(child.stdout, 'data');
  await sleep(ms);
  child.kill('SIGKILL');
  await once(child, 'close');
  return acknowledged;
}

test('when the server is killed, no acknowledged request is lost and none is half done', async () => {
  const [names, purse, folder] = [['ann', 'bob', 'cy'], 1_000_000, temporaryFolder()];
  const server = new GameServer({ store: new Store(folder) });
  for (const name of names) server.edit(name, (player) => Object.assign(player.goods, { gold: purse }));

  let done = 0;
  for (let kill = 0; kill < KILLS; kill++) {
    const acknowledged = await playUntilKilled(folder, names, 20 + ((kill * 37) % 100));
    const sums = { paid: 0, scored: 0, mailed: 0, pot: 0 };
    for (const name of names) {
      server.edit(name, (player, { world }) => {
        const letters = world.takeLetters(player.uid);
        sums.paid += (purse - player.goods.gold) / 2;
        sums.scored += world.ranking('paid').scoreOf(player.uid) ?? 0;
        sums.mailed += player.mailbox.lastId += letters.length;
        sums.pot = world.get('testPot', 1)?.gold ?? 0;
      });
    }
    expect(sums).toEqual({ paid: sums.pot, scored: sums.pot, mailed: sums.pot, pot: sums.pot });
    // The kill may fall between a commit and its acknowledgement.
    expect([acknowledged, acknowledged + 1]).toContain(sums.pot - done);
    done = sums.pot;
  }
});

test('a file that is not a database is named in the error and left as it is', () => {
  const folder = temporaryFolder();
  const file = join(folder, 'game.db');
  writeFileSync(file, 'damaged');
  expect(() => new Store(folder)).toThrow(file);
  expect(readFileSync(file, 'utf8')).toBe('damaged');
});

test('neither a token nor a guest id is saved in the clear', () => {
  const folder = temporaryFolder();
  const client = new TestClient({ store: new Store(folder) });
  client.token = client.call<{ token: string }>('user_login', { user: 'secretGuestId', guest: 1 }).token;
  client.call('backpack_show');
  const saved = readdirSync(folder).map((file) => readFileSync(join(folder, file), 'latin1'));
  expect(saved.join()).toContain(digest(client.token));
  expect(saved.join()).not.toMatch(new RegExp(`secretGuestId|${client.token.split('.')[1]}`));
});
