/** The fight land "swamp". */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('swamp');
