/** Where a table of a TrueType font begins in its file. */
export const fontTable = (font: Buffer, name: string): number => font.readUInt32BE(entryOf(font, name) + 8);

/** The font with another table of this name, which stands at the file's end. */
export function replaceTable(font: Buffer, name: string, table: Buffer): Buffer {
  const replaced = Buffer.concat([font, Buffer.alloc(-font.length & 3), table]);
  const entry = entryOf(font, name);
  replaced.writeUInt32BE(replaced.length - table.length, entry + 8);
  replaced.writeUInt32BE(table.length, entry + 12);
  return replaced;
}

function entryOf(font: Buffer, name: string) {
  for (let entry = 12; entry < 12 + 16 * font.readUInt16BE(4); entry += 16) {
    if (font.toString('latin1', entry, entry + 4) === name) return entry;
  }
  throw new Error(`The font has no table ${name}`);
}
