/** The reindeer's home. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('stable');
