/** Draws the kit sheets and the screens; names as arguments draw only those. `pieces <folder>` writes the kit in single pictures, `assets <folder>` the game's small pictures under their paths. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { png, svg } from '../style';
import { icon, icons } from './icons';
import { piece, slices } from './kit';

const pictures = new URL('../../pictures/', import.meta.url);
const asked = process.argv.slice(2);

if (asked[0] === 'pieces') {
  const folder = new URL(`${asked[1] ?? 'pieces'}/`, `file://${process.cwd()}/`);
  mkdirSync(folder, { recursive: true });
  for (const name of Object.keys(slices)) writeFileSync(new URL(`${name}.png`, folder), piece(name));
  for (const name of Object.keys(icons)) writeFileSync(new URL(`icon-${name}.png`, folder), png(svg(100, 100, icon(name)), 1.28));
  writeFileSync(
    new URL('slices.json', folder),
    JSON.stringify(Object.fromEntries(Object.entries(slices).map(([name, [w, h, margins]]) => [name, { size: [w, h], margins }])), null, 1),
  );
} else if (asked[0] === 'assets') {
  const { pictures: small } = await import('./assets');
  const folder = asked[1] ?? 'assets';
  for (const { path, width, height, draw } of small) {
    const file = join(folder, `${path}.png`);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, png(svg(width, height, draw()), 2));
  }
  writeFileSync(join(folder, 'sizes.json'), JSON.stringify(Object.fromEntries(small.map(({ path, width, height }) => [path, [width, height]])), null, 1));
} else {
  const { screens } = await import('./screens');
  const { sheets } = await import('./sheets');
  mkdirSync(pictures, { recursive: true });
  const jobs = [...Object.entries(screens).map(([name, content]) => [`screen-${name}`, 750, 1334, content]), ...sheets];
  for (const [name, width, height, content] of jobs) {
    if (asked.length && !asked.some((word) => name.endsWith(`-${word}`))) continue;
    writeFileSync(new URL(`${name}.png`, pictures), png(svg(width, height, content)));
    console.log(name);
  }
}
