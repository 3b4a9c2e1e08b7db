import { expect, test } from 'vitest';
import { middleOf, touches } from '#engine';
import { festivalRows } from '#game/common/festival/record';
import { Data } from '#game/data/Data';
import { ViewType } from '#game/module/ViewType';
import { logIn } from '#tests/headless/logIn';
import type { DEggMapView } from './DEggMapView';

test('a golem that cannot be fought yet shows its level and its rewards for as long as it is pressed', async () => {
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
