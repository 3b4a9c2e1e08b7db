/** The arena on the summit from close by, behind the pinnacle's fights. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('summit');
