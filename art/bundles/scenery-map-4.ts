/** Page 4 of the campaign map. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('map-4');
