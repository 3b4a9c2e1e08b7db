/** The hands that lead a player to the first piece of equipment or artifact. Each screen on the way has its own. */
import type { Node } from '#engine';
import { Global } from '#game/data/Global';
import { createFingerAct } from '#game/module/effects/hints';

const ABOVE_ALL = 99;

/**
 * The count of the walkthrough at which each hand appears. A tap on "add" is counted by two screens, so a number is
 * skipped.
 */
export const ArtifactStep = { Card: 4, Tab: 5, Add: 6, List: 8 };

abstract class Pointer {
  protected abstract readonly name: string;
  #hand?: Node;

  hide() {
    this.#hand?.destroy();
    this.#hand = undefined;
  }

  /** Shows the hand at the middle of `target`. Pass a `parent` where the target's neighbours would cover it. */
  show(target: Node | undefined, parent = target) {
    this.hide();
    if (!target || !parent) return;
    const hand = parent.addChild(createFingerAct(this.name));
    hand.position = parent.toLocal({ x: 0, y: 0 }, target);
    hand.zIndex = ABOVE_ALL;
    this.#hand = hand;
  }
}

export class EquipPointer extends Pointer {
  protected readonly name = 'EquipUnlockFinger';

  showIfDue(target: Node | undefined, parent?: Node) {
    if (Global.EquipUnlockFinger) this.show(target, parent);
  }

  end() {
    Global.EquipUnlockFinger = false;
    this.hide();
  }
}

export class ArtifactPointer extends Pointer {
  protected readonly name = 'ArtFinger';

  isAt(step: number) {
    return Global.ArtUnlockGuide && Global.ArtUnlockGuideStep === step;
  }

  showIfAt(step: number, target: Node | undefined, parent?: Node) {
    if (this.isAt(step)) this.show(target, parent);
  }

  advance() {
    Global.ArtUnlockGuideStep++;
    this.hide();
  }

  end() {
    Global.ArtUnlockGuide = false;
    this.advance();
  }
}
