/** Makes fonts for chat and video apps from those of the web build. */
import subsetFont from 'subset-font';
import { fontTable } from '../../art/pack/fontTable.ts';

/** The records of a font's name table by which a device tells fonts apart: family, identifier, full and PostScript name. */
const NAMES = [1, 3, 4, 6, 16];

/** It also writes the font's checksums. */
const toTrueType = (font: Buffer) => {
  const wholeFont = { keepAllGlyphs: true, targetFormat: 'truetype' } as const;
  return subsetFont(font, '', wholeFont);
};

/**
 * The apps read TrueType, and know a font by the name inside it. Several of our files are parts of one font, so each gets
 * a name of its own. `mark` is unique, and is repeated or cut to the old name's length, so that nothing moves.
 */
export async function miniGameFont(webFont: Buffer, mark: string): Promise<Buffer> {
  const font = await toTrueType(webFont);
  const table = fontTable(font, 'name');
  const texts = table + font.readUInt16BE(table + 4);
  for (let record = table + 6; record < table + 6 + 12 * font.readUInt16BE(table + 2); record += 12) {
    if (!NAMES.includes(font.readUInt16BE(record + 6))) continue;
    const isMac = font.readUInt16BE(record) === 1;
    const start = texts + font.readUInt16BE(record + 10);
    const length = font.readUInt16BE(record + 8);
    const name = mark.repeat(length).slice(0, isMac ? length : length / 2);
    font.write(isMac ? name : name.replace(/./g, '\0$&'), start, 'latin1');
  }
  markAsBold(font);
  return toTrueType(font);
}

/** Most texts are drawn in bold. A device would thicken the letters of a font that doesn't count as bold. */
function markAsBold(font: Buffer) {
  const [metrics, head] = [fontTable(font, 'OS/2'), fontTable(font, 'head')];
  font.writeUInt16BE(700, metrics + 4);
  font.writeUInt16BE((font.readUInt16BE(metrics + 62) & ~0x40) | 0x20, metrics + 62);
  font.writeUInt16BE(1, head + 44);
}
