/** The steps of the light around the ring. Cells count from 1. */

const STEP_SECONDS = 0.05;
const SLOWING = [0.1, 0.15, 0.2, 0.25, 0.3];
const SINGLE_HUNT_LAPS = 2;

export interface Step {
  /** The seconds before the step. */
  wait: number;
  cell: number;
}

/** A single hunt goes around the ring first, and slows down at its end. Ten at once go straight to their cells. */
export function runSteps(start: number, target: number, cells: number, pace: 'single' | 'ofTen'): Step[] {
  const distance = target > start ? target - start : target + cells - start;
  const laps = (pace === 'single' ? SINGLE_HUNT_LAPS : 0) + (distance === cells ? 1 : 0);
  const length = distance + laps * cells;
  const slowFrom = pace === 'single' ? length - SLOWING.length : length;
  return Array.from({ length }, (_, k) => ({
    wait: SLOWING[k - slowFrom] ?? STEP_SECONDS,
    cell: ((start + k) % cells) + 1,
  }));
}
