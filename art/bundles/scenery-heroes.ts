/** The hall behind the heroes. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('heroes');
