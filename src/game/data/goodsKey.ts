/** Reads goods keys: their markers, and what a fragment or soul stone stands for. */

const MARKERS = ['vld@', 'vip@', 'Valdor', 'Vip', 'New'];

/** The kinds of soul stone and the class of hero that each gives; 0 is any. */
const SOUL_STONE_CLASSES = { warrior: 1, auxiliary: 2, shooter: 3, master: 4, soulStone: 0 };

export interface FragmentInfo {
  type: string;
  id: number;
  tip: true;
  star: number;
  occu?: number;
}

/** The base key that pictures and tables use: "vip@heroNew_12" gives "hero_12", and "special3+7" "special3". */
export function replacePrefix(key: string) {
  return MARKERS.reduce((rest, marker) => rest.replace(marker, ''), key.split('+')[0]);
}

export function getFragmentInfo(key: string): FragmentInfo | undefined {
  if (key.includes('fragment_')) return { type: 'hero', id: Number(key.split('_')[1]), tip: true, star: 1, occu: 1 };
  const id = Number(key.at(-1));
  for (const [type, occu] of Object.entries(SOUL_STONE_CLASSES)) {
    if (key.includes(type)) return { type, id, tip: true, star: id > 3 ? 5 : id, occu };
  }
  return key.includes('treasure') ? { type: 'treasure', id, tip: true, star: 0 } : undefined;
}

/** `numberAfter('prop', 'prop9')` is 9. */
export function numberAfter(word: string, key: string) {
  return Number.parseInt(key.slice(key.indexOf(word) + word.length), 10);
}
