import { expect, test, vi } from 'vitest';
import { director, EditBox, instantiate, Label, PageView, prefab, ref, touches } from '#engine';
import { Data } from '#game/data/Data';
import { useLanguage } from '#game/i18n/language';
import { LayerType } from '#game/module/LayerType';
import { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { asEdition } from '#tests/headless/edition';
import { openGame } from '#tests/headless/openGame';
import { lostHeight } from '../utils/nodes';
import {
  At,
  Balance,
  Balances,
  Bar,
  BelowMenu,
  BelowNotch,
  Bottom,
  Box,
  Candy,
  CandyButton,
  Countdown,
  Dialog,
  Note,
  Page,
  Pages,
  RollingNumber,
  Spread,
  TextField,
  Title,
  Top,
} from '.';

test('a box keeps its place from the design: in the middle of a tall screen, at an edge, or spread apart', async () => {
  const stage = await openGame({ height: 1634 });
  const box = (name: string) => (
    <Box x={10} y={20} w={200} h={200} scale={0.5}>
      <Box name={name} x={40} y={60} w={100} h={20} />
    </Box>
  );
  stage.mount(
    prefab(() => (
      <Page>
        {box('middle')}
        <Top>{box('top')}</Top>
        <Bottom>{box('bottom')}</Bottom>
        <Page>
          <Spread />
          <At name="foot" y={1334} />
        </Page>
      </Page>
    )),
  );
  const boxes = ['top', 'middle', 'bottom'].map((name) => stage.find(name).worldBox);
  expect(boxes).toEqual([1574, 1424, 1274].map((y) => ({ x: 30, y, width: 50, height: 10 })));
  expect(stage.find('foot').worldBox.y).toBeCloseTo(0);
});

test('what lies in the upper right corner and below makes way for the button that a chat app lays over it', async () => {
  const stage = await openGame();
  asEdition('wx', { menuBottom: 0.1 });
  stage.mount(
    prefab(() => (
      <Page>
        <Top>
          <BelowNotch />
          <Box name="ranking" x={648} y={60} w={76} h={76} />
        </Top>
        <Dialog w={700} h={1240} close={() => {}} />
        <Box name="low" x={648} y={400} w={76} h={76}>
          <BelowMenu />
        </Box>
        <Box name="title" y={150 + lostHeight()} w={76} h={76} />
        <Box name="firstRow" y={226 + lostHeight(44)} w={76} h={76} />
      </Page>
    )),
  );
  const highest = ['ranking', 'close', 'low', 'title', 'firstRow'].map((name) => {
    const { y, height } = stage.find(name).worldBox;
    return Math.round(1334 - y - height);
  });
  expect(highest).toEqual([139, 133, 400, 229, 270]);
});

test('a pressed button goes down and comes back in its current colour; a grey one also clicks, but wobbles', async () => {
  const stage = await openGame();
  const candy = ref(Candy);
  const faces: string[] = [];
  const click = vi.fn(() => Object.assign(candy.value, { paint: 'grey' }));
  const node = stage.mount(<CandyButton candy={candy} string="Go" click={click} main />);
  node.on('press', () => faces.push(candy.value.face.path));
  const angles = [1, 2].map(() => {
    stage.tap(node);
    stage.run(0.05);
    return Math.abs(Math.round(candy.value.body.angle));
  });
  expect(angles.map(Boolean)).toEqual([false, true]);
  stage.run(1);
  expect([...faces, candy.value.face.path].map((path) => path.split('button-')[1])).toEqual([
    'yellow-92-down',
    'grey-92-down',
    'grey-92',
  ]);
  const { scale, angle } = candy.value.body;
  expect([click.mock.calls.length, scale, angle]).toEqual([2, 1, 0]);

  candy.value.paint = 'blue';
  const row = stage.mount(<node grey />);
  node.parent = row;
  stage.tap(node);
  stage.run(0.05);
  expect(candy.value.body.angle).not.toBe(0);
});

test('copies of a note and of a bar adapt to their own text and progress', async () => {
  const stage = await openGame();
  const note = stage.mount(instantiate(<Note string="a" />));
  const [label] = note.getComponentsInChildren(Label);
  label.string = 'A good deal longer';
  expect(note.width).toBeGreaterThan(label.node.width);

  const bar = stage.mount(instantiate(<Bar w={200} h={20} share={1} ghost />));
  Object.assign(bar.getComponent(MaskProgress) ?? {}, { Progress: 0.25 });
  const widths = () => bar.children.slice(1, 3).map((window) => window.width);
  expect(widths()).toEqual([200, 50]);
  stage.run(0.7);
  expect(widths()).toEqual([50, 50]);
});

test('a title with a picture shows text instead in every language but simplified Chinese', async () => {
  const stage = await openGame();
  stage.mount(<Title name="head" text="PIC_6" art="images/lettered/PIC_6" />);
  const shown = () => [stage.shows('head/art'), stage.text('head')];
  expect(shown()).toEqual([false, 'Challenge Chest']);
  await useLanguage('zh');
  expect(shown()).toEqual([true, '']);
  await useLanguage('tw');
  expect(shown()).toEqual([false, '挑戰寶箱']);
});

test('a number that is overtaken while it rolls ends on the newest value', async () => {
  const stage = await openGame();
  const rolling = ref(RollingNumber);
  const node = stage.mount(
    <Title>
      <RollingNumber ref={rolling} />
    </Title>,
  );
  rolling.value.rollTo(100);
  expect(stage.text(node)).toBe('100');
  rolling.value.rollTo(900);
  stage.run(0.2);
  expect(Number(stage.text(node))).toSatisfy((shown: number) => shown > 100 && shown < 900);
  rolling.value.rollTo(50);
  stage.run(1);
  expect([stage.text(node), node.scale]).toEqual(['50', 1]);
});

test('a count-down ignores the speed of the game and a clock that is set back, and ends once', async () => {
  const stage = await openGame();
  const [countdown, onEnd] = [ref(Countdown), vi.fn()];
  const node = stage.mount(
    <Title>
      <Countdown ref={countdown} />
    </Title>,
  );
  director.timeScale = 2;
  countdown.value.run(3, onEnd);
  stage.run(1.5);
  expect(stage.text(node)).toBe('00:00:02');
  stage.time.jump(-3_600_000);
  stage.run(3);
  expect(onEnd).toHaveBeenCalledOnce();
});

test('a balance follows the store without an event, also after it was hidden', async () => {
  const stage = await openGame();
  Data.PlayerData.abyssCoin = 5;
  const node = stage.mount(<Balances of={['abyss']} />);
  Data.PlayerData.abyssCoin = 70;
  stage.run(1);
  expect(stage.text(node)).toBe('70');
  node.active = false;
  Data.PlayerData.abyssCoin = 8;
  node.active = true;
  expect(stage.text(node)).toBe('8');
});

test('a tap on a balance without a click handler previews its goods, also after it has changed to others', async () => {
  const stage = await openGame();
  const show = vi.spyOn(UIView._ins, 'showView').mockResolvedValue(undefined as never);
  const balance = ref(Balance);
  const leadOn = vi.fn();
  stage.mount(
    <Balances
      of={[
        { goods: 'abyss', balance },
        { goods: 'gold', click: leadOn },
      ]}
    />,
  );
  balance.value.show('diamond');
  stage.tap('abyss');
  stage.tap('gold');
  expect(show.mock.calls).toEqual([[ViewType.PreviewGoods, LayerType.uiLayer, { icon: 'diamond', num: 0 }]]);
  expect(leadOn).toHaveBeenCalledOnce();
});

test('pages turn by one on a long drag, a flick or a swipe on a touchpad, and stop at the last', async () => {
  const stage = await openGame();
  const pages = ref(PageView);
  stage.mount(
    <Pages pages={pages} w={300} h={200}>
      {[1, 2, 3].map(() => (
        <Box w={300} h={200} />
      ))}
    </Pages>,
  );
  const rests = [-30, -100, -100, -100, 100].map((x) => {
    stage.drag('pages', { x, y: 0 });
    stage.run(1);
    return Math.round(pages.value.offset.x);
  });
  expect(rests).toEqual([0, 300, 600, 600, 300]);
  stage.drag('pages', { x: 30, y: 0 }, 0.05);
  stage.run(1);
  expect(pages.value.page).toBe(0);
  const middle = stage.find('pages').toWorld();
  for (let push = 50; push > 1; push *= 0.9) {
    touches.wheel(middle, { x: push, y: 0 });
    stage.step();
  }
  expect(pages.value.page).toBe(1);
});

test('a text field shows a typed code on one line, and does not shrink a long message', async () => {
  const stage = await openGame();
  const typed = (text: string) => {
    const box = ref(EditBox);
    stage.mount(<TextField box={box} w={500} maxLength={text.length} hint="LEGION_14" />);
    box.value.string = text;
    return Reflect.get(box.value.label, 'text') as { lines: unknown[]; scale: number };
  };
  expect(typed('W'.repeat(32)).lines).toHaveLength(1);
  expect(typed('W'.repeat(120)).scale).toBe(1);
});
