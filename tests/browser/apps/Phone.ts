/** An app whose web view shows the built client from the phone's own files, and the phone that it runs on. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { Page, Route } from 'playwright-core';
import type { NativeHost } from '#game/platform/native/host';

/** The address of the app's own page. No server stands behind it. */
export const APP_PAGE = 'https://localhost/';
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };

const isFile = (path: string) => existsSync(path) && statSync(path).isFile();
const read = (path: string) => (isFile(path) ? readFileSync(path, 'utf8') : undefined);

export class Phone {
  /** Kept from start to start. */
  private searchPaths: string[];
  private page?: Page;
  /** The download of this file neither ends nor fails. */
  stalled = '';

  /** Both folders end with "/". */
  constructor(
    private readonly packaged: string,
    private readonly writableFolder: string,
  ) {
    this.searchPaths = [packaged];
  }

  /** The web view's page. The app answers its requests for files, and the calls of `nativeHost.js`. */
  async show(page: Page) {
    this.page = page;
    // The browser doesn't know where these files come from, and else keeps their page off this machine's servers.
    await page.context().grantPermissions(['local-network-access'], { origin: new URL(APP_PAGE).origin });
    await page.route(`${APP_PAGE}**`, (route) => this.serve(route));
    await page.addInitScript({ path: join(import.meta.dirname, 'nativeHost.js') });
  }

  private serve(route: Route) {
    const { pathname, search } = new URL(route.request().url());
    if (pathname === '/ask-app') return route.fulfill({ body: this.answer(decodeURIComponent(search.slice(1))) });
    const name = decodeURIComponent(pathname.slice(1)) || 'index.html';
    const folder = this.searchPaths.find((path) => isFile(path + name));
    if (!folder) return route.fulfill({ status: 404 });
    const contentType = TYPES[extname(name)] ?? 'application/octet-stream';
    return route.fulfill({ contentType, body: readFileSync(folder + name) });
  }

  private answer(call: string) {
    const [name, ...values] = JSON.parse(call);
    return JSON.stringify(Reflect.apply(this.answers[name], undefined, values));
  }

  private async download(address: string, path: string, identifier: string) {
    if (identifier === this.stalled) return;
    const response = await fetch(address).catch(() => Response.error());
    const bytes = Buffer.from(await response.arrayBuffer());
    if (response.ok) writeFileSync(path, bytes);
    await this.page?.evaluate(
      ([task, isThere, size]) => {
        const { downloader } = (globalThis as unknown as { NativeHost: NativeHost }).NativeHost;
        // Later, as the last report may lead to a restart, which would cut off this call.
        setTimeout(() => {
          if (!isThere) return downloader.onError?.(task, 0, 0, 'No such file');
          downloader.onProgress?.(task, size, size, size);
          downloader.onSuccess?.(task);
        });
      },
      [{ identifier }, response.ok, bytes.length] as const,
    );
  }

  private readonly answers: Record<string, (...values: never[]) => unknown> = {
    os: () => 'android',
    call: () => undefined,
    restart: () => void this.page?.reload(),
    download: (address: string, path: string, identifier: string) => void this.download(address, path, identifier),
    writableFolder: () => this.writableFolder,
    searchPaths: () => this.searchPaths,
    searchIn: (folders: string[]) => {
      this.searchPaths = folders;
    },
    readPackaged: (name: string) => read(this.packaged + name),
    read,
    write: (path: string, text: string) => writeFileSync(path, text),
    move: (from: string, to: string) => renameSync(from, to),
    remove: (path: string) => rmSync(path, { force: true }),
    makeFolder: (folder: string) => void mkdirSync(folder, { recursive: true }),
    list: (folder: string) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((path) => isFile(folder + path)),
    size: (path: string) => (isFile(path) ? statSync(path).size : undefined),
    md5: (path: string) => (isFile(path) ? createHash('md5').update(readFileSync(path)).digest('hex') : undefined),
  };
}
