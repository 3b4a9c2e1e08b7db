/** Reduces the fonts to the characters in use, and lists the files that each language needs. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import type { FontEntry } from '#engine/assets/manifest';
import { fontFiles, openFont, typefaces } from '../fonts';
import { clearZero } from './clearZero';
import type { Output } from './files';
import { emptyLists, type Packed } from './packed';
import { renameFont } from './renameFont';
import type { SignsInUse } from './signs';

const range = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, index) => first + index));

/** Characters that are packed even if no text has them: players type names, and code writes numbers and units. */
const LATIN = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}–—‘’“”•…€−`;
const WIDE = '：，！？（）';
const SYMBOLS = `←↑→↓★☆✓∞≥≤${WIDE}`;
const CHINESE = '。、；「」《》【】％～￥万萬亿億';
const ZERO = 0x30;
/** Leaves out the variants for vertical text and the like, which the game never shows. */
const PLAIN_SIGNS = { noLayoutClosure: true };

/** Reads a font. The title face gets a clearer zero, and therefore another name. */
function read(file: string) {
  const font = readFileSync(file);
  if (file !== fontFiles.title) return font;
  return renameFont(clearZero(font, openFont(file).glyphForCodePoint(ZERO).id), 'Titan', 'Crown');
}

/** The characters that a font lacks. */
function lackedBy(file: string, signs: string): string {
  const font = openFont(file);
  const isDrawn = (code: number) =>
    font.hasGlyphForCodePoint(code) && font.glyphForCodePoint(code).path.commands.length > 0;
  return [...signs].filter((sign) => /\S/.test(sign) && !isDrawn(sign.codePointAt(0) ?? 0)).join('');
}

/**
 * A Chinese font comes in three files: for the first screen, for home, and the rest, which loads when it is needed.
 * For each language there is also a set `<language>-login`, which has only the first file.
 */
export async function packFonts(signs: SignsInUse, output: Output): Promise<Packed> {
  const cut = async (name: string, file: string, wanted: string, options = {}): Promise<FontEntry> => ({
    family: `game-${name}`,
    file: output.write(
      `font/${name}`,
      'woff2',
      await subsetFont(read(file), wanted, { targetFormat: 'woff2', ...options }),
    ),
  });

  async function cutInThree(name: string, file: string, language: 'zh' | 'tw', unwanted = '') {
    const [login, home, all] = [signs.login, signs.home, signs.all].map((some) => CHINESE + some[language]);
    const lateSigns = without(all, home + unwanted);
    return [
      await cut(`${name}-login`, file, without(login, unwanted), PLAIN_SIGNS),
      await cut(`${name}-home`, file, without(home, login + unwanted), PLAIN_SIGNS),
      { ...(await cut(`${name}-late`, file, lateSigns, PLAIN_SIGNS)), lateSigns },
    ];
  }

  const everywhere = LATIN + SYMBOLS + signs.all.common;
  const lackedByLatin = typefaces.map((face) => lackedBy(fontFiles[face], everywhere)).join('');
  const symbols = await cut('symbols', fontFiles.traditional, lackedByLatin, PLAIN_SIGNS);

  // In every language a Chinese colon stands between a name and its value. After Latin letters it is taken from this
  // font, in which it stands close to the name.
  const wide = [{ ...(await cut('wide', fontFiles.simplified, WIDE, PLAIN_SIGNS)), lateSigns: WIDE }];

  const simplified = CHINESE + signs.all.zh;
  // The title face has a ￥, but a malformed one.
  const lackedByTitle = `${lackedBy(fontFiles.simplified, simplified)}￥`;
  // The text face sets its punctuation in the middle of the line, as only traditional Chinese does.
  const punctuation = without(simplified.replace(/\P{P}/gu, ''), lackedByTitle);
  const zhTitle = await cutInThree('zh-title', fontFiles.simplified, 'zh', lackedByTitle);
  const zhText = await cutInThree('zh', fontFiles.traditional, 'zh', punctuation);
  const tw = await cutInThree('tw', fontFiles.traditional, 'tw');

  const fonts: Packed['fonts'] = {};
  for (const face of typefaces) {
    const latin = await cut(face, fontFiles[face], everywhere);
    const others = { en: [wide], id: [wide], zh: face === 'title' ? [zhTitle, zhText] : [zhText, zhTitle], tw: [tw] };
    for (const [language, cuts] of Object.entries(others)) {
      const first = cuts.map(([login]) => login);
      fonts[language] = { ...fonts[language], [face]: [latin, ...cuts.flat(), symbols] };
      fonts[`${language}-login`] = { ...fonts[`${language}-login`], [face]: [latin, ...first, symbols] };
    }
  }
  return { ...emptyLists(), fonts, sharedPages: 0, files: output.files };
}

const without = (signs: string, unwanted: string) => [...signs].filter((sign) => !unwanted.includes(sign)).join('');
