/** The library behind the quest book. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('library');
