/** The hall behind the market. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('market');
