/** Writes the pictures of the scenery. A name after the command writes only pictures whose name contains it. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { render, svg } from '../style';
import { backdrops } from './backdrops';
import { company } from './company';
import { effects } from './effects';
import { lands } from './lands';
import { mapNodes } from './map';
import { moments } from './moments';
import { node } from './nodes';
import { palettePng } from './palette';
import { backdrop, map, scene } from './place';
import { strips } from './strips';

const folder = new URL('../../pictures/', import.meta.url);
const only = process.argv[2] ?? '';
mkdirSync(folder, { recursive: true });

function write(name, draw) {
  const file = `scenery-${name}.png`;
  if (!file.includes(only)) return;
  const { width = 750, height = 1334, content } = draw();
  writeFileSync(new URL(file, folder), palettePng(render(svg(width, height, content))));
}
Object.keys(lands).forEach((land, turn) => write(land, () => ({ content: scene(land) + company(turn) })));

for (const name of Object.keys(backdrops)) write(`backdrop-${name}`, () => ({ content: backdrop(name) }));

/** A map as a player halfway through it sees it. */
const played = (chapter) =>
  map(chapter) +
  mapNodes(chapter).map(({ stage, x, y, kind }) =>
    `<g transform="translate(${x} ${y})">${node(kind !== 'stage' ? kind : stage < 8 ? 'done' : stage === 8 ? 'now' : 'locked')}</g>`
  ).join('');
for (const chapter of [1, 2, 3, 4]) write(`map-${chapter}`, () => ({ content: played(chapter) }));

for (const [name, shots] of [['effects', false], ['projectiles', true]]) write(name, () => strips(effects.filter((row) => row.shot === shots)));
write('living', () => moments(['meadow', 'arena', 'castle', 'mine', 'guild', 'newyear']));
