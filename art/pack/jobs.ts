/** What there is to pack, and whether the last result of each still holds. */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn, hash, writeAtomically } from './files';
import { Overrides } from './overrides';
import { type Packed, pathsOf } from './packed';
import { type Places, repository } from './places';
import { signsInTexts } from './signs';
import { Sources } from './sources';

/** The one job that is not a file in the bundles folder. */
export const FONTS = 'fonts';

interface Result {
  stamp: string;
  packed: Packed;
}

/** The jobs for the sources as they were when this object was made. */
export class Jobs {
  readonly overrides: Overrides;
  /** A hash of everything that goes into each job, except the overrides, by the job's name. */
  private readonly inputs = new Map<string, string>();

  constructor(private readonly places: Places) {
    const sources = new Sources();
    const own = (file: string) => join(repository, 'art/pack', file);
    this.overrides = new Overrides(places.overrides);
    for (const file of filesIn(places.bundles).filter((one) => /^[\w-]+\.ts$/.test(one))) {
      this.inputs.set(file.slice(0, -3), sources.fingerprint(join(places.bundles, file), own('packBundle.ts')));
    }
    const signs = signsInTexts(places);
    if (signs) this.inputs.set(FONTS, hash(sources.fingerprint(own('packFonts.ts')), JSON.stringify(signs)));
  }

  get names(): string[] {
    return [...this.inputs.keys()];
  }

  isFresh(name: string): boolean {
    const result = this.lastResult(name);
    return result !== undefined && result.stamp === this.stamp(name, result.packed);
  }

  /** A job's last result, or nothing if there was none or one of its files is missing. */
  lastResult(name: string): Result | undefined {
    if (!existsSync(this.cacheFile(name))) return undefined;
    const result: Result = JSON.parse(readFileSync(this.cacheFile(name), 'utf8'));
    return result.packed.files.every((file) => existsSync(join(this.places.output, file))) ? result : undefined;
  }

  remember(name: string, packed: Packed) {
    writeAtomically(this.cacheFile(name), JSON.stringify({ stamp: this.stamp(name, packed), packed }));
  }

  private stamp(name: string, packed: Packed) {
    return `${this.inputs.get(name)} ${this.overrides.fingerprint(pathsOf(packed))}`;
  }

  private cacheFile(name: string) {
    return join(this.places.cache, `${name}.json`);
  }
}
