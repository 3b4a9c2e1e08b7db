/** The fight land "volcano". */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('volcano');
