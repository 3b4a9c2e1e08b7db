/** The music of the login and of home. Every new player's line carries it, so it has one channel: 40 % less. */
import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import { inMono } from '../sound/mono';
import song from '../sound/music/beijing';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ beijing: inMono(music(song, 7)) }) } satisfies Bundle;
