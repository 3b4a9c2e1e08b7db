import { describe, expect, it, vi } from 'vitest';
import {
  BlockInput,
  Button,
  type Children,
  clock,
  Label,
  Mask,
  Node,
  type Point,
  ref,
  ScrollView,
  touches,
  tween,
} from '#engine';
import { createStage } from '#engine/headless/stage';

const button = (name: string, click: () => void, y = 0) => (
  <node name={name} y={y} width={100} height={100}>
    <Button click={click} />
  </node>
);

function Scroller({ name, axis, children }: { name: string; axis: 'x' | 'y'; children: Children }) {
  const content = ref(Node);
  return (
    <node name={name} width={400} height={400}>
      <ScrollView content={content} vertical={axis === 'y'} horizontal={axis === 'x'} />
      <Mask />
      <node ref={content} width={axis === 'x' ? 2000 : 400} height={axis === 'y' ? 2000 : 400}>
        {children}
      </node>
    </node>
  );
}

describe('a touch', () => {
  it('right after a tap reaches the same button or its neighbour, but not what the tap has uncovered', () => {
    const stage = createStage({ fps: 20 });
    const clicks: string[] = [];
    const logged = (name: string, y = 0) => stage.mount(button(name, () => void clicks.push(name), y));
    const [, , cover] = [logged('under'), logged('neighbour', 100), logged('cover')];
    const tapAt = (y: number) => stage.tapAt(stage.root.toWorld({ x: 0, y }));
    for (const y of [40, 40, 60, 40]) tapAt(y);
    stage.run(0.1);
    cover.destroy();
    stage.run(0.2);
    tapAt(30);
    expect(clicks.splice(0)).toEqual(['cover', 'cover', 'neighbour', 'cover']);
    stage.run(0.1);
    tapAt(30);
    expect(clicks).toEqual(['under']);
  });

  it('in a series of taps presses the next "Claim" of a list at once, but a "Go" in its place only after a second', () => {
    const stage = createStage();
    const clicks: string[] = [];
    const [list] = stage.mount(<Scroller name="list" axis="y" children={null} />).children;
    const put = (words: string) => {
      for (const row of list.children) row.active = false;
      const row = stage.mount(button(words, () => void clicks.push(words)));
      row.addComponent(Label, { string: words });
      row.parent = list;
    };
    const tapAfter = (seconds: number) => {
      stage.run(seconds);
      stage.tapAt(list.toWorld());
      return clicks.splice(0);
    };
    put('Claim');
    expect([tapAfter(0), tapAfter(0.4)]).toEqual([['Claim'], ['Claim']]);
    put('Claim');
    expect(tapAfter(0)).toEqual(['Claim']);
    put('Go');
    expect([tapAfter(0.9), tapAfter(0.2)]).toEqual([[], ['Go']]);
  });

  it('that was ignored in a list does not make the next one wait longer', () => {
    const stage = createStage();
    const click = vi.fn();
    const list = stage.mount(<Scroller name="list" axis="y" children={null} />).children[0];
    stage.mount(button('below', click)).parent = list;
    const row = stage.mount(button('row', () => {}));
    row.parent = list;
    stage.tap('row');
    stage.run(0.2);
    row.destroy();
    for (const seconds of [0.15, 0.3]) {
      stage.run(seconds);
      stage.tap('below');
    }
    expect(click).toHaveBeenCalledOnce();
  });

  it("that ends a double tap on a row's mark does not undo the first tap", () => {
    const stage = createStage();
    const clicks: string[] = [];
    const [list] = stage.mount(<Scroller name="list" axis="y" children={null} />).children;
    const put = (name: string) =>
      Object.assign(stage.mount(button(name, () => void clicks.push(name))), { parent: list.children[0] ?? list });
    put('row');
    const pick = put('pick');
    stage.tapAt(list.toWorld());
    pick.active = false;
    put('unpick');
    stage.run(0.2);
    stage.tapAt(list.toWorld());
    expect(clicks).toEqual(['pick']);
  });

  it('does not press a button whose label has changed under the finger', () => {
    const stage = createStage();
    const click = vi.fn();
    const node = stage.mount(button('Claim', click));
    const label = node.addComponent(Label, { string: 'Claim' });
    touches.start(node.toWorld());
    label.string = 'Go';
    touches.end(node.toWorld());
    expect(click).not.toHaveBeenCalled();
  });

  it('does not press a button that is switched off, not even if that happened under the finger', () => {
    const stage = createStage();
    const click = vi.fn();
    const node = stage.mount(button('spin', click));
    const spin = node.getComponent(Button) as Button;
    touches.start(node.toWorld());
    spin.interactable = false;
    touches.end(node.toWorld());
    stage.tap(node);
    expect(click).not.toHaveBeenCalled();
    spin.interactable = true;
    stage.tap(node);
    expect(click).toHaveBeenCalledOnce();
  });

  it('in a series of taps does not press a button that has just appeared, even if a banner was there in between', () => {
    const stage = createStage();
    const clicks: string[] = [];
    const put = (name: string) => stage.mount(button(name, () => void clicks.push(name)));
    const tapAfter = (seconds: number) => {
      stage.run(seconds);
      stage.tapAt(stage.root.toWorld());
    };
    put('claim');
    tapAfter(0);
    tapAfter(0.4);
    const banner = put('banner');
    stage.run(1);
    banner.destroy();
    put('offer');
    tapAfter(0.1);
    tapAfter(0.5);
    expect(clicks).toEqual(['claim', 'claim']);
  });

  it.each([
    ['presses it again soon if it is made for that', true, 3],
    ['does not soon pay its price again', false, 2],
  ])('in a series of taps, after a popup over the same button has closed, %s', (_, isForSeries, clicks) => {
    const stage = createStage();
    const click = vi.fn();
    const tapAfter = (seconds: number) => {
      stage.run(seconds);
      stage.tapAt(stage.root.toWorld());
    };
    Object.assign(stage.mount(button('under', click)).getComponent(Button) ?? {}, { isForSeries });
    tapAfter(0);
    tapAfter(0.4);
    const popup = stage.mount(button('popup', () => popup.destroy()));
    tapAfter(1.1);
    tapAfter(0.3);
    expect(click).toHaveBeenCalledTimes(clicks);
  });

  it('near the last tap presses a button there after a short wait', () => {
    const stage = createStage();
    const click = vi.fn();
    stage.mount(button('beside', click, 80));
    const cover = stage.mount(button('cover', () => cover.destroy()));
    stage.tapAt(cover.toWorld());
    stage.run(0.4);
    stage.tapAt(stage.root.toWorld({ x: 0, y: 35 }));
    expect(click).toHaveBeenCalledOnce();
  });

  it('far from the last tap does not count as the next tap of a series', () => {
    const stage = createStage();
    const click = vi.fn();
    stage.mount(
      <node width={750} height={1334}>
        <BlockInput />
      </node>,
    );
    stage.mount(button('under', click));
    const cover = stage.mount(button('cover', () => cover.destroy()));
    stage.tap('cover');
    stage.run(0.4);
    stage.tapAt(stage.root.toWorld({ x: 0, y: 300 }));
    stage.run(0.2);
    stage.tap('under');
    expect(click).toHaveBeenCalledOnce();
  });

  it('that waited behind a late frame is still the second half of a double tap', () => {
    const stage = createStage();
    const click = vi.fn();
    stage.mount(button('under', click));
    const cover = stage.mount(button('cover', () => cover.destroy()));
    const finger = cover.toWorld();
    stage.tap('cover');
    const tappedAgainAt = clock.now() + 400;
    stage.step(0.5);
    touches.start(finger, tappedAgainAt);
    touches.end(finger, tappedAgainAt);
    expect(click).not.toHaveBeenCalled();
  });

  it('is swallowed by a blocker, unless that lets it through', () => {
    const stage = createStage();
    const [click, seen] = [vi.fn(), vi.fn()];
    stage.mount(button('under', click));
    const cover = stage.mount(
      <node width={750} height={1334}>
        <BlockInput />
      </node>,
    );
    cover.on('touchend', seen);
    stage.tap('under');
    expect(click).not.toHaveBeenCalled();
    cover.swallowsTouch = false;
    stage.tap('under');
    expect([click.mock.calls.length, seen.mock.calls.length]).toEqual([1, 2]);
  });

  it('clicks nothing when released outside the button or made outside a mask', () => {
    const stage = createStage();
    const click = vi.fn();
    stage.mount(
      <node width={200} height={200}>
        <Mask />
        {button('inside', click)}
        {button('hidden', click, 300)}
      </node>,
    );
    stage.drag('inside', { x: 200, y: 0 });
    stage.tap('hidden');
    expect(click).not.toHaveBeenCalled();
  });

  it('at the rim of a button clicks it, although the button shrinks away from under the finger', () => {
    const stage = createStage();
    const click = vi.fn();
    const rim = stage.mount(button('ok', click)).toWorld({ x: 49, y: 0 });
    touches.start(rim);
    stage.run(0.1);
    touches.end(rim);
    expect(click).toHaveBeenCalledOnce();
  });

  it.each([
    ['upright', { x: 0, y: 60 }, 'outer', 'inner'],
    ['sideways', { x: -60, y: 0 }, 'inner', 'outer'],
  ])('that drags %s scrolls the list of that direction and cancels the tap', (_, way, moving, resting) => {
    const stage = createStage();
    const click = vi.fn();
    stage.mount(
      <Scroller name="outer" axis="y">
        <Scroller name="inner" axis="x">
          {button('cell', click)}
        </Scroller>
      </Scroller>,
    );
    const travelled = (name: string) => Math.hypot(...Object.values(stage.find(name).children[0].position));
    stage.drag('cell', way);
    expect(travelled(moving)).toBeGreaterThan(20);
    expect([travelled(resting), click.mock.calls.length]).toEqual([0, 0]);
  });

  it('by a thumb that rolls a little still taps in a list', () => {
    const stage = createStage();
    const click = vi.fn();
    stage.mount(<Scroller name="list" axis="y" children={button('cell', click)} />);
    stage.drag('cell', { x: 5, y: 18 }, 0.1);
    expect(click).toHaveBeenCalledOnce();
  });

  it('shows on the button whether it would click now, also when the finger slides off and back', () => {
    const stage = createStage();
    const click = vi.fn();
    const node = stage.mount(button('ok', click));
    const ok = node.getComponent(Button) as Button;
    touches.start(node.toWorld());
    const looks = [60, 150, 30].map((x) => {
      touches.move(node.toWorld({ x, y: 0 }));
      return ok.isPressed;
    });
    touches.end(node.toWorld({ x: 30, y: 0 }));
    expect([looks, ok.isPressed, click.mock.calls.length]).toEqual([[false, false, true], false, 1]);
  });

  it('of a second thumb counts too, but not beside a button that is held, nor during a drag', () => {
    const stage = createStage();
    const clicks: string[] = [];
    for (const [name, y] of Object.entries({ one: 0, under: 200, two: 200 }))
      stage.mount(button(name, () => void clicks.push(name), y));
    const [one, two, nothing] = [0, 200, 500].map((y) => stage.root.toWorld({ x: 0, y }));
    const touchWhile = (first: Point, heldSeconds: number, second: Point) => {
      touches.start(first);
      stage.run(heldSeconds);
      const counts = touches.giveWay(second);
      if (counts) touches.start(second);
      touches.end(counts ? second : first);
      return [counts, ...clicks.splice(0)];
    };
    expect(touchWhile(one, 0.1, two)).toEqual([true, 'one', 'two']);
    expect(touchWhile(nothing, 1, two)).toEqual([true, 'two']);
    expect(touchWhile(one, 1, nothing)).toEqual([false, 'one']);
    const pet = stage.mount(<node x={300} width={100} height={100} />);
    pet.on('touchmove', () => {});
    const takesOverFrom = [one, pet.toWorld()].map((place) => {
      touches.start(place);
      touches.move(nothing);
      const duringDrag = touches.giveWay(two);
      stage.run(1);
      return [duringDrag, touches.giveWay(two)];
    });
    expect(takesOverFrom, 'a thumb that has rolled off a button, and one that carries a pet').toEqual([
      [false, true],
      [false, false],
    ]);
    touches.cancel();
    stage.find('one').on('click', () => stage.find('two').destroy());
    expect(touchWhile(one, 0.1, two)).toEqual([false, 'one']);
  });

  it('lets a button that is still popping in reach its full size, and shrinks one that only floats', () => {
    const stage = createStage();
    const node = Object.assign(stage.mount(button('late', () => {})), { scale: 0.5 });
    tween(node).to(0.2, { scale: 1 }).start();
    stage.run(0.1);
    stage.tap(node);
    stage.run(1);
    expect(node.scale).toBe(1);
    tween(node).to(1, { y: 5 }).to(1, { y: 0 }).repeatForever().start();
    touches.start(node.toWorld());
    stage.run(0.1);
    expect(node.scale).toBe(0.94);
  });

  it('blends a button to its pressed colour and back, and a disabled one turns grey at once', () => {
    const stage = createStage();
    const node = stage.mount(<node width={100} height={100} />);
    const tinted = node.addComponent(Button, { transition: 'color', pressedColor: '#000000', duration: 1 });
    touches.start(node.toWorld());
    stage.run(0.5);
    expect(node.color).toMatch(/^#[78]/);
    touches.end(node.toWorld());
    stage.run(1.1);
    expect(node.color).toBe('#ffffff');
    tinted.interactable = false;
    expect(node.color).toBe(tinted.disabledColor);
  });

  it('that has pulled a list past its end leaves no gap when the list is hidden meanwhile', () => {
    const stage = createStage();
    const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
    const list = node.getComponent(ScrollView) as ScrollView;
    list.scrollToTop();
    touches.start(node.toWorld());
    touches.move(node.toWorld({ x: 0, y: -150 }));
    node.active = false;
    touches.cancel();
    node.active = true;
    stage.run(2);
    expect(list.offset.y).toBeCloseTo(0);
  });

  it.each([200, 400])('that flings a list past its end, over %i points, leaves no gap there', (way) => {
    const stage = createStage();
    const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
    const list = node.getComponent(ScrollView) as ScrollView;
    list.scrollToTop();
    stage.drag('list', { x: 0, y: -way }, 0.03);
    stage.run(2);
    expect(list.offset.y).toBeCloseTo(0);
  });

  it('that stops a running list presses no row, but the next one does', () => {
    const stage = createStage();
    const click = vi.fn();
    const rows = [-400, -300, -200, -100, 0].map((y) => button('row', click, y));
    const node = stage.mount(
      <Scroller name="list" axis="y">
        {rows}
      </Scroller>,
    );
    stage.drag('list', { x: 0, y: 200 }, 0.1);
    stage.run(0.1);
    const pressed = [1, 2].map(() => {
      stage.tapAt(node.toWorld());
      stage.run(0.3);
      return click.mock.calls.length;
    });
    expect(pressed).toEqual([0, 1]);
  });

  it.each([20, 120])('flings a list equally far at %i frames a second, also if the finger stirs once more', (fps) => {
    const stage = createStage({ fps });
    const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
    const list = node.getComponent(ScrollView) as ScrollView;
    list.scrollToTop();
    touches.start(node.toWorld());
    for (let way = 2000 / fps; way < 201; way += 2000 / fps) {
      stage.step();
      touches.move(node.toWorld({ x: 0, y: way }));
    }
    touches.move(node.toWorld({ x: 0, y: 200 }));
    touches.end(node.toWorld({ x: 0, y: 200 }));
    stage.run(3);
    expect(list.offset.y).toBeGreaterThan(700);
    expect(list.offset.y).toBeLessThan(900);
  });

  it('that the system takes away flings nothing', () => {
    const stage = createStage();
    const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
    const list = node.getComponent(ScrollView) as ScrollView;
    list.scrollToTop();
    touches.start(node.toWorld());
    stage.step();
    touches.move(node.toWorld({ x: 0, y: 100 }));
    touches.cancel();
    stage.run(2);
    expect(list.offset.y).toBe(100);
  });

  it('that drags a column lets a row in it, caught beyond its end, spring back', () => {
    const stage = createStage();
    stage.mount(
      <Scroller name="outer" axis="y">
        <Scroller name="inner" axis="x" children={null} />
      </Scroller>,
    );
    const row = stage.find('inner').getComponent(ScrollView) as ScrollView;
    row.scrollToOffset({ x: 0 });
    stage.drag('inner', { x: 200, y: 0 }, 0.05);
    expect(row.offset.x).toBeLessThan(-50);
    stage.drag('inner', { x: 0, y: 50 });
    stage.run(2);
    expect(row.offset.x).toBeCloseTo(0);
  });

  it('that drags a list slowly does not fling it, even if all its moves arrive at once', () => {
    const stage = createStage();
    const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
    const list = node.getComponent(ScrollView) as ScrollView;
    list.scrollToOffset({ y: 1000 });
    const now = clock.now();
    touches.start(node.toWorld(), now - 1000);
    for (const share of [0.25, 0.5, 0.75, 1])
      touches.move(node.toWorld({ x: 0, y: 100 * share }), now - 1000 + 1000 * share);
    touches.end(node.toWorld({ x: 0, y: 100 }), now);
    stage.run(3);
    expect(list.offset.y).toBeLessThan(1150);
  });

  it('flings a list on, and the list comes to rest at its end', () => {
    const stage = createStage();
    const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
    const list = node.getComponent(ScrollView) as ScrollView;
    list.scrollToOffset({ y: 1000 });
    stage.drag('list', { x: 0, y: 300 }, 0.1);
    expect(list.offset.y).toBeLessThanOrEqual(1300);
    stage.run(3);
    expect([list.offset.y, list.isScrolling]).toEqual([expect.closeTo(1600), false]);
  });
});

it.each([
  ['list keeps its upper row', false, (list: ScrollView) => list.offset.y, 300],
  ['map keeps its middle', true, (list: ScrollView) => list.offset.y + list.node.height / 2, 500],
])('a %s when its window changes, also while it is hidden or scrolls by itself', (_, keepsMiddle, place, kept) => {
  const stage = createStage();
  const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
  const list = node.getComponent(ScrollView) as ScrollView;
  list.keepsMiddle = keepsMiddle;
  list.scrollToTop();
  list.scrollToOffset({ y: 300 }, 1);
  stage.run(0.1);
  node.height = 500;
  stage.run(1);
  expect(place(list)).toBeCloseTo(kept);
  node.active = false;
  node.height = 600;
  node.active = true;
  expect(place(list)).toBeCloseTo(kept);
  list.scrollToTop();
  node.height = 400;
  expect(list.offset.y).toBeCloseTo(0);
});

it('a list at its end leaves no gap there when its window grows or its content shrinks', () => {
  const stage = createStage();
  const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
  const list = node.getComponent(ScrollView) as ScrollView;
  const offsetAfter = (change: () => void) => {
    list.scrollToBottom();
    change();
    stage.run(2);
    return list.offset.y;
  };
  expect(offsetAfter(() => Object.assign(node, { height: 700 }))).toBeCloseTo(1300);
  expect(offsetAfter(() => Object.assign(list.content, { height: 1500 }))).toBeCloseTo(800);
});

it('a wheel over a row in a column scrolls the column, and a touchpad sideways the row', () => {
  const stage = createStage();
  const node = stage.mount(
    <Scroller name="outer" axis="y">
      <Scroller name="inner" axis="x" children={null} />
    </Scroller>,
  );
  const [column, row] = [node, stage.find('inner')].map((one) => one.getComponent(ScrollView) as ScrollView);
  const before = [column.offset.y, row.offset.x];
  touches.wheel(node.toWorld(), { x: 1, y: 30 });
  touches.wheel(node.toWorld(), { x: 20, y: 2 });
  expect([column.offset.y - before[0], row.offset.x - before[1]]).toEqual([30, 20]);
});

it('a notch of a mouse wheel glides, and quick notches add up, but the fine steps of a touchpad count at once', () => {
  const stage = createStage();
  const node = stage.mount(<Scroller name="list" axis="y" children={null} />);
  const list = node.getComponent(ScrollView) as ScrollView;
  list.scrollToTop();
  const steps: number[] = [];
  for (let notch = 0; notch < 3; notch++) {
    touches.wheel(node.toWorld(), { x: 0, y: 160 });
    for (let frame = 0; frame < 4; frame++) {
      const before = list.offset.y;
      stage.step();
      steps.push(list.offset.y - before);
    }
  }
  expect(Math.min(...steps)).toBeGreaterThan(0);
  expect(Math.max(...steps)).toBeLessThan(80);
  stage.run(0.5);
  expect(list.offset.y).toBeCloseTo(480);
  for (const y of [3, 7.5]) touches.wheel(node.toWorld(), { x: 0, y });
  expect(list.offset.y).toBeCloseTo(490.5);
});
