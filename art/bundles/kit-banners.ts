/** The large ribbons over results, prizes and other great moments. */
import type { Bundle } from '../pack/bundle';
import { banners } from './kit';

export default { pictures: banners } satisfies Bundle;
