/** The fight screen of most modes. Its data names the mode, whose own file tells how it differs. */
import { reportError, trackLoad } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { BATTLE_TYPE } from '#game/data/Const';
import { Global } from '#game/data/Global';
import type { Phase } from '#game/fight/Bout';
import type { FightData, FightModeMaker } from '#game/fight/FightMode';
import { FightScreen } from '#game/fight/FightScreen';
import { UIView } from '#game/module/UIView';
import { fightMode as campaign } from './barrier.fightMode';
import { guideThroughEditor } from './guidedFight';

declare module '#game/module/ViewType' {
  interface ViewData {
    FightView: (FightData & Record<string, unknown>) | undefined;
  }
}

/** The time until the troop editor has stopped moving, so that a hand can point at it. */
const GUIDE_DELAY_SECONDS = 0.5;

/**
 * A mode's file is named after its battle type: `PET_DELIVER` is `petDeliver.fightMode.ts`. The campaign's is loaded
 * with the home screen.
 */
const MODES = import.meta.glob<FightModeMaker>(['/src/game/*/*.fightMode.{ts,tsx}', '!**/barrier.fightMode.ts'], {
  import: 'fightMode',
});

async function loadMode(type: BATTLE_TYPE) {
  const name = `/${BATTLE_TYPE[type]?.replaceAll('_', '')}.fightMode.`.toLowerCase();
  const path = Object.keys(MODES).find((file) => file.toLowerCase().includes(name));
  if (!path) throw new Error(`There are no fights of type ${type}`);
  return trackLoad(MODES[path]());
}

export class FightView extends FightScreen<FightData | undefined> {
  override onOpen() {
    this.editor.filterBar.onSwitch = () => this.awaitGuide();
    const data = this.data ?? {};
    const type = data.battleType || BATTLE_TYPE.BARRIER;
    if (type === BATTLE_TYPE.BARRIER) return this.run(campaign(this, data));
    this.notice.show('fetching');
    loadMode(type)
      .then((makeMode) => this.isOpen && this.run(makeMode(this, data)))
      .catch((error) => {
        reportError(error, 'Opening a fight');
        this.leave();
        UIView._ins.recoverFromFault();
      });
  }

  override onPhase(phase: Phase, before: Phase) {
    super.onPhase(phase, before);
    if (phase === 'waiting' && before === 'fetching') this.awaitGuide();
    else if (phase === 'waiting') this.bringGuide();
  }

  /** Blocks all taps until the tutorial's hand appears, as the list at which it points must not scroll before. */
  private awaitGuide() {
    this.blockInput();
    this.scheduleOnce(this.bringGuide, GUIDE_DELAY_SECONDS);
  }

  private bringGuide() {
    guideThroughEditor();
    this.unblockInput();
  }

  override onClose() {
    super.onClose();
    Global.IsBattleEnd = true;
    EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_MAIN_VIEW, true);
  }
}
