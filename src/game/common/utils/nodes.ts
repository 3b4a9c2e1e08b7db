/** Small services on nodes: greying, room for the notch, nodes that follow a bone. */
import { clamp, DESIGN_HEIGHT, type Node, type Skeleton, type Sprite, screen, Widget } from '#engine';
import { Const } from '#game/data/Const';
import { Global } from '#game/data/Global';
import { platform } from '#game/platform/Platform';

const NOTCH_HEIGHT = 50;
/** From the top of a screen to its first buttons. */
const TOP_ROW_Y = 54;

export function graySprite(sprite: Sprite) {
  sprite.grey = true;
}

export function lightSprite(sprite: Sprite) {
  sprite.grey = false;
}

/** Takes the colour out of the node and all below it. */
export function grayNode(node: Node) {
  node.grey = true;
}

export function lightNode(node: Node) {
  node.grey = false;
}

/** Appends all descendants to `list`, each child followed by its own. */
export function ergodicAllNode(node: Node, list: Node[] = []) {
  for (const child of node.children) {
    list.push(child);
    ergodicAllNode(child, list);
  }
  return list;
}

export function isNodeEnabled(node: Node): boolean {
  return node.active && (!node.parent || isNodeEnabled(node.parent));
}

/** The room that the top row leaves for the notch, or for the button of the app around the game. */
export const notchHeight = () =>
  Math.max(Global.isNotchMobile ? NOTCH_HEIGHT : 0, (platform.menuBottom ?? 0) * screen.height - TOP_ROW_Y);

/**
 * How far the top row then reaches into the page below, as a low screen has no room to spare. Things that it would cover
 * go down by this, or by `most` if something else follows them.
 */
export const lostHeight = (most = Number.POSITIVE_INFINITY) =>
  clamp(notchHeight() - (screen.height - DESIGN_HEIGHT), 0, most);

/** Moves a node that is pinned to the top below the notch. Call it once. */
export function fitLiuhaiping(node: Node) {
  const widget = node.getComponent(Widget);
  if (widget?.top !== undefined) widget.top += notchHeight();
}

/** Moves a node that is pinned to the bottom above the home bar of iOS. Call it once. */
export function fitSafeArea(node: Node) {
  const widget = node.getComponent(Widget);
  const hasHomeBar = Global.isNotchMobile && platform.os === 'ios';
  if (hasHomeBar && widget?.bottom !== undefined) widget.bottom += Const.SAFE_AREA_VALUE;
}

/** Lets `child` follow a bone. */
export function generateSomeNodes(skeleton: Skeleton, child: Node, bone: string) {
  skeleton.boneNode(bone).addChild(child);
}

export function destroySomeNodes(skeleton: Skeleton, bone: string) {
  skeleton.boneNode(bone).destroyChildren();
}
