/** The account of a test that names no preset: a new one, without the tutorial, offers and goods in the idle chest. */
import { Const } from '#game/data/Const';
import { Global } from '#game/data/Global';
import type { Player } from '../player/Player';

export function skipTutorial(player: Player) {
  Object.assign(player.clientData, { [Const.GUIDE_END]: 1, [Const.GUIDE_VERSION]: Global.guideVersion });
  player.gifts.isQuiet = true;
  player.idleSince = player.createdAt;
}
