/** The push channel: a client names its player once and then only listens. */
import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import type { GameServer } from './GameServer';
import { isOwnPage } from './http';

const PUSH_PATH = '/ws';
const TAKEN_WITHIN_MS = 1000;

/**
 * Closes a connection that nobody has accepted: the development server listens for WebSockets too, and has accepted its
 * own by then.
 */
function dropUnlessTaken(socket: Socket) {
  setTimeout(() => socket.bytesWritten === 0 && socket.destroy(), TAKEN_WITHIN_MS).unref();
}

/** Serves the push channel. A client gets a player's pushes as long as the token that it sent is valid. */
export function servePushes(http: Server, game: GameServer) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 4096 });
  const listeners = new WeakMap<WebSocket, { uid: number; token: string }>();

  http.on('upgrade', (request, stream, head) => {
    stream.on('error', () => stream.destroy());
    if (request.url !== PUSH_PATH) return dropUnlessTaken(request.socket);
    if (!isOwnPage(request)) return void stream.destroy();
    sockets.handleUpgrade(request, stream, head, (socket) => {
      socket.on('error', (error) => game.log(`Push socket: ${error.message}`));
      socket.on('message', (frame) => {
        try {
          const { type, fromUid, token } = JSON.parse(String(frame));
          if (type === 'login') listeners.set(socket, { uid: Number(fromUid), token: String(token) });
        } catch {
          socket.close(1007, 'Not JSON');
        }
      });
      socket.on('close', () => {
        const listener = listeners.get(socket);
        // When the server itself ends, its store may be shut by now.
        if (listener && http.listening) game.leave(listener);
      });
    });
  });

  game.pushes.on('push', ({ uid, type, content }) => {
    for (const socket of sockets.clients) {
      const listener = listeners.get(socket);
      if (listener?.uid === uid && game.isLoggedIn(listener)) socket.send(JSON.stringify({ type, content }));
    }
  });
}
