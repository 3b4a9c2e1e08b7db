/** The hill behind the login. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('login');
