/** Lets the player set a share by touching the node or dragging along it. */
import { Component } from '../core/Component';
import { clamp, lerp } from '../core/geometry';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';
import { callHandler, checkHandler, type Handler } from '../prefab/handlers';
import type { TouchEvent } from '../touch/TouchEvent';

export class Slider extends Component {
  /** A child. It stays within the node, so that a finger that holds its middle reaches both ends. */
  handle?: Node;
  /** 0 to 1. */
  progress = 0;
  /** The player has moved it; may set `progress` to snap it. */
  slid?: Handler<Slider>;

  override onAttach() {
    checkHandler(this.slid);
    watch<Slider>(this, ['progress', 'handle'], () => this.onResize());
    this.onResize();
  }

  override onEnable() {
    this.node.on('touchstart', this.onTouch, this);
    this.node.on('touchmove', this.onTouch, this);
  }

  override onDisable() {
    this.node.off('touchstart', this.onTouch, this);
    this.node.off('touchmove', this.onTouch, this);
  }

  override onResize() {
    if (!this.handle) return;
    const { left, width } = this.node;
    this.handle.x = left + width * lerp(this.margin, 1 - this.margin, clamp(this.progress, 0, 1));
  }

  /** Half a handle, as a share of the node. */
  private get margin() {
    return this.handle ? this.handle.width / 2 / this.node.width : 0;
  }

  private onTouch(event: TouchEvent) {
    const { x, width } = this.node.worldBox;
    const share = (event.location.x - x) / width;
    this.progress = clamp((share - this.margin) / (1 - 2 * this.margin), 0, 1);
    callHandler(this.slid, this.node, this);
  }
}
