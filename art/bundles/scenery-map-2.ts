import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('map-2');
