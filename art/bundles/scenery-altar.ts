/** The portal behind the artifacts. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('altar');
