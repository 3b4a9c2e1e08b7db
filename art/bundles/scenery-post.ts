/** The post office behind the mail. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('post');
