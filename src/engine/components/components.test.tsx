import { DOMAdapter, type Sprite as PixiSprite } from 'pixi.js';
import { describe, expect, it, vi } from 'vitest';
import {
  director,
  EditBox,
  escapeMarkup,
  Label,
  Layout,
  Mask,
  Node,
  RichText,
  ref,
  Skeleton,
  Sprite,
  Widget,
} from '#engine';
import { createStage } from '#engine/headless/stage';
import { catalogue } from '../assets/catalogue';
import type { PictureEntry } from '../assets/manifest';
import { host } from '../core/host';
import type { HeadlessHost } from '../headless/HeadlessHost';
import { parseMarkup, type TextStyle } from '../text/runs';
import { TextPicture } from '../text/TextPicture';
import { firstLetters, type Typeset, typeset } from '../text/typeset';

describe('text', () => {
  const words = 'a good many words that will not go into one line';

  it('is measured at once and fitted as its overflow says', () => {
    const sized = (fields: Partial<Label>) =>
      Object.assign(new Node(), { width: 200, height: 40 }).addComponent(Label, { string: words, ...fields });
    expect(sized({}).node.width).toBeGreaterThan(400);
    expect(sized({ maxWidth: 300 }).node.width).toBeCloseTo(300);
    for (const string of [words, '没有空格的句子也必须能够换行，不然会超出去']) {
      const grown = sized({ overflow: 'grow', string });
      expect(grown.textWidth).toBeLessThanOrEqual(200);
      expect(grown.node.height).toBeGreaterThan(60);
    }
    expect(sized({ overflow: 'shrink' }).node).toMatchObject({ width: 200, height: 40 });
  });

  it('ends its innermost tag at any closing tag, and leaves escaped input alone', () => {
    const base = { font: 'text', size: 20, color: '#000000' } as TextStyle;
    const runs = parseMarkup(`<b>a<color=ff0000>b</b>c</c>1 < 2 ${escapeMarkup('<size=99>')}`, base);
    expect(runs.map(({ text, style }) => [text, style.font, style.color])).toEqual([
      ['a', 'strong', '#000000'],
      ['b', 'strong', '#ff0000'],
      ['c', 'strong', '#000000'],
      ['1 < 2 <size=99>', 'text', '#000000'],
    ]);
  });

  it('keeps on one line what belongs together: a coloured value and its signs, marks, the end of a Chinese sentence', () => {
    const base = { font: 'text', size: 20, color: '#000000' } as TextStyle;
    for (const [markup, word] of [
      ['deals (<color=#85ef45>150</c>%), twice', '(150%),'],
      ['造成大量伤害<color=#85ef45>150%</c>。然后', '150%。'],
      ['遇到无法战胜的楼层，换一套阵容。', '阵容。'],
      ['每天22:00（北京时间）发送奖励', '（北'],
      ['即将进入【普通模式】请准备', '式】'],
      ['你们今天打得真不错!晚上继续', '错!'],
      ['今天累计充值满￥648就能领取', '￥648'],
    ]) {
      for (let room = 90; room < 200; room += 5) {
        const { lines, width } = typeset(parseMarkup(markup, base), room, 1);
        expect(lines.map(({ pieces }) => pieces.map(({ text }) => text).join('')).join('|')).toContain(word);
        expect(width).toBeLessThanOrEqual(room);
      }
    }
  });

  it('keeps emojis whole where a word breaks, and where its letters follow an arch', () => {
    const emojis = ['👍🏽', '❤️', '🇮🇩', '👨‍👩‍👧'];
    const style: TextStyle = {
      font: 'text',
      size: 20,
      color: '#000000',
      outlineColor: '',
      outlineWidth: 0,
      outlineDrop: 0,
    };
    const run = { text: emojis.join(''), style };
    expect(typeset([run], 20, 1).lines.map(({ pieces }) => pieces[0].text)).toEqual(emojis);

    const pen = DOMAdapter.get().createCanvas(1, 1).getContext('2d') as CanvasRenderingContext2D;
    const painted = vi.spyOn(Object.getPrototypeOf(pen), 'fillText');
    const noLimit = { width: Infinity, height: Infinity };
    new TextPicture().paint(typeset([run], 200, 1), 'center', noLimit, 0.001);
    expect(painted.mock.calls.map(([text]) => text)).toEqual(emojis);
    painted.mockRestore();
  });

  it('that is typed letter by letter begins each word on the line on which it ends', () => {
    const whole = typeset([{ text: words, style: { font: 'text', size: 20, color: '#000000' } as TextStyle }], 200, 1);
    const shown = (count: number) =>
      firstLetters(whole, count).lines.map(({ pieces }) => pieces.map(({ text }) => text).join(''));
    const [first, second] = shown(Number.POSITIVE_INFINITY);
    expect(shown(first.length + 1).slice(0, 3)).toEqual([first, second[0], '']);
  });

  it('that shrinks gets smaller before it breaks a word in two', () => {
    const node = Object.assign(new Node(), { width: 100, height: 80 });
    const label = node.addComponent(Label, { string: 'Konfirmasi ya', overflow: 'shrink' });
    const { lines } = Reflect.get(label, 'text') as Typeset;
    expect(lines[0].pieces[0].text).toBe('Konfirmasi');
  });

  it.each([
    ['加入官方社群，结识伙伴，抢先获得最新消息。', '加入官方社群，结识伙伴，'],
    ['把遊戲放到手機桌面，進來更快，還有禮物拿！', '把遊戲放到手機桌面，'],
    ['好，这一行里没有别的停顿可以用来换行了吧', '好，这一行里没有别的'],
  ])('in balanced lines, %s breaks at a pause near the middle', (string, first) => {
    const node = Object.assign(new Node(), { width: 360, height: 100 });
    const label = node.addComponent(Label, { string, fontSize: 27, overflow: 'shrink', balanced: true });
    const { lines } = Reflect.get(label, 'text') as Typeset;
    expect(lines[0].pieces.map(({ text }) => text).join('')).toBe(first);
  });

  it('calls the method of a tapped link', () => {
    const stage = createStage();
    const node = stage.mount(new Node());
    const onLink = vi.fn();
    const text = Object.assign(node.addComponent(RichText), { onLink });
    text.string = '<on click="onLink">link</on> and a long plain rest';
    stage.tap(node);
    text.string = 'see <on click="onLink">this link</on> now';
    stage.tap(node);
    expect(onLink).toHaveBeenCalledOnce();
  });

  it('is cut at the maximum length when it is typed into an edit box', () => {
    const stage = createStage();
    const [label, ended] = [ref(Label), vi.fn()];
    stage.mount(
      <node name="field" width={300} height={60}>
        <EditBox label={label} maxLength={5} ended={ended} />
        <node>
          <Label ref={label} />
        </node>
      </node>,
    );
    stage.type('field', 'Biscuit');
    expect([stage.text('field'), ended.mock.calls.length]).toEqual(['Biscu', 1]);

    const field = Object.assign(stage.find('field'), { scale: 0.8 });
    stage.tap(field);
    field.scale = 1;
    stage.step();
    expect((host() as HeadlessHost).input?.box).toEqual(field.worldBox);
  });
});

