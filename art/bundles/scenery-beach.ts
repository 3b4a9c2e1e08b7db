/** The beach of the holiday event. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('beach');
