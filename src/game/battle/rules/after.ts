/** Calls a function after some steps of the fight. If the fight ends first, it is never called. */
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