it('a layout places only active children, and widgets follow the size of the screen', () => {
  const stage = createStage();
  const grid = stage.mount(
    <node width={220} anchorY={1}>
      <Widget top={60} left={10} />
      <Layout type="grid" gapX={20} gapY={10} centersRows />
      {[true, false, true, true].map((active) => (
        <node width={100} height={50} active={active} />
      ))}
    </node>,
  );
  const corner = stage.mount(
    <node width={50} height={50}>
      <Widget right={10} bottom={20} />
    </node>,
  );
  const places = grid.children.filter((child) => child.active).map(({ x, y }) => [x, y]);
  expect(places.join(' ')).toBe('-60,-25 60,-25 0,-85');
  director.resize(1600);
  expect(grid.worldBox).toEqual({ x: 10, y: 1600 - 60 - 110, width: 220, height: 110 });
  expect(corner.worldBox).toEqual({ x: 750 - 10 - 50, y: 20, width: 50, height: 50 });
});

it('what lies in a masked node is cut off at its edges, and fades with it', async () => {
  const stage = createStage();
  const window = stage.mount(
    <node width={100} height={80} opacity={51}>
      <Mask />
      <node name="large" width={400} height={300}>
        <Sprite path="images/kit/close" />
      </node>
    </node>,
  );
  await stage.settle();
  expect(window.view.getBounds()).toMatchObject({ width: 100, height: 80 });
  expect(stage.find('large').view.getGlobalAlpha(false)).toBeCloseTo(0.2);
});

