/** The fight land "forest". */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('forest');
