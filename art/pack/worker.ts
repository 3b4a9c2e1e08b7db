/** Packs the jobs that the process that started it sends, one at a time, and sends each result back. */
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Bundle } from './bundle';
import { Output } from './files';
import { FONTS } from './jobs';
import { Overrides } from './overrides';
import type { Packed } from './packed';
import type { Places } from './places';
import { signsInTexts } from './signs';
import type { WorkerAnswer } from './Workers';

async function pack(name: string, places: Places): Promise<Packed> {
  const output = new Output(places.output);
  const signs = name === FONTS && signsInTexts(places);
  if (signs) return (await import('./packFonts')).packFonts(signs, output);

  const { default: bundle }: { default?: Bundle } = await import(
    pathToFileURL(join(places.bundles, `${name}.ts`)).href
  );
  if (!bundle) throw new Error('A bundle is the default export of its file');
  return (await import('./packBundle')).packBundle(name, bundle, new Overrides(places.overrides), output);
}

process.on('message', async (name: string) => {
  const packed = await pack(name, JSON.parse(process.argv[2]));
  process.send?.({ packed, bytesInUse: process.memoryUsage.rss() } satisfies WorkerAnswer);
});
