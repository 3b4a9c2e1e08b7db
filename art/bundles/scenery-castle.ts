/** The fight land "castle". */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('castle');
