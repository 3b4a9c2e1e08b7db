/** The arena on the summit, behind the pinnacle's defence and its ranking. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('pinnacle');
