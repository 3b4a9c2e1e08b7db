/** The sound of a tap. */
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';

/** Every button handler begins with this. */
export function playClickSound() {
  SoundManager._ins.playEffect(SoundType.click, false);
}
