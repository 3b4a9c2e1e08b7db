/** Marks what the player has newly unlocked, and announces the first of it with a banner. */
import { Data } from '#game/data/Data';
import { LayerType } from '#game/module/LayerType';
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

  run() {
    // What is unlocked behind a banner gets its own: the walk runs again when this one closes.
    if (UIView._ins.isShow(ViewType.UnlockView)) return;
    const fresh = unlockSteps().filter(
      ({ mark, isMet }) => isMet && !Data.PlayerData.clientData[mark] && !this.saving.has(mark),
    );
    const banner = fresh.find((step) => step.banner && !this.seen.has(step.mark))?.banner;
    for (const step of fresh) this.save(step);
    if (banner && banner !== 'spent') UIView._ins.showView(ViewType.UnlockView, LayerType.uiLayer, banner);
  }

  private save({ mark, onMet, onMarked }: UnlockStep) {
    this.saving.add(mark);
    this.seen.add(mark);
    onMet?.();
    saveClientData(mark, 1, onMarked, () => this.saving.delete(mark));
  }
}
