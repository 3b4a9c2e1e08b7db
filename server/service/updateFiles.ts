/** Hands out the apps' hot updates. Each folder `<version>/` holds all files of that version; the highest counts. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isOwnPage, type Middleware } from './http';
import { assetsIn, filesIn } from './versionFiles';

export const UPDATE_PATH = '/hotfxr_prod/';

export function updateFiles(folder: string): Middleware {
  return (request, response, next) => {
    const [path] = (request.url ?? '').split('?');
    if (!path.startsWith(UPDATE_PATH)) return next();
    const packageUrl = `http://${request.headers.host}${UPDATE_PATH}`;
    const body = isOwnPage(request) && contentOf(folder, path.slice(UPDATE_PATH.length), packageUrl);
    if (!body) return void response.writeHead(404).end('Not found');
    response.writeHead(200, { 'Cache-Control': 'no-store', 'Content-Type': 'application/octet-stream' }).end(body);
  };
}

function contentOf(folder: string, name: string, packageUrl: string) {
  const version = newestIn(folder) ?? '0';
  if (name === 'version.manifest') return JSON.stringify({ version, packageUrl });
  const own = join(folder, version);
  if (name === 'project.manifest') return JSON.stringify({ version, packageUrl, assets: assetsIn(own) });
  // Only what the manifest lists, so no request can name a file elsewhere.
  const asked = filesIn(own).find((file) => name === [version, ...file.split('/').map(encodeURIComponent)].join('/'));
  return asked && readFileSync(join(own, asked));
}

function newestIn(folder: string) {
  const versions = existsSync(folder) ? readdirSync(folder).filter((name) => /^\d+(\.\d+)*$/.test(name)) : [];
  return versions.sort((a, b) => a.localeCompare(b, 'en', { numeric: true })).at(-1);
}
