/** The pinnacle's fights. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('summit');
