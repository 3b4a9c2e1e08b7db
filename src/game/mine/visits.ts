/** Opens the screen of a tapped cave or queue. The server's answer decides which one, as the map may be out of date. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { Mine, MineQueue } from '#game/data/records';
import { amount, mark, optional, spare } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http, type SuccessHandler } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { MineStatus } from '#game/rules/cave';
import { CREW, MINE_ENEMY, mines, takeYield, WORK } from './answers';

/** The map that has sent the request. If it has closed, a yield is still taken, but no screen opens. */
interface Asker {
  readonly isOpen: boolean;
}

export function onCaveShown(mine: Mine, map: Asker): SuccessHandler {
  return expecting({ status: spare(amount), mines: optional(mines) }, (answer) => {
    const { status } = answer;
    Data.sevenDayDotInfo = answer.sevenDayDotInfo ?? Data.sevenDayDotInfo;
    if (status === MineStatus.Finished) return takeYield(answer);
    if (answer.mines) {
      Data.MineData.mines = answer.mines;
      EventCenter.dispatchEvent(EventConst.UPDATE_MINE_ITEM);
    }
    if (!map.isOpen) {
      // The answer has begun a raid, which keeps all others out of that cave.
      if (status === MineStatus.Occupied)
        Http._ins.postReq(ServerMsg.cave_plunder_cancel, `id=${mine.id}`, undefined, undefined, { quiet: true });
      return;
    }
    // An occupier may have left since the map was drawn.
    const mineData = { ...mine, status };
    if (status === MineStatus.Contested) Toast.show(i18n.t('MINING_TIPS52'));
    if (status === MineStatus.Guarded || status === MineStatus.Occupied) openPreview(mineData)(answer);
    if (status === MineStatus.Minable) openExploit(mineData)(answer);
    if (status === MineStatus.Mining) openWork(mineData, 1)(answer);
  });
}

export function onQueueShown({ id, type }: MineQueue, map: Asker): SuccessHandler {
  return expecting({ status: amount, caveDot: optional(mark) }, (answer) => {
    if (answer.status === MineStatus.Mining && map.isOpen) openWork({ id, type }, 2)(answer);
    if (answer.status !== MineStatus.Finished) return;
    takeYield(answer);
    showCaveDot(answer.caveDot ?? 0);
  });
}

export function showCaveDot(caveDot: number) {
  Data.caveDot = caveDot;
  EventCenter.dispatchEvent(EventConst.UPDATE_ACIVITY_RED);
}

export const openExploit = (mineData: Pick<Mine, 'id' | 'type'>) =>
  expecting(CREW, (enemyData) => {
    UIView._ins.showView(ViewType.MineExploitView, LayerType.uiLayer, { mineData, enemyData });
  });

const openPreview = (mineData: Mine) =>
  expecting(MINE_ENEMY, (enemyData) => {
    UIView._ins.showView(ViewType.MineBarrierView, LayerType.uiLayer, { mineData, enemyData });
  });

const openWork = (mineData: Pick<Mine, 'id' | 'type'>, tp: 1 | 2) =>
  expecting(WORK, (enemyData) => {
    UIView._ins.showView(ViewType.MineExploitingView, LayerType.uiLayer, { mineData, enemyData, tp });
  });
