/** The sound effects. Each piece of music is a bundle of its own, so that they are made side by side. */
import type { Bundle } from '../pack/bundle';
import { effects } from '../sound/effects';
import { soundFiles } from '../sound/files';

export default { sounds: soundFiles(effects) } satisfies Bundle;
