import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Component, Label, type Node, prefab } from '#engine';
import { LayerType } from '#game/module/LayerType';
import { MaskProgress } from '#game/module/MaskProgress';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { ViewManager } from './ViewManager';

let stage: GameStage;

const blank = prefab(() => <node name="copy" />);
const flying = () => UIView._ins.layerMap.topLayer.children;

beforeEach(async () => {
  stage = await openGame();
});

it('a jump opens the home tab before it presses a button there, and does nothing without a menu', async () => {
  const calls: string[] = [];
  class MenuNode extends Component {
    showBattleView() {
      calls.push('home tab');
      UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    }
  }
  class BattleView extends Component {
    onClickBarrier = () => calls.push('stage');
  }
  for (const [path, Type] of [
    [ViewType.MenuNode, MenuNode],
    [ViewType.BattleView, BattleView],
  ] as const) {
    stage.standIn(
      path,
      prefab(() => (
        <node>
          <Type />
        </node>
      )),
    );
  }
  ViewManager._ins.jumpToBarrier();
  await UIView._ins.preloadView(ViewType.BattleView, LayerType.uiLayer);
  await stage.open(ViewType.MenuNode);
  ViewManager._ins.jumpToBarrier();
  ViewManager._ins.jumpToBarrier();
  expect(calls).toEqual(['home tab', 'stage', 'stage']);
});

it('goods open the preview for their kind, and a second choice box opens over the first', async () => {
  const { PreviewGoods, PreviewGoodsArtifact, PreviewGoodsExchange, PreviewGoodsExchange2 } = ViewType;
  const previews = [PreviewGoods, PreviewGoodsArtifact, PreviewGoodsExchange, PreviewGoodsExchange2];
  for (const path of previews) stage.standIn(path, blank);
  for (const icon of ['gold', 'special12', 'prop1', 'prop2']) {
    ViewManager.showPreviewGoods({ icon, num: 1 });
    await stage.settle();
  }
  expect([...UIView._ins.winMap.keys()]).toEqual(previews);
});

it('floating numbers come from a pool that grows to what a fight needs', async () => {
  const field = stage.mount(<node />);
  const volley = async () => {
    for (const num of [0.4, ...Array(25).fill(-7)])
      ViewManager._ins.showFontUpItem({ num, pos: { x: 0, y: 0 } }, field);
    const shown = new Set(field.children);
    await stage.play(2);
    return shown;
  };
  ViewManager._ins.initFontUpPool();
  await stage.settle();
  const [first, second] = [await volley(), await volley()];
  expect([first.size, new Set([...first, ...second]).size, field.children.length]).toEqual([25, 25, 0]);
});

describe('flights', () => {
  const [start, target] = [
    { x: 100, y: 200 },
    { x: 600, y: 1200 },
  ];

  it('a burst lands on its target after a second, with six sounds, and is reused', () => {
    const onLanded = vi.fn();
    ViewManager._ins.showFlyEffectNode(blank, 'score', 20, start, target, onLanded);
    const copies = [...flying()];
    stage.run(0.98);
    expect(onLanded).not.toHaveBeenCalled();
    stage.run(0.3);
    expect([onLanded.mock.calls.length, stage.sounds]).toEqual([1, Array(6).fill(SoundType.collect)]);
    expect(UIView._ins.layerMap.topLayer.toWorld(copies[19].position)).toEqual(target);

    ViewManager._ins.showFlyEffectNode(blank, 'score', 20, start, target);
    expect(flying().filter((node) => copies.includes(node))).toHaveLength(20);
  });

  it('showFlyEffectMany and showFlyEffectParticle call back once and leave no nodes behind', () => {
    const onLanded = vi.fn();
    ViewManager.showFlyEffectMany(blank, undefined, 'ore', 0, start, target, 0.2, onLanded);
    ViewManager.showFlyEffectParticle(blank, '', start, target, 0.2, onLanded);
    expect(flying()).toHaveLength(21);
    stage.run(1.7);
    expect([onLanded.mock.calls.length, flying().length]).toEqual([2, 0]);
  });
});

describe('motions', () => {
  let node: Node;

  beforeEach(() => {
    node = stage.mount(<node x={40} y={50} />);
  });

  it('a shake ends where the node stood, also when it interrupts another', () => {
    ViewManager.shakeEffect(node);
    stage.run(0.05);
    expect(node.x).not.toBe(40);
    ViewManager.shakeEffect(node, 2, 0.1);
    stage.run(0.5);
    expect(node.position).toEqual({ x: 40, y: 50 });
  });

  it('a count is never rounded up, and ends exactly', () => {
    const label = node.addComponent(Label);
    const steps: number[] = [];
    ViewManager.labelNumberAction(label, 0, 0.29, 1, undefined, 2, (shown) => steps.push(shown));
    stage.run(1.1);
    expect([label.string, steps.slice(-2)]).toEqual(['0.29', [0.28, 0.29]]);
  });

  it('a bar glides up, and drops at once when asked to', () => {
    const bar = node.addComponent(MaskProgress);
    ViewManager.ProgressAction(bar, 1.3, 1, true);
    stage.run(0.5);
    expect(bar.Progress).toBeCloseTo(0.5);
    ViewManager.ProgressAction(bar, 0.2, 1, true);
    stage.run(0.1);
    expect(bar.Progress).toBe(0.2);
  });
});
