/** The music of the home screen and the map. */
import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import song from '../sound/music/beijing';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ beijing: music(song, 7) }) } satisfies Bundle;
