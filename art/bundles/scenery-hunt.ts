/** The clearing in which the guild's boss stands, in place of the beast that usually lives there. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('hunt', { without: /^(beast|bird|cloud)/ });
