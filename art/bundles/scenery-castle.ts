import { placeBundle } from '../scenery/placeBundle';

export default placeBundle('castle');
