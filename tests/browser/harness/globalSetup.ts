/** Before the browser tests: builds the client once for all of them. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChrome } from './chrome';
import { buildTestClient } from './site';

export default async function setup() {
  const folder = mkdtempSync(join(tmpdir(), 'game-build-'));
  await Promise.all([buildTestClient(folder), findChrome()]);
  process.env.TEST_CLIENT_BUILD = folder;
  return () => rmSync(folder, { recursive: true, force: true });
}
