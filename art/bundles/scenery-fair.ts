/** The square of the snow festival. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('fair');
