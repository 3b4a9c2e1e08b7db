/** Waits for the server's choice of an opponent, and then opens `ArenaEnemyView` with it. */
import { updateData } from '#game/data/merge';
import type { ArenaOffer } from '#game/data/records';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import { ClosableView } from '#game/module/ClosableView';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { OFFER } from './answers';

/** Which opponent to fetch: the one who is on offer already, or another one, which may cost gold. */
export enum Search {
  Present = 1,
  Another = 2,
}

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaSearchView: { t: Search };
  }
}

/** A search is shown for a multiple of this time. Without an answer it goes on until the player cancels it. */
const STEP_SECONDS = 2;

export class ArenaSearchView extends ClosableView<{ t: Search }> {
  #enemyData?: ArenaOffer;

  onOpen() {
    const onOffer = expecting(OFFER, (offer) => {
      updateData(offer);
      this.#enemyData = offer;
    });
    this.schedule(this.handOver, STEP_SECONDS);
    afterKeptReports(() => {
      if (this.data.t === Search.Another) Http._ins.postReq(ServerMsg.arena_fight_refresh, '', onOffer);
      else Http._ins.getReq(ServerMsg.arena_fight_show, '', onOffer);
    });
  }

  onClose() {
    this.unschedule(this.handOver);
  }

  private handOver() {
    if (!this.#enemyData) return;
    this.close();
    UIView._ins.showView(ViewType.ArenaEnemyView, LayerType.uiLayer, this.#enemyData);
  }
}
