/** Icons of events, offers and dealings with other players. */
import { iconsOf } from '../interface/select';
import type { Bundle } from '../pack/bundle';

export default { pictures: iconsOf('occasions', 'people') } satisfies Bundle;
