/** Turns the music or the effects on and off. */
import { Component, easing, type Node, tween } from '#engine';
import { playClickSound } from '#game/module/clickSound';
import { isSoundOptionOn, type SoundOption, toggleSoundOption } from '#game/module/sound/soundOptions';

/** How far the knob lies from the middle of its track. */
const KNOB_TRAVEL = 31;
const SLIDE_SECONDS = 0.16;

export class SoundSwitch extends Component {
  option: SoundOption = 'music';
  switch_on!: Node;
  switch_off!: Node;
  knob!: Node;

  private get isOn() {
    return isSoundOptionOn(this.option);
  }

  private get knobX() {
    return this.isOn ? KNOB_TRAVEL : -KNOB_TRAVEL;
  }

  onEnable() {
    this.showTrack();
    this.knob.x = this.knobX;
  }

  /** The click comes after the change, so that turning the effects on is heard and turning them off is not. */
  onClick() {
    toggleSoundOption(this.option);
    playClickSound();
    this.showTrack();
    this.knob.stopTweens();
    tween(this.knob).to(SLIDE_SECONDS, { x: this.knobX }, easing.backOut).start();
  }

  private showTrack() {
    this.switch_on.active = this.isOn;
    this.switch_off.active = !this.isOn;
  }
}
