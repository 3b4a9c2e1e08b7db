/** The settings of this machine, from the environment and `.env.local`, for everything that opens the real accounts. */
import { resolve } from 'node:path';
import { loadEnv } from 'vite';
import { setClockOffset } from './clock';
import { setPayments } from './payments';

export const settings = loadEnv('development', process.cwd(), '');
export const dataFolder = resolve(settings.DATA_DIR || '.data');

setClockOffset(settings.CLOCK_OFFSET);
setPayments(settings.PAYMENTS);
