import { beforeEach, expect, test, vi } from 'vitest';
import { Component, EditBox, prefab, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Resource } from '#game/base/Resource';
import { Data } from '#game/data/Data';
import { nextGeneration } from '#game/data/session';
import { showReward, showRewardCommon } from '#game/module/services/rewardPopups';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { payloadsOf } from '#tests/headless/payloadsOf';
import { loadRareGoods } from '#tests/headless/rareGoods';
import type { CommonRewardView } from './CommonRewardView';
import { TextField } from './widgets';

let stage: GameStage;
beforeEach(async () => {
  stage = await openGame();
  loadRareGoods();
});

const golds = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, i) => [`gold+${i}`, 1]));

test('rewards are listed in the order of the goods table, bonuses after their base', async () => {
  await stage.open(ViewType.CommonRewardView, { rewards: { 'vld@gold': 1, exp: 0, 'gold+7': 2, diamond: 3 } });
  const { layout } = stage.view<CommonRewardView>(ViewType.CommonRewardView);
  expect(layout._data.map(({ icon }) => icon)).toEqual(['diamond', 'gold', 'vld@gold']);
});

test('a long list of rewards pops in all at once', async () => {
  await stage.open(ViewType.CommonRewardView, { rewards: golds(17) });
  const { layout } = stage.view<CommonRewardView>(ViewType.CommonRewardView);
  expect(layout.node.children.map(({ scale }) => scale)).toEqual(Array(17).fill(1));
});

test("the tutorial's hand is asked for after the unlocks, whose banner goes first", async () => {
  const steps: string[] = [];
  EventCenter.onEvent(EventConst.CHECK_UNLOCK, () => steps.push('check'), steps);
  vi.spyOn(tutorial, 'showGuide').mockImplementation((_, step) => void steps.push(step));
  await stage.open(ViewType.CommonRewardView, { rewards: golds(1) });
  stage.tap('anywhere');
  expect(steps).toEqual(['check', 'Sign_End', 'Statue_Btn_2', 'Statue_Btn_4']);
});

test.each([
  [0, 'anywhere'],
  [16, 'anywhere'],
  [17, 'confirm'],
  [17, 'beside'],
])('with %i entries it closes by "%s"; the goods fly before the callback and the events', async (count, way) => {
  const steps: string[] = [];
  class MenuNode extends Component {
    showRewardsFlyToBag = (_: unknown, showBag: boolean) => steps.push(`fly ${showBag}`);
  }
  stage.standIn(
    ViewType.MenuNode,
    prefab(() => (
      <node>
        <MenuNode />
      </node>
    )),
  );
  await stage.open(ViewType.MenuNode);
  EventCenter.onEvent(EventConst.CHECK_UNLOCK, () => steps.push('check'), steps);
  await stage.open(ViewType.CommonRewardView, {
    rewards: golds(count),
    _isToBag: true,
    _endFunc: () => steps.push('end'),
  });
  expect(stage.shows('confirm')).toBe(count > 16);
  if (way === 'beside') stage.tapAt({ x: 20, y: 20 });
  else stage.tap(way);
  expect(steps).toEqual(['fly false', 'end', 'check']);
});

test('the goods of a VIP box show in a popup of their own, which a tap closes', async () => {
  showReward({ showType: 1, rewards: { diamond: 30 }, boxId: 3 });
  await stage.play(1);
  expect(stage.text('RewardView/goodsList')).toBe('30');
  stage.tap('RewardView/anywhere');
  expect(stage.isOpen(ViewType.RewardView)).toBe(false);
});

test('a reward popup calls back also when all screens are closed at once', async () => {
  const _endFunc = vi.fn();
  await stage.open(ViewType.CommonRewardView, { rewards: golds(1), _endFunc });
  UIView._ins.destroyAllView();
  expect(_endFunc).toHaveBeenCalledOnce();
});

test('popups that come together show one after another, each with its callback', async () => {
  const seen: string[] = [];
  const shown = () => (stage.isOpen(ViewType.CommonRewardView) ? stage.text('CommonRewardView/goodsList') : 'nothing');
  const show = (gold: number, then?: () => void) =>
    showRewardCommon({ gold }, true, true, () => {
      seen.push(`end ${gold}`);
      then?.();
    });
  show(1);
  show(2, () => show(4));
  showReward({ rewards: { gold: 3 } });
  for (const gold of [1, 2]) {
    await stage.play(1);
    seen.push(shown());
    stage.tap('anywhere');
    expect(seen.splice(0)).toEqual([`${gold}`, `end ${gold}`]);
  }
  await stage.play(1);
  stage.tap('RewardView/anywhere');
  await stage.play(1);
  expect(shown()).toBe('4');
});

test('a reward that others bring while the player is typing leaves the keyboard open, and shows once that is closed', async () => {
  stage.mount(<TextField name="field" box={ref(EditBox)} w={500} maxLength={20} hint="LEGION_14" />);
  stage.tap('field');
  showRewardCommon(golds(1));
  await stage.play(1);
  expect([stage.shows('CommonRewardView'), stage.typeHere('Thank you')]).toEqual([false, true]);
  await stage.until(() => stage.shows('CommonRewardView'));
});

test('a popup that cannot be loaded holds up no other, and none outlives its login', async () => {
  const onEnd = vi.fn();
  const checks = payloadsOf(EventConst.CHECK_UNLOCK);
  const load = vi.spyOn(Resource, 'loadScreen').mockRejectedValueOnce(new Error('offline'));
  showRewardCommon({ gold: 1 }, true, true, onEnd);
  showRewardCommon({ gold: 2 });
  showRewardCommon({ gold: 3 });
  await stage.play(1);
  expect([load.mock.calls.length, onEnd.mock.calls.length, checks.length]).toEqual([2, 1, 1]);
  expect(stage.text('CommonRewardView/goodsList')).toBe('2');

  UIView._ins.destroyAllView();
  nextGeneration();
  await stage.play(1);
  expect(stage.isOpen(ViewType.CommonRewardView)).toBe(false);
  showRewardCommon({ gold: 4 });
  await stage.play(1);
  expect(stage.text('CommonRewardView/goodsList')).toBe('4');
});

test('rare new heroes are revealed one after the other', async () => {
  const revealed: string[] = [];
  class ShopHighQView extends Component {
    data!: { icon: string };
    openBaseView() {
      revealed.push(this.data.icon);
    }
  }
  stage.standIn(
    ViewType.ShopHighQView,
    prefab(() => (
      <node>
        <ShopHighQView />
      </node>
    )),
  );
  const [common, epic, legend] = [2, 3, 4].map((quality) => Data.heroCfg.find((row) => row.quality === quality)?.uuid);
  const keys = [`heroNew_${epic}`, `hero_${legend}`, `heroNew_${common}`, `heroNew_${legend}`];
  await stage.open(ViewType.CommonRewardView, { rewards: Object.fromEntries(keys.map((key) => [key, 1])) });
  for (const expected of [[keys[0]], [keys[0], keys[3]], [keys[0], keys[3]]]) {
    expect(revealed).toEqual(expected);
    UIView._ins.destroyView(ViewType.ShopHighQView);
    EventCenter.dispatchEvent(EventConst.CONTINUE_SHOW_RWD);
    await stage.play(0.1);
  }
});
