/** The sound effects. Each piece of music has its own bundle, so that the packer can make several at the same time. */
import type { Bundle } from '../pack/bundle';
import { effects } from '../sound/effects';
import { soundFiles } from '../sound/files';

export default { sounds: soundFiles(effects) } satisfies Bundle;
