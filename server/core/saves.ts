/** Where accounts are kept: one JSON text each, in files or in memory. */
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Saves {
  get(uid: number): string | undefined;
  set(uid: number, text: string): void;
}

export const savesInMemory = (): Saves => new Map<number, string>();

/** A save is on the disk when `set` returns, and a process killed half-way leaves the one before it untouched. */
export function savesInFolder(folder: string): Saves {
  const fileOf = (uid: number) => join(folder, `${uid}.json`);
  mkdirSync(folder, { recursive: true });
  return {
    get: (uid) => (existsSync(fileOf(uid)) ? readFileSync(fileOf(uid), 'utf8') : undefined),
    set(uid, text) {
      const draft = `${fileOf(uid)}.${process.pid}.draft`;
      writeFileSync(draft, text, { flush: true });
      renameSync(draft, fileOf(uid));
    },
  };
}
