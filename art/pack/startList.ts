/** The art that the game starts with, while the rest is still loading. */
import type { StartList } from '#engine/assets/catalogue';
import { joinBundles, type Packed } from './packed';

/** All that the first screen shows and plays. */
const FIRST_SCREEN = ['login', 'kit-login', 'scenery-login', 'notices', 'surround', 'sounds', 'music-home'];

/** The small list that the game begins with. It names the whole manifest, which loads while the login's bar fills. */
export function startList(bundles: Map<string, Packed>, rest: string): StartList {
  const { manifest } = joinBundles(new Map([...bundles].filter(([name]) => FIRST_SCREEN.includes(name))));
  const sets = [...bundles.values()].flatMap(({ fonts }) => Object.entries(fonts));
  return { ...manifest, fonts: Object.fromEntries(sets.filter(([name]) => name.endsWith('-login'))), rest };
}
