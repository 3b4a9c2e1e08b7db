/** The built client in an app's web view: on the phone's own files, with no server but the game's. */
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { endpoints } from '#game/network/endpoints';
import { UPDATE_PATH } from '#server/service/updateFiles';
import { writeManifests } from '../../scripts/build/appManifests';
import { APP_PAGE, Phone } from './apps/Phone';
import { play } from './harness/play';
import type { Site } from './harness/site';

/** Publishes an update whose page has a mark, and gives the app that is to find it. */
function installApp(site: Site) {
  const folder = mkdtempSync(join(tmpdir(), 'game-phone-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const packaged = `${folder}/package/`;
  // Other tests put folders of their own beside these.
  for (const part of ['index.html', 'assets', 'code'])
    cpSync(join(String(process.env.TEST_CLIENT_BUILD), part), packaged + part, { recursive: true });
  writeManifests(packaged, { version: '3.0.6', packageUrl: site.address + UPDATE_PATH });

  const update = join(site.updates, '3.1.0');
  mkdirSync(update, { recursive: true });
  writeFileSync(join(update, 'index.html'), `${readFileSync(`${packaged}index.html`)}<i id="updated"></i>`);
  return new Phone(packaged, `${folder}/data/`);
}

test('an app whose update was cut off fetches it at the next start, restarts into its files, and logs in', async () => {
  let phone!: Phone;
  const game = await play({
    path: APP_PAGE,
    host: {},
    async beforeLoad(page, site) {
      phone = installApp(site);
      phone.stalled = 'index.html';
      await phone.show(page);
      await page.addInitScript(() => localStorage.setItem('randomUser', 'tester'));
      // The test's client has no setting for its server: it asks its own page's address for it.
      const server = { errcode: 0, data: { url: site.address } };
      await page.route(`${APP_PAGE}basic/hook`, (route) => route.fulfill({ json: server }));
    },
  });
  await game.see('proLab', /^Downloading \(0K/);
  await game.shot('apps/update');
  phone.stalled = '';
  await game.page.reload();
  await game.page.waitForSelector('#updated', { state: 'attached' });
  await game.see('twTips');
  await game.tap('anywhere');
  await game.tap('MenuNode/player');
  await game.see('SettingView/version', /3\.1\.0/);
  expect(game.site.line.count(endpoints.user_login)).toBe(1);
  expect(game.problems).toEqual([]);
});
