/** The game inside a chat or video app. */
import { startEngine } from '#engine/miniGame/start';
import { setting } from '#game/data/settings';
import { startGame } from './game/start';

startGame((options) => startEngine({ ...options, site: setting('ASSETS') })).catch((error) =>
  console.error('The game could not start:', error),
);
