/**
 * The home of the pinnacle ladder: seven islands one above the other, the chest, and the buttons to all its other
 * screens.
 */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import { Data } from '#game/data/Data';
import { getPinnacleRankRewardsDataByStage } from '#game/data/lookups/modes';
import { updateData } from '#game/data/merge';
import { amount, isGiven, optional, rewards } from '#game/data/shapes';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { type DataOf, ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { CoinChest } from './ladder/CoinChest';
import { type Island, PvpMainIslandItem } from './ladder/PvpMainIslandItem';
import { CEILING_HEIGHT, type CloudCurtain } from './ladder/Sky';
import { fetchOpponents, openingLock, refetchMain } from './requests';
import { DEFENCE, MATCH_LIST, RANKS, STAGE_REWARDS } from './shapes';
import { stageOf } from './stages';
import { troopsOf } from './teams';

const PINNACLE_SHOP = 5;
/** The screens that cover the islands, so that the figures on them can stop walking. */
const COVERING = [ViewType.PvpTowerView, ViewType.FightView];

export class PvpMainView extends ClosableView {
  IslandList!: BaseList<Island>;
  chest!: CoinChest;
  curtain!: CloudCurtain;
  ceiling!: Node;
  /** The dots of the records, the rewards and the chest. */
  Redpoint: Node[] = [];

  readonly #gathering = new RequestLock();
  /** One for all buttons: a second search for opponents would replace those that the first is about to show. */
  readonly #opening = openingLock(this);

  onOpen() {
    this.curtain.part();
    UIView._ins.hideView(ViewType.PKView);
    const islands = getIslandList();
    this.IslandList.setDataProvider(islands);
    const own = islands.findIndex(({ ownRank }) => ownRank !== undefined);
    const { scrollView } = this.IslandList;
    const y = this.IslandList.getOffsetOfIndex(Math.max(0, own)).y - (this.node.height / 2 - 140);
    scrollView.scrollToOffset({ x: 0, y });
    this.updateBox();
  }

  registerEvent() {
    this.listen(EventConst.PVP_FIGHT_END, this.updateBattleEnd);
    this.listen(EventConst.PVP_UPDATE_MAIN, this.updateNode);
    this.listen(EventConst.UPDATE_ACIVITY_RED, this.updateRed);
    this.follow(['pinnacleDot'], this.updateRed);
    this.listen(EventConst.STATE_RESYNCED, () => refetchMain({ quiet: true }));
    this.listen(EventConst.VIEW_CHANGED, () => {
      this.node.active = !COVERING.some((screen) => UIView._ins.isShow(screen));
    });
  }

  override lateUpdate() {
    const edge = this.ceiling.toWorld().y - CEILING_HEIGHT;
    for (const island of this.IslandList.items) island.getComponent(PvpMainIslandItem)?.fadeNearClouds(edge);
  }

  onClose() {
    UIView._ins.showView(ViewType.PKView, LayerType.uiLayer);
  }

  onClickBtnStart() {
    playClickSound();
    fetchOpponents(this.#opening, opening(ViewType.PvpTowerView));
  }

  onClickBtnTeam() {
    playClickSound();
    const onDefence = expecting(DEFENCE, ({ defend, defendPet }) => {
      Data.PvpDefenseTeamTroop = troopsOf(defend);
      Data.PvpDefensePetTroop = defendPet ?? {};
      UIView._ins.showView(ViewType.PvpTroopTipView, LayerType.uiLayer);
    });
    this.#opening.getReq(ServerMsg.pinnacle_defend_show, '', onDefence);
  }

  onClickBtnBox() {
    playClickSound();
    if ((Data.PvpMainData.store ?? 0) <= 0) return refuseTap(this.chest.body);
    const onGathered = expecting({ rewards, store: optional(amount) }, (answer) => {
      Object.assign(Data.PvpMainData, { store: answer.store ?? Data.PvpMainData.store, gatherDot: 0 });
      updateData(answer);
      showRewardCommon(answer.rewards, false, false);
      if (!this.isOpen) return;
      this.updateBox();
      this.chest.spit();
    });
    this.#gathering.postReq(ServerMsg.pinnacle_gather, '', onGathered);
  }

  onClickBtnShop() {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssShopView, LayerType.uiLayer, { select: PINNACLE_SHOP });
  }

  onClickBtnRank() {
    playClickSound();
    this.#opening.postReq(ServerMsg.pinnacle_rank_all, 'type=1', expecting(RANKS, opening(ViewType.PvpRankView)));
  }

  onClickBtnRecord() {
    playClickSound();
    this.#opening.getReq(ServerMsg.pinnacle_record, '', expecting(MATCH_LIST, opening(ViewType.PvpRecordView)));
  }

  onClickBtnReward() {
    playClickSound();
    const open = expecting(STAGE_REWARDS, opening(ViewType.PvpRewardView));
    this.#opening.getReq(ServerMsg.pinnacle_rank_reward, '', open);
  }

  onClickBtnHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.PvpHelpView, LayerType.uiLayer);
  }

  private updateBattleEnd(change?: EventPayloads['PVP_FIGHT_END']) {
    if (!change) return;
    const given = Object.entries(change).filter(([, value]) => isGiven(value));
    Object.assign(Data.PvpMainData, Object.fromEntries(given));
    this.updateNode();
  }

  private updateNode() {
    this.IslandList.refreshItems(getIslandList());
    this.updateBox();
  }

  private updateBox() {
    this.chest.show(Data.PvpMainData);
    this.updateRed();
  }

  private updateRed() {
    const { pinnacleDot } = Data.PlayerData;
    [pinnacleDot?.recordDot, pinnacleDot?.rrd, Data.PvpMainData.gatherDot].forEach((dot, index) => {
      this.Redpoint[index].active = Boolean(dot);
    });
  }
}

const opening =
  <Screen extends ViewType>(screen: Screen) =>
  (data: DataOf<Screen>) =>
    UIView._ins.showView(screen, LayerType.uiLayer, data);

/** The islands, the highest stage first. A stage without a row has none. */
function getIslandList(): Island[] {
  const { leaders = [], grade, level, rank } = Data.PvpMainData;
  const ownStage = stageOf(grade, level);
  return leaders
    .flatMap((list, index) => {
      const row = getPinnacleRankRewardsDataByStage(index + 1);
      return row ? [{ row, list: list ?? [], ownRank: row.stage === ownStage ? rank : undefined }] : [];
    })
    .reverse();
}
