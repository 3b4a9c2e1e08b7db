/** The fight lands: name → one drawing per layer, from back to front, and what moves on them. */
import { castle } from './lands/castle';
import { desert } from './lands/desert';
import { forest } from './lands/forest';
import { islands } from './lands/islands';
import { meadow } from './lands/meadow';
import { snow } from './lands/snow';
import { swamp } from './lands/swamp';
import { volcano } from './lands/volcano';

export const lands = { meadow, forest, desert, snow, swamp, volcano, castle, islands };
