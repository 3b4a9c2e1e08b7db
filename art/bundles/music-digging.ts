/** The music of treasure digging. */
import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import song from '../sound/music/dEggs_bgm';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ dEggs_bgm: music(song) }) } satisfies Bundle;
