/** The sizes of the build: on disk, and over the wire from a server that compresses text. */
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { configText } from '#server/core/configFile';

const TEXT_ENDINGS = ['.js', '.json', '.html', '.css', '.atlas', '.svg'];
const kilobytes = (bytes: number) => Math.round(bytes / 1000);

const outDir = mkdtempSync(join(tmpdir(), 'game-sizes-'));
process.env.NODE_ENV = 'production';
await build({ logLevel: 'error', build: { outDir, emptyOutDir: true } });

const files = readdirSync(outDir, { recursive: true, encoding: 'utf8' })
  .map((name) => join(outDir, name))
  .filter((path) => statSync(path).isFile())
  .map((path) => ({ ending: extname(path), bytes: readFileSync(path) }));
rmSync(outDir, { recursive: true });

function sizeOf(some: typeof files) {
  const sum = (size: (file: (typeof files)[number]) => number) => some.reduce((total, file) => total + size(file), 0);
  return {
    files: some.length,
    'kB on disk': kilobytes(sum(({ bytes }) => bytes.length)),
    'kB over the wire': kilobytes(
      sum(({ ending, bytes }) => (TEXT_ENDINGS.includes(ending) ? gzipSync(bytes) : bytes).length),
    ),
  };
}

const endings = [...new Set(files.map(({ ending }) => ending))].sort();
console.table({
  ...Object.fromEntries(endings.map((ending) => [ending, sizeOf(files.filter((file) => file.ending === ending))])),
  'whole build': sizeOf(files),
  configuration: sizeOf([{ ending: '.json', bytes: Buffer.from(configText()) }]),
});
