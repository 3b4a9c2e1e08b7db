import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Button, director, EditBox, Label, prefab, ref } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Resource } from '#game/base/Resource';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { nextGeneration } from '#game/data/session';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { BaseView } from './BaseView';
import { ClosableView } from './ClosableView';
import { LayerType } from './LayerType';
import { UIView, ViewNotOpened } from './UIView';
import { ViewType } from './ViewType';

const { uiLayer, topLayer } = LayerType;
/** Typed as any screen, since the stand-in takes data of its own. */
const PATH = ViewType.AgeView as ViewType;

let stage: GameStage;
let ui: UIView;
let log: string[];
let taps: number;

class AgeView extends ClosableView<string> {
  onLoad = () => log.push(`load ${this.data}`);
  onEnable = () => log.push(`enable ${this.data}`);
  start = () => log.push('start');
  onOpen = () => log.push(`open ${this.data}`);
  onEffectComplete = () => log.push('popped');
  onClose = () => log.push('close');
  removeEvent = () => log.push('remove');
  onDisable = () => log.push('disable');
  onDestroy = () => log.push('destroy');

  registerEvent() {
    log.push('register');
    this.listen(EventConst.UPDATE_COIN, () => log.push('coin'));
  }

  block = () => this.blockInput();
  claim = () => this.guard('claim', 1);
}

const screen = prefab(() => (
  <node name="AgeView">
    <AgeView />
    <node name="effectNode" />
  </node>
));

const show = (data = 'a', layer: LayerType = uiLayer) =>
  ui.showView(PATH, layer, data, false, false, () => log.push('ready'));
const view = () => stage.view<AgeView>(PATH);
const taken = () => log.splice(0).join(', ');

function takesTaps() {
  const before = taps;
  stage.tap('below');
  return taps > before;
}

/** Gives the function that lets the prefab arrive. */
function holdLoad(page = screen) {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  Resource.standIn(PATH, () => arrival.then(() => ({ default: page })));
  return arrive;
}

beforeEach(async () => {
  log = [];
  stage = await openGame();
  stage.standIn(PATH, screen);
  stage.mount(
    <node name="below" width={100} height={100}>
      <Button click={() => taps++} />
    </node>,
  );
  ui = UIView._ins;
  await stage.settle();
  EventCenter.onEvent(EventConst.VIEW_CHANGED, () => log.push('changed'));
  log = [];
  taps = 0;
});

describe('the order of hooks', () => {
  it('at opening, hiding, reopening and destroying', async () => {
    await show('a');
    expect(taken()).toBe('load undefined, enable undefined, ready, open a, register, changed');
    stage.run(0.5);
    expect(taken()).toBe('start, popped');

    ui.hideView(PATH);
    expect(taken()).toBe('close, remove, disable, changed');

    show('b', topLayer);
    expect(taken()).toBe('enable a, ready, open b, register, changed');
    expect([view().node.parent?.name, stage.find('effectNode').scale]).toEqual(['topLayer', 0.1]);

    ui.destroyView(PATH);
    expect([taken(), ui.getView(PATH)]).toEqual(['close, remove, changed', undefined]);
    stage.run(1);
    expect(taken()).toBe('disable, destroy');
  });

  it('a screen that is shown ignores a second opening', async () => {
    await show('a');
    taken();
    await show('b');
    expect([taken(), view().data]).toEqual(['', 'a']);
  });

  it('two openings during one load share one node, one pop-in and one listener', async () => {
    await Promise.all([show('a'), show('b')]);
    expect([ui.layerMap.uiLayer.children.length, view().data]).toEqual([1, 'b']);
    taken();
    stage.run(1);
    EventCenter.dispatchEvent(EventConst.UPDATE_COIN);
    ui.hideView(PATH);
    EventCenter.dispatchEvent(EventConst.UPDATE_COIN);
    expect(taken()).toBe('start, popped, coin, close, remove, disable, changed');
  });

  it('a preloaded screen runs no hook, and later opens within the call', async () => {
    await ui.preloadView(PATH, uiLayer, () => log.push('preloaded'));
    expect(taken()).toBe('preloaded');
    show();
    expect([ui.isShow(PATH), takesTaps()]).toEqual([true, true]);
  });
});

