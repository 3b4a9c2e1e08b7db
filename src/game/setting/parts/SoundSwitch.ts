/** Turns the music or the effects on and off. */
import { Component } from '#engine';
import type { SwitchLook } from '#game/common/widgets';
import { playClickSound } from '#game/module/clickSound';
import { isSoundOptionOn, type SoundOption, toggleSoundOption } from '#game/module/sound/soundOptions';

export class SoundSwitch extends Component {
  option: SoundOption = 'music';
  look!: SwitchLook;

  onEnable() {
    this.look.show(isSoundOptionOn(this.option));
  }

  onClick() {
    playClickSound();
    toggleSoundOption(this.option);
    this.look.slide(isSoundOptionOn(this.option));
  }
}
