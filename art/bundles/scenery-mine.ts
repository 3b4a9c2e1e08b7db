/** The crystal mine, cut open. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('mine');
