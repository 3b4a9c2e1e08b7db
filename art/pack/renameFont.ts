import { fontTable } from './fontTable';

/** These two records of a font's name table are legal notices, which must not change. All others are names. */
const COPYRIGHT = 0;
const TRADEMARK = 7;

/**
 * The TrueType font `file` with `name` where its own had `reserved`: a changed copy may not carry a reserved name. Both
 * are equally long, so that nothing moves.
 */
export function renameFont(file: Buffer, reserved: string, name: string): Buffer {
  if (reserved.length !== name.length) throw new Error(`"${name}" is not as long as "${reserved}"`);
  const font = Buffer.from(file);
  const table = fontTable(font, 'name');
  const texts = table + font.readUInt16BE(table + 4);
  for (let record = table + 6; record < table + 6 + 12 * font.readUInt16BE(table + 2); record += 12) {
    if ([COPYRIGHT, TRADEMARK].includes(font.readUInt16BE(record + 6))) continue;
    const start = texts + font.readUInt16BE(record + 10);
    const text = font.toString('latin1', start, start + font.readUInt16BE(record + 8));
    font.write(text.replaceAll(reserved, name).replaceAll(wide(reserved), wide(name)), start, 'latin1');
  }
  return font;
}

/** ASCII letters as UTF-16, the way most systems read the names. */
const wide = (text: string) => text.replace(/./g, '\0$&');
