import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { Button, director, Node, type Point, ref, ScrollView, screen } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { fromWindow, placeIn, placement } from '../core/placement';
import { listenToPointer } from './input';

let stage: Stage;
let list: ScrollView;
let canvas: EventTarget;
const click = vi.fn();
const onScreen = new Set<number>();

const send = (type: string, details: object) => canvas.dispatchEvent(Object.assign(new Event(type), details));

/** The point is on the stage, counted from its middle. */
function touch(type: 'down' | 'move' | 'up', pointerId: number, point: Point) {
  if (type === 'down') onScreen.add(pointerId);
  const isPrimary = onScreen.values().next().value === pointerId;
  if (type === 'up') onScreen.delete(pointerId);
  const { x, y } = stage.root.toWorld(point);
  const place = { clientX: x, clientY: screen.height - y };
  send(`pointer${type}`, { pointerId, isPrimary, pointerType: 'touch', button: 0, buttons: 1, ...place });
}

/** A finger that is already down goes up by 100, and the content with it. */
function drag(id: number, x = 0) {
  for (let y = 10; y <= 100; y += 10) {
    stage.step();
    touch('move', id, { x, y });
  }
}

beforeEach(() => {
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', { querySelector: () => null });
  click.mockClear();
  onScreen.clear();
  stage = createStage();
  const content = ref(Node);
  const view = stage.mount(
    <node width={700} height={1000}>
      <ScrollView content={content} />
      <node ref={content} width={700} height={9000}>
        <node x={200} width={100} height={9000}>
          <Button click={click} />
        </node>
      </node>
    </node>,
  );
  list = view.getComponent(ScrollView) as ScrollView;
  list.scrollToOffset({ y: 1000 });
  canvas = Object.assign(new EventTarget(), { setPointerCapture() {}, style: {} });
  listenToPointer(canvas as HTMLCanvasElement);
});
afterEach(() => vi.unstubAllGlobals());

it('a list also follows the second of two thumbs that scroll in turn, though it comes down before the first is lifted', () => {
  touch('down', 1, { x: 0, y: 0 });
  drag(1);
  touch('down', 2, { x: 200, y: 0 });
  stage.run(0.2);
  touch('up', 1, { x: 0, y: 100 });
  const { y } = list.offset;
  drag(2, 200);
  expect(list.offset.y).toBeGreaterThan(y + 70);
  touch('up', 2, { x: 200, y: 100 });
  expect(click).not.toHaveBeenCalled();
});

it('a finger that only lies on a list does not stop it when another flings it', () => {
  touch('down', 1, { x: 0, y: 0 });
  drag(1);
  touch('down', 2, { x: 200, y: 0 });
  touch('up', 1, { x: 0, y: 100 });
  for (const y of [3, 0, 2]) touch('move', 2, { x: 200, y });
  stage.run(1);
  expect(list.offset.y).toBeGreaterThan(1200);
  touch('down', 3, { x: 0, y: 0 });
  touch('move', 2, { x: 200, y: 50 });
  touch('up', 3, { x: 0, y: 0 });
  const { y } = list.offset;
  touch('move', 2, { x: 200, y: 52 });
  expect(list.offset.y).toBe(y);
});

it('a thumb that has scrolled a list and rests there lets the other tap, and one that rests on a button, scroll', () => {
  touch('down', 1, { x: 0, y: 0 });
  drag(1);
  stage.run(0.4);
  touch('down', 2, { x: 200, y: 0 });
  touch('up', 2, { x: 200, y: 0 });
  expect(click).toHaveBeenCalledOnce();
  touch('up', 1, { x: 0, y: 100 });
  const { y } = list.offset;
  touch('down', 3, { x: 200, y: 0 });
  stage.run(0.4);
  touch('down', 4, { x: 0, y: 0 });
  drag(4);
  expect(list.offset.y).toBeGreaterThan(y + 70);
});

it('two fingers that pinch on a touchpad neither scroll a list nor zoom the page', () => {
  const turn = { clientX: 375, clientY: 667, deltaX: 0, deltaY: 10 };
  send('wheel', { ...turn, ctrlKey: true });
  expect(list.offset.y).toBe(1000);
  send('wheel', turn);
  expect(list.offset.y).toBe(1010);
  const [wheel, gesture] = ['wheel', 'gesturestart'].map((type) => new Event(type, { cancelable: true }));
  for (const pinch of [Object.assign(wheel, { ctrlKey: true }), gesture]) {
    window.dispatchEvent(pinch);
    expect(pinch.defaultPrevented).toBe(true);
  }
});

it.each([
  [1440, 810],
  [375, 1000],
])('a finger is followed right where it is in a window of %i × %i, which the game does not fill', (width, height) => {
  const before = { ...placement };
  onTestFinished(() => void Object.assign(placement, before));
  director.resize(placeIn(width, height, 1).height);
  const middle = fromWindow({ clientX: width / 2, clientY: height / 2 });
  const corner = fromWindow({ clientX: placement.left, clientY: placement.top });
  const points = [middle, corner].map(({ x, y }) => [Math.round(x), Math.round(y)]);
  expect(points).toEqual([
    [375, screen.height / 2],
    [0, screen.height],
  ]);
});
