import { expect, test } from 'vitest';
import { narratorY } from './narratorY';

const control = (y: number) => ({ x: -100, y, width: 200, height: 100 });

test('the narrator stands at the height of the step, unless she would cover the button to tap', () => {
  expect(narratorY(-100, control(-560))).toBe(-100);
  // Her counter stands above the control.
  expect(narratorY(-100, control(-350))).toBeGreaterThanOrEqual(-50);
});
