/** The golems and their followers are of snow in the one festival, and of ice cream in the other. */
import { Const } from '../data/Const';
import type { FestivalTheme } from '../data/records';
import type { HeroRow } from '../data/tables';

/** Empty for units that have a skeleton of their own. */
export function golemSkin(uuid: number, theme?: FestivalTheme) {
  const skin = Const.DEGG_BOSS_SKIN[uuid] ?? Const.DEGG_MONSTER_SKIN[uuid] ?? '';
  return skin && theme === 'island' ? `${skin}_island` : skin;
}

/** The key of a unit's name. The table, which both festivals share, names the golems of snow. */
export function nameInFestival({ uuid, name }: HeroRow, theme?: FestivalTheme) {
  return theme === 'island' && Const.DEGG_BOSS_SKIN[uuid] ? `ISLAND_GOLEM_${uuid}` : name;
}
