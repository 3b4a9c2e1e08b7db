/** A tower with one player of the ladder on each floor: either the opponents on offer, or the best of a stage. */

import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { Candy } from '#game/common/widgets';
import { BATTLE_TYPE, VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import type { LadderEntry } from '#game/data/records';
import { afterKeptReports } from '#game/fight/requests/sendKeptReports';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { FLOOR_HEIGHT, type Floor } from './ladder/PvpTowerItme';
import type { CloudCurtain } from './ladder/Sky';
import { blockingLock, fetchOpponents, openingLock, refetchMain } from './requests';
import { CHALLENGE } from './shapes';
import { getGradeName } from './stages';

export interface TowerData {
  /** The players, the best first. */
  list: LadderEntry[];
  grade?: number;
  level?: number;
  zones: number[];
  /** True for opponents on offer, false for the best of a stage. */
  isMatches: boolean;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpTowerView: TowerData;
  }
}

/** The wait between two refreshes. It is counted in this slot of `ADCDList`, also after the screen has closed. */
const REFRESH = { slot: VIDEO_SLOT.pinnacleRefresh, seconds: 3 };
/** The room above the top floor, and that below the lowest. */
const ROOM = { roof: 146, clouds: 200 };

const secondsToWait = () => Data.ADCDList[REFRESH.slot];

export class PvpTowerView extends ClosableView<TowerData> {
  BaseList!: BaseList<Floor>;
  roof!: Node;
  ListBottom!: Node;
  TitleLab!: Label;
  ZoneLab!: Label;
  BottomNode!: Node;
  RefreshBtn!: Candy;
  RefreshLab!: Label;
  MatchesLab!: Label;
  NullTip!: Node;
  curtain!: CloudCurtain;

  /** A challenge names its opponent by the place in the list, so one at a time is asked for, and no new list. */
  readonly #challenging = openingLock(this);

  override onLoad() {
    this.node.on('resize', () => this.isOpen && this.buildTower());
  }

  onOpen() {
    this.show(this.data);
    if (this.data.isMatches) this.BaseList.scrollView.scrollToBottom(0.1);
  }

  registerEvent() {
    this.follow(['fightCnt'], this.updateFoot);
    this.listen(EventConst.UPDATE_AD_REMAIN, this.updateFoot);
    // After a refresh whose answer was lost, a challenge would meet another player than its row shows.
    this.listen(EventConst.STATE_RESYNCED, () => this.data.isMatches && this.refresh(blockingLock(true)));
  }

  onClose() {
    refetchMain();
  }

  onClickBtnRefresh() {
    if (secondsToWait() > 0 || this.#challenging.locked) return;
    playClickSound();
    this.refresh();
  }

  /** `idx` is the opponent's place in the list. */
  challenge(idx: number, { uid, grade, level }: LadderEntry) {
    const opponent = { battleType: BATTLE_TYPE.PVP_BATTLE, idx, eid: uid, segment: [grade, level] };
    const onTeams = expecting(CHALLENGE, (data) => {
      UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, { ...opponent, data });
      this.close();
    });
    afterKeptReports(() => this.#challenging.postReq(ServerMsg.pinnacle_fight_show, `idx=${idx}`, onTeams));
  }

  private refresh(request = blockingLock()) {
    const onMatched = () => {
      Data.ADCDList[REFRESH.slot] = REFRESH.seconds;
      if (this.isOpen) this.updateFoot();
    };
    const onListed = (opponents: TowerData) => {
      if (!this.isOpen) return;
      this.curtain.part();
      this.show(opponents);
    };
    fetchOpponents(request, onListed, onMatched);
  }

  private show(data: TowerData) {
    const { list, grade, level, isMatches } = data;
    this.data = data;
    write(this.TitleLab, () => getGradeName(grade, level));
    this.showZones(data);
    this.NullTip.active = isMatches && list.length <= 1;
    this.BottomNode.active = isMatches;
    this.updateFoot();
    this.buildTower();
  }

  private showZones({ zones: [first = 0, last], isMatches }: TowerData) {
    const [one, two] = isMatches ? ['KF_JDC_47', 'KF_JDC_3'] : ['KF_JDC_53', 'KF_JDC_54'];
    i18nUtil.t(this.ZoneLab, last === undefined ? one : two, { 1: first, 2: last ?? first });
  }

  /** Shows the floors. A tower of few floors also stands on the clouds. */
  private buildTower() {
    const { isMatches } = this.data;
    const floors = this.data.list.map((entry) => ({ ...entry, _isMatches: isMatches }));
    const list = this.BaseList;
    const { scrollView } = list;
    const height = floors.length * FLOOR_HEIGHT;
    list.init();
    list.bottom = ROOM.clouds;
    list.top = Math.max(ROOM.roof, scrollView.viewport.height - list.bottom - height);
    list.replaceAll(floors);
    Object.assign(this.roof, { parent: list.content, x: 0, y: -list.top, zIndex: 1, active: floors.length > 0 });
    Object.assign(this.ListBottom, { parent: list.content, x: 0, y: -list.top - height, zIndex: 1, active: true });
  }

  private updateFoot() {
    const seconds = secondsToWait();
    this.RefreshBtn.paint = seconds > 0 ? 'grey' : 'blue';
    const wait = seconds > 0 ? `(${seconds})` : '';
    write(this.RefreshLab, () => wait + i18n.t('QUICK_REFRESH'));
    i18nUtil.t(this.MatchesLab, 'KF_JDC_2', { 1: Data.PvpMainData.fightCnt ?? 0 });
  }
}
