/** A tab of the menu that lists modes as tiles. They slide in whenever it is shown. */
import { DESIGN_HEIGHT, easing, type ScrollView, screen, tween, Widget } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { hasModeDot, listedModes } from '#game/common/modes';
import type { ActivityRow } from '#game/data/tables';
import { BaseView } from '#game/module/BaseView';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { ActivityItem } from './ActivityItem';

const MARGIN = 20;
const GAP = 10;
const SLIDE = { seconds: 0.5, apart: 0.1 };

export abstract class HubView extends BaseView {
  scrollNode!: ScrollView;
  /** The tiles. A row's `id` is the number of its tile, from 1. */
  activityNode: ActivityItem[] = [];

  onOpen() {
    UIView._ins.changeViewOrder(ViewType.MenuNode, LayerType.uiLayer);
    this.initUI();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_ACIVITY_RED, this.updateRed);
    this.listen(EventConst.UPDATE_MAIN_RED, this.updateRed);
    this.follow(['teamInfo', 'barrierInfo', 'tower', 'abyss', 'arenaInfo'], this.catchUp);
  }

  protected abstract get modes(): readonly ActivityRow[];

  private initUI() {
    for (const { node } of this.activityNode) node.active = false;
    const places = this.layOut();
    this.scrollNode.scrollToOffset({ y: 0 });
    places.forEach(({ node, y }, turn) => {
      node.active = true;
      node.stopTweens();
      node.y = -this.scrollNode.content.height - node.height / 2;
      tween(node)
        .delay(SLIDE.apart * turn)
        .to(SLIDE.seconds, { y }, easing.quintOut)
        .start();
    });
    this.catchUp();
  }

  onResize() {
    if (!this.isOpen) return;
    for (const { node, y } of this.layOut()) {
      node.stopTweens();
      node.y = y;
    }
  }

  /** Gives the list its length, and the listed tiles with their places. The place of an unknown mode stays empty. */
  private layOut() {
    const { scrollNode, activityNode } = this;
    const rows = listedModes(this.modes);
    const { height } = activityNode[0].node;
    scrollNode.getComponent(Widget)?.updateAlignment();
    const needed = 2 * MARGIN + rows.length * (height + GAP) - GAP;
    const length = Math.max(scrollNode.node.height, needed);
    scrollNode.content.height = length;
    // The extra height of a taller screen goes between the tiles.
    const more = Math.min(length - needed, screen.height - DESIGN_HEIGHT) / (rows.length + 1);
    const yOf = (turn: number) => -MARGIN - more - height / 2 - turn * (height + GAP + more);
    return rows.map(({ id }, turn) => ({ node: activityNode[id - 1]?.node, y: yOf(turn) })).filter(({ node }) => node);
  }

  private catchUp() {
    for (const tile of this.activityNode) if (tile.node.active) tile.updateItem();
    this.updateRed();
  }

  private updateRed() {
    for (const { redNode, functionNum } of this.activityNode) redNode.active = hasModeDot({ uuid: functionNum });
  }
}
