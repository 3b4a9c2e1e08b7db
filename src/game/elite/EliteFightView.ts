/** The fight for an elite stage. */
import { FightScreen } from '#game/fight/FightScreen';
import { type EliteFight, eliteMode } from './eliteMode';

declare module '#game/module/ViewType' {
  interface ViewData {
    EliteFightView: EliteFight;
  }
}

export class EliteFightView extends FightScreen<EliteFight> {
  override onOpen() {
    this.run(eliteMode(this, this.data));
  }

  /** Starts the fight without a click sound: that plays once the server has allowed the fight. */
  override onClickStart() {
    this.startFight();
  }
}
