import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import song from '../sound/music/tjp_bgm';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ tjp_bgm: music(song) }) } satisfies Bundle;
