/** The commands by which a developer plays on this machine, each in a process of its own. */
import { execFile, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { expect, onTestFinished, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';

const run = promisify(execFile);

test('`npm start` serves the page and an account of `npm run seed`, and has kept a new one when it is killed', async () => {
  const DATA_DIR = mkdtempSync(join(tmpdir(), 'game-data-'));
  onTestFinished(() => rmSync(DATA_DIR, { recursive: true, maxRetries: 5 }));
  const env = {
    ...process.env,
    // A developer's own settings stay out.
    DATA_DIR,
    PORT: '0',
    VITE_ENCRYPT: '',
    // With the tests' own, Vite would delete the libraries that it has bundled for a developer's running `npm start`.
    NODE_ENV: 'development',
    // Nothing is installed while other tests run.
    npm_config_dry_run: 'true',
  };
  const seed = (...account: string[]) =>
    run(process.execPath, ['--import', 'tsx', 'tools/seed.ts', ...account], { env });
  await seed('ann', 'day30');

  const game = spawn(process.execPath, ['scripts/start.mjs'], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  onTestFinished(() => void game.kill('SIGKILL'));
  const address = await new Promise<string>((resolve, reject) => {
    game.stdout.on('data', (text) => {
      const [found] = /http:\S+/.exec(text) ?? [];
      if (found) resolve(found);
    });
    game.once('exit', (code) => reject(new Error(`It has ended with ${code}`)));
  });
  const logIn = async (name: string) => {
    const answer = await fetch(address + endpoints.user_login, { method: 'POST', body: `debug=${name}&time=1` });
    return (await answer.json()).data;
  };
  expect((await logIn('ann')).barrierInfo.map).toBeGreaterThan(1);
  await logIn('bob');
  expect(await (await fetch(address)).text()).toContain('/src/main.ts');
  game.kill('SIGKILL');
  await expect(seed('bob', 'new')).rejects.toThrow('exists already');
});
