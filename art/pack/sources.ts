/** Tells whether a module, or anything that it imports, has changed, without running it. */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { hash } from './files';
import { repository } from './places';

const IMPORT = /^(?:import|export)\s(?!type\s)[^'";=]*?['"]([^'"]+)['"]|\bimport\(['"]([^'"]+)['"]\)/gm;
const ENDINGS = ['.ts', '.tsx', '/index.ts', ''];
const ALIASES: Record<string, string> = { '#engine': 'src/engine', '#game': 'src/game', '#config': 'config' };

/** The file that an import names. For a library this is its package.json, which has its version. */
function resolve(name: string, importer: string): string | undefined {
  const [first, ...rest] = name.split('/');
  if (!/^[.#]/.test(first)) {
    const library = first.startsWith('@') ? `${first}/${rest[0]}` : first;
    return [join(repository, 'node_modules', library, 'package.json')].find(existsSync);
  }
  const base = first in ALIASES ? join(repository, ALIASES[first], ...rest) : join(dirname(importer), name);
  return ENDINGS.map((ending) => base + ending).find((file) => /\.\w+$/.test(file) && existsSync(file));
}

/** Reads each file once: make a new one to see later changes. */
export class Sources {
  private readonly known = new Map<string, { hash: string; imports: string[] }>();

  fingerprint(...entries: string[]): string {
    // A set's loop also visits what is added on the way.
    const files = new Set(entries);
    for (const file of files) for (const imported of this.read(file).imports) files.add(imported);
    return hash(...[...files].map((file) => this.read(file).hash));
  }

  private read(file: string) {
    let source = this.known.get(file);
    if (!source) {
      const text = readFileSync(file, 'utf8');
      const imports = [...text.matchAll(IMPORT)].flatMap(([, fixed, lazy]) => resolve(fixed ?? lazy, file) ?? []);
      source = { hash: hash(text), imports };
      this.known.set(file, source);
    }
    return source;
  }
}
