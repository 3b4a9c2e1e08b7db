/** The treasure cave: a map of caves to search, three queues of miners, and a log of the raids by other players. */
import { easing, type Label, type Node, type ScrollView, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { showPrice } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { updateData } from '#game/data/merge';
import type { Mine, MineRecord } from '#game/data/records';
import { amount, mark, spare } from '#game/data/shapes';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { showRewardFly } from '#game/module/services/mainMenu';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { MineStatus, QueueStatus } from '#game/rules/cave';
import { CAVE, messages, SCOUTED } from './answers';
import { type MapScreen, MineMap } from './MineItem';
import { type QueueSlot, unlockOfQueue } from './QueueSlot';
import type { StaminaMeter } from './StaminaMeter';
import { onCaveShown, onQueueShown, openExploit, showCaveDot } from './visits';

declare module '#game/module/ViewType' {
  interface ViewData {
    MineView: MineRecord | undefined;
  }
}

const SECONDS = { doors: 0.6, search: 1.5, beforeExploit: 1 };

/** The map of the caves. It draws `Data.MineData`, and ignores the data it is opened with. */
export class MineView extends BaseView<MineRecord | undefined> implements MapScreen {
  mapScroll!: ScrollView;
  queneNodeArr: QueueSlot[] = [];
  stamina!: StaminaMeter;
  refreshNode!: Node;
  refreshLab!: Label;
  searchNode!: Node;
  messRed!: Node;
  /** The left and the right door, which open together with the screen. */
  doors: Node[] = [];

  private readonly opening = new RequestLock({ opensPage: true });
  /** Blocks all touches until the answer, since the map is about to change. */
  private readonly searching = new RequestLock({ blocksInput: true });
  private readonly refetch = new RequestLock();

  get scrollY() {
    return this.mapScroll.offset.y;
  }

  override onOpen() {
    this.initUI();
    this.openDoors();
    UIView._ins.hideView(ViewType.ActivityView);
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_COIN, this.initSearch);
    this.listen(EventConst.UPDATE_ENERGY, () => this.stamina.updateEnergy());
    // The flying stamina raises `UPDATE_ENERGY` when it arrives.
    this.listen(EventConst.SHOW_KEYS_ANI, () => showRewardFly({ energy: 1 }));
    this.listen(EventConst.UPDATE_MINE_QUEUE, this.initQuene);
    this.listen(EventConst.SHOW_EXPLOIT_VIEW, this.showExploitView);
    this.listen(EventConst.UPDATE_MINE_MAP, this.initUI);
    this.listen(EventConst.STATE_RESYNCED, this.updateUI);
  }

  override onClose() {
    this.node.stopTweens();
    this.searchNode.active = false;
    this.stamina.stop();
    for (const slot of this.queneNodeArr) slot.stop();
  }

  visit(mine: Mine) {
    const post = () => this.opening.postReq(ServerMsg.cave_mine_show, `id=${mine.id}`, onCaveShown(mine, this));
    afterKeptReports(post);
  }

  onClickQueue(_: unknown, number: string) {
    playClickSound();
    const queue = Data.MineData.queues[Number(number) - 1];
    if (queue.status === QueueStatus.Locked) Toast.show(i18n.t('MINING_TIPS31', unlockOfQueue(Number(number))));
    if (queue.status !== QueueStatus.Mining && queue.status !== QueueStatus.Finished)
      return refuseTap(this.queneNodeArr[Number(number) - 1].node);
    this.opening.postReq(ServerMsg.cave_queue_finish, `qId=${queue.id}`, onQueueShown(queue, this));
  }

  onClickSearch() {
    playClickSound();
    if (Data.PlayerData.gold < Data.MineData.refreshGold) return Toast.show(i18n.t('HERO_SJTS_1'));
    if (!Data.MineData.mines.some(({ status }) => status === MineStatus.Minable)) return this.search();
    UIView._ins.showView(ViewType.MineSearchTipView, LayerType.uiLayer, { callback: () => this.search() });
  }

  onClickDefence() {
    if (this.opening.locked) return;
    playClickSound();
    Data.MineData.recordDot = 0;
    this.messRed.active = false;
    const onRecord = expecting({ record: messages, caveDot: mark }, (answer) => {
      showCaveDot(answer.caveDot);
      if (this.isOpen) UIView._ins.showView(ViewType.MineMessageView, LayerType.uiLayer, answer);
    });
    this.opening.getReq(ServerMsg.cave_plunder_record, '', onRecord);
  }

  onClickEnergyAdd() {
    playClickSound();
    UIView._ins.showView(ViewType.EnergyGetView, LayerType.uiLayer);
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.ActivityView, LayerType.uiLayer);
    this.close();
  }

  private updateUI() {
    const onShown = expecting(CAVE, (answer) => {
      Data.MineData = answer;
      EventCenter.dispatchEvent(EventConst.UPDATE_MINE_MAP);
      if (this.isOpen && !this.doors[0].active) EventCenter.dispatchEvent(EventConst.ACT_MINE_ITEM, true);
    });
    this.refetch.getReq(ServerMsg.cave_show, '', onShown);
  }

  private initUI() {
    this.stamina.run();
    this.initMap();
    this.initQuene();
    this.initSearch();
    this.messRed.active = Data.MineData.recordDot > 0;
  }

  private initMap() {
    const { mapScroll } = this;
    const { pos, scrollY } = Global.mineActData;
    mapScroll.content.destroyChildren();
    mapScroll.content.addChild(<MineMap map={Data.MineData.map} screen={this} />);
    if (pos === null) mapScroll.scrollToBottom();
    else mapScroll.scrollToOffset({ y: scrollY });
  }

  private initQuene() {
    for (const [index, slot] of this.queneNodeArr.entries()) {
      slot.show(Data.MineData.queues.at(index), () => this.updateUI());
    }
  }

  private initSearch() {
    const { refreshGold } = Data.MineData;
    this.refreshNode.active = refreshGold > 0;
    showPrice(this.refreshLab, refreshGold, { enough: Data.PlayerData.gold >= refreshGold });
  }

  private openDoors() {
    const onOpened = () => {
      for (const door of this.doors) door.active = false;
      EventCenter.dispatchEvent(EventConst.ACT_MINE_ITEM, true);
    };
    for (const [index, door] of this.doors.entries()) {
      door.stopTweens();
      Object.assign(door, { active: true, x: 0 });
      const parting = tween(door).to(SECONDS.doors, { x: index ? 440 : -440 }, easing.quadIn);
      (index ? parting.call(onOpened) : parting).start();
    }
  }

  private search() {
    if (!this.isOpen) return;
    // A search would take away the cave that is being opened. After a lost answer, it costs more than the button says
    // until the map has come again.
    if (this.opening.locked || this.refetch.locked || !confirmPricesAreCurrent()) return;
    const onScouted = expecting(SCOUTED, (answer) => {
      const { map, mines, queues, refreshGold } = answer;
      Object.assign(Data.MineData, { map, mines, queues, refreshGold });
      updateData(answer);
      if (this.isOpen) this.initUI();
    });
    const hide = () => {
      this.searchNode.active = false;
    };
    const send = () => {
      hide();
      this.searching.postReq(ServerMsg.cave_refresh, '', onScouted);
    };
    this.searchNode.active = true;
    // The scouting page stays until kept reports are answered: another tap would pay for a second search.
    this.after(SECONDS.search, () => afterKeptReports(send, hide));
  }

  private showExploitView(mine: Pick<Mine, 'id' | 'type'>) {
    const onShown = expecting({ status: spare(amount) }, (answer) => {
      if (this.isOpen && answer.status === MineStatus.Minable) openExploit(mine)(answer);
    });
    // Touches are blocked until then: the next screen would cover any other that the player opened meanwhile.
    this.blockInput();
    this.after(SECONDS.beforeExploit, () => {
      this.unblockInput();
      this.opening.postReq(ServerMsg.cave_mine_show, `id=${mine.id}`, onShown);
    });
  }

  /** Calls `act` after a while, unless the screen has closed. */
  private after(seconds: number, act: () => void) {
    tween(this.node).delay(seconds).call(act).start();
  }
}
