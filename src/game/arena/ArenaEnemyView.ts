/** Shows the opponent whom the search has found, and what it costs to fight him or to search again. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { LineupRow, PlayerHeadItem } from '#game/common/cells';
import { headRecord } from '#game/common/cells';
import { shortName } from '#game/common/players';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import type { ArenaOffer } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { Search } from './ArenaSearchView';
import { OFFER } from './answers';

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaEnemyView: ArenaOffer;
  }
}

export class ArenaEnemyView extends ClosableView<ArenaOffer> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  powerLab!: Label;
  scoreLab!: Label;
  lineup!: LineupRow;
  freeNodeC!: Node;
  costNodeC!: Node;
  changeCostLab!: Label;
  freeNodeB!: Node;
  costNodeB!: Node;
  battleCostLab!: Label;

  private readonly fetching = new RequestLock({ quiet: true });
  private readonly onOffer = expecting(OFFER, (offer) => {
    if (!this.isOpen) return;
    this.data = offer;
    this.onOpen();
  });

  onOpen() {
    const { enemyPlayer, enemyHeroes, score, refreshCost, fightCost } = this.data;
    const { troop, heroes, teamLevel: level } = enemyHeroes;
    const fielded = troop.map((id) => heroes.find(({ uuid }) => uuid === id));
    this.head.data = { head: enemyPlayer.headImg, level };
    this.nameLab.string = shortName(enemyPlayer.name);
    this.scoreLab.string = String(score);
    this.powerLab.string = formatNum(fielded.reduce((sum, hero) => sum + (hero?.power ?? 0), 0));
    this.lineup.show(
      fielded.map((hero) => hero && headRecord(hero.uuid, { level, star: hero.star, equip: hero.equip })),
    );
    this.costNodeC.active = refreshCost > 0;
    this.freeNodeC.active = refreshCost <= 0;
    this.changeCostLab.string = String(refreshCost);
    this.costNodeB.active = fightCost > 0;
    this.freeNodeB.active = fightCost <= 0;
    this.battleCostLab.string = String(fightCost);
  }

  registerEvent() {
    // On a new day the first fights and searches are free, so the offer is fetched again for its prices.
    const onRefused = (refusal?: unknown) => refusal && this.isOpen && this.close();
    const askAgain = () => this.fetching.getReq(ServerMsg.arena_fight_show, '', this.onOffer, onRefused);
    this.listen(EventConst.NEW_DAY, askAgain);
    this.listen(EventConst.STATE_RESYNCED, askAgain);
  }

  onClickChange() {
    playClickSound();
    if (Data.PlayerData.gold < this.data.refreshCost) return Toast.show(i18n.t('HERO_SJTS_1'));
    if (!confirmPricesAreCurrent()) return;
    this.close();
    UIView._ins.showView(ViewType.ArenaSearchView, LayerType.uiLayer, { t: Search.Another });
  }

  onClickBattle() {
    if (Data.ArenaData.arenaTickets < this.data.fightCost) return this.onClickAddTicket();
    playClickSound();
    this.close();
    UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, {
      battleType: BATTLE_TYPE.ARENA,
      enemyData: this.data,
    });
  }

  onClickAddTicket() {
    playClickSound();
    UIView._ins.showView(ViewType.ArenaTicketView, LayerType.uiLayer);
  }
}
