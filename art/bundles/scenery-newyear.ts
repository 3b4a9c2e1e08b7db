/** The street on New Year's Eve, behind the sign-in. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('newyear');
