/** Four towers, each climbed floor by floor. The floor that comes next stands in the middle. */
import { type Button, easing, type Label, type Node, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { loadScenery } from '#game/common/scenery/places';
import { isTowerLocked, isTowerOpenToday } from '#game/common/towerTimes';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { getTowerUnlockById } from '#game/data/lookups/modes';
import type { TowerFloorRow } from '#game/data/tables';
import { TOWER_RANKS } from '#game/data/towerShapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { numToweekHan } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { EnergyMeter } from './EnergyMeter';
import { clearedFloors, currentFloor, floorsOf, isFull, MAIN_TOWER, TOWERS, typeField } from './towers';

/** The number of floors that are shown above the current one. */
const LOOK_AHEAD = 3;

export class TowerView extends BaseView {
  /** The parts of the buttons, by tower. */
  btnsArr: Button[] = [];
  choices: Choice[] = [];
  turrets: Node[] = [];
  locks: Node[] = [];
  listView!: BaseList<TowerFloorRow>;
  titleLab!: Label;
  descLab!: Label;
  addNode!: Node;
  /** The signs of the favoured classes, by side tower. */
  classNodes: Node[] = [];
  arrowNode!: Node;
  energy!: EnergyMeter;
  /** The mists over the floors, which part when the screen opens. */
  mists: Node[] = [];

  private curSel = -1;
  private shownCleared = 0;
  private readonly request = new RequestLock({ opensPage: true });

  override onLoad() {
    Data.TowerCurSel = MAIN_TOWER;
    // Loads the hall of the first fight early. If that fails, the fight screen reports it.
    void Promise.allSettled([loadScenery('tower')]);
  }

  onOpen() {
    this.showLocks();
    this.select(Data.TowerCurSel);
    this.updateEnergy();
    this.partMists();
    UIView._ins.hideView(ViewType.ActivityView);
  }

  registerEvent() {
    this.listen(EventConst.FORBID_TOWER_CLICK, this.forbidClick);
    this.listen(EventConst.ALLOW_TOWER_CLICK, this.allowClick);
    this.listen(EventConst.UPDATE_TOWER_ENERGY, this.updateEnergy);
    this.follow(['tower'], this.catchUp);
  }

  override onClose() {
    this.energy.stop();
  }

  onClickBtns(_event: unknown, number: string) {
    playClickSound();
    this.select(Number(number) - 1);
  }

  onClickRank() {
    playClickSound();
    const curSel = Data.TowerCurSel;
    const onRanks = expecting(TOWER_RANKS, (rank) => {
      if (this.isOpen) UIView._ins.showView(ViewType.TowerRankView, LayerType.uiLayer, { curSel, rank });
    });
    this.request.postReq(ServerMsg.tower_rank_all, typeField(curSel), onRanks);
  }

  onClickHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.TowerHelpView, LayerType.uiLayer, Data.TowerCurSel + 1);
  }

  onClickEnergy() {
    playClickSound();
    UIView._ins.showView(ViewType.TowerEnergyView, LayerType.uiLayer);
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.ActivityView, LayerType.uiLayer);
    this.close();
  }

  /** Shows another tower. For a side tower, the server first says whether it is open today. */
  private select(tower: number) {
    if (isTowerLocked(tower)) return this.sayWhyLocked(tower);
    if (tower === MAIN_TOWER) return this.show(tower);
    const onChecked = () => {
      // A challenge that has begun meanwhile keeps its tower on the screen. It has switched all buttons off.
      if (this.isOpen && this.btnsArr.some(({ interactable }) => interactable)) this.show(tower);
    };
    this.request.postReq(ServerMsg.tower_check_open, typeField(tower), onChecked);
  }

  private sayWhyLocked(tower: number) {
    const stage = getBarrierCfgById(getTowerUnlockById(tower + 1)?.unlockCondition ?? 0);
    if (stage) Toast.show(i18n.t('UNLOCK_TIP', { 1: stage.map, 2: stage.largeLevel }));
  }

  private show(tower: number) {
    this.curSel = Data.TowerCurSel = tower;
    choose(this.choices, tower);
    this.allowClick();
    this.showLocks();
    i18nUtil.t(this.titleLab, TOWERS[tower].name);
    this.energy.node.active = tower === MAIN_TOWER;
    this.addNode.active = tower !== MAIN_TOWER;
    if (this.addNode.active) this.showBlessing(tower);
    this.showFloors();
  }

  private showLocks() {
    this.locks.forEach((lock, tower) => {
      lock.active = isTowerLocked(tower);
      this.turrets[tower].grey = tower !== this.curSel && !isTowerOpenToday(tower);
    });
  }

  private updateEnergy() {
    this.energy.updateEnergy();
  }

  private showBlessing(tower: number) {
    const days = getTowerUnlockById(tower + 1)?.openTime ?? [];
    const [first, second, third] = [0, 1, 2].map((index) => () => numToweekHan(days[index]));
    const key = isTowerOpenToday(tower) ? 'THRONE_TIPS15' : 'THRONE_TIPS9';
    i18nUtil.t(this.descLab, key, { 1: first, 2: second, 3: third });
    this.classNodes.forEach((node, index) => {
      node.grey = index !== tower - 1;
    });
    this.arrowNode.x = this.classNodes[tower - 1].x;
  }

  private showFloors() {
    const { curSel, listView } = this;
    const current = currentFloor(curSel);
    const floors = floorsOf(curSel)
      .slice(0, isFull(curSel) ? undefined : current + LOOK_AHEAD)
      .reverse();
    this.shownCleared = clearedFloors(curSel);
    listView.setDataProvider(floors);
    const index = floors.findIndex(({ layerNum }) => layerNum === current);
    const { scrollView, item } = listView;
    if (index < 0) return;
    scrollView.keepsMiddle = true;
    scrollView.scrollToOffset({ y: (index + 0.5) * item.height - scrollView.viewport.height / 2 });
  }

  /** Redraws what has changed: the floor, or the day, which opens and closes the side towers. */
  private catchUp() {
    this.showLocks();
    this.updateEnergy();
    if (this.curSel > MAIN_TOWER) this.showBlessing(this.curSel);
    if (this.curSel < 0) return;
    if (clearedFloors(this.curSel) !== this.shownCleared) this.showFloors();
    // The button of the next floor shows whether a side tower is open today.
    else this.listView.refreshItems(this.listView.listData);
  }

  private forbidClick() {
    for (const button of this.btnsArr) button.interactable = false;
  }

  private allowClick() {
    this.btnsArr.forEach((button, tower) => {
      button.interactable = tower !== this.curSel;
    });
  }

  private partMists() {
    this.mists.forEach((mist, index) => {
      mist.stopTweens();
      Object.assign(mist, { active: true, x: 0, opacity: 255 });
      tween(mist)
        .to(0.6, { x: index % 2 ? 900 : -900, opacity: 0 }, easing.quadIn)
        .call(() => Object.assign(mist, { active: false }))
        .start();
    });
  }
}
