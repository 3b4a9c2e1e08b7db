/** The guild's hall. Its cat sleeps below the page's edge, and so do the snores. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('guild', { without: /^(z-|steam|flame-)/ });
