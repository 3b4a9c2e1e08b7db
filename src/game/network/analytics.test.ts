import { afterEach, expect, test, vi } from 'vitest';
import { Global } from '#game/data/Global';
import { logIn } from '#tests/headless/logIn';
import { errorLog, movaroLog, tgaLog } from './analytics';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllEnvs();
});

test('a video event leaves its type for the revenue report; other events do not', async () => {
  const game = await logIn();
  tgaLog('video', { video_type: 'energy', video_num: 1 });
  tgaLog('shop', { video_type: 'other' });
  await game.settle();
  expect(game.line.sent[1].body).toMatch(/^event=video&params=\{"video_type":"energy","video_num":1\}&time=\d+$/);
  expect(Global.lastSelectVideoType).toBe('energy');
});

test("an error report reaches the server's log whole, whatever characters it contains", async () => {
  const game = await logIn();
  errorLog({ msg: 'a&time=1&b=%20' });
  await game.settle();
  expect(game.serverLog).toEqual(['A client reports: {"msg":"a&time=1&b=%20"}']);
});

test("the publisher's log is written on the WeChat edition only", async () => {
  const game = await logIn();
  vi.stubEnv('VITE_PUBLISHER_LOG', 'https://logs.example.com/in');
  movaroLog('ignored', {});
  vi.spyOn(Global, 'isWX', 'get').mockReturnValue(true);
  const second = Math.ceil(game.stage.time.now() / 1000) + 1;
  game.stage.time.advance(second * 1000 - 500 - game.stage.time.now());
  movaroLog('launch', { open_id: 'o' });
  await game.settle();
  expect(game.line.sent.slice(1).map(({ body }) => JSON.parse(body ?? '').events)).toEqual([
    [{ event_name: 'launch', timestamp: second, param: { open_id: 'o' }, clue_token: '' }],
  ]);
});
