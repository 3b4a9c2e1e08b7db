/** Hand-made files that replace drawn ones: `<game path>.<extension>` in the overrides folder. */
import { readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { filesIn, hash } from './files';

const pathOf = (file: string) => file.slice(0, file.length - extname(file).length);

export class Overrides {
  private readonly files: string[];

  constructor(private readonly folder: string) {
    // Every game path has a folder, so files at the top level, such as a README, replace nothing.
    this.files = filesIn(folder).filter((file) => file.includes('/') && !file.includes('/.'));
  }

  /** The file that replaces a path, if there is one. Throws if its extension is none of `extensions`. */
  read(path: string, ...extensions: string[]): Buffer | undefined {
    const files = this.files.filter((file) => pathOf(file) === path);
    if (files.length === 0) return undefined;
    const file = files.find((one) => extensions.includes(extname(one).slice(1).toLowerCase()));
    if (!file) throw new Error(`The override needs a file that ends in .${extensions.join(' or .')}`);
    return readFileSync(join(this.folder, file));
  }

  fingerprint(paths: string[]): string {
    const files = this.files.filter((file) => paths.includes(pathOf(file)));
    return hash(...files.flatMap((file) => [file, readFileSync(join(this.folder, file))]));
  }

  /** Files that replace none of these paths: most likely misspelt. */
  strays(paths: string[]): string[] {
    return this.files.filter((file) => !paths.includes(pathOf(file)));
  }
}
