/** Plays from the home screen through both festivals, each on its date. */
import { expect, test } from 'vitest';
import type { FestivalTheme } from '#game/data/records';
import { secondsToEvent } from '#server/testing/eventDates';
import { play } from './harness/play';
import { takeReward } from './steps';

test('at the snow festival a player signs in, beats a golem and feeds a reindeer; on the island a task brings points', async () => {
  const game = await play({ preset: 'day3' });
  const enter = async (theme: FestivalTheme) => {
    game.site.passTime(secondsToEvent(theme, game.site.server.now()));
    await game.reload();
    await game.tap('btnSnow');
  };

  await enter('snow');
  await game.tap('DEggMainView/sign');
  await takeReward(game, 'day1/claim');
  await game.see('day1/stamp');
  await game.tap('DEggSignView/close');

  await game.tap('DEggMainView/map');
  await game.tap('challenge');
  await game.tap('FightView/start');
  await game.fastForward(() => game.see('FightView/anywhere'));
  await game.tap('FightView/anywhere');
  await game.see('beaten1');
  await game.tap('DEggMapView/back');

  await game.tap('DEggMainView/reindeer');
  await game.tap('DEggDeerView/one');
  await expect.poll(() => game.player.deeds.festivalDraw).toBe(1);

  await enter('island');
  await game.tap('NewYearMainView/pass');
  await game.tap('NewYearBPView/tasks');
  await game.tap('task1/claim');
  await game.see('task1/stamp');
  // The rows change places when the stamp has landed.
  await game.until(async () => (await game.see('task1')).y > (await game.see('task3')).y, 'the claimed task has sunk');
  await game.tap('task3/go');
  await game.see('DEggMapView/challenge');
  await game.tap('DEggMapView/back');
  await game.tap('NewYearMainView/pass');
  await game.see('NewYearBPView/score', '10/60');
  expect(game.problems).toEqual([]);
});
