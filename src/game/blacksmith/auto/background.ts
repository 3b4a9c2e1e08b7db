/** Auto-forge behind other screens: it shows nothing, and leaves a red dot when it has stopped. */

import { clock } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { raise } from '../state';
import { AutoForge, type ForgeDriver } from './AutoForge';

const silentDriver: ForgeDriver = {
  isThere: () => !UIView._ins.getView(ViewType.BlacksmithView),

  hammer({ forgingTime = 1 }, onRevealed) {
    clock.setTimeout(onRevealed, Const.AUTO_PRE_TIME * Math.max(0, forgingTime - 1) * 1000);
  },

  stopped() {
    Data.SmithyAutoForgeEnd = true;
    raise(EventConst.UPDATE_MAIN_RED);
  },
};

const smithyAutoForge = () => AutoForge.run(silentDriver);

/**
 * Lets auto-forge go on when the workshop closes. The workshop calls this when it opens, as only it starts auto-forge.
 */
export function enableBackgroundForge() {
  EventCenter.offOwner(silentDriver);
  EventCenter.onEvent(EventConst.SMITHY_AUTO_FORGE, smithyAutoForge, silentDriver);
}
