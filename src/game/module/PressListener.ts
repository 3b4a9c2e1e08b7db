/** The base of components that hear when their node is pressed and let go. */
import { Component, type TouchEvent } from '#engine';

export abstract class PressListener extends Component {
  override onEnable() {
    this.listen('on');
  }

  override onDisable() {
    this.listen('off');
  }

  protected abstract onPress(event: TouchEvent): void;
  protected abstract onRelease(event: TouchEvent): void;

  private listen(how: 'on' | 'off') {
    this.node[how]('touchstart', this.onPress, this);
    this.node[how]('touchend', this.onRelease, this);
    this.node[how]('touchcancel', this.onRelease, this);
  }
}
