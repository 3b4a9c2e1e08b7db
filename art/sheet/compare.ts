/** `npm run sheet`: the browser tests' screenshots beside their targets, in one picture. Words after it choose some. */
import { existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { at, label } from '../interface/draw';
import { filesIn } from '../pack/files';
import { repository } from '../pack/places';
import { color, png, svg } from '../style';

const SCREEN = { width: 375, height: 667 };
const PAIR = { width: SCREEN.width * 2 + 30, height: SCREEN.height + 50 };
const PAIRS_IN_A_ROW = 3;

const screenshots = join(repository, 'screenshots');
const targets = join(repository, 'art/targets');
const sheet = join(screenshots, 'sheet.png');

async function screen(file: string, x: number) {
  const small = await sharp(file)
    .resize({ ...SCREEN, fit: 'contain', background: color.night })
    .png()
    .toBuffer();
  return `<image x="${x}" y="40" width="${SCREEN.width}" height="${SCREEN.height}" href="data:image/png;base64,${small.toString('base64')}"/>`;
}

async function pair(name: string, index: number) {
  const caption = (x: number, text: string) => label(x, 20, text, 20, { paint: color.paper, max: SCREEN.width });
  const [left, right] = [12, SCREEN.width + 18];
  return at(
    (index % PAIRS_IN_A_ROW) * PAIR.width,
    Math.floor(index / PAIRS_IN_A_ROW) * PAIR.height,
    caption(left, name) +
      caption(right, 'target') +
      (await screen(join(screenshots, `${name}.png`), left)) +
      (await screen(join(targets, `${name}.webp`), right)),
  );
}

const words = process.argv.slice(2);
const names = filesIn(targets)
  .map((file) => file.replace(/\.webp$/, ''))
  .filter((name) => words.length === 0 || words.some((word) => name.includes(word)))
  .filter((name) => existsSync(join(screenshots, `${name}.png`)));

if (names.length === 0) {
  console.error('No screenshot is named like a target. The browser tests take them: run those first.');
  process.exit(1);
}
const width = Math.min(names.length, PAIRS_IN_A_ROW) * PAIR.width;
const height = Math.ceil(names.length / PAIRS_IN_A_ROW) * PAIR.height;
const ground = `<rect width="${width}" height="${height}" fill="${color.ink}"/>`;
writeFileSync(sheet, png(svg(width, height, ground + (await Promise.all(names.map(pair))).join(''))));
console.log(`${names.length} screens beside their targets: ${sheet}`);
