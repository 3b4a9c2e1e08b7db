/** The forge behind a piece of equipment. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('workshop');
