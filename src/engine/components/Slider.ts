/** Lets the player set a share by touching the node or dragging along it. */
import { Component } from '../core/Component';
import { clamp } from '../core/geometry';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';
import { callHandler, checkHandler, type Handler } from '../prefab/handlers';
import type { TouchEvent } from '../touch/TouchEvent';

export class Slider extends Component {
  /** A child; it travels from the node's left edge to its right. */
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
    if (this.handle) this.handle.x = this.node.left + this.node.width * clamp(this.progress, 0, 1);
  }

  private onTouch(event: TouchEvent) {
    const { x, width } = this.node.worldBox;
    // Half a handle's width from an end is as good as the end: no finger hits the last point.
    const reach = this.handle ? this.handle.worldBox.width / 2 : 0;
    this.progress = clamp((event.location.x - x - reach) / (width - 2 * reach), 0, 1);
    callHandler(this.slid, this.node, this);
  }
}
