/** The arena's stands and sand, behind its screens and its fights. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('arena');