it('a screen that opens ends the typing, as the input field would lie over it', async () => {
  const ended = vi.fn();
  const label = ref(Label);
  stage.mount(
    <node name="field" width={200} height={50}>
      <EditBox label={label} ended={ended} />
      <Label ref={label} />
    </node>,
  );
  stage.tap('field');
  await show();
  expect(ended).toHaveBeenCalledOnce();
});

describe('blocks and masks', () => {
  it.each(['hideView', 'destroyView', 'destroyAllView'] as const)(
    'the input block of a screen ends with it at %s',
    async (close) => {
      await show();
      const opened = view();
      opened.block();
      expect(takesTaps()).toBe(false);
      ui[close](PATH);
      opened.block();
      expect(takesTaps()).toBe(true);
    },
  );

  it('a closing screen leaves the input blocks of others; lowerAll removes them all', async () => {
    await show();
    view().block();
    ui.clickBlock.raise({});
    ui.destroyView(PATH);
    expect(takesTaps()).toBe(false);
    ui.guideBlock.raise({});
    ui.showLoading();
    ui.showHttpLoading();
    ui.lowerAll();
    expect(takesTaps()).toBe(true);
  });

  it('a slow load swallows touches at once and shows its mask after 200 ms', async () => {
    const arrive = holdLoad();
    const opening = show();
    stage.run(0.15);
    expect([takesTaps(), ui.loadingMask.node.opacity]).toEqual([false, 0]);
    stage.run(0.1);
    expect([ui.loadingMask.node.opacity, stage.text('loadingMask')]).toEqual([255, 'Loading…']);
    arrive();
    await opening;
    expect(takesTaps()).toBe(true);
  });

  it('an impatient tap presses nothing on a screen that has only just come', async () => {
    const press = vi.fn();
    const page = prefab(() => (
      <node width={3000} height={3000}>
        <Button click={press} />
      </node>
    ));
    const arrive = holdLoad(page);
    expect(takesTaps()).toBe(true);
    const opening = show();
    stage.run(1);
    expect(takesTaps()).toBe(false);
    stage.run(1);
    arrive();
    await opening;
    stage.run(0.2);
    expect([takesTaps(), press.mock.calls.length]).toEqual([false, 0]);
    stage.run(0.9);
    stage.tap('below');
    expect(press).toHaveBeenCalledOnce();
  });

  it('a load goes on swallowing touches while another screen opens', async () => {
    stage.standIn(ViewType.BagView, screen);
    await ui.preloadView(ViewType.BagView, uiLayer);
    const arrive = holdLoad();
    const opening = show();
    await ui.showView(ViewType.BagView, uiLayer);
    ui.hideView(ViewType.BagView);
    expect(takesTaps()).toBe(false);
    arrive();
    await opening;
    ui.hideView(PATH);
    expect(takesTaps()).toBe(true);
  });

  it('a failed load leaves no mask, no input block and no cached screen', async () => {
    vi.spyOn(console, 'warn').mockImplementationOnce(() => {});
    Resource.standIn(PATH, () => Promise.reject(new Error('offline')));
    await expect(show()).rejects.toBeInstanceOf(ViewNotOpened);
    expect([taken(), ui.getView(PATH), takesTaps()]).toEqual(['', undefined, true]);
  });

  it('a screen whose close hook throws is still removed, with its input block', async () => {
    vi.spyOn(console, 'error').mockImplementationOnce(() => {});
    await show();
    view().block();
    view().onClose = () => {
      throw new Error('broken');
    };
    ui.destroyAllView();
    expect([takeErrors().length, ui.winMap.size, takesTaps()]).toEqual([1, 0, true]);
  });
});

