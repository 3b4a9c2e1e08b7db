/** The mining game: the player uses a tool on a cell, the dig is played at once, and the server's board follows. */
import type { Label, Node, Point, TouchEvent } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { miningInfo } from '#game/data/miningShapes';
import { rankedPlayer } from '#game/data/playerShapes';
import type { MiningFind, MiningRecord } from '#game/data/records';
import { amount, listOf, optional, pairOf, recordWith, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { createFingerAct } from '#game/module/effects/hints';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { type Cell, MineTool, type Obstacle, obstacleAt, TOOL_GOODS } from '#game/rules/mining';
import type { PassBar } from './pass/PassBar';
import type { Finds } from './shaft/Finds';
import { getGirdPosition } from './shaft/measures';
import type { Shaft } from './shaft/Shaft';
import { stockOf, type ToolBelt } from './shaft/ToolBelt';

declare module '#game/module/ViewType' {
  interface ViewData {
    DEggMineView: MiningRecord;
  }
}

const GUIDE_CELL: Cell = [6, 2];
/** The seconds between the appearance of the finds and the move of the board. */
const FINDS_AHEAD_SECONDS = 1;
const OBSTACLE_TEXTS: Record<Obstacle, string> = {
  dark: 'christma_46',
  nothingToStrike: 'christma_44',
  noRoom: 'christma_49',
};

const PLAYED = {
  miningInfo,
  posRewardInfo: optional(listOf(recordWith<MiningFind>({ landId: amount, rewards, position: pairOf(amount) }))),
};

const hasEnded = () => Data.DEggMineData.miningCountDown <= 0;
const sayEnded = () => Toast.show(i18n.t('activity_national39'));
/** Whether a touch has ended by lifting the finger. One that the system has ended spends no tool. */
const isLifted = (touch: TouchEvent) => touch.phase === 'end' || touch.releasedOutside;

export class DEggMineView extends ClosableView<MiningRecord> {
  shaft!: Shaft;
  belt!: ToolBelt;
  finds!: Finds;
  passBar!: PassBar;
  HoeLab!: Label;
  RemainLab!: Label;
  remainPlate!: Node;
  /** Takes all touches while a dig is played. */
  LockNode!: Node;

  #tool = MineTool.Hoe;
  /** A dig has failed, and it is not yet known whether the server has counted it. */
  #isInDoubt = false;
  #finger?: Node;
  #coversHome = false;
  readonly #requests = {
    play: new RequestLock(),
    show: new RequestLock(),
    rank: new RequestLock({ opensPage: true }),
  };
  readonly #refilling = new RequestLock();

  onLoad() {
    const { window } = this.shaft;
    window.on('touchstart', this.aim, this);
    window.on('touchmove', this.aim, this);
    window.on('touchend', this.onBoardReleased, this);
    window.on('touchcancel', this.onBoardReleased, this);
    for (const [tool, { node }] of this.belt.panels.entries()) {
      node.on('touchstart', () => this.onToolPressed(tool));
      node.on('touchmove', this.onToolMoved, this);
      node.on('touchend', this.onToolReleased, this);
      node.on('touchcancel', this.onToolReleased, this);
    }
  }

  onOpen() {
    this.select(MineTool.Hoe);
    this.showCounts();
    this.redrawBoard();
    this.schedule(this.updateRemain, 1);
    this.showGuide();
    this.#coversHome ||= UIView._ins.isShow(ViewType.BattleView);
    UIView._ins.hideView(ViewType.BattleView);
  }

  registerEvent() {
    this.follow(['miningInfo'], this.showCounts);
    // A new login's answer leaves the mine out, and with it the levels of the pass that have been paid for.
    this.listen(EventConst.STATE_RESYNCED, () => this.refetch());
  }

  onClose() {
    this.unschedule(this.updateRemain);
    if (this.#coversHome) UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
  }

  onClickBtnRank() {
    playClickSound();
    const open = expecting({ list: listOf(rankedPlayer), myRank: rankedPlayer }, (answer) => {
      if (this.isOpen) UIView._ins.showView(ViewType.DEggMineRankView, LayerType.uiLayer, answer);
    });
    this.#requests.rank.getReq(ServerMsg.mining_rank_show, '', open);
  }

  onClickBtnBp() {
    playClickSound();
    if (hasEnded()) sayEnded();
    else UIView._ins.showView(ViewType.DEggMineBPView, LayerType.uiLayer);
  }

  private onBoardReleased(touch: TouchEvent) {
    this.endAiming();
    if (isLifted(touch)) this.useTool(touch.location);
  }

  private onToolPressed(tool: MineTool) {
    if (hasEnded()) return sayEnded();
    this.#tool = tool;
    this.belt.bounce(tool, 0.94);
  }

  private onToolMoved(touch: TouchEvent) {
    if (hasEnded()) return;
    this.aim(touch);
    this.belt.highlight(this.#tool);
    this.belt.carry(this.#tool, touch.location);
  }

  private onToolReleased(touch: TouchEvent) {
    this.endAiming();
    if (touch.releasedOutside) this.useTool(touch.location);
    else if (hasEnded()) sayEnded();
    else this.belt.highlight(this.#tool);
  }

  private select(tool: MineTool) {
    this.#tool = tool;
    this.belt.highlight(tool);
  }

  private aim({ location }: TouchEvent) {
    const cell = this.shaft.cellAt(location);
    const obstacle = cell && obstacleAt(this.shaft.grid, this.#tool, cell);
    if (cell) this.shaft.aim(this.#tool, cell, obstacle ? 'cannot' : 'can');
    else this.shaft.hideAim();
    this.belt.showRefusal(obstacle ? this.#tool : undefined);
  }

  private endAiming() {
    this.shaft.hideAim();
    this.belt.showRefusal();
    this.belt.putBack();
  }

  private useTool(point: Point) {
    if (hasEnded()) return sayEnded();
    const [tool, cell] = [this.#tool, this.shaft.cellAt(point)];
    this.select(MineTool.Hoe);
    if (!cell) return;
    const obstacle = obstacleAt(this.shaft.grid, tool, cell);
    if (obstacle) return Toast.show(i18n.t(OBSTACLE_TEXTS[obstacle]));
    if (stockOf(tool) <= 0) return Toast.show(i18n.t('christma_50'));
    if (this.#isInDoubt) return this.refetch();
    if (!this.#requests.play.locked) this.digGird(tool, cell);
  }

  /** Plays a dig at once. The board is redrawn when both the motion has ended and the answer is there. */
  private digGird(tool: MineTool, cell: Cell) {
    const { floor } = this.shaft;
    this.LockNode.active = true;
    if (this.#finger) this.endGuide();
    Data.DEggMineData[TOOL_GOODS[tool]]--;
    this.updateCoin();
    const pause = this.shaft.play(tool, cell, () => {
      this.LockNode.active = false;
      this.redrawBoard();
    });
    const onPlayed = expecting(PLAYED, (answer) => {
      updateData(answer);
      if (!this.isOpen) return;
      const scrolled = this.shaft.floor - floor;
      for (const find of answer.posRewardInfo ?? []) this.finds.show(find, pause - FINDS_AHEAD_SECONDS, scrolled);
      if (tool === MineTool.Hoe) this.passBar.showGain();
      this.redrawBoard();
    });
    const body = `pos=${JSON.stringify(cell)}&prop=${TOOL_GOODS[tool]}` as const;
    this.#requests.play.postReq(ServerMsg.mining_play, body, onPlayed, () => {
      this.#isInDoubt = true;
      if (this.isOpen) this.refetch();
    });
  }

  private refetch(request = this.#requests.show) {
    const onShown = expecting({ miningInfo }, (answer) => {
      updateData(answer);
      if (!this.isOpen) return;
      this.#isInDoubt = false;
      this.redrawBoard();
    });
    request.getReq(ServerMsg.mining_show, '', onShown);
  }

  private showCounts() {
    this.updateCoin();
    this.passBar.show();
  }

  private redrawBoard() {
    if (!this.LockNode.active && !this.#requests.play.locked) this.shaft.show(Data.DEggMineData.map);
  }

  private updateCoin() {
    this.HoeLab.string = `${formatNum(Data.DEggMineData.hoe)}/${Data.miningConstsConfig.hoeLimit}`;
    this.belt.showStock();
    this.showRemain();
  }

  private showRemain() {
    const { hoeRemainSecond } = Data.DEggMineData;
    this.remainPlate.active = hoeRemainSecond > 0;
    this.RemainLab.string = formatTime(hoeRemainSecond * 1000, true, true);
  }

  private updateRemain() {
    const { hoe, hoeRemainSecond } = Data.DEggMineData;
    this.showRemain();
    const isDue = hoeRemainSecond === 0 && hoe < Data.miningConstsConfig.hoeLimit;
    if (isDue && !Http._ins.isServerAway) this.refetch(this.#refilling);
  }

  private showGuide() {
    if (Data.PlayerData.clientData[Const.DEGG_MINE_FINGER] || this.#finger) return;
    if (obstacleAt(this.shaft.grid, MineTool.Hoe, GUIDE_CELL)) return this.endGuide();
    this.#finger = this.finds.node.addChild(createFingerAct('DEggFinger'));
    this.#finger.position = getGirdPosition(GUIDE_CELL);
  }

  private endGuide() {
    this.#finger?.destroy();
    this.#finger = undefined;
    saveClientData(Const.DEGG_MINE_FINGER, 1);
  }
}
