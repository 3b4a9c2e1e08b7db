/** Lays pictures side by side under their captions. */
import { existsSync, mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp from 'sharp';
import { label } from '../../interface/draw';
import { color, png, svg } from '../../style';

const PICTURE_HEIGHT = 667;
const CAPTION_HEIGHT = 40;
const GAP = { pictures: 6, groups: 24 };
/** More rows than this would be too high for one picture file. */
const MOST_ROWS = 60;

export interface Tile {
  file: string;
  caption: string;
  /** The width divided by the height. */
  aspect: number;
}

const widthOf = ({ aspect }: Tile) => Math.round(aspect * PICTURE_HEIGHT);

/**
 * The tiles of a group stand together, and all groups have the same shapes. A missing picture leaves a gap. What does
 * not fit into the file goes on in "name-2.jpg" and so on.
 */
export async function writeSheets(file: string, groups: Tile[][], groupsInARow: number) {
  const most = MOST_ROWS * groupsInARow;
  for (let from = 0; from < groups.length; from += most) {
    const name = from === 0 ? file : file.replace(/(?=\.\w+$)/, `-${from / most + 1}`);
    await writeSheet(name, groups.slice(from, from + most), groupsInARow);
  }
}

async function writeSheet(file: string, groups: Tile[][], groupsInARow: number) {
  const lengthOf = (tiles: Tile[]) => tiles.reduce((sum, tile) => sum + widthOf(tile) + GAP.pictures, 0);
  const cell = { width: lengthOf(groups[0]) + GAP.groups, height: PICTURE_HEIGHT + CAPTION_HEIGHT + GAP.pictures };
  const placed = groups.flatMap((tiles, index) =>
    tiles.map((tile, column) => ({
      tile,
      left: GAP.groups / 2 + (index % groupsInARow) * cell.width + lengthOf(tiles.slice(0, column)),
      top: Math.floor(index / groupsInARow) * cell.height + CAPTION_HEIGHT,
    })),
  );
  const width = Math.min(groups.length, groupsInARow) * cell.width;
  const height = Math.ceil(groups.length / groupsInARow) * cell.height;
  const captions = placed.map(({ tile, left, top }) =>
    label(left, top - CAPTION_HEIGHT / 2, tile.caption, 20, { paint: color.paper, max: widthOf(tile) }),
  );
  const ground = png(
    svg(width, height, `<rect width="${width}" height="${height}" fill="${color.ink}"/>${captions.join('')}`),
  );
  const pictures = placed
    .filter(({ tile }) => existsSync(tile.file))
    .map(async ({ tile, left, top }) => ({
      input: await sharp(tile.file).resize(widthOf(tile), PICTURE_HEIGHT).toBuffer(),
      left,
      top,
    }));
  mkdirSync(dirname(file), { recursive: true });
  await sharp(ground)
    .composite(await Promise.all(pictures))
    .toFile(file);
  console.log(file);
}
