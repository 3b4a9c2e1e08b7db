import type { Bundle } from '../pack/bundle';
import { soundFiles } from '../sound/files';
import song from '../sound/music/battle_start2';
import { music } from '../sound/sound';

export default { sounds: soundFiles({ battle_start2: music(song) }) } satisfies Bundle;
