/** The sound of a tap. */
import { SoundManager } from './SoundManager';
import { SoundType } from './SoundType';

/** Every button handler begins with this. */
export function playClickSound() {
  SoundManager._ins.playEffect(SoundType.click, false);
}
