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

  /** How far beside the handle's middle the finger has taken hold of it. */
  #grip = 0;
  /** The finger has touched the handle, and has not begun to drag it. */
  #isResting = false;

  override onAttach() {
    checkHandler(this.slid);
    watch<Slider>(this, ['progress', 'handle'], () => this.onResize());
    this.onResize();
  }

  override onEnable() {
    this.node.on('touchstart', this.onPress, this);
    this.node.on('touchmove', this.onMove, this);
  }

  override onDisable() {
    this.node.off('touchstart', this.onPress, this);
    this.node.off('touchmove', this.onMove, this);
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

  private onPress(event: TouchEvent) {
    const { handle } = this;
    this.#isResting = handle?.containsWorldPoint(event.location) ?? false;
    this.#grip = handle && this.#isResting ? event.location.x - handle.toWorld().x : 0;
    this.onMove(event);
  }

  private onMove(event: TouchEvent) {
    this.#isResting &&= !event.hasStrayed;
    if (this.#isResting) return;
    const { x, width } = this.node.worldBox;
    const share = (event.location.x - this.#grip - x) / width;
    this.progress = clamp((share - this.margin) / (1 - 2 * this.margin), 0, 1);
    callHandler(this.slid, this.node, this);
  }
}
