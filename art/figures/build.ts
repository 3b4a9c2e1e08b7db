/** Exports and proves all battle skeletons and effects, then draws the pictures. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { effects } from '../scenery/index';
import { bosses, heroes, monsters, pets } from './index';
import { pictures } from './pictures';
import { prove } from './prove';
import { rig } from './rig';
import { load } from './runtime';
import { exportSkeleton } from './spine';
import { proveStrip, strip } from './strip';

const at = (path) => new URL(`../../${path}`, import.meta.url);
for (const folder of ['build/figures/', 'build/effects/', 'pictures/']) mkdirSync(at(folder), { recursive: true });

const sums = {};
function write(folder, id, { json, atlas, page }) {
  writeFileSync(at(`build/${folder}/${id}.json`), json);
  writeFileSync(at(`build/${folder}/${id}.atlas`), atlas);
  writeFileSync(at(`build/${folder}/${id}.png`), page);
  const sum = (sums[folder] ??= { count: 0, json: 0, png: 0 });
  sum.count++;
  sum.json += json.length;
  sum.png += page.length;
}

const played = {};
for (const recipe of [...heroes, ...monsters, ...bosses, ...pets]) {
  const files = exportSkeleton(recipe, rig(recipe));
  played[recipe.id] = load(files);
  prove(recipe, rig(recipe), played[recipe.id]);
  write('figures', recipe.id, files);
}
for (const { name } of effects) {
  const files = strip(name);
  proveStrip(name, load(files));
  write('effects', name, files);
}
for (const [folder, { count, json, png }] of Object.entries(sums)) {
  console.log(`${count} ${folder}: ${Math.round(json / count / 1024)} kB of JSON and ${Math.round(png / count / 1024)} kB of PNG each`);
}

for (const [name, image] of Object.entries(pictures(played))) writeFileSync(at(`pictures/figures-${name}.png`), image);
