/** Still pictures of the places of the game and of what flies through them, for other drawings to use. */
export { effect, effects } from './effects';
export { mapNodes } from './map';
export { backdrop, map, scene } from './place';