describe('a skeleton', () => {
  it('plays an animation that was requested before it loaded, at normal speed even if the game is sped up', async () => {
    const stage = createStage();
    const figure = stage.root.addComponent(Skeleton, { path: 'spine/hero/pail' });
    const log: string[] = [];
    figure.play('attack', { next: 'idle', onEvent: (name) => log.push(name), onComplete: () => log.push('end') });
    await stage.settle();
    director.timeScale = 2;
    stage.run(0.32);
    expect(log).toEqual(['hit']);
    expect(Math.max(...figure.polygonOf('weapon_k').map((corner) => corner.x))).toBeGreaterThan(60);
    expect(figure.boneNode('head').y).toBeGreaterThan(30);
    stage.run(1);
    expect([log, figure.current]).toEqual([['hit', 'end'], 'idle']);
    // It breathes on after the first round, too.
    stage.run(figure.durationOf('idle') ?? 0);
    const head = figure.bonePosition('head');
    stage.run(0.3);
    expect(figure.bonePosition('head')).not.toEqual(head);
  });

  it('raises no event that lies before the point at which it begins', async () => {
    const stage = createStage();
    const onEvent = vi.fn();
    stage.root.addComponent(Skeleton, { path: 'spine/hero/pail' }).play('attack', { from: 0.5, onEvent });
    await stage.play(0.5);
    expect(onEvent).not.toHaveBeenCalled();
  });

  it.each([
    ['spine/hero/pail', 'juggle'],
    ['spine/nobody', 'idle'],
  ])('calls back at once for %s %s, which is missing, and warns only once', async (path, animation) => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const stage = createStage();
    const figure = stage.root.addComponent(Skeleton, { path });
    const onComplete = vi.fn();
    for (let round = 0; round < 2; round++) {
      figure.play(animation, { onComplete });
      await stage.play(0.05);
    }
    expect([onComplete.mock.calls.length, warn.mock.calls.length]).toEqual([2, 1]);
    warn.mockRestore();
  });
});

it('a sprite draws a picture that was packed without its transparent rim in the right place', async () => {
  const stage = createStage();
  const trimmed = { page: 0, frame: [7, 9, 10, 20], rim: [20, 0, 30, 10], size: [40, 20] } satisfies PictureEntry;
  catalogue.pictures['images/trimmed'] = trimmed;
  const { node } = stage.mount(new Node()).addComponent(Sprite, { path: 'images/trimmed' });
  await stage.settle();
  expect([node.width, node.height]).toEqual([40, 20]);
  const [drawing] = node.view.children as PixiSprite[];
  const { minX, minY, maxX, maxY } = drawing.visualBounds;
  expect([minX, minY, maxX, maxY].map(Math.round)).toEqual([13, 0, 20, 13]);
  delete catalogue.pictures['images/trimmed'];
});

it('a sprite shows the picture that was set last, whichever load ends last', async () => {
  const stage = createStage();
  const sprite = stage.mount(new Node()).addComponent(Sprite, { path: 'https://example.org/head.png' });
  sprite.path = '';
  await stage.settle();
  expect(sprite.node.view.children).toEqual([]);
});

it('a sprite tells the host when it comes back into sight, so that its picture can be there in time', async () => {
  const stage = createStage();
  const { node } = stage.mount(new Node()).addComponent(Sprite, { path: 'images/kit/close' });
  await stage.settle();
  const expectImage = vi.fn();
  Object.assign(host(), { expectImage });
  node.active = false;
  expect(expectImage).not.toHaveBeenCalled();
  node.active = true;
  expect(expectImage).toHaveBeenCalledWith((node.view.children[0] as PixiSprite).texture.source);
});
