/** The hill of the golems. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('hill');
