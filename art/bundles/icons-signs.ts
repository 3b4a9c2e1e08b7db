/** Arrows, ticks, locks and the few icons of the login: the only icons that load before the player is in. */
import { entryIcons, iconsNamed, iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: { ...iconsOf('signs'), ...iconsNamed(entryIcons) } } satisfies Bundle;
