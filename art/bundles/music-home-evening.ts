/** The music that takes turns with that of home. */
import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import { inMono } from '../sound/mono';
import song from '../sound/music/home_evening';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ home_evening: inMono(music(song, 7)) }) } satisfies Bundle;
