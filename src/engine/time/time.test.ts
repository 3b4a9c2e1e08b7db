import { describe, expect, it, vi } from 'vitest';
import { Component, clock, director, easing, Node, tween } from '#engine';
import { createStage } from '#engine/headless/stage';

describe.each([24, 60, 144])('game time at %i frames a second', (fps) => {
  it('ticks ten times a second, twice that at double speed', () => {
    const stage = createStage({ fps });
    const tick = vi.fn();
    stage.root.addComponent(Component).schedule(tick, 0.1);
    stage.run(3);
    expect(tick).toHaveBeenCalledTimes(30);
    director.timeScale = 2;
    stage.run(1);
    expect(tick).toHaveBeenCalledTimes(50);
  });

  it('loses no time in a chain of short tweens that start one another', () => {
    const stage = createStage({ fps });
    const node = stage.mount(new Node());
    const walk = () => tween(node).by(0.013, { x: 1.3 }).call(walk).start();
    walk();
    stage.run(2);
    expect(node.x).toBeCloseTo(200);
  });
});

describe('tweens', () => {
  it('run sequences, parallel tracks and repeats', () => {
    const stage = createStage();
    const node = stage.mount(new Node());
    const ended = vi.fn();
    tween(node)
      .parallel(
        (track) => track.by(0.5, { x: 10 }, easing.backOut),
        (track) => track.delay(0.25).by(0.75, { y: 30 }),
      )
      .repeat(2)
      .call(ended)
      .start();
    stage.run(1.5);
    expect([node.x, node.y, ended.mock.calls.length]).toEqual([20, expect.closeTo(40), 0]);
    stage.run(0.5);
    expect([node.y, ended.mock.calls.length]).toEqual([60, 1]);
  });

  it.each([
    ['inactive', (node: Node, on: boolean) => Object.assign(node, { active: !on })],
    ['paused', (node: Node, on: boolean) => Object.assign(node, { tweensPaused: on })],
  ])('wait while their node is %s and go on where they stood', (_, hold) => {
    const stage = createStage();
    const node = stage.mount(new Node());
    tween(node).to(1, { x: 100 }).start();
    stage.run(0.5);
    hold(node, true);
    stage.run(5);
    hold(node, false);
    stage.run(0.25);
    expect(node.x).toBeCloseTo(75);
  });

  it.each(['destroy', 'stopTweens'] as const)(
    'end on %s without calling back, even if one of their own callbacks calls it',
    (end) => {
      const stage = createStage();
      const node = stage.mount(new Node());
      const later = vi.fn();
      tween(node).delay(0.2).call(later).start();
      tween(node)
        .call(() => node[end]())
        .call(later)
        .start();
      stage.run(1);
      expect(later).not.toHaveBeenCalled();
    },
  );

  it('that take no time and start themselves again do not hang the frame', () => {
    const stage = createStage();
    const again = vi.fn((): unknown => tween(stage.root).call(again).start());
    const round = vi.fn();
    again();
    tween(stage.root).call(round).repeatForever().start();
    stage.run(0.05);
    expect([again.mock.calls.length, round.mock.calls.length]).toEqual([4, 3]);
  });

  it('start at 0 and end at 1 with every easing', () => {
    for (const ease of Object.values(easing))
      expect([ease(0), ease(1)]).toEqual([expect.closeTo(0), expect.closeTo(1)]);
  });
});

it('after an hour of sleep the game does not catch up on missed ticks, but the clock is right at once', () => {
  const stage = createStage();
  const [tick, beat] = [vi.fn(), vi.fn()];
  stage.root.addComponent(Component).schedule(tick, 0.1);
  clock.setInterval(beat, 1000);
  const before = clock.now();
  stage.time.jump(3_600_000);
  director.step(3600);
  expect([tick.mock.calls.length, beat.mock.calls.length, clock.now() - before]).toEqual([2, 1, 3_600_000]);
});
