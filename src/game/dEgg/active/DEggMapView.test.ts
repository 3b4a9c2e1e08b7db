import { expect, test } from 'vitest';
import { middleOf, touches } from '#engine';
import { festivalRows } from '#game/common/festival/record';
import { Data } from '#game/data/Data';
import { formatNum } from '#game/i18n/numberFormat';
import { ViewType } from '#game/module/ViewType';
import { logIn } from '#tests/headless/logIn';
import type { DEggMapView } from './DEggMapView';

test('a flag marks each beaten golem; one that cannot be fought yet tells its level and rewards while pressed', async () => {
  const { stage } = await logIn({ preset: 'day8' });
  Object.assign(Data.DEggData, { id: 2, valid: 7384 });
  await stage.open(ViewType.DEggMapView);
  expect(stage.text('DEggMapView')).toContain('02:03:04');
  expect([1, 2].map((golem) => stage.shows(`beaten${golem}`))).toEqual([true, false]);
  const { pressedTip } = stage.view<DEggMapView>(ViewType.DEggMapView);
  const golem = middleOf(stage.find('DEggMapView/golem3'));
  touches.start(golem);
  stage.run(0.2);
  const { describeNum, rewardNum } = festivalRows(Data.snowBarriersConfig)[2];
  expect(stage.text('pressed')).toBe(`Recommend Level: ${describeNum} ${rewardNum.join(' ')}`);
  touches.end(golem);
  expect(pressedTip.node.active).toBe(false);

  stage.tap('DEggMapView/challenge');
  await stage.until(() => stage.isOpen(ViewType.FightView));
  const second = festivalRows(Data.snowBarriersConfig)[1];
  expect(stage.view(ViewType.FightView)).toMatchObject({ data: { config: second } });
  await stage.until(() => stage.text('powerOther') === formatNum(second.power));
});
