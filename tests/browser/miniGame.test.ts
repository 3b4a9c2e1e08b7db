/** The package of a mini-game, in a page that gives it no more than a chat or video app does. */
import { join } from 'node:path';
import sharp from 'sharp';
import { beforeAll, expect, test, vi } from 'vitest';
import { nextFrame } from './harness/frames';
import { rememberLook } from './harness/look';
import { buildMiniGame } from './harness/miniGame';
import { play } from './harness/play';
import { fightResult, startFight } from './steps';

const FOLDER = 'mini-game';

beforeAll(() => buildMiniGame(join(process.env.TEST_CLIENT_BUILD as string, FOLDER)));

const start = async (app: Record<string, string> = {}) => {
  const fetched: string[] = [];
  const game = await play({
    path: `${FOLDER}/`,
    host: { edition: 'wx', ...app },
    language: 'zh',
    window: 'tall',
    beforeLoad: async (page) => void page.on('request', (request) => fetched.push(new URL(request.url()).pathname)),
  });
  await game.started();
  return { game, assets: () => fetched.filter((path) => path.startsWith(`/${FOLDER}/assets/`)) };
};

test('inside an app, the game takes text, lists friends, and fetches each file once, also after a restart', async () => {
  const { game, assets } = await start();
  await game.tap('MenuNode/player');
  await game.tap('SettingView/codeBtn');
  await game.type('SettingCodeView/field', '星垣 12');
  await game.tap('SettingCodeView/confirm');
  // That tap waits until the keyboard has gone. The next touch must not cancel it.
  await game.finger.drag({ x: 20, y: 20 }, { x: 20, y: 200 });
  await game.see('Toast', '兑换码不存在');
  expect(await game.text('SettingCodeView/field')).toBe('星垣 12');

  game.site.server.seed('tester', 'day3');
  await game.reload();
  await game.calm();
  await game.tap('inviteNode');
  await game.tap('shareTab');
  await game.page.getByRole('button', { name: 'Allow' }).click();
  const { x, y } = await game.see('ShareNode/friends');
  const onButton = { left: Math.round(x) + 170, top: Math.round(y) - 130, width: 1, height: 1 };
  await game.until(async () => {
    const picture = await game.shot('invite/InviteShareView-package');
    const [red, green] = await sharp(picture).extract(onButton).raw().toBuffer();
    return green - red > 40;
  }, "a friend's green button shows");
  await game.finger.tap({ x: x + 230, y: y - 180 });
  await game.see('ShareNode/progress', /1\/1/);

  expect(assets()).toEqual([...new Set(assets())]);
  expect(game.problems).toEqual([]);
});

test('inside an app on an old and full phone, the game fights, and fetches each file once', async () => {
  const { game, assets } = await start({ old: '' });
  await startFight(game);
  expect(await fightResult(game)).toBe('win');
  expect(assets()).toEqual([...new Set(assets())]);
  expect(game.problems).toEqual([]);
});

test('inside an app, who waits for the first pictures in vain reads why, and gets in once they come', async () => {
  const game = await play({
    path: `${FOLDER}/`,
    host: { edition: 'wx' },
    beforeLoad: (page) => page.route(`**/${FOLDER}/assets/**`, () => {}),
  });
  await game.fastForward(() => game.see('reason', /请检查网络连接/));
  await game.page.unrouteAll();
  await game.started();
  expect(game.problems).toEqual([]);
});

test('the game inside an app looks the same after the graphics card has been lost, and ends if it stays lost', async () => {
  const game = await play({ path: `${FOLDER}/`, host: { edition: 'wx' }, preset: 'day3' });
  await game.started();
  await game.calm();
  const expectSameLook = await rememberLook(game);
  const loss = await game.page.evaluateHandle(() => {
    const gl = document.querySelector('canvas')?.getContext('webgl2');
    return gl?.getExtension('WEBGL_lose_context') as WEBGL_lose_context;
  });
  await loss.evaluate((card) => card.loseContext());
  await nextFrame(game.page);
  await loss.evaluate((card) => card.restoreContext());
  await vi.waitFor(expectSameLook, { timeout: 60_000 });

  // While another app is open, no frames run.
  await loss.evaluate(async (card) => {
    const run = window.requestAnimationFrame;
    const waiting: FrameRequestCallback[] = [];
    window.requestAnimationFrame = (frame) => waiting.push(frame);
    await new Promise(run);
    card.loseContext();
    await new Promise((resolve) => setTimeout(resolve, 1000));
    card.restoreContext();
    await new Promise((resolve) => setTimeout(resolve, 1000));
    window.requestAnimationFrame = run;
    for (const frame of waiting) run(frame);
  });
  await vi.waitFor(expectSameLook, { timeout: 60_000 });

  await loss.evaluate((card) => card.loseContext());
  await game.page.getByRole('button', { name: '确定' }).click();
  await game.page.getByText('the game has ended').waitFor();
});
