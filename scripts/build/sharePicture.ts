import { join } from 'node:path';
import type { StartList } from '../../src/engine/assets/catalogue.ts';

/** A small picture of the game for a message to a friend: its Chinese name before the castle. Both have a page alone. */
export async function sharePicture(assets: string, { pages, pictures }: StartList) {
  // Takes 0.2 s to load, and every build and test run reads this file.
  const { default: sharp } = await import('sharp');
  const pageOf = (picture: string) => join(assets, pages[pictures[picture].page]);
  // Without the ribbon below the name, which is empty.
  const name = await sharp(pageOf('images/login/logoSimplified')).resize(480, 202, { position: 'top' }).toBuffer();
  return sharp(pageOf('images/scenery/login/land'))
    .resize(500, 400, { position: 'top' })
    .flatten({ background: '#bfe8f5' })
    .composite([{ input: name, gravity: 'south' }])
    .jpeg()
    .toBuffer();
}
