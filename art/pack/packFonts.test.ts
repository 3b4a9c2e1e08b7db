import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { tables } from '#game/i18n/tables';
import { LANGUAGES } from '#game/i18n/wording';
import { CHAT_LINES } from '#server/features/guild/words';
import { openFont, typefaces } from '../fonts';
import { Output } from './files';
import { packFonts } from './packFonts';
import { gamePlaces } from './places';
import { signsInTexts } from './signs';

test('the packed fonts have every sign of their language, and a zero that is not taken for an I', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'fonts-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const signs = signsInTexts(gamePlaces) ?? expect.unreachable();
  const { fonts } = await packFonts(signs, new Output(folder));

  for (const language of LANGUAGES) {
    const used = new Set(
      [...Object.values(tables[language]), ...CHAT_LINES.map((line) => line[language])].join('').replace(/\s/g, ''),
    );
    for (const face of typefaces) {
      const held = new Set(fonts[language][face].flatMap(({ file }) => openFont(join(folder, file)).characterSet));
      expect(
        [...used].filter((sign) => !held.has(sign.codePointAt(0) ?? 0)),
        `${language} ${face}`,
      ).toEqual([]);
    }
  }

  const title = openFont(join(folder, fonts.en.title[0].file));
  const { familyName, postscriptName, copyright } = title;
  expect([familyName, postscriptName], 'a reserved name').toEqual(['Crown One', 'CrownOne']);
  expect(copyright).toContain('Reserved Font Name "Titan One"');

  // If its hole were only a slit, a single 0 would look like an I in a ring.
  const { bbox, commands } = title.glyphForCodePoint(0x30).path;
  const eye = commands
    .slice(commands.findLastIndex(({ command }) => command === 'moveTo'))
    .flatMap(({ args }) => args[0] ?? []);
  expect((Math.max(...eye) - Math.min(...eye)) / bbox.width).toBeGreaterThan(0.25);
});
