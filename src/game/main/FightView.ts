/** The fight screen of most modes. The open data names the mode, which lies in its feature. */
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

/** The editor has come to rest by then, and a hand can point at it. */
const GUIDE_DELAY_SECONDS = 0.5;

/** A file is named after its battle type: `PET_DELIVER` is `petDeliver.fightMode.ts`. The campaign's comes with home. */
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

  /** Blocks the taps until the hand is there: it points at a place in the list of heroes. */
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
