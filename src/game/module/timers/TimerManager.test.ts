import { beforeEach, expect, it } from 'vitest';
import { director } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import type { TimerClock } from './TimerClock';
import { TimerManager } from './TimerManager';

let stage: Stage;
/** "u" for an update, "c" for the end of a cycle, "C" for the end of the last. */
let heard: string;

beforeEach(() => {
  stage = createStage();
  TimerManager.removeAllClock();
  TimerManager.update();
  heard = '';
});

function watch(timer: TimerClock, onUpdate?: () => void) {
  const onComplete = (_?: TimerClock, isLast?: boolean) => (heard += isLast ? 'C' : 'c');
  timer.registCallBack({}, onComplete, () => {
    heard += 'u';
    onUpdate?.();
  });
  return timer;
}

function pass(ms: number, frameMs = 10) {
  for (let gone = 0; gone < ms; gone += frameMs) {
    stage.time.advance(frameMs);
    TimerManager.update();
  }
}

it.each<[string, Parameters<typeof TimerManager.addClock>, number, string]>([
  ['whole seconds', ['a', 5], 5000, 'uuuuuuC'],
  ['a fraction of a second, which ends on the next tick', ['a', 2.5], 3000, 'uuuuC'],
  ['less than a second', ['a', 0.5], 500, 'uuC'],
  ['two cycles', ['a', 2, 1000, 2], 4000, 'uuucuuC'],
  ['part-way through a longer cycle', ['a', 2, 1000, 1, 60], 2000, 'uuuC'],
  ['double speed', ['a', 4, 1000, 1, -1, 2], 2000, 'uuuuuC'],
])('a clock calls back on its ticks and at its end: %s', (_, settings, endsAfterMs, expected) => {
  director.timeScale = 2;
  const timer = watch(TimerManager.addClock(...settings));
  pass(endsAfterMs);
  expect(timer.running).toBe(true);
  pass(10);
  expect([heard, timer.running, timer.progress, TimerManager.running]).toEqual([expected, false, 1, false]);
});

it('a clock catches up after a stay in the background, and the next one starts from zero', () => {
  const timer = watch(TimerManager.addClock('a', 10));
  pass(3500, 3500);
  expect([heard, timer.leftTimeFormat]).toEqual(['uuuu', '00:06']);
  pass(60_000, 60_000);
  TimerManager.addClock('a', 10);
  pass(100);
  expect(heard).toBe('uuuuuC');
});

it('a callback may dispose its clock and add another one during an update', () => {
  const timer = TimerManager.addClock('a', 1);
  watch(timer, () => {
    if (timer.leftTime > 0) return;
    timer.dispose();
    TimerManager.addClock('b', 5);
  });
  pass(1500, 1500);
  expect([heard, TimerManager.getClock('a'), TimerManager.getClock('b')?.leftTime]).toEqual(['uu', undefined, 5000]);
});

it("a new clock is affected neither by an earlier login's clock of the same name nor by the time since then", () => {
  const old = TimerManager.addClock('energy', 5);
  TimerManager.removeAllClock();
  stage.time.advance(30_000);
  const fresh = TimerManager.addClock('energy', 20);
  old.dispose();
  pass(1010);
  expect([TimerManager.getClock('energy'), fresh.leftSecond]).toEqual([fresh, 19]);
});
