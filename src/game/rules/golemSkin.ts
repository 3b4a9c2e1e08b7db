/** The golems and their followers are of snow in the one festival, and of ice cream in the other. */
import { Const } from '../data/Const';
import type { FestivalTheme } from '../data/records';

/** Empty for whoever has a skeleton alone. */
export function golemSkin(uuid: number, theme?: FestivalTheme) {
  const skin = Const.DEGG_BOSS_SKIN[uuid] ?? Const.DEGG_MONSTER_SKIN[uuid] ?? '';
  return skin && theme === 'island' ? `${skin}_island` : skin;
}
