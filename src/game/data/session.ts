/** The login generation: work begun under an older login (an answer, a push, a screen load) is dropped by it. */

let generation = 0;

/** Note this when work starts, and ask `isCurrentGeneration` when it ends. */
export function currentGeneration(): number {
  return generation;
}

export function isCurrentGeneration(noted: number): boolean {
  return noted === generation;
}

/** Voids all work in flight. Called at each login and each forced logout. */
export function nextGeneration(): number {
  return ++generation;
}
