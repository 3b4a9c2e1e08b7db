import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { AssetManifest } from '#engine/assets/manifest';
import { decode } from './bitmap';
import { filesIn, writeAtomically } from './files';
import { packArt } from './packArt';
import { gamePlaces, type Places, repository } from './places';

let root: string;
let places: Places;

beforeEach(() => {
  // In the repository, whose package.json makes a .ts file a module.
  mkdirSync(join(repository, '.cache'), { recursive: true });
  root = mkdtempSync(join(repository, '.cache/pack-test-'));
  const at = (folder: string) => join(root, folder);
  places = {
    bundles: at('bundles'),
    overrides: at('overrides'),
    texts: at('texts'),
    output: at('out'),
    cache: at('cache'),
  };
});
afterEach(() => rmSync(root, { recursive: true }));

const write = (file: string, content: string | Uint8Array) => writeAtomically(join(root, file), content);
const read = (file: string) => readFileSync(join(places.output, file));
const manifest = (): AssetManifest => JSON.parse(read('manifest.json').toString());

/** Sliced, so that it is packed without loss. */
const square = (paint: string) =>
  `{ width: 8, height: 8, slice: [2, 2, 2, 2], draw: () => \`<rect width="8" height="8" fill="${paint}"/>\` }`;

async function pack() {
  const packed: string[] = [];
  const problems = await packArt({ places, log: (line) => packed.push(line.split(':')[0]) });
  return { packed: packed.sort(), problems };
}

/** The colours in a picture's frame and in the pixels right around it. */
async function coloursOf(path: string) {
  const { pages, pictures } = manifest();
  const page = await decode(read(pages[pictures[path].page]));
  const [left, top, width, height] = pictures[path].frame;
  const colours = new Set<string>();
  for (let y = top - 1; y <= top + height; y++) {
    for (let x = left - 1; x <= left + width; x++) {
      colours.add(
        page.pixels
          .readUInt32BE((y * page.width + x) * 4)
          .toString(16)
          .padStart(8, '0'),
      );
    }
  }
  return [...colours];
}

test('pictures keep their colours, see-through ones too, and neighbours do not touch', async () => {
  write(
    'bundles/a.ts',
    `export default { pictures: { 'images/red': ${square('#f00')}, 'images/haze': ${square('#ffffff80')} } }`,
  );
  write(
    'bundles/b.ts',
    `export default { pictures: { 'images/blue': ${square('#00f')}, 'images/sky': { ...${square('#0ff')}, alone: true } } }`,
  );

  expect((await pack()).problems).toEqual([]);
  expect(await coloursOf('images/red')).toEqual(['ff0000ff']);
  expect(await coloursOf('images/haze')).toEqual(['ffffff80']);
  expect(await coloursOf('images/blue')).toEqual(['0000ffff']);
  expect(manifest().bundles).toEqual({ a: [0], b: [1] });
  expect(manifest().pictures['images/sky']).toMatchObject({ page: 2, frame: [0, 0, 12, 12], size: [8, 8] });
});

test('the empty border of a picture takes no room on the page, and the manifest tells its size', async () => {
  const dot = (slice = '') => `{ width: 40, height: 20, ${slice} draw: () => '<path d="M10 4h8v6h-8z" fill="#f00"/>' }`;
  write(
    'bundles/a.ts',
    `export default { pictures: { 'images/dot': ${dot()}, 'images/plate': ${dot('slice: [2, 2, 2, 2],')} } }`,
  );
  await pack();
  const { dot: trimmed, plate } = Object.fromEntries(
    Object.entries(manifest().pictures).map(([path, entry]) => [path.slice('images/'.length), entry]),
  );
  // In pixels. Two empty ones stay on each side of what is painted.
  expect(trimmed).toMatchObject({ size: [40, 20], rim: [13, 4, 31, 13] });
  expect(trimmed.frame.slice(2)).toEqual([16, 13]);
  expect([plate.frame.slice(2), plate.rim]).toEqual([[60, 30], undefined]);
});

test('only bundles whose sources or imports changed are packed, with the same result as packing everything', async () => {
  write('paint.ts', `export const paint = '#f00';`);
  write('drawing.ts', `export {\n  paint,\n} from './paint';`);
  write('bundles/a.ts', `import { paint } from '../drawing';\nexport default { data: { 'data/a': () => paint } }`);
  write('bundles/b.ts', `export default { pictures: { 'images/b': ${square('#00f')} } }`);

  const [first, second] = await Promise.all([pack(), pack()]);
  expect([...first.packed, ...second.packed]).toEqual(['a', 'b']);

  write('paint.ts', `export const paint = '#0f0';`);
  expect((await pack()).packed).toEqual(['a']);
  expect(read(manifest().data['data/a']).toString()).toBe('"#0f0"');

  const before = [filesIn(places.output), read('manifest.json')];
  rmSync(places.output, { recursive: true });
  await pack();
  expect([filesIn(places.output), read('manifest.json')]).toEqual(before);
});

test('a bundle that throws is named and keeps its last result; a path may be in one bundle only', async () => {
  write('bundles/a.ts', `export default { data: { 'data/a': () => 1 } }`);
  await pack();
  write('bundles/a.ts', `export default { data: { 'data/a': () => { throw new Error('out of ink'); } } }`);
  for (const name of ['b', 'c']) write(`bundles/${name}.ts`, `export default { data: { 'data/twice': () => 2 } }`);

  expect((await pack()).problems).toEqual([
    expect.stringMatching(/bundle a failed.*data\/a.*out of ink/s),
    'data/twice is in two bundles: b and c',
  ]);
  expect(read(manifest().data['data/a']).toString()).toBe('1');
});

test("an artist's files replace a picture, a skeleton and a sound", async () => {
  expect(existsSync(gamePlaces.overrides)).toBe(true);
  const picture = await sharp({ create: { width: 40, height: 40, channels: 3, background: '#0f0' } })
    .png()
    .toBuffer();
  write(
    'bundles/a.ts',
    `export default {
      pictures: { 'images/a': ${square('#f00')} },
      skeletons: { 'spine/a': () => ({ json: '{}', atlas: 'a.png', png: Buffer.from('${picture.toString('base64')}', 'base64') }) },
      sounds: { 'audio/a': () => Buffer.from('drawn') },
    }`,
  );
  await pack();
  const files = {
    'images/a.png': picture,
    'images/typo.png': picture,
    'audio/a.mp3': 'recorded',
    'spine/a.json': '{"by":"hand"}',
    'spine/a.atlas': 'a.png',
  };
  for (const [file, content] of Object.entries(files)) write(`overrides/${file}`, content);
  expect((await pack()).problems[0]).toMatch(/spine\/a.*ends in \.png/s);

  write('overrides/spine/a.png', picture);
  write('overrides/spine/a.json', '{"skeleton":{"spine":"4.2.22"}}');
  expect((await pack()).problems[0]).toMatch(/spine\/a.*from Spine 4\.3/s);
  write('overrides/spine/a.json', files['spine/a.json']);
  expect((await pack()).problems).toEqual([expect.stringContaining('images/typo.png replaces nothing')]);
  expect(await coloursOf('images/a')).toEqual(['00ff00ff']);
  expect(manifest().pictures['images/a']).toMatchObject({ size: [8, 8], slice: [2, 2, 2, 2] });
  expect(read(manifest().skeletons['spine/a'].json).toString()).toBe('{"by":"hand"}');
  expect(read(manifest().sounds['audio/a']).toString()).toBe('recorded');
});
