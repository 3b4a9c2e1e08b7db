/** Picks icons and the game's small pictures for a bundle. */
import type { Picture } from '../pack/bundle';
import { pictures } from './assets';
import { icon, iconGroups } from './icons';

/** Icons are drawn in 100 × 100 and nearly always shown smaller, so they need fewer pixels than other pictures. */
const ICON_DENSITY = 1.28;

/** Icons that the login already shows. They are packed with the plain signs, as their own groups load later. */
export const entryIcons = ['language', 'sound', 'music', 'settings', 'help', 'privacy'];

/** `images/icon/<name>` for each name. */
export const iconsNamed = (names: string[]): Record<string, Picture> =>
  Object.fromEntries(
    names.map((name) => [
      `images/icon/${name}`,
      { width: 100, height: 100, density: ICON_DENSITY, draw: () => icon(name) },
    ]),
  );

export const iconsOf = (...groups: (keyof typeof iconGroups)[]) =>
  iconsNamed(groups.flatMap((group) => Object.keys(iconGroups[group])).filter((name) => !entryIcons.includes(name)));

/** The pictures whose path, after `images/`, fits a pattern. */
export function picturesMatching(...patterns: RegExp[]): Record<string, Picture> {
  const chosen = patterns.flatMap((pattern) => {
    const found = pictures.filter(([path]) => pattern.test(path.slice('images/'.length)));
    if (found.length === 0) throw new Error(`No picture fits ${pattern}`);
    return found;
  });
  return Object.fromEntries(
    chosen.map(([path, picture]) => [path, picture.width === 100 ? { ...picture, density: ICON_DENSITY } : picture]),
  );
}
