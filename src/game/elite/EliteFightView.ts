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

  /** The click is heard only when the server has let the fight begin. */
  override onClickStart() {
    this.startFight();
  }
}
