import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('meadow');
