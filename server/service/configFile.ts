/** The configuration file as the client fetches it: one JSON object, compressed, and cached until it changes. */
import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import { configFile } from '#config/index';

export const CONFIG_PATH = '/config.json';

let packed: { gzip: Buffer; tag: string } | undefined;

export const configText = () => JSON.stringify(configFile);

export function sendConfigFile(request: IncomingMessage, response: ServerResponse) {
  packed ??= pack(configText());
  const headers = { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-cache', ETag: packed.tag };
  if (request.headers['if-none-match'] === packed.tag) response.writeHead(304, headers).end();
  else if (!request.headers['accept-encoding']?.includes('gzip')) response.writeHead(200, headers).end(configText());
  else response.writeHead(200, { ...headers, 'Content-Encoding': 'gzip' }).end(packed.gzip);
}

function pack(text: string) {
  return { gzip: gzipSync(text, { level: 9 }), tag: `W/"${createHash('sha256').update(text).digest('base64url')}"` };
}
