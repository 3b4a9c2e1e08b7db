/** Badges, banners and the faces of the chat. */
import { iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: iconsOf('ranks', 'faces') } satisfies Bundle;
