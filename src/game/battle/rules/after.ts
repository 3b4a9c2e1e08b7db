/** A delay in a fight's own time. It lapses when the fight ends. */
import type { Battle } from './Battle';

export function afterSteps(battle: Battle, steps: number, act: () => void): void {
  const due = battle.now + steps;
  const timer = {
    step() {
      if (battle.now < due) return;
      battle.removeActor(timer);
      act();
    },
  };
  battle.addActor(timer);
}
