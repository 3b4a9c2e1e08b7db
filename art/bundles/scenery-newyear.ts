/** A festive night. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('newyear');
