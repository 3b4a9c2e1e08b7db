/** Cuts the fonts down to the signs in use and says which files each language needs. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import type { FontEntry } from '#engine/assets/manifest';
import { fontFiles, openFont, typefaces } from '../fonts';
import type { Output } from './files';
import { emptyLists, type Packed } from './packed';
import type { Signs, SignsInUse } from './signs';

const range = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, index) => first + index));

/** Kept whatever the texts use: players type names, and code puts numbers and units together. */
const LATIN = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}–—‘’“”•…€−`;
const SYMBOLS = '←↑→↓★☆✓∞≥≤：，！？（）';
const CHINESE = '。、；「」《》【】％～万萬亿億';

/** The signs that a font has no drawing for. */
function lackedBy(file: string, signs: string): string {
  const font = openFont(file);
  const isDrawn = (code: number) =>
    font.hasGlyphForCodePoint(code) && font.glyphForCodePoint(code).path.commands.length > 0;
  return [...signs].filter((sign) => /\S/.test(sign) && !isDrawn(sign.codePointAt(0) ?? 0)).join('');
}

/** Beside each language there is a set `<language>-login`, with only the Chinese signs of the first screen. */
export async function packFonts(signs: SignsInUse, output: Output): Promise<Packed> {
  const cut = async (name: string, file: string, wanted: string): Promise<FontEntry> => ({
    family: `game-${name}`,
    file: output.write(
      `font/${name}`,
      'woff2',
      await subsetFont(readFileSync(file), wanted, { targetFormat: 'woff2' }),
    ),
  });

  const everywhere = LATIN + SYMBOLS + signs.all.common;
  const lackedByLatin = typefaces.map((face) => lackedBy(fontFiles[face], everywhere)).join('');

  const symbols = await cut('symbols', fontFiles.traditional, lackedByLatin);
  const fallbacksFor = async ({ zh, tw }: Signs, suffix: string): Promise<Record<string, FontEntry[]>> => {
    const lackedBySimplified = lackedBy(fontFiles.simplified, CHINESE + zh);
    return {
      [`en${suffix}`]: [symbols],
      [`id${suffix}`]: [symbols],
      [`zh${suffix}`]: [
        await cut(`zh${suffix}`, fontFiles.simplified, without(CHINESE + zh, lackedBySimplified)),
        await cut(`zh-rest${suffix}`, fontFiles.traditional, lackedBySimplified),
        symbols,
      ],
      [`tw${suffix}`]: [await cut(`tw${suffix}`, fontFiles.traditional, CHINESE + tw), symbols],
    };
  };
  const fallbacks = { ...(await fallbacksFor(signs.all, '')), ...(await fallbacksFor(signs.login, '-login')) };

  const fonts: Packed['fonts'] = Object.fromEntries(Object.keys(fallbacks).map((language) => [language, {}]));
  for (const face of typefaces) {
    const latin = await cut(face, fontFiles[face], everywhere);
    for (const [language, others] of Object.entries(fallbacks)) fonts[language][face] = [latin, ...others];
  }
  return { ...emptyLists(), fonts, sharedPages: 0, files: output.files };
}

const without = (signs: string, unwanted: string) => [...signs].filter((sign) => !unwanted.includes(sign)).join('');
