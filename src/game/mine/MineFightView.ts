/** The screen of all fights in the cave. */
import { FightScreen } from '#game/fight/FightScreen';
import { caveMode } from './caveMode';
import type { Challenge } from './challenge';

declare module '#game/module/ViewType' {
  interface ViewData {
    MineFightView: Challenge;
  }
}

export class MineFightView extends FightScreen<Challenge> {
  override onOpen() {
    this.run(caveMode(this, this.data));
  }
}
