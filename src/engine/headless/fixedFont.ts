/**
 * A font that has every character, each as a blank of a fixed width. It stands in for "sans-serif", at the end of every
 * list of fonts, so that no text is ever measured with a font of the machine.
 */
const EM = 1000;
const [NARROW, WIDE] = [0.6 * EM, EM];
const FIRST_WIDE_SIGN = 0x2e80;
const LAST_SIGN = 0x10ffff;
const [VERSION_1, MAGIC] = [0x00010000, 0x5f0f3cf5];

const u16 = (...values: number[]) => Buffer.from(Uint16Array.from(values).buffer).swap16();
const u32 = (...values: number[]) => Buffer.from(Uint32Array.from(values).buffer).swap32();
const zeros = (bytes: number) => Buffer.alloc(bytes);

/** Each range of characters has one glyph. */
const groups = [u32(0, FIRST_WIDE_SIGN - 1, 1), u32(FIRST_WIDE_SIGN, LAST_SIGN, 2)];
const advances = [WIDE, NARROW, WIDE];

/** The parts of the font file by their tags, in the order that the format requires. */
const tables = {
  cmap: [u16(0, 1, 3, 10), u32(12), u16(13, 0), u32(16 + 12 * groups.length, 0, groups.length), ...groups],
  glyf: [zeros(4)],
  head: [u32(VERSION_1, 0, 0, MAGIC), u16(0, EM), zeros(34)],
  hhea: [u32(VERSION_1), u16(0.8 * EM, 0, 0, WIDE), zeros(22), u16(advances.length)],
  hmtx: advances.map((advance) => u16(advance, 0)),
  loca: [zeros(2 * (advances.length + 1))],
  maxp: [u32(VERSION_1), u16(advances.length), zeros(26)],
};

export function fixedFont(): Buffer {
  const bodies = Object.values(tables).map((parts) => Buffer.concat(parts));
  let offset = 12 + 16 * bodies.length;
  const directory = Object.keys(tables).map((tag, index) => {
    const entry = Buffer.concat([Buffer.from(tag), u32(0, offset, bodies[index].length)]);
    offset += bodies[index].length;
    return entry;
  });
  return Buffer.concat([u32(VERSION_1), u16(bodies.length, 0, 0, 0), ...directory, ...bodies]);
}
