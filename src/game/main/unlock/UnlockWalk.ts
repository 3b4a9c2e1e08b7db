/** Marks what the player has newly unlocked, and announces the first of it with a banner. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
import { areRewardsDue } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { type UnlockStep, unlockSteps } from './unlockSteps';

/** One for each login. */
export class UnlockWalk {
  /** A mark reaches the store only with its answer, and the banner itself sets off further walks. */
  private readonly saving = new Set<number>();
  /** A mark that could not be saved is sent again, but its banner is not shown again. */
  private readonly seen = new Set<number>();
  private isOpening = false;

  run() {
    // What is unlocked behind a banner or a reward gets its own: the walk runs again when that closes.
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
