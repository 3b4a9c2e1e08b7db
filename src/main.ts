/** Starts the engine and loads the first scene. */
import { assets, inspector, startEngine } from '#engine';

await startEngine({ assetFolder: 'assets/', background: '#2b1b4d' });
await assets.loadFonts('en');

if (import.meta.env.MODE !== 'production') Object.assign(window, { game: inspector });
