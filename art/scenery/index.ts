/** The places of the game and what flies through them. */
export { crop } from '../crop';
export { places } from './backdrops/city';
export { clouds } from './clouds';
export { effect, effects } from './effects';
export { pose } from './living';
export { mapNodes } from './map';
export { node } from './nodes';
export { backdrop, layers, map, movers, scene } from './place';
