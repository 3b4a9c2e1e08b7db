/** The guild's hall. The page covers its lower part, so the snores, the steam and the candle flames are left out. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('guild', { without: /^(z-|steam|flame-)/ });
