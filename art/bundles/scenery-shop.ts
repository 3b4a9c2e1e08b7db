/** The stall of the general shop. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('shop');
