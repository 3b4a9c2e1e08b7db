import { beforeEach, expect, test, vi } from 'vitest';
import { prefab } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { type GameStage, openGame } from '#tests/headless/openGame';

let stage: GameStage;
beforeEach(async () => {
  stage = await openGame();
});

const question = { winType: 2, title: 'Sure?', des: 'It costs <b>all</b>.', btn: 'Never shown' };

test.each([
  ['confirm', 'end'],
  ['cancel', 'close'],
  ['close', 'close'],
  ['the back key', 'close'],
])('a question answered by %s calls its %s callback alone', async (way, expected) => {
  const calls: string[] = [];
  await stage.open(ViewType.CommonTipView, {
    ...question,
    endFunc: () => calls.push('end'),
    closeFunc: () => calls.push('close'),
  });
  expect([stage.text('message'), stage.text('confirm')]).toEqual([question.des, 'Confirm']);
  if (way === 'the back key') UIView._ins.onBackPressed();
  else stage.tap(way);
  expect([calls, stage.isOpen(ViewType.CommonTipView)]).toEqual([[expected], false]);
});

test('a callback may open the next tip', async () => {
  const next = { desType: 2, title: 'Done', des: 'You get <color=#85ef45>12</c> gold', btn: 'Fine' };
  const endFunc = () => UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, next);
  await stage.open(ViewType.CommonTipView, { ...question, endFunc });
  stage.tap('confirm');
  await stage.play(0.6);
  expect([stage.text('message'), stage.text('confirm'), stage.shows('cancel')]).toEqual([
    'You get 12 gold',
    'Fine',
    false,
  ]);
});

test.each([
  [ViewType.UpdateTipView, undefined],
  [ViewType.ForbidView, undefined],
  [ViewType.CommonUnlockTipView, { title: 'Market', des: '', unlockDes: '' }],
])('the back key does not close %s', async (view, data) => {
  await stage.open<ViewType>(view, data);
  UIView._ins.onBackPressed();
  expect(stage.isOpen(view)).toBe(true);
});

test('confirming an update restarts the game where the host can do that, and closes it elsewhere', async () => {
  const host = usePlatform(new FakePlatform());
  await stage.open(ViewType.UpdateTipView);
  stage.tap('confirm');
  Object.assign(host, { restart: () => host.calls.push('restart') });
  stage.tap('confirm');
  expect(host.calls).toEqual(['exit', 'restart']);
});

test.each([
  [11, EventConst.PLAY_UNLOCK_FUNC],
  [6, EventConst.PLAY_UNLOCK_MAIN_FUNC],
] as const)('the banner of unlock type %i leaves by itself and raises %s', async (unlockType, event) => {
  const heard = vi.fn();
  EventCenter.onEvent(event, heard, heard);
  await stage.open(ViewType.UnlockView, { cfg: { key: 'TJP_0' }, unlockType });
  expect(stage.text('caption')).toBe('Unlock：Workshop');
  await stage.until(() => !stage.isOpen(ViewType.UnlockView), 3);
  expect(heard.mock.calls).toEqual([[unlockType]]);
});

test('the dialog for too few gems leads to the market, and closes the screen that needed them', async () => {
  const blank = prefab(() => <node />);
  for (const view of [ViewType.MarketView, ViewType.OnhookTipQuickView]) stage.standIn(view, blank);
  await stage.open<ViewType>(ViewType.OnhookTipQuickView, undefined);
  await stage.open(ViewType.DiamondLessView);
  stage.tap('go');
  await stage.play(0.1);
  expect([...UIView._ins.winMap.keys()]).toEqual([ViewType.MarketView]);
});
