/** Accounts were once one file each. They move into the database once, as they are, readable or not. */
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Store } from './Store';

export function takeOverFiles(store: Store, folder: string) {
  const names = readdirSync(folder);
  for (const draft of names.filter((name) => /^\d+\.json\.\d+\.draft$/.test(name))) rmSync(join(folder, draft));
  for (const name of names.filter((name) => /^\d+\.json$/.test(name))) {
    const save = readFileSync(join(folder, name), 'utf8');
    store.run('INSERT OR IGNORE INTO accounts VALUES (?, ?)', Number.parseInt(name, 10), save);
    mkdirSync(join(folder, 'taken-over'), { recursive: true });
    renameSync(join(folder, name), join(folder, 'taken-over', name));
  }
}
