import { expect, test } from 'vitest';
import { middleOf } from '#engine/locate';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { secondsToEvent } from '#server/testing/eventDates';
import { enterMainScene } from './enterMainScene';

test.each([
  ['btnPerks', ViewType.PerksView, undefined],
  ['BtnNewZone', ViewType.NewZoneView, undefined],
  ['sevenDaysNode', ViewType.SevenDaysView, undefined],
  ['smithyNode', ViewType.BlacksmithView, undefined],
  ['btnSnow', ViewType.DEggMainView, 'snow'],
  ['btnNational', ViewType.NationalDayView, 'holiday'],
  ['btnAccrued', ViewType.AccruedView, 'topUp'],
] as const)('on a slow line %s does not open its screen over another tab', async (entry, screen, event) => {
  const { stage, server, line, settle } = await enterMainScene({ preset: 'day3' });
  if (event) stage.time.jump(secondsToEvent(event, server.now()) * 1000);
  Http._ins.refetchState();
  await settle();
  await stage.play(1.5);

  line.goBad(1, [{ delay: 1500 }]);
  stage.tap(entry);
  await stage.play(0.5);
  stage.tapAt(middleOf(stage.find('MenuNode/btn_card')));
  await stage.until(() => stage.isOpen(screen));
  expect(stage.isOpen(ViewType.HeroView)).toBe(false);
});
