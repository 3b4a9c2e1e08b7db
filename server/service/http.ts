/** Puts the game server behind HTTP. */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import type { Transport, WireRequest } from '#game/network/transport';
import { CONFIG_PATH, sendConfigFile } from './configFile';

/** The largest request is a fight's log, which has one record for each hit. */
const MAX_BODY_BYTES = 16 * 1024 * 1024;
/** A shorter answer fits into one packet without compression. */
const COMPRESS_FROM = 1024;
const ALLOWED_HEADERS = 'Content-Type, version, lang, system_lang, lastURL, lastSpeed, Authorization';
/** Also of an app, whose pages may have a scheme of their own. */
const LOOPBACK_ORIGIN = /^[a-z][a-z\d+.-]*:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;
/** The host names under which the server answers. A site elsewhere could make its own name point to this machine. */
const OWN_HOST = /^(localhost|\d+\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/;
/** "/family/action". Files have an ending, and the development server's own paths a sign such as "@". */
const ENDPOINT_PATH = /^\/[a-z-]+\/[A-Za-z-]+$/;

export type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

/** Answers endpoints and the configuration file, and leaves every other request to `next`. */
export function gameRequests(carry: Transport): Middleware {
  return (request, response, next) => {
    const [path] = (request.url ?? '').split('?');
    if (path !== CONFIG_PATH && !ENDPOINT_PATH.test(path)) return next();
    if (!isOwnPage(request)) return void response.writeHead(403).end('Pages from elsewhere may not use this server.');

    response.setHeader('Vary', 'Origin, Accept-Encoding');
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    response.setHeader('Access-Control-Allow-Headers', ALLOWED_HEADERS);
    if (request.method === 'OPTIONS') return void response.writeHead(204, { 'Access-Control-Max-Age': 600 }).end();
    if (path === CONFIG_PATH) return sendConfigFile(request, response);

    read(request)
      .then((wireRequest) =>
        carry(wireRequest, (outcome) => {
          if (outcome.kind !== 'answer') return void response.destroy();
          sendAnswer(request, response, outcome.body);
        }),
      )
      .catch((error: Error) => response.writeHead(400).end(error.message));
  };
}

/** Logins need no password, so a page from elsewhere that is open in the same browser must not get in. */
export function isOwnPage({ headers }: IncomingMessage): boolean {
  if (!OWN_HOST.test(headers.host ?? '')) return false;
  if (headers.origin === `http://${headers.host}`) return true;
  // A picture's request names no origin, but tells that it comes from another site.
  return headers.origin ? LOOPBACK_ORIGIN.test(headers.origin) : headers['sec-fetch-site'] !== 'cross-site';
}

function sendAnswer(request: IncomingMessage, response: ServerResponse, body: string) {
  const headers = { 'Content-Type': 'text/plain; charset=utf-8', 'Cache-Control': 'no-store' };
  if (body.length < COMPRESS_FROM || !request.headers['accept-encoding']?.includes('gzip')) {
    response.writeHead(200, headers).end(body);
  } else response.writeHead(200, { ...headers, 'Content-Encoding': 'gzip' }).end(gzipSync(body));
}

async function read(request: IncomingMessage): Promise<WireRequest> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > MAX_BODY_BYTES) throw new Error('The request is too large.');
    chunks.push(chunk);
  }
  return {
    method: request.method === 'GET' ? 'GET' : 'POST',
    address: `http://${request.headers.host}${request.url}`,
    headers: { Authorization: request.headers.authorization ?? '', lang: String(request.headers.lang) },
    body: Buffer.concat(chunks).toString(),
  };
}
