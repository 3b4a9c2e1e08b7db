/** The arena's tile in the hub. */

import type { ModeTile } from '#game/common/modeTile';
import { arenaInfo } from '#game/data/arenaShapes';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { LADDER } from './answers';

export default {
  uuid: ACTIVITY_UUID.ARENA,
  hasDot: () => Data.ArenaData.arenaDot || Data.ArenaData.recordDot,

  open(request) {
    const onShown = expecting({ ...LADDER, arenaInfo }, (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.ArenaMainView, LayerType.uiLayer, answer);
    });
    request.getReq(ServerMsg.arena_show, '', onShown);
  },
} satisfies ModeTile;
