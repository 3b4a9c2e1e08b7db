import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Skeleton, touches, Widget } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { DialogAction, EffectType, SliderDirection } from './DialogAction';
import { LongTouch } from './LongTouch';
import { LongTouch2 } from './LongTouch2';
import { MaskProgress, ProgressEdge } from './MaskProgress';
import { TouchButton } from './TouchButton';

let stage: Stage;

const mountBox = () => stage.mount(<node name="box" width={200} height={100} />);

beforeEach(() => {
  stage = createStage();
});

describe('LongTouch', () => {
  let counts: number[];
  let button: LongTouch;

  beforeEach(() => {
    counts = [];
    button = mountBox().addComponent(LongTouch, { longTouchEvents: [(count) => counts.push(count)] });
  });

  it('repeats while held, and counts each press from 1', () => {
    stage.hold('box', 0.35);
    stage.run(1);
    stage.hold('box', 0.05);
    expect(counts).toEqual([1, 2, 3, 4, 1]);
  });

  it('counts a tap once, even if two slow frames delay its release', () => {
    const finger = button.node.toWorld();
    touches.start(finger);
    stage.step(0.5);
    stage.step(0.5);
    touches.end(finger);
    expect(counts).toEqual([1]);
  });

  it('counts a press on its rim, which shrinks away from the finger', () => {
    const { x, y } = button.node.toWorld();
    touches.start({ x: x + 95, y });
    stage.run(0.05);
    touches.end({ x: x + 95, y });
    expect(counts).toEqual([1]);
  });

  it.each([1, 3])('stops when call %i interrupts it', (last) => {
    button.longTouchEvents.push((count) => count === last && button.interrupt());
    stage.hold('box', 1);
    expect([counts.length, button.node.scale]).toEqual([last, 0.9]);
  });

  it('does not go on after it was hidden under the finger', () => {
    touches.start(button.node.toWorld());
    stage.run(0.05);
    button.node.active = false;
    touches.cancel();
    button.node.active = true;
    stage.run(1);
    expect([counts, button.node.scale]).toEqual([[1], 1]);
  });
});

it('LongTouch2 reports the end of a press that is dragged away', () => {
  const heard: string[] = [];
  mountBox().addComponent(LongTouch2, {
    startEvents: [() => heard.push('start')],
    endEvents: [() => heard.push('end')],
  });
  stage.drag('box', { x: 0, y: 300 });
  expect(heard).toEqual(['start', 'end']);
});

it('TouchButton lets its parent follow the finger, and clicks also when let go outside', () => {
  const [click, onMove] = [vi.fn(), vi.fn()];
  const { node } = mountBox().addComponent(TouchButton, { click });
  node.parent?.on('touchmove', onMove);
  stage.drag('box', { x: 0, y: 300 }, 0.1);
  touches.start(node.toWorld());
  touches.cancel();
  expect([click.mock.calls.length, onMove.mock.calls.length]).toEqual([1, 6]);
});

it('MaskProgress glides to a clamped share, and ends on the value set last', () => {
  const [Mask, Bar, onDone] = [<node />, <node width={400} height={30} />, vi.fn()];
  const bar = mountBox().addComponent(MaskProgress, { Mask, Bar, Progress: 0.2 });
  bar.updateProgress(1.3, 0.4, onDone);
  stage.run(0.2);
  expect([bar.Progress, Math.round(Mask.width)]).toEqual([1, 240]);
  bar.Progress = 0.5;
  stage.run(0.3);
  expect([Mask.width, onDone.mock.calls.length]).toEqual([200, 1]);
  bar.Direction = ProgressEdge.Top;
  expect(Mask.worldBox).toEqual({ x: -200, y: 0, width: 400, height: 15 });
});

it('DialogAction slides a pinned panel in from its side, and out only once', () => {
  const { node } = mountBox().addComponent(Widget, { bottom: 0 });
  const action = node.addComponent(DialogAction, {
    EffectType: EffectType.SlideIn,
    SliderDirection: SliderDirection.Bottom,
  });
  const onOut = vi.fn();
  action.effectIn();
  expect(node.worldBox.y).toBe(-100);
  stage.run(0.5);
  expect(node.worldBox.y).toBe(0);
  action.effectOut(onOut);
  action.effectOut(onOut);
  stage.run(0.5);
  expect([node.worldBox.y, onOut.mock.calls.length]).toEqual([-100, 1]);
});

it('DialogAction calls back when its clip has ended, and at once where it has none', async () => {
  const { node } = mountBox().addComponent(Skeleton, { path: 'spine/hero/pail' });
  const log: string[] = [];
  const action = node.addComponent(DialogAction, {
    EffectType: EffectType.Animation,
    Animation: node.getComponent(Skeleton) ?? undefined,
    AnimationStart: 'attack',
    EffectInEvents: [() => log.push('in event')],
    EffectOutEvents: [() => log.push('out event')],
  });
  action.effectIn(() => log.push('in'));
  await stage.play(0.5);
  expect(log).toEqual([]);
  await stage.play(0.5);
  action.effectOut(() => log.push('out'));
  expect(log).toEqual(['in', 'in event', 'out', 'out event']);
});
