import { expect, test } from 'vitest';
import { clock, middleOf, touches } from '#engine';
import { festivalRows } from '#game/common/festival/record';
import { Data } from '#game/data/Data';
import { ViewType } from '#game/module/ViewType';
import { secondsToNextDay } from '#server/core/calendar';
import { FESTIVALS, themeAt } from '#server/player/festivals';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import type { DEggMapView } from './DEggMapView';

test('a golem that waits its turn tells its level and its goods for as long as it is held', async () => {
  const { stage } = await logIn({ preset: 'day8' });
  await stage.open(ViewType.DEggMapView);
  const { pressedTip } = stage.view<DEggMapView>(ViewType.DEggMapView);
  const golem = middleOf(stage.find('DEggMapView/golem3'));
  touches.start(golem);
  stage.run(0.2);
  const { describeNum, rewardNum } = festivalRows(Data.snowBarriersConfig)[2];
  expect(stage.text('pressed')).toBe(`Recommend Level: ${describeNum} ${rewardNum.join(' ')}`);
  touches.end(golem);
  expect(pressedTip.node.active).toBe(false);
});

test('the second golem is not fought in vain by a troop that has stood ready since the day before', async () => {
  const { stage } = await enterMainScene({
    preset: 'day8',
    setUp: (player) => FESTIVALS[themeAt(clock.now())].note(player, 'golems', 1, clock.now()),
  });
  await stage.open(ViewType.DEggMapView);
  stage.tap('DEggMapView/challenge');
  await stage.until(() => stage.shows('FightView/start'));
  await stage.play(1);
  stage.time.jump((secondsToNextDay(clock.now()) - 1) * 1000);
  await stage.until(() => Data.DEggData.id === 1);
  stage.tap('FightView/start');
  await stage.play(1);
  expect([ViewType.FightView, ViewType.DEggMapView].map((view) => stage.isOpen(view))).toEqual([false, true]);
});
