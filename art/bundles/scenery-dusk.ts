/** The sky of the New Year. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('dusk');
