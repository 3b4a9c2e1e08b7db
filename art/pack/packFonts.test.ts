import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { tables } from '#game/i18n/tables';
import { LANGUAGES } from '#game/i18n/wording';
import { LINES } from '#server/features/guild/words';
import { openFont, typefaces } from '../fonts';
import { Output } from './files';
import { packFonts } from './packFonts';
import { gamePlaces } from './places';
import { signsInTexts } from './signs';

test('every sign of every text is in the packed fonts of its language', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'fonts-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const signs = signsInTexts(gamePlaces) ?? expect.unreachable();
  const { fonts } = await packFonts(signs, new Output(folder));

  for (const language of LANGUAGES) {
    const used = new Set(
      [...Object.values(tables[language]), ...LINES.map((line) => line[language])].join('').replace(/\s/g, ''),
    );
    for (const face of typefaces) {
      const held = new Set(fonts[language][face].flatMap(({ file }) => openFont(join(folder, file)).characterSet));
      expect(
        [...used].filter((sign) => !held.has(sign.codePointAt(0) ?? 0)),
        `${language} ${face}`,
      ).toEqual([]);
    }
  }

  const { familyName, postscriptName, copyright } = openFont(join(folder, fonts.en.title[0].file));
  expect([familyName, postscriptName], 'a reserved name').toEqual(['Crown One', 'CrownOne']);
  expect(copyright).toContain('Reserved Font Name "Titan One"');
});
