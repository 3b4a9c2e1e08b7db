/** Page 1 of the campaign map. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('map-1');
