/** Every module in this folder may export a `habit`: what the headless player does with one feature. */
import { modulesIn } from '#config/byPlace';
import type { Account } from '../Account';

/** Each member plays by `account.call` and says by `account.spend` how long a person would take. */
export interface Habit {
  /** The ledger notes the habit's time and income under this name. */
  name: string;
  /** At the start of a session: sign in, collect, take what is free. */
  atLogin?(account: Account): void;
  /** After each stage that is won: claim what it has brought. */
  afterWin?(account: Account): void;
  /** Between fights: turns goods into power, and returns whether it spent any. Called again until no habit does. */
  grow?(account: Account): boolean;
  /** At the end of a session: other modes, claims, things left to run. */
  beforeLeaving?(account: Account): void;
}

const modules = await modulesIn<{ habit?: Habit }>(new URL('.', import.meta.url));

export const habits = modules.flatMap(({ habit }) => habit ?? []);

/** Lets every habit act at this moment, and the ledger note it under the habit's name. */
export function runHabits(account: Account, moment: 'atLogin' | 'afterWin' | 'beforeLeaving') {
  for (const habit of habits) account.during(habit.name, () => habit[moment]?.(account));
}
