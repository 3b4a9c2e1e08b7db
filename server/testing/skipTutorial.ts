/** The account of a test that names no preset: new, but with no tutorial, notice or offer in its way and nothing in its idle chest. */
import { NEWEST_NOTICE } from '#config/notices';
import { Const } from '#game/data/Const';
import { Global } from '#game/data/Global';
import type { Player } from '../player/Player';

export function skipTutorial(player: Player) {
  Object.assign(player.clientData, { [Const.GUIDE_END]: 1, [Const.GUIDE_VERSION]: Global.guideVersion });
  player.gifts.isQuiet = true;
  player.noticeSeen = NEWEST_NOTICE;
  player.idleSince = player.createdAt;
}
