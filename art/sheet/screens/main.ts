/** `npm run sheet -- [words] [--languages en,id] [--windows tall] [--targets folder]`: sheets of the screens. */
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import pLimit from 'p-limit';
import { LANGUAGES } from '#game/i18n/wording';
import { findChrome } from '#tests/browser/harness/chrome';
import { WINDOWS } from '#tests/browser/harness/index';
import { buildTestClient } from '#tests/browser/harness/site';
import { packArt } from '../../pack/packArt';
import { repository } from '../../pack/places';
import { allStops } from './allStops';
import { type Tile, writeSheets } from './sheets';
import { type Edition, pictureOf, tour } from './tour';

const TOURS_AT_ONCE = 3;

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    languages: { type: 'string', default: 'en,zh' },
    windows: { type: 'string', default: Object.keys(WINDOWS).join() },
    targets: { type: 'string' },
  },
});

function chosen<Name extends string>(list: string, known: readonly Name[]) {
  const names = list.split(',') as Name[];
  if (names.some((name) => !known.includes(name))) throw new Error(`"${list}": choose from ${known.join(', ')}.`);
  return names;
}

const windows = chosen(options.windows, Object.keys(WINDOWS) as Edition['window'][]);
const languages = chosen(options.languages, LANGUAGES);
const editions = languages.flatMap((language) => windows.map((window) => ({ language, window })));
const names = Object.keys(allStops).filter((name) => words.length === 0 || words.some((word) => name.includes(word)));
if (names.length === 0) throw new Error(`No stop of the tour matches "${words.join('" or "')}".`);

const screenshots = join(repository, 'screenshots');
const shot = (name: string, edition: Edition, caption = `${edition.language} ${edition.window}`): Tile => ({
  file: join(screenshots, `${pictureOf(name, edition)}.png`),
  caption,
  aspect: WINDOWS[edition.window].width / WINDOWS[edition.window].height,
});
const target = (folder: string, name: string): Tile => ({
  file: join(folder, `${name}.png`),
  caption: 'target',
  aspect: WINDOWS.phone.width / WINDOWS.phone.height,
});

async function takePictures() {
  const build = mkdtempSync(join(tmpdir(), 'game-tour-'));
  try {
    await Promise.all([buildTestClient(build), findChrome()]);
    process.env.TEST_CLIENT_BUILD = build;
    for (const edition of editions) for (const name of names) rmSync(shot(name, edition).file, { force: true });
    const length = Math.ceil(names.length / TOURS_AT_ONCE);
    const legs = names.flatMap((_, index) => (index % length ? [] : [names.slice(index, index + length)]));
    const tours = windows.flatMap((window) => legs.map((leg) => ({ window, leg })));
    const problems = await pLimit(TOURS_AT_ONCE).map(tours, ({ window, leg }) => tour(leg, window, languages));
    return problems.flat();
  } finally {
    rmSync(build, { recursive: true, force: true });
  }
}

async function makeSheets() {
  const [first, ...others] = editions;
  const sheet = (name: string) => join(screenshots, 'sheets', words[0]?.replace(/\W/g, '') ?? '', name);
  const { targets } = options;
  const pairs = (targets ? names.map((name) => [shot(name, first, name), target(targets, name)]) : []).filter(
    ([, { file }]) => existsSync(file),
  );
  if (pairs.length > 0) await writeSheets(sheet('targets.jpg'), pairs, 3);
  const rows = names.map((name) => [shot(name, first, name), ...others.map((edition) => shot(name, edition))]);
  await writeSheets(sheet('screens.jpg'), rows, Math.ceil(4 / editions.length));
}

const problems = [...(await packArt()), ...(await takePictures())];
for (const problem of problems) console.error(problem);
await makeSheets();
process.exitCode = problems.length > 0 ? 1 : 0;
