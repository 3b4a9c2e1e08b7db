/** Reading and writing files so that a reader in another process never sees half of one. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

type Content = string | Uint8Array;

export function hash(...contents: Content[]): string {
  const sum = createHash('sha1');
  for (const content of contents) sum.update(content).update('\0');
  return sum.digest('hex').slice(0, 10);
}

/** All files below a folder, relative to it, with forward slashes, sorted. */
export function filesIn(folder: string): string[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => relative(folder, join(entry.parentPath, entry.name)).replaceAll(sep, '/'))
    .sort();
}

export function writeAtomically(file: string, content: Content) {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}.tmp`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** Writes files under names that carry a hash of their content, and remembers them. */
export class Output {
  readonly files: string[] = [];

  constructor(private readonly folder: string) {}

  write(name: string, extension: string, content: Content): string {
    const file = `${name}.${hash(content)}.${extension}`;
    if (!existsSync(join(this.folder, file))) writeAtomically(join(this.folder, file), content);
    this.files.push(file);
    return file;
  }
}
