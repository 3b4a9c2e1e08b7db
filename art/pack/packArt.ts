/** Brings the packed assets up to date with the art's sources. */
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import pLimit from 'p-limit';
import { lock } from 'proper-lockfile';
import { filesIn, Output, writeAtomically } from './files';
import { Jobs } from './jobs';
import { joinBundles, type Packed, pathsOf } from './packed';
import { gamePlaces, type Places } from './places';
import { startList } from './startList';
import { Workers } from './Workers';

/** Tools read the manifest by this name. The game reads the start list first, which names a copy with a hash. */
const MANIFEST = 'manifest.json';
const START_LIST = 'start.json';
/** A run waits up to ten minutes for another one. */
const LOCK = { stale: 15_000, retries: { retries: 3000, factor: 1, minTimeout: 200 } };
/** The bundles that take longest are started first, so that no processor has to wait for them at the end. */
const SLOW = /^(heroes|beasts|effects|music|sounds|heads)/;

export interface PackOptions {
  /** Names of the bundles to pack; the others keep their last result. All when empty. */
  only?: string[];
  places?: Places;
  log?: (line: string) => void;
}

/** Packs the art and returns the problems. A bundle that fails keeps its last good result and stops no other. */
export async function packArt({ only = [], places = gamePlaces, log = console.log }: PackOptions = {}) {
  mkdirSync(places.cache, { recursive: true });
  const unlock = await lock(places.cache, LOCK);
  const workers = new Workers(places);
  try {
    const jobs = new Jobs(places);
    const problems = only.filter((name) => !jobs.names.includes(name)).map((name) => `There is no bundle ${name}`);
    const stale = jobs.names.filter((name) => (only.length === 0 || only.includes(name)) && !jobs.isFresh(name));
    stale.sort((a, b) => Number(SLOW.test(b)) - Number(SLOW.test(a)));

    await pLimit(availableParallelism()).map(stale, async (name) => {
      const start = performance.now();
      try {
        const packed = await workers.pack(name);
        jobs.remember(name, packed);
        log(`${name}: ${weigh(packed, places)} kB in ${((performance.now() - start) / 1000).toFixed(1)} s`);
      } catch (error) {
        problems.push(`The bundle ${name} failed:\n${error instanceof Error ? error.message : error}`);
      }
    });
    return [...problems, ...publish(jobs, places)];
  } finally {
    workers.close();
    await unlock();
  }
}

/** Writes the manifest, then removes the files that it no longer names. */
function publish(jobs: Jobs, places: Places): string[] {
  const bundles = new Map<string, Packed>();
  for (const name of jobs.names) {
    const result = jobs.lastResult(name);
    if (result) bundles.set(name, result.packed);
  }
  const { manifest, problems } = joinBundles(bundles);
  const text = JSON.stringify(manifest);
  const copy = new Output(places.output).write('manifest', 'json', text);
  writeIfChanged(join(places.output, START_LIST), JSON.stringify(startList(bundles, copy)));
  writeIfChanged(join(places.output, MANIFEST), text);

  const used = new Set([MANIFEST, START_LIST, copy, ...[...bundles.values()].flatMap(({ files }) => files)]);
  for (const one of filesIn(places.output)) if (!used.has(one)) rmSync(join(places.output, one));

  const strays = jobs.overrides.strays(pathsOf(manifest));
  return [...problems, ...strays.map((stray) => `The override ${stray} replaces nothing: no bundle has that path`)];
}

function writeIfChanged(file: string, text: string) {
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeAtomically(file, text);
}

function weigh({ files }: Packed, places: Places): number {
  return Math.round(files.reduce((sum, file) => sum + statSync(join(places.output, file)).size, 0) / 1000);
}
