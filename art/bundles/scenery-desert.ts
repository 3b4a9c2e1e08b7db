/** The fight land "desert". */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('desert');
