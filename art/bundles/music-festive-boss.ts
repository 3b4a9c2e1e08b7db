import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import song from '../sound/music/ny_boss_bgm';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ ny_boss_bgm: music(song) }) } satisfies Bundle;
