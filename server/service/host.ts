/** One port for everything: endpoints, push socket and the client's files. */
import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import type { Transport } from '#game/network/transport';
import type { GameServer } from './GameServer';
import { gameRequests, type Middleware } from './http';
import { servePushes } from './pushSocket';
import { updateFiles } from './updateFiles';

const LOOPBACK = '127.0.0.1';
const EVERY_ADDRESS = '0.0.0.0';
const PORTS_TO_TRY = 50;

export interface HostOptions {
  /** The port to use. If it is taken, the next free one is used; 0 stands for any free one. */
  port: number;
  /** Other machines in the network can reach it, too. */
  isShared?: boolean;
  /** Makes the middleware that serves the client's files. */
  client?: (http: Server) => Promise<Middleware>;
  /** What lies between the port and the game server. Tests put a bad line there. */
  line?: Transport;
  /** The folder with the apps' hot updates. */
  updates?: string;
}

export interface RunningServer {
  port: number;
  address: string;
  close(): Promise<void>;
}

export async function startServer(game: GameServer, options: HostOptions): Promise<RunningServer> {
  const http = createServer();
  const connections = new Set<Socket>();
  const serveGame = gameRequests(options.line ?? directLine(game));
  const serveClient = (await options.client?.(http)) ?? passOn;
  const serveUpdates = options.updates ? updateFiles(options.updates) : passOn;

  servePushes(http, game);
  http.on('connection', (socket) => connections.add(socket.on('close', () => connections.delete(socket))));
  http.on('request', (request, response) =>
    serveGame(request, response, () =>
      serveUpdates(request, response, () =>
        serveClient(request, response, () => response.writeHead(404).end('Not found')),
      ),
    ),
  );

  const port = await listen(http, options.port, options.isShared ? EVERY_ADDRESS : LOOPBACK);
  return {
    port,
    address: `http://${LOOPBACK}:${port}`,
    async close() {
      for (const socket of connections) socket.destroy();
      await once(http.close(), 'close');
    },
  };
}

const passOn: Middleware = (_request, _response, next) => next();

function directLine(game: GameServer): Transport {
  return (request, report) => {
    report({ kind: 'answer', body: game.answer(request) });
    return () => {};
  };
}

async function listen(http: Server, firstPort: number, address: string): Promise<number> {
  for (let port = firstPort; ; port++) {
    try {
      await once(http.listen(port, address), 'listening');
      return (http.address() as AddressInfo).port;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' || port >= firstPort + PORTS_TO_TRY) throw error;
    }
  }
}
