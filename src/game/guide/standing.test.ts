import { expect, test } from 'vitest';
import { standingPlace } from './standing';

const box = (y: number, height: number) => ({ x: -300, y: y - height / 2, width: 200, height });
const isFree = (place: number, { y, height }: { y: number; height: number }) =>
  place + 400 <= y || place - 200 >= y + height;

test('the assistant keeps her usual place unless she hides something there', () => {
  expect(standingPlace(-100, [box(-560, 80)])).toEqual({ y: -100, isRight: false });
  const [control, subject] = [box(-560, 80), box(-60, 100)];
  expect(isFree(standingPlace(-100, [control, subject]).y, subject)).toBe(true);
});

test('where there is no room beside both, the control stays free', () => {
  const [control, subject] = [box(0, 100), box(0, 1300)];
  expect(isFree(standingPlace(0, [control, subject]).y, control)).toBe(true);
});

test('what she would hide at any height, she uncovers by changing sides', () => {
  expect(standingPlace(200, [box(-545, 170), box(120, 224)])).toMatchObject({ isRight: true });
});
