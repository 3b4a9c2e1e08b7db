/** The square where the statue is being built. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('statues');
