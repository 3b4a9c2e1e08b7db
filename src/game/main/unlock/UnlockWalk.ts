/** Marks what the player has newly unlocked, and announces the first of it with a banner. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { areRewardsDue } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { type UnlockStep, unlockSteps } from './unlockSteps';

/** Made anew for each login. */
export class UnlockWalk {
  /** The marks that are being saved. The store has them only after the answer, and `run` may be called again before. */
  private readonly saving = new Set<number>();
  /** The marks whose banner was shown. One that could not be saved is sent again, but without a second banner. */
  private readonly seen = new Set<number>();
  private isOpening = false;

  run() {
    // Nothing is announced over a banner or a reward. This runs again when those close.
    if (this.isOpening || UIView._ins.isShow(ViewType.UnlockView) || areRewardsDue()) return;
    const fresh = unlockSteps().filter(
      ({ mark, isMet }) => isMet && !Data.PlayerData.clientData[mark] && !this.saving.has(mark),
    );
    const banner = fresh.find((step) => step.banner && !this.seen.has(step.mark))?.banner;
    for (const step of fresh) this.save(step);
    if (!banner || banner === 'spent') return;
    const onOpened = () => {
      this.isOpening = false;
    };
    this.isOpening = true;
    UIView._ins.showView(ViewType.UnlockView, LayerType.uiLayer, banner).then(onOpened, onOpened);
  }

  private save({ mark, onMet, onMarked }: UnlockStep) {
    this.saving.add(mark);
    this.seen.add(mark);
    onMet?.();
    saveClientData(mark, 1, onMarked, () => this.saving.delete(mark));
  }
}
