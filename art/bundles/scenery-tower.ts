/** The tower's hall, behind its fights and its ranking. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('tower');
