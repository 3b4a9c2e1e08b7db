/** The yard of the pets' shrine. */
import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('hunt');
