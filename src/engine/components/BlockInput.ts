/** Swallows every touch inside its node's box: nothing behind it and no ancestor gets it. */
import { Component } from '../core/Component';
import type { TouchEvent } from '../touch/TouchEvent';

const PHASES = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
const stop = (event: TouchEvent) => event.stopPropagation();

export class BlockInput extends Component {
  override onEnable() {
    for (const phase of PHASES) this.node.on(phase, stop, this);
  }

  override onDisable() {
    for (const phase of PHASES) this.node.off(phase, stop, this);
  }
}
