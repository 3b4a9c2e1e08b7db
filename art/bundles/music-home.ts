/** The music of the login and of home. Every new player has to download it, so it is mono, which saves 40 %. */
import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import { inMono } from '../sound/mono';
import song from '../sound/music/beijing';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ beijing: inMono(music(song, 7)) }) } satisfies Bundle;
