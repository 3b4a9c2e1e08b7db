/** The official group's button on the home screen of the QQ edition. The host shows the group. */
import type { HomeEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { platform } from '#game/platform/Platform';

export default {
  name: 'qqGroupNode',
  place: { area: 'clouds', turn: 2 },
  icon: 'friends',
  caption: { text: 'SETTING_GROUP_ENTRY' },
  isGuarded: true,
  isShown: () => Global.isQQ && isFuncUnlock(5),
  open: () => platform.openGroupProfile?.(String(Data.envConf.qq)),
} satisfies HomeEntry;
