import { once } from 'node:events';
import { get, request } from 'node:http';
import { connect } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import WebSocket from 'ws';
import { GameServer } from './GameServer';
import { startServer } from './host';

async function start(port = 0) {
  const game = new GameServer({
    features: [{ mail_get: ({ player, push }) => push(player.uid, 'rabbit', { id: 3 }) }],
  });
  const running = await startServer(game, { port });
  onTestFinished(() => running.close());
  const post = (path: string, body: string, headers = {}) =>
    fetch(running.address + path, { method: 'POST', body, headers });
  const logIn = async (name: string) => (await (await post('/basic/login', `debug=${name}&time=1`)).json()).data;
  return { ...running, game, post, logIn };
}

test('if its port is taken, the server uses a later one', async () => {
  const first = await start();
  expect((await start(first.port)).port).toBeGreaterThan(first.port);
});

test('the configuration file is sent compressed, and not again if it has not changed', async () => {
  const { configUrl } = await (await start()).logIn('ann');
  const file = await fetch(configUrl);
  expect(file.headers.get('content-encoding')).toBe('gzip');
  expect(await file.json()).toHaveProperty('heroDetails');
  expect((await fetch(configUrl, { headers: { 'If-None-Match': file.headers.get('etag') ?? '' } })).status).toBe(304);
});

test('a page on another port of this machine and one in an app may call, a page from elsewhere may not', async () => {
  const { address, post } = await start();
  const preflight = await fetch(`${address}/basic/login`, {
    method: 'OPTIONS',
    headers: { Origin: 'http://localhost:9' },
  });
  expect(preflight.headers.get('access-control-allow-origin')).toBe('http://localhost:9');
  expect(preflight.headers.get('access-control-allow-headers')).toMatch(/lastURL.*Authorization/);
  const statusFor = async (Origin: string) => (await post('/basic/login', 'debug=ann', { Origin })).status;
  expect(await statusFor('app://localhost')).toBe(200);
  expect(await statusFor('https://example.com')).toBe(403);
});

test.for([
  ['192.168.1.20:5173', 204],
  ['example.com', 403],
] as const)('a page that was opened by the address %s is answered with the status %i', async ([host, status]) => {
  const { address } = await start();
  const headers = { Host: host, Origin: `http://${host}` };
  const [answer] = await once(request(`${address}/basic/login`, { method: 'OPTIONS', headers }).end(), 'response');
  expect(answer.statusCode).toBe(status);
});

test('a picture on a foreign page reaches nothing, and no GET logs in', async () => {
  const { address } = await start();
  const [picture] = await once(
    get(`${address}/player/log?params=x`, { headers: { 'Sec-Fetch-Site': 'cross-site' } }),
    'response',
  );
  expect(picture.statusCode).toBe(403);
  expect(await (await fetch(`${address}/basic/login?debug=ann&time=1`)).json()).toMatchObject({ data: null });
});

test('a WebSocket on an unknown path is closed, and the server survives its reset', async () => {
  const { port, logIn } = await start();
  const [reset, left] = [connect(port, '127.0.0.1'), connect(port, '127.0.0.1')];
  for (const socket of [reset, left])
    socket.write('GET /x HTTP/1.1\r\nConnection: Upgrade\r\nUpgrade: websocket\r\nHost: localhost\r\n\r\n');
  await logIn('ann');
  reset.resetAndDestroy();
  await once(left.resume(), 'close');
  expect(await logIn('ann')).toHaveProperty('token');
});

test('a push reaches its player, and nobody who only names his id', async () => {
  const { address, post, logIn } = await start();
  const heard: string[] = [];
  const [ann, bob] = await Promise.all(['ann', 'bob'].map(logIn));
  const listeners = { bob, spy: { uid: ann.uid }, spyAsBob: { ...bob, uid: ann.uid }, ann };
  await Promise.all(
    Object.entries(listeners).map(async ([name, { uid, token }]) => {
      const socket = new WebSocket(`${address.replace('http', 'ws')}/ws`);
      socket.on('message', (frame) => heard.push(`${name} ${frame}`));
      await once(socket, 'open');
      socket.send(JSON.stringify({ type: 'login', fromUid: uid, zoneId: 1, content: '', token }));
      socket.ping();
      await once(socket, 'pong');
    }),
  );
  await post('/mail/get', 'time=2', { Authorization: ann.token });
  await expect.poll(() => heard).toEqual(['ann {"type":"rabbit","content":"{\\"id\\":3}"}']);
});

test('the server notices when a player closes the page', async () => {
  const { address, game, logIn } = await start();
  const leave = vi.spyOn(game, 'leave');
  const { uid, token } = await logIn('ann');
  const socket = new WebSocket(`${address.replace('http', 'ws')}/ws`);
  await once(socket, 'open');
  socket.send(JSON.stringify({ type: 'login', fromUid: uid, token }));
  socket.close();
  await expect.poll(() => leave).toHaveBeenCalledWith({ uid, token });
});