it.each([
  ['opens despite destroyView', () => ui.destroyView(PATH), true],
  ['does not open after destroyAllView', () => ui.destroyAllView(), false],
  ['does not open after a new login', nextGeneration, false],
])('a screen that is still loading %s', async (_, interrupt, opens) => {
  const arrive = holdLoad();
  show();
  interrupt();
  arrive();
  await stage.settle();
  expect([ui.isShow(PATH), takesTaps()]).toEqual([opens, true]);
});

it('a screen that another one has covered is opened again on top when it is requested', async () => {
  stage.standIn(
    ViewType.TowerView,
    prefab(() => <node />),
  );
  await ui.showView(ViewType.TowerView, uiLayer);
  await show();
  ui.hideView(ViewType.TowerView);
  await ui.showView(ViewType.TowerView, uiLayer);
  taken();
  await show('b');
  expect(taken()).toMatch(/^close.*open b/);
  expect(ui.getView(PATH)).toBe(ui.layerMap[uiLayer].children.findLast(({ active }) => active));
});

it('a screen that is asked for while it is being preloaded is shown', async () => {
  await Promise.all([ui.preloadView(PATH, topLayer), show()]);
  expect([ui.isShow(PATH), ui.getView(PATH)?.parent?.name]).toEqual([true, uiLayer]);
});

it('destroyAllView disables the screens within the call, before the store is cleared', async () => {
  await show();
  taken();
  ui.destroyAllView();
  expect(taken()).toContain('disable');
});

it('destroyAllView removes every screen, even if a listener throws', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await stage.open(ViewType.CommonHelpView, { title: '', des: '' });
  await show();
  EventCenter.onEvent(EventConst.VIEW_CHANGED, () => {
    throw new Error('boom');
  });
  ui.destroyAllView();
  EventCenter.reset();
  expect([ui.winMap.size, takeErrors().length]).toEqual([0, 1]);
});

it('a re-click guard opens when the device clock is set back', async () => {
  await show();
  view().claim();
  stage.time.jump(-3_600_000);
  expect(view().claim()).toBe(true);
});

it('a re-click guard runs on real time', async () => {
  await show();
  director.timeScale = 2;
  const claims = [view().claim()];
  for (let i = 0; i < 2; i++) {
    stage.run(0.6);
    claims.push(view().claim());
  }
  expect(claims).toEqual([true, false, true]);
});

it('the back key waits for the tutorial and for a screen that loads, closes the top one, and on a main tab asks whether to quit', async () => {
  const host = usePlatform(new FakePlatform());
  stage.standIn(
    ViewType.BattleView,
    prefab(() => <node />),
  );
  await stage.open(ViewType.BattleView);
  await show();

  Data.PlayerData.clientData[Const.GUIDE_END] = 0;
  ui.onBackPressed();
  expect([stage.toasts, ui.isShow(PATH)]).toEqual([['Guiding…'], true]);

  Data.PlayerData.clientData[Const.GUIDE_END] = 1;
  ui.loadBlock.raise(stage);
  ui.onBackPressed();
  expect(ui.isShow(PATH)).toBe(true);
  ui.loadBlock.lower(stage);
  // A dialog that was closed before is still fading away above the screen.
  ui.layerMap[uiLayer].addChild(<node name="still" />);
  ui.onBackPressed();
  expect(ui.isShow(PATH)).toBe(false);

  ui.onBackPressed();
  await stage.play(0.6);
  stage.tap('CommonTipView/confirm');
  expect(host.calls).toEqual(['exit']);
});

it('a screen that throws while it opens is removed with its input block, and the player sees a message', async () => {
  class AgeView extends BaseView {
    onOpen() {
      this.blockInput();
      throw new Error('No rewards');
    }
  }
  stage.standIn(
    PATH,
    prefab(() => (
      <node>
        <AgeView />
      </node>
    )),
  );
  await expect(show()).rejects.toThrow('No rewards');
  expect([ui.getView(PATH), takesTaps(), stage.toasts]).toEqual([undefined, true, ['Request Error']]);
  expect(takeErrors()).toHaveLength(1);
});
